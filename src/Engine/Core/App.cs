using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The program and the machine it runs on.</summary>
public static class App
{
    private const string Name = "Swordsmen";

    /// <summary>The program's own files; nothing is written here.</summary>
    public static string DataPath { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Where the player's own files go. It stays the same when the program is moved or renewed.</summary>
    public static string SaveFolder { get; set; } = FindSaveFolder();

    /// <summary>Made at random on the first start and then kept.</summary>
    public static string DeviceId
    {
        get
        {
            const string Key = "device id";
            if (Preferences.Get(Key).Length == 0)
            {
                Preferences.Set(Key, Guid.NewGuid().ToString("N"));
            }

            return Preferences.Get(Key);
        }
    }

    public static string DeviceModel => $"{RuntimeInformation.OSDescription} ({RuntimeInformation.OSArchitecture})";

    public static bool HasNetwork => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>The program ends with the frame that runs.</summary>
    public static bool IsQuitting { get; private set; }

    public static void Quit() => IsQuitting = true;

    /// <summary>Ends the program and starts it anew, as it was started.</summary>
    public static void Restart()
    {
        var program = Environment.ProcessPath!;
        var arguments = Environment.GetCommandLineArgs();
        var isHosted = Path.GetFileNameWithoutExtension(program) == "dotnet";
        Process.Start(program, isHosted ? arguments : arguments[1..]).Dispose();
        Quit();
    }

    /// <summary>Opens a page in the system's browser. Other addresses could start a program and are refused.</summary>
    public static bool OpenUrl(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var url) || (url.Scheme != Uri.UriSchemeHttp && url.Scheme != Uri.UriSchemeHttps))
        {
            Log.Warning($"no web address: {address}");
            return false;
        }

        return Guard.Run(url, static u => Process.Start(new ProcessStartInfo(u.AbsoluteUri) { UseShellExecute = true })?.Dispose());
    }

    internal static void Reset() => IsQuitting = false;

    private static string FindSaveFolder()
    {
        var own = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        return Path.Combine(own.Length > 0 ? own : AppContext.BaseDirectory, Name);
    }
}
