/*
 * RefreshView calls RefreshProperty and then RefreshBottomPart with the treasure's entry. The
 * first fills either the attributes or the resonance panel, depending on the open tab. The second
 * hides all buttons and costs, then lets one Show method turn on what the tab and the state of the
 * treasure call for. Nothing is changed here on the client: the buttons send requests or open a
 * window, and a data change leads to the next refresh.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The lower part of the window: attributes, effects and costs of the upgrade in the open tab.</summary>
public sealed partial class FaBaoNewDevelopUI
{
    [Child] private AttrChangeList m_attrs;
    [Child] private CostRow m_costs;
    /// <summary>
    /// The first icon shows the treasure's own fragments, the second the universal ones; both are
    /// used only for a star upgrade.
    /// </summary>
    [Child] private RewardItemEx m_itemFaBaoInfo, m_itemFaBaoSuiPianInfo;
    [Child] private FaBaoPicture m_gongMingPicture;
    private SceneObject m_goPropertyContainer, m_goGongMingContainer, m_goGongMingNoHasTips;
    private ZorText m_textEffects, m_textGongMingName, m_textGongMingAddition, m_textMaterialTitle, m_textHint;
    private Button m_btnActive, m_btnLvUp, m_btnQualityUp, m_btnGongMing; // QualityUp adds a star

    private void RefreshProperty(CSFaBaoNewEntry entry)
    {
        m_goPropertyContainer.SetActive(m_pageType != FaBaoNewDevelopUIPageType.GongMing);
        m_goGongMingContainer.SetActive(m_pageType == FaBaoNewDevelopUIPageType.GongMing);
        if (m_pageType == FaBaoNewDevelopUIPageType.GongMing)
            RefreshGongMingPanel(entry.ResonanceID);
        else
            RefreshAttrs(entry);
    }

    private void RefreshAttrs(CSFaBaoNewEntry entry)
    {
        // An inactive treasure is shown with the attributes of the initial level, as a preview,
        // but without a star bonus and without gains.
        var isActive = entry.IsActive != 0;
        var isStarUp = m_pageType == FaBaoNewDevelopUIPageType.StarUp;
        // The server calls the level of a treasure its quality.
        var level = Configs.GetFaBaoUpgradeConfig(m_id, isActive ? entry.Quality : Configs.InitLevel);
        var star = Configs.GetFaBaoStarUpConfig(m_id, Data.GetShownStar(m_id));
        var ownStar = isActive ? star : null;

        // These are always the gains of the next level. What the next star adds is told in the text, as a percentage.
        var nextLevel = isActive ? Configs.GetFaBaoUpgradeConfig(m_id, entry.Quality + 1) : null;
        // Both sides use the same star, so the difference between them comes from the level alone.
        m_attrs.ShowAttrs(FaBaoNewConfigMgr.GetAttrs(level, ownStar), FaBaoNewConfigMgr.GetAttrs(nextLevel, ownStar));
        m_textEffects.Text = FaBaoTexts.FormatEffects(m_id);
        if (!isStarUp)
            return;

        var nextStar = Configs.GetFaBaoStarUpConfig(m_id, Data.GetShownStar(m_id) + 1);
        // At the highest star there is no next row: the text for the next star then says that
        // there is none, and the gain below is left out.
        m_textEffects.Text += $"\n{FaBaoTexts.FormatStarBonus(star)}\n\n{FormatNextStar(nextStar, entry.ResonanceID)}";
        if (isActive && nextStar is not null)
            m_textEffects.Text += $"\n{FaBaoTexts.FormatStarGain(star, nextStar)}";
    }

    /// <summary>The effects with the next star. That of the resonance stays the same: it depends on the stars of the other treasure.</summary>
    private string FormatNextStar(FaBaoNewUpStarConfig? next, uint resonanceId)
    {
        var effects = next is null ? FaBaoTexts.None : FaBaoTexts.FormatEffects(m_id, next.Star, Data.GetActiveGongMingDescribe(resonanceId));
        return $"<color=#3d6b4b><b>{G.R(TextDefine.ID_LABEL_FABAO_NEXT_STAR)}</b>\n{effects}</color>";
    }

    private void RefreshGongMingPanel(uint resonanceId)
    {
        var partner = Configs.GetFaBaoBaseConfig(resonanceId);
        // Without a resonance the ID has no configuration, so the disc stays empty and the name
        // blank. A partner that the player hasn't activated is shown grey, with the hint below.
        m_gongMingPicture.Init(partner, !Data.IsActive(resonanceId));
        m_textGongMingName.Text = partner?.FaBaoName ?? "";
        m_textGongMingAddition.Text = Data.GetActiveGongMingDescribe(resonanceId) ?? FaBaoTexts.None;
        m_goGongMingNoHasTips.SetActive(!Data.IsActive(resonanceId));
    }

    private void RefreshBottomPart(CSFaBaoNewEntry entry, FaBaoNewBaseConfig cfg)
    {
        // Everything is hidden first, since the Show methods only turn on what they need. Without
        // this, the button and costs of the last tab would remain.
        foreach (var button in (ReadOnlySpan<Button>)[m_btnActive, m_btnLvUp, m_btnQualityUp, m_btnGongMing])
            button.SceneObject.SetActive(false);

        m_textMaterialTitle.Text = "";
        m_textHint.Text = "";
        m_costs.ShowCosts();
        m_itemFaBaoInfo.Show(false);
        m_itemFaBaoSuiPianInfo.Show(false);
        // Activation goes before the tabs, because an inactive treasure can't be upgraded in any
        // of them. On the resonance tab of an active one, the button appears only if the table has
        // a row for its current blessing.
        if (entry.IsActive == 0)
            ShowActivation();
        else if (m_pageType == FaBaoNewDevelopUIPageType.LvUp)
            ShowLvUp(entry);
        else if (m_pageType == FaBaoNewDevelopUIPageType.StarUp)
            ShowStarUp(entry, cfg);
        else if (Configs.GetRebuildConfig(entry.Bless) is { } step)
            ShowUpgrade(m_btnGongMing, isRed: false, G.R(TextDefine.ID_LABEL_FABAO_REFORGING_TAKES), Cost.Item(step.CostItemID, step.CostItemCnt));
    }

    private void ShowActivation()
    {
        // The button for activation belongs to the level tab; the other tabs show the hint
        // instead.
        var canActivate = m_pageType == FaBaoNewDevelopUIPageType.LvUp && Data.CanActive(m_id);
        m_btnActive.ShowWithDot(canActivate, isRed: true);
        m_textHint.Text = canActivate ? "" : G.R(TextDefine.ID_FABAO_NOT_OWNED);
    }

    private void ShowLvUp(CSFaBaoNewEntry entry)
    {
        // The row of the current level holds the price of the next one: going from level 4 to 5 is
        // paid by row 4, while the attributes gained are read from row 5. A missing row is treated
        // like the highest level.
        if (Data.IsLevelMax(m_id) || Configs.GetFaBaoUpgradeConfig(m_id, entry.Quality) is not { } step)
        {
            m_textHint.Text = G.R(TextDefine.ID_LABEL_STRONGTHEN_MAX_LEVEL);
            return;
        }

        var item = Cost.Item(step.CostItemID, step.CostItemCnt);
        var money = Cost.Money(step.CostCurrencyType, step.CostCurrencyCnt);
        ShowUpgrade(m_btnLvUp, Data.CanLvUp(m_id), G.R(TextDefine.ID_LABEL_FABAO_LEVEL_TAKES), item, money);
    }

    /// <summary>Shows the costs of the next star. Universal fragments replace missing ones of the treasure.</summary>
    private void ShowStarUp(CSFaBaoNewEntry entry, FaBaoNewBaseConfig cfg)
    {
        // As with levels, the row of the current star holds the price of the next star.
        if (Data.IsStarMax(m_id) || Configs.GetFaBaoStarUpConfig(m_id, entry.Star) is not { } step)
        {
            m_textHint.Text = G.R(TextDefine.ID_FABAO_MAX_STAR);
            return;
        }

        var universal = ActorHelper.GetItemNum(step.GenChipID);
        ShowFragment(m_itemFaBaoInfo, cfg.ChipID, entry.ChipCnt);
        ShowFragment(m_itemFaBaoSuiPianInfo, step.GenChipID, universal);
        // Both kinds count together: 12 own and 5 universal fragments make 17, which is enough for
        // a price of 15. The sum only chooses the text; the red dot comes from CanStarUp.
        var have = entry.ChipCnt + universal;
        var shards = G.R(have >= step.CostChipCnt ? TextDefine.ID_LABEL_FABAO_SHARDS_ENOUGH : TextDefine.ID_LABEL_FABAO_SHARDS_LACKING, have, step.CostChipCnt);
        var title = $"{G.R(TextDefine.ID_LABEL_FABAO_STAR_TAKES)}:  {shards}  {G.R(TextDefine.ID_FABAO_WILD_TIP)}";
        ShowUpgrade(m_btnQualityUp, Data.CanStarUp(m_id), title, Cost.Money(step.CostCurrencyType, step.CostCurrencyCnt));
    }

    private static void ShowFragment(RewardItemEx icon, uint itemId, uint count)
    {
        // Item 0 means that there is no such fragment, so its icon is hidden.
        icon.Show(itemId != 0);
        icon.InitItem(itemId, (int)count);
        icon.ShowNum($"{count}", isActive: true);
        icon.SetDefalutCB(itemId, count: count);
    }

    /// <summary>
    /// The button is shown even if the player can't pay. Only the red dot depends on isRed.
    /// </summary>
    private void ShowUpgrade(Button button, bool isRed, string title, params Cost[] costs)
    {
        m_textMaterialTitle.Text = title;
        m_costs.ShowCosts(costs);
        button.ShowWithDot(isShown: true, isRed);
    }
}
