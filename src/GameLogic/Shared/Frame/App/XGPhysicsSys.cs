namespace Q9Game;

/// <summary>Placeholder in the list of logic systems. The engine steps the physics itself.</summary>
public sealed class XGPhysicsSys : BaseLogicSys<XGPhysicsSys>;
