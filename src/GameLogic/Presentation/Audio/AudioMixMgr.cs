/*
 * Looks up a mixer group on its first request and caches it. A failed load or lookup leaves null,
 * so the next request tries again.
 */
using Engine;

namespace Q9Game;

/// <summary>Finds the mixer's groups.</summary>
public sealed class AudioMixMgr
{
    private const string c_mixer = "Media/AudioMix/AudioMix";

    /// <summary>
    /// Indexed by GameAudioMixType, whose values start at 1, so entry 0 only fills the gap; Skill
    /// is 5 and gives Scene/Skill.
    /// </summary>
    private static readonly string[] s_paths =
        ["", "Bgm/LevelBgm", "Bgm/UIBgm", "Scene/NpcTalk", "Scene/HeroTalk", "Scene/Skill", "Scene/SceneSound", "UI/Button", "UI/Effect"];

    private readonly AudioGroup?[] m_allMixGroup = new AudioGroup?[s_paths.Length];
    private AudioMixer? m_mix;

    /// <returns>Null when the mixer has no such group. Sounds play without one, too.</returns>
    public AudioGroup? GetGroup(GameAudioMixType type) => m_allMixGroup[(int)type] ??= FindGroup(s_paths[(int)type]);

    private AudioGroup? FindGroup(string path)
    {
        m_mix ??= DResources.LoadResourceAsset<AudioMixer>(c_mixer);
        if (m_mix is null)
        {
            DLogger.Warning("load audio mix failed");
            return null;
        }

        return DEngineUtil.AudioMixerFindMatchingGroups(m_mix, path);
    }
}
