using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>Lists the contents of a box that can't be opened now.</summary>
public sealed class BoxPreviewUI : BubbleUI
{
    /// <summary>Most lines visible at once. The half line shows that the list can be scrolled.</summary>
    private const float c_maxLines = 4.5f;

    private const float c_lineHeight = 92, c_frame = 8;

    [Child] private RowList<RewardLine> m_lines;
    private ZorText m_textHint;

    /// <param name="rewards">Must not change while the window is open: pass a copy.</param>
    /// <param name="hint">Text above the list.</param>
    public static void Open(CSBootyAwardList rewards, RectTransform box, string hint = "")
    {
        var at = GetWorldCenter(box);
        UISys.Mgr.ShowWindowAsync<BoxPreviewUI>(window => window.Init(rewards, at, hint));
    }

    private void Init(CSBootyAwardList rewards, Vector3 box, string hint)
    {
        RewardLine.Fill(m_lines, rewards);
        m_lines.ScrollTo(0);
        m_textHint.Text = hint.Length > 0 ? hint : G.R(TextDefine.ID_DRAW_BOX_HOLDS);
        Bubble.Height = (Math.Min(rewards.AwardItemCnt, c_maxLines) * c_lineHeight) + c_frame - m_lines.transform.SizeDelta.Y;
        PlaceBeside(box);
    }
}
