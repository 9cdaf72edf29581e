/*
 * Builds the buff and rule tables in its constructor, then answers lookups by id, with null for an
 * unknown one. LoadBuffs joins each buff with its stack levels; LoadForbidRules files each rule
 * under its state id, where BuffManger looks it up for each active state.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Tables of the buffs and of what their states forbid.</summary>
public sealed class BuffConfigMgr : FSingleton<BuffConfigMgr>
{
    private readonly Dictionary<int, BuffConfigClient> m_dictBuffConfig = [];
    private readonly BuffStateForbidRule?[] m_forbitRule = new BuffStateForbidRule?[(int)BuffStateID.BUFF_STATE_MAX];
    private readonly ResDictionaryList<uint, BuffFuncSkillAttrConfig> m_dictBuffFuncSkillAttrCfgs = new(cfg => cfg.ID);

    public BuffConfigMgr()
    {
        LoadForbidRules();
        LoadBuffs();
    }

    public BuffConfigClient? GetBuffConfig(int buffId) => m_dictBuffConfig.GetValueOrDefault(buffId);

    public BuffStateForbidRule? GetBuffForbidRule(BuffStateID stateId) =>
        stateId is >= 0 and < BuffStateID.BUFF_STATE_MAX ? m_forbitRule[(int)stateId] : null;

    public List<BuffFuncSkillAttrConfig>? GetBuffFuncSkillAttrCfg(uint id) => m_dictBuffFuncSkillAttrCfgs.Data.GetValueOrDefault(id);

    private void LoadForbidRules()
    {
        // Without this table all entries stay null, so no state forbids anything.
        if (ResBinUtil.ReadResBin<BuffStateForbidRule>() is not { } rules)
        {
            BLogger.Warning("Load BuffVisualProperty config failed");
            return;
        }

        foreach (var rule in rules)
        {
            // The id is used as an array index, so the range must be checked first. Of two rules
            // for one state, the later row wins.
            if ((BuffStateID)rule.StateID is > BuffStateID.BUFF_STATE_NONE and < BuffStateID.BUFF_STATE_MAX)
                m_forbitRule[rule.StateID] = rule;
            else
                BLogger.Warning("Invalid BuffStateId[{0}]", rule.StateID);
        }
    }

    private void LoadBuffs()
    {
        var levels = new ResDictionary2<int, int, BuffAttrConfig>(cfg => cfg.BuffID, cfg => cfg.StackNum);
        foreach (var buff in ResBinUtil.ReadResBin<BuffConfig>() ?? [])
        {
            List<BuffAttrConfig> buffLevels = [];
            // Collects levels from 1 up to the first gap: with rows for 1, 2 and 4, only 1 and 2
            // are kept.
            while (levels.TryGetValue(buff.BuffID, buffLevels.Count + 1, out var level))
                buffLevels.Add(level);

            // A buff without level 1 is left out, because FindAttr needs at least one level to
            // clamp to.
            if (buffLevels.Count == 0)
                BLogger.EditorFatal("Inalid buff config, no attr config, BuffID[{0}]", buff.BuffID);
            else
                m_dictBuffConfig[buff.BuffID] = new BuffConfigClient(buff, buffLevels);
        }
    }
}
