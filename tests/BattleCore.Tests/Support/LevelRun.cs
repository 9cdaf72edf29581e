/*
 * Starts a level with NormalLevelLogic and stands in for its view, so that tests can read the
 * events a player would see. The constructor registers the view factory and then starts the level;
 * SetLevel receives the level's entity, and from then on OnEntityEvent adds each event to Events.
 * Tests build the start parameters with Param and move time on with RunTo.
 */
namespace BattleCore.Tests;

/// <summary>Runs a level with its real rules, and records the events for its view.</summary>
public sealed class LevelRun : IEntityVisual, IDisposable
{
    /// <summary>
    /// Not started here, because job support and the view must be set up first.
    /// </summary>
    public readonly TestBattle Battle = new(level: context => new NormalLevelLogic(context), start: false);
    public readonly List<(EntityVisualEvent Id, object? Param)> Events = [];
    private Entity m_entity = null!;

    public LevelRun(StartLevelParam param, bool supportJob = false)
    {
        Battle.Context.IsSupportJob = supportJob;
        // Must precede StartLevel, or the level would be created without this view and its events
        // would be lost.
        Battle.Context.visualFactory.RegVisualFactory(EntityTypeDefine.BattleLevelLogic, (_, entity) => SetLevel(entity), (_, _) => { });
        Started = Battle.Battle.StartLevel(param, Battle.Input, Battle.Step);
    }

    public bool Started { get; }

    public BattleLevelLogic Logic => Battle.Context.logic!;

    public PlayerEntity Player => (PlayerEntity)Battle.Context.actorMgr.GetPlayerEntityList()[0];

    public static StartLevelParam Param(
        LevelLogicType type = LevelLogicType.NormalLevelType, Action<PlayerCreateParam>? more = null, uint level = TestTables.ShortLevel)
    {
        var param = new StartLevelParam { LevelType = type, m_levelID = level };
        var player = new PlayerCreateParam { roleId = 1, weaponID = 1, HP = 200 };
        player.m_baseAttrData.MaxHP = 200;
        player.m_baseAttrData.HpCount = 1;
        player.m_baseAttrData.Damage = 10;
        player.m_baseAttrData.MoveSpeed = 3;
        // Runs after the defaults, so a test can override any of them.
        more?.Invoke(player);
        param.AddPlayerCreateParam(player);
        return param;
    }

    /// <summary>
    /// Takes the second to reach, counted from the start, not a duration: RunTo(2) stops at frame 2
    /// * 30 = 60. Fractions of a frame are cut off.
    /// </summary>
    public void RunTo(float seconds) => Battle.RunTo((uint)(seconds * TestBattle.Fps));

    /// <summary>
    /// If there was no such event, the parameter is null: a reference type then gives null, and a
    /// value type throws.
    /// </summary>
    public T GetLastEvent<T>(EntityVisualEvent id) => (T)Events.FindLast(e => e.Id == id).Param!;

    /// <summary>
    /// The parameter is read at once, since the entity offers just the current one.
    /// </summary>
    public void OnEntityEvent(EntityVisualEvent eventId) => Events.Add((eventId, m_entity.EventParam.GetCurrentParam(eventId)));

    public void Dispose() => Battle.Dispose();

    private LevelRun SetLevel(Entity entity)
    {
        m_entity = entity;
        return this;
    }
}
