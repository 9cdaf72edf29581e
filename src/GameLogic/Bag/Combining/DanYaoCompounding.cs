using ResDef;

namespace Q9Game;

/// <summary>Makes pills. The player selects one, and its recipe fills the slots.</summary>
public sealed class DanYaoCompounding() : Compounding(ComposeType.DanYaoCompose, FuncType.FUNC_TYPE_DANYAO_COOKING, TextDefine.ID_LABEL_EQUIP_DANYAO_COMPOSE)
{
    public override List<GoodsInfo> Offered { get; } =
    [
        .. DanYaoConfigMgr.Instance.GetDanYaoCfgList().Where(static pill => ItemConfigDataMgr.Instance.GetItemConfig(pill.DanYaoItemID) is { CanCompose: true })
            .Select(static pill => ItemTips.MakeInfo(pill.DanYaoItemID, 0)),
    ];

    public override uint Output => First?.ItemID ?? 0;

    public override string Description => First?.ConfigData?.Desc ?? G.R(TextDefine.ID_LABEL_PILL_COMPOUND_CHOOSE);

    public override (uint ItemId, string Count)[] Inputs => [.. RecipeOf(Output).Select(static cost => (cost.ItemId, $"{cost.Have}/{cost.Need}"))];

    public override int OpenSlots => 0;

    public override bool IsReady => First is not null;

    /// <summary>Always false: the ingredients don't move together, they are cooked.</summary>
    public override bool ShowsMergeAnimation => false;

    public override bool CanCombine(GoodsInfo item) => true;

    public override bool HasEnoughFor(GoodsInfo item) => RecipeOf(item.ItemID).All(static cost => cost.IsMet);

    public override void SelectItem(GoodsInfo item)
    {
        Picked.Clear();
        Picked.Add(item);
    }

    public override void ClickSlot(int slot) => EquipItem.SimpleClickFunc(Inputs[slot].ItemId);

    public override bool SendRequest()
    {
        if (!RecipeOf(Output).All(static cost => cost.CheckOrOfferMissing()))
            return false;

        DanYaoNetMgr.Instance.DanYaoStartComposeReq(Output, 1);
        return true;
    }

    private static IEnumerable<Cost> RecipeOf(uint pill) => DanYaoConfigMgr.Instance.GetDanYaoCfg(pill)?.DanYaoComposeItemList
        .Where(static entry => entry.ItemID != 0)
        .Select(static entry => Cost.Item(entry.ItemID, entry.ItemCnt)) ?? [];
}
