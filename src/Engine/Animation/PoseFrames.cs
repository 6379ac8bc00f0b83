using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Poses of some bones, frame after frame, in a quarter of the room that they take as <see cref="Pose"/>: the game holds hundreds of clips,
/// in which most bones only turn.
/// </summary>
sealed class PoseFrames(ReadOnlySpan<Pose> poses, int bones)
{
    readonly record struct Packed(short X, short Y, short Z, short W);

    enum Part { Turn, Place, Size }

    /// <summary>One value of each bone. A bone that always has the same keeps it once, and its frames lie no step apart.</summary>
    sealed class Values
    {
        readonly (int First, int Step)[] _places;
        readonly Packed[] _packed;
        readonly float _unit;

        public Values(ReadOnlySpan<Pose> poses, int bones, Part part)
        {
            var far = Vector4.Zero;
            foreach (ref readonly var pose in poses) far = Vector4.Max(far, Vector4.Abs(Of(pose, part)));
            float reach = MathF.Max(MathF.Max(far.X, far.Y), MathF.Max(far.Z, far.W));
            _unit = reach > 0 ? reach / short.MaxValue : 1;

            using var room = new Scratch<Packed>(poses.Length);
            var packed = room.Span;
            int count = 0;
            _places = new (int, int)[bones];
            for (int bone = 0; bone < bones; bone++)
            {
                int first = count;
                bool moves = false;
                var last = Vector4.Zero;
                for (int at = bone; at < poses.Length; at += bones, count++)
                {
                    var value = Of(poses[at], part);
                    packed[count] = at > bone && value == last ? packed[count - 1] : Pack(value / _unit);
                    moves |= packed[count] != packed[first];
                    last = value;
                }
                if (!moves) count = first + 1;
                _places[bone] = (first, moves ? 1 : 0);
            }
            _packed = packed[..count].ToArray();
        }

        static Vector4 Of(in Pose pose, Part part) => part switch
        {
            Part.Turn => pose.Rotation.AsVector4(),
            Part.Place => pose.Position.AsVector4(),
            _ => pose.Scale.AsVector4(),
        };

        static Packed Pack(Vector4 value) => new(Round(value.X), Round(value.Y), Round(value.Z), Round(value.W));
        static short Round(float value) => (short)MathF.Round(value);

        public Vector4 At(int frame, int bone)
        {
            var (first, step) = _places[bone];
            var packed = _packed[first + frame * step];
            return new Vector4(packed.X, packed.Y, packed.Z, packed.W) * _unit;
        }
    }

    readonly Values _turns = new(poses, bones, Part.Turn);
    readonly Values _places = new(poses, bones, Part.Place);
    readonly Values _sizes = new(poses, bones, Part.Size);

    public int Length { get; } = bones == 0 ? 0 : poses.Length / bones;

    public Pose At(int frame, int bone) =>
        new(_places.At(frame, bone).AsVector3(), _turns.At(frame, bone).AsQuaternion(), _sizes.At(frame, bone).AsVector3());
}
