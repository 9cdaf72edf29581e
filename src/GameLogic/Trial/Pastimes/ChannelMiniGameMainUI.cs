/*
 * Draws one chapter at a time from ChannelMiniGameEntryDataMgr. Creation and data events lead to
 * RefreshAll, which picks a chapter and hands it to ShowChapter; the arrow buttons get there
 * through SwitchChapter. ShowChapter stores the id before anything else, as GetNeighbour and
 * ShowAwards read it from the field. Stage items answer their own taps, and award boxes send their
 * claims through ChannelMiniGameNetMgr.
 */
using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>A chapter of one of the channel's games: its stages on a map, and the rewards for passing them.</summary>
public sealed class ChannelMiniGameMainUI : UIWindow
{
    /// <summary>Height above the view's lower edge to which the map scrolls the next stage.</summary>
    private const float c_viewHeight = 400;

    /// <summary>Height of the foot for a reviewer, who sees only the stages.</summary>
    private const float c_reviewerFootHeight = 108;

    private readonly List<ChannelMiniGameMainUIItem> m_levelItems = [];
    [Child] private CountBoxRow m_awards;
    private Image m_imgBkg;
    private RectTransform m_scrollViewLevel, m_tfFoot;
    private SceneObject m_itemLevel;
    private ZorText m_textMiniGameTitle, m_textChapter;
    private Button m_btnClose, m_btnRule, m_btnLeft, m_btnRight;
    private uint m_currSelectChapterID = 1;
    private bool m_isAudited;

    public override bool IsFullScreen => true;

    private static ChannelMiniGameEntryDataMgr Data => ChannelMiniGameEntryDataMgr.Instance;

    public override bool IsFixedUI() => true;

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(OnClickCloseBtn);
        m_btnRule.Clicked.Add(static () =>
        {
            var rules = new ButtonTipTitleConfirmUIParam { m_title = G.R(TextDefine.ID_LABEL_QDXYX_RULE_TITLE) };
            rules.m_content = G.R(TextDefine.ID_LABEL_QDXYX_RULE_CONTENT);
            rules.SetAllButtonHide(true);
            GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(rules);
        });
        m_btnLeft.Clicked.Add(() => SwitchChapter(-1));
        m_btnRight.Clicked.Add(() => SwitchChapter(1));
        m_isAudited = ChannelMiniGameEntrySys.Instance.IsAudited;
        if (m_isAudited)
            PingShenChange();
    }

    /// <summary>
    /// PingShenChange runs once, at binding, and nothing here undoes it, so a window whose reviewer
    /// state has ended is closed instead of redrawn.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent(IChannelMiniGameUI_Event.RefreshMiniGameUIData, () =>
    {
        // A reviewer has no button to close the window.
        if (m_isAudited && !ChannelMiniGameEntrySys.Instance.IsAudited)
            Close();
        else
            RefreshAll();
    });

    protected override void OnCreate() => RefreshAll();

    /// <summary>
    /// Takes the first chapter in list order that is open and has a stage from GetUnlockStage; if
    /// there is none, the selected one stays. A data refresh can thus leave a chapter that was
    /// reached with the arrows.
    /// </summary>
    private void RefreshAll() => ShowChapter(
        Data.Chapters.Find(static chapter => Data.IsOpen(chapter) && Data.GetUnlockStage(chapter.ChapterID) is not null)?.ChapterID ?? m_currSelectChapterID);

    /// <summary>Hides everything except the stages from a reviewer of the host app.</summary>
    private void PingShenChange()
    {
        foreach (var part in new[] { m_awards.gameObject, m_btnClose.SceneObject, m_btnRule.SceneObject })
            part.SetActive(false);

        // Must run before the foot's height is overwritten, as it needs the old one: with a foot
        // of 300, the list's lower edge drops by 300 - 108 = 192.
        m_scrollViewLevel.OffsetMin -= new Vector2(0, m_tfFoot.SizeDelta.Y - c_reviewerFootHeight);
        m_tfFoot.SizeDelta = new(m_tfFoot.SizeDelta.X, c_reviewerFootHeight);
    }

    /// <summary>
    /// Null past either end, since ElementAtOrDefault accepts an index out of range. If the
    /// selected id isn't in the list, FindIndex gives -1, so step 1 leads to the first chapter and
    /// step -1 to none.
    /// </summary>
    private CSMiniGameChapterCfg? GetNeighbour(int step) =>
        Data.Chapters.ElementAtOrDefault(Data.Chapters.FindIndex(chapter => chapter.ChapterID == m_currSelectChapterID) + step);

    private void SwitchChapter(int step)
    {
        if (GetNeighbour(step) is not { } chapter)
            return;

        if (Data.IsOpen(chapter))
            ShowChapter(chapter.ChapterID);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_QDXYX_CHAPTER_LIMIT_TYPE_0);
    }

    private void ShowChapter(uint id)
    {
        m_currSelectChapterID = id;
        m_textChapter.Text = G.R(TextDefine.ID_LABEL_MINI_GAME_CHAPTER, TextConfigMgr.Instance.NumberToChinese((int)id));
        // The arrows depend on whether a neighbour exists, not on whether it is open;
        // SwitchChapter answers a tap towards a closed one with a tip.
        m_btnLeft.SceneObject.SetActive(GetNeighbour(-1) is not null);
        m_btnRight.SceneObject.SetActive(GetNeighbour(1) is not null);
        if (Data.Chapters.Find(chapter => chapter.ChapterID == id) is { } cfg)
        {
            UICommonCfg.SetSprite(m_imgBkg, cfg.ChapterBackground);
            m_textMiniGameTitle.Text = cfg.GameName;
        }

        var stages = Data.GetStages(id);
        var next = Data.GetUnlockStage(id);
        var map = (RectTransform)m_imgBkg.Transform;
        AdjustIconNum(m_levelItems, stages.Count, map, m_itemLevel);
        foreach (var (item, stage) in m_levelItems.Zip(stages))
            item.SetData(stage);

        // With a map of 2000 and a view of 1200, the map can move down by at most 800: a next
        // stage at 1000 gives -600, one at 1500 gives -800, and no next stage gives 0. The inner
        // Max keeps that limit from going negative when the map is shorter than the view, for
        // which Clamp would throw.
        map.AnchoredPosition = new(0, -Math.Clamp((next?.Entrance.posY ?? 0) - c_viewHeight, 0, Math.Max(0, map.Rect.Height - m_scrollViewLevel.Rect.Height)));
        ShowAwards(Data.GetPassedCount(id), stages.Count);
    }

    private void ShowAwards(uint passed, int stages) => m_awards.ShowBoxes(
        G.R(TextDefine.ID_LABEL_QDXYX_REWARD_TITLE, passed, stages, TextConfigMgr.Instance.NumberToChinese((int)m_currSelectChapterID)), passed,
        Data.GetMiniGameAwardListByChapterID(m_currSelectChapterID).ConvertAll(award => CreateBox(award, passed)));

    private static CountBox CreateBox(CSMiniGameProgressAwardCfg award, uint passed)
    {
        var reward = BootyHelper.GetBaseShowData(award.BootyAwardList);
        var box = new CountBox(
            award.StageProgress, reward.Icon, award.BootyAwardList, passed >= award.StageProgress, Data.IsClaimed(award, Data.CurType),
            () => ChannelMiniGameNetMgr.Instance.RecvMiniGameAwardReq(award, Data.CurType));
        // Only a claimable box keeps the tap that sends the claim; on others it is replaced by one
        // that shows the reward.
        return box.CanClaim ? box : box with { Touch = () => EquipItem.SimpleClickBootyFunc(reward) };
    }

    private void OnClickCloseBtn()
    {
        // Closing is refused only while all these conditions hold. A null Channel fails the
        // pattern, so the window then closes.
        if (Data is { ChosenType: 0, Channel: { IsMiniGameGuideOn: 1 } channel } && !Data.CheckIsCurPassMaxStage())
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_QDXYX_STAGE_LIMIT, channel.UnlockMiniStage);
            return;
        }

        Close();
    }
}

