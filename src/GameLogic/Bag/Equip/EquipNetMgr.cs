/*
 * Wraps each equipment and item request in a method that fills the message and, where the
 * interface must react, turns the answer into an IEquipUI event. Most go through the client's
 * SendRequest, whose success callback raises the event; level-ups are sent by hand, as their
 * failures must be reported too. New item data isn't taken from these answers but read from the
 * role's data. For star upgrades, success means that the piece's level there is above the old
 * level in the answer, so that data must be up to date by then.
 */
using net;

namespace Q9Game;

/// <summary>Requests for equipment and items. Changes to the bag arrive with the role's data.</summary>
public sealed class EquipNetMgr : Singleton<EquipNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static IEquipUI Event => GameEvent.Get<IEquipUI>();

    /// <summary>
    /// Looked up at each use, so it follows a change of the role's data; null while there is none.
    /// </summary>
    private static PlayerEquipData? Equips => DataCenterSys.Instance.m_curPlayerData?.EquipData;

    /// <summary>
    /// The id of the made item comes from the compose table, not from the answer. If the table has
    /// no row for the item, no event is raised and no result is shown.
    /// </summary>
    public void ItemComboundReq(uint itemId, int cnt) =>
        Client.SendRequest<CSItemComposeReq, CSItemComposeRes>(req => (req.ItemID, req.ItemCnt) = (itemId, cnt), _ =>
        {
            if (ItemConfigMgr.Instance.GetItemComposCfg(itemId) is { } compose)
                Event.OnItemComboundSuccess(itemId, compose.DstItemID);
        });

    public void ReqReadEquipItem(int itemGid) => Client.SendRequest<CSEquipItemReadReq, CSEquipItemReadRes>(req => req.ItemGID = itemGid);

    public void ReqReadAllEquipItem() => Client.SendRequest<CSEquipItemAllReadReq, CSEquipItemAllReadRes>();

    /// <summary>Requests the drop rates of a box.</summary>
    public void ClickBoxItemReq(uint itemId) =>
        Client.SendRequest<CSClickBoxItemReq, CSClickBoxItemRes>(req => req.ItemID = itemId, ItemConfigDataMgr.Instance.UpdateItemRandomRateData);

    /// <summary>
    /// Closes the item tip once the server agrees, and tells the player if stones were moved to the
    /// bag. The sound doesn't wait for the answer: it plays as soon as the request is sent.
    /// </summary>
    public void WearEquipReq(uint gItemId)
    {
        Client.SendRequest<CSWearEquipReq, CSWearEquipRes>(req => req.ItemGID = gItemId, static res =>
        {
            Event.CloseEquipProTipUI();
            if (res.StoneRmvToBag != 0)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EQUIP_AUTO_PUT_STONE_IN_BAG);
        });
        // An unknown piece gives null, and comparing null with > is false, so it makes no sound.
        // Neither does a weapon, since only positions after it pass.
        var isWornOnBody = Equips?.GetItemDataByGID(gItemId, true)?.EquipPos > ResDef.EquipPosDefine.EquipWeapon;
        if (isWornOnBody)
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundEquipClick);
    }

    public void UnWearEquipReq(uint gItemId) =>
        Client.SendRequest<CSUnWearEquipReq, CSUnWearEquipRes>(req => req.ItemGID = gItemId, static _ => Event.CloseEquipProTipUI());

    /// <param name="isTen">Whether to add up to ten levels at once.</param>
    public void RequestLevelUp(uint upGItemId, bool isTen)
    {
        // The package already holds an empty request body under its command id; it is fetched and
        // filled in place before sending. OnLevelUp receives the raw result, so it sees failed
        // calls as well as refusals.
        var package = ProtoUtil.BuildCSMsg(Command<CSUpEquipLevelReq>.Id);
        var req = (CSUpEquipLevelReq)package.Body.Find(package.Head.Cmd)!;
        req.ItemGID = upGItemId;
        req.IsTen = (byte)(isTen ? 1 : 0);
        Client.SendCSMsg(package, Command<CSUpEquipLevelRes>.Id, OnLevelUp, true);
    }

    public void EquipReforgeReq(uint gItemId) =>
        Client.SendRequest<CSEquipReforgeReq, CSEquipReforgeRes>(req => req.ItemGID = gItemId, static _ => Event.OnEquipReforgeSuccess());

    /// <param name="holeId">Number of the hole, from 1.</param>
    public void EquipInlayReq(uint itemGid, uint stoneGid, uint holeId) => Client.SendRequest<CSEquipInlayReq, CSEquipInlayRes>(
        req =>
        {
            req.ItemGID = itemGid;
            req.StoneGID = stoneGid;
            req.HoleID = holeId;
        },
        static _ => Event.OnEquipInlaySuccess());

    /// <inheritdoc cref="EquipInlayReq"/>
    public void EquipRemoveStoneReq(uint gItemId, uint holeId) => Client.SendRequest<CSEquipRemoveStoneReq, CSEquipRemoveStoneRes>(
        req => (req.ItemGID, req.EquipHoleID) = (gItemId, (byte)holeId), static _ => Event.OnEquipRemoveSuccess());

    /// <param name="itemGidList">Server ids of the pieces, at most 64.</param>
    public void EquipDecomposeReq(uint[] itemGidList) => Client.SendRequest<CSEquipDecomposeReq, CSEquipDecomposeRes>(
        req => req.EquipList.AddRange(itemGidList), static _ => Event.OnEquipDecomposeSuccess(), onFailed: EndDecompose);

    /// <summary>
    /// A failure lifts the refresh lock through EndDecompose. Success leaves it alone, as the
    /// salvage animation still has to end. The success event is the same as for equipment, so
    /// listeners can't tell the two apart.
    /// </summary>
    public void ItemDecomposeReq(int itemCnt, uint itemGid) => Client.SendRequest<CSItemDecomposeReq, CSItemDecomposeRes>(
        req => (req.ItemGID, req.StackCnt) = ((int)itemGid, itemCnt), static _ => Event.OnEquipDecomposeSuccess(), onFailed: EndDecompose);

    public void EquipLockReq(uint itemGid) => Client.SendRequest<CSEquipLockReq, CSEquipLockRes>(req => req.ItemGID = itemGid);

    public void EquipUnLockReq(uint itemGid) => Client.SendRequest<CSEquipUnLockReq, CSEquipUnLockRes>(req => req.ItemGID = itemGid);

    /// <summary>
    /// The first of two steps: the answer opens the window in which the player compares the
    /// attributes, and his choice is sent by EquipDealXiLianReq, which closes it.
    /// </summary>
    public void EquipXiLianReq(uint itemGid) =>
        Client.SendRequest<CSEquipXilianReq, CSEquipXilianRes>(req => req.ItemGID = itemGid, static res => Event.ShowXiLianUI(res.ItemGID));

    /// <param name="agree">True takes the new attributes, false keeps the old ones.</param>
    public void EquipDealXiLianReq(uint itemGid, bool agree) => Client.SendRequest<CSDealXilianResultReq, CSDealXilianResultRes>(
        req => (req.ItemGID, req.Agree) = (itemGid, (byte)(agree ? 1 : 0)), static _ => Event.CloseXiLianUI());

    /// <param name="useItemId">Id of the material.</param>
    public void EquipUpStarLvReq(uint itemGid, bool isAuto, uint useItemId) => Client.SendRequest<CSEquipUpStarLvReq, CSEquipUpStarLvRes>(
        req =>
        {
            req.ItemGID = itemGid;
            req.UseItemID = useItemId;
            req.IsAuto = (byte)(isAuto ? 1 : 0);
        },
        static res => Event.UpStarResult(res.OldStarLv < (Equips?.GetItemDataByGID(res.ItemGID, true)?.EquipStarLv ?? 1)));

    /// <summary>Lets the lists refresh again after a salvage that failed, and so has no animation.</summary>
    private static void EndDecompose() => Event.SetDecomposeEffectFlag(false);

    /// <summary>Handles the answer to a level-up. The event is raised for failures, too, because the forge waits for it.</summary>
    private static void OnLevelUp(CSMsgResult result, CSPkg? package)
    {
        // The body may be read only when this check finds no error; otherwise res stays null and
        // the package isn't touched.
        var isAnswered = !ZorUtil.CheckHaveError(result, package, typeof(CSUpEquipLevelRes));
        var res = isAnswered ? (CSUpEquipLevelRes)package!.Body.Find(Command<CSUpEquipLevelRes>.Id)! : null;
        // Only a refusal by the server, with a Ret other than 0, shows its tip here. A failed call
        // has no res and skips this.
        if (res is { Result.Ret: not 0 })
            UISys.Mgr.ShowTipMsg(res.Result);

        var isSuccess = res is { Result.Ret: 0 };
        // Success passes the piece's id and true. A refusal and a failed call both pass 0 and
        // false, so a listener must check the flag before using the id.
        Event.OnEquipLevelUpResult(isSuccess ? res!.ItemGID : 0, isSuccess);
    }
}
