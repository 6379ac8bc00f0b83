namespace LarderLane;

/// <summary>A simple figure for those who walk about in the menu.</summary>
public sealed class CharacterModelSample : Component, ICharacterModel
{
    public Transform? _boneHead, _boneRightHand, _boneHelmet;
    public List<CustomControl> Customs = [];

    public Transform? BoneHead => _boneHead;
    public Transform? BoneHelmet => _boneHelmet;
    public Transform? BoneRightHand => _boneRightHand;
}
