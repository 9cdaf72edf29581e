namespace BattleCore;

/// <summary>Orders that a player can give besides moving and using skills.</summary>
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
