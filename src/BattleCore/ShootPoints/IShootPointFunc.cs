namespace BattleCore;

/// <summary>What an area does where it lies: it strikes, or it is a shield.</summary>
public interface IShootPointFunc
{
    void SetPosition(in TSVector pos);

    void SetForward(in TSVector forward);

    void SetScale(FP scaleNum);

    void SetTargetType(SkillDispTargetType type);

    void Destroy();

    /// <summary>An area that ends without having struck strikes once.</summary>
    void CheckFirstFireOnFree(FP nowTime, int shootId, ActorEntitySideFilter side);

    /// <summary>False when the area is used up.</summary>
    bool TryFire(FP nowTime, int shootId, ActorEntitySideFilter side);
}
