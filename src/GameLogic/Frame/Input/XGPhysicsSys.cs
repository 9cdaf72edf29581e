namespace Q9Game;

/// <summary>Keeps the physics' place in the order of the systems; the engine steps the physics itself.</summary>
public sealed class XGPhysicsSys : BaseLogicSys<XGPhysicsSys>;
