/*
 * Puts the shop's groups on one scrolling page and can scroll to a given group. The groups redraw
 * themselves on their events; the page gives them their first Refresh and asks the server for new
 * data when it is centred.
 */
using Engine;

namespace Q9Game;

/// <summary>The shop page of the main window, with all groups.</summary>
public sealed class ShopPage : HomeChildPage
{
    [Child] private ShopGroupGiftBagUI m_giftBags;
    [Child] private ShopGroupBoxUI m_boxes;
    [Child] private ShopGroupDiamondUI m_diamonds;
    [Child] private ShopGroupGoldUI m_gold;
    [Child] private ShopGroupBlackUI m_black;
    [Child] private ShopGroupMarketUI m_market;
    private ScrollView m_scrollItem;
    private RectTransform m_rectGroupRoot;
    private SceneObject m_goNotes;

    /// <summary>The groups in the order of <see cref="ShopGroupType"/>, whose first is 1.</summary>
    private ShopGroupItemBase[] Groups => [m_giftBags, m_boxes, m_diamonds, m_gold, m_black, m_market];

    public override void OnCenterOn(bool isSelf)
    {
        if (isSelf && GameClient.Instance.IsEntered)
            ShopDataMgr.Instance.UpdateDataFromSrv();
    }

    /// <param name="index">The <see cref="ShopGroupType"/> to scroll to.</param>
    public override void OnChangeViewTab(int index)
    {
        // The index counts from 1, so 1 is the gift bags. An index outside the list, or a hidden
        // group, leaves the scroll position alone.
        if (Groups.ElementAtOrDefault(index - 1) is not { Visible: true, transform: var group })
            return;

        // Groups that were just shown or hidden shift the others, so positions are read only after
        // a rebuild.
        Layout.RebuildNow(m_rectGroupRoot);
        // Distance from the anchor down to the group's top edge: with Y -500, pivot 0.5 and height
        // 200 it is 500 - 100 = 400.
        var top = -group.AnchoredPosition.Y - ((1 - group.Pivot.Y) * group.Rect.Height);
        var range = m_rectGroupRoot.Rect.Height - ((RectTransform)m_scrollItem.Transform).Rect.Height;
        // The position runs from 1 at the top to 0 at the bottom. With a range of 600, a top of
        // 400 gives about 0.33. Content that fits the view has no range to divide by.
        if (range > 0)
            m_scrollItem.VerticalPosition = 1 - Math.Clamp(top / range, 0, 1);
    }

    protected override void BindMemberProperty() => CreateWidget<HeldNotes>(m_goNotes);

    protected override void OnCreate() => Array.ForEach(Groups, static group => group.Refresh());
}
