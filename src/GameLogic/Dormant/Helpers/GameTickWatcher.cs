using ZorGame;

namespace Q9Game;

/// <inheritdoc/>
public sealed class GameTickWatcher : BTickWatcher;
