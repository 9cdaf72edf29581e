using Q9Game;

namespace GameLogic.Tests.Frame;

/// <summary>A class that no list holds is never called, and nothing else would tell.</summary>
public class WiringTests : FrameTest
{
    [Fact]
    public void Every_system_module_controller_and_pop_up_step_stands_in_its_list_once()
    {
        GameEvent.Init();
        GameApp.Instance.RegistAllSystem();

        // Two are for developers, who start them by hand.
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
