namespace BattleCore;

/// <summary>A player's statistics for the result.</summary>
public sealed class GodTreePlayerInfoData
{
    public int BuildingTaCnt; // machines built
    public int NextWaveButtonCnt; // rest waves that were ended early
    public readonly HashSet<(bool IsFormSys, uint ID)> UseTaTypeList = []; // kinds of machines built
}
