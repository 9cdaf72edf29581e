namespace BattleCore;

/// <summary>Special moves earn new uses of the transformation once it has none left.</summary>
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
        foreach (var entry in m_owner.ActorData.BianShenEntrys)
        {
            if (CanEarn(entry))
                entry!.m_maxTotalUseZhaoShiNum = MovesNeeded;
        }
    }

    private bool CanEarn(BianShenEntry? entry) =>
        entry is { m_allSkillIdList.Count: > 0 } && entry.m_addBianShenCount < MaxAddBianShenCnt
        && (TriggerBianShenType == 0 || entry.m_bianShenType == TriggerBianShenType);

    /// <summary>Each move counts for one transformation only.</summary>
    private void CalUseZhaoShiNum(uint skillId, UseActiveSkillEventParam param)
    {
        if (param.isZhaoShi && Array.Find(m_owner.ActorData.BianShenEntrys, entry => CanEarn(entry) && entry!.m_leftBianShenCount < 1) is { } entry)
            CountMove(entry);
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
