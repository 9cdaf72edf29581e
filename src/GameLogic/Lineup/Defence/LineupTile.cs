using Engine;

namespace Q9Game;

/// <summary>A unit's portrait in its frame, with a caption and marks; or an empty slot.</summary>
public sealed class LineupTile : UIEventItem<LineupTile>
{
    /// <summary>Sizes of the icon. A player's own portrait is round: drawn larger, it fills the frame as the others do.</summary>
    private const float c_iconSize = 88, c_portraitSize = 132;

    /// <summary>Opacity of the icon of a locked unit.</summary>
    private const float c_lockedAlpha = 0.45f;

    private Image m_imgFrame, m_imgIcon, m_imgLine;
    private ZorText m_textCaption;
    private SceneObject m_goAdd, m_goLock, m_goSelect, m_goTick, m_goGuard, m_goRed;
    private Button m_btnInfo;
    private Action? m_showInfo;

    /// <param name="portrait">Without an icon the tile is an empty slot.</param>
    public void ShowPortrait(LineupWave portrait, string caption, bool isLocked = false)
    {
        UICommonCfg.SetSprite(m_imgFrame, portrait.Frame);
        UICommonCfg.SetSprite(m_imgIcon, portrait.Icon);
        m_imgIcon.Rect.SizeDelta = new(portrait.Frame == LineupWave.LordFrame ? c_portraitSize : c_iconSize);
        m_imgIcon.SceneObject.SetActive(portrait.Icon.Length > 0);
        m_imgIcon.Color = Color.White with { A = isLocked ? c_lockedAlpha : 1 };
        m_goAdd.SetActive(portrait.Icon.Length == 0 && !isLocked);
        m_goLock.SetActive(isLocked);
        m_textCaption.Text = caption;
    }

    /// <summary>Shows a button for details, for tiles whose tap does something else.</summary>
    public void BindInfo(Action showInfo)
    {
        m_showInfo = showInfo;
        m_btnInfo.SceneObject.SetActive(true);
    }

    /// <param name="isOnGuard">Whether the unit defends the player now. A shield says so.</param>
    public void SetMarks(bool isSelected = false, bool isTicked = false, bool isOnGuard = false, bool isRed = false)
    {
        m_goSelect.SetActive(isSelected);
        m_goTick.SetActive(isTicked);
        m_goGuard.SetActive(isOnGuard);
        m_goRed.SetActive(isRed);
    }

    /// <summary>Shows the line that connects this tile with the one before.</summary>
    public void ShowLine(bool isPassed)
    {
        m_imgLine.SceneObject.SetActive(true);
        UICommonCfg.SetSprite(m_imgLine, isPassed ? "bar_gold" : "bar");
    }

    protected override void BindMemberProperty() => m_btnInfo.Clicked.Add(() => m_showInfo?.Invoke());
}
