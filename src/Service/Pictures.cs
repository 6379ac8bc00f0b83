namespace LarderLane.Service;

/// <summary>Pictures that everybody may see, all in one folder. Only those that were there at the start: no path leads elsewhere.</summary>
sealed class Pictures
{
    readonly string _folder, _path, _address;

    public IReadOnlyList<string> Names { get; }

    /// <param name="path">Where they are found at the service, such as "/portraits/".</param>
    public Pictures(string folder, string path, string address)
    {
        (_folder, _path, _address) = (folder, path, address);
        Names = Directory.Exists(folder)
            ? [.. Directory.EnumerateFiles(folder).Select(static f => Path.GetFileName(f)).Order(StringComparer.Ordinal)] : [];
    }

    public string AddressOf(string name) => Names.Contains(name) ? _address + _path + name : "";

    public byte[]? Read(string path) => path.StartsWith(_path, StringComparison.Ordinal) && Names.Contains(path[_path.Length..])
        ? File.ReadAllBytes(Path.Combine(_folder, path[_path.Length..])) : null;
}
