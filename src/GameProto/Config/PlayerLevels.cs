namespace ResDef;

[Record]
public partial class PlayerExpConfig
{
    public uint Level; // player level
    public uint Exp; // experience for the next level
    public uint MaxStma; // limit up to which stamina recovers by itself
    public uint ExtraStmaLimit;
    public int TalentPoint;
    public uint BootyAward; // reward for reaching the level
    public uint SelfXiuLianAddXiuWei, TeachXiuLianAddXiuWei; // cultivation gained by training alone, and with a master
    public uint ShuangXiuXiuWei, ShuangXiuNpcMaxCnt;
    public float WorldBossHpRatio, WorldBossAtkWeakenRatio;
    public uint DailyMaxHunQi; // daily limit of soul essence from decomposing
    public uint DailyMaxLongShi;
    [Fixed(2)] public LevelHangDropCurrency[] HangDropCurrency; // idle income for each GuaJiBootyAwardInterval
    public uint HangBootyID;
}

/// <summary>Idle income of a player level.</summary>
[Record]
public partial class LevelHangDropCurrency { public byte Type; public int Num; }
