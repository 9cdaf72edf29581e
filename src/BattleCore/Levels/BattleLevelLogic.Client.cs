namespace BattleCore;

/// <summary>Called by the host: values to show, and the server's data after the battle.</summary>
public abstract partial class BattleLevelLogic
{
    public virtual uint GetLevelId() => LevelID;

    /// <summary>Remaining seconds.</summary>
    public virtual FP GetCurBattleLimitTime() => FP.Zero;

    public virtual FP GetCurBattleRunTime() => Context.time;

    /// <summary>Seconds for which the world boss has been fought; 0 in other modes. For the battle's record.</summary>
    public virtual int GetCurRemainTime() => 0;

    public virtual List<EscortPointConfigInfo>? GetTotleEscortPointInfo() => null;

    public virtual EscortCarRuntimeInfo? GetCurRunningEscortCarInfo() => null;

    public virtual TSVector GetCurEscortCarPosition() => TSVector.zero;

    public virtual TSVector2 GetEscortPointPosition(uint index) => TSVector2.zero;

    /// <summary>Battle time at which a bounty battle is lost by time; 0 in other modes.</summary>
    public virtual FP GetEscortBattleEndTime() => FP.Zero;

    /// <summary>Replaces a player's HP and counters by those of the server, after the end of the battle.</summary>
    public virtual void SyncPlayerEntityData(
        ulong roleID, int hp, int reliveNum, int noDeathCount, int shield, int invincibleDeathNum, int totalInvincibleDeathNum)
    {
    }

    /// <summary>Replaces a player's base attributes by those of the server, after the end of the battle.</summary>
    public virtual void SyncPlayerEntityAttr(ulong roleID, ActorAttrData attrData)
    {
    }

    /// <summary>Teaches a player a skill after the end of the battle.</summary>
    public virtual void SyncPlayerSkill(ulong roleID, uint skillID)
    {
    }
}
