/*
 * Offers the treasures that fit one battle slot and sends the player's choice to the server. Init
 * stores the slot and preselects a treasure; SelectTreasure then redraws the list, the effects and
 * the button for it. The selection lives in FaBaoNewDataMgr rather than in this window, and the
 * confirm button reads it from there.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Lets the player put a treasure into a battle slot, or take it out.</summary>
public sealed class FaBaoNewBattleSelectUI : UIWindow
{
    [Child] private UILoopListViewWidget<FaBaoNewItemGroup> m_list;
    private ZorText m_textAttr, m_textBtnName;
    private Button m_btnMakeSure, m_btnShowGongMing;
    private byte m_slot;

    private static FaBaoNewDataMgr Data => FaBaoNewDataMgr.Instance;

    /// <summary>Selects the treasure in the slot, or else the best available one. If there is none, the last selection stays.</summary>
    public void Init(byte slot)
    {
        // The slot must be stored first: SelectTreasure reads it for the list and for the button
        // text.
        m_slot = slot;
        SelectTreasure(Data.GetFaBaoForSlot(slot).FirstOrDefault()?.FaBaoID ?? Data.SelectBattleFaBaoId);
    }

    protected override void BindMemberProperty()
    {
        m_btnMakeSure.Clicked.Add(OnClickMakeSureBtn);
        m_btnShowGongMing.Clicked.Add(static () => GameEvent.Get<IFaBaoNewUI>().ShowFaBaoNewGongMingSelectUI(Data.SelectBattleFaBaoId));
    }

    /// <summary>
    /// A data change runs Init again, so the selection returns to the first treasure of the list.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent(IFaBaoNewUI_Event.FaBaoDataChange, () => Init(m_slot));

    private void SelectTreasure(uint chosen)
    {
        Data.SelectBattleFaBaoId = chosen;
        // Cuts the list into rows of three: seven treasures give rows of 3, 3 and 1.
        var rows = Data.GetFaBaoForSlot(m_slot).Select(static entry => entry.FaBaoID).Chunk(FaBaoNewItemGroup.Cells).ToList();
        m_list.SetItems(rows.Count, (group, index) => group.Init(rows[index], null, ShowItem));
        m_textAttr.Text = chosen == 0 ? G.R(TextDefine.ID_FABAO_NONE) : FaBaoTexts.FormatEffects(chosen);
        m_textBtnName.Text = G.R(GetButtonText(chosen));
        // Only the treasures above red can carry a resonance.
        m_btnShowGongMing.SceneObject.SetActive(FaBaoNewConfigMgr.Instance.GetFaBaoBaseConfig(chosen)?.Quality > (int)ColorQuality.COLOR_HONG);

        // A tap selects again and so rebuilds the rows, which moves the mark to the new treasure.
        void ShowItem(FaBaoNewItem item, uint id) => item.Init(id, SelectTreasure, hasDot: false, isSelected: id == chosen);
    }

    private TextDefine GetButtonText(uint chosen)
    {
        // This check comes first because a treasure already in battle is withdrawn, whichever slot
        // it is in.
        if (Data.IsBattle(chosen))
            return TextDefine.ID_BTN_COMPANION_WITHDRAW;

        return Data.GetFaBaoBattleDataBySlot(m_slot) is null ? TextDefine.ID_BTN_COMPANION_DEPLOY : TextDefine.ID_BTN_REPLACE;
    }

    private void OnClickMakeSureBtn()
    {
        var id = Data.SelectBattleFaBaoId;
        if (id == 0)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FABAO_CHOOSE_FIRST);
            return;
        }

        // The withdrawal names the slot the treasure is in, which may differ from the one this
        // window was opened for. Treasure 0 empties that slot.
        if (Data.GetFaBaoNewBattleData(id) is { } battle)
            FaBaoNewNetMgr.Instance.FaBaoNewBattleReq(faBaoId: 0, battle.SlotID);
        else if (Data.CheckHasSameEffectByFaBaoId(id, m_slot))
            GameEvent.Get<IFaBaoNewUI>().ShowFaBaoBattleTipsUI(m_slot);
        else
            FaBaoNewNetMgr.Instance.FaBaoNewBattleReq(id, m_slot);

        // The window closes without waiting for the server's answer; only the missing selection
        // above keeps it open.
        Close();
    }
}
