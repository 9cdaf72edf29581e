using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class ModelConfig
{
    public uint ModelID;
    public FP AppearAnimaTime, BaseMoveSpeed;
    public byte IsOverlapByAABB; // 1: for collision damage the body is a box, otherwise a circle
    public FP CapsuleRadius, CapsuleHeight, WalkRadius;
    public FP ShowEffTime, DeathFadeOutDurTime; // the battle doesn't read them
    public FP MoveRotSpeed, ShootRotSpeed;
}

[Record]
public partial class WeaponClothModelConfig
{
    public uint ModelID;
    [Text(256)] public string WeaponBullet;
    [Text(256)] public string WeaponHitPath; // the battle doesn't read it
}
