namespace Q9Game;

/// <summary>Asks for a review in the store.</summary>
public sealed class StoreCommentDataMgr : BaseLogicSys<StoreCommentDataMgr>;
