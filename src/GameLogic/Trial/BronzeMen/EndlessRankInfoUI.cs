/*
 * Turns a ranking event from the server into a short banner. Init picks the text and shows either
 * the passed player's head or the plain picture. A timer made in OnCreate closes the window, and
 * OnDestroy removes that timer if the window goes earlier.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Banner for two seconds when the player passes another one in the ranking, becomes the first or completes a stage.</summary>
public sealed class EndlessRankInfoUI : UIWindow
{
    /// <summary>Events, as the server numbers them.</summary>
    private const uint c_passed = 1, c_first = 2, c_stage = 3;

    [Child] private PlayerHeadItem m_head;
    private SceneObject m_goNormal;
    private ZorText m_textNormal;
    private GameTimer? m_timer;

    public override bool IsBanner => true;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NoneType;

    public void Init(CSNotifyXyRankChangeEvent change)
    {
        // OverRole is read only for this event, both here and in the text below.
        var passes = change.EventType == c_passed;
        m_head.Show(passes);
        m_goNormal.SetActive(!passes);
        if (passes)
            m_head.SetValue(change.OverRole, showLevel: false);

        // The stage text takes its wave from EndlessDataMgr, not from the event. An unknown event
        // type keeps the text that is already there.
        m_textNormal.Text = change.EventType switch
        {
            c_passed => G.R(TextDefine.ID_LABEL_XY_OVER_NOTITY_TEXT, change.OverRole.RoleName),
            c_first => G.R(TextDefine.ID_LABEL_XY_TOP_ONE_NOTITY_TEXT),
            c_stage => G.R(TextDefine.ID_LABEL_XY_PASS_NOTIFY_TEXT, EndlessDataMgr.Instance.CurrentWave),
            _ => m_textNormal.Text,
        };
    }

    /// <summary>
    /// Runs on unscaled time, so the game's speed doesn't change the two seconds.
    /// </summary>
    protected override void OnCreate() => m_timer = GameTimerMgr.Instance.CreateUnscaleOnceTimer(nameof(EndlessRankInfoUI), 2, Close);

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_timer);
}
