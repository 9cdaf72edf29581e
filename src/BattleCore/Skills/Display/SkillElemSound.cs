/*
 * Describes a sound as plain data, with the resource id and the place in a nested config that
 * starts as id 0 at SoundCaster.
 */
using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that plays a sound.</summary>
public sealed class SkillElemSound : SkillElemData
{
    public SkillElemSoundConfig m_audioConfig = new();
    public bool m_isStopWhenSkillEnd;
}

public sealed class SkillElemSoundConfig : DDataPropertyBase
{
    public int m_soundResId;
    public SkillSoundPosType m_posType;
}

public enum SkillSoundPosType
{
    SoundCaster,
    SoundTarget,
    SoundHitPos,
}
