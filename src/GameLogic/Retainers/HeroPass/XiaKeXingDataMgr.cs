using net;
using ResDef;

namespace Q9Game;

/// <summary>The hero season pass: its levels, and the player's progress in the current round.</summary>
public sealed class XiaKeXingDataMgr : BaseLogicSys<XiaKeXingDataMgr>
{
    private CSNotifyXiaKeXingData? m_pass;

    /// <summary>Levels of the pass with their rewards, the same for all players.</summary>
    public List<CSXiaKeXingConfigEntry> Levels { get; private set; } = [];

    private CSNotifyXiaKeXingData? OpenPass => m_pass is { IsSysOpen: 1 } ? m_pass : null;

    public override void OnRoleLogout() => m_pass = null;

    public void NotifyXiaKeXingData(CSNotifyXiaKeXingData data)
    {
        m_pass = data;
        GameEvent.Get<IXiaKeXingLogic>().OnXiaKeXingDataChange();
    }

    public void NotifyXiaKeXingCfg(CSNotifyXiaKeXingCfg cfg)
    {
        Levels = cfg.XiaKeCfgList;
        GameEvent.Get<IXiaKeXingLogic>().OnXiaKeXingDataChange();
    }

    public bool CheckDataValid() => m_pass is not null;

    public bool IsXiaKeXingOpen() => OpenPass is not null;

    public uint GetSelfXiaKeXingLv() => OpenPass?.XiaKeLevel ?? 1;

    public bool HaveBuyXiaKeLing() => OpenPass?.IsCurrRoundBought == 1;

    public uint GetEndTime() => OpenPass?.CurrRoundEndTime ?? 0;

    public uint GetXiaKeStma() => OpenPass?.XiaKeStma ?? 0;

    /// <summary>Whether an award was collected. At level 1 the token itself stands for the second award: buying it counts.</summary>
    public bool CheckHadGetAward(uint level, XiaKeXingAwardType type)
    {
        if (OpenPass is not { } pass)
            return false;

        if (level == 1 && type == XiaKeXingAwardType.XIAKEXING_AWARD_LINGPAI && HaveBuyXiaKeLing())
            return true;

        var taken = pass.XiaKeAwardList.Where(static award => award.AwardTime != 0);
        return taken.Any(award => award.XiaKeLevel == level && award.XiaKeAwardType == (byte)type);
    }

    public bool CanGetAward(uint level, XiaKeXingAwardType type) =>
        level <= OpenPass?.XiaKeLevel && (type == XiaKeXingAwardType.XIAKEXING_AWARD_NORMAL || HaveBuyXiaKeLing()) && !CheckHadGetAward(level, type);

    /// <returns>An index of <see cref="Levels"/>, or -1.</returns>
    public int GetFristCanGet() => Levels.FindIndex(level => Enum.GetValues<XiaKeXingAwardType>().Any(type => CanGetAward(level.XiaKeLevel, type)));

    public bool HaveAward() => GetFristCanGet() != -1;
}
