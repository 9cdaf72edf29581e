using ZorGame;

namespace Q9Game;

/// <summary>A stopwatch that starts when it is created. It differs from <see cref="BTickWatcher"/> only by its name.</summary>
public sealed class GameTickWatcher : BTickWatcher;
