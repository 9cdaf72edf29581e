using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics.X86;
using System.Text;

namespace Engine;

/// <summary>How the machine reaches the network.</summary>
public enum NetworkKind
{
    None = 0,

    /// <summary>Through a phone's carrier: every byte may cost.</summary>
    Carrier = 1,
    Local = 2,
}

/// <summary>The program and the machine it runs on.</summary>
public static class App
{
    private const string c_name = "Swordsmen";

    /// <summary>The program's own files; nothing is written here.</summary>
    public static string DataPath { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>The program's files that are read as they are, by their names.</summary>
    public static string StreamingPath => Path.Combine(DataPath, "StreamingAssets");

    /// <summary>Folder for saved files. It stays the same when the program is moved or updated.</summary>
    public static string SaveFolder { get; set; } = FindSaveFolder();

    /// <summary>A random id, created on the first start and kept.</summary>
    public static string DeviceId
    {
        get
        {
            const string Key = "device id";
            if (Preferences.Get(Key).Length == 0)
                Preferences.Set(Key, Guid.NewGuid().ToString("N"));

            return Preferences.Get(Key);
        }
    }

    public static string DeviceName => Environment.MachineName;

    public static string SystemName => RuntimeInformation.OSDescription;

    /// <summary>The processor's model name; where it has none, its architecture.</summary>
    public static string ProcessorName
    {
        get
        {
            const int nameLeaf = unchecked((int)0x80000002), leaves = 3;
            if (!X86Base.IsSupported)
                return $"{RuntimeInformation.ProcessArchitecture}";

            int[] words = [.. Enumerable.Range(nameLeaf, leaves).Select(static leaf => X86Base.CpuId(leaf, 0))
                .SelectMany(static id => (int[])[id.Eax, id.Ebx, id.Ecx, id.Edx])];
            return Encoding.ASCII.GetString(MemoryMarshal.AsBytes(words.AsSpan())).Trim('\0', ' ');
        }
    }

    /// <summary>Memory of the machine in megabytes.</summary>
    public static int Memory => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    public static string DeviceModel => $"{SystemName} ({RuntimeInformation.OSArchitecture})";

    public static bool HasNetwork => Network != NetworkKind.None;

    public static NetworkKind Network => NetworkSource();

    /// <summary>Returns the kind of network. Phones and tests set their own; a desktop can't tell one network from another.</summary>
    public static Func<NetworkKind> NetworkSource { get; set; } =
        static () => NetworkInterface.GetIsNetworkAvailable() ? NetworkKind.Local : NetworkKind.None;

    /// <summary>The system's language: "en", "zh-Hant". Empty when it is unknown.</summary>
    public static string Language { get; set; } = "";

    /// <summary>Whether the program ends after this frame.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>Starts another program. Tests give their own.</summary>
    public static Action<ProcessStartInfo> Launch { get; set; } = static program => Process.Start(program)?.Dispose();

    /// <summary>Flashes the window's entry in the task bar.</summary>
    public static Action RequestAttention { get; set; } = static () => { };

    /// <summary>
    /// Opens the sound device if there was none before, or if it was lost. The window does so by itself when it gets the focus. With true, it also tries
    /// again soon after an attempt that took long in vain.
    /// </summary>
    public static Action<bool> RestoreSound { get; set; } = static _ => { };

    public static void Quit() => IsQuitting = true;

    /// <summary>Restarts the program with the same arguments.</summary>
    public static void Restart()
    {
        var program = Environment.ProcessPath!;
        var arguments = Environment.GetCommandLineArgs();
        var isHosted = Path.GetFileNameWithoutExtension(program) == "dotnet";
        Launch(new(program, isHosted ? arguments : arguments[1..]));
        Quit();
    }

    /// <summary>Opens a page in the system's browser. Other addresses could start a program and are refused.</summary>
    /// <param name="ownScheme">One more kind of address that the caller vouches for.</param>
    public static bool OpenUrl(string address, string? ownScheme = null)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var url) || !(IsWeb(url) || url.Scheme == ownScheme))
        {
            Log.Warning($"no web address: {address}");
            return false;
        }

        return Guard.Run(url, static u => Launch(new(u.AbsoluteUri) { UseShellExecute = true }));
    }

    /// <summary>
    /// Closes the save folder to other users of the machine. Creates it if it is missing; another one than the default that exists, or a link, stays as it is,
    /// because the player may share it.
    /// </summary>
    public static void ProtectSaveFolder()
    {
        const UnixFileMode owner = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        if (OperatingSystem.IsWindows())
            return;

        try
        {
            var folder = Directory.CreateDirectory(SaveFolder, owner);
            if (SaveFolder == FindSaveFolder() && folder.LinkTarget is null)
                folder.UnixFileMode &= owner;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"can't protect {SaveFolder}: {e.Message}");
        }
    }

    internal static void Reset() => IsQuitting = false;

    private static bool IsWeb(Uri url) => url.Scheme == Uri.UriSchemeHttp || url.Scheme == Uri.UriSchemeHttps;

    private static string FindSaveFolder()
    {
        // The folder is created by the first write, whose caller can show an error.
        var own = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(own.Length > 0 ? own : AppContext.BaseDirectory, c_name);
    }
}
