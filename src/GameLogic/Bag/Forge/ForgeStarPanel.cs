/*
 * Shows the chance, cost and wish bar of a piece's next star, and sends the request for one try or
 * for automatic tries. Refresh fills the whole tab from Piece, while a click on a material repeats
 * only ShowMaterials. Material joins the two paths: the highlighted cell, the chance and the
 * request all take the choice from it.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Forge tab to try for a piece's next star with one of three materials. Failures fill the wish bar; when it is full, the try succeeds.</summary>
public sealed class ForgeStarPanel : ForgePanel
{
    private const float c_rateUnitsPerPercent = 100;
    private const string c_lackingColor = "ff8a70";

    private readonly List<BagPickItem> m_wakeUpMaterialItems = [];
    [Child] private FashionStarNode m_goStarNode;
    [Child] private AttrChangeList m_rectUpStarBase;
    [Child] private CostRow m_goStarCost;
    [Child("m_sliderPro/text")] private ZorText m_textCurWish;
    private Slider m_sliderPro;
    private ZorText m_textSucRate, m_textSuitTips;
    private Transform m_hlayMaterial;
    private Button m_btnUpStar, m_btnUpStarAll;
    /// <summary>
    /// Item id of the last clicked material, 0 before a click. It stays when the piece or its star
    /// changes, so read the choice through Material, which falls back to the first one on offer if
    /// this id isn't among them.
    /// </summary>
    private uint m_materialId;

    public override TextDefine Title => TextDefine.ID_LABEL_EQUIP_UPSTAR;

    private EquipUpStarLvConfig? Next => Piece.GetNextEquipUpStarLvConfig;

    /// <summary>
    /// Built anew at each read. Entries without an item are dropped, and with no next star the
    /// array is empty.
    /// </summary>
    private EquipUpStarCostItemCfg[] Materials => [.. Next?.EquipUpStarCostList.Where(static cost => cost.ItemID != 0) ?? []];

    private EquipUpStarCostItemCfg? Material => Array.Find(Materials, cost => cost.ItemID == m_materialId) ?? Materials.FirstOrDefault();

    private Cost Price => Next is { } step ? Cost.Money(step.CostMoneyType, step.CostMoneyCnt) : default;

    protected override void BindMemberProperty()
    {
        m_btnUpStar.Clicked.Add(() => OnClickUpStar(isAuto: false));
        m_btnUpStarAll.AddSingleClick(() => OnClickUpStar(isAuto: true));
    }

    protected override void Refresh()
    {
        UICommonCfg.SetEquipStar(Piece, m_goStarNode);
        var rate = Piece.GetEquipUpStarLvConfig?.AttrAddRate ?? 0;
        m_rectUpStarBase.ShowLines(CreateLine(new(G.R(TextDefine.ID_LABEL_EQUIP_UPSTAR_UP_RATIO_CHANGE), rate, true), Next?.AttrAddRate ?? rate));
        // A full bar stands for the last star. Otherwise a wish of 30 out of 120 gives 0.25, and
        // the lower bound of 1 prevents a division by zero.
        m_sliderPro.Value = Next is null ? 1 : (float)Piece.EquipWishVal / Math.Max(1, Next.FullWishVal);
        m_textCurWish.Text = Next is null
            ? G.R(TextDefine.ID_LABEL_EQUIP_MAX_UPSTAR)
            : G.R(TextDefine.ID_LABEL_FORGE_WISH, Piece.EquipWishVal, Next.FullWishVal);
        m_goStarCost.ShowCosts(Price);
        m_textSuitTips.Text = GetSuitHint();
        ShowMaterials();
    }

    private static string GetSuitHint()
    {
        var stars = Player?.EquipData.GetMinStarLvInfo().EquipStarLv ?? 0;
        // Takes the first listed level above the present one: with 4 stars and levels 3, 6 and 9
        // that is 6. Find gives 0 if there is none.
        var next = ItemConfigMgr.Instance.GetEquipStarLvList().Find(level => level > stars);
        return next == 0 ? G.R(TextDefine.ID_LABEL_STAR_MAX) : ItemConfigMgr.Instance.GetEquipStarLvSuitConfig((uint)next)?.SuitStarDesc ?? "";
    }

    private void ShowMaterials()
    {
        AdjustIconNum(m_wakeUpMaterialItems, Materials.Length, m_hlayMaterial);
        foreach (var (cell, cost) in m_wakeUpMaterialItems.Zip(Materials))
        {
            cell.Init(ItemTips.MakeInfo(cost.ItemID, 1), cost == Material, () =>
            {
                m_materialId = cost.ItemID;
                // Moves the highlight and updates the chance; nothing else in the tab depends on
                // the chosen material.
                ShowMaterials();
            });
            var owned = ActorHelper.GetItemNum(cost.ItemID);
            cell.Icon.SetTextNumString($"{(owned < cost.ItemCnt ? $"<color=#{c_lackingColor}>{owned}</color>" : owned)}/{cost.ItemCnt}");
        }

        // At 100 units per percent, a rate of 2550 is passed to the text as 25.5.
        m_textSucRate.Text = Material is { } chosen ? G.R(TextDefine.ID_LABEL_FORGE_CHANCE, chosen.SuccRate / c_rateUnitsPerPercent) : "";
    }

    private void OnClickUpStar(bool isAuto)
    {
        // There is no material either at the last star or when the next step lists none, and each
        // case has its own tip.
        if (Material is not { } material)
        {
            UISys.Mgr.ShowTipMsg(Next is null ? TextDefine.ID_LABEL_EQUIP_MAX_UPSTAR : TextDefine.ID_LABEL_EQUIP_CHOOSE_UPSTAR_MATERIAL);
            return;
        }

        // The material is checked first; if it is missing, the price isn't checked at all.
        if (!Cost.Item(material.ItemID, material.ItemCnt).CheckOrOfferMissing(TextDefine.ID_TIPS_HORSE_NOT_ENOUGH_ITEM) || !Price.Check())
            return;

        EquipNetMgr.Instance.EquipUpStarLvReq(Piece.ItemGID, isAuto, material.ItemID);
    }
}
