using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Announces a newly unlocked chapter.</summary>
public sealed class UnlockNewChapterUI : UIWindow
{
    private const uint c_rays = 90;

    /// <summary>Id of the second chapter. That it is unlocked means that the first is complete, which is reported to the channel in Taiwan.</summary>
    private const int c_secondChapter = 102;

    private RectTransform m_tfEffectRoot;
    private Image m_imgChapterIcon;
    private ZorText m_textChapterName, m_textDesc;

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    public void InitUI(int chapterId, int difficultType)
    {
        if (LevelCfgMgr.Instance.GetChapterCfg(chapterId) is not { } chapter)
            return;

        if (BaseConfigInfo.LocalAreaType == LocalAreaType.TW && (chapterId, difficultType) == (c_secondChapter, (int)LevelDifficultType.DifficultNormal))
            DealMessageUtil.Instance.DealMessageFuc("complete_chapter01");

        ChapterPicture.Show(m_imgChapterIcon, chapter);
        m_textChapterName.Text = chapter.Name;
        m_textDesc.Text = chapter.Desc;
    }

    protected override void BindMemberProperty() => CreateUIEffect(c_rays, m_tfEffectRoot, m_tfEffectRoot.SceneObject.GetOrAdd<UIEffectSortingLayer>());

    protected override void OnDestroy()
    {
        GameEvent.Get<ILevelUI>().OnUnlockNewChapterUIClose();
        // A new chapter may have changed the selected stage, which the team shares.
        TeamNetMsgMgr.Instance.TeamChangeSelectLevelReq(SelectChapterDataMgr.Instance.CurSelectLevelId, levelDiffcult: 1);
    }
}
