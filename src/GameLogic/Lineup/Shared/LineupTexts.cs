namespace Q9Game;

/// <summary>The words in which the lineup modes differ.</summary>
public sealed record LineupTexts(TextDefine Robot, TextDefine RobotTip, TextDefine Guardian, TextDefine Disciple, TextDefine SlotAfterBattles)
{
    /// <summary>What a robot is called in the records.</summary>
    public TextDefine RobotOfRecords { get; init; } = Robot;

    public string TypeName(int unitType) => (ResDef.WuGuanUnitType)unitType switch
    {
        ResDef.WuGuanUnitType.WUGUAN_TYPE_HUFA => G.R(Guardian),
        ResDef.WuGuanUnitType.WUGUAN_TYPE_DIZI => G.R(Disciple),
        _ => "",
    };
}
