/*
 * Runs a simulated battle with an empty level and checks how the views of its actors load, move,
 * change their look and disappear. The constructor sets up the shared systems, prepares the
 * battle's context and starts the level. The tests then add heroes to the simulation with AddHero
 * and find their views through ActorManager. RunFrames advances the views, and WaitForModel runs
 * frames until a model has been loaded.
 */
using System.Numerics;
using BattleCore;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;
using RoleBodyType = ResDef.RoleBodyType;

namespace GameLogic.Tests.Presentation;

/// <summary>Tests the views of a simulated battle's actors, without a window.</summary>
public sealed class GameActorTests : FrameTest
{
    private const uint c_suitStars = 4, c_form = 23001, c_mount = 22301;

    private readonly Battle m_battle;
    private readonly BattleStep m_step = new();

    public GameActorTests()
    {
        Elements.Add(typeof(EffectSys).Assembly);
        SceneLayers.Define();
        GameEvent.Init();
        UISys.Instance.OnInit();
        BattleSys.Instance.OnInit();
        BattleCoreSys.Instance.OnInit();
        var context = BattleCoreMgr.CreateContext(30, 1, 0);
        context.IsSupportJob = false;
        // Registered under the type that StartLevel asks for below, so the battle holds only the
        // actors that a test adds.
        context.levelLogicFactory.Reg(LevelLogicType.NormalLevelType, static context => new EmptyLevel(context));
        // Connects the simulation with the views, and is done before the battle is created from
        // this context.
        ZorEntityVisualFactory.ApplyEntityVisualFactoru(context.visualFactory);
        m_battle = BattleCoreMgr.CreateBattle(context)!;
        Assert.True(m_battle.StartLevel(new() { LevelType = LevelLogicType.NormalLevelType, m_levelID = 101 }, new BattleRuntimeInput(), m_step));
    }

    public override void Dispose()
    {
        BattleCoreMgr.DestroyBattle(m_battle);
        base.Dispose();
    }

    [Fact]
    public void A_hero_appears_once_all_parts_of_his_model_are_loaded()
    {
        var hero = AddHero(7);
        var view = ActorManager.Instance.GetActorByRoleID(7)!;
        Assert.Same(view, ActorManager.Instance.GetActorByEntity(hero));
        // Nothing of the model may be checked before this, since its parts arrive some frames
        // after the hero was added.
        WaitForModel(view);

        var body = view.Display.GetModelGo(ModelType.MainModelType)!;
        var weapon = view.Display.GetModelGo(ModelType.WeaponModelType)!;
        Assert.True(body.ActiveInHierarchy && weapon.ActiveInHierarchy);
        // The weapon hangs on the body and so moves with it.
        Assert.True(weapon.Transform.IsChildOf(body.Transform));
        Assert.NotNull(view.Display.GetModelGo(ModelType.ActorShadowModelType));
    }

    [Fact]
    public void A_view_interpolates_its_actors_position_and_mirrors_by_his_direction()
    {
        var hero = AddHero(7);
        var view = ActorManager.Instance.GetActorByEntity(hero)!;
        WaitForModel(view);
        hero.Position = new TSVector(1, 0, 0);
        hero.Forward = TSVector.right;
        // Hands the changes of position and direction on to the view, which doesn't read them from
        // the entity by itself.
        hero.FlushVisualEvent();
        RunFrames(1, 0.02f);
        // After 0.02 seconds the view must be on its way from 0 to 1, neither still at the start
        // nor already at the goal. Five longer frames then bring it exactly there.
        Assert.InRange(view.Position.X, 0.1f, 0.9f);
        RunFrames(5);
        Assert.Equal(new Vector3(1, 0, 0), view.Position);
        // Facing right is shown by mirroring the model, hence the negative scale.
        Assert.Equal(-1, view.Display.GetModelGo(ModelType.MainModelType)!.Get<SkeletonRenderer>()!.Scale.X);
    }

