using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Home page of the story: the current chapter, its levels, the selected level's cost, and the button that starts it.</summary>
public sealed partial class MainLevelPage : HomeChildPage
{
    /// <summary>Distance between two level markers.</summary>
    private const float c_stageStep = 104;
    private const float c_lineWidth = 10;
    private const uint c_startEffect = 110; // on the button that starts a level
    private const float c_mailDelay = 5; // seconds

    private readonly List<SectionItem> m_stageList = [];
    private Button m_btnSelectChapter, m_btnInfo, m_btnEnter;
    private Image m_imgSelectChapter;
    private ZorText m_textChapterOrder, m_textChapterName, m_textCostStma;
    private RectTransform m_rectWay, m_rectProgress;
    private RectTransform m_tfSectionContent, m_rectStages;
    private Transform m_tfEffectRoot, m_tfEnterEffectNode;
    private UIEffectGo? m_curEffecGo;
    private SceneObject m_itemSection;
    [Child] private HomeHero m_goHero;
    [Child] private PlayerTitleItem m_itemTitle;
    private ChapterConfig? m_curChapterCfg;
    private uint m_selectLevelID;
    private uint m_selectCostStma;
    private LevelDifficultType m_selectDifficultType = LevelDifficultType.DifficultNormal;

    private static PlayerLevelData? Progress => DataCenterSys.Instance.m_curPlayerData?.LevelData;

    /// <summary>Shows the level's chapter and selects the next unfinished level in it.</summary>
    public void RefreshBySelect(uint levelId)
    {
        m_selectLevelID = levelId;
        if (LevelCfgMgr.Instance.GetLevelCfg(levelId) is not { ChapterID: var chapterId })
            return;

        if (LevelCfgMgr.Instance.GetChapterCfg(chapterId) is not { } chapter)
            return;

        if (LevelCfgMgr.Instance.GetLevelCfgs(chapterId) is not { Count: > 0 } levels)
            return;

        if (Progress?.GetChapterGroupInfo(chapterId) is not { } info)
            return;

        m_curChapterCfg = chapter;
        m_selectDifficultType = (LevelDifficultType)chapter.Difficult;
        m_textChapterOrder.Text = $"{chapter.ChapterNum}.";
        m_textChapterName.Text = chapter.Name;
        ShowPicture(chapter);
        ShowDifficulty();
        ShowStages(levels, info.GetFinMaxLevelCount());
        GameEvent.Get<IMainActivityUI>().RefreshPopPlayTips();
    }

