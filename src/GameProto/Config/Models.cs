namespace ResDef;

[Record]
public partial class ModelConfig
{
    public uint ModelID; // names the model in other tables
    [Text(256)] public string ModelFile; // the figure, a file of content
    [Text(256)] public string FrameConfigFile; // for frame sprites: how they are played
    public int ShowType; // 0: frame sprites, 1: skeletal animation
    public int IsShowShadow; // 1: it has a shadow
    public float ShadowScale, ShadowHeight, ShadowOffsetX; // the shadow's size and place
    public float ModelScale, UIScale; // its size in battle and in windows
    public float AppearAnimaTime; // seconds that it takes to appear
    public float BaseMoveSpeed; // units a second at which its walk looks right
    public byte IsOverlapByAABB; // 1: touches others by its box instead of its circle
    public float CapsuleRadius, CapsuleHeight; // where blows hit it
    public float WalkRadius; // how near others come
    public float HitFlashColorR, HitFlashColorG, HitFlashColorB; // 0 to 255: it flashes in this colour when it is hit
    public float HitFullFlashTime, HitFlashTime; // seconds that the flash lasts, and that it stays at its height
    public float HitFlashVal; // how strong it is
    public float HitFlashBias;
    [Text(256)] public string HitEffect; // shown at its breast when it is hit
    public float HintEffectOffsetX, HintEffectOffsetY; // the place of HitEffect
    public uint ShowEffID; // the row of CommonEffectConfig that warns of the place where a boss will appear
    public float ShowEffTime;
    public ModelEffectConfig BronEffect;
    public float DeathFadeOutDurTime;
    public ModelEffectConfig DeathEffect; // shown when it dies
    public int DeathEffectSound; // heard when it dies
    public int StepSoundID; // its steps; only both together
    [Text(256)] public string StepVisualEffect; // its steps; only both together
    public float MoveRotSpeed, ShootRotSpeed; // degrees a second, walking and aiming
    public int HitSoundMatId; // what blows sound like on it
    [Text(256)] public string HitScaleCurve; // a curve in content by which a blow squashes it
    public float HitScaleCurveTime; // seconds that this takes
    public uint SelfEffectID; // an effect that is always on it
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
public partial class PlayerModelPairConfig
{
    public byte BodyType; // `RoleBodyType`
    public uint ClothId; // the clothes, as equipment or fashion
    public uint ModelID;
}

[Record]
public partial class WeaponClothModelConfig
{
    public uint ModelID;
    [Text(128)] public string ModelFileUI; // its template in windows, where that is another
    public ModelData ModelData;
    [Text(256)] public string WeaponBullet; // the bullet's template, which is loaded before a battle
    [Text(256)] public string WeaponHitPath;
    public int ModelSortingOrder;
    public float Offset; // how far it is moved to the side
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
    public uint ModelID; // names the figure in other tables
    public float UIScale; // its size and place in windows
    [Text(256)] public string ModelFile; // a file of content
    public float UIOffsetX, UIOffsetY; // its size and place in windows
    public uint SelfEffectID; // an effect that is always on it
}

[Record]
public partial class ModelHorseConfig
{
    public uint ID;
    public uint ActorModelID; // the rider's figure
    public uint HorseModelID; // the mount's figure
    public float ModelPosX, ModelPosY, UIModelPosX, UIModelPosY;
    [Text(64)] public string BindHorseNode; // where on the mount he sits
    public float BattleCHOffY; // how much higher his title stands in a battle
    public float UICHOffY; // how much higher his title stands in windows
}
