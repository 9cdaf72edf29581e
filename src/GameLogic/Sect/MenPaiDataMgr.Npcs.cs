using net;
using ResDef;

namespace Q9Game;

/// <summary>Whether the reward of an NPC's affinity level can be claimed.</summary>
public enum NpcHaoGanDuRewardState
{
    NotReach,
    CanReceive,
    HasReceived,
}

/// <summary>Data of the sects' NPCs: who was met, the affinity, and today's talks, greetings and gifts.</summary>
public sealed partial class MenPaiDataMgr
{
    private readonly List<CSMenPaiNpcEntry> m_svrMenpaiNpcDataList = [];

    /// <summary>Number of today's talks with each NPC since the login. Only the first is sent to the server.</summary>
    private readonly Dictionary<uint, int> m_npcTalkTimes = [];

    private uint m_todayTalkCnt, m_todayQingAnCnt;

    /// <summary>Whether the player has tapped the red dot of the NPC with the latest gift since the login. It is then hidden.</summary>
    private bool m_isHasShowedRed;

    private static bool IsAlbumOpen => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_MEN_PAI_YOURENLU);

    /// <summary>Returns the player's record of an NPC, such as the affinity; null if he hasn't met him.</summary>
    public CSMenPaiNpcEntry? GetNcpData(uint npcId) => m_svrMenpaiNpcDataList.Find(entry => entry.MenPaiNpcID == npcId);

    /// <summary>All NPCs that the player has met.</summary>
    public IReadOnlyList<CSMenPaiNpcEntry> GetAllNcpData() => m_svrMenpaiNpcDataList;

    public bool IsCanQingAn() => m_todayQingAnCnt == 0;

    /// <summary>Whether a talk is sent to the server, which rewards it: the first with this NPC today, within the limit for all of them.</summary>
    public bool IsCanReqTalk(uint npcId) => m_todayTalkCnt < Cfg.MenPaiParamCfg.DailyTalkCnt && !m_npcTalkTimes.ContainsKey(npcId);

    /// <summary>Whether the NPC still answers today, with or without a reward.</summary>
    public bool IsCanTalk(uint npcId) => m_npcTalkTimes.GetValueOrDefault(npcId) < Cfg.MenPaiParamCfg.DailyNpcTalkCnt;

    public void CountNpcTalk(uint npcId) => m_npcTalkTimes[npcId] = m_npcTalkTimes.GetValueOrDefault(npcId) + 1;

    public bool CheckTalkRedPoint(uint npcId) => IsCanReqTalk(npcId) && GetNcpData(npcId) is null or { TodayTalkCnt: 0 };

    public bool MenPaiNpcIsMeet(uint npcId) => GetNcpData(npcId) is not null;

    public bool MenPaiNpcIsUnlock(uint npcId)
    {
        if (MenPaiNpcIsMeet(npcId))
            return true;

        return Cfg.GetNpcCfg(npcId) is { MenPaiID: not 0 and var sect } && (sect == GetCurMenPaiId() || m_historyMenPaiList.Contains(sect));
    }

    /// <summary>Whether the NPC got the latest gift. NPCs with the highest affinity don't count.</summary>
    public bool MenPaiNpcIsLastGift(uint npcId) => npcId == m_svrMenpaiNpcDataList
        .Where(static entry => entry.LastSendGiftTimestamp > 0 && !MenPaiSys.Instance.IsNpcHaoGanMax(entry.MenPaiNpcID))
        .MaxBy(static entry => entry.LastSendGiftTimestamp)?.MenPaiNpcID;

    /// <summary>The album's NPCs. Those that need attention come first, fully befriended and unknown ones last.</summary>
    public List<MenPaiNpcConfig> GetAllNpcData(MenPaiYRLShaiXuanType type)
    {
        return
        [
            .. GetAlbumNpcs(type)
                .OrderBy(npc => (!MenPaiNpcIsUnlock(npc.NpcID), IsFondest(npc.NpcID), !MenPaiNpcIsLastGift(npc.NpcID), !IsShowNpcRed(npc.NpcID)))
                .ThenByDescending(npc => GetNcpData(npc.NpcID) is { } met ? (met.HaoGanDuLv, met.HaoGanDu) : default)
                .ThenBy(static npc => (npc.MenPaiID, npc.SortID)),
        ];

        static bool IsFondest(uint npcId) => MenPaiSys.Instance.IsNpcHaoGanMax(npcId);
    }

    /// <summary>Attributes of all affinity levels that were reached. A level adds to those below it.</summary>
    public IEnumerable<ResAttrImpactData> GetAllNpcAttrs(IEnumerable<MenPaiNpcConfig> npcs)
    {
        var levels = npcs.SelectMany(static npc => Cfg.GetHaoGanCfgList(npc.NpcID)).Where(IsReached);
        return levels.SelectMany(static level => level.Attr).Where(static attr => attr.AddType != 0);
    }

    public bool IsReached(MenPaiNpcHaoGanConfig level) => GetNcpData(level.NpcID)?.HaoGanDuLv >= level.HaoGanDuLv;

    public List<MenPaiNpcHaoGanConfig> GetHasRewardHaoGanConfigList(uint npcId) =>
        [.. Cfg.GetHaoGanCfgList(npcId).Where(static level => level.HaoGanBootyID != 0)];

    public NpcHaoGanDuRewardState GetNpcHaoGanDuRewardState(uint npcId, uint level)
    {
        if (GetNcpData(npcId) is not { } met || met.HaoGanDuLv < level)
            return NpcHaoGanDuRewardState.NotReach;

        var isTaken = met.HaoGanDuAwardList.Any(taken => taken.HaoGaoDuLevel == level);
        return isTaken ? NpcHaoGanDuRewardState.HasReceived : NpcHaoGanDuRewardState.CanReceive;
    }

    public bool HasNpcReward(uint npcId) => GetHasRewardHaoGanConfigList(npcId)
        .Exists(level => GetNpcHaoGanDuRewardState(npcId, level.HaoGanDuLv) == NpcHaoGanDuRewardState.CanReceive);

    public bool IsShowNpcRed(uint npcId) => IsShowGiftRewardRed(npcId) || IsShowNpcLastGiftRed(npcId);

    public bool IsShowGiftRewardRed(uint npcId) => IsAlbumOpen && HasNpcReward(npcId);

    public bool IsShowNpcLastGiftRed(uint npcId) =>
        IsAlbumOpen && !m_isHasShowedRed && MenPaiNpcIsLastGift(npcId) && MenPaiSys.Instance.CheckSendGiftCnt(npcId) && MenPaiSys.Instance.CheckHaveNpcGift();

    public void HideYourenluRed()
    {
        m_isHasShowedRed = true;
        Event.OnMenPaiRedChange(MenPaiRedType.TYPE_FENG_LU);
    }

    public bool CheckMenPaiYourenluRed() => GetAlbumNpcs(default).Any(npc => IsShowNpcRed(npc.NpcID));

    public bool IsCanYourenluOneKeyReceive() => GetAlbumNpcs(default).Any(npc => IsShowGiftRewardRed(npc.NpcID));

    private static IEnumerable<MenPaiNpcConfig> GetAlbumNpcs(MenPaiYRLShaiXuanType type)
    {
        return Cfg.GetAllNpcCfgs().Where(npc => npc.IsShowInYourenlu == 1 && IsOfType(npc) && Cfg.GetMenPaiBaseCfg(npc.MenPaiID) is not null);

        bool IsOfType(MenPaiNpcConfig npc) => type == MenPaiYRLShaiXuanType.MENPAI_SHAIXUAN_TYPE_ALL || npc.YRLShaiXuanType == (byte)type;
    }

    private void UpdateNpcs(CSMenPaiNpcData npcs)
    {
        MergeEntries(m_svrMenpaiNpcDataList, npcs.IsTotal == 1, npcs.MenPaiNpcList, static entry => entry.MenPaiNpcID);

        // Fewer talks than before: a new day has begun.
        if (npcs.TodayTalkCnt < m_todayTalkCnt)
            m_npcTalkTimes.Clear();

        m_todayTalkCnt = npcs.TodayTalkCnt;
        m_todayQingAnCnt = npcs.TodayQingAnCnt;
        Event.OnMenPaiNpcDataChange();
        Event.OnMenPaiRedChange(MenPaiRedType.TYPE_DONATE);
    }
}
