using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Returns free native memory to the system. On Linux the C library keeps hundreds of megabytes that decoded images have used.</summary>
internal static unsafe class NativeHeap
{
    private static readonly delegate* unmanaged<nuint, int> s_trim =
        NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim) ? (delegate* unmanaged<nuint, int>)trim : null;

    public static void Trim()
    {
        if (s_trim is not null)
            s_trim(0);
    }
}
