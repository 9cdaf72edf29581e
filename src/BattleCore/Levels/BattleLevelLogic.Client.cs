namespace BattleCore;

/// <summary>What the host shows of the level, and what it brings from the server when the battle is over.</summary>
public abstract partial class BattleLevelLogic
{
    public virtual uint GetLevelId() => LevelID;

    /// <summary>Seconds left.</summary>
    public virtual FP GetCurBattleLimitTime() => FP.Zero;

    public virtual FP GetCurBattleRunTime() => Context.time;

    public virtual int GetCurRemainTime() => 0;

    public virtual List<EscortPointConfigInfo>? GetTotleEscortPointInfo() => null;

    public virtual EscortCarRuntimeInfo? GetCurRunningEscortCarInfo() => null;

    public virtual TSVector GetCurEscortCarPosition() => TSVector.zero;

    public virtual TSVector2 GetEscortPointPosition(uint index) => TSVector2.zero;

    public virtual FP GetEscortBattleEndTime() => FP.Zero;

    public virtual void SyncPlayerEntityData(
        ulong roleID, int hp, int reliveNum, int noDeathCount, int shield, int invincibleDeathNum, int totalInvincibleDeathNum)
    {
    }

    public virtual void SyncPlayerEntityAttr(ulong roleID, ActorAttrData attrData)
    {
    }

    public virtual void SyncPlayerSkill(ulong roleID, uint skillID)
    {
    }
}
