/*
 * Gives callers a shared InitAssets, looked up in the current world when first asked for and then
 * kept. The shader methods here have empty bodies, so calling them changes nothing in the scene.
 */
namespace LarderLane;

/// <summary>The light and the sky of each city.</summary>
public sealed partial class InitAssets : Component
{
    static readonly Scoped<InitAssets?> instance = new();
    /// <summary>
    /// Only a successful find is kept: while the lookup yields null, each access searches again and
    /// the caller receives null despite the non-null type.
    /// </summary>
    public static InitAssets Instance => (instance.Value ??= World.Current.Find<InitAssets>(true))!;

    public void SetStartSceneCityShader(float rate, bool forceToCity) { }       // [Later]
    public void SetWestWorldCityShader(float rate, bool needDelay) { }          // [Later]
    public void SetWestMineSkyShader(float rate, bool needDelay) { }            // [Later]
    public void SetWestMineToWorldCityShader(float rate) { }                    // [Later]
    public void SetVeniceCityShader(float rate) { }                             // [Later]
    public void SetRelicUpSkyShader(float rate) { }                             // [Later]
    public void SetRelicDownSkyShader(float rate) { }                           // [Later]
    public void SetBangOkCityShader(float rate) { }                             // [Later]
    public void PauseResumCityShader(float rate) { }                            // [Later]
}
