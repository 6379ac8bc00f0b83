namespace LarderLane.Engine;

/// <summary>
/// Marks a function that builds the template with this resource path. With "Folder/*" it builds what else is asked for in that folder, and gets
/// the path.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}
