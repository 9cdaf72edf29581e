/*
 * Keeps the latest entry per soul as pushed by the server, and raises OnSoulDataChange only after
 * storing it, so that listeners read the new counts.
 */
using net;

namespace Q9Game;

/// <summary>Stores how many items each soul has been fed.</summary>
public sealed class SoulDataMgr
{
    private readonly Dictionary<int, CSSoulEntry> m_svrSoulData = [];

    public void OnInit() => GameClient.Instance.ListenWithCopy<CSNotifySoulData>(OnNotifySoulData);

    public CSSoulEntry? GetSoulData(int soulId) => m_svrSoulData.GetValueOrDefault(soulId);

    public int GetSoulUsedItemCnt(int soulId) => GetSoulData(soulId)?.UsedItemCnt ?? 0;

    public void ClearData() => m_svrSoulData.Clear();

    private void OnNotifySoulData(CSNotifySoulData push)
    {
        // A total push also drops souls it doesn't list; any other overwrites just those listed.
        if (push.IsTotal == 1)
            ClearData();

        foreach (var soul in push.SoulList)
            m_svrSoulData[soul.SoulID] = soul;

        GameEvent.Get<ISoulLogic>().OnSoulDataChange();
    }
}
