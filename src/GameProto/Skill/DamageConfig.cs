namespace ResDef;

/// <summary>How a kind of damage number looks.</summary>
[Record]
public partial class BattleDamageNumConfig
{
    public uint TypeID; // which kind of damage
    [Text(256)] public string DamageTextColor;
    public float DamageTextSize; // its size, 1 as usual
    [Text(256)] public string DamageFont, DamageIcon;
    public uint DamageCoefficient; // the damage, in percent of the attacker's, from which it is shown so
    [Text(256)] public string DamageOutline, DamageColorUp, DamageColorDown;
}

/// <summary>How damage numbers of a range are shortened.</summary>
[Record]
public partial class BattleDamageAbbreviationConfig
{
    public uint DamageMin; // from this damage on
    public uint DamageMax; // up to this damage
    public uint DamageBase; // what the number is divided by
    [Text(256)] public string DamageAbbreviation; // the unit behind the shortened number
    public uint RemainOnePerson; // 1: with one decimal place
}
