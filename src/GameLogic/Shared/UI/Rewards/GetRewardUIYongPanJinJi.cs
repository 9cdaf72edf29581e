namespace Q9Game;

/// <summary>Shows the rewards of a draw that has moved the player up a floor of the pagoda.</summary>
public sealed class GetRewardUIYongPanJinJi : GetRewardUI;
