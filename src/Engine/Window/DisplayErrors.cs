using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Handles errors of X11, which by default ends the program when a request fails. A request may fail through no fault of the game: another program
/// asks for the clipboard's content and is gone before the answer.
/// </summary>
internal static unsafe class DisplayErrors
{
    /// <summary>Makes X11 log failed requests instead of ending the program.</summary>
    public static void InstallHandler()
    {
        if (SDL.SDL3.SDL_GetCurrentVideoDriver() != "x11" || !NativeLibrary.TryLoad("libX11.so.6", out var library))
            return;

        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, ErrorEvent*, int>, nint>)NativeLibrary.GetExport(library, "XSetErrorHandler"))(&LogError);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int LogError(nint display, ErrorEvent* error)
    {
        Log.Info($"the display refused request {error->Request} with error {error->Code}");
        return 0;
    }

    /// <summary>The error record of X11, with its memory layout.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct ErrorEvent
    {
        private readonly int m_kind;
        private readonly nint m_display;
        private readonly nuint m_resource, m_serial;
        public readonly byte Code, Request;
    }
}
