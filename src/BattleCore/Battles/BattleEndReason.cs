namespace BattleCore;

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
