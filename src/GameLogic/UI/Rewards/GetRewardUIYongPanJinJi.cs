namespace Q9Game;

/// <inheritdoc/>
public sealed class GetRewardUIYongPanJinJi : GetRewardUI;
