using net;
using ResDef;

namespace Q9Game;

/// <summary>Data of the hero's tour, which collects rewards while the player is away.</summary>
public sealed class TourDataMgr : BaseLogicSys<TourDataMgr>
{
    /// <summary>Server seconds at which the tour began.</summary>
    public uint TourStarTimestamp { get; private set; }

    /// <summary>The collected rewards; null until the server has sent them.</summary>
    public CSBootyAwardList? AwardItemData { get; private set; }

    public int SecondsOnTour => AwardItemData is null ? 0 : (int)Math.Max(0, TimeUtil.GetServerSeconds() - TourStarTimestamp);

    public bool HasBooty => AwardItemData is { AwardItemCnt: > 0 };

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    private static FastTourSaveData Save => ClientSaveData.Instance.GetSaveData<FastTourSaveData>();

    public override void OnRoleLogout()
    {
        TourStarTimestamp = 0;
        AwardItemData = null;
    }

    public void RefreshTourData(CSNotifyTourData data)
    {
        TourStarTimestamp = data.StartTime;
        AwardItemData = data.HangTourBooty;
        NotifyTourChanged();
    }

    public void OnFastTour()
    {
        Save.m_lastFastTourTimeStr = $"{Player?.roleid}_{TimeUtil.GetServerSeconds()}";
        Save.Save();
        NotifyTourChanged();
    }

    /// <summary>Stamina cost of a quick tour, which depends on the player's level in the story.</summary>
    public int GetFastTourTiliCount() => Player?.LevelData.GetNextLevelCfg()?.QuickTourTiLi ?? 0;

    public bool IsEnoughFastTourTili() => Player?.GetMoney(CurrencyType.CURRENCY_STMA) >= GetFastTourTiliCount();

    /// <summary>Whether a quick tour is affordable and this role hasn't made one today. Days change at midnight UTC.</summary>
    public bool IsShowFastTourRedDot()
    {
        var today = TimeUtil.GetServerSeconds() / TimeUtil.DaySeconds;
        var hasTouredToday = Save.m_lastFastTourTimeStr.Split('_') is [var role, var time, ..]
            && role == $"{Player?.roleid}" && long.TryParse(time, out var seconds) && seconds / TimeUtil.DaySeconds == today;
        return !hasTouredToday && IsEnoughFastTourTili();
    }

    private void NotifyTourChanged() => GameEvent.Get<ILevelUI>().OnRefreshTourInfo(TourStarTimestamp, AwardItemData);
}
