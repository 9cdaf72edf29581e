using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.Versioning;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// Saves passwords in the system's credential store. On systems without one nothing is saved, nor in tests and tours, which don't call
/// <see cref="UseSystemStore"/>.
/// </summary>
public static class SecretStore
{
    private const string c_service = "Swordsmen";

    private static readonly UTF8Encoding s_encoding = new(encoderShouldEmitUTF8Identifier: false);

    /// <summary>
    /// Returns the password that was saved under a name; empty when there is none. Never call it on the main thread: it waits until the player has unlocked
    /// the store.
    /// </summary>
    public static Func<string, string> Read { get; set; } = static _ => "";

    /// <summary>
    /// Saves a password under a name, which other users of the machine can see. Doesn't wait for the store: the returned task does, and the password is saved
    /// even if the game ends before it.
    /// </summary>
    public static Func<string, string, Task> Write { get; set; } = static (_, _) => Task.CompletedTask;

    public static void UseSystemStore() => (Read, Write) = (ReadEntry, WriteEntry);

    private static string ReadEntry(string name)
    {
        if (OperatingSystem.IsWindows())
            return Unprotect(Preferences.Get(name));

        // The tool of macOS would print other characters than ASCII in hexadecimal, so the password is saved with escapes.
        return OperatingSystem.IsMacOS()
            ? Uri.UnescapeDataString(Run("security", ["find-generic-password", "-s", c_service, "-a", Escape(name), "-w"], "").Result.TrimEnd('\n'))
            : Run("secret-tool", ["lookup", "application", c_service, "key", Escape(name)], "").Result;
    }

    private static Task WriteEntry(string name, string secret)
    {
        if (OperatingSystem.IsMacOS())
            return Run("security", ["-i"], $"add-generic-password -U -s {c_service} -a \"{Escape(name)}\" -w {Uri.EscapeDataString(secret)}\n");

        if (!OperatingSystem.IsWindows())
            return Run("secret-tool", ["store", $"--label={c_service}", "application", c_service, "key", Escape(name)], secret);

        Preferences.Set(name, Protect(secret));
        return Task.CompletedTask;
    }

    /// <summary>
    /// Escapes a name for the command line tools: quotes or a line break in it could start other commands. Spaces stay, because earlier versions have saved
    /// passwords under names with some.
    /// </summary>
    private static string Escape(string name) => Uri.EscapeDataString(name).Replace("%20", " ");

    [SupportedOSPlatform("windows")]
    private static string Protect(string secret)
    {
        try
        {
            return Convert.ToBase64String(ProtectedData.Protect(s_encoding.GetBytes(secret), null, DataProtectionScope.CurrentUser));
        }
        catch (CryptographicException)
        {
            return "";
        }
    }

    [SupportedOSPlatform("windows")]
    private static string Unprotect(string kept)
    {
        if (kept.Length == 0)
            return "";

        try
        {
            return s_encoding.GetString(ProtectedData.Unprotect(Convert.FromBase64String(kept), null, DataProtectionScope.CurrentUser));
        }
        catch (Exception e) when (e is CryptographicException or FormatException)
        {
            return "";
        }
    }

    /// <summary>
    /// Starts a command line tool. The secret is passed by its input, because other users can read the arguments of a process. The tool may outlive the game:
    /// if it were killed, the system's question would stay, and its store might answer nobody any more.
    /// </summary>
    /// <returns>What the tool writes; empty when it fails.</returns>
    private static async Task<string> Run(string tool, string[] arguments, string input)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(tool, arguments)
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                RedirectStandardError = true,
                StandardInputEncoding = s_encoding,
                StandardOutputEncoding = s_encoding,
            })!;
            process.StandardInput.Write(input);
            process.StandardInput.Close();
            var answer = await process.StandardOutput.ReadToEndAsync();
            await process.WaitForExitAsync();
            return process.ExitCode == 0 ? answer : "";
        }
        catch (Exception e) when (e is Win32Exception or IOException)
        {
            // This system has no such tool.
            return "";
        }
    }
}
