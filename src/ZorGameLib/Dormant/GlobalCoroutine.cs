namespace ZorGame;

/// <summary>Host for routines that belong to no scene object.</summary>
public sealed class GlobalCoroutine : BBehaviourSingleton<GlobalCoroutine>;
