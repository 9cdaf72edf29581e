namespace Q9Game;

public sealed class InPutSys : BaseLogicSys<InPutSys>;
