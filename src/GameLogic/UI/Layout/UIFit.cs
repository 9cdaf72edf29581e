using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Keeps a rectangle clear of what the device covers at the top, and at the bottom if asked to.</summary>
public sealed class UIFit
{
    /// <summary>Phones whose notch is larger than they tell.</summary>
    private static readonly string[] s_wideNotchModels = ["iPhone12,1", "iPhone11,8"];

    /// <summary>The bottom needs that much less than the top.</summary>
    private const float c_bottomPart = 1 / 2.5f;

    private const float c_wideNotch = 30;

    private bool m_reverseFit, m_bottomFit;
    private float m_spacingNum;
    private RectTransform? m_curRect;

    /// <param name="reverseFit">Draws the edges in instead of out.</param>
    /// <param name="spacingNum">More room at the top, on iPhones.</param>
    public void InitUIFit(RectTransform rect, bool reverseFit, float spacingNum, bool bottomFit) =>
        (m_curRect, m_reverseFit, m_spacingNum, m_bottomFit) = (rect, reverseFit, spacingNum, bottomFit);

    public void SetUIFit()
    {
        if (m_curRect.OrNull() is not { } rect) return;
        var covered = Screen.SafeArea.YMin;
        var (top, bottom) = (covered, covered * c_bottomPart);
        if (ZorPlatform.m_isIos)
        {
            if (s_wideNotchModels.Contains(App.DeviceModel)) m_spacingNum = c_wideNotch;
            top += m_spacingNum;
        }
        else if (Screen.Cutouts is [var first, ..])
        {
            (top, bottom) = (first.Height, first.Height * c_bottomPart);
        }

        var side = m_reverseFit ? -1 : 1;
        rect.OffsetMax = new Vector2(rect.OffsetMax.X, side * top);
        if (m_bottomFit) rect.OffsetMin = new Vector2(rect.OffsetMin.X, side * bottom);
    }
}
