using System.Reflection;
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

    /// <summary>The screens and groups list the classes of their buttons in static fields.</summary>
    [Fact]
    public void Every_button_that_opens_a_function_is_listed_once()
    {
        var fields = typeof(UISys).Assembly.GetTypes().Where(static type => !type.ContainsGenericParameters)
            .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.NonPublic));
        AssertNamesAll<MainLevelPageBtnBase>(fields.Select(static field => field.FieldType == typeof(Type[]) ? field.GetValue(null) : null)
            .OfType<Type[]>().SelectMany(static list => list));
    }

    private static void AssertHoldsAll<T>(IEnumerable<T> list) where T : class => AssertNamesAll<T>(list.Select(static item => item.GetType()));

    private static void AssertNamesAll<T>(IEnumerable<Type> list)
    {
        var listed = list.CountBy(static type => type).ToDictionary();
        var classes = typeof(UISys).Assembly.GetTypes().Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(T)));
        Assert.Empty(classes.Where(type => listed.GetValueOrDefault(type) != 1).Select(static type => type.Name));
    }
}
