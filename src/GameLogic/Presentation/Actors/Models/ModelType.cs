namespace Q9Game;

/// <summary>The parts of a figure; each is there once at most.</summary>
public enum ModelType
{
    NoneModelType,
    MainModelType,
    WeaponModelType,
    ClothModelType,
    HorseModelType,
    EffectModelType,
    WingModelType,
    FaBaoModelTypeLeft,
    FaBaoModelTypeRight,
    ShadowPlayerEffectType,
    OrientationModelType,
    ActorShadowModelType,
    ActorEliteSignType,
    FaBaoModelType,
    ActorApertureModelType,
    MaxModelType,
}
