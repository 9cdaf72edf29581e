/*
 * Reacts to the owner's active skills, but only to those flagged isZhaoShi.
 */
namespace BattleCore;

/// <summary>Adds MP with every special move.</summary>
public sealed class BuffUseSkillAddMpFunc : BuffBaseFunc
{
    private uint m_addMpNum;

    protected override void OnCreate()
    {
        m_addMpNum = m_config.FuncParam[0];
        AddEventListener<uint, UseActiveSkillEventParam>(ActorEntityEventType.UseActiveSkill, OnUseSkill);
    }

    private void OnUseSkill(uint skillId, UseActiveSkillEventParam param)
    {
        var data = m_owner.ActorData;
        // With 90 of 100 MP, 10 to add and an extra ratio of 0.5, the sum of 105 is capped at 100.
        if (param.isZhaoShi)
            data.MP = TSMath.Min(data.AttrData.MaxMP, data.MP + m_addMpNum * (FP.One + data.AttrData.ExtraMpRatio));
    }
}
