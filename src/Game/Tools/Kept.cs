namespace LarderLane;

/// <summary>Makes the objects that appear when they are first asked for and stay as long as the program.</summary>
static class Kept
{
    /// <summary>A component on an object of its own. While the program closes it stays a plan and never wakes.</summary>
    public static T Make<T>(string name) where T : Component, new()
    {
        var component = new T();
        var host = new SceneObject(name) { Components = [component] };
        if (!World.Current.IsQuitting) World.Current.Add(host);
        return component;
    }
}
