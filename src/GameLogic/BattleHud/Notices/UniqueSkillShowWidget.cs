/*
 * Plays the queued skill banners one at a time, as a cycle of callbacks: PlayNext flies a banner
 * in from the right, Stay waits, and FlyOut sends it to the left and ends in PlayNext again.
 * m_isPlaying holds from the first banner until PlayNext finds the queue empty and hides the
 * widget. m_flight and m_timer hold the pending step, and all steps run in real time.
 */
using System.Numerics;
using Engine;
using ResDef;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Banner with the name of an ultimate skill, which flies past when the hero uses it. The next one speeds it up.</summary>
public sealed class UniqueSkillShowWidget : UIWindowWidget
{
    private static readonly Vector3 s_right = new(2000, 0, 0), s_left = new(-2000, 0, 0);

    private readonly Queue<SkillBaseConfg> m_queue = new();
    private Image m_imgQualityBg, m_imgSkillIcon, m_imgFrame;
    private ZorText m_textHeadText, m_textOther;
    /// <summary>Seconds, not speeds: of the flight in or out, of the flight out when the next banner waits, and of the stay in between.</summary>
    private float m_originalSpeed, m_accelerateSpeed, m_stayTime;
    private Tween m_flight;
    private GameTimer? m_timer;
    private bool m_isPlaying;

    public void AddSkillId(uint skillId)
    {
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is not { } config)
            return;

        m_queue.Enqueue(config);
        // The skill is already queued here, so both branches lead to it. A banner on the screen is
        // sent off at once, even if it is still flying in.
        if (m_isPlaying)
            FlyOut(m_accelerateSpeed);
        else
            PlayNext();
    }

    public void DestoryAllEffect()
    {
        // Stops the pending step but leaves the queue and m_isPlaying alone, so the cycle goes on
        // only if the caller starts a new step, as FlyOut does.
        m_flight.Cancel();
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
    }

    protected override void RegisterEvent() => AddUIEvent<uint>(IBattleLogic_Event.AddQueueJueJiSkillId, AddSkillId);

    protected override void OnCreate()
    {
        var param = ParamConfigMgr.Instance;
        m_originalSpeed = param.GetFloatParam(FuncIdDef.JueJiOriginalSpeed);
        m_accelerateSpeed = param.GetFloatParam(FuncIdDef.JueJiAccelerateSpeed);
        m_stayTime = param.GetFloatParam(FuncIdDef.JueJiStayInScreenTime);
    }

    protected override void OnDestroy() => DestoryAllEffect();

    private void PlayNext()
    {
        m_isPlaying = m_queue.TryDequeue(out var skill);
        Show(m_isPlaying);
        if (skill is null)
            return;

        var art = WuXueConfigMgr.Instance.GetWuXueBaseConfigBySkillId((int)skill.SkillID);
        var title = art?.Name ?? skill.SkillName;
        var quality = (int)(art?.Quality ?? 0);
        UICommonCfg.SetSprite(m_imgQualityBg, BattleUIHelper.GetJueJiShowBg(quality));
        UICommonCfg.SetSprite(m_imgFrame, BattleUIHelper.GetJueJiShowFrame(quality));
        UICommonCfg.SetSprite(m_imgSkillIcon, skill.SkillIcon);
        // The first character has a label of its own: "ABCD" becomes "A" and "BCD". Math.Min keeps
        // the ranges valid for an empty title, which leaves both labels empty.
        m_textHeadText.Text = title[..Math.Min(1, title.Length)];
        m_textOther.Text = title[Math.Min(1, title.Length)..];
        transform.LocalPosition = s_right;
        m_flight = Tweens.MoveLocal(transform, Vector3.Zero, m_originalSpeed).Eased(Ease.OutElastic).Unscaled().Then(Stay);
    }

    private void Stay() => m_timer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("StayInPanel", m_stayTime, () => FlyOut(m_originalSpeed));

    private void FlyOut(float seconds)
    {
        // Without this, a flight in or a stay that was cut short could still call its next step
        // and start a second flight out.
        DestoryAllEffect();
        m_flight = Tweens.MoveLocal(transform, s_left, seconds).Eased(Ease.InExpo).Unscaled().Then(PlayNext);
    }
}
