namespace Smoke;

/// <summary>The player can't go on.</summary>
internal sealed class StuckException(string message) : Exception(message);
