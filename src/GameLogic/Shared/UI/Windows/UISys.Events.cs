using Engine;

namespace Q9Game;

/// <summary>Registers the controllers and events that open windows.</summary>
public sealed partial class UISys
{
    private readonly List<IUiController> m_listController = [];

    /// <summary>Opens the window whenever the event is raised, as long as the game runs.</summary>
    public static void OpenOn<T>(int eventType) where T : UIWindow, new() => GameEvent.AddListener(eventType, static () => Mgr.ShowWindowAsync<T>());

    /// <inheritdoc cref="OpenOn{T}"/>
    /// <param name="init">Passes the event's arguments to the window.</param>
    /// <param name="waits">Blocks the screen while the window loads.</param>
    public static void OpenOn<T, TArg>(int eventType, Action<T, TArg> init, bool waits = false) where T : UIWindow, new() =>
        GameEvent.AddListener<TArg>(eventType, arg => Mgr.ShowWindowAsync<T>(window => init(window, arg), waits));

    /// <inheritdoc cref="OpenOn{T,TArg}"/>
    public static void OpenOn<T, TArg1, TArg2>(int eventType, Action<T, TArg1, TArg2> init, bool waits = false) where T : UIWindow, new() =>
        GameEvent.AddListener<TArg1, TArg2>(eventType, (one, other) => Mgr.ShowWindowAsync<T>(window => init(window, one, other), waits));

    public void AddController<T>() where T : IUiController, new() => AddController(new T());

    private void AddController(IUiController controller)
    {
        if (m_listController.Exists(c => c.GetType() == controller.GetType()))
        {
            DLogger.Fatal("repeat controller type: {0}", controller.GetType().Name);
            return;
        }

        m_listController.Add(controller);
        Guard.Run(controller, static c => c.RegUIMessage());
    }

    private void RegistAllController()
    {
        foreach (var controller in MakeControllers())
            AddController(controller);
    }
}
