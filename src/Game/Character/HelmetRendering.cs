namespace LarderLane;

/// <summary>The clips of a helmet and of the runner below it. They take the place of his usual ones while it is worn.</summary>
public sealed class HelmetRendering : Component
{
    [CopiedWithOwner]
    public sealed class AnimationList
    {
        public Clip? defaultHelmetAnimation;
        public List<AnimationPair> runAnimations = [], superRunAnimations = [], landAnimations = [], jumpAnimations = [], hangtimeAnimations = [],
            rollAnimations = [],
            dodgeLeftAnimations = [], dodgeRightAnimations = [], grindAnimations = [], grindLandAnimations = [], getOnHelmAnimations = [];
    }

    public AnimationList own = new();

    /// <summary>A list without a pair takes that of the usual helmet. What that one lacks too stays as it is.</summary>
    public void Initialize(ClipPlayer? avatarAnimation, ClipPlayer? helmetAnimation, AnimationList usual, ICollection<Clip> addedClipsList)
    {
        if (own.jumpAnimations.Count != own.hangtimeAnimations.Count)
            GlobalInit.LogError("Lists of helmet jumps and helmet hangtime animations does not have the same length");
        var names = CharacterRendering.Instance.animations;
        Take(ref names.RUN, own.runAnimations, usual.runAnimations);
        Take(ref names.SUPERRUN, own.superRunAnimations, usual.superRunAnimations);
        Take(ref names.LAND, own.landAnimations, usual.landAnimations);
        Take(ref names.JUMP, own.jumpAnimations, usual.jumpAnimations);
        Take(ref names.HANGTIME, own.hangtimeAnimations, usual.hangtimeAnimations);
        Take(ref names.ROLL, own.rollAnimations, usual.rollAnimations);
        Take(ref names.DODGE_LEFT, own.dodgeLeftAnimations, usual.dodgeLeftAnimations);
        Take(ref names.DODGE_RIGHT, own.dodgeRightAnimations, usual.dodgeRightAnimations);
        Take(ref names.GRIND, own.grindAnimations, usual.grindAnimations);
        List<string> unnamed = [];
        Take(ref unnamed, own.grindLandAnimations, usual.grindLandAnimations);
        Take(ref names.GET_ON, own.getOnHelmAnimations, usual.getOnHelmAnimations);
        if (own.defaultHelmetAnimation is not { } idle) return;
        helmetAnimation?.AddClip(idle);
        names.DEFAULT_ANIMATION = idle.Name;

        void Take(ref List<string> list, List<AnimationPair> own, List<AnimationPair> usual)
        {
            var pairs = own.Count > 0 ? own : usual;
            if (pairs.Count > 0) list = AnimationPair.GetNamesAddAnimationClips(pairs, avatarAnimation, helmetAnimation, addedClipsList);
        }
    }
}
