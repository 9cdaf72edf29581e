/*
 * Connects events, item tips, jumps, equipment buttons and item uses to the windows they open.
 * RegUIMessage does all the wiring and calls AddButtons and AddUses; the handlers it stores run
 * later, on an event or a click. ShowForge and ShowCompound are shared entry points that test
 * whether the feature is open before they show a window.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows for items and equipment, and registers their buttons.</summary>
public sealed class EquipUIController : IUiController
{
    /// <summary>
    /// Assumes that a player is loaded. The registrations themselves don't read it; only the stored
    /// handlers do, when they run.
    /// </summary>
    private static PlayerData Player => DataCenterSys.Instance.m_curPlayerData!;

    /// <summary>
    /// Without a given piece, the first worn one is chosen. If nothing is worn, the player gets a
    /// tip instead of an empty window.
    /// </summary>
    public static void ShowForge(EquipForgeType type, GoodsInfo? piece = null)
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_DUANZAO, showTips: true))
            return;

        if ((piece ?? Player.EquipData.GetEquippedData().FirstOrDefault()) is not { } chosen)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FORGE_NOTHING_WORN);
        else
            UISys.Mgr.ShowWindowAsync<EquipForgeUI>(window => window.Init(chosen, type), bShowWaitUI: true);
    }

    public static void ShowCompound()
    {
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_STONE_COMPOUND, true))
            UISys.Mgr.ShowWindowAsync<StoneCompoundUI>(bShowWaitUI: true);
    }

    public void RegUIMessage()
    {
        UISys.OpenOn<EquipXiLianUI, uint>(IEquipUI_Event.ShowXiLianUI, static (window, gid) => window.Init(gid));
        GameEvent.AddListener(IEquipUI_Event.CloseXiLianUI, static () => UISys.Mgr.CloseWindow<EquipXiLianUI>());
        UISys.OpenOn<EquipWakeUpUI>(IEquipUI_Event.ShowWakeUpUI);
        UISys.OpenOn<UseGoodsUI, UseGoodsParam>(IEquipUI_Event.ShowUseGoodsUI, static (window, param) => window.Init(param));
        UISys.OpenOn<EquipPropertyDetailUI, EquipPropertyDetailUIType, int>(
            ICommUI_Event.ShowPropertyDetailUI, static (window, type, id) => window.Init(type, id));
        ItemTips.SetOpener(ItemTipsKind.Common, EquipPropertyTipsUI.Open);
        // The jump passes the tab as a plain number. EquipForgeUI ignores values that are not
        // defined in EquipForgeType, so the cast needs no check here.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.EquipForgeUI, static (tab, _) => ShowForge((EquipForgeType)tab));
        AddButtons();
        AddUses();
    }

    private static void AddButtons()
    {
        // The last delegate supplies the red dot: a stone can be set, or at least one worn piece
        // has a dot on the soul tab. The second test is skipped if the first is true.
        EquipFuncButtons.Add(
            EquipBtnType.Forge, FuncType.FUNC_TYPE_DUANZAO, static () => ShowForge(EquipForgeType.LevelUp),
            static () => Player.EquipData.CheckCanInlay() || Player.EquipData.GetEquippedData().Exists(ForgeSoulPanel.HasRedDotFor));
        // Both compounding objects are built anew for each check, so no result is carried over
        // from the last one.
        EquipFuncButtons.Add(
            EquipBtnType.StoneCompound, FuncType.FUNC_TYPE_STONE_COMPOUND, ShowCompound,
            static () => new StoneCompounding().IsRed || new HorseSkillCompounding().IsRed);
        EquipFuncButtons.Add(
            EquipBtnType.Decompose, FuncType.FUNC_TYPE_EQUIP_DECOMPOSE, static () => UISys.Mgr.ShowWindowAsync<EquipDecomposeUI>(bShowWaitUI: true));
    }

    private static void AddUses()
    {
        GoodsUse.SetAction(GoodsFuncType.GOODS_FUNCTYPE_ITEM_PACKAGE, static box => UISys.Mgr.ShowWindowAsync<ChooseBoxUI>(window => window.Init(box)));
        GoodsUse.SetAction(GoodsFuncType.GOODS_FUNCTYPE_MULTI_CHOOSE, static box => UISys.Mgr.ShowWindowAsync<ChooseMultiBoxUI>(window => window.Init(box)));
        GoodsUse.SetAction(
            GoodsFuncType.GOODS_FUNCTYPE_CHANGE_NAME,
            static _ => GameEvent.Get<ICommUI>().ShowChangeNameUI(),
            static _ => Player.CheckCanChangeName(showTips: true));
        GoodsUse.SetAction(GoodsFuncType.GOODS_FUNCTYPE_BODY_TYPE, UseModifySexItem, CanChangeBody);
    }

    /// <summary>
    /// An item other than the configured one is refused without a tip, while a level that is too
    /// low shows one. With a use level of 30, level 29 fails and level 30 passes. The item must
    /// have a goods configuration, as it is read without a null check.
    /// </summary>
    private static bool CanChangeBody(GoodsInfo item)
    {
        if (item.ItemID != ParamConfigMgr.Instance.GetIntParam(FuncIdDef.ModifyBodyTypeItemID))
            return false;

        var isHighEnough = Player.Level >= item.ConfigData!.GoodsConfig!.UseLevel;
        if (!isHighEnough)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_EQUIP_LEVEL_TOO_LOW);

        return isHighEnough;
    }

    /// <summary>
    /// Offers the opposite of the current body type. The request sits in the callback of the second
    /// question, which is asked only from the callback of the first, so nothing is sent before both
    /// have been answered.
    /// </summary>
    private static void UseModifySexItem(GoodsInfo item)
    {
        var (body, name) = Player.BodyType == RoleBodyType.ROLE_BODY_MALE
            ? (RoleBodyType.ROLE_BODY_FEMALE, G.R(TextDefine.ID_LABEL_SEX_SWORDSWOMAN))
            : (RoleBodyType.ROLE_BODY_MALE, G.R(TextDefine.ID_LABEL_SEX_SWORDSMAN));
        Question.Ask(TextDefine.ID_TITLE_SEX_NEW_GUISE, G.R(TextDefine.ID_LABEL_SEX_BECOME, name), () => Question.Ask(
            TextDefine.ID_TITLE_SEX_NEW_GUISE, $"{G.R(TextDefine.ID_LABEL_SEX_WILL_BE, name)}\n{G.R(TextDefine.ID_LABEL_SEX_PILL_USED_UP)}",
            () => SettingNetMgr.Instance.RoleModifyBodyTypeReq(body, isUseFreeTime: false)));
    }
}
