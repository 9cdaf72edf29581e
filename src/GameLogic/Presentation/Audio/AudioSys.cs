/*
 * Ties the audio classes to the game: it owns the sound manager and the mixer lookup, hands out
 * play ids and holds the object under which playbacks create their audio sources. OnInit makes
 * that parent and registers the callback for button clicks. OnUpdate drives the manager, which
 * moves playbacks along and frees finished sound effects.
 */
using Engine;

namespace Q9Game;

/// <summary>Sounds and music.</summary>
public sealed class AudioSys : BaseLogicSys<AudioSys>
{
    private readonly AudioMgr m_gameAudioMgr = new();
    private Transform? m_audioSourceRoot;
    private uint m_nextAudioGID = 1;

    public static AudioMgr GameMgr => Instance.m_gameAudioMgr;

    /// <summary>Whether the player has sounds switched on. Music has a switch of its own.</summary>
    public static bool IsSoundOn => ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams[SystemSaveData.Sound] == 1;

    public AudioMixMgr MixMgr { get; } = new();

    public override bool OnInit()
    {
        CreatePersistentObject("Audio Listener").Add<AudioListener>();
        // Kept across scenes, so that the sources below it, such as that of running music, outlive
        // a scene change.
        m_audioSourceRoot = CreatePersistentObject("AudioSourceRoot").Transform;
        UIButtonSound.AddPlaySoundAction(PlayClickSound);
        return true;
    }

    public override void OnUpdate() => m_gameAudioMgr.Update();

    /// <summary>Parent of all audio sources.</summary>
    public Transform? GetAudioSourceRoot() => m_audioSourceRoot;

    /// <summary>Returns a new play id. It is never 0, which means no sound.</summary>
    public uint AllocNextClipGID()
    {
        var gid = m_nextAudioGID++;
        // After 4294967295 the counter wraps to 0, which is skipped, so the next id is 1.
        if (m_nextAudioGID == 0)
            m_nextAudioGID = 1;

        return gid;
    }

    public void SetSoundEffectState(bool isOpen) => m_gameAudioMgr.SetSoundEffectState(isOpen);

    /// <inheritdoc cref="UIButtonSound.clickSound"/>
    public void OnClickButtonSound(int clickAudioType)
    {
        // Numbers without a sound become 0 and are dropped by the check below; 3, for example,
        // plays entry 221 of the sound table.
        SysEffectSoundID sound = clickAudioType switch
        {
            1 => SysEffectSoundID.SysSoundClick,
            2 => SysEffectSoundID.SysSoundBtnClick,
            3 => SysEffectSoundID.SysSoundBackBtn,
            4 => SysEffectSoundID.SysSoundClickFirstCharge,
            _ => 0,
        };
        if (sound > 0)
            m_gameAudioMgr.PlayUISoundEffect(sound);
    }

    private static void PlayClickSound(int clickAudioType) => Instance.OnClickButtonSound(clickAudioType);

    private static SceneObject CreatePersistentObject(string name)
    {
        var made = new SceneObject(name);
        made.KeepAcrossScenes();
        return made;
    }
}
