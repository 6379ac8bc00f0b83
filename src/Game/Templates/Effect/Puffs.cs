using static LarderLane.GameNode;

namespace LarderLane;

/// <summary>Short effects around the runner.</summary>
static class Puffs
{
    [Template(FX_Tovin_yanwu)] static SceneObject MakeSmokePuff() => new("Smoke") { Components = [Once(Particles.Smoke())] };
    [Template(FX_Tovin_lizi)] static SceneObject MakeStarBurst() => new("Stars") { Components = [Particles.Stars()] };

    static ParticleSystem Once(ParticleSystem particles)
    {
        particles.Loops = false;
        return particles;
    }
}
