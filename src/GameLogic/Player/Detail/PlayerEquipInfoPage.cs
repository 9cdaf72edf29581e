/*
 * Shows another player's figure, fight score, equipment, attributes and collections.
 * BindMemberProperty creates the model widget, which Init needs. Init fills the equipment cells
 * itself and leaves the rest to ShowAttrs, ShowCollections and ShowFashions. The collections and
 * outfits are sorted there and go through ShowSection, which hides an empty section and fits the
 * number of cells to the data.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Another player's model with his equipment, attributes and collections.</summary>
public sealed class PlayerEquipInfoPage : UIWindowWidget
{
    private const float c_figureScale = 190;

    /// <summary>Attributes with smaller values aren't listed.</summary>
    private const float c_minAttr = 0.1f;

    /// <summary>Treasures below this quality are counted, but not listed.</summary>
    private const int c_shownFaBaoQuality = (int)ColorQuality.COLOR_HONG;

    /// <summary>
    /// The cell lists live as long as the page, and each Init passes them to AdjustIconNum again,
    /// so a cell may be filled with different data later. Its fill method has to set all that it
    /// shows.
    /// </summary>
    private readonly List<EquipPageEquipItem> m_equippedEquipItems = [];
    private readonly List<ZhaoShiItem> m_zhaoShiItems = [];
    private readonly List<ChongWuItem> m_chongWuItems = [];
    private readonly List<FaBaoShowItem> m_faBaoItems = [];
    private readonly List<HuaShenShowItem> m_huaShenItems = [];
    private readonly List<ShenJiShowItem> m_shenJiItems = [];
    private readonly List<FashionInfoItem> m_fashionItems = [];
    [Child] private AttrChangeList m_attrs;
    [Child] private SuitBadges m_goSuits;
    [Child] private WorkshopTabs m_tfFasionTabContent;
    private Transform m_gridEquip, m_tfZhaoShi, m_tfChongWu, m_tfFaBao, m_tfHuaShen, m_tfShenJi, m_tfFashion;
    private SceneObject m_rectMainActorModel;
    private ZorText m_textFightVal, m_textFaBaoCount;
    private UIActorWidget m_mainActorModel = null!;

    public void Init(OtherPlayerData playerData)
    {
        m_textFightVal.Text = $"{playerData.FightVal}";
        m_mainActorModel.UpdateMainPlayerModel(playerData);
        m_goSuits.Refresh(playerData.EquipData, isOwn: false);
        // The number of the last position, EquipShoe, serves as the number of cells. Positions
        // count from 1 and cells from 0, so cell 0 shows position 1.
        AdjustIconNum(m_equippedEquipItems, (int)EquipPosDefine.EquipShoe, m_gridEquip);
        for (var i = 0; i < m_equippedEquipItems.Count; i++)
            m_equippedEquipItems[i].InitShow((EquipPosDefine)(i + 1), playerData);

        ShowAttrs(playerData);
        ShowCollections(playerData);
        ShowFashions(playerData.FashionData);
    }

    protected override void BindMemberProperty()
    {
        m_mainActorModel = CreateWidget<UIActorWidget>(m_rectMainActorModel);
        m_mainActorModel.ChangeScale(c_figureScale);
    }

    /// <summary>
    /// The caption is also the key by which outfits are grouped: kinds that return the same one
    /// share a tab. A kind not named here lands in the weapon tab.
    /// </summary>
    private static TextDefine TabOf(FashionInfo fashion) => fashion.FashionType switch
    {
        FashionType.ClothFashionType => TextDefine.ID_LABEL_SETTING_CLOTHES,
        FashionType.HorseFashionType => TextDefine.ID_LABEL_SETTING_HORSE,
        FashionType.WingFashionType => TextDefine.ID_LABEL_SETTING_WING,
        _ => TextDefine.ID_LABEL_SETTING_WEAPON,
    };

    /// <summary>Lists the attributes less the base values of the table. Those near 0 are left out, and amounts below 1 are shown as 1.</summary>
    private void ShowAttrs(OtherPlayerData player) => m_attrs.ShowLines([..
        from attr in AttrDataConfigMgr.Instance.GetShowAttrCfg()
        let value = player.GetAttrVal(attr.AttrID) - attr.FightValCalcBase
        where attr.AttrID != 0 && value >= c_minAttr
        select (attr.AttrName, attr.IsShowPercent == 0 ? $"{Math.Max(1, Math.Floor(value))}" : $"{Math.Round(value * 100, 2)}%", (string?)null)]);

    private void ShowCollections(OtherPlayerData player)
    {
        var moves = player.WuXueData.GetWuXueInfosByWuXueType(WuXueConfigType.ZhaoShi)
            .OrderByDescending(static move => move.WuXueLevel)
            .ThenBy(static move => move.WuXueID);
        ShowSection(m_tfZhaoShi, m_zhaoShiItems, moves, static (cell, move) => cell.Init(move));
        // The pair compares quality first and level only on a tie: a pet of quality 5 and level 1
        // stands before one of quality 4 and level 90. The id settles what is left, so the order
        // is stable between calls.
        var pets = player.PetData.GetAllPetInfos().OrderByDescending(static pet => (pet.Quality, pet.Level)).ThenBy(static pet => pet.PetID);
        ShowSection(m_tfChongWu, m_chongWuItems, pets, static (cell, pet) => cell.Init(pet));

        // Kept as an array because it is used three times: for the list, the visibility and the
        // count. The quality is thus looked up once for each treasure; without a table entry it is
        // 0.
        var treasures = player.FaBaoShowData.Select(static data => (Data: data, Quality: QualityOf(data.FaBaoID))).ToArray();
        var best = treasures
            .Where(static treasure => treasure.Quality >= c_shownFaBaoQuality)
            .OrderByDescending(static treasure => treasure.Quality)
            .ThenBy(static treasure => treasure.Data.FaBaoID);
        ShowSection(m_tfFaBao, m_faBaoItems, best, static (cell, treasure) => cell.Init(treasure.Data));
        // Has to follow ShowSection, which hides the section when no treasure is good enough to be
        // listed. This shows it again if the player owns any, so that the count stays visible.
        m_tfFaBao.SceneObject.SetActive(treasures.Length > 0);
        m_textFaBaoCount.Text = G.R(TextDefine.ID_LABEL_EQUIP_TREASURES, treasures.Length, FaBaoNewConfigMgr.Instance.GetAllFaBaoCount(FaBaoNewFilterType.All));

        // Forms without a table entry are dropped. The rest are ranked by the quality of the item
        // that activates them; where that item is unknown the quality is null, which sorts last in
        // descending order.
        var forms = player.Record.BianShenData.BianShenList
            .Select(static form => BianShenConfigMgr.Instance.GetBianShenBaseConfig(form.BianShenType))
            .OfType<BianShenBaseConfig>()
            .OrderByDescending(static form => ItemConfigDataMgr.Instance.GetItemConfig((uint)form.ActivateItemID)?.Quality)
            .ThenBy(static form => form.BianShenType);
        ShowSection(m_tfHuaShen, m_huaShenItems, forms, static (cell, form) => cell.Init(form));

        var refits = player.Record.ShenJiData.ShenJiRefitList
            .Select(static refit => ShenJiCfgMgr.Instance.GetRefitCfg(refit.RefitID)).OfType<ShenJiRefitConfig>()
            .OrderByDescending(static refit => refit.RefitQuality).ThenBy(static refit => refit.RefitID);
        ShowSection(m_tfShenJi, m_shenJiItems, refits, static (cell, refit) => cell.Init(refit));

        static int QualityOf(uint faBaoId) => (int)(FaBaoNewConfigMgr.Instance.GetFaBaoBaseConfig(faBaoId)?.Quality ?? 0);
    }

    /// <summary>Shows a tab for each kind of outfit that the player owns, except for the frames around equipment.</summary>
    private void ShowFashions(PlayerFashionData fashions)
    {
        // Sorting comes before grouping because GroupBy keeps the order of the elements within
        // each group, so every tab lists its best outfits first. The tabs themselves follow the
        // numeric order of their captions' TextDefine values.
        var tabs = fashions.m_dictFashionInfoMaps.Values.Where(static info => info.m_isActive && !ItemConfigMgr.CheckFashionIsRange(info.FashionType))
            .OrderByDescending(static info => info.m_fashionCfgData?.FashionQuality).ThenBy(static info => info.m_fashionId)
            .GroupBy(TabOf).OrderBy(static tab => tab.Key).ToArray();
        m_tfFasionTabContent.ShowTabs(tabs.Select(static (tab, i) => (i, G.R(tab.Key))), Choose);
        // Selects the first tab at once. Without outfits there is no tab 0; Choose then passes an
        // empty list, and the section is hidden.
        Choose(0);

        void Choose(int tab)
        {
            m_tfFasionTabContent.SelectTab(tab);
            ShowSection(m_tfFashion, m_fashionItems, tabs.ElementAtOrDefault(tab)?.ToArray() ?? [], static (cell, fashion) => cell.Init(fashion));
        }
    }

    /// <summary>
    /// Expects a child named "cells" in the section, under which the cells are placed. The list
    /// must belong to that section alone, as its length is adjusted to the items.
    /// </summary>
    private void ShowSection<TCell, TData>(Transform section, List<TCell> cells, IEnumerable<TData> items, Action<TCell, TData> fill)
        where TCell : UIWindowWidget, new()
    {
        // Runs the query once; the count and the cells then come from the same result.
        var shown = items.ToArray();
        section.SceneObject.SetActive(shown.Length > 0);
        AdjustIconNum(cells, shown.Length, section.Find("cells")!);
        foreach (var (cell, item) in cells.Zip(shown))
            fill(cell, item);
    }
}
