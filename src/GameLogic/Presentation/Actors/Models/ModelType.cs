namespace Q9Game;

/// <summary>Types of models that make up an actor. It has at most one of each.</summary>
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
