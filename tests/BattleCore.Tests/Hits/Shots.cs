using BattleCore.Physics2D;

namespace BattleCore.Tests;

/// <summary>A battle in which a player who hits for 40 shoots at monsters that stand still. His skill needs no caster.</summary>
internal sealed class Shots : IDisposable
{
    public const int Damage = 40;

    /// <summary>The entry of the skill's damage that hurts nobody.</summary>
    public const int Harmless = 1;

    private static readonly SkillAttrDamageData[] s_plainDamage = [new() { AttrType = 2 }, new()];

    public readonly TestBattle Battle;
    public readonly PlayerEntity Player;

    public Shots(Func<BattleContext, BattleLevelLogic>? level = null)
    {
        Battle = new TestBattle(level: level);
        Player = Battle.AddPlayer(more: param => param.m_baseAttrData.Damage = Damage);
        Battle.RunTo(1);
    }

    public BulletMgr Bullets => Battle.Context.bulletMgr;

    public CreateBulletBaseParam Base => Bullets.CreateBaseParam(Player, TestTables.Strike, s_plainDamage);

    /// <summary>A monster with 100 HP that neither moves nor appears.</summary>
    public MonsterEntity AddTarget(FP x, FP z, uint id = TestTables.Charger)
    {
        MonsterEntity monster = Battle.AddMonster(id, new TSVector(x, 0, z));
        ActorEntityEventHelper.SendStateEvent(monster, ActorStateEvent.Actor_LeaveAppear);
        return monster;
    }

    /// <summary>A wall across the way, a tenth of a unit thick.</summary>
    public void AddWall(FP z) => Battle.Context.world.AddBoxCollider(
        "wall", new TSVector2(0, z), TSVector2.up, new TSVector2(FP.EN1, 20), BattleLayer.BounderLayer, BodyType.Static, 0);

    public FlyBullet Fire(SkillElemBullet elem, Func<CreatFlyBulletParam, CreatFlyBulletParam>? more = null)
    {
        var fly = CreatFlyBulletParam.CreateParam(elem, null);
        fly.initPos = Player.Position;
        fly.initForward = TSVector.forward;
        return Bullets.CreateFlyBullet(Base, more?.Invoke(fly) ?? fly)!;
    }

    /// <summary>Steps until every bullet has ended.</summary>
    public void RunOut()
    {
        while (Bullets.m_listBullet.Count > 0)
            Battle.RunTo(Battle.Step.CurrFrameId + 1);
    }

    public void Run(float seconds) => Battle.RunTo(Battle.Step.CurrFrameId + (uint)(seconds * TestBattle.Fps));

    public void Dispose() => Battle.Dispose();
}
