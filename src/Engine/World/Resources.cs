using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace LarderLane.Engine;

/// <summary>Everything the game loads by path: templates and scenes written in C#, and files below <c>assets</c>.</summary>
public static class Resources
{
    sealed class Shelf
    {
        public readonly Dictionary<string, MethodInfo> Templates = [], Scenes = [];
        public readonly Dictionary<(Type, string), object?> Loaded = [];
    }

    static readonly Scoped<Shelf> shelf = new(() => new Shelf());

    /// <summary>How to read each type; the path is that of a file without its ending.</summary>
    static readonly Dictionary<Type, Func<string, object?>> readers = new()
    {
        [typeof(string)] = static path => Existing(path, ".json", ".txt") is { } file ? File.ReadAllText(file) : null,
        [typeof(Model)] = Model.Open,
        [typeof(Texture)] = static path => Existing(path, ".png", ".jpg", ".webp") is { } file ? Texture.FromFile(file) : null,
        [typeof(AudioClip)] = AudioClip.Open,
    };

    public static string AssetsFolder { get; } = FindAssets();

    /// <summary>Adds a type that can be loaded by path. The reader gets the full path without an ending.</summary>
    public static void AddReader<T>(Func<string, T?> reader) where T : class
    {
        lock (readers) readers[typeof(T)] = reader;
    }

    /// <summary>The resource of a type at a path such as "Text/language"; none, and one line in the log, when it is missing.</summary>
    public static T? Load<T>(string path) where T : class
    {
        var loaded = shelf.Value.Loaded;
        if (loaded.TryGetValue((typeof(T), path), out var known)) return (T?)known;
        object? found = null;
        if (typeof(T) == typeof(SceneObject))
        {
            var templates = shelf.Value.Templates;
            if (templates.TryGetValue(path, out var maker)) found = maker.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null);
            else if (templates.TryGetValue(path[..(path.LastIndexOf('/') + 1)] + "*", out maker))
                found = maker.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [path], null);
        }
        else if (readers.TryGetValue(typeof(T), out var reader)) found = reader(Path.Combine(AssetsFolder, path));
        if (found == null) Log.Error($"There is no {typeof(T).Name} \"{path}\".");
        loaded[(typeof(T), path)] = found;
        return (T?)found;
    }

    public static bool HasTemplate(string path) => shelf.Value.Templates.ContainsKey(path);
    public static IEnumerable<string> TemplatePaths => shelf.Value.Templates.Keys.Where(static path => !path.EndsWith('*'));

    /// <summary>A living copy of the template at a path, none when it is missing.</summary>
    public static SceneObject? Instantiate(string path, SceneObject? parent = null) =>
        Load<SceneObject>(path) is { } template ? World.Current.Instantiate(template, parent) : null;

    /// <summary>
    /// Paths of everything in a folder of assets, in alphabetical order, as <see cref="Load"/> takes them. The disk is asked when somebody goes
    /// through them.
    /// </summary>
    public static IEnumerable<string> In(string folder)
    {
        string full = Path.Combine(AssetsFolder, folder);
        return Directory.Exists(full)
            ? Directory.EnumerateFiles(full).Select(f => $"{folder}/{Path.GetFileNameWithoutExtension(f)}").Order(StringComparer.Ordinal) : [];
    }

    /// <summary>The first of the files that exists.</summary>
    public static string? Existing(string path, params ReadOnlySpan<string> endings)
    {
        foreach (string ending in endings)
            if (File.Exists(path + ending)) return path + ending;
        return null;
    }

    internal static void Register(Assembly content)
    {
        foreach (var method in Makers(content))
        {
            foreach (var template in method.GetCustomAttributes<TemplateAttribute>()) shelf.Value.Templates.Add(template.Path, method);
            if (method.GetCustomAttribute<SceneAttribute>() is { } scene) shelf.Value.Scenes.Add(scene.Name, method);
        }
    }

    /// <summary>
    /// The methods that bear one of the two attributes, out of the program's tables: to ask each type for its methods would load them all
    /// and delay every start.
    /// </summary>
    static unsafe IEnumerable<MethodInfo> Makers(Assembly content)
    {
        var found = new HashSet<MethodInfo>();
        if (!content.TryGetRawMetadata(out byte* tables, out int length)) return found;
        var reader = new MetadataReader(tables, length);
        foreach (var handle in reader.CustomAttributes)
        {
            var attribute = reader.GetCustomAttribute(handle);
            if (attribute.Parent.Kind != HandleKind.MethodDefinition || attribute.Constructor.Kind != HandleKind.MemberReference) continue;
            var type = reader.GetMemberReference((MemberReferenceHandle)attribute.Constructor).Parent;
            if (type.Kind == HandleKind.TypeReference
                && reader.GetString(reader.GetTypeReference((TypeReferenceHandle)type).Name) is nameof(TemplateAttribute) or nameof(SceneAttribute))
                found.Add((MethodInfo)content.ManifestModule.ResolveMethod(MetadataTokens.GetToken(attribute.Parent))!);
        }
        return found;
    }

    internal static IEnumerable<SceneObject>? SceneParts(string name) => shelf.Value.Scenes.TryGetValue(name, out var maker) ? PartsOf(maker) : null;

    /// <summary>Whoever asks for the first part begins the work, and learns of its faults.</summary>
    static IEnumerable<SceneObject> PartsOf(MethodInfo maker)
    {
        foreach (var part in (IEnumerable<SceneObject>)maker.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null)!) yield return part;
    }

    /// <summary>Beside the program when it was published, in the repository otherwise.</summary>
    static string FindAssets()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "assets"))) return Path.Combine(folder.FullName, "assets");
        return Path.Combine(AppContext.BaseDirectory, "assets");
    }
}
