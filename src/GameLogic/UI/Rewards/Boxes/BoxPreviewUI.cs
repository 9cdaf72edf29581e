using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>Lists what is in a box that can't be opened now, in a bubble beside it.</summary>
public sealed class BoxPreviewUI : UIWindow
{
    /// <summary>A line that is cut off shows that there are more.</summary>
    private const float c_mostLines = 4.5f;

    private const float c_lineHeight = 92, c_gap = 56, c_edge = 8;

    [Child] private RowList<RewardLine> m_lines;
    private RectTransform m_tfBubble;
    private ZorText m_textHint;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    /// <param name="rewards">Must stay as it is: a kept copy.</param>
    /// <param name="hint">Stands over them.</param>
    public static void Open(CSBootyAwardList rewards, RectTransform box, string hint = "")
    {
        var at = box.LocalToWorld(new Vector3(box.Rect.Center, 0));
        UISys.Mgr.ShowWindowAsync<BoxPreviewUI>(window => window.Init(rewards, at, hint));
    }

    private void Init(CSBootyAwardList rewards, Vector3 box, string hint)
    {
        RewardLine.Fill(m_lines, rewards);
        m_lines.ScrollTo(0);
        m_textHint.Text = hint.Length > 0 ? hint : G.R(TextDefine.ID_DRAW_BOX_HOLDS);
        m_tfBubble.Height = (Math.Min(rewards.AwardItemCnt, c_mostLines) * c_lineHeight) + c_edge - m_lines.transform.SizeDelta.Y;
        Place(box);
    }

    /// <summary>Towards the middle of the screen, and within it.</summary>
    private void Place(Vector3 box)
    {
        m_tfBubble.Position = box with { Z = m_tfBubble.Position.Z };
        var at = m_tfBubble.AnchoredPosition;
        at.Y += (at.Y > 0 ? -1 : 1) * (c_gap + (m_tfBubble.Height / 2));
        var reach = Vector2.Max(Vector2.Zero, ((transform.Size - m_tfBubble.Size) / 2) - new Vector2(c_edge));
        m_tfBubble.AnchoredPosition = Vector2.Clamp(at, -reach, reach);
    }
}
