namespace Q9Game;

/// <summary>What happens to the transformations of players.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IBianShenUI
{
    /// <param name="actorId">Of the player who turned into something.</param>
    void BianShenStart(uint bianShenType, uint actorId);

    void BianShenEnd(uint bianShenType);

    /// <summary>The player at this screen can do it more or less often.</summary>
    void BianShenLeftCountChange();
}
