using net;

namespace Q9Game;

/// <summary>The card of the lucky week.</summary>
public sealed partial class WelfareDataMgr
{
    public CSNotifyLuckyWeekCardCfg? LuckyWeekCardCfg { get; private set; }

    public CSNotifyLuckyWeekCardData? LuckyWeekCard { get; private set; }

    public List<CSLuckyWeekCardCfgEntry> LuckyWeekCardDays => LuckyWeekCardCfg?.CardList ?? [];

    public bool LuckyWeekCardIsBuy => LuckyWeekCard is { IsBuyWeekCard: not 0 };

    /// <summary>Whether the player has opened the card's window today. Also true while there is no card.</summary>
    public bool LuckyWeekCardDailyClick => LuckyWeekCard is null or { IsClick: not 0 };

    public void UpdateLuckyWeekCardCfg(CSNotifyLuckyWeekCardCfg cfg)
    {
        LuckyWeekCardCfg = cfg;
        Event.OnLuckyWeekCardChange();
    }

    public void UpdateLuckyWeekCardData(CSNotifyLuckyWeekCardData data)
    {
        LuckyWeekCard = data;
        Event.OnLuckyWeekCardChange();
    }

    /// <summary>Stores that the player has opened the card's window today.</summary>
    public void UpdateClickState()
    {
        LuckyWeekCard?.IsClick = 1;
        Event.OnLuckyWeekCardChange();
    }

    public bool CheckLuckyWeekCardIsOpen() => TimeUtil.GetServerSeconds() < LuckyWeekCard?.ActEndTime;

    /// <summary>Whether a day's reward can be claimed.</summary>
    public bool HaveAwardGet() => LuckyWeekCardDays.Any(day => CheckLuckyWeekCardCanTakeAward(day.Day));

    public bool CheckLuckyWeekCardCanTakeAward(int day) => LuckyWeekCardIsBuy && LuckyWeekCard!.NowDay >= day && !CheckLuckyWeekCardHasTaked(day);

    public bool CheckLuckyWeekCardHasTaked(int day) => LuckyWeekCard is { } card && card.AwardList.Contains(day);

    /// <summary>The reward of a day; null until the player has chosen it.</summary>
    public CSLuckyWeekCardBootyEntry? GetLuckyWeekCardReward(CSLuckyWeekCardCfgEntry day)
    {
        var chosen = LuckyWeekCard?.OptBoxData.LastOrDefault(choice => choice.Day == day.Day);
        return day.BootyData.FirstOrDefault(offer => day.IsOptional == 0 || offer.BootyID == chosen?.BootyID);
    }
}
