using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Poses of some bones, frame after frame, in a quarter of the room that they take as <see cref="Pose"/>: the game holds hundreds of clips,
/// in which most bones only turn.
/// </summary>
sealed class PoseFrames(Pose[] poses, int bones)
{
    readonly record struct Packed(short X, short Y, short Z, short W);

    /// <summary>One value of each bone. A bone that always has the same keeps it once, and its frames lie no step apart.</summary>
    sealed class Values
    {
        readonly (int First, int Step)[] _places;
        readonly Packed[] _packed;
        readonly float _unit;

        public Values(Pose[] poses, int bones, Func<Pose, Vector4> choose)
        {
            var all = Array.ConvertAll(poses, pose => choose(pose));
            float reach = 0;
            foreach (var value in all)
                for (int i = 0; i < 4; i++) reach = MathF.Max(reach, MathF.Abs(value[i]));
            _unit = reach > 0 ? reach / short.MaxValue : 1;

            var packed = new List<Packed>();
            _places = new (int, int)[bones];
            for (int bone = 0; bone < bones; bone++)
            {
                int first = packed.Count;
                bool moves = false;
                for (int at = bone; at < all.Length; at += bones)
                {
                    packed.Add(Pack(all[at] / _unit));
                    moves |= packed[^1] != packed[first];
                }
                if (!moves) packed.RemoveRange(first + 1, packed.Count - first - 1);
                _places[bone] = (first, moves ? 1 : 0);
            }
            _packed = [.. packed];
        }

        static Packed Pack(Vector4 value) => new(Round(value.X), Round(value.Y), Round(value.Z), Round(value.W));
        static short Round(float value) => (short)MathF.Round(value);

        public Vector4 At(int frame, int bone)
        {
            var (first, step) = _places[bone];
            var packed = _packed[first + frame * step];
            return new Vector4(packed.X, packed.Y, packed.Z, packed.W) * _unit;
        }
    }

    readonly Values _turns = new(poses, bones, static pose => pose.Rotation.AsVector4());
    readonly Values _places = new(poses, bones, static pose => pose.Position.AsVector4());
    readonly Values _sizes = new(poses, bones, static pose => pose.Scale.AsVector4());

    public int Length { get; } = bones == 0 ? 0 : poses.Length / bones;

    public Pose At(int frame, int bone) =>
        new(_places.At(frame, bone).AsVector3(), _turns.At(frame, bone).AsQuaternion(), _sizes.At(frame, bone).AsVector3());
}
