namespace ResDef;

[Record]
public partial class ModelConfig
{
    public uint ModelID;
    [Text(256)] public string ModelFile, FrameConfigFile;
    public int ShowType; // 0: frame sprites, 1: skeletal animation
    public int IsShowShadow;
    public float ShadowScale, ShadowHeight, ShadowOffsetX, ModelScale, UIScale, AppearAnimaTime;
    public float BaseMoveSpeed;
    public byte IsOverlapByAABB;
    public float CapsuleRadius, CapsuleHeight, WalkRadius, HitFlashColorR, HitFlashColorG, HitFlashColorB;
    public float HitFullFlashTime, HitFlashTime, HitFlashVal, HitFlashBias;
    [Text(256)] public string HitEffect;
    public float HintEffectOffsetX, HintEffectOffsetY;
    public uint ShowEffID;
    public float ShowEffTime;
    public ModelEffectConfig BronEffect;
    public float DeathFadeOutDurTime;
    public ModelEffectConfig DeathEffect;
    public int DeathEffectSound, StepSoundID;
    [Text(256)] public string StepVisualEffect;
    public float MoveRotSpeed, ShootRotSpeed;
    public int HitSoundMatId;
    [Text(256)] public string HitScaleCurve;
    public float HitScaleCurveTime;
    public uint SelfEffectID;
    [Fixed(3)] public uint[] UISceneEffectID; // 0: empty
    [Fixed(2)] public DummyPointPosData[] DummyPoint;
}

[Record]
public partial class ModelEffectConfig
{
    [Text(256)] public string Path;
    [Text(64)] public string Dummy;
    public float DurTime, Scale;
}

[Record]
public partial class DummyPointPosData { [Text(256)] public string DummyPointName; public float PosX, PosY; }

public enum RoleBodyType
{
    ROLE_BODY_NONE = 0,
    ROLE_BODY_MALE = 1,
    ROLE_BODY_FEMALE = 2,
}

/// <summary>The figure of a body that wears a cloth.</summary>
[Record]
public partial class PlayerModelPairConfig { public byte BodyType; public uint ClothId, ModelID; }

[Record]
public partial class WeaponClothModelConfig
{
    public uint ModelID;
    [Text(128)] public string ModelFileUI;
    public ModelData ModelData;
    [Text(256)] public string WeaponBullet, WeaponHitPath;
    public int ModelSortingOrder;
    public float Offset;
}

[Record]
public partial class ModelData
{
    [Text(128)] public string ModelFile;
    [Text(64)] public string DummyPoint;
    public uint EffectID;
}

[Record]
public partial class SkeloModelConfig
{
    public uint ModelID;
    public float UIScale;
    [Text(256)] public string ModelFile;
    public float UIOffsetX, UIOffsetY;
    public uint SelfEffectID;
}

[Record]
public partial class ModelHorseConfig
{
    public uint ID, ActorModelID, HorseModelID;
    public float ModelPosX, ModelPosY, UIModelPosX, UIModelPosY;
    [Text(64)] public string BindHorseNode;
    public float BattleCHOffY, UICHOffY;
}
