namespace LarderLane;

/// <summary>A city's street behind the menu.</summary>
public sealed record StartCity(CityProfile City, SceneObject Scenery, Material? Light = null)
{
    public int Id => City.Id;
    public bool IsOpen => City.IsOpen;

    /// <summary>How bright the street is; 1 is usual.</summary>
    public void Shine(float light)
    {
        Light?.SetFloat("_Metallight", light);
        float tint = MathF.Sqrt(light);             // a colour squared is the light it sends back
        Light?.SetColor("_TintColor", new(tint, tint, tint));
    }
}
