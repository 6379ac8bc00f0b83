namespace LarderLane;

/// <summary>The clips of a helmet and of the runner below it. They take the place of his usual ones while it is worn.</summary>
public sealed class HelmetRendering : Component
{
    public AnimationList own = new();

    public void Initialize(ClipPlayer? avatarAnimation, ClipPlayer? helmetAnimation, AnimationList usual, ICollection<Clip> addedClipsList)
    {
        if (own.jumpAnimations.Count != own.hangtimeAnimations.Count)
            GlobalInit.LogError("Lists of helmet jumps and helmet hangtime animations does not have the same length");
        own.PutOn(usual, avatarAnimation, helmetAnimation, addedClipsList);
    }

    /// <summary>What runner and companion do in each move.</summary>
    [CopiedWithOwner]
    public sealed class AnimationList
    {
        /// <summary>What the companion does when it has no clip of the runner's name.</summary>
        public Clip? defaultHelmetAnimation;
        public List<AnimationPair> runAnimations = [], superRunAnimations = [], landAnimations = [], jumpAnimations = [], hangtimeAnimations = [],
            rollAnimations = [],
            dodgeLeftAnimations = [], dodgeRightAnimations = [], grindAnimations = [], grindLandAnimations = [], getOnHelmAnimations = [];

        /// <summary>A list without a pair takes that of the usual companion. What that one lacks too stays as it is.</summary>
        public void PutOn(AnimationList? usual, ClipPlayer? runner, ClipPlayer? companion, ICollection<Clip> added)
        {
            var names = CharacterRendering.Instance.animations;
            Take(ref names.RUN, runAnimations, usual?.runAnimations);
            Take(ref names.SUPERRUN, superRunAnimations, usual?.superRunAnimations);
            Take(ref names.LAND, landAnimations, usual?.landAnimations);
            Take(ref names.JUMP, jumpAnimations, usual?.jumpAnimations);
            Take(ref names.HANGTIME, hangtimeAnimations, usual?.hangtimeAnimations);
            Take(ref names.ROLL, rollAnimations, usual?.rollAnimations);
            Take(ref names.DODGE_LEFT, dodgeLeftAnimations, usual?.dodgeLeftAnimations);
            Take(ref names.DODGE_RIGHT, dodgeRightAnimations, usual?.dodgeRightAnimations);
            Take(ref names.GRIND, grindAnimations, usual?.grindAnimations);
            List<string> unnamed = [];
            Take(ref unnamed, grindLandAnimations, usual?.grindLandAnimations);
            Take(ref names.GET_ON, getOnHelmAnimations, usual?.getOnHelmAnimations);
            if (defaultHelmetAnimation is not { } idle) return;
            companion?.AddClip(idle);
            names.DEFAULT_ANIMATION = idle.Name;

            void Take(ref List<string> list, List<AnimationPair> own, List<AnimationPair>? usual)
            {
                var pairs = own.Count > 0 || usual == null ? own : usual;
                if (pairs.Count > 0) list = AnimationPair.GetNamesAddAnimationClips(pairs, runner, companion, added);
            }
        }
    }
}
