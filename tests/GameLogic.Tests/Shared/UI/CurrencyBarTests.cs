/*
 * Checks the currency bar of a window: which items it shows, and when gold, the stamina countdown
 * and the coin effects change. The constructor sets the player's values before it creates the bar,
 * so each test starts with 500 gold and 7 stamina. Tests change the player's data first and then
 * raise the matching event themselves, since the bar is told of changes through events.
 */
using GameLogic.Tests.Player;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

public class CurrencyBarTests : PlayerTest
{
    private readonly CurrencyDisplayBlock m_bar;

    public CurrencyBarTests()
    {
        Player.Level = 1;
        Player.Stma = 7;
        Player.Gold = 500;
        m_bar = Mgr.ShowWindow<LogUI>()!.CreateWidgetByType<CurrencyDisplayBlock>(Mgr.CanvasTrans!);
    }

    [Fact]
    public void A_window_chooses_the_currencies_of_its_bar()
    {
        Assert.Equal([1, 2, 3, 4], Shown());
        // 56 is 8 + 16 + 32, so bits 3, 4 and 5 are set, which are the types shown next.
        m_bar.SetShowType(56);
        Assert.Equal([3, 4, 5], Shown());
        // Replaces the choice made by the mask: everything but gold, type 3, is shown.
        m_bar.SetNotShowTopDisplayItemType([TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD]);
        Assert.Equal(Enumerable.Range(1, 15).Where(static type => type != 3), Shown());

        IEnumerable<int> Shown() => Enumerable.Range(1, 15).Where(type => m_bar.GetItemTsfByType((TopDisplayItemType)type)!.SceneObject.ActiveSelf);
    }

    [Fact]
    public void Large_gains_are_added_after_the_coin_animation()
    {
        Assert.Equal("500", Text("m_textVal"));
        AddGold(999);
        Assert.Equal("1499", Text("m_textVal"));
        AddGold(1000);
        Frame(1);
        // The second gain arrives while the first one waits. Two steps after the first gain the
        // text is still 1499, and after the third both are added at once: 1499 + 2000 = 3499.
        AddGold(1000);
        Frame(1);
        Assert.Equal("1499", Text("m_textVal"));
        Frame(1);
        Assert.Equal("3499", Text("m_textVal"));
    }

    [Fact]
    public void Stamina_shows_its_next_regeneration_until_it_is_full()
    {
        // 60 of the 1800 seconds between two points have passed, which leaves 1740, or 00:29:00.
        Player.LastAddStmaTime = (uint)TimeUtil.GetServerSeconds() - 60;
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerLastAddStmaTimeChange();
        Assert.Equal("7/61", Text("m_textVal", TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA));
        Assert.Equal("00:29:00", Text("m_textTime", TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA));
        Player.Stma = 61;
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerSTMAChange();
        Assert.Equal("", Text("m_textTime", TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA));
    }

    [Fact]
    public void The_coin_animation_waits_for_the_reward_window_to_close()
    {
        ShowReward(BootyItemType.BOOTY_ITEM_TYPE_EXP);
        AddGold(1000);
        Assert.Equal(["eff_SomeGold 100"], GetCoinEffects());
        // Removes the coins of the first half, so that the next check starts without effects.
        Mgr.CloseWindow<TopEffectUI>();

        ShowReward(BootyItemType.BOOTY_ITEM_TYPE_GOLD);
        AddGold(100000);
        AddGold(1000);
        Assert.Empty(GetCoinEffects());
        Mgr.CloseWindow<GetRewardUI>();
        // Both gains were held back and give a single effect, the heap.
        Assert.Equal(["eff_HeapOfGold 100"], GetCoinEffects());
    }

    private static void ShowReward(BootyItemType type)
    {
        GameEvent.Get<ICommUI>().ShowGetRewardUI(new() { AwardItem = [ItemSamples.Award(type, 1)] }, false, false, default);
        Frame();
    }

    /// <summary>
    /// Runs a frame first, so that pending effects can appear. Gives an empty array if the effect
    /// window isn't open.
    /// </summary>
    private static string[] GetCoinEffects()
    {
        Frame();
        var effects = Mgr.GetWindow<TopEffectUI>()?.transform.Find("m_rectTopAnchors")?.Children.ToArray();
        return [.. effects?.Select(static effect => $"{effect.SceneObject.Name} {effect.LocalScale.X}") ?? []];
    }

    /// <summary>
    /// The event takes the old and the new amount; the old one is recovered by subtraction, as the
    /// player already has the new one.
    /// </summary>
    private void AddGold(uint gold)
    {
        Player.Gold += gold;
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerGoldChange(Player.Gold - gold, Player.Gold);
    }

    private string Text(string name, TopDisplayItemType type = TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD) =>
        m_bar.GetItemTsfByType(type)!.Find(name)!.SceneObject.Get<ZorText>()!.Text;
}
