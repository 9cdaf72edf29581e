using System.Security.Cryptography;
using System.Text.Json.Nodes;

namespace ContentBuilder;

/// <summary>
/// The text that bundles are enciphered with. A release takes it from the variable BUNDLE_KEY, so that players can go on using
/// what they have; otherwise it is made up once on each machine. The game reads it in its configuration.
/// </summary>
internal static class BundleKey
{
    private const string Variable = "BUNDLE_KEY", Setting = "ab_key", Configuration = "StreamingAssets/Config.bytes";
    private const int Length = 20;

    public static string Text(Build build)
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
        configuration[Setting] = Text(package.Build);
        package.Build.Write("content/" + Configuration, System.Text.Encoding.UTF8.GetBytes(configuration.ToJsonString()));
    }
}
