using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// X11 ends a program by default when one request fails. Requests can fail through no fault of the game's: another program asks for
/// what was copied here and is gone before the answer. They cost a line in the log.
/// </summary>
internal static unsafe class DisplayErrors
{
    /// <summary>Makes X11 log failed requests instead of ending the program.</summary>
    public static void InstallHandler()
    {
        if (SDL.SDL3.SDL_GetCurrentVideoDriver() != "x11" || !NativeLibrary.TryLoad("libX11.so.6", out var library)) return;
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, ErrorEvent*, int>, nint>)NativeLibrary.GetExport(library, "XSetErrorHandler"))(&LogError);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int LogError(nint display, ErrorEvent* error)
    {
        Log.Info($"the display refused request {error->Request} with error {error->Code}");
        return 0;
    }

    /// <summary>Laid out as the library has it.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct ErrorEvent
    {
        private readonly int m_kind;
        private readonly nint m_display;
        private readonly nuint m_resource, m_serial;
        public readonly byte Code, Request;
    }
}
