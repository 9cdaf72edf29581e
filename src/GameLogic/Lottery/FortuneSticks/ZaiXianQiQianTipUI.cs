using System.Collections;
using Engine;
using net;

namespace Q9Game;

/// <summary>Plays the animation of the drawn stick, shows its omen and then the rewards. A tap switches to a shorter animation.</summary>
public sealed class ZaiXianQiQianTipUI : UIWindow
{
    /// <summary>States of the effect's animator: the whole draw, and the short one after a tap.</summary>
    private const string c_drawClip = "ui_chouqian", c_skipClip = "ui_tiaoguo";

    /// <summary>Seconds until the omen appears, and for which it is shown: usually, and after a tap.</summary>
    private const float c_shakeTime = 2.833f, c_readTime = 2, c_shortReadTime = 1;

    private Transform m_tfEffRoot;
    private SceneObject m_goOmen;
    private ZorText m_textInfo;
    private Button m_btnEffectClose;
    private GameCoroutine? m_show;
    private UIEffectGo? m_effect;

    /// <summary>Effect to play after a tap; null once the player has tapped.</summary>
    private uint? m_shortEffect;

    /// <summary>Rewards that aren't shown yet.</summary>
    private CSBootyAwardList? m_won;

    private static ZaiXianQiQianDataMgr Data => ZaiXianQiQianDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public override void Dismiss() => SkipOrClose();

    /// <param name="reply">Not the received message itself but a copy, as messages are reused.</param>
    public void OnInit(CSPrayRes reply)
    {
        m_won = reply.BootyList;
        m_textInfo.Text = ZaiXianQiQianDataMgr.GetPrayLevelAwardDescriptive(reply.PrayLevel);
        GameEvent.Get<IZaiXianQiQianUI>().IsShowZaiXianQiQianUIMiddleNode(false);
        var prize = Data.Levels.Where(level => level.PrayLevel == reply.PrayLevel).SelectMany(Data.PrizesOf)
            .FirstOrDefault(prize => prize.PrayID == reply.PrayID);
        m_shortEffect = prize?.SettlementEffectID;
        PlayEffect((uint)(prize?.EffectID ?? 0), c_drawClip, c_shakeTime, c_readTime);
    }

    protected override void BindMemberProperty() => m_btnEffectClose.Clicked.Add(SkipOrClose);

    protected override void OnDestroy()
    {
        GameEvent.Get<IZaiXianQiQianUI>().IsShowZaiXianQiQianUIMiddleNode(true);
        UISys.Mgr.ShowNext(() => ShowWonRewards());
    }

    private void SkipOrClose()
    {
        if (m_won is null)
        {
            Close();
            return;
        }

        if (m_show is not null)
            StopCoroutine(m_show);

        if (m_shortEffect is { } effect)
            PlayEffect(effect, c_skipClip, shakeTime: 0, c_shortReadTime);
        else
            ShowWonRewards();

        m_shortEffect = null;
    }

    /// <summary>Plays an effect and the omen. If the effect doesn't exist, shows the rewards at once, and closes this window with them.</summary>
    private void PlayEffect(uint effectId, string state, float shakeTime, float readTime)
    {
        DestroyUIEffect(m_effect);
        m_goOmen.SetActive(false);
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectId) is not { } config)
        {
            ShowWonRewards(Close);
            return;
        }

        m_effect = CreateUIEffect(config.EffectPath, m_tfEffRoot,
            onCreateSuccess: made => made.Transform.Find("move")?.SceneObject.Get<Animator>()?.Play(state));
        m_show = StartCoroutine(nameof(ShowOmen), ShowOmen(shakeTime, readTime));
    }

    private IEnumerator ShowOmen(float shakeTime, float readTime)
    {
        yield return Wait.Seconds(shakeTime);
        m_goOmen.SetActive(true);
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundLevelUp2);
        yield return Wait.Seconds(readTime);
        ShowWonRewards();
    }

    private void ShowWonRewards(Action? onClose = null)
    {
        if (m_won is not { } won)
            return;

        m_won = null;
        UISys.Mgr.ShowWindowAsync<GetRewardUI>(window =>
        {
            window.Init(won);
            window.SetCloseActionCall(onClose);
        });
    }
}
