using BattleCore.Physics2D;

namespace BattleCore.Tests;

/// <summary>A test battle for bullets: a player with an attack of 40, and monsters that stand still.</summary>
internal sealed class BulletBattle : IDisposable
{
    public const int Damage = 40;

    /// <summary>Index of the skill's damage entry that does no damage.</summary>
    public const int Harmless = 1;

    private static readonly SkillAttrDamageData[] s_damageRows = [new() { AttrType = 2 }, new()];

    public readonly TestBattle Battle;
    public readonly PlayerEntity Player;

    public BulletBattle(Func<BattleContext, BattleLevelLogic>? level = null)
    {
        Battle = new TestBattle(level: level);
        Player = Battle.AddPlayer(more: param => param.m_baseAttrData.Damage = Damage);
        Battle.RunTo(1);
    }

    public BulletMgr Bullets => Battle.Context.bulletMgr;

    public CreateBulletBaseParam Base => Bullets.CreateBaseParam(Player, TestTables.Strike, s_damageRows);

    /// <summary>Adds a monster with 100 HP that doesn't move and can be hit at once.</summary>
    public MonsterEntity AddTarget(FP x, FP z, uint id = TestTables.Charger)
    {
        var monster = Battle.AddMonster(id, new TSVector(x, 0, z));
        ActorEntityEventHelper.SendStateEvent(monster, ActorStateEvent.Actor_LeaveAppear);
        return monster;
    }

    /// <summary>Adds a wall across the line of fire, a tenth of a unit thick.</summary>
    public void AddWall(FP z) => Battle.Context.world.AddBoxCollider(
        "wall", new TSVector2(0, z), TSVector2.up, new TSVector2(FP.EN1, 20), BattleLayer.BounderLayer, BodyType.Static, 0);

    public FlyBullet Fire(SkillElemBullet elem, Func<CreatFlyBulletParam, CreatFlyBulletParam>? more = null)
    {
        var fly = CreatFlyBulletParam.CreateParam(elem, null);
        fly.initPos = Player.Position;
        fly.initForward = TSVector.forward;
        return Bullets.CreateFlyBullet(Base, more?.Invoke(fly) ?? fly)!;
    }

    /// <summary>Runs the battle until there are no bullets left.</summary>
    public void RunUntilBulletsEnd()
    {
        while (Bullets.m_listBullet.Count > 0)
            Battle.RunTo(Battle.Step.CurrFrameId + 1);
    }

    public void RunFor(float seconds) => Battle.RunTo(Battle.Step.CurrFrameId + (uint)(seconds * TestBattle.Fps));

    public void Dispose() => Battle.Dispose();
}
