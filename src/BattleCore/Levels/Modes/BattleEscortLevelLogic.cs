/*
 * Connects an escort battle to EscortDataMgr, which holds the car and the points of its route.
 * Players are registered there as they enter, and each update checks the car first, then advances
 * the level, then the escort. Queries about the car give null or a zero position while there is no
 * car.
 */
namespace BattleCore;

/// <summary>The players escort a car along a route. The battle is lost with the car; the waves decide when it is won.</summary>
public sealed class BattleEscortLevelLogic : BattleBountyCommonLevelLogic
{
    private readonly EscortDataMgr m_EscortDataMgr;

    public BattleEscortLevelLogic(BattleContext context)
        : base(context)
    {
        m_levelLogicType = LevelLogicType.JianghuEscortLevelType;
        // The base constructor has already run, so m_mapCtrl is set here.
        m_EscortDataMgr = new EscortDataMgr(this, m_mapCtrl);
    }

    public EscortCarEntity? GetEscortCarEntity() => m_EscortDataMgr.Car;

    /// <param name="index">Index along the route, from 0.</param>
    public EscortPointConfigInfo? GetEscortPointConfigByIndex(uint index) => m_EscortDataMgr.GetPointInfo(index);

    /// <inheritdoc cref="GetEscortPointConfigByIndex"/>
    public EscortPointEntity? GetEscortPointEntityByIndex(uint index) => m_EscortDataMgr.GetPointEntity(index);

    public override List<EscortPointConfigInfo> GetTotleEscortPointInfo() => m_EscortDataMgr.PointInfos;

    public override EscortCarRuntimeInfo? GetCurRunningEscortCarInfo() => GetEscortCarEntity()?.GetEscortCarRuntimeInfo();

    public override TSVector GetCurEscortCarPosition() => GetEscortCarEntity()?.Position ?? TSVector.zero;

    public override TSVector2 GetEscortPointPosition(uint index) => GetEscortPointConfigByIndex(index)?.m_position ?? TSVector2.zero;

    protected override void OnPlayerEnter(PlayerEntity player)
    {
        base.OnPlayerEnter(player);
        m_EscortDataMgr.AddEscortPlayer(player);
    }

    protected override void OnPlayersReady()
    {
        base.OnPlayersReady();
        // Comes on top of the compensation buffs from the base call; an ID of 0 adds nothing.
        AddBuffToPlayers(JiangHuCfgMgr.Instance.GetJiangHuEscortAddBuffID());
    }

    protected override void UpdateLevel()
    {
        // Checked first, so that the level doesn't advance in the frame that reports the loss.
        // This also runs while all players are dead, since the base class forwards
        // OnAllPlayersDead here.
        if (m_EscortDataMgr.IsMainEscortCarDead)
        {
            Context.battle.BattleFinsh(BattleEndReason.Reason_EscortCarDead);
            return;
        }

        base.UpdateLevel();
        m_EscortDataMgr.OnUpdate();
    }
}
