namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface IChannelMiniGameLogic
{
    /// <summary>A mini-game's battle is decided; it hasn't been left yet.</summary>
    void OnMiniGameOver(bool isSuccess);
}
