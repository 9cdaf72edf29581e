using System.Security.Cryptography;
using System.Text.Json.Nodes;

namespace ContentBuilder;

/// <summary>
/// The key that bundles are encrypted with. A release sets it by the environment variable BUNDLE_KEY, so that installed bundles stay
/// readable; otherwise each machine generates its own once. The game reads it from its configuration.
/// </summary>
internal static class BundleKey
{
    private const string Variable = "BUNDLE_KEY", Setting = "ab_key", Configuration = "StreamingAssets/Config.bytes";
    private const int Length = 20;

    public static string GetOrCreate(Build build)
    {
        if (Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } given)
        {
            return given;
        }

        var file = build.Output.TrimEnd('/', '\\') + ".key";
        if (!File.Exists(file))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, RandomNumberGenerator.GetString("ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz23456789", Length));
        }

        return File.ReadAllText(file);
    }

    public static void WriteConfiguration(Package package)
    {
        var configuration = JsonNode.Parse(package.Read(Configuration))!;
        configuration[Setting] = GetOrCreate(package.Build);
        package.Build.Write("content/" + Configuration, System.Text.Encoding.UTF8.GetBytes(configuration.ToJsonString()));
    }
}
