namespace BattleCore;

/// <summary>Special moves earn new uses of the transformations once none is left.</summary>
public sealed class BuffAddBianShenNumFunc : BuffBaseFunc
{
    private int MovesNeeded => (int)m_config.FuncParam[0];

    private int AddNum => (int)m_config.FuncParam[1];

    /// <summary>0 for every transformation.</summary>
    private uint TriggerBianShenType => m_config.FuncParam[2];

    private uint MaxAddBianShenCnt => m_config.FuncParam[3];

    protected override void OnCreate()
    {
        AddEventListener<uint, UseActiveSkillEventParam>(ActorEntityEventType.UseActiveSkill, CalUseZhaoShiNum);
        FindEntries().ForEach(entry => entry.m_maxTotalUseZhaoShiNum = MovesNeeded);
    }

    /// <summary>The transformations that moves can restore; none once these have earned as many uses as the buff allows.</summary>
    private List<BianShenEntry> FindEntries()
    {
        var entries = m_owner.ActorData.BianShenEntrys.OfType<BianShenEntry>()
            .Where(entry => entry.m_allSkillIdList.Count > 0 && (TriggerBianShenType == 0 || entry.m_bianShenType == TriggerBianShenType)).ToList();
        return entries.Sum(static entry => entry.m_addBianShenCount) < MaxAddBianShenCnt ? entries : [];
    }

    /// <summary>Moves count while no transformation is left. They restore the last one, which the player's button shows meanwhile.</summary>
    private void CalUseZhaoShiNum(uint skillId, UseActiveSkillEventParam param)
    {
        if (param.isZhaoShi && FindEntries() is [.., var last] entries && entries.TrueForAll(static entry => entry.m_leftBianShenCount < 1))
            CountMove(last);
    }

    private void CountMove(BianShenEntry entry)
    {
        var data = m_owner.ActorData;
        data.TotalUseZhaoShiNum++;
        entry.m_maxTotalUseZhaoShiNum = MovesNeeded;
        if (data.TotalUseZhaoShiNum >= MovesNeeded)
        {
            entry.m_leftBianShenCount += AddNum;
            entry.m_addBianShenCount += AddNum;
            data.TotalUseZhaoShiNum -= MovesNeeded;
        }

        m_owner.SendVisualEvent(EntityVisualEvent.ACTOR_BIANSHEN_LEFT_COUNT_CHANGE, m_owner);
    }
}
