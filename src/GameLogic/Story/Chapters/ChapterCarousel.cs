using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// Carousel of chapter cards with a "coming soon" card at the end; the centered card is the selected one.
/// Bound to a <c>ChapterCarousel</c> node of the template.
/// </summary>
public sealed class ChapterCarousel : UIWindowWidget
{
    /// <summary>Drag distance that turns to the next card.</summary>
    private const float c_turnThreshold = 30;
    private const float c_sideScale = 0.5f;

    private readonly List<SelectChapterUIItem> m_listChapterItem = [];
    private readonly UICenterOnChild m_centerOnChild = new();
    private readonly UIScrollScale m_scrollScale = new();
    private ScrollView m_scrollChapter;
    private Transform m_tfContent;
    private RectTransform m_itemChapter;
    private Button m_btnLeft, m_btnRight;
    [Child("m_btnLeft/m_goRedDot")] private SceneObject m_goLeftRedDot;
    [Child("m_btnRight/m_goRedDot")] private SceneObject m_goRightRedDot;

    /// <summary>Whether the next turn is silent, as after a click on an arrow button. Turns by dragging make a sound.</summary>
    private bool m_onClick;

    /// <summary>Called with the index of the card that has become centered.</summary>
    public Action<int>? Turned { get; set; }

    public bool CanDrag { set => m_scrollChapter.Enabled = value; }

    public int Index { get; private set; }

    public void ShowChapters(List<ChapterConfig> chapters, int index, bool withSound = false)
    {
        AdjustIconNum(m_listChapterItem, chapters.Count + 1, m_tfContent, m_itemChapter.SceneObject);
        for (var i = 0; i < chapters.Count; i++)
            m_listChapterItem[i].UpdateUI(chapters[i]);

        m_listChapterItem[^1].UpdateForComingSoon();
        CenterCard(index, withSound);
    }

    /// <summary>Centers a card at once.</summary>
    public void CenterCard(int index, bool withSound = false)
    {
        m_onClick = !withSound;
        m_centerOnChild.CenterOnChild(index, isImmediately: true);
    }

    /// <summary>Shows red dots on the arrow buttons.</summary>
    public void ShowRedDots(bool isLeft, bool isRight)
    {
        m_goLeftRedDot.SetActive(isLeft);
        m_goRightRedDot.SetActive(isRight);
    }

    protected override void BindMemberProperty()
    {
        m_btnLeft.Clicked.Add(() => CenterCard(Index - 1));
        m_btnRight.Clicked.Add(() => CenterCard(Index + 1));
        m_centerOnChild.Init(m_scrollChapter, c_turnThreshold);
        m_centerOnChild.SetCallback(CenterOnChild);
        m_scrollScale.Init(m_scrollChapter, 1, c_sideScale, m_itemChapter.SizeDelta.X);
        m_scrollScale.SetCallback((card, scale) => m_listChapterItem.Find(item => item.transform == card)?.SetCardScale(scale));
    }

    protected override void OnUpdate()
    {
        m_centerOnChild.Update();
        m_scrollScale.Update();
    }

    private void CenterOnChild(int index)
    {
        Index = index;
        m_btnLeft.SceneObject.SetActive(index > 0);
        m_btnRight.SceneObject.SetActive(index < m_listChapterItem.Count - 1);
        if (!m_onClick)
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundSlideChapter);

        m_onClick = false;
        Turned?.Invoke(index);
    }
}
