using System.Text.Json;
using BattleCore;

namespace ContentBuilder;

/// <summary>Reads JSON files of battles (skills, map layouts) and reports syntax errors.</summary>
internal static class BattleJson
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
