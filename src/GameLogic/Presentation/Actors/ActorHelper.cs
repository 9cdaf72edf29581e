using ResDef;

namespace Q9Game;

/// <summary>Shortcuts to data of actors and of the local player. Without a login they return default values.</summary>
public static partial class ActorHelper
{
    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    /// <summary>Least height of whatever stands on the ground, in units. <see cref="ActorManager"/> sets it from the tables.</summary>
    public static float GroundHeight { get; internal set; } = 0.01f;

    public static bool IsCtrlActor(GameActor actor) => actor.IsCtrlActor;

    public static bool IsCtrlActor(uint actorId) => ActorManager.Instance.CtrlActor is { } actor && actor.ActorID == actorId;

    public static bool IsSelfRoleId(ulong roleId) => Player?.roleid == roleId;

    public static string GetSelfName() => Player?.roleName ?? "";

    public static uint GetItemNum(uint itemId) => Player?.GetItemNum(itemId) ?? 0;

    /// <inheritdoc cref="PlayerData.GetMaxPassStage"/>
    public static int GetMaxPassStage(int chapterId) => Player?.GetMaxPassStage(chapterId) ?? 0;

    public static bool LevelIsPass(uint levelId) => Player?.LevelIsPass(levelId) ?? false;

    /// <inheritdoc cref="PlayerData.GetChapterIsUnlock"/>
    public static bool GetChapterIsUnlock(int chapterId) => Player?.GetChapterIsUnlock(chapterId) ?? false;

    /// <inheritdoc cref="PlayerData.CheckChapterUnlock"/>
    public static bool CheckChapterUnlock(int chapterId, int difficult) => Player?.CheckChapterUnlock(chapterId, difficult) ?? false;

    /// <summary>Number of rewards today for leading a weaker player.</summary>
    public static int GetLeadStudentBootyCount() => Player?.GetLeadStudentBootyCount() ?? 0;

    /// <summary>The furthest chapter that the player has unlocked; 0 if none, and 1 (the first) without a login.</summary>
    /// <param name="difficult">A <see cref="LevelDifficultType"/>.</param>
    /// <param name="type">A <see cref="ChapterType"/>.</param>
    public static int GetCurUnlockChapterID(int difficult, int type) => Player?.GetCurUnlockChapterID(difficult, type, isNeedDefault: false) ?? 1;

    /// <summary>Whether the player can pay. If not, shows a message or offers to buy what is missing.</summary>
    public static bool CheckCurrencyEnough(CurrencyType currencyType, uint need, bool showTip = true, Action? OnBuySuccessRes = null) =>
        Player?.CheckCurrencyEnough(currencyType, need, showTip, OnBuySuccessRes) ?? false;

    public static void ShowConfirmUICostDiamond(CurrencyType currencyType, uint num, Action? confirmAction, Action? closeAction = null) =>
        Player?.ShowConfirmUICostDiamond(currencyType, num, confirmAction, closeAction);

    /// <summary>Whether the player has enough of an item. If not, can show a message or offer to buy the rest.</summary>
    /// <param name="showQuickBuy">Offers to buy what is missing. If the item isn't on sale, no tip is shown either.</param>
    public static bool CheckItemEnough(uint itemId, uint need, bool showQuickBuy, bool showTip)
    {
        var count = GetItemNum(itemId);
        if (count >= need)
            return true;

        if (showQuickBuy)
        {
            if (ShopDataMgr.Instance.GetQuickBuyItemData(itemId) is not { } offer)
                return false;

            GameEvent.Get<IShopUI>().ShowShopNewBuyGoddsUIById((int)itemId, (int)offer.m_limitCnt, (int)(need - count));
        }

        if (showTip)
            UISys.Mgr.ShowTipMsg(G.R(TextDefine.ID_LABEL_CURRENCY_NOT_ENOUGH, ItemConfigMgr.Instance.GetGoodsConfig((int)itemId)?.Name ?? ""));

        return false;
    }

    /// <summary>Id of the model that shows the clothes, or of the default body.</summary>
    /// <param name="clothID">A piece of gear, or an outfit.</param>
    public static uint GetActorModelID(uint clothID, RoleBodyType type)
    {
        var equip = ItemConfigMgr.Instance.GetEquipCfg(clothID);
        var fashionId = equip is { FashionID: not 0 } ? (uint)equip.FashionID : clothID;
        if (ItemConfigMgr.Instance.GetFashionConfig(fashionId) is { WithModel: not 0 })
        {
            var modelId = ModelConfigMgr.Instance.GetPlayerModelId(type, equip?.EquipModelID ?? 0);
            if (ModelConfigMgr.Instance.GetModelConfig(modelId) is not null)
                return modelId;
        }

        return (uint)ParamConfigMgr.Instance.GetIntParam(type == RoleBodyType.ROLE_BODY_FEMALE ? FuncIdDef.FemaleDefaultBodyID : FuncIdDef.MaleDefaultBodyID);
    }
}
