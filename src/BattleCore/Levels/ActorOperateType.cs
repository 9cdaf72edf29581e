namespace BattleCore;

/// <summary>What a player can order beside moving and fighting.</summary>
public enum ActorOperateType : byte
{
    None = 0,
    UpgradeActor = 1,
    DestroyActor = 2,
    CreateShenJi = 3,
    CreateShenJiFromSys = 4,
    ChangeView = 5,
    CreateMenKe = 6,
}
