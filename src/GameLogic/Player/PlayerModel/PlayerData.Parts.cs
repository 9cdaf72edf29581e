/*
 * Writes what the server sends into the player's model. Update takes a record whose Have fields
 * mark the parts it contains and passes just those on to the sub-objects and managers that keep
 * them, while the small setters below it take single values. Methods that announce a change store
 * the new value first, so that listeners which read the model find it up to date. Attributes live
 * in two stores: AttrData is set directly, whereas the amounts for display in AttrImpactMgr are
 * cleared and then added.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Applies the server's updates of attributes, equipment, stages and further currencies.</summary>
public sealed partial class PlayerData
{
    /// <summary>Applies the parts that the record contains.</summary>
    /// <param name="isDirty">False for the data that comes with the login, true for later changes.</param>
    public void Update(CSRoleData data, bool isDirty)
    {
        if (data.HaveBaseData != 0)
            UpdateRoleBaseData(data.BaseData, isDirty);

        // EquipData receives a copy, so it holds an object of its own and not the one inside the
        // message. UpdataEquipData does the same.
        if (data.HaveBagData != 0)
            EquipData.UpdateBagItemData(ProtoUtil.Copy(data.BagData)!);

        if (data.HaveEquipData != 0)
            UpdataEquipData(data.EquipData);

        if (data.HaveLevelData != 0)
            UpdataLevelData(data.LevelData);

        if (data.HaveAttrData != 0)
            SetAttrData(data.AttrData);

        if (data.HaveGuaJiData != 0)
            GuaJiDataMgr.Instance.UpdateData(data.GuaJiData);

        if (data.HaveBuyBoxData != 0)
            ShopDataMgr.Instance.UpdateBuyBoxData(data.BuyBoxData);

        // One list feeds both stores here. The separate push of such a list, handled in
        // PlayerPushes, changes only the displayed amounts.
        if (data.HaveKvAttrData != 0)
        {
            UpdateAttrData(data.KvAttrData);
            UpdateShowAttrData(data.KvAttrData);
        }

        if (data.HaveFashionData != 0)
        {
            FashionData.UpdateFashionData(data.FashionData);
            GameEvent.Get<IFashionUI>().UpdateFashionData();
        }

        // Comes after both parts are stored, so a record with bag and equipment raises this event
        // once from here and listeners see both.
        if (data.HaveBagData != 0 || data.HaveEquipData != 0)
            Event.OnMainPlayerEquipChange();
    }

    public void UpdateRoleUin(UinInfo info)
    {
        // A zero leaves the known account in place.
        if (info.Uin != 0)
            uin = info.Uin;
    }

    /// <summary>
    /// The order matters: GetProgressLevelId reads what InitData has just stored, and listeners of
    /// the event come last.
    /// </summary>
    public void UpdataLevelData(CSLevelData levelData)
    {
        LevelData.InitData(levelData);
        DealMessageUtil.Instance.DealMessageProgress(LevelData.GetProgressLevelId());
        Event.OnMainPlayerLevelDataChange();
    }

    public void UpdataEquipData(CSEquipData equipData) => EquipData.UpdateEquipData(ProtoUtil.Copy(equipData)!, needNotify: true);

    public void UpdateBagSize(CSNotifyBagSizeData data)
    {
        BagSizeData = data;
        GameEvent.Get<ICommUI>().UpdateBagSize();
    }

    public void SetAttrData(CSActorAttrData attrData) => AttrData.Set(attrData);

    public void UpdateAttrData(CSActorAttrKvData attrData)
    {
        // If an attribute is in both lists the float value wins, as that list is applied second.
        foreach (var item in attrData.AttrItem)
            AttrData.SetAttr((ActorAttrDataType)item.AttrID, item.Value);

        foreach (var item in attrData.AttrFloatItem)
            AttrData.SetAttr((ActorAttrDataType)item.AttrID, item.Value);
    }

    public void UpdateShowAttrData(CSActorAttrKvData attrData)
    {
        foreach (var item in attrData.AttrItem)
            SetShownAttr(item.AttrID, item.Value);

        foreach (var item in attrData.AttrFloatItem)
            SetShownAttr(item.AttrID, item.Value);
    }

    /// <summary>Sets the attributes of the hero in the skill editor, who has no server data.</summary>
    public void InitAttrForEditor()
    {
        // Outside the skill editor, or without a default row in the table, the attributes stay as
        // they are.
        if (!GameRuntime.IsSkillEditor || AttrDataConfigMgr.Instance.DefaultAttrConfig is not { } start)
            return;

        AttrData.SetAttr(ActorAttrDataType.MaxHp, start.MaxHP);
        AttrData.SetAttr(ActorAttrDataType.Damage, start.Damage);
        AttrData.SetAttr(ActorAttrDataType.MoveSpeed, start.MoveSpeed);
        AttrData.SetAttr(ActorAttrDataType.CritAtkRatio, 1);
    }

    public void UpdateWingFashionID(uint id) => WingFashionID = id;

    public void UpdateQiHun(uint val)
    {
        // The old value is read before it is overwritten, because listeners get both. The event is
        // raised even if they are equal, for example 5 and 5. The next three methods work alike.
        var old = QiHun;
        QiHun = val;
        Event.OnMainPlayerQiHunChange(old, val);
    }

    public void UpdateSuiJiaoYin(uint val)
    {
        var old = SuiJiaoYin;
        SuiJiaoYin = val;
        Event.OnMainPlayerSuiJiaoYinChange(old, val);
    }

    public void UpdateQiYuanZhenQi(uint val)
    {
        var old = QiYuanZhenQi;
        QiYuanZhenQi = val;
        Event.OnMainPlayerQiYuanZhenQiChange(old, val);
    }

    public void UpdateQiHunZhenQi(uint val)
    {
        var old = QiHunZhenQi;
        QiHunZhenQi = val;
        Event.OnMainPlayerQiHunZhenQiChange(old, val);
    }

    /// <summary>
    /// From here on the setters only store; they raise no event, so whoever displays the value has
    /// to read it again.
    /// </summary>
    public void UpdateHunLingJieJing(uint val) => HunLingJieJing = val;

    public void UpdateDuoBaoTicket(uint val) => DuoBaoTicket = val;

    public void UpdateDuoBaoPoint(uint val) => DuoBaoPoint = val;

    public void UpdateXiaKeRoadValue(uint val) => XiaKeRoadValue = val;

    public void UpdateFeedBackTicket(uint val) => FeedBackTicket = val;

    public void UpdateJiangHuActData(uint treasureScore) => TreasureScore = treasureScore;

    public void UpdateAstroCredit(uint credit) => AstroCredit = credit;

    /// <summary>
    /// With 100 shown, an update to 120 must end at 120 and not at 220. For an attribute without an
    /// entry there is nothing to reset and the value is just added.
    /// </summary>
    private void SetShownAttr(ushort attrId, float value)
    {
        // Resets the old value, as the new one is added to it.
        AttrImpactMgr.GetOneTypeData((ActorAttrDataType)attrId)?.Init();
        AttrImpactMgr.AddAttrImpact((ActorAttrDataType)attrId, ActorAttrAddType.ABSOLUTE_VAL, value);
    }
}
