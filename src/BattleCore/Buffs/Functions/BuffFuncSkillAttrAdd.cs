/*
 * Keeps the configured modifiers in a dictionary keyed by skill and attribute type, which
 * OnStackChanged rebuilds, also at creation. CalNewAddSkillAttr only looks up an entry and changes
 * the caller's value by reference; without an entry the value stays as it is.
 */
namespace BattleCore;

/// <summary>Modifies attributes of some of the owner's skills. A replacement skill gets the modifiers of the skill that it replaces.</summary>
public sealed class BuffFuncSkillAttrAdd : BuffBaseFunc
{
    private readonly Dictionary<(uint SkillId, int DataType), ResAttrImpactData> m_dictAddAttr = [];

    public override void CalNewAddSkillAttr(uint skillId, int attrDataType, ref FP value)
    {
        if (!m_dictAddAttr.TryGetValue((ReplacedSkill(skillId), attrDataType), out var attr))
            return;

        // Both percentage types give the same result: with 0.25, a value of 8 becomes 8 * 1.25 =
        // 10, while an absolute 0.25 gives 8.25.
        value = (ActorAttrAddType)attr.AddType switch
        {
            ActorAttrAddType.ABSOLUTE_VAL => value + attr.Value,
            ActorAttrAddType.SUM_PERCENT_VAL or ActorAttrAddType.MUL_PERCENT_VAL => value * (FP.One + attr.Value),
            _ => value,
        };
    }

    protected override void OnCreate() => OnStackChanged();

    protected override void OnStackChanged()
    {
        m_dictAddAttr.Clear();
        foreach (var row in BuffConfigMgr.Instance.GetBuffFuncSkillAttrCfg(m_config.FuncParam[0]) ?? [])
        {
            // A later row for the same skill and attribute type overwrites the earlier one; they
            // aren't summed.
            foreach (var attr in row.AttrData)
                m_dictAddAttr[(row.SkillID, attr.DataType)] = attr;
        }
    }

    private uint ReplacedSkill(uint skillId)
    {
        if (m_owner.SkillCaster is not { } caster || SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is not { } config)
            return skillId;

        var type = (SkillType)config.SkillType;
        return caster.SkillBuffFuncMgr.CheckCurSkillFromSkillReplace(type, skillId) ? caster.SkillBuffFuncMgr.GetOldSkillIdBySkillType(type, skillId) : skillId;
    }
}
