using System.Globalization;
using System.Numerics;
using BattleCore;
using Engine;
using ResDef;
using MonsterCfg = ResDef.MonsterCfg;

namespace Q9Game;

/// <summary>View of a monster.</summary>
public sealed class GameMonster : GameActor
{
    /// <summary>Sorting order of a world boss: below that of all other actors on the ground, which differs by ten for each unit of depth.</summary>
    private const int c_behindActors = -10000;

    private readonly List<ulong> m_effectIdList = [];
    private MonsterCfg? m_cfg;
    private GameTimer? m_bornEffectTimer;

    public override ActorType GetActorType() => ActorType.eMonster;

    public override uint GetActorConfigId() => m_cfg?.MonsterID ?? 0;

    public uint GetModelId() => m_cfg?.ModelID ?? 0;

    public bool IsFlyMonster() => m_cfg?.IsFly == 1;

    /// <summary>Type of the warning before the monster appears; 0 for none.</summary>
    public byte GetMonsterEarlyType() => m_cfg?.EarlyWarningType ?? 0;

    public string GetMonsterEarlyTypeParam() => m_cfg?.EarlyWarningParam ?? "";

    /// <summary>Hides the monster until it appears, and shows a warning at its place.</summary>
    public override void EnterAppearState()
    {
        ShowRoots(false);
        if (m_cfg is not { } cfg)
            return;

        if (cfg.EarlyWarningType != 0)
        {
            Animator?.SetBool(AnimatorParamDefine.Appear, true);
            // Warnings of types 1 and 2 are effects, whose id is the parameter.
            if (cfg.EarlyWarningType <= 2 && uint.TryParse(cfg.EarlyWarningParam, CultureInfo.InvariantCulture, out var effectId))
                m_effectIdList.Add(EffectSys.Instance.CreateCommonEffect(effectId, Position, Vector3.UnitZ, SkillEffectSortlayer.SORTLAYER_ACTOR_BACK));
        }
        else if (IsBoss() && !IsWorldBoss() && ModelConfigMgr.Instance.GetModelConfig(cfg.ModelID) is { } model)
        {
            EffectSys.Instance.CreateCommonEffect(model.ShowEffID, Position, Vector3.Zero, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP);
        }
    }

    public override void LeaveAppearState() => ShowRoots(true);

    /// <summary>A world boss fills the screen and isn't sorted by his depth. Heroes, effects and numbers are still drawn over him.</summary>
    public override void ResetOrder()
    {
        if (IsWorldBoss())
        {
            if (!BattleSys.Instance.IsInBattle())
                return;

            // His body is created while it is still hidden.
            Display.SortingGroup.Enabled = false;
            if (DisplayRoot!.SceneObject.GetInChildren<SkeletonRenderer>(includeInactive: true) is { } body)
            {
                body.SortingLayer = SceneLayers.Actors;
                body.SortingOrder = c_behindActors;
            }

            return;
        }

        base.ResetOrder();
    }

    protected override bool OnCreate(ActorEntity entity)
    {
        m_cfg = MonsterCfgMgr.Instance.GetMonsterCfg(entity.CreateData.m_monsterID);
        if (m_cfg is null)
            return false;

        var info = Display.DisplayInfo;
        if (entity.CreateData is { isPlayerBoss: true, m_playerParam: { } player })
        {
            info.SetPlayerDisplay(
                (RoleBodyType)player.bodyType, player.clothID, player.weaponID, player.horse.HorseID, player.equipSuitStar, player.wingData.WingID,
                faBaoList: null, replaceModel: 0);
        }
        else
        {
            info.SetMonsterDisplay(m_cfg.ModelID);
        }

        // Type 0 is drawn frame by frame, type 1 has a skeleton.
        if (info.BodyModelConfig is { } model)
            Animator = model.ShowType == 0 ? AddCmpt<FrameAnimator>() : AddCmpt<ActorAnimator>();

        return true;
    }

    protected override void OnEnterMap()
    {
        var cfg = m_cfg!;
        IsCtrlActor = IsEditorActor;
        AddStateCmpts(cfg.IsPlaySkill == 1);
        Display.AddModel(ModelType.MainModelType);
        Display.AddModel(ModelType.ActorShadowModelType);
        if (cfg.ShowEliteIcon != 0)
            Display.AddModel(ModelType.ActorEliteSignType);

        AddCmpt<SkillImpactCmptVisual>()!.InitMonster(cfg);
        if (cfg.IsShowHp != 0 || (IsBoss() && !GameRuntime.IsSkillEditor && cfg.IsShowBossHp != 0))
            AddCmpt<HpBar>();

        if (cfg.AnimatorCullingType == 1)
            Animator?.SetAnimCullingMode(AnimatorCulling.Always);

        if (cfg.IsBoss != 1)
            return;

        GameEvent.Get<IBattleLogic>().ShowBossHpBar(isShowBossHp: true, isShowBossAnim: true);
        PlayBornEffect();
    }

    protected override void OnLeaveMap()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_bornEffectTimer);
        foreach (var id in m_effectIdList)
            EffectSys.Instance.DestroyEffect(id, force: true);

        m_effectIdList.Clear();
    }

    private void ShowRoots(bool show)
    {
        DisplayRoot!.SceneObject.SetActive(show);
        ShadowRoot!.SceneObject.SetActive(show);
    }

    /// <summary>Plays the entrance effect of a boss, and announces him when it ends.</summary>
    private void PlayBornEffect()
    {
        if (Display.DisplayInfo.BodyModelConfig?.BronEffect is not { Path.Length: > 0 } effect)
            return;

        EffectSys.Instance.CreateWorldPosEffect(
            effect.Path, EffectUtil.GetDummyPointPosition(this, effect.Dummy), Vector3.UnitZ, effect.Scale, effect.DurTime,
            SkillEffectSortlayer.SORTLAYER_ACTOR_TOP, 0, new(EffectNumLimitType.BronEffect));
        m_bornEffectTimer ??= GameTimerMgr.Instance.CreateOnceTimer("WaitEffect", effect.DurTime, static () => GameEvent.Get<IBattleUI>().OnBossActorAppear());
    }
}
