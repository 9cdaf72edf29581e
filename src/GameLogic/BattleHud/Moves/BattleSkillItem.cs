using BattleCore;
using Engine;
using SkillBaseConfg = ResDef.SkillBaseConfg;

namespace Q9Game;

/// <summary>Button for one of the hero's two ultimate skills, with its cost and cooldown.</summary>
public sealed class BattleSkillItem : UIEventItem<BattleSkillItem>
{
    /// <summary>Effects of fire behind and in front of the icon of a skill that is ready.</summary>
    private const uint c_backFire = 65, c_frontFire = 66;

    /// <summary>Size of the letter after the seconds, which would else look like a 5.</summary>
    private const int c_unitSize = 20;

    private static readonly Color s_notEnoughColor = UICommonCfg.ParseColor("ff8a78");

    /// <summary>Opacity of the icon of a skill that costs more than the hero has.</summary>
    private const float c_unaffordableAlpha = 0.35f;

    /// <summary>Opacity of an empty slot's ring. It has no ground, which would only hide foes.</summary>
    private const float c_emptyRingAlpha = 0.5f;

    private SceneObject m_goCost, m_goEmpty, m_goCD, m_goKey;
    private Image ImgBg, m_imgRing, m_imgMask, m_imgIcon, m_imgCD;
    private ZorText m_textMp, m_textCD, m_textEmpty;
    [Child("m_goKey/m_textKey")] private ZorText m_textKey;
    private Key[] m_keys = [];
    private RectTransform m_tfFire1EffectNode, m_tfFire2EffectNode;
    private UIEffectGo? m_fire1EffectGO, m_fire2EffectGO;
    private SkillBaseConfg? m_cfg;
    private int m_skillID = -1;
    private bool m_isCooling;

    private static ActorEntity? Hero => BattleSys.Instance.GetMainPlayerEntity();

    /// <summary>Seconds until the skill can be used again.</summary>
    private float CooldownLeft => Hero is { } hero ? (hero.GetSkillCDPercent((uint)m_skillID) * hero.GetSkillCD((uint)m_skillID)).AsFloat() : 0;

    /// <summary>Sets the keys that press the button, which shows the first of them.</summary>
    public void SetKeys(Key[] keys)
    {
        m_keys = keys;
        m_textKey.Text = Input.NameOf(keys[0]);
    }

    /// <param name="skillID">0 for an empty slot.</param>
    public void RefreshState(uint skillID, float curMP)
    {
        if (m_skillID != skillID)
            ShowSkill(skillID);

        m_textEmpty.Text = G.R(TextDefine.ID_TIPS_NOT_EQUIP_ZHOUSHU);
        if (m_cfg is not { } cfg)
            return;

        ShowAffordable(curMP >= cfg.CostMP);
        ShowCD();
        ShowFire(curMP >= cfg.CostMP && !m_isCooling);
    }

    protected override void BindMemberProperty()
    {
        UISpriteHelper.Instance.SetCircle(m_imgMask, true);
        m_goCD.SetActive(false);
        BindClickEvent(static item => item.OnClickSkillItem());
    }

    protected override void OnUpdate()
    {
        if (BattleKeys.WasPressed(this, m_keys))
            OnClickSkillItem();

        if (!m_isCooling)
            return;

        ShowCD();
        if (m_isCooling)
            return;

        ShowFire(m_cfg is { } cfg && Hero?.ActorData.MP.AsFloat() >= cfg.CostMP);
    }

    private void ShowSkill(uint skillID)
    {
        m_skillID = (int)skillID;
        m_cfg = skillID == 0 ? null : SkillConfigMgr.Instance.GetSkillBaseConfig(skillID);
        m_imgMask.SceneObject.SetActive(m_cfg is not null);
        m_goCost.SetActive(m_cfg is not null);
        m_goEmpty.SetActive(m_cfg is null);
        m_goKey.SetActive(m_cfg is not null);
        ImgBg.Color = ImgBg.Color with { A = m_cfg is null ? 0 : 1 };
        m_imgRing.Color = m_imgRing.Color with { A = m_cfg is null ? c_emptyRingAlpha : 1 };
        if (m_cfg is not { } cfg)
        {
            m_goCD.SetActive(false);
            return;
        }

        UICommonCfg.SetSprite(m_imgIcon, cfg.SkillIcon);
        m_textMp.Text = $"{cfg.CostMP}";
    }

    /// <summary>Greys out the icon and fades it, as many icons have little colour to lose.</summary>
    private void ShowAffordable(bool isAffordable)
    {
        UISpriteHelper.Instance.SetGray(m_imgIcon, !isAffordable);
        m_imgIcon.Color = m_imgIcon.Color with { A = isAffordable ? 1 : c_unaffordableAlpha };
        m_textMp.Color = isAffordable ? Color.White : s_notEnoughColor;
    }

    /// <summary>Shows the cooldown, read from the simulation, as that may run slower than the clock.</summary>
    private void ShowCD()
    {
        var share = Hero?.GetSkillCDPercent((uint)m_skillID).AsFloat() ?? 0;
        m_isCooling = share > 0;
        m_goCD.SetActive(m_isCooling);
        if (!m_isCooling)
            return;

        m_textCD.Text = $"{(int)CooldownLeft}<size={c_unitSize}>S</size>";
        m_imgCD.FillAmount = share;
    }

    private void ShowFire(bool show)
    {
        if (show)
        {
            // The nodes are numbered the other way round: the second one is behind the icon.
            m_fire1EffectGO ??= CreateUIEffect(c_backFire, m_tfFire2EffectNode, m_tfFire2EffectNode.SceneObject.GetOrAdd<UIEffectSortingLayer>());
            m_fire1EffectGO?.AddUIParticleMaskBehaviour();
            m_fire2EffectGO ??= CreateUIEffect(c_frontFire, m_tfFire1EffectNode, m_tfFire1EffectNode.SceneObject.GetOrAdd<UIEffectSortingLayer>());
        }

        m_fire1EffectGO?.SetActive(show);
        m_fire2EffectGO?.SetActive(show);
    }

    private void OnClickSkillItem()
    {
        if (m_cfg is not { } cfg || Hero is not { } hero || hero.ActorData.MP < cfg.CostMP || hero.IsSkillInCD((uint)m_skillID))
            return;

        if (hero.BuffMgr?.CanSkill() == false)
        {
            if (hero.CheckSetBuffStateId(BuffStateID.BUFF_STATE_NO_SKILL))
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SILENT_CANT_SKILL);

            return;
        }

        BattleCoreSys.Instance.UseSkill((uint)m_skillID);
        ShowFire(false);
    }
}
