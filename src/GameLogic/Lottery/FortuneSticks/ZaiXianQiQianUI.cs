/*
 * Shows the fortune sticks window on top of DrawUI: three shelves of omens, a draw paid with
 * sticks, and boxes for time online. It keeps just the minute last shown and reads the rest from
 * ZaiXianQiQianDataMgr in ShowState. Draws and claims go out through ZaiXianQiQianNetMgr, and
 * changed player data comes back as a push, which raises the event listed in Events.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Fortune sticks: a draw with prizes by omen. Time online earns the sticks.</summary>
public sealed class ZaiXianQiQianUI() : DrawUI(ActivityType.ACTIVITY_TYPE_PRAY)
{
    private const int c_minute = 60;
    private const string c_stick = "draw_icon_sticks";

    [Child] private ZaiXianQiQianShelf m_shelf1, m_shelf2, m_shelf3;
    private SceneObject m_goMiddleNode, m_goAllWon;
    private int m_shownMinute;

    /// <summary>
    /// IsGetAllBootyAward is also true while no prizes are known, so no draw is offered before the
    /// config and the player's data have arrived.
    /// </summary>
    protected override DrawOffer[] Offers => Data.IsGetAllBootyAward() ? [] : [DrawOffer.FromCounter(1)];

    protected override int[] Events => [IZaiXianQiQianUI_Event.UpdateZaiXianQiFuPlayerData];

    protected override bool CanSkip => false;

    protected override uint Held => (uint)(Data.PrayPlayerData?.PrayTimes ?? 0);

    private static ZaiXianQiQianDataMgr Data => ZaiXianQiQianDataMgr.Instance;

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        // ZaiXianQiQianTipUI sends false when the drawn stick starts to play and true when it is
        // destroyed, so the middle stays clear for the animation.
        AddUIEvent<bool>(IZaiXianQiQianUI_Event.IsShowZaiXianQiQianUIMiddleNode, m_goMiddleNode.SetActive);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (GameClient.Instance.IsEntered)
            ZaiXianQiQianNetMgr.Instance.PrayDataReq();
    }

    protected override void OnUpdate()
    {
        // Refreshes when the minute changes, not every frame: 119 seconds give 1, 120 give 2.
        // ShowState then stores the new number.
        if (Data.TodayOnlineTime / c_minute != m_shownMinute)
            Refresh();
    }

    protected override void ShowState()
    {
        foreach (var (i, shelf) in new[] { m_shelf1, m_shelf2, m_shelf3 }.Index())
            shelf.ShowLevel(Data.Levels.ElementAtOrDefault(i), isBest: i == 0);

        // All is true for an empty list, so Any keeps the notice hidden until prizes are known.
        m_goAllWon.SetActive(Data.Levels.SelectMany(Data.PrizesOf).Any() && Data.IsGetAllBootyAward());
        // Minutes are cut, not rounded: 3725 seconds give 62, shown as 01 and 02.
        m_shownMinute = Data.TodayOnlineTime / c_minute;
        var online = G.R(TextDefine.ID_LABEL_STICKS_TIME_TODAY, $"{m_shownMinute / c_minute:00}", $"{m_shownMinute % c_minute:00}");
        var boxes = Data.OnlineRewards.Select(static reward => new CountBox(
            reward.OnlineTimeSeconds,
            c_stick,
            null,
            IsReached: Data.IsReached(reward),
            IsTaken: Data.IsTaken(reward),
            Claim: () => ZaiXianQiQianNetMgr.Instance.PrayDrawTimesReq(reward.Times))
        {
            Label = G.R(TextDefine.ID_LABEL_STICKS_MINUTES, reward.OnlineTimeSeconds / c_minute),
        });
        ShowBoxes(online, (uint)Data.TodayOnlineTime, [.. boxes]);
    }

    protected override string? IconOf(DrawOffer offer) => c_stick;

    protected override string CaptionOf(DrawOffer offer) => G.R(TextDefine.ID_DRAW_PRAY);

    protected override bool IsRed(DrawOffer offer) => Held > 0;

    /// <summary>Leaves the check to the server: a new day may have begun, of which the client doesn't know yet.</summary>
    protected override bool CanDraw(DrawOffer offer) => true;

    /// <summary>Sticks aren't for sale.</summary>
    protected override void OfferMore()
    {
    }

    protected override void Draw(uint count) => ZaiXianQiQianNetMgr.Instance.PrayReq();

    protected override void OpenRules() => CommonRuleUI.Open(TextDefine.ID_LABEL_ZXQQ_RULE);
}
