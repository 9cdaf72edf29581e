using Engine;

namespace Q9Game;

/// <summary>Sells diamonds.</summary>
public sealed class QuickBuyUI : QuickBuyWindow
{
    private SceneObject m_goNotes;
    private Button m_btnNotes;

    protected override int[] Events => [IShopLogicEvent_Event.OnShopDataChange, IShopLogicEvent_Event.OnChargeDataChange];

    /// <summary>The layer above the revive window, from which this one can be opened.</summary>
    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override bool NeedBlur() => true;

    protected override void ShowOffers(GoodsGrid<GoodsCard> grid) => grid.ShowDiamonds();

    protected override void BindMemberProperty()
    {
        CreateWidget<HeldNotes>(m_goNotes);

        // The notes' tips have links to other windows, which this one would hide.
        m_btnNotes.Clicked.Add(Close);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // A draw from which this was opened may have turned the effect off.
        CurrencyDiplayBlockMgr.Instance.CurrencyEffectType = CurrencyEffectType.Show;
        GameEvent.Get<IShopUI>().OnQuickBuyUIShow();
    }

    protected override void OnDestroy() => GameEvent.Get<IShopUI>().OnQuickBuyUIClose();
}
