/*
 * Tests three things about rewards: that a row can be scrolled to its last item, that a tap but
 * not a drag closes the result window, and how far a progress bar with boxes is filled. The first
 * two open real windows, while the last just calls a calculation.
 */
using System.Numerics;
using Engine;
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

public class RewardRowTests : WindowTest
{
    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    [InlineData(64, true)]
    public void All_rewards_of_a_tier_can_be_scrolled_into_view(int count, bool scrolls)
    {
        var row = Mgr.ShowWindow<BoxPreviewUI>()!.CreateWidgetByType<TierRow>("m_tfBubble");
        var gold = new CSBootyAwardItem { AwardItemType = (int)BootyItemType.BOOTY_ITEM_TYPE_GOLD, AwardItemCnt = 5 };
        row.ShowTier(new("", Enumerable.Repeat(gold, count).ToAwardList(), TierState.Claimable, static () => { }));
        var scroll = row.gameObject.GetAllInChildren<ScrollView>(true).Single();
        scroll.HorizontalPosition = 1;
        Frame();
        Layout.RebuildNow(scroll.Content!);

        Assert.Equal((count, scrolls), (scroll.Content!.Children.Count, scroll.Enabled));
        var last = (RectTransform)scroll.Content.Children[^1];
        // Takes the right edge of the last reward into the view's space, with 1 to spare for
        // rounding.
        Assert.InRange(scroll.Rect.WorldToLocal(last.LocalToWorld(new(last.Rect.Max, 0))).X, scroll.Rect.Rect.Min.X, scroll.Rect.Rect.Max.X + 1);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(40, true)]
    public void A_tap_on_its_rewards_ends_a_result_but_a_drag_doesnt(float distance, bool staysOpen)
    {
        Mgr.ShowWindow<JianghuBossResultUI>()!.InitUI(new() { PlayerStatDataList = [new()] });
        Frame();
        Frame(1);
        var place = InputSimulator.PixelOf((RectTransform)InputSimulator.Find("m_btnRewards")!.Transform)!.Value;
        InputSimulator.Press(place);
        InputSimulator.Move(place + new Vector2(distance, 0));
        InputSimulator.Release(place + new Vector2(distance, 0));
        Frame();
        Assert.Equal(staysOpen, Mgr.GetWindow<JianghuBossResultUI>() is not null);
    }

    /// <summary>
    /// Without a tail each of the three boxes ends a third of the bar: 20 is halfway from 10 to 30,
    /// so 1/3 + 1/6 = 0.5. A tail takes the last tenth and leaves 0.3 for each box: 20 gives 0.3 +
    /// 0.15 = 0.45, and 70 gives 0.9 + 0.05 = 0.95. Progress beyond the end stays at 1.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(20, 0, 0.5f)]
    [InlineData(500, 0, 1)]
    [InlineData(20, 20, 0.45f)]
    [InlineData(60, 20, 0.9f)]
    [InlineData(70, 20, 0.95f)]
    [InlineData(81, 20, 1)]
    public void The_progress_bar_is_divided_equally_among_its_boxes(uint progress, uint tail, float fill) =>
        Assert.Equal(fill, CountBoxRow.GetFill(progress, [10, 30, 60], tail), 3);
}
