/*
 * Builds the action buttons of the item tips and carries out their clicks. GetPieceActions lists
 * the actions for equipment and GetGoodsActions those for other goods, as pairs of caption and
 * delegate, which ShowButtons hands to TipsButton widgets. Actions that lead to another window
 * first check whether they are allowed and only then close the tips through the CloseEquipProTipUI
 * event. Wearing, taking off and locking just send a request to the server.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The buttons of the tips.</summary>
public sealed partial class EquipPropertyTipsWidget
{
    private readonly List<TipsButton> m_buttons = [];
    private SceneObject m_itemBtn;
    private Transform m_goBtn;

    /// <summary>Shows a button for each action. The actions close the tips themselves, unless they are refused.</summary>
    private void ShowButtons(params IEnumerable<(TextDefine Name, Action Do)> actions)
    {
        // Runs the lazy iterator once, as the number of actions is needed before the buttons can
        // be paired with them.
        var shown = actions.ToArray();
        AdjustIconNum(m_buttons, shown.Length, m_goBtn, m_itemBtn);
        foreach (var (button, (text, action)) in m_buttons.Zip(shown))
            button.Init(text, action);

        m_goBtn.SceneObject.SetActive(shown.Length > 0);
    }

    private IEnumerable<(TextDefine, Action)> GetPieceActions(GoodsInfo piece)
    {
        // A piece that isn't worn can be taken apart or put on, and the iterator ends there. A
        // worn one gets the buttons below.
        if (!GoodsInfo.IsWearing(piece))
        {
            yield return (TextDefine.ID_LABEL_EQUIP_DECOMPOSE, () => ShowDecomposeTip(piece));
            yield return (TextDefine.ID_LABEL_EQUIP, () => WearPiece(piece));
            yield break;
        }

        // A worn weapon can't be taken off, so forging is its only button.
        if (piece.EquipPos != EquipPosDefine.EquipWeapon)
            yield return (TextDefine.ID_LABEL_UNLOAD, () => EquipNetMgr.Instance.UnWearEquipReq(piece.ItemGID));

        yield return (TextDefine.ID_TITLE_FORGE, () => CloseAndOpen(FuncType.FUNC_TYPE_DUANZAO, ShowLevelUp));

        void ShowLevelUp() => EquipUIController.ShowForge(EquipForgeType.LevelUp, piece);
    }

    private static IEnumerable<(TextDefine, Action)> GetGoodsActions(GoodsInfo info)
    {
        if (info.ConfigData?.GoodsConfig is not { } goods)
            yield break;

        // Doesn't end the list: a stone can get a third button from the chain below, which adds at
        // most one.
        if (GoodsInfo.IsStone(info))
        {
            yield return (TextDefine.ID_BTN_COMBINE, static () => CloseAndOpen(FuncType.FUNC_TYPE_STONE_COMPOUND, EquipUIController.ShowCompound));
            yield return (TextDefine.ID_LABEL_EQUIP_INLAY, static () => CloseAndOpen(FuncType.FUNC_TYPE_DUANZAO, ShowInlay));
        }

        if (GoodsInfo.IsFashionDebris(info))
            yield return (TextDefine.ID_BTN_COMBINE, () => GoodsUse.CombineScraps(info));
        else if (goods.ItemType == (int)GoodsTypeDefine.GOODS_TYPE_CONSUMABLE)
            yield return (TextDefine.ID_LABEL_EQUIP_USE, () => GoodsUse.Use(info));
        else if (goods.UseJumpPanel != 0)
            yield return (TextDefine.ID_BTN_GO, () => GoodsUse.JumpToUse(info));

        static void ShowInlay() => EquipUIController.ShowForge(EquipForgeType.Inlay);
    }

    private static void CloseAndOpen(FuncType func, Action open)
    {
        // Checked before closing, so that the tips stay open under the message when the function
        // is still locked.
        if (!FuncOpenMgr.Instance.CheckFuncOpen(func, showTips: true))
            return;

        GameEvent.Get<IEquipUI>().CloseEquipProTipUI();
        open();
    }

    private static void WearPiece(GoodsInfo piece)
    {
        // With a required level of 30, level 29 gets the message and level 30 sends the request.
        // Without player data the comparison is false, so the request is sent.
        if (piece.ConfigData!.WearMinLv > Player?.Level)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EQUIP_MIN_PLAYER_LV, piece.ConfigData.WearMinLv);
        else
            EquipNetMgr.Instance.WearEquipReq(piece.ItemGID);
    }

    private void ShowDecomposeTip(GoodsInfo piece)
    {
        if (piece.EquipLockState)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EQUIP_CAN_NOT_DEC_LOCK_ITEM);
            return;
        }

        GameEvent.Get<IEquipUI>().CloseEquipProTipUI();
        UISys.Mgr.ShowWindowAsync<EquipDecomposeTipUI>(window => window.Init(piece, m_options.BagIndex));
    }

    private void OnClickLockBtn()
    {
        // Only sends the request. The icon is redrawn by RefreshLockState, after a change of the
        // player's equipment or on the next refresh.
        if (m_goodsInfo.EquipLockState)
            EquipNetMgr.Instance.EquipUnLockReq(m_goodsInfo.ItemGID);
        else
            EquipNetMgr.Instance.EquipLockReq(m_goodsInfo.ItemGID);
    }

    private sealed class TipsButton : UIWindowWidget
    {
        private ZorText m_textBtn;
        private Action? m_action;

        /// <summary>Sets text, action and colour. Buttons that take the piece off or apart have the quieter colour.</summary>
        public void Init(TextDefine text, Action action)
        {
            m_textBtn.Text = G.R(text);
            m_action = action;
            var takesAway = text is TextDefine.ID_LABEL_EQUIP_DECOMPOSE or TextDefine.ID_LABEL_UNLOAD;
            UICommonCfg.SetSprite(gameObject.Get<Image>()!, takesAway ? "common_btn_small_green" : "common_btn_small_yellow");
        }

        /// <summary>
        /// Added once and reads m_action at the click, so Init can give the button another action
        /// without stacking handlers.
        /// </summary>
        protected override void BindMemberProperty() => gameObject.Get<Button>()!.Clicked.Add(() => m_action?.Invoke());
    }
}
