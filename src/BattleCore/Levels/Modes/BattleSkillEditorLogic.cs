/*
 * Provides a small stage for trying out skills. OnGameStart creates the caster from a monster id
 * or from the first player's data, then gives it a command manager and the preview control.
 * Bullets are tested against a square around the caster, and dropped items run through a manager
 * of their own, which OnUpdate drives and OnDestroy stops. Without SkillEditorParam no caster is
 * created.
 */
namespace BattleCore;

/// <summary>The level of the skill editor: one actor at the origin casts the requested skills. It can't be won.</summary>
public sealed class BattleSkillEditorLogic : BattleLevelLogic
{
    /// <summary>Distance from the actor to the edges of the view.</summary>
    private static readonly FP s_viewRange = 8;

    private readonly LevelCollectItemMgr m_collectItemMgr;
    /// <summary>
    /// Null until OnGameStart has created the actor; until then the view is centred on the origin.
    /// </summary>
    private ActorEntity? m_caster;

    public BattleSkillEditorLogic(BattleContext context)
        : base(context)
    {
        m_levelLogicType = LevelLogicType.SkillEditorType;
        m_collectItemMgr = new LevelCollectItemMgr(this);
    }

    public ActorEntity? Caster => m_caster;

    public override TSVector2 GetRangeConfig() => new(s_viewRange, s_viewRange);

    /// <summary>
    /// The position passed in is ignored: the border is always taken from m_caster.
    /// </summary>
    public override bool IsBulletInView(in TSVector2 bulletPos, in TSVector2 casterPos, uint castActorId) => GetViewBorder().Contains(bulletPos);

    public override bool GetIntersectionPoint(
        in TSVector2 pointOne, in TSVector2 pointTwo, in TSVector2 castPos, uint castActorId, out TSVector reflectNormal) =>
        GetViewBorder().Reflect(pointOne, pointTwo, out reflectNormal);

    public override void CreateCollectItem(uint itemId, in TSVector endpos, ActorEntity target, uint bornID) =>
        m_collectItemMgr.CreateCollectItem(itemId, endpos, target, bornID);

    protected override void OnGameStart()
    {
        if (m_startParam.SkillEditorParam is not { } param)
            return;

        m_collectItemMgr.Init(LevelID);
        m_collectItemMgr.BeginTimer();
        m_caster = Context.actorMgr.CreateActorEntity(GetCasterData(param.casterResID), isStartActor: true);
        if (!ActorEntityHelper.Exists(m_caster))
            return;

        // Needs the id of the created actor, so it can't run before the existence check.
        Context.input.CreatePlayerCmdMgr(m_caster.ActorID);
        m_caster.AddCmpt<HeroSkillPreviewCtrl>();
        m_caster.Position = TSVector.zero;
    }

    protected override void OnUpdate() => m_collectItemMgr.OnUpdate();

    /// <summary>
    /// Left empty on purpose of the mode: the base class's steps after a battle don't run here.
    /// </summary>
    protected override void OnAfterBattleEnd()
    {
    }

    protected override void OnDestroy()
    {
        m_collectItemMgr.StopTimer();
        m_collectItemMgr.DestroyAll();
    }

    private ActorEntityCreateData GetCasterData(uint monsterId)
    {
        // Id 0 means a player instead of a monster. His clothes and body come from the configured
        // defaults, whatever the start parameters contain.
        if (monsterId != 0)
            return ActorEntityCreateData.CreateMonsterCreateData(monsterId, ActorEntitySide.SideAtk);

        var player = m_startParam.GetPlayerParam(0);
        player.clothID = (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.DefaultClothID);
        player.ModelID = (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.MaleDefaultBodyID);
        return ActorEntityCreateData.CreatePlayerCreateData(player, ActorEntitySide.SideAtk);
    }

    /// <summary>
    /// Built anew on each call, so it follows the caster. The range counts to each side: a caster
    /// at (3, -2) sees from (-5, -10) to (11, 6).
    /// </summary>
    private ViewBorder GetViewBorder()
    {
        var center = m_caster?.transform.position2d ?? TSVector2.zero;
        var range = new TSVector2(s_viewRange, s_viewRange);
        return new ViewBorder(center - range, center + range);
    }
}
