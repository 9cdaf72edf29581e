using System.Text;

namespace BattleCore.Tests;

/// <summary>The display data of all tests, written as designers write it.</summary>
internal static class TestSkills
{
    /// <summary>Half a second of animation and nothing else.</summary>
    public const uint Swing = 1;

    private static readonly Dictionary<string, string> s_skills = new()
    {
        [$"SkillDisp/{Swing}"] = """{ "m_allElemAnimation": [{ "m_animatorId": 1, "m_animatorTime": { "m_durTime": 0.5 } }] }""",
    };

    public static SkillDispData? Load(string path) =>
        s_skills.TryGetValue(path, out string? json) ? SkillDispReader.Read(Encoding.UTF8.GetBytes(json)) : null;
}
