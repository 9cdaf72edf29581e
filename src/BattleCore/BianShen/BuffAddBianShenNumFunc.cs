/*
 * Counts the owner's special moves and turns every ResetNum of them into AddNum new uses. OnCreate
 * picks the transformation type to serve and subscribes to skill use; CalUseZhaoShiNum then
 * filters the events and CountMove does the counting. The running total lives in ActorData, not in
 * this object.
 */
namespace BattleCore;

/// <summary>Lets a player without a use of its transformation left earn new ones with special moves.</summary>
public sealed class BuffAddBianShenNumFunc : BuffBaseFunc
{
    /// <summary>
    /// Stays 0 if no entry qualified in OnCreate; moves are then ignored.
    /// </summary>
    private int m_activeBianShenType;

    private int ResetNum => (int)m_config.FuncParam[0];

    private int AddNum => (int)m_config.FuncParam[1];

    private uint TriggerBianShenType => m_config.FuncParam[2];

    private uint MaxAddBianShenCnt => m_config.FuncParam[3];

    protected override void OnCreate()
    {
        AddEventListener<uint, UseActiveSkillEventParam>(ActorEntityEventType.UseActiveSkill, CalUseZhaoShiNum);
        foreach (BianShenEntry? entry in m_owner.ActorData.BianShenEntrys)
        {
            if (entry is not { m_allSkillIdList.Count: > 0 } || entry.m_bianShenType != TriggerBianShenType || entry.m_addBianShenCount >= MaxAddBianShenCnt)
                continue;
            entry.m_maxTotalUseZhaoShiNum = ResetNum;
            m_activeBianShenType = entry.m_bianShenType;
        }
    }

    private void CalUseZhaoShiNum(uint skillId, UseActiveSkillEventParam param)
    {
        if (!param.isZhaoShi || m_activeBianShenType == 0)
            return;
        foreach (BianShenEntry? entry in m_owner.ActorData.BianShenEntrys)
        {
            // Moves count only while no use is left and the earned uses are below the limit.
            if (entry is { m_leftBianShenCount: < 1 } && entry.m_bianShenType == m_activeBianShenType && entry.m_addBianShenCount < MaxAddBianShenCnt)
                CountMove(entry);
        }
    }

    private void CountMove(BianShenEntry entry)
    {
        ActorData data = m_owner.ActorData;
        data.TotalUseZhaoShiNum++;
        entry.m_maxTotalUseZhaoShiNum = ResetNum;
        // With ResetNum 5, the fifth counted move grants AddNum and brings the total from 5 back
        // to 0.
        if (data.TotalUseZhaoShiNum >= ResetNum)
        {
            entry.m_leftBianShenCount += AddNum;
            entry.m_addBianShenCount += AddNum;
            data.TotalUseZhaoShiNum -= ResetNum;
        }

        m_owner.SendVisualEvent(EntityVisualEvent.ACTOR_BIANSHEN_LEFT_COUNT_CHANGE, m_owner);
    }
}
