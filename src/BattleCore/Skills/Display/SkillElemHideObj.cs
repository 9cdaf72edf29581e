using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that hides a part of the caster's model for a time.</summary>
public sealed class SkillElemHideObj : SkillElemData
{
    public SkillHideInfo m_hideInfo = new();
}

public sealed class SkillHideInfo : DDataPropertyBase
{
    public HideObjType m_hideType = HideObjType.HIDE_OBJ_FABAO;
    public FP m_durationTime; // seconds
}

public enum HideObjType
{
    HIDE_OBJ_NONE,
    HIDE_OBJ_FABAO,
}
