namespace BattleCore;

public enum FTimerType
{
    /// <summary>Runs at a battle time.</summary>
    TimerTime = 0,

    /// <summary>Runs every frame.</summary>
    TimerFrameUpdate = 1,

    /// <summary>Runs in the next frame only.</summary>
    TimerFrameOnceUpdate = 2,
}
