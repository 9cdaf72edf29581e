/*
 * Lets the player choose an amount of each quick-use pill and sends all rows in one request.
 * RefreshUI makes a row per configured pill, held or not, and resets its amount to everything
 * held. Buttons and slider of a row all end in SetCount, which keeps UseCnt, slider and text in
 * step.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Dialog to take several cultivation pills at once.</summary>
public sealed class RefineSoulUseDanyaoUI : UIWindow
{
    private readonly List<UseDanYaoItem> m_rows = [];
    private RectTransform m_tfDanYaoRoot;
    private SceneObject m_itemDanYao;
    private Button m_btnUseAll;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_btnUseAll.AddSingleClick(() => RefineSoulNetMgr.Instance.SendJingJieUseItemReq(
            [.. m_rows.Select(static row => new CSJingJieDanYaoUseEntry { DanYaoItemID = row.ItemId, UseCnt = row.UseCnt })]));
    }

    protected override void RegisterEvent() => AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, RefreshUI);

    protected override void OnCreate() => RefreshUI();

    private void RefreshUI()
    {
        var pills = JingJieConfigMgr.Instance.GetQuickUseItemList();
        AdjustIconNum(m_rows, pills.Count, m_tfDanYaoRoot, m_itemDanYao);
        for (var i = 0; i < pills.Count; i++)
            m_rows[i].RefreshInfo(pills[i].ItemID);
    }
}

/// <summary>Row of a pill, with the amount to take.</summary>
public sealed class UseDanYaoItem : UIWindowWidget
{
    [Child] private RewardItemEx m_icon;
    private Slider m_slider;
    private Button m_btnMinus, m_btnPlus, m_btnMax;
    private ZorText m_textName, m_textCount;
    private uint m_held;

    public uint ItemId { get; private set; }

    public uint UseCnt { get; private set; }

    public void RefreshInfo(uint itemId)
    {
        ItemId = itemId;
        m_held = ActorHelper.GetItemNum(itemId);
        m_icon.InitItem(itemId, (int)m_held);
        m_icon.SetDefalutCB(itemId, count: m_held);
        m_textName.Text = m_icon.ShowData?.ItemName ?? "";
        SetCount(m_held);
    }

    protected override void BindMemberProperty()
    {
        // 1L makes the result a long: 0 - 1 gives -1, which SetCount raises to 0, where uint would
        // wrap round to a huge number.
        m_btnMinus.Clicked.Add(() => SetCount(UseCnt - 1L));
        m_btnPlus.Clicked.Add(() => SetCount(UseCnt + 1L));
        m_btnMax.Clicked.Add(() => SetCount(m_held));
        // Rounded up, so that a small share still selects a pill: 0.01 of 10 held gives 1.
        m_slider.Changed.Add(share => SetCount((long)Math.Ceiling((decimal)share * m_held)));
    }

    private void SetCount(long count)
    {
        UseCnt = (uint)Math.Clamp(count, 0, m_held);
        // Set silently so that Changed doesn't call SetCount again. The lower limit of 1 avoids a
        // division by zero when no pill is held.
        m_slider.SetSilently((float)UseCnt / Math.Max(1, m_held));
        m_textCount.Text = G.R(TextDefine.ID_PILL_CHOSEN, UseCnt, m_held);
        m_slider.Interactable = m_held > 1;
    }
}
