namespace Q9Game;

/// <summary>Friends and the stamina they send.</summary>
public sealed class FriendMgr : BaseLogicSys<FriendMgr>;
