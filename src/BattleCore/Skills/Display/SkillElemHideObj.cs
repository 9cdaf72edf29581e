using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that hides the magic treasures at the caster's sides for a time after each shot.</summary>
public sealed class SkillElemHideObj : SkillElemData
{
    public SkillHideInfo m_hideInfo = new();
}

public sealed class SkillHideInfo : DDataPropertyBase
{
    public HideObjType m_hideType = HideObjType.HIDE_OBJ_FABAO; // nothing reads it: the treasures are hidden in any case
    public FP m_durationTime; // seconds
}

public enum HideObjType
{
    HIDE_OBJ_NONE,
    HIDE_OBJ_FABAO,
}
