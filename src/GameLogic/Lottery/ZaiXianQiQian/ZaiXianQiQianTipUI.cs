/*
 * Plays the reveal of a drawn stick as two coroutines: OnInit starts Shake, which hands over to
 * Read, and Read shows the omen and closes the window after a while. A touch during the shaking
 * skips to a shorter Read, and a touch on the visible omen closes at once. OnDestroy brings back
 * the middle node that OnInit hid and passes on the reward, so both happen however the window was
 * closed.
 */
using System.Collections;
using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>The cup is shaken until a stick rises from it and tells its omen. A touch cuts it short.</summary>
public sealed class ZaiXianQiQianTipUI : UIWindow
{
    /// <summary>
    /// Seconds, except c_stickUp, which is the height of the risen stick. Untouched, the show takes
    /// 2.2 + 0.63 + 2 = 4.83 seconds.
    /// </summary>
    private const float c_shakeTime = 2.2f, c_riseTime = 0.63f, c_readTime = 2, c_shortReadTime = 1, c_stickUp = 210;

    private RectTransform m_tfCup, m_tfSticks, m_tfStick;
    private SceneObject m_goOmen;
    private ZorText m_textInfo;
    private Button m_btnEffectClose;
    private GameCoroutine? m_show;
    private CSBootyAwardList? m_won;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    /// <param name="reply">A kept copy.</param>
    public void OnInit(CSPrayRes reply)
    {
        (m_won, m_textInfo.Text) = (reply.BootyList, ZaiXianQiQianDataMgr.GetPrayLevelAwardDescriptive(reply.PrayLevel));
        GameEvent.Get<IZaiXianQiQianUI>().IsShowZaiXianQiQianUIMiddleNode(false);
        m_show = StartCoroutine(nameof(Shake), Shake());
    }

    /// <summary>
    /// Takes the same path as a touch, so the first call during the shaking only skips to the omen.
    /// </summary>
    public override void Dismiss() => m_btnEffectClose.Clicked.Raise();

    protected override void BindMemberProperty() => m_btnEffectClose.Clicked.Add(() =>
    {
        if (m_show is null || m_goOmen.ActiveSelf)
        {
            Close();
            return;
        }

        // Without this, Shake would run on and start a second Read.
        StopCoroutine(m_show);
        m_show = StartCoroutine(nameof(Read), Read(c_shortReadTime));
    });

    protected override void OnDestroy()
    {
        GameEvent.Get<IZaiXianQiQianUI>().IsShowZaiXianQiQianUIMiddleNode(true);
        if (m_won is not null) HoldRewards(m_won);
    }

    private IEnumerator Shake()
    {
        Tweens.Value(m_tfCup, 0, c_shakeTime, c_shakeTime, time =>
        {
            // Grows from 0 to 1 at 1.1 seconds and falls back to 0 at 2.2, so cup and sticks start
            // and end at rest.
            var force = MathF.Sin(MathF.PI * time / c_shakeTime);
            m_tfCup.LocalEuler = new Vector3(0, 0, MathF.Sin(time * 17) * 16 * force);
            m_tfSticks.AnchoredPosition = new Vector2(0, MathF.Abs(MathF.Sin(time * 23)) * 30 * force);
        });
        yield return Wait.Seconds(c_shakeTime);
        Tweens.MoveAnchored(m_tfStick, new(0, c_stickUp), c_riseTime).Eased(Ease.OutBack);
        yield return Wait.Seconds(c_riseTime);
        m_show = StartCoroutine(nameof(Read), Read(c_readTime));
    }

    private IEnumerator Read(float seconds)
    {
        // After a touch the cup may still be swinging, and its tween would overwrite the pose set
        // next.
        Tweens.CancelAll(m_tfCup.SceneObject);
        (m_tfCup.LocalEuler, m_tfStick.AnchoredPosition) = (default, new(0, c_stickUp));
        m_goOmen.SetActive(true);
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundLevelUp2);
        yield return Wait.Seconds(seconds);
        Close();
    }
}
