namespace ResDef;

[Record]
public partial class PlayerExpConfig
{
    public uint Level; // the hero's level that the row is for
    public uint Exp; // needed to fill this level
    public uint MaxStma; // up to which stamina comes back by itself
    public uint ExtraStmaLimit;
    public int TalentPoint;
    public uint BootyAward; // what reaching the level brings
    public uint SelfXiuLianAddXiuWei, TeachXiuLianAddXiuWei; // cultivation from training alone, and with a master
    public uint ShuangXiuXiuWei, ShuangXiuNpcMaxCnt;
    public float WorldBossHpRatio, WorldBossAtkWeakenRatio;
    public uint DailyMaxHunQi; // soul essence that salvaging gives in a day
    public uint DailyMaxLongShi;
    [Fixed(2)] public LevelHangDropCurrency[] HangDropCurrency; // what travel brings each GuaJiBootyAwardInterval
    public uint HangBootyID;
}

/// <summary>What a player of a level earns per idle drop.</summary>
[Record]
public partial class LevelHangDropCurrency { public byte Type; public int Num; }
