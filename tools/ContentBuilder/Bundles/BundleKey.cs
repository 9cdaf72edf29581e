using System.Security.Cryptography;
using System.Text.Json.Nodes;

namespace ContentBuilder;

/// <summary>
/// The key that bundles are encrypted with. A release sets it by the environment variable BUNDLE_KEY, so that installed bundles stay
/// readable; otherwise each machine generates its own once. The game reads it from its configuration.
/// </summary>
internal static class BundleKey
{
    private const string c_variable = "BUNDLE_KEY", c_setting = "ab_key", c_configuration = "StreamingAssets/Config.bytes";
    private const int c_length = 20;

    public static string GetOrCreate(Build build)
    {
        if (Environment.GetEnvironmentVariable(c_variable) is { Length: > 0 } given)
            return given;

        var file = build.Output.TrimEnd('/', '\\') + ".key";
        if (!File.Exists(file))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, RandomNumberGenerator.GetString("ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz23456789", c_length));
        }

        return File.ReadAllText(file);
    }

    public static void WriteConfiguration(Package package)
    {
        var configuration = JsonNode.Parse(package.Read(c_configuration))!;
        configuration[c_setting] = GetOrCreate(package.Build);
        package.Build.Write("content/" + c_configuration, System.Text.Encoding.UTF8.GetBytes(configuration.ToJsonString()));
    }
}
