/*
 * Lists the month cards in a window and redraws them when card or shop data changes. Refresh takes
 * the cards from SuperMonthCardDataMgr and leaves the rest to one SuperMonthCardItem per card.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Sells the month cards, and gives their daily rewards.</summary>
public sealed class SuperMonthCardUI : UIWindow
{
    /// <summary>
    /// The most cards shown; further entries of the configuration are left out.
    /// </summary>
    private const int c_places = 2;

    private readonly List<SuperMonthCardItem> m_cards = [];
    private Transform m_tfCards;
    private SceneObject m_itemCard;
    private Button m_btnShop;

    protected override void BindMemberProperty() =>
        m_btnShop.Clicked.Add(static () => GameEvent.Get<IActivityExchangeUI>().ShowActivityExchangeUI(ExchangeShopType.EXCHANGE_SHOP_SUPERMONTHCARD));

    protected override void RegisterEvent() => WatchUIEvents(Refresh, ISuperMonthCardUI_Event.UpdateSuperMonthCardData, IShopLogicEvent_Event.OnShopDataChange);

    protected override void OnCreate() => Refresh();

    protected override void OnDestroy() => GameEvent.Get<ISuperMonthCardUI>().OnSuperMonthCardClose();

    private void Refresh()
    {
        var cards = SuperMonthCardDataMgr.Instance.Cards.Take(c_places).ToList();
        // The list is also empty while no configuration is held, so an empty list closes the
        // window only once the client has entered the game.
        if (cards.Count == 0 && GameClient.Instance.IsEntered)
        {
            Close();
            return;
        }

        AdjustIconNum(m_cards, cards.Count, m_tfCards, m_itemCard);
        foreach (var (item, card) in m_cards.Zip(cards))
            item.InitItem(card);
    }
}