/// <summary>A stage on the map. A tap starts it, or shows why it is locked.</summary>
public sealed class ChannelMiniGameMainUIItem : UIEventItem<ChannelMiniGameMainUIItem>
{
    private Image m_imgIcon;
    private ZorText m_textDesc, m_textUnlockDesc;
    private SceneObject m_goLock, m_goPass;
    [Child("plate")] private SceneObject m_goNumber;

    public void SetData(CSMiniGameStageCfg stage)
    {
        // Called with either value because items are reused: one hidden for a stage without an
        // icon can show a later stage.
        Show(!string.IsNullOrEmpty(stage.Entrance.icon));
        if (!Visible)
            return;

        var data = ChannelMiniGameEntryDataMgr.Instance;
        var lockReason = data.GetLockReason(stage);
        transform.AnchoredPosition = new(stage.Entrance.posX, stage.Entrance.posY);
        UICommonCfg.SetSprite(m_imgIcon, stage.Entrance.icon);
        UISpriteHelper.Instance.SetGray(m_imgIcon, lockReason is not null);
        m_textDesc.Text = $"{stage.Stage}";
        // The reason stands on the map only for locked stages with an unlock condition above 0;
        // for other locked ones it appears on a tap.
        m_textUnlockDesc.Text = stage.UnlockCondition > 0 ? lockReason ?? "" : "";
        m_goLock.SetActive(lockReason is not null);
        var isPassed = data.CheckPassStage(stage.ChapterID, stage.Stage);
        m_goPass.SetActive(isPassed);
        m_goNumber.SetActive(!isPassed);
        BindClickEvent(_ =>
        {
            // Asked again at the tap, as the lock may have changed since the item was drawn.
            if (data.GetLockReason(stage) is { } tip)
                UISys.Mgr.ShowTipMsg(tip);
            else
                ChannelMiniGameEntrySys.Instance.EnterCurMiniGameLevel(stage);
        });
    }
}
