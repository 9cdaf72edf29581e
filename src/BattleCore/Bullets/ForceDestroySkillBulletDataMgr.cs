namespace BattleCore;

/// <summary>The skills whose bullets are to be destroyed. There are rarely any, so a list is fast enough.</summary>
internal sealed class ForceDestroySkillBulletDataMgr
{
    private readonly List<ForceDestroySkillBulletData> m_dataList = [];

    public void AddData(uint actorId, uint skillId)
    {
        if (!CheckDataExist(actorId, skillId))
            m_dataList.Add(new ForceDestroySkillBulletData(actorId, skillId));
    }

    public bool CheckDataExist(uint actorId, uint skillId) => m_dataList.Count > 0 && IndexOf(actorId, skillId) >= 0;

    /// <summary>
    /// Called for each destroyed bullet. If its skill is in the list, the same update destroys all its bullets, so the entry is removed at the end.
    /// </summary>
    public void SetDataStateToClear(uint actorId, uint skillId)
    {
        var index = IndexOf(actorId, skillId);
        if (index >= 0)
            m_dataList[index] = m_dataList[index] with { CanClear = true };
    }

    public void ClearNeedClearData()
    {
        for (var i = m_dataList.Count - 1; i >= 0; i--)
        {
            if (m_dataList[i].CanClear)
                m_dataList.RemoveAt(i);
        }
    }

    public void RemoveData(uint actorId, uint skillId)
    {
        var index = IndexOf(actorId, skillId);
        if (index >= 0)
            m_dataList.RemoveAt(index);
    }

    public void Destroy() => m_dataList.Clear();

    private int IndexOf(uint actorId, uint skillId)
    {
        for (var i = 0; i < m_dataList.Count; i++)
        {
            if (m_dataList[i].ActorId == actorId && m_dataList[i].SkillId == skillId)
                return i;
        }

        return -1;
    }

    private readonly record struct ForceDestroySkillBulletData(uint ActorId, uint SkillId, bool CanClear = false);
}
