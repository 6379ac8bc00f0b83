namespace LarderLane;

/// <summary>A dish as a body. It stands on its plate, follows the finger through the air, and is gone with one bite.</summary>
public sealed class ServedDish : Component
{
    const float Middle = 1.6f, SecondsToVanish = 0.14f, Haste = 14, SizeAtMouth = 0.62f, Tilt = 24;

    public FoodDragHandler dragger = null!;
    public MeshRenderer body = null!;
    public ParticleSystem? steam;

    /// <summary>Sparks that fly when the cover comes off.</summary>
    public ParticleSystem? surprise;

    Routine? _bite;

    public void Show(Food? dish)
    {
        _bite?.Stop();
        if (dish != null) body.Model = dish.Body;
        body.Enabled = dish != null;
        if (dish != null) steam?.Play();
        else steam?.Stop();
        Transform.LocalPosition = Transform.LocalAngles = default;
        Transform.LocalScale = Vector3.One;
    }

    /// <summary>The middle of the dish while it stands on its plate.</summary>
    public Vector3 Rest => Transform.Parent!.Position + Vector3.UnitY * Middle;

    protected override void LateUpdate()
    {
        if (_bite is { IsFinished: false } || CharEatingManager.instance is not { curEatCtrl.interTrans: { } mouth } room) return;
        Vector3 rest = Rest, eye = room.camera.Transform.Position, target = rest;
        if (dragger.foodDraging)
        {
            // up a slope from the plate to the mouth, but never through the table or the guest
            var way = room.WayTo(CharEatingManager.FromCanvas(dragger.foodTrans.Position));
            var front = mouth.Position + Vector3.UnitZ * 3;
            var slope = Vector3.Cross(Vector3.UnitX, front - rest);
            float far = Math.Min((front.Z - eye.Z) / way.Z, Vector3.Dot(rest - eye, slope) / Vector3.Dot(way, slope));
            if (way.Y < 0) far = Math.Min(far, (rest.Y - eye.Y) / way.Y);
            target = eye + way * far;
        }
        float share = Math.Min(1, Haste * Time.Delta), height = Maths.InverseLerp(rest.Y, mouth.Position.Y, target.Y);
        Transform.Position = Maths.Lerp(Transform.Position, target - Vector3.UnitY * Middle, dragger.foodDraging ? 1 : share);
        Transform.LocalScale = new(Maths.Lerp(Transform.LocalScale.X, Maths.Lerp(1, SizeAtMouth, height), share));
        Transform.LocalAngles = new(Tilt * height, 0, 0);
    }

    public void GoIntoMouth()
    {
        if (CharEatingManager.instance?.curEatCtrl?.interTrans is not { } mouth) return;
        var from = Transform.Position;
        float size = Transform.LocalScale.X;
        _bite = Tween.Value(0, 1, SecondsToVanish, t =>
        {
            Transform.Position = Maths.Lerp(from, mouth.Position, t);
            Transform.LocalScale = new(Maths.Lerp(size, 0.05f, t));
        }, Easing.InCubic, false, this, () => body.Enabled = false);
    }
}