    protected override void BindMemberProperty()
    {
        m_goHero.AttachTitle(m_itemTitle.transform);
        m_btnSelectChapter.Clicked.Add(ShowChapters);
        m_btnInfo.Clicked.Add(ShowChapters);
        m_btnEnter.Clicked.Add(StartLevel);
        BindDifficulties();
        BindTeam();
        CreateEntries();
        CreateUIEffect(c_startEffect, m_tfEnterEffectNode);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerLevelDataChange, () => RefreshBySelect(m_selectLevelID));
        AddUIEvent<uint>(IHeadSettingUI_Event.TitleIdChange, ShowTitle);
        WatchUIEvents(ShowDifficulty, IFuncOpenLogic_Event.OnFuncOpenDataChange);
        AddUIEvent<uint>(ILevelUI_Event.OnChangeSelectStage, ChangeSelectStage);
        AddUIEvent<uint, LevelDifficultType, ChapterType>(ILevelUI_Event.OnSelectChapter, (levelId, _, type) =>
        {
            if (type == ChapterType.CHAPTER_TYPE_TEAM_BOSS)
                OpenTeamMode();
            else
                ShowSelectedLevel(levelId);
        });
        WatchUIEvents(OpenTeamMode, ILevelUI_Event.OnSelectGodTreeChapter);
    }

    protected override void OnCreate()
    {
        ShowSelectedLevel(SelectChapterDataMgr.Instance.CurSelectLevelId);

        // After a login the player may be in a team that has selected its level before the home screen opened.
        OpenTeamMode();
        ShowTitle(HeadDataMgr.Instance.GetWearTitleID);
        RequestMailLater();
    }

    /// <summary>Requests the mail list a few seconds later, as the home screen is still loading.</summary>
    private void RequestMailLater()
    {
        var timer = GameTimerMgr.Instance.CreateOnceTimer("QueryMailList", c_mailDelay, MailDataMgr.Instance.QueryMailList);
        RunOnClose(() => GameTimerMgr.Instance.DestroyTimer(ref timer));
    }

    /// <summary>Shows the chapter of the selected level. A player without a team gets its next unfinished level, a team exactly the selected one.</summary>
    private void ShowSelectedLevel(uint levelId)
    {
        RefreshBySelect(levelId);
        if (TeamSys.Instance.IsInTeam())
            GameEvent.Get<ILevelUI>().OnChangeSelectStage(levelId);
    }

    /// <summary>Opens the window of the mode in which the player's team has selected a level. Does nothing in the story.</summary>
    private static void OpenTeamMode()
    {
        var (mode, window) = (ChapterType)SelectChapterDataMgr.Instance.CurChapterType switch
        {
            ChapterType.CHAPTER_TYPE_TEAM_BOSS => (FuncType.FUNC_TYPE_HELL, "ExperienceHellUI"),
            ChapterType.CHAPTER_TYPE_GODTREE => (FuncType.FUNC_TYPE_GODTREE, "GodTreeMainUI"),
            _ => default,
        };
        if (window is not null && UISys.Mgr.GetUIWindowByType(window) is null)
            MainActivityDataMgr.Instance.OpenForTeam(mode);
    }

    private void ShowTitle(uint titleId) => m_itemTitle.SetTitleFrame(HeadConfigMgr.Instance.GetTitleFrameCfg(titleId));

    /// <summary>Shows the chapter's effect, or its picture if it has none.</summary>
    private void ShowPicture(ChapterConfig chapter)
    {
        UIEffectHelper.DestroyGoUiEffect(m_curEffecGo);
        m_curEffecGo = chapter.EffectID > 0 ? CreateUIEffect((uint)chapter.EffectID, m_tfEffectRoot) : null;
        m_imgSelectChapter.SceneObject.SetActive(m_curEffecGo is null);
        ChapterPicture.Show(m_imgSelectChapter, chapter);
    }

    private void ShowStages(List<LevelBaseConfig> levels, int finished)
    {
        var next = Math.Min(finished, levels.Count - 1);
        AdjustIconNum(m_stageList, levels.Count, m_tfSectionContent, m_itemSection);
        m_rectWay.SizeDelta = new Vector2((levels.Count - 1) * c_stageStep, c_lineWidth);
        m_rectProgress.SizeDelta = new Vector2(next * c_stageStep, c_lineWidth);
        for (var i = 0; i < levels.Count; i++)
            m_stageList[i].SetData(i, levels[i], levels[next].LevelID, finished);

        ScrollToStage(next, levels.Count);
        ChangeSelectStage(levels[next].LevelID);
    }

    private void ScrollToStage(int index, int count)
    {
        var width = count * c_stageStep;
        var view = ((RectTransform)m_goSectionScrollView.Transform).SizeDelta.X;
        m_rectStages.SizeDelta = m_rectStages.SizeDelta with { X = width };
        m_rectStages.AnchoredPosition = new(-Math.Clamp(((index + 0.5f) * c_stageStep) - (view / 2), 0, Math.Max(0, width - view)), 0);
    }

    private void ChangeSelectStage(uint selectChapterStage)
    {
        m_selectLevelID = selectChapterStage;
        if (LevelCfgMgr.Instance.GetLevelCfg(selectChapterStage) is not { } level)
            return;

        m_selectCostStma = (uint)level.OpenConsumeTiLi;
        m_textCostStma.Text = $"x{m_selectCostStma}";
    }

    private void ShowChapters() => UISys.Mgr.ShowWindowAsync<SelectChapterUI>(window => window.InitUI(m_selectLevelID, (int)m_selectDifficultType));

    private void StartLevel()
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClickBattleStart);
        var save = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
        save.LastSelectLevelID = (int)m_selectLevelID;
        save.LastSelectDifficult = (int)m_selectDifficultType;
        save.Save();

        // Elite levels have ids of their own, so the request always says Normal.
        if (m_selectCostStma == 0 || ActorHelper.CheckCurrencyEnough(CurrencyType.CURRENCY_STMA, m_selectCostStma))
            LevelNetMsgMgr.Instance.StartLevelReq((int)m_selectLevelID, (int)LevelDifficultType.DifficultNormal);
    }
}
