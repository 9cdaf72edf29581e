namespace ResDef;

[Record]
public partial class PlayerExpConfig
{
    public uint Level;
    public uint Exp; // needed to fill this level
    public uint MaxStma, ExtraStmaLimit;
    public int TalentPoint;
    public uint BootyAward;
    public uint SelfXiuLianAddXiuWei, TeachXiuLianAddXiuWei, ShuangXiuXiuWei, ShuangXiuNpcMaxCnt;
    public float WorldBossHpRatio, WorldBossAtkWeakenRatio;
    public uint DailyMaxHunQi, DailyMaxLongShi;
    [Fixed(2)] public LevelHangDropCurrency[] HangDropCurrency;
    public uint HangBootyID;
}

/// <summary>What a player of a level earns per idle drop.</summary>
[Record]
public partial class LevelHangDropCurrency { public byte Type; public int Num; }
