namespace Q9Game;

/// <summary>A system that owns one area of the game and is called in each phase of the frame.</summary>
public interface ILogicSys
{
    /// <returns>False when the system can't work; the game then runs without it.</returns>
    bool OnInit();

    void OnDestroy();

    void OnStart();

    void OnUpdate();

    void OnLateUpdate();

    void OnFixedUpdate();

    void OnRoleLogout();

    void OnApplicationPause(bool pause);
}
