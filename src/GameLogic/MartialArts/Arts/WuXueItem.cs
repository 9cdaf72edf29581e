/*
 * Fills a list cell with an art and starts its learning or upgrade. RefreshData serves the art
 * list, with buttons and a price or state text; RefreshDataFromZhaoshi serves the selection for a
 * battle slot, without buttons. Both go through ShowArt, which stores the art in m_info. Step,
 * Price and NeedsLevel are computed from m_info on each read, so the click handlers need one of
 * the two refreshes to have run. Requests, and the sounds for their results, come from the base
 * class.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>List cell of an art, with its effect, and the button and price to learn or upgrade it.</summary>
public sealed class WuXueItem : WuXueRow
{
    private static readonly Color s_ink = UICommonCfg.ParseColor("2b2622"), s_unlearned = UICommonCfg.ParseColor("7a6f60");

    [Child] private WuXueEquipItem m_icon;
    [Child] private CostRow m_cost;
    private SceneObject m_goChoose;
    private ZorText m_textProName, m_textEffect, m_textMp, m_textState;
    private Button m_btnActive, m_btnLevelUp;
    private WuXueInfo m_info;

    /// <summary>The art whose level the player has raised here last. Another one may take its row while he clicks on.</summary>
    private uint m_clickedArt;

    private WuXueLevelUpConfigData Step => m_info.WuXueLevelUpConfigData;

    /// <summary>
    /// An art that isn't learned costs its activation item. A learned one is priced by the row of
    /// its current level, not the next. Without a row, LevelUpType falls back to ItemLevelUp, which
    /// gives item 0 with amount 0.
    /// </summary>
    private Cost Price => !m_info.IsActive ? Cost.Item(m_info.WuXueBaseConfigData.ActiveCostItemID, m_info.WuXueBaseConfigData.ActiveCostItemNum)
        : Step.LevelUpType == WuXueLevelUpType.ItemLevelUp ? Cost.Item(Step.CostItemID, Step.CostItemNum)
        : Cost.Money(CurrencyType.CURRENCY_GOLD, Step.NeedGoldNum);

    /// <summary>
    /// At the highest level NeedRoleLevel is -1, so this is false there. If the next row requires
    /// 30, a player at 29 is held back and one at 30 is not.
    /// </summary>
    private bool NeedsLevel => m_info.IsActive && PlayerWuXueData.RoleLevel < Step.NeedRoleLevel;

    public static string FormatNameAndLevel(WuXueInfo info) => info.WuXueBaseConfigData.WuXueName + G.R(TextDefine.ID_LABEL_WUXUE_LEVEL, info.WuXueLevel);

    public static string FormatForceCost(WuXueInfo info) => info.Skill is { } skill ? G.R(TextDefine.ID_WUXUE_COST_MP, skill.CostMP) : "";

    public void RefreshData(WuXueInfo info)
    {
        ShowArt(info, curEquip: false, hasEquip: false);
        var cfg = info.WuXueBaseConfigData;
        var hasNextLevel = info is { IsActive: true, IsMaxLevel: false };
        var isTaughtByPages = !info.IsActive && cfg.ActiveType == WuXueActiveType.SuiPianActive;
        ShowButtons(isTaughtByPages, hasNextLevel);
        UISpriteHelper.Instance.SetGray(m_btnActive.SceneObject, !PlayerWuXueData.Own.CheckCanActive(info));
        UISpriteHelper.Instance.SetGray(m_btnLevelUp.SceneObject, NeedsLevel);
        // ShowArt has emptied both the state text and the price, so at most one of them is filled
        // here. An unlearned art of another activation type gets neither, only the source text
        // from ShowArt.
        if (hasNextLevel && NeedsLevel)
            m_textState.Text = G.R(TextDefine.ID_LABEL_WUXUE_NEED_ROLE_LV, Step.NeedRoleLevel);
        else if (hasNextLevel || isTaughtByPages)
            m_cost.ShowCosts(Price);
        else if (info.IsActive)
            m_textState.Text = G.R(TextDefine.ID_LABEL_COMM_LV_MAX);
    }

    /// <summary>Shows the art as an option for a battle slot.</summary>
    public void RefreshDataFromZhaoshi(WuXueInfo info, bool curEquip, bool hasEquip, bool isChosen)
    {
        ShowArt(info, curEquip, hasEquip);
        ShowButtons(active: false, levelUp: false);
        m_goChoose.SetActive(isChosen);
    }

    protected override void BindMemberProperty()
    {
        m_icon.SetIsAllowLock(true);
        m_icon.BindClickEvent(_ => ShowWuXueDetailUI());
        m_btnActive.AddSingleClick(OnClickActiveBtn);
        // The second delegate compares the last clicked art with the one shown now, so it turns
        // false once the cell is reused for another art.
        m_btnLevelUp.AddSingleClick(OnClickLevelUpBtn, () => m_clickedArt == m_info.WuXueID);
    }

    private void ShowArt(WuXueInfo info, bool curEquip, bool hasEquip)
    {
        m_info = info;
        m_icon.Init(info, curEquip, hasEquip);
        m_textProName.Text = FormatNameAndLevel(info);
        m_textMp.Text = FormatForceCost(info);
        m_textState.Text = "";
        // Trim drops the line break that is left over when the skill description or the bonuses
        // are empty.
        m_textEffect.Text = info.WuXueBaseConfigData.IsMove
            ? $"{info.Skill?.SkillDesc}\n{ImpactText.FormatLines(Step.ImpactData, "   ")}".Trim()
            : ImpactText.FormatLines(Step.ImpactData);
        m_textProName.Color = m_textEffect.Color = info.IsActive ? s_ink : s_unlearned;
        // Rebuilds the text from what the field already holds, so it must follow the assignment
        // above.
        if (!info.IsActive)
            m_textEffect.Text = $"{UICommonCfg.RemoveColorFormat(m_textEffect.Text)}\n{info.WuXueBaseConfigData.WuXueBaseConfig?.FromDesc}";

        m_cost.ShowCosts();
    }

    private void ShowButtons(bool active, bool levelUp)
    {
        m_btnActive.SceneObject.SetActive(active);
        m_btnLevelUp.SceneObject.SetActive(levelUp);
    }

    private void ShowWuXueDetailUI()
    {
        if (m_info.IsActive)
            GameEvent.Get<IWuXueUI>().ShowWuXueDetailUI(m_info.WuXueID, null);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_WUXUE_NOT_LEARNED);
    }

    private void OnClickActiveBtn()
    {
        if (Price.IsMet)
            RequestLearning(m_info.WuXueID);
        else
            ShowRefusal(TextDefine.ID_LABEL_WUXUE_ROLE_ITEM_NOT_ENOUGH_ACTIVE);
    }

    private void OnClickLevelUpBtn()
    {
        m_clickedArt = m_info.WuXueID;
        // The level is checked first, so a player whose level is too low isn't offered the missing
        // items.
        if (NeedsLevel)
            ShowRefusal(TextDefine.ID_LABEL_WUXUE_ROLE_LEVEL_NOT_ENOUGH);
        else if (Price.ItemId == 0 ? Price.Check() : Price.CheckOrOfferMissing(TextDefine.ID_LABEL_WUXUE_ROLE_ITEM_NOT_ENOUGH_LEVELUP))
            RequestUpgrade(m_info.WuXueID);
        else
            PlayRefusal();
    }

    private static void ShowRefusal(TextDefine reason)
    {
        UISys.Mgr.ShowTipMsg(reason);
        PlayRefusal();
    }
}
