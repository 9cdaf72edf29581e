namespace Smoke;

/// <summary>Ends the run: a screen, text or reply that was expected hasn't come in time.</summary>
internal sealed class StuckException(string message) : Exception(message);
