using ResDef;

namespace Q9Game;

/// <summary>Conditions of the red dots and marks for equipment: what can be worn, upgraded or combined.</summary>
public sealed partial class PlayerEquipData
{
    /// <summary>Server ids of the pieces that the player hasn't looked at.</summary>
    private readonly HashSet<uint> m_newEquips = [];

    private static uint PlayerLevel => DataCenterSys.Instance.m_curPlayerData?.Level ?? 1;

    public bool HasNewEquip => m_newEquips.Count > 0;

    public bool CheckCanEquip() => Slots.Select(static (_, i) => (EquipPosDefine)(i + 1)).Any(CheckCanEquipByPos);

    /// <summary>Whether the slot is empty, and the hero can wear the first piece for it in the bag.</summary>
    public bool CheckCanEquipByPos(EquipPosDefine pos) =>
        !GoodsInfo.IsWearing(GetEquippedEquipDataByPos(pos)) && GetEquipItemDataByPos(pos) is { } piece && CanWear(piece);

    /// <summary>Whether a piece is better than the worn one, and the best for its slot that the hero can wear.</summary>
    public bool CheckCanChangeEquippingEquip(GoodsInfo? info)
    {
        if (!GoodsInfo.IsEquip(info) || !CanWear(info!))
            return false;

        var worth = GetFightInSlot(info!);
        return worth > GetFightByGoodsInfo(GetEquippedEquipDataByPos(info!.EquipPos), level: 0, includeStone: true)
            && !GetAllEquipDatas().Exists(other => other.EquipPos == info.EquipPos && worth < GetFightInSlot(other) && CanWear(other));
    }

    public bool CheckCanLevelUpByData(GoodsInfo? data)
    {
        if (!GoodsInfo.IsEquip(data))
            return false;

        var highest = ItemConfigMgr.Instance.GetEquipMaxUpLevelConfig((uint)data!.ConfigData!.EquipCfg!.PinJie, (uint)data.EquipQuality);
        if (data.Level >= highest?.MaxLevel)
            return false;

        return data.GetEquipUpLevelConfig is { } price
            && ActorHelper.CheckCurrencyEnough((CurrencyType)price.MoneyType, (uint)price.MoneyNum, false);
    }

    /// <summary>Whether a hole is unlocked and empty, and the player has a stone for it.</summary>
    public bool CheckCanInlayByData(GoodsInfo? data)
    {
        return GoodsInfo.IsEquip(data) && data!.Holes.Any(CanFill);

        bool CanFill(EquipHole hole) => hole.StoneId == 0 && data.Level >= hole.OpenLevel && GetStoneConfigsByStoneType(hole.StoneType).Count > 0;
    }

    public bool CheckCanInlay() => GetEquippedData().Exists(CheckCanInlayByData);

    public bool CheckCanStronger() => Slots.Any(CheckCanLevelUpByData) || CheckCanInlay();

    /// <summary>Whether there are enough stones of a kind to combine them.</summary>
    public bool CheckCanCompoundByData(GoodsInfo? data) =>
        GoodsInfo.IsStone(data) && data!.ConfigData is { CanCompose: true } && ItemConfigMgr.Instance.GetItemComposCfg(data.ItemID) is not null
        && GetItemCountByItemId(data.ItemID) >= ParamConfigMgr.Instance.GetIntParam(FuncIdDef.StoneCompoundNeedNum);

    /// <summary>Marks a piece as seen on the server.</summary>
    public void RemoveNewEquipItemGid(uint gid)
    {
        if (m_newEquips.Contains(gid))
            EquipNetMgr.Instance.ReqReadEquipItem((int)gid);
    }

    public void RemoveAllNewEquipItemGid()
    {
        if (HasNewEquip)
            EquipNetMgr.Instance.ReqReadAllEquipItem();
    }

    private static bool CanWear(GoodsInfo piece) => PlayerLevel >= (piece.ConfigData?.WearMinLv ?? 1);

    /// <summary>Adds the piece to the new ones, or removes it if it isn't marked as new any more.</summary>
    private void CheckGoodsItemIsNew(GoodsInfo info)
    {
        if (info.IsNewGoods && m_dictGidItemMaps.ContainsKey(info.ItemGID))
            m_newEquips.Add(info.ItemGID);
        else
            m_newEquips.Remove(info.ItemGID);
    }
}
