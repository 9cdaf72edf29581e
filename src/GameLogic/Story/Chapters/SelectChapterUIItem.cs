using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Card of a chapter: picture, description, and a lock until the player has unlocked it.</summary>
public sealed class SelectChapterUIItem : UIWindowWidget
{
    /// <summary>Scale of a card from which its texts are visible.</summary>
    private const float c_noTextScale = 0.7f;

    /// <summary>Height of the picture on the card in the middle, and on those at the sides, whose texts are hidden.</summary>
    private const float c_pictureY = -24, c_smallCardsPictureY = -140;

    private Transform m_tfCard;
    private Image m_imgIcon;
    private SceneObject m_imgLock, m_comingSoonNode, m_goChapter;
    private CanvasGroup m_words;
    private ZorText m_textSumStage, m_textChapterDesc, m_textChapterOrder, m_textChapterName, m_textTiaozhan;

    /// <summary>Whether a chapter is locked. Those of the underworld trial are unlocked one by one, those of the story in their order.</summary>
    public static bool IsLocked(ChapterConfig cfg) => cfg.ChapterType == (int)ChapterType.CHAPTER_TYPE_TEAM_BOSS
        ? DataCenterSys.Instance.m_curPlayerData?.LevelData.GetChapterIsUnlock(cfg.ChapterID) != true
        : ActorHelper.GetCurUnlockChapterID(cfg.Difficult, cfg.ChapterType) < cfg.ChapterID;

    public void UpdateUI(ChapterConfig cfg)
    {
        ShowContent(isChapter: true);
        var isLocked = IsLocked(cfg);
        ChapterPicture.Show(m_imgIcon, cfg);
        UISpriteHelper.Instance.SetGray(m_imgIcon, isLocked);
        m_imgLock.SetActive(isLocked);
        m_textSumStage.Text = G.R(TextDefine.ID_LABEL_SUM_STAGE_NUM, cfg.StageCount);
        m_textChapterDesc.Text = cfg.Desc;
        m_textChapterOrder.Text = cfg.ChapterNum >= 1 ? $"{cfg.ChapterNum}." : "";
        m_textChapterName.Text = cfg.Name;
    }

    /// <summary>Makes this the "coming soon" card, which follows the last chapter.</summary>
    public void UpdateForComingSoon()
    {
        ShowContent(isChapter: false);
        m_textTiaozhan.Text = G.R(TextDefine.ID_TITLE_COMING_SOON);
    }

    /// <summary>Scales the card; its texts fade out as they get too small to read.</summary>
    public void SetCardScale(float scale)
    {
        m_tfCard.LocalScale = new Vector3(scale);
        m_words.Alpha = Math.Clamp((scale - c_noTextScale) / (1 - c_noTextScale), 0, 1);
        // The cards at the sides have half the size.
        m_imgIcon.Rect.AnchoredPosition = new(0, float.Lerp(c_smallCardsPictureY, c_pictureY, Math.Clamp(scale * 2 - 1, 0, 1)));
    }

    private void ShowContent(bool isChapter)
    {
        m_goChapter.SetActive(isChapter);
        m_comingSoonNode.SetActive(!isChapter);
    }
}
