using BattleCore;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>View of a player's hero.</summary>
public sealed class GamePlayer : GameActor
{
    /// <summary>Distance that the hero must move before arrows are updated.</summary>
    private const float c_arrowStep = 0.5f;

    /// <summary>Sorting order of the hero's rim in the layer of flying monsters and effects: above them all, just below the damage numbers.</summary>
    private const int c_overFlyers = 199;

    /// <summary>Models of a hero, in the order of their creation: the mount takes over the size that the body was given.</summary>
    private static readonly ModelType[] s_parts =
    [
        ModelType.MainModelType, ModelType.WeaponModelType, ModelType.HorseModelType, ModelType.EffectModelType, ModelType.WingModelType,
        ModelType.OrientationModelType, ModelType.ActorShadowModelType, ModelType.FaBaoModelType,
    ];

    private ulong m_roleId;
    private EmjioDisplay? m_emjioDisplay;
    private float m_lastX, m_lastZ;

    public override ActorType GetActorType() => ActorType.eGamePlayer;

    public void HandEmjio(int emjioID) => m_emjioDisplay?.HandEmjio(emjioID);

    /// <summary>Shows the player's equipment. Also called when a transformation ends.</summary>
    public void RefreshDisplay()
    {
        var player = (PlayerEntity)BindEntity!;
        var param = player.CreateData.m_playerParam!;
        Display.DisplayInfo.SetPlayerDisplay(
            (RoleBodyType)param.bodyType, param.clothID, param.weaponID, param.horse.HorseID, param.equipSuitStar, param.wingData.WingID,
            param.m_fabaoList.Select(static entry => entry.FaBaoID), player.GetReplaceModelId());
    }

    protected override bool OnCreate(ActorEntity entity)
    {
        if (entity is not PlayerEntity)
        {
            DLogger.EditorFatal("invalid player entity");
            return false;
        }

        m_roleId = entity.CreateData.m_playerParam!.roleId;
        RefreshDisplay();
        Animator = AddCmpt<ActorAnimator>();
        return true;
    }

    protected override void OnEnterMap()
    {
        AddStateCmpts();
        AddCmpt<BianShenVisualCmpt>();
        IsCtrlActor = GameRuntime.IsSkillEditor ? BindEntity!.IsStartActor : ActorHelper.IsSelfRoleId(m_roleId);
        AddCmpt<HpBar>()!.m_alwaysVisible = true;
        AddCmpt<TitleDisplay>();
        m_emjioDisplay = AddCmpt<EmjioDisplay>();
        foreach (var part in s_parts)
            Display.AddModel(part);

        AddCmpt<SkillImpactCmptVisual>()!.InitPlayer();
        if (IsCtrlActor)
            AddRim();
        else
            PlayerArrowCtrl.Instance.CreatePlayerArrow(this);
    }

    /// <summary>Id of the emoji that is shown now; null for none.</summary>
    public int? ShownEmoji => m_emjioDisplay?.IsShow() == true ? m_emjioDisplay.EmojiId : null;

    protected override void OnLeaveMap() => PlayerArrowCtrl.Instance.RemoveArrow(this);

    /// <summary>Shows the hero's outline through whatever hides him: a crowd, a flock, a boss or a tree.</summary>
    private void AddRim()
    {
        var rim = new SceneObject("Rim", LogicTrans).Add<PaperRim>();
        rim.SortingLayer = SceneLayers.BeforeActors;
        rim.SortingOrder = c_overFlyers;
        DisplayRoot!.SetParent(rim.Transform, false);
    }

    protected override void DoActorPosChange()
    {
        if (MathF.Abs(Position.X - m_lastX) < c_arrowStep && MathF.Abs(Position.Z - m_lastZ) < c_arrowStep)
            return;

        m_lastX = Position.X;
        m_lastZ = Position.Z;
        PlayerArrowCtrl.Instance.RefreshShow();
        if (IsCtrlActor)
            ItemArrowCtrl.Instance.RefreshShow();
    }
}
