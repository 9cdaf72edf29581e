namespace BattleCore;

/// <summary>Orders that a player can give besides moving and using skills.</summary>
public enum ActorOperateType : byte
{
    None = 0,
    UpgradeActor = 1,
    DestroyActor = 2,
    CreateShenJi = 3, // one of the player's own machines
    CreateShenJiFromSys = 4, // a machine that the level offers
    ChangeView = 5, // zooms
    CreateMenKe = 6, // a retainer
}
