namespace ZorGame;

/// <summary>Keeps a service interface out of the scripts' reach.</summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class ZorLuaNotExportAttribute : Attribute;
