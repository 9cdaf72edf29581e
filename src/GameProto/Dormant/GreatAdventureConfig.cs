namespace ResDef;

/// <summary>The content of a field on the dice board. Nothing reads it.</summary>
[Record]
public partial class ChessboardBootyConfig
{
    public int ActivitySubID, GridID, Sort;
    public byte Type;
    public int VacancyWeight;
    [Fixed(10)] public ChessboardBootyEnrty[] Booty;
    public int TurnTo;
}

[Record]
public partial class ChessboardBootyEnrty { public int Weight, BootyID; }
