namespace ResDef;

/// <summary>Look of the numbers for a kind of damage.</summary>
[Record]
public partial class BattleDamageNumConfig
{
    public uint TypeID; // kind of damage
    [Text(256)] public string DamageTextColor;
    public float DamageTextSize; // scale of the text
    [Text(256)] public string DamageFont, DamageIcon; // nothing reads them
    public uint DamageCoefficient; // minimum damage for this look, in percent of the attacker's attack
    [Text(256)] public string DamageOutline, DamageColorUp, DamageColorDown; // nothing reads them
}

/// <summary>Abbreviation of damage numbers in a range.</summary>
[Record]
public partial class BattleDamageAbbreviationConfig
{
    public uint DamageMin;
    public uint DamageMax;
    public uint DamageBase; // divisor of the number
    [Text(256)] public string DamageAbbreviation; // the unit behind the shortened number
    public uint RemainOnePerson; // 1: with one decimal place
}
