using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A sound of the table with all its variants.</summary>
public sealed class SoundItemConfig(List<SoundBaseConfig> variants)
{
    public readonly List<SoundBaseConfig> m_listList = variants;

    public int m_audioResId => m_listList[0].SoundID;

    public SoundPlayMode m_mode => (SoundPlayMode)m_listList[0].PlayerMode;

    /// <summary>Number of times that the sound may play at once. 0 counts as 1.</summary>
    public int MaxPlayNumOnce => m_listList[0].MaxPlayNumOnce;

    public bool IsLoop => m_mode != SoundPlayMode.SOUND_PLAY_ONCE;

    /// <param name="last">The variant that was played last; below 0 before the first.</param>
    public int SelectNext(int last) => m_mode switch
    {
        SoundPlayMode.SOUND_PLAY_ONCE => 0,
        SoundPlayMode.SOUND_PLAY_LOOP_SEQ => (last + 1) % m_listList.Count,
        _ => GameRandom.Instance.Next(m_listList.Count),
    };
}

/// <summary>Tables of sounds, and of those that materials make when they strike each other.</summary>
public sealed class AudioConfigMgr : Singleton<AudioConfigMgr>
{
    private readonly ResDictionaryList<int, SoundBaseConfig> m_sounds = new(static row => row.SoundID);
    private readonly Dictionary<int, SoundItemConfig> m_items = [];

    private readonly ResDictionaryList<(int Skill, int Target), SoundSkillHitMatConfig> m_hits = new(static row => (row.SkillMatId, row.TargetMatId));

    /// <summary>The sounds of all materials that strike each other.</summary>
    public IEnumerable<int> HitSounds => m_hits.Data.Values.SelectMany(static rows => rows).Select(static row => row.SoundID);

    public SoundItemConfig? GetSoundItemCfg(int soundID)
    {
        if (m_items.TryGetValue(soundID, out var item))
            return item;

        if (m_sounds.Data.TryGetValue(soundID, out var rows))
            return m_items[soundID] = new(rows);

        if (soundID != 0)
            DLogger.Warning("there is no sound {0}", soundID);

        return null;
    }

    /// <summary>Draws the sound of one material striking another; 0 for none.</summary>
    public int GetHitSoundId(int skillMatId, int targetMatId) =>
        m_hits.Data.TryGetValue((skillMatId, targetMatId), out var rows)
        && ZorUtil.RandomItem(rows, randomNum: 1, static row => row.PlayWeight, isPutBack: false) is [var drawn, ..] ? drawn.SoundID : 0;
}
