namespace Q9Game;

/// <summary>The session with the server and the data of who is logged in.</summary>
public sealed class DataCenterSys : BaseLogicSys<DataCenterSys>;
