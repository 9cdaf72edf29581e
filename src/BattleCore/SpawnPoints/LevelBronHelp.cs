namespace BattleCore;

/// <summary>Finds places where monsters can appear. Levels have no such places yet, so it finds none.</summary>
public sealed class LevelBronHelp(BattleLevelLogic logic)
{
    public BattleLevelLogic Logic { get; } = logic;

    public bool GetBronVector(ActorEntity actor, uint bronPosId, out TSVector pos)
    {
        pos = TSVector.zero;
        return false;
    }
}
