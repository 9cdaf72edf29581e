namespace Q9Game;

/// <summary>Texts that differ between the lineup modes.</summary>
public sealed record LineupTexts(TextDefine Robot, TextDefine RobotTip, TextDefine Guardian, TextDefine Disciple, TextDefine SlotAfterBattles)
{
    /// <summary>A robot's name in the battle records.</summary>
    public TextDefine RobotOfRecords { get; init; } = Robot;

    public string TypeName(int unitType) => (ResDef.WuGuanUnitType)unitType switch
    {
        ResDef.WuGuanUnitType.WUGUAN_TYPE_HUFA => G.R(Guardian),
        ResDef.WuGuanUnitType.WUGUAN_TYPE_DIZI => G.R(Disciple),
        _ => "",
    };
}
