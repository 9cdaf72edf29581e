/*
 * Waits for the event that grades a step, then shows an effect, a word for the grade and the
 * points, and hides itself through a one-shot timer. A further step within that second replaces
 * the effect and starts the time anew.
 */
using Engine;

namespace Q9Game;

/// <summary>Shows the grade and the points of a step for a second.</summary>
public sealed class EvaluateTipItem : UIWindowWidget
{
    private const float c_seconds = 1, c_fadeSeconds = 0.5f;

    /// <summary>Effect of the lowest grade, after whose id come those of the others, and the number of grades.</summary>
    private const uint c_firstEffect = 2008, c_grades = 4;

    private ZorText m_textEvalute, m_textAddNum;
    private RectTransform m_tfEffRoot;
    private UIEffectGo? m_effect;
    private GameTimer? m_showGameTimer;

    protected override void RegisterEvent() => AddUIEvent<uint, uint>(IFruitsFeastUI_Event.FruitsShowEvaluate, ShowTip);

    /// <summary>
    /// Stops a pending timer, whose callback would otherwise act on a destroyed widget.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_showGameTimer);

    private void ShowTip(uint score, uint showType)
    {
        if (FruitsFeastDataMgr.Instance.GetXianGuoScoreConfigEntryByType(showType) is null)
            return;

        // A timer left from the previous step would hide the new tip too early.
        GameTimerMgr.Instance.DestroyTimer(ref m_showGameTimer);
        Show(true);
        // Types 1 to 4 become grades 0 to 3, which are added to the first effect and the first
        // text: type 3 gives effect 2010 and the third word. Another type that has a configuration
        // row uses the first effect and no word, but still shows its points.
        var isKnown = showType is >= 1 and <= c_grades;
        var grade = isKnown ? showType - 1 : 0;
        DestroyUIEffect(m_effect);
        m_effect = CreateUIEffect(c_firstEffect + grade, m_tfEffRoot, m_tfEffRoot.SceneObject.Get<UIEffectSortingLayer>());
        m_textEvalute.Text = isKnown ? G.R(TextDefine.ID_LABEL_FEAST_GOOD + (int)grade) : "";
        var lowerEdge = UICommonCfg.ParseColor(grade == 0 ? "cee5ff" : "fff78c");
        DUIUitl.SetGradientColor((RectTransform)m_textEvalute.Transform, splitTextGradient: false, Color.White, lowerEdge, Color.White, Color.White, 0, 0);
        m_textAddNum.Text = $"+{score}";
        // Starts out transparent, so that the tween has something to fade in.
        m_textAddNum.Color = m_textAddNum.Color with { A = 0 };
        Tweens.Alpha(m_textAddNum, 1, c_fadeSeconds);
        m_showGameTimer = GameTimerMgr.Instance.CreateOnceTimer(nameof(EvaluateTipItem), c_seconds, () => Show(false));
    }
}
