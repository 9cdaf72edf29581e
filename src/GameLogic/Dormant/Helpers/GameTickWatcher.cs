using ZorGame;

namespace Q9Game;

/// <summary>A <see cref="BTickWatcher"/> under a name of the client's own. It adds nothing.</summary>
public sealed class GameTickWatcher : BTickWatcher;
