namespace ResDef;

[Record]
public partial class PlayerExpConfig
{
    public uint Level; // player level
    public uint Exp; // experience for the next level
    public uint MaxStma; // limit up to which stamina recovers by itself
    public uint ExtraStmaLimit; // nothing reads it
    public int TalentPoint; // nothing reads it
    public uint BootyAward; // reward for reaching the level
    public uint SelfXiuLianAddXiuWei, TeachXiuLianAddXiuWei; // cultivation gained by training alone, and with a master
    public uint ShuangXiuXiuWei, ShuangXiuNpcMaxCnt; // cultivation gained with a companion, and maximum number of companions; nothing reads them
    public float WorldBossHpRatio, WorldBossAtkWeakenRatio; // nothing reads them
    public uint DailyMaxHunQi; // daily limit of forge essence from decomposing
    public uint DailyMaxLongShi; // nothing reads it
    [Fixed(2)] public LevelHangDropCurrency[] HangDropCurrency; // idle income for each GuaJiBootyAwardInterval
    public uint HangBootyID; // reward for idling; nothing reads it
}

/// <summary>Idle income of a player level.</summary>
[Record]
public partial class LevelHangDropCurrency
{
    public byte Type; // `CurrencyType`
    public int Num;
}
