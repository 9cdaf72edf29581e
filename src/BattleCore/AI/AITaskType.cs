namespace BattleCore;

/// <summary>Types of AI tasks, as in the task table. Their classes in the folder Tasks tell what they do and which parameters they have.</summary>
public enum AITaskType
{
    MoveToPosType = 1,
    AttackType = 2,
    WaitType = 3,
    MoveFollowType = 4,
    AttackSelectPos = 5,
    AttackLockDir = 6,
    PetAttackTask = 7,
    PetFollowTask = 8,
    MoveByDir = 9,
    MoveReoundDir = 10,
    PlayerAttackTask = 11,
    SelectTargetTask = 12,
    ShadowPlayerTask = 13,
    MoveFixDirDistance = 14,
    CheckBattleIsEnd = 15,
    PlayerNoTargetAttackTask = 16,
    ChargeToPlayerAI = 17,
    BasedPlayerDistance = 18,
    PlaySkillByDistance = 19,
    MoveByAreaPath = 20,
    MenKeFollowTask = 21,
    MoveRangeDriveToEscortPoint = 22,
    SequeneceType = 101,
    RandomSelectType = 102,
}
