using System.Text;

namespace BattleCore.Tests;

/// <summary>Skill display data for tests: the game's own, and some for tests only.</summary>
internal static class TestSkills
{
    /// <summary>Only an animation of half a second.</summary>
    public const uint Swing = 1;

    /// <summary>Two volleys of three darts, which pierce one enemy and bounce off two walls.</summary>
    public const uint ThrowDarts = 2;

    /// <summary>A jump to the target, from 0.2 to 0.8 seconds.</summary>
    public const uint Leap = 3;

    /// <summary>A sub-skill that adds an effect, and lets the main skill's bullets bounce.</summary>
    public const uint More = 4;

    /// <summary>Summons monsters that have this skill, too.</summary>
    public const uint CallPack = 90;

    private static readonly Dictionary<string, string> s_skills = new()
    {
        [$"SkillDisp/{CallPack}"] = $$"""
            {
                "m_allElemSummonNpc": [{ "m_npcResID": {{TestTables.PackLeader}} }],
                "m_allElemSound": [{ "m_audioConfig": { "m_soundResId": 7 } }],
                "m_allElemBuff": [{ "m_buffId": {{TestBuffs.Strength}} }],
                "m_allElemEffect": [{ "m_effectInfo": { "m_prefabPath": "Effect/Howl" }, "m_effectInfo2": { "m_prefabPath": "Effect/Howl" } }]
            }
            """,
        [$"SkillDisp/{Swing}"] = """{ "m_allElemAnimation": [{ "m_animatorId": 1, "m_animatorTime": { "m_durTime": 0.5 } }] }""",
        [$"SkillDisp/{ThrowDarts}"] = """
            {
                "m_allElemAnimation": [{ "m_animatorId": 1, "m_animatorTime": { "m_durTime": 0.4 } }],
                "m_allElemBullet": [{
                    "m_triggleStart": { "m_eventType": "TimeEvent", "m_eventTime": 0.1 },
                    "m_triggleStop": { "m_eventType": "TimeEvent", "m_eventTime": 0.4 },
                    "m_bulletData": {
                        "m_fireGroup": { "m_autoDegreeCount": 3, "m_autoDegreeDelta": 15, "m_degreeRandomDeltaMin": -5, "m_degreeRandomDeltaMax": 5 },
                        "m_seqTimeBulletNum": 1, "m_sceneReflectCount": 2, "m_hitActorType": "HitThrough", "m_hitThroughCount": 1
                    },
                    "m_impactData": { "m_ImpactType": "HIT_BACKOFF", "m_backOffDist": 0.3 }
                }]
            }
            """,
        [$"SkillDisp/{Leap}"] = """
            {
              "m_allElemAnimation": [{ "m_needAimToTargetDir": false, "m_animatorTime": { "m_durTime": 1 } }],
              "m_allElemTranslate": [{
                "m_triggleStart": { "m_eventType": "TimeEvent", "m_eventTime": 0.2 }, "m_triggleStop": { "m_eventType": "TimeEvent", "m_eventTime": 0.8 },
                "m_transParam": { "m_destType": "SKILL_JUMP_TO_POS" }
              }]
            }
            """,
        [$"SkillDisp/{More}"] = """
            {
              "m_allElemEffect": [{ "m_effectInfo": { "m_prefabPath": "more" } }, { "m_elemIndex": 2 }],
              "m_allSubElemBullet": [{ "m_changeType": "AddBulletHitScene" }]
            }
            """,
    };

    /// <summary>Ids of the game's skills. The test tables have a row for each.</summary>
    public static IEnumerable<uint> GameIds { get; } =
        [.. Directory.GetFiles(Folder, "*.json").Select(file => uint.Parse(Path.GetFileNameWithoutExtension(file))).Order()];

    private static string Folder => Path.Combine(AppContext.BaseDirectory, "SkillDisp");

    /// <summary>Whether the skill runs permanently: those of weapons, learned ones, and those of pets, transformations and treasures.</summary>
    public static bool IsAttached(uint id) => id is <= 300 or (> 22500 and < 24000);

    public static SkillDispData? Load(string path)
    {
        if (s_skills.TryGetValue(path, out var json))
            return AuthoredData.Read<SkillDispData>(Encoding.UTF8.GetBytes(json));

        var file = Path.Combine(AppContext.BaseDirectory, path + ".json");
        return File.Exists(file) ? AuthoredData.Read<SkillDispData>(File.ReadAllBytes(file)) : null;
    }
}
