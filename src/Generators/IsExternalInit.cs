namespace System.Runtime.CompilerServices;

/// <summary>The compiler needs this type for records, and the old target framework lacks it.</summary>
internal static class IsExternalInit;
