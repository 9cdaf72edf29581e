/*
 * Shows the battle slots for one transformation and sends the request to put it in or take one
 * out. Init stores the transformation and starts without a chosen slot; a click on a slot runs
 * SelectSlot, which redraws them all. The buttons only send requests, and the window closes when
 * the update of the deployed list arrives. BianShenFightItem draws a single slot.
 */
using Engine;

namespace Q9Game;

/// <summary>Lets the player put a transformation into a battle slot, or take one out.</summary>
public sealed class BianShenFightUI : UIWindow
{
    private readonly List<BianShenFightItem> m_fightItemList = [];
    private RectTransform m_rectBianShenItem;
    private SceneObject m_itemBianShen;
    private Button m_btnUnwear, m_btnEquip;
    private uint m_bianShenId;
    private int m_selectIndex;

    private static List<uint> Deployed => BianShenData.Current.BianShenFightList;

    public void Init(uint bianShenId)
    {
        m_bianShenId = bianShenId;
        SelectSlot(-1);
    }

    protected override void BindMemberProperty()
    {
        m_btnEquip.Clicked.Add(OnClickEquipBtn);
        m_btnUnwear.Clicked.Add(OnClickUnwearBtn);
    }

    protected override void RegisterEvent() => AddUIEvent(IBianShenUI_Event.UpdateBianShenFightData, Close);

    /// <param name="index">Index of the slot; -1 selects none.</param>
    private void SelectSlot(int index)
    {
        m_selectIndex = index;
        AdjustIconNum(m_fightItemList, BianShenInfo.MaxFightBianShenCnt, m_rectBianShenItem, m_itemBianShen);
        foreach (var (slot, item) in m_fightItemList.Index())
        {
            // The list may be shorter than the number of slots; a slot past its end gives 0, which
            // means empty.
            item.Init(Deployed.ElementAtOrDefault(slot), slot, slot == index);
            item.BindClickEvent(_ => SelectSlot(slot));
        }

        // Grey for an empty slot and also for index -1, as both give 0.
        m_btnUnwear.SetGray(Deployed.ElementAtOrDefault(index) == 0);
    }

    private void OnClickEquipBtn()
    {
        if (m_selectIndex < 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_BIANSHEN_SELECT_POS);
        else
            BianShenNetMgr.Instance.WearBianShenReq(m_bianShenId, m_selectIndex);
    }

    private void OnClickUnwearBtn()
    {
        if (m_selectIndex < 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_BIANSHEN_SELECT_UNWEAR_POS);
        else if (Deployed.ElementAtOrDefault(m_selectIndex) is not 0 and var type)
            BianShenNetMgr.Instance.UnWearBianShenReq(type);
    }
}

/// <summary>A battle slot: occupied, free or locked.</summary>
public sealed class BianShenFightItem : UIEventItem<BianShenFightItem>
{
    private Image m_imgBianShenIcon;
    private SceneObject m_goSelect;
    private ZorText m_textUnlockTip;

    public void Init(uint bianShenId, int index, bool isSelected)
    {
        var configs = BianShenConfigMgr.Instance;
        var icon = configs.GetBianShenBaseConfig(bianShenId)?.FightIcon;
        // Only a slot without an icon can look locked. Indexes count from 0 but slots from 1, so
        // index 0 asks for slot 1.
        var isLocked = icon is null && !BianShenData.IsSlotOpen(index + 1);
        UICommonCfg.SetSprite(m_imgBianShenIcon, icon ?? (isLocked ? "icon_lock" : "icon_plus"));
        // The lock and plus signs are drawn at half size, a transformation's icon at full size.
        m_imgBianShenIcon.Rect.LocalScale = new(icon is null ? 0.5f : 1);
        m_textUnlockTip.Text = isLocked ? G.R(TextDefine.ID_LABEL_BIANSHEN_NOT_UNLOCK, configs.GetBianShenFightConfig((uint)index + 1)?.PlayerLevel ?? 0) : "";
        m_goSelect.SetActive(isSelected);
    }
}
