namespace Q9Game;

/// <summary>Starts the channel's small games.</summary>
public sealed class ChannelMiniGameEntrySys : BaseLogicSys<ChannelMiniGameEntrySys>
{
    public void RepeatEnterCurMiniGameLevel()
    {
    }
}
