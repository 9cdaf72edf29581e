namespace Q9Game;

/// <summary>End of the mini-games that are battles.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IChannelMiniGameLogic
{
    /// <summary>The battle of a mini-game is decided, but the player hasn't left it yet.</summary>
    void OnMiniGameOver(bool isSuccess);
}
