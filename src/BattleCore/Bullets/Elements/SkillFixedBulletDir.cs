namespace BattleCore;

/// <summary>One or two directions relative to the fire direction.</summary>
public enum SkillFixedBulletDir
{
    DirForward,
    DirBackward,
    DirLeftRight,
    DirForwardLeftRight,
    DirBackLeftRight,
    DirForward5,
    DirForward10,
    DirForward15,
    DirForward20,
    DirForward25,
    DirForward30,
    DirForward35,
    DirForward40,
    DirForward45,
    DirForwardMinus5,
    DirForwardMinus10,
    DirForwardMinus15,
    DirForwardMinus20,
    DirForwardMinus25,
    DirForwardMinus30,
    DirForwardMinus35,
    DirForwardMinus40,
    DirForwardMinus45,
    DirMax,
}

internal static class FixedBulletDirs
{
    /// <summary>Angles to the fire direction in degrees, in the order of <see cref="SkillFixedBulletDir"/>.</summary>
    private static readonly FP[][] s_dirDegree =
    [
        [0], [180], [-90, 90], [-45, 45], [225, 135],
        [5], [10], [15], [20], [25], [30], [35], [40], [45],
        [-5], [-10], [-15], [-20], [-25], [-30], [-35], [-40], [-45],
    ];

    public static FP[] GetFixedDirDegreeList(this SkillFixedBulletDir dir) => s_dirDegree[(int)dir];
}
