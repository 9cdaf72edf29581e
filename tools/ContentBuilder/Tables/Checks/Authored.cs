using System.Text.Json;
using BattleCore;

namespace ContentBuilder;

/// <summary>Reads what designers wrote for battles, and reports what can't be read.</summary>
internal static class Authored
{
    public static T? Read<T>(Build build, string file) where T : class
    {
        try
        {
            return AuthoredData.Read<T>(File.ReadAllBytes(file));
        }
        catch (JsonException e)
        {
            build.Report(file, (int)(e.LineNumber ?? 0) + 1, e.Message);
            return null;
        }
    }
}
