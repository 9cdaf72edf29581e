using ZorGame;

namespace Q9Game;

/// <inheritdoc cref="BSingleton{T}"/>
public abstract class Singleton<T> : BSingleton<T> where T : class, new();
