namespace LarderLane;

/// <summary>Pictures from the web, kept for the next time.</summary>
public sealed partial class AsyncImageDownload
{
    public static AsyncImageDownload Instance => field ??= new();

    /// <summary>Answers where the picture is kept and the picture itself, none when it could not be had.</summary>
    public void DownloadImage(string address, Action<string, Texture?> done, int width, int height) => done("", null);      // [Later] downloads

    /// <summary>Reads a picture that was kept. Files anywhere else are not ours to show.</summary>
    public void LoadLocalImage(string file, Action<string, Texture?> done, int width, int height) => done(file, null);                  // [Later] reads it
}
