/*
 * Fills every widget once, in BindMemberProperty, with fixed samples chosen to show different
 * states. Lists of icons are first brought to the wanted length with AdjustIconNum and then filled
 * by index. Nothing here reacts to input or changes later.
 */
using Engine;
using GameLogic.Tests.UI;
using net;
using Q9Game;
using ResDef;

namespace Gallery;

/// <summary>Shows item slots, rewards, the currency bar and other widgets that many windows share, with sample data.</summary>
public sealed class SharedWidgetsUI : UIWindow
{
    private readonly List<EquipItem> m_slots = [];
    private readonly List<RewardItemNew> m_rewards = [];
    private readonly List<GeGoodsWayItem> m_ways = [];
    private RectTransform m_tfSlots, m_tfRewards, m_tfWays;
    private RichTextItem m_words;
    /// <summary>
    /// These must be set before BindMemberProperty runs, as it uses them without checking for null.
    /// </summary>
    [Child] private CurrencyDisplayBlock m_bar, m_purse;
    [Child] private UIActorSpineWidget m_figure;
    [Child] private FashionStarNode m_stars;
    [Child] private AttrChangeList m_attrs;
    [Child] private CostRow m_costRow, m_costLine;

    protected override void BindMemberProperty()
    {
        m_bar.SetAlignment(TextAlign.MiddleCenter);
        // The types to show are a bit mask, with each type's enum value as the number of its bit.
        m_purse.SetShowType((1 << (int)TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD) | (1 << (int)TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIHUN));
        ShowSlots(
        [
            Make(ItemSamples.Equip(1, 10001, ColorQuality.COLOR_CHEN, starLv: 3)),
            Make(ItemSamples.Equip(2, 10001, ColorQuality.COLOR_ZI, isLocked: true)),
            .. new uint[] { 1010, 1003, 1006, 1001 }.Select(static id => ItemTips.MakeInfo(id, id)),
        ]);
        ShowRewards();
        m_words.UpdateLabel("Costs [icon_icon_gold]500 and <color=#b33a2b>some courage</color>. Ask the smith, he knows his iron.");
        AdjustIconNum(m_ways, 1, m_tfWays);
        // The configurations are numbered from 1, the list from 0.
        for (var i = 0; i < m_ways.Count; i++)
            m_ways[i].Init(ItemConfigMgr.Instance.GetGetGoodsWayConfig((uint)i + 1)!, 1006);

        m_figure.UpdateDisPlayInfoAsync(2);
        UICommonCfg.SetFashionStar(7, m_stars);
        // Type 1 is in both lists, with 120 and 150, while type 2 is only in the second, so a
        // changed and an unmatched attribute both appear.
        m_attrs.ShowAttrs(
            [new() { DataType = 1, AddType = 1, Value = 120 }],
            [new() { DataType = 1, AddType = 1, Value = 150 }, new() { DataType = 2, AddType = 2, Value = 0.05f }]);
        // The two rows differ only in the currency of the second cost.
        m_costRow.ShowCosts(Cost.Item(1006, 3), Cost.Money(CurrencyType.CURRENCY_GOLD, 500));
        m_costLine.ShowCosts(Cost.Item(1006, 3), Cost.Money(CurrencyType.CURRENCY_DIAMOND, 500));
    }

    private static GoodsInfo Make(CSItemData data)
    {
        var info = new GoodsInfo();
        info.UpdateData(data);
        return info;
    }

    private void ShowSlots(GoodsInfo[] infos)
    {
        AdjustIconNum(m_slots, infos.Length, m_tfSlots);
        for (var i = 0; i < infos.Length; i++)
            m_slots[i].RefreshData(infos[i]);
    }

    private void ShowRewards()
    {
        // The lines below address rewards 1 to 3 directly, so there must be at least four. The
        // loop gives them the IDs 1001 to 1004 and the numbers 0, 20, 40 and 60.
        AdjustIconNum(m_rewards, 4, m_tfRewards);
        for (var i = 0; i < m_rewards.Count; i++)
            m_rewards[i].InitItem(1001 + (uint)i, 20 * i);

        m_rewards[1].SetIconGray(true);
        m_rewards[2].SetShowHadGetState(true);
        m_rewards[3].CreateEffect(91);
    }
}
