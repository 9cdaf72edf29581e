/*
 * Builds one cell for each configured battle slot and fills it from the slot table and the
 * player's battle data. RefreshUI first matches the number of cells to the table, then each cell's
 * Refresh picks one of three states: locked, open but empty, or holding a treasure. A tap on an
 * open cell raises the event that lets the player choose a treasure for it.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The page with the battle slots for treasures, and the effects of each treasure.</summary>
public sealed class FaBaoNewBattlePageUI : FaBaoPage
{
    private readonly List<FaBaoNewBattlePageUISlotItem> m_faBaoList = [];
    private RectTransform m_itemFaBaoListRoot;
    private SceneObject m_itemSlot;
    private Button m_btnRule;

    protected override void BindMemberProperty() => m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_FABAO_FIGHT_PAGE_RULE));

    protected override void RefreshUI()
    {
        // The cells are adjusted before the loop because Zip pairs by position and stops at the
        // shorter list, so a slot without a cell would be skipped silently.
        AdjustIconNum(m_faBaoList, Configs.SlotConfigs.Count, m_itemFaBaoListRoot, m_itemSlot);
        foreach (var (item, slot) in m_faBaoList.Zip(Configs.SlotConfigs))
            item.Refresh(slot);
    }
}

/// <summary>A battle slot: locked, free, or with its treasure and the treasure's effects.</summary>
public sealed class FaBaoNewBattlePageUISlotItem : UIEventItem<FaBaoNewBattlePageUISlotItem>
{
    [Child] private FaBaoPicture m_picture;
    private SceneObject m_goAdd, m_goLock, m_goRedDot;
    private ZorText m_textName, m_textContent;

    public void Refresh(FaBaoNewSlotConfig slot)
    {
        var data = FaBaoNewDataMgr.Instance;
        var isOpen = FaBaoNewDataMgr.SlotIsOpen(slot.SlotID);
        // A closed slot yields null without a look at the battle data, and an open one without a
        // treasure looks up ID 0. Below, null therefore means that no treasure is shown, and
        // isOpen tells the two cases apart.
        var cfg = isOpen ? FaBaoNewConfigMgr.Instance.GetFaBaoBaseConfig(data.GetFaBaoBattleDataBySlot(slot.SlotID)?.FaBaoID ?? 0) : null;
        m_picture.Init(cfg);
        m_goLock.SetActive(!isOpen);
        m_goAdd.SetActive(isOpen && cfg is null);
        m_goRedDot.SetActive(isOpen && cfg is null && data.HasFaBaoCanBattle());
        if (cfg is null)
        {
            m_textName.Text = slot.SlotName;
            m_textContent.Text = isOpen ? G.R(TextDefine.ID_TIPS_FABAO_SLOT_EMPTY) : G.R(TextDefine.ID_LABEL_FABAO_OPENS_AT_LEVEL, slot.NeedRoleLevel);
        }
        else
        {
            var isDoubled = data.CheckHasSameEffectByFaBaoId(cfg.FaBaoID, slot.SlotID);
            m_textName.Text = isDoubled ? $"{cfg.FaBaoName}    {G.R(TextDefine.ID_LABEL_FABAO_SAME_EFFECT)}" : cfg.FaBaoName;
            m_textContent.Text = FaBaoTexts.FormatEffects(cfg.FaBaoID);
        }

        // The handler keeps the isOpen of this refresh, so a slot that opens later reacts to taps
        // only after the next Refresh.
        BindClickEvent(_ =>
        {
            if (isOpen)
                GameEvent.Get<IFaBaoNewUI>().ShowFaBaoNewBattleSelectUI(slot.SlotID);
        });
    }
}
