/*
 * Supplies the crafting window with the bag's stones and limits picks to one item id, that of
 * First. The compose table turns that id into the result, and the request names the kind of stone
 * instead of the picked stacks.
 */
using ResDef;

namespace Q9Game;

/// <summary>Combines equal stones into one of the next level.</summary>
public sealed class StoneCompounding() : Compounding(ComposeType.StoneCompose, FuncType.FUNC_TYPE_STONE_COMPOUND, TextDefine.ID_LABEL_EQUIP_STONE_COMPOSE)
{
    public override List<GoodsInfo> Offered
    {
        get
        {
            var stones = Equips.GetAllStoneInfos();
            Equips.SortByCanCombound(stones);
            return stones;
        }
    }

    /// <summary>
    /// With no stone picked, id 0 is looked up; a missing row gives 0, which Description takes as
    /// the sign to show the instructions.
    /// </summary>
    public override uint Output => ItemConfigMgr.Instance.GetItemComposCfg(First?.ItemID ?? 0)?.DstItemID ?? 0;

    public override string Description => Output == 0
        ? $"{G.R(TextDefine.ID_LABEL_STONE_COMPOUND_PUT_IN)}\n{G.R(TextDefine.ID_LABEL_STONE_COMPOUND_TO_MAKE)}"
        : ItemConfigDataMgr.Instance.GetItemConfig(Output)?.Desc ?? "";

    public override bool CanCombine(GoodsInfo item) => item.ConfigData is { CanCompose: true } && (First ?? item).ItemID == item.ItemID;

    public override bool HasEnoughFor(GoodsInfo item) => Equips.CheckCanCompoundByData(item);

    public override void SelectItem(GoodsInfo item)
    {
        // A refused stone gets one of two tips: it differs from the picked kind, or it can't be
        // combined at all.
        if (CanCombine(item))
            base.SelectItem(item);
        else
            UISys.Mgr.ShowTipMsg(item.ConfigData is { CanCompose: true } ? TextDefine.ID_LABEL_EQUIP_CAN_NOT_COMBOUND : TextDefine.ID_LABEL_EQUIP_MAX_QUALITY);
    }

    public override bool SendRequest()
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundCompound);
        // Asks for one craft. First must be set by now; the window shows its button only while
        // IsReady holds.
        EquipNetMgr.Instance.ItemComboundReq(First!.ItemID, 1);
        return true;
    }
}
