/*
 * Checks how rewards and equipment are presented: icon and quality, the lines of the tips, the
 * reward window and the marks on an item slot. ItemSamples builds the data that these helpers and
 * widgets receive, so no request is needed. Window tests show the window, pass rewards to Init and
 * run frames before they read texts and states from the scene.
 */
using System.Numerics;
using Engine;
using GameLogic.Tests.Player;
using GameLogic.Tests.UI;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Bag;

public class RewardTests : PlayerTest
{
    private const int c_sword = 10001, c_voucher = 1003, c_heroCard = 24101;

    /// <summary>
    /// The expected text joins id, icon and quality. Gold has no item id and gets 102; the drawn
    /// quality matters for the sword, while goods have their own. An unknown id yields no icon,
    /// hence the two spaces, and COLOR_NONE instead of an exception.
    /// </summary>
    [Theory]
    [InlineData(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 0, 0, "102 icon_gold COLOR_LAN")]
    [InlineData(BootyItemType.BOOTY_ITEM_TYPE_GOODS, c_voucher, 0, "1003 icon_note COLOR_CHEN")]
    [InlineData(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, c_sword, (int)ColorQuality.COLOR_ZI, "10001 icon_sword COLOR_ZI")]
    [InlineData(BootyItemType.BOOTY_ITEM_TYPE_GOODS, c_heroCard, 0, "24101 kp_hero_1 COLOR_LV")]
    [InlineData(BootyItemType.BOOTY_ITEM_TYPE_GOODS, 999999, 0, "999999  COLOR_NONE")]
    public void Each_kind_of_reward_has_its_icon_and_quality(BootyItemType type, int itemId, int drawnQuality, string expected)
    {
        var data = BootyHelper.GetBaseShowData(ItemSamples.Award(type, 5, itemId, drawnQuality));
        Assert.Equal((expected, 5), ($"{data.ItemId} {data.Icon} {data.Quality}", data.Num));
    }

    /// <summary>
    /// The same id and quality take two ways: as an award through the show data, and as an owned
    /// piece through UpdateData. The first line of both must agree.
    /// </summary>
    [Fact]
    public void A_piece_of_equipment_promises_as_a_reward_what_it_gives_in_the_bag()
    {
        var award = ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, 1, c_sword, (int)ColorQuality.COLOR_ZI);
        var reward = ItemTips.MakeInfo(BootyHelper.GetBaseShowData(award));
        var owned = new GoodsInfo();
        owned.UpdateData(ItemSamples.Equip(1, c_sword, ColorQuality.COLOR_ZI));
        Assert.Equal(EquipAttrLines.Create(owned, null)[0], EquipAttrLines.Create(reward, null)[0]);
    }

    [Fact]
    public void The_reward_window_sorts_by_quality_and_shows_the_latest_rewards_only()
    {
        var now = 0.0;
        // Each reading of the clock is one later than the last, so timed steps of the window pass
        // without real waiting.
        Clock.RealTimeSource = () => now++;
        var window = Mgr.ShowWindow<GetRewardUI>()!;
        // Six rewards are enough to make the list scroll. The three that follow must switch this
        // off again.
        window.Init([.. Enumerable.Repeat(ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_GOODS, 9, 1010), 6)]);
        Frame();
        Assert.True(Scroll().Vertical);
        window.Init(
        [
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 7),
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_EXP, 8),
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_GOODS, 2, c_voucher),
        ]);
        for (var i = 0; i < 10; i++)
            Frame();

        Assert.False(Scroll().Vertical);
        var amounts = window.gameObject.GetAllInChildren<ZorText>().Where(static text => text.SceneObject.Name == "m_textNum");
        // The voucher comes before the gold because of its higher quality, although it was passed
        // last. The 8 of the experience is not shown, nor is a 9 from the first call.
        Assert.Equal(["2", "7"], amounts.Select(static text => text.Text));

        ScrollView Scroll() => window.gameObject.GetAllInChildren<ScrollView>().Single();
    }

    [Fact]
    public void Any_tap_closes_the_reward_window_once_it_was_seen()
    {
        Assert.False(Tap(default));
        Frame(1);
        Mgr.ShowWindow<GetRewardUI>()!.Init([ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 7)]);
        Frame();
        var pixel = InputSimulator.PixelOf((RectTransform)InputSimulator.Find("m_goTapOn")!.Transform)!.Value;
        // The first tap comes too early and leaves the window open; the time that passes in it
        // lets the second one close it.
        Assert.Equal([true, false], Enumerable.Range(0, 2).Select(_ => Tap(pixel)));

        // Tells whether the window is still open a quarter of a second after the tap.
        static bool Tap(Vector2 at)
        {
            InputSimulator.Press(at);
            InputSimulator.Release(at);
            Frame(0.25f);
            return Mgr.GetWindow<GetRewardUI>() is not null;
        }
    }

    /// <summary>
    /// Both pieces are locked and have three stars, but the worn one shows its star and the other
    /// its lock. Goods show their number without marks, and cleared data hides the slot.
    /// </summary>
    [Fact]
    public void An_item_slot_shows_level_stars_and_lock_of_equipment()
    {
        var slot = Mgr.ShowWindow<LogUI>()!.CreateWidgetByType<EquipItem>(Mgr.CanvasTrans!);
        Player.EquipData.UpdateEquipData(new() { EquipList = [ItemSamples.Equip(1, c_sword, starLv: 3, isLocked: true)] });

        slot.RefreshData(Player.EquipData.GetEquippedEquipDataByPos(EquipPosDefine.EquipWeapon));
        Assert.Equal("Lv5 m_goPinJie m_imgStar", Marks());

        var other = new GoodsInfo();
        other.UpdateData(ItemSamples.Equip(2, c_sword, starLv: 3, isLocked: true));
        slot.RefreshData(other);
        Assert.Equal("Lv5 m_goPinJie m_goLock", Marks());

        slot.RefreshData(ItemTips.MakeInfo(1010, 12));
        Assert.Equal("12", Marks());

        other.ClearData();
        slot.RefreshData(other);
        Assert.False(slot.gameObject.ActiveSelf);

        // Gives the text first and then the active marks in the order of this array, which makes
        // the expected strings independent of the scene.
        string Marks() => string.Join(' ',
        [
            slot.FindChildComponent<ZorText>("m_textNum")!.Text,
            .. new[] { "m_goPinJie", "m_goSuit", "m_goLock", "m_imgStar" }.Where(name => slot.FindChild("ItemMarks/" + name)!.SceneObject.ActiveSelf),
        ]);
    }
}
