using System.ComponentModel;
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>Saves passwords in the system's credential store. On systems without one nothing is saved.</summary>
public static class SecretStore
{
    private const string c_service = "Swordsmen";
    private const int c_maxWaitMilliseconds = 3000;

    /// <summary>Returns the password that was saved under a key; empty when there is none.</summary>
    public static string Get(string key)
    {
        if (OperatingSystem.IsWindows())
            return Unprotect(Preferences.Get(key));

        return OperatingSystem.IsMacOS()
            ? Run("security", ["find-generic-password", "-s", c_service, "-a", key, "-w"], "").TrimEnd('\n')
            : Run("secret-tool", ["lookup", "application", c_service, "key", key], "");
    }

    public static void Set(string key, string secret)
    {
        if (OperatingSystem.IsWindows())
            Preferences.Set(key, Protect(secret));
        else if (OperatingSystem.IsMacOS())
            Run("security", ["-i"], $"add-generic-password -U -s {c_service} -a \"{key}\" -w {Quote(secret)}\n");
        else
            Run("secret-tool", ["store", $"--label={c_service}", "application", c_service, "key", key], secret);
    }

    private static string Quote(string text) => $"\"{text.Replace("\\", @"\\").Replace("\"", "\\\"").ReplaceLineEndings("")}\"";

    private static string Protect(string secret) =>
        OperatingSystem.IsWindows() ? Convert.ToBase64String(ProtectedData.Protect(Encoding.UTF8.GetBytes(secret), null, DataProtectionScope.CurrentUser)) : "";

    private static string Unprotect(string kept)
    {
        try
        {
            return kept.Length > 0 && OperatingSystem.IsWindows()
                ? Encoding.UTF8.GetString(ProtectedData.Unprotect(Convert.FromBase64String(kept), null, DataProtectionScope.CurrentUser))
                : "";
        }
        catch (Exception e) when (e is CryptographicException or FormatException)
        {
            return "";
        }
    }

    /// <summary>Runs a command line tool. The secret is passed by its input, because other users can read the arguments of a process.</summary>
    /// <returns>What the tool has written; empty when it failed.</returns>
    private static string Run(string tool, string[] arguments, string input)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(tool, arguments)
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            process.StandardInput.Write(input);
            process.StandardInput.Close();
            var answer = process.StandardOutput.ReadToEndAsync();
            if (process.WaitForExit(c_maxWaitMilliseconds))
                return process.ExitCode == 0 ? answer.Result : "";

            process.Kill();
        }
        catch (Exception e) when (e is Win32Exception or IOException)
        {
            // This system has no such tool.
        }

        return "";
    }
}
