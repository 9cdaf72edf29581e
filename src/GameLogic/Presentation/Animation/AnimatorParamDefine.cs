using Engine;

namespace Q9Game;

/// <summary>Parameters of the actors' animators.</summary>
public static class AnimatorParamDefine
{
    public static readonly int Moving = Animator.Hash("Moving");
    public static readonly int SkillIndex = Animator.Hash("SkillIndex");

    /// <summary>Trigger for a strike of the arms, which plays over any movement of the legs.</summary>
    public static readonly int Strike = Animator.Hash("Strike");

    /// <summary>1 while a hit shakes the actor.</summary>
    public static readonly int ImpactId = Animator.Hash("ImpactId");
    public static readonly int Death = Animator.Hash("Death");

    /// <summary>Dissolves the body of an actor who won't be revived.</summary>
    public static readonly int Dissolve = Animator.Hash("Dissolve");
    public static readonly int MoveSpeedScale = Animator.Hash("MoveSpeed");
    public static readonly int SkillSpeedScale = Animator.Hash("SkillSpeed");

    /// <summary>Poses for a window.</summary>
    public static readonly int Show = Animator.Hash("Show");
    /// <summary>Sitting in meditation, a pose for a window.</summary>
    public static readonly int Dazuo = Animator.Hash("Dazuo");
    public static readonly int Appear = Animator.Hash("Appear");
    /// <summary>Number of the animation of being hit. The animators don't use it, nor the next one.</summary>
    public static readonly int ShouJiIndex = Animator.Hash("ShouJiIndex");
    public static readonly int IsShouJi = Animator.Hash("IsShouJi");
    /// <summary>Number of an idle pose in a window.</summary>
    public static readonly int UIIdleIdx = Animator.Hash("UIIdleIdx");
    public static readonly int Mount = Animator.Hash("Mount");
    public static readonly int MountIndex = Animator.Hash("MountIndex");
}

/// <summary>Layers of the actors' animators. The last two are for riders.</summary>
public enum ActorAnimLayer
{
    BassLayer = 0,
    SkillLayer = 1,
    HorseLayer = 2,
    MountLayer = 3,
}
