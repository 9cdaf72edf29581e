namespace Engine;

/// <summary>
/// A field that a copied component doesn't take over. Without it the copy gets values, texts, engine objects
/// and arrays or lists of them; delegates and other classes are never copied.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TransientAttribute : Attribute;

/// <summary>A class of plain settings that a copied component shares with its source.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SharedSettingsAttribute : Attribute;
