/*
 * Shows the selected summon's model, title and power beside a strip of all summons, with four tabs
 * of pages. The selection lives here as an id; pages derived from SummonUIPageBase read it through
 * Owner.Chosen and draw it in ShowSummon. Choosing a card changes the id and refreshes the window.
 * Changes of the summons or the furnace refresh it too, and a change of the fight slots does so
 * through SummonDataChange.
 */
using Engine;

namespace Q9Game;

/// <summary>Window of spirit beasts (summons), with the pages to upgrade the selected one.</summary>
public sealed class SummonUI : CompanionStageUI
{
    private const int c_cardsInView = 3;

    private readonly List<CompanionCard> m_cards = [];
    [Child] private PagedStrip m_strip;
    private SceneObject m_goTurn;
    private Transform m_tfRows;
    private Button m_btnHelp;
    /// <summary>
    /// It is 0 until a card is clicked, and Chosen then falls back to the first summon of the
    /// table.
    /// </summary>
    private uint m_currSelectSummonId;

    /// <summary>The selected summon; null only if the tables have none.</summary>
    public SummonInfo? Chosen => Data.GetSummon(m_currSelectSummonId) ?? Data.All.FirstOrDefault();

    private static SummonDataMgr Data => SummonDataMgr.Instance;

    /// <summary>
    /// The enum's value serves as the number of the tab.
    /// </summary>
    public void Init(EnumSummonUITabType tab) => SwichPage((int)tab);

    protected override void AddPages()
    {
        AddPage<SummonUIBaseInfoPage>(EnumSummonUITabType.TYPE_BASE_INFO, TextDefine.ID_LABEL_WING_MAIN_TAB_INFO, "icon_talisman");
        AddPage<SummonUIWakeUpPage>(EnumSummonUITabType.TYPE_WAKE_UP, TextDefine.ID_LABEL_HORSE_UI_TAB_WAKEUP, "icon_star");
        AddPage<SummonUISkillPage>(EnumSummonUITabType.TYPE_SKILL, TextDefine.ID_LABEL_BIANSHEN_SKILL, "icon_scroll");
        AddPage<SummonUIFairyFurnacePage>(EnumSummonUITabType.TYPE_FAIRT_FURNACE, TextDefine.ID_LABEL_SUMMON__FAIRY_FURNACE, "pet_furnace");
    }

    protected override void BindMemberProperty()
    {
        m_figure.TurnByDragging(m_goTurn);
        m_btnHelp.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_SUMMON__INTRODUCE));
        m_btnPower.Clicked.Add(() => UISys.Mgr.ShowWindowAsync<SummonAttrDetailUI>(window => window.RefreshCurSummonInfo(Chosen?.ID ?? 0)));
    }

    protected override void RegisterEvent() => RefreshOn(ISummonUI_Event.SummonDataChange, ISummonUI_Event.UpdateSummonStoveData);

    /// <summary>
    /// The furnace tab gets no red dot, as CheckPageRedPoint has no case for it.
    /// </summary>
    protected override bool IsRed(int tab) => Chosen is { } summon && Data.CheckPageRedPoint((EnumSummonUITabType)tab, summon);

    protected override void RefreshStage()
    {
        if (Chosen is not { Config: var config } chosen)
            return;

        // Level is 1 for a summon not yet called, so the title leaves it out.
        var title = chosen.IsActive ? $"{config.Name} Lv.{chosen.Level}" : config.Name;
        ShowTitleAndPower(UICommonCfg.GetColorDesc(title, (int)config.SummonQuality), chosen.FightVal);
        // On the wake-up tab the model is that of the form selected there, even a locked or unworn
        // one. Elsewhere it is the worn form or the summon's own model.
        var preview = CurTab == (int)EnumSummonUITabType.TYPE_WAKE_UP ? Pages.GetChildPage<SummonUIWakeUpPage>()?.Form?.ModelID : null;
        m_figure.ShowModel(preview ?? chosen.ModelId, new(0, config.OffsetPosY), isGray: !chosen.IsActive);
        m_strip.SetRedDots(Data.All.Select(Data.CheckSummonRed), c_cardsInView);
        // All builds new SummonInfo objects at each read, so the chosen card is found by id, not
        // by reference.
        this.ShowCards(m_cards, m_tfRows, Data.All, summon => GetCardContent(summon) with { IsChosen = summon.ID == chosen.ID }, summon =>
        {
            m_currSelectSummonId = summon.ID;
            Refresh();
        });
    }

    private static CardContent GetCardContent(SummonInfo summon) => new(
        summon.Config.Icon, (int)summon.Config.SummonQuality, Tag: Data.SummonFightList.Contains(summon.ID) ? G.R(TextDefine.ID_LABEL_DEPLOYED) : "",
        IsGray: !summon.IsActive, IsRed: Data.CheckSummonRed(summon));
}

/// <summary>Base of the pages about the selected summon.</summary>
public abstract class SummonUIPageBase : ChildPageBase
{
    protected SummonUI? Owner => OwnerWindow as SummonUI;

    public override void RefreshCurrentChildPage()
    {
        if (Owner?.Chosen is { } summon)
            ShowSummon(summon);
    }

    /// <summary>
    /// Receives owned and uncalled summons alike, so a page has to set what it shows for both
    /// cases.
    /// </summary>
    protected abstract void ShowSummon(SummonInfo summon);
}
