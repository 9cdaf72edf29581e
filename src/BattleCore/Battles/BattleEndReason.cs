namespace BattleCore;

/// <summary>Why a battle has ended. Only Reason_KillAllMonster is a victory.</summary>
public enum BattleEndReason
{
    Reason_None = 0,
    Reason_TimeOver = 1,
    Reason_KillAllMonster = 2,
    Reason_Player_Dead = 3,
    Reason_Player_Quit = 4,
    Reason_Player_GiveUp = 5,
    Reason_EscortCarDead = 6,
}
