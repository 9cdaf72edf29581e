using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>Lists what is in a box that can't be opened now.</summary>
public sealed class BoxPreviewUI : BubbleUI
{
    /// <summary>A line that is cut off shows that there are more.</summary>
    private const float c_mostLines = 4.5f;

    private const float c_lineHeight = 92, c_frame = 8;

    [Child] private RowList<RewardLine> m_lines;
    private ZorText m_textHint;

    /// <param name="rewards">Must stay as it is: a kept copy.</param>
    /// <param name="hint">Stands over them.</param>
    public static void Open(CSBootyAwardList rewards, RectTransform box, string hint = "")
    {
        var at = MiddleOf(box);
        UISys.Mgr.ShowWindowAsync<BoxPreviewUI>(window => window.Init(rewards, at, hint));
    }

    private void Init(CSBootyAwardList rewards, Vector3 box, string hint)
    {
        RewardLine.Fill(m_lines, rewards);
        m_lines.ScrollTo(0);
        m_textHint.Text = hint.Length > 0 ? hint : G.R(TextDefine.ID_DRAW_BOX_HOLDS);
        Bubble.Height = (Math.Min(rewards.AwardItemCnt, c_mostLines) * c_lineHeight) + c_frame - m_lines.transform.SizeDelta.Y;
        PlaceBeside(box);
    }
}
