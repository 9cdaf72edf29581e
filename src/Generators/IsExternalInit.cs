namespace System.Runtime.CompilerServices;

/// <summary>Lets this old target framework compile records.</summary>
internal static class IsExternalInit;
