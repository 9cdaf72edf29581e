namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface IChannelMiniGameLogic
{
    /// <summary>The battle of a mini-game is decided, but the player hasn't left it yet.</summary>
    void OnMiniGameOver(bool isSuccess);
}
