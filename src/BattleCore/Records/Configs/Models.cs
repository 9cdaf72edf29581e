using ProtoBase;

// Only the columns that the battle reads; GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class ModelConfig
{
    public uint ModelID;
    public FP AppearAnimaTime, BaseMoveSpeed;
    public byte IsOverlapByAABB; // 1: for collision damage the body is a box, otherwise a circle
    public FP CapsuleRadius, CapsuleHeight, WalkRadius, ShowEffTime, DeathFadeOutDurTime, MoveRotSpeed;
    public FP ShootRotSpeed;
}

[Record]
public partial class WeaponClothModelConfig
{
    public uint ModelID;
    [Text(256)] public string WeaponBullet, WeaponHitPath;
}
