namespace BattleCore;

/// <summary>What a player did in this level, for the result.</summary>
public sealed class GodTreePlayerInfoData
{
    public int BuildingTaCnt; // machines built
    public int NextWaveButtonCnt; // times of rest that were cut short
    public readonly HashSet<(bool IsFormSys, uint ID)> UseTaTypeList = []; // kinds of machines built
}
