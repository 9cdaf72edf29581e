/*
 * Fits the strip to its buttons frame by frame. OnUpdate derives a target width from the visible
 * buttons and the fold flag, then moves the current width towards it. A click on the arrow only
 * flips the flag, and the next update starts the movement.
 */
using Engine;

namespace Q9Game;

/// <summary>The buttons in the corner of the world map, which can be folded away.</summary>
public sealed class JiangHuButtonStrip : UIWindowWidget
{
    private static readonly Type[] s_buttons =
    [
        typeof(JiangHuPageBianShenBtn), typeof(JiangHuPageFireworksBtn), typeof(JiangHuPageCatchThiefBtn), typeof(JiangHuPageEmojiBtn),
    ];

    private const float c_buttonWidth = 100, c_arrowGap = 24;

    /// <summary>Speed at which the buttons fold and unfold, in units of the canvas each second.</summary>
    private const float c_speed = 2600;

    /// <summary>
    /// Static, so a strip that is created later starts folded or unfolded as the player left it.
    /// </summary>
    private static bool s_isFolded;

    private List<MainLevelPageBtnBase> m_listButtons = [];
    private RectTransform m_rectIconScrollView, m_tfBtnContent;
    private Button m_btnSetting, m_btnIconScrollView;
    private SceneObject m_itemIcon;
    private float m_width;

    protected override void BindMemberProperty()
    {
        m_btnSetting.Clicked.Add(static () => GameEvent.Get<IJiangHuUI>().ShowSettingUI());
        m_btnIconScrollView.Clicked.Add(static () => s_isFolded = !s_isFolded);
        m_listButtons = MainLevelPageBtnBase.CreateAll(this, s_buttons, m_tfBtnContent, m_itemIcon);
    }

    protected override void OnUpdate()
    {
        // Starts from one width, to which each visible button adds another: three give 100 + 3 *
        // 100 = 400, while the folded strip keeps 100.
        var fullWidth = c_buttonWidth;
        foreach (var button in m_listButtons)
            fullWidth += button.Visible ? c_buttonWidth : 0;

        var target = s_isFolded ? c_buttonWidth : fullWidth;
        var step = c_speed * Clock.UnscaledDeltaTime;
        m_btnIconScrollView.SceneObject.SetActive(fullWidth > c_buttonWidth);
        if (m_width == target)
            return;

        // A width of 0 means that nothing is laid out yet, so the strip jumps to its target
        // without a movement. Otherwise, a frame of 0.02 s moves it by 52, from 400 to 348 when
        // folding. The last step lands exactly on the target, which the equality test above needs
        // to stop the work.
        m_width = m_width == 0 || MathF.Abs(target - m_width) <= step ? target : m_width + MathF.CopySign(step, target - m_width);
        m_rectIconScrollView.SizeDelta = m_rectIconScrollView.SizeDelta with { X = m_width };
        var arrow = (RectTransform)m_btnIconScrollView.Transform;
        arrow.AnchoredPosition = arrow.AnchoredPosition with { X = m_width + c_arrowGap };
        arrow.LocalScale = new(s_isFolded ? 1 : -1, 1, 1);
    }
}
