namespace BattleCore;

/// <summary>The function of an area: it causes damage, or it is a shield.</summary>
public interface IShootPointFunc
{
    void SetPosition(in TSVector pos);

    void SetForward(in TSVector forward);

    void SetScale(FP scaleNum);

    void SetTargetType(SkillDispTargetType type);

    void Destroy();

    /// <summary>Called at the end of the area: fires once if it hasn't fired yet.</summary>
    void CheckFirstFireOnFree(FP nowTime, int shootId, ActorEntitySideFilter side);

    /// <summary>Fires if it is time. False when the area has no effect left and ends.</summary>
    bool TryFire(FP nowTime, int shootId, ActorEntitySideFilter side);
}
