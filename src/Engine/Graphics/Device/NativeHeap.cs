using System.Runtime.InteropServices;

namespace Engine;

/// <summary>On Linux the C library keeps what unpacked pictures have left, hundreds of megabytes, until it is told to give it back.</summary>
internal static unsafe class NativeHeap
{
    private static readonly delegate* unmanaged<nuint, int> s_trim =
        NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim) ? (delegate* unmanaged<nuint, int>)trim : null;

    public static void Trim()
    {
        if (s_trim is not null)
        {
            s_trim(0);
        }
    }
}