    /// <summary>All models share an animator, whose run state is only for actors without a mount.</summary>
    [Fact]
    public void A_transformation_hides_mount_and_set_effect_until_it_ends()
    {
        AddHero(7);
        var view = ActorManager.Instance.GetActorByRoleID(7)!;
        WaitForModel(view);
        var look = view.Display.DisplayInfo;
        // Each pair tells whether the hero rides and whether the set's effect is shown. His own
        // look with 4 stars has both, the transformation neither, the return to his own look both
        // again, and 0 stars leave only the mount.
        Assert.Equal((true, true), Turn(() => WearOwn(c_suitStars)));
        Assert.Equal((false, false), Turn(() => look.SetBianShenDisplay(c_form)));
        Assert.Equal((true, true), Turn(() => WearOwn(c_suitStars)));
        Assert.Equal((true, false), Turn(() => WearOwn(stars: 0)));

        // Only the stars differ between calls, so a missing effect in the last step is due to them
        // alone.
        void WearOwn(uint stars) => look.SetPlayerDisplay(RoleBodyType.ROLE_BODY_MALE, 0, 10001, c_mount, stars, 0, null, 0);

        (bool Rides, bool Shines) Turn(Action change)
        {
            change();
            // Gives the change two frames to begin; otherwise the shadow of the old model could
            // end the wait below too early.
            RunFrames(2);
            WaitForModel(view);
            return (view.Animator!.MainAnimator!.GetBool(AnimatorParamDefine.Mount), view.Display.GetModelGo(ModelType.EffectModelType) is not null);
        }
    }

    [Fact]
    public void A_destroyed_actors_view_is_removed()
    {
        var hero = AddHero(7);
        var view = ActorManager.Instance.GetActorByEntity(hero)!;
        RunFrames(2);
        m_battle.Context.actorMgr.DestroyActor(hero);
        // The variable still refers to the view, so Assert.Null would fail; the comparison
        // operator treats a destroyed view as null.
        Assert.True(view == null!);
        // The lookup fails at once, while the scene object is expected to be gone only after the
        // next frames.
        Assert.Null(ActorManager.Instance.GetActorByRoleID(7));
        RunFrames(2);
        Assert.Equal(0, BattleSys.Instance.TransActorRoot.ChildCount);
    }

    private static void RunFrames(int count, float seconds = 0.1f)
    {
        for (var i = 0; i < count; i++)
        {
            Frame(seconds);
            // The views' positions are updated here and not by the frame, so a test that only ran
            // frames would see them stand still.
            EntityTransformBinderPool.Update();
        }
    }

    /// <summary>The model's files are loaded asynchronously.</summary>
    private static void WaitForModel(GameActor view)
    {
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                RunFrames(1, 0.01f);
                // The shadow's model serves as the sign that the whole model is shown. Until it
                // exists, null doesn't match the pattern and the wait goes on.
                return view.Display.GetModelGo(ModelType.ActorShadowModelType) is { ActiveInHierarchy: true };
            },
            Timeouts.Default));
    }

    private ActorEntity AddHero(ulong roleId)
    {
        var param = new PlayerCreateParam { roleId = roleId, bodyType = 1, weaponID = 10001, HP = 100 };
        param.m_baseAttrData.MaxHP = 100;
        param.m_baseAttrData.HpCount = 1;
        param.m_baseAttrData.MoveSpeed = 3;
        var data = ActorEntityCreateData.CreatePlayerCreateData(param, ActorEntitySide.SideAtk);
        // The hero starts at the origin, on which the test of interpolation relies when it expects
        // a position between 0 and 1.
        data.SetBornPos(TSVector.zero, TSVector.forward);
        return m_battle.Context.actorMgr.CreateActorEntity(data, isStartActor: false)!;
    }

    private sealed class EmptyLevel(BattleContext context) : BattleLevelLogic(context);
}
