namespace LarderLane;

/// <summary>A figure on which things can be hung.</summary>
public interface ICharacterModel
{
    Transform? BoneHead { get; }
    Transform? BoneHelmet { get; }
    Transform? BoneRightHand { get; }
}
