namespace Q9Game;

public sealed class DebugSys : BaseLogicSys<DebugSys>;
