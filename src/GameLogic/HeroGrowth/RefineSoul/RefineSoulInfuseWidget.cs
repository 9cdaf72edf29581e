/*
 * Draws the practice page and sends practice requests. RefreshUI rebuilds labels, dots, bar and
 * state nodes from the present RefineSoulData. PlayPractice runs on OnPracticed, once the server
 * has answered a request, and only animates: it changes no figures. m_effects holds at most one
 * effect per id, so that playing an effect again replaces the former one.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Practice page: the five states around the hero, his experience, and the bonuses of the next level.</summary>
public sealed class RefineSoulInfuseWidget : GrowthPage
{
    private const int c_states = 5, c_batchSize = 10;
    private const uint c_sceneEffect = 10, c_bodyEffect = 11, c_barEffect = 12, c_flyEffect = 13;
    private const float c_flightDelay = 0.5f, c_flightTime = 0.5f;

    /// <summary>Radius of the arc on which the states stand, and the angle between two of them in radians.</summary>
    private const float c_arcRadius = 290, c_stateAngle = 0.72f;

    private readonly List<RefineSoulLZItem> m_nodes = [];
    private readonly Dictionary<uint, UIEffectGo?> m_effects = [];
    [Child] private AttrChangeList m_attrs;
    [Child("m_sliderExp/text")] private ZorText m_textSliderExp;
    private Slider m_sliderExp;
    private RectTransform m_tfLiantiRoot, m_tfBodyEffect, m_tfFlyEffect, m_tfBarEffect;
    private SceneObject m_itemLLZ, m_goXiuLian, m_goOneRed, m_goTenRed, m_goPillRed;
    private Button m_btnInfoTip, m_btnInfuse, m_btnInfuseX10, m_btnInjuery, m_btnToDuJie;
    private ZorText m_textRealm, m_textUse;

    protected override int[] Events => [IRefineSoulUI_Event.UpdateRefineSoulData];

    /// <summary>
    /// Read anew at each use, because a notice from the server replaces the whole record instead of
    /// changing it.
    /// </summary>
    private static RefineSoulData Data => RefineSoulDataMgr.Instance.RefineSoulData;

    protected override void BindMemberProperty()
    {
        m_btnInfoTip.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_HUNT_Tip));
        m_btnInfuse.Clicked.Add(static () => RefineSoulNetMgr.Instance.SendJingJiePracticeReq(1));
        m_btnInfuseX10.AddSingleClick(static () => RefineSoulNetMgr.Instance.SendJingJiePracticeReq(c_batchSize));
        m_btnToDuJie.Clicked.Add(static () => GameEvent.Get<IRefineSoulUI>().ShowDuJieUI());
        m_btnInjuery.Clicked.Add(static () =>
        {
            // Without a pill in the bag the dialog would list only rows with an amount of 0, so a
            // tip appears instead.
            if (RefineSoulDataMgr.Instance.CheckCanUseDanYaoByFast())
                UISys.Mgr.ShowWindowAsync<RefineSoulUseDanyaoUI>();
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_REFINE_NO_PILLS);
        });
        AdjustIconNum(m_nodes, c_states, m_tfLiantiRoot, m_itemLLZ);
        foreach (var (i, node) in m_nodes.Index())
        {
            // The middle node, index 2, gets angle 0 and stands at (0, 290). The others are offset
            // by -2 to 2 steps: index 0 has -1.44 radians, which gives about (-288, 38), and index
            // 4 mirrors it at (288, 38).
            var (x, y) = MathF.SinCos((i - (c_states / 2)) * c_stateAngle);
            node.transform.AnchoredPosition = new Vector2(x, y) * c_arcRadius;
        }

        PlayEffect(c_sceneEffect, m_tfBodyEffect);
    }

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent(IRefineSoulUI_Event.OnPracticed, PlayPractice);
    }

    protected override void RefreshUI()
    {
        // Without rows for the level and its realm the page stays as it is. A null next is
        // accepted, since it means the highest level.
        if (Data is not { ExpCfg: { } cfg, ThroughCfg: { } through, NextCfg: var next } data)
            return;

        m_textRealm.Text = G.R(TextDefine.ID_LABEL_REALM, cfg.Name, cfg.StageName);
        // When a break-through is due, practice is impossible, so the text names the experience
        // lost by a failure instead of the price. Otherwise the price turns red if the currency
        // doesn't cover a single practice.
        m_textUse.Text = data.IsThroughDue
            ? $"{G.R(TextDefine.ID_LABEL_REALM_FULL)}\n{G.R(TextDefine.ID_LABEL_REALM_FAILURE_COSTS, through.TupoFailSubExp)}"
            : G.R(TextDefine.ID_LABEL_REALM_CULTIVATION, data.XiuWei < cfg.UpCost ? "#FF0000" : "#258952", data.XiuWei, cfg.UpCost);
        m_goXiuLian.SetActive(!data.IsThroughDue);
        m_btnToDuJie.SceneObject.SetActive(data.IsThroughDue);
        // Each dot checks its own number of practices: with a cost of 100 and 500 in currency, the
        // single one is marked, the tenfold one isn't.
        m_goOneRed.SetActive(data.CanPractice(1));
        m_goTenRed.SetActive(data.CanPractice(c_batchSize));
        m_goPillRed.SetActive(RefineSoulDataMgr.Instance.CheckCanUseDanYaoByFast());
        m_attrs.ShowAttrs(cfg.Attr, next?.Attr, hasPlus: true);
        // The highest level has no goal, so its bar is full. Otherwise 150 of 200 gives 0.75, and
        // the lower limit of 1 prevents a division by zero.
        m_sliderExp.Value = next is null ? 1 : (float)data.Exp / Math.Max(1, cfg.UpNeed);
        m_textSliderExp.Text = next is null ? G.R(TextDefine.ID_LABEL_REALM_HIGHEST) : G.R(TextDefine.ID_LABEL_REALM_PROGRESS, data.Exp, cfg.UpNeed);
        // States count from 1 and nodes from 0, so node 0 shows state 1. SetCfg hides a node whose
        // state has no row.
        foreach (var (i, node) in m_nodes.Index())
            node.SetCfg(JingJieConfigMgr.Instance.GetStateConfigById(data.JingJieID, (uint)i + 1), data.StateId);
    }

    /// <summary>Plays a light that flies from the present state to the experience bar.</summary>
    private void PlayPractice()
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundSoulStart);
        // StateId is 0 until the first data arrive. The index is then -1, which yields null, and
        // nothing but the sound is played.
        if (m_nodes.ElementAtOrDefault((int)Data.StateId - 1) is not { } node)
            return;

        node.PlayExpEffect();
        // An earlier flight may still be under way, and its tween mustn't go on moving the node
        // that is now set back to the start.
        Tweens.CancelAll(m_tfFlyEffect.SceneObject);
        m_tfFlyEffect.Position = node.transform.Position;
        PlayEffect(c_flyEffect, m_tfFlyEffect);
        // The light waits 0.5 s at the state and flies for 0.5 s, so the effects at the bar and
        // the body begin about a second after the answer.
        Tweens.MoveWorld(m_tfFlyEffect, m_tfBarEffect.Position, c_flightTime).After(c_flightDelay).Then(() =>
        {
            // The entry goes together with the effect; otherwise the next PlayEffect would destroy
            // the same light again.
            if (m_effects.Remove(c_flyEffect, out var light))
                DestroyUIEffect(light);

            PlayEffect(c_barEffect, m_tfBarEffect);
            PlayEffect(c_bodyEffect, m_tfBodyEffect);
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundSoulEnd);
        });
    }

    private void PlayEffect(uint effectId, Transform at)
    {
        // The former effect must go before its entry is overwritten, as nothing else here refers
        // to it.
        DestroyUIEffect(m_effects.GetValueOrDefault(effectId));
        m_effects[effectId] = CreateUIEffect(effectId, at, at.Get<UIEffectSortingLayer>());
    }
}

/// <summary>One of the five states. The present one is highlighted; it and the next one show their names.</summary>
public sealed class RefineSoulLZItem : UIWindowWidget
{
    private const uint c_pulseEffect = 14, c_firstIdleEffect = 15;

    /// <summary>Colour of the next state's text.</summary>
    private static readonly Color s_gray = UICommonCfg.ParseColor("7d7d7d");

    /// <summary>Text colours of the present state.</summary>
    private static readonly string[] s_colors = ["b2ebb7", "a5c1f6", "e48aff", "f6dba5", "f6a5a9"];

    private Image m_imgIcon;
    private ZorText m_textName;
    private SceneObject m_goWords;
    private RectTransform m_tfEffectNode;
    private UIEffectGo? m_idle, m_pulse;

    public void SetCfg(JingJieStateConfig? cfg, uint present)
    {
        Show(cfg is not null);
        if (cfg is null)
            return;

        var isPresent = cfg.StatusID == present;
        UICommonCfg.SetSprite(m_imgIcon, $"jj_icon_{cfg.StatusID}");
        UISpriteHelper.Instance.SetGray(m_imgIcon, !isPresent);
        // In state 2 the names of 2 and 3 are visible; in state 5 only its own.
        m_goWords.SetActive(isPresent || cfg.StatusID == present + 1);
        m_textName.Text = $"{cfg.Name}\n{G.R(TextDefine.ID_LABEL_REALM_EXPERIENCE, cfg.Exp)}";
        // StatusID 1 to 5 picks index 0 to 4.
        m_textName.Color = isPresent ? UICommonCfg.ParseColor(s_colors[cfg.StatusID - 1]) : s_gray;
        // Created when the state first becomes the present one, then only switched on and off. The
        // ids run from 15 for state 1 to 19 for state 5. Keeping the effect relies on the node
        // showing the same StatusID at each call, as the page does.
        if (isPresent)
            m_idle ??= CreateEffect(c_firstIdleEffect + cfg.StatusID - 1u);

        m_idle?.SetActive(isPresent);
    }

    public void PlayExpEffect()
    {
        DestroyUIEffect(m_pulse);
        m_pulse = CreateEffect(c_pulseEffect);
    }

    private UIEffectGo? CreateEffect(uint effectId) => CreateUIEffect(effectId, m_tfEffectNode, m_tfEffectNode.Get<UIEffectSortingLayer>());
}
