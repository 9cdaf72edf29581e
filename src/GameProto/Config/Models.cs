namespace ResDef;

[Record]
public partial class ModelConfig
{
    public uint ModelID; // id used in other tables
    [Text(256)] public string ModelFile; // path of the model in content
    [Text(256)] public string FrameConfigFile; // for frame sprites: file that describes their animation
    public int ShowType; // 0: frame sprites, 1: skeletal animation
    public int IsShowShadow; // 1: it has a shadow
    public float ShadowScale, ShadowHeight, ShadowOffsetX; // size and position of the shadow; a negative height lowers the body, too, as flyers need
    public float ModelScale, UIScale; // scale in battles, and in windows
    public float AppearAnimaTime; // seconds of its appearance
    public float BaseMoveSpeed; // speed in units per second that its walking animation was made for
    public byte IsOverlapByAABB; // 1: hit tests use a box, otherwise a capsule
    public float CapsuleRadius, CapsuleHeight; // size of the capsule for hit tests
    public float WalkRadius; // radius that other actors can't enter
    public float HitFlashColorR, HitFlashColorG, HitFlashColorB; // colour of the flash when it is hit, 0 to 255
    public float HitFullFlashTime, HitFlashTime; // seconds of the whole flash, and of its part before it fades
    public float HitFlashVal; // strength of the flash
    public float HitFlashBias; // nothing reads it
    [Text(256)] public string HitEffect; // effect shown at its chest when it is hit
    public float HintEffectOffsetX, HintEffectOffsetY; // position of HitEffect
    public uint ShowEffID; // row of `CommonEffectConfig`: warning at the place where a boss will appear
    public float ShowEffTime; // seconds of the warning; nothing reads it
    public ModelEffectConfig BronEffect;
    public float DeathFadeOutDurTime; // seconds in which the body fades; nothing reads it
    public ModelEffectConfig DeathEffect; // effect at its death
    public int DeathEffectSound; // sound at its death
    public int StepSoundID; // sound of its steps; only played if StepVisualEffect is set
    [Text(256)] public string StepVisualEffect; // must be set for the sound of its steps; isn't shown itself
    public float MoveRotSpeed, ShootRotSpeed; // rotation speed in degrees per second, when walking and when aiming
    public int HitSoundMatId; // TargetMatId of `SoundSkillHitMatConfig`: selects the sound of hits
    [Text(256)] public string HitScaleCurve; // curve in content for its deformation when it is hit
    public float HitScaleCurveTime; // seconds of the deformation
    public uint SelfEffectID; // permanent effect
    [Fixed(3)] public uint[] UISceneEffectID; // 0: empty
    [Fixed(2)] public DummyPointPosData[] DummyPoint;
}

[Record]
public partial class ModelEffectConfig
{
    [Text(256)] public string Path;
    [Text(64)] public string Dummy; // point of the model where it is shown
    public float DurTime; // duration in seconds
    public float Scale;
}

[Record]
public partial class DummyPointPosData { [Text(256)] public string DummyPointName; public float PosX, PosY; }

public enum RoleBodyType
{
    ROLE_BODY_NONE = 0,
    ROLE_BODY_MALE = 1,
    ROLE_BODY_FEMALE = 2,
}

/// <summary>The model for a body type and its clothes.</summary>
[Record]
public partial class PlayerModelPairConfig
{
    public byte BodyType; // `RoleBodyType`
    public uint ClothId; // id of the clothes: equipment or fashion
    public uint ModelID;
}

[Record]
public partial class WeaponClothModelConfig
{
    public uint ModelID;
    [Text(128)] public string ModelFileUI; // template for windows, if it differs
    public ModelData ModelData;
    [Text(256)] public string WeaponBullet; // template of the bullet; loaded before a battle
    [Text(256)] public string WeaponHitPath; // nothing reads it
    public int ModelSortingOrder;
    public float Offset; // horizontal offset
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
    public uint ModelID; // id used in other tables
    public float UIScale; // scale in windows
    [Text(256)] public string ModelFile; // path of the model in content
    public float UIOffsetX, UIOffsetY; // position in windows
    public uint SelfEffectID; // permanent effect
}

[Record]
public partial class ModelHorseConfig
{
    public uint ID;
    public uint ActorModelID; // model of the rider
    public uint HorseModelID; // model of the mount
    public float ModelPosX, ModelPosY, UIModelPosX, UIModelPosY;
    [Text(64)] public string BindHorseNode; // node of the mount to which the rider is attached
    public float BattleCHOffY; // additional height of the title in battles
    public float UICHOffY; // additional height of the title in windows
}
