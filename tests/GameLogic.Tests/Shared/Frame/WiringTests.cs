using Q9Game;

namespace GameLogic.Tests.Frame;

/// <summary>Checks that classes are in the list that calls them. A missing one would never run, without any error.</summary>
public class WiringTests : FrameTest
{
    [Fact]
    public void Every_system_module_controller_and_pop_up_step_is_registered_once()
    {
        GameEvent.Init();
        GameApp.Instance.RegistAllSystem();

        // Two systems are for developers only and are started by hand.
        AssertHoldsAll<ILogicSys>([.. GameApp.Instance.Systems, SkillEditorCameraMgr.Instance, PerformBenchSys.Instance]);
        AssertHoldsAll(DataModules.All);
        AssertHoldsAll(DataModules.LoginModules);
        AssertHoldsAll(UISys.MakeControllers());
        AssertHoldsAll(UnlockUIController.Instance.Steps);
    }

    private static void AssertHoldsAll<T>(IEnumerable<T> list) where T : class
    {
        var listed = list.CountBy(static item => item.GetType()).ToDictionary();
        var classes = typeof(UISys).Assembly.GetTypes().Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(T)));
        Assert.Empty(classes.Where(type => listed.GetValueOrDefault(type) != 1).Select(static type => type.Name));
    }
}
