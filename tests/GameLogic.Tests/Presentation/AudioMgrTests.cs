/*
 * Checks the audio manager's playback limits, pauses, change of music, pitch and button sounds. A
 * request returns an id at once, but its audio source appears only when the clip has loaded. The
 * tests therefore call Run, which advances the frame and the audio system, until enough sources
 * hang under the audio root or a sound's id is gone. The constructor writes the saved settings
 * before it initializes the audio system.
 */
using Engine;
using GameLogic.Tests.UI;
using Q9Game;

namespace GameLogic.Tests.Presentation;

/// <summary>Plays the game's own sounds without a sound device.</summary>
public class AudioMgrTests : WindowTest
{
    private const int c_loginMusic = 1, c_hallMusic = 2, c_cut = 302, c_heroFall = 315;

    public AudioMgrTests()
    {
        ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams = [1, 1, 1, 50, 50, 1, 0, 1, 1, 0];
        AudioSys.Instance.OnInit();
    }

    private static AudioMgr Sounds => AudioSys.GameMgr;

    [Fact]
    public void Each_sound_has_a_maximum_number_of_simultaneous_playbacks()
    {
        var limit = Sounds.GetSoundConfig((int)SysEffectSoundID.SysSoundBtnClick)!.MaxPlayNumOnce;
        // Makes one request more than allowed: with a limit of 3, the first three would get
        // different ids and the fourth 0.
        var started = Enumerable.Range(0, limit + 1).Select(_ => Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundBtnClick)).ToArray();
        Assert.Equal(limit, started.Distinct().Count(id => id > 0));
        Assert.Equal(0u, started[^1]);

        // A place becomes free when a sound is stopped and, as checked two lines below, also when
        // it ends by itself.
        Sounds.StopAudioClip(started[0]);
        Assert.NotEqual(0u, Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundBtnClick));
        AssertEnds(SysEffectSoundID.SysSoundBtnClick);
        Assert.NotEqual(0u, Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundBtnClick));
    }

    [Fact]
    public void Paused_sounds_continue_and_sounds_started_during_a_pause_still_end()
    {
        Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundGetRewardUI);
        // The source must exist before the pause, so that this sound is interrupted while the next
        // one is only requested during the pause.
        WaitForSources(1);
        Sounds.SetAllEffectPause(true);
        Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundClick);
        WaitForSources(2);
        Frame();
        Sounds.SetAllEffectPause(false);
        AssertEnds(SysEffectSoundID.SysSoundGetRewardUI);
        AssertEnds(SysEffectSoundID.SysSoundClick);
    }

    [Fact]
    public void A_sound_loaded_during_a_pause_starts_after_it()
    {
        Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundGetRewardUI);
        // No update has run since the request, so the source is created while the pause is already
        // on.
        Sounds.SetAllEffectPause(true);
        WaitForSources(1);
        Assert.False(GetSingleSource().IsPlaying);
        Sounds.SetAllEffectPause(false);
        Assert.True(GetSingleSource().IsPlaying);
    }

    [Fact]
    public void Requesting_the_same_music_again_doesnt_restart_it()
    {
        ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams = [1, 1, 0, 50, 25, 1, 0, 1, 1, 0];
        // The audio system was initialized with other settings, so the changed ones are applied
        // here before the music starts.
        Sounds.InitVolume();
        Sounds.PlayUiBgm(c_loginMusic);
        WaitForSources(1);
        var login = GetSingleSource();
        Assert.True(login.IsPlaying);
        Assert.Equal(Sounds.GetSoundConfig(c_loginMusic)!.m_listList[0].Volume, login.Volume);

        Sounds.PlayUiBgm(c_loginMusic);
        // The same source, and still the only one: the second request neither replaced it nor
        // added another.
        Assert.Same(login, GetSingleSource());
        Sounds.SetBgmPlay(AudioBgType.AudioBgUI, false);
        Assert.False(login.IsPlaying);
        Sounds.SetBgmPlay(AudioBgType.AudioBgUI, true);
        Assert.True(login.IsPlaying);

        // The old music fills the time until the new one has loaded.
        Sounds.PlayUiBgm(c_hallMusic);
        Assert.True(login.IsPlaying);
        // Frames of zero seconds are run until the old source is destroyed. The count must be
        // above zero in that same frame, so a source has to be there when the old one goes.
        Assert.True(SpinWait.SpinUntil(() => Run(0) > 0 && login.IsDestroyed, Timeouts.Default));
        Assert.True(GetSingleSource().IsPlaying);
    }

    [Theory]
    [InlineData(c_cut, true)]
    [InlineData(c_heroFall, false)]
    public void Only_blows_vary_in_pitch(int sound, bool varies)
    {
        Sounds.Play2DSoundEffect(GameAudioMixType.Skill, sound);
        WaitForSources(1);
        // A pitch of 1 leaves the clip as it was recorded.
        Assert.Equal(varies, GetSingleSource().Pitch != 1);
    }

    [Theory]
    [InlineData(3, SysEffectSoundID.SysSoundBackBtn)]
    [InlineData(5, (SysEffectSoundID)0)]
    public void Buttons_play_the_sound_of_their_type(int type, SysEffectSoundID sound)
    {
        AudioSys.Instance.OnClickButtonSound(type);
        // Both cases ask for the back button's sound: type 3 must have started it, type 5 must
        // not. The parameter only tells which is expected, by being above 0 or not.
        Assert.Equal(sound > 0, Sounds.GetAudioGIDByConfig((int)SysEffectSoundID.SysSoundBackBtn, AudioEffectGroupType.UIEffect) > 0);
    }

    /// <summary>
    /// Also fails if there is no source or more than one.
    /// </summary>
    private static AudioSource GetSingleSource() => Assert.Single(AudioSys.Instance.GetAudioSourceRoot()!.SceneObject.GetAllInChildren<AudioSource>());

    /// <summary>Clips are loaded asynchronously, and one that another test has requested may arrive, too.</summary>
    private static void WaitForSources(int count) => Assert.True(SpinWait.SpinUntil(() => Run(0) >= count, Timeouts.Default));

    /// <summary>
    /// The comparison of Run's result with 0 is always true; the call stands there to let 0.2
    /// seconds pass before each check. The sound has ended when no id is found for it.
    /// </summary>
    private static void AssertEnds(SysEffectSoundID sound) =>
        Assert.True(SpinWait.SpinUntil(() => Run(0.2f) >= 0 && Sounds.GetAudioGIDByConfig((int)sound, AudioEffectGroupType.UIEffect) == 0, Timeouts.Default));

    /// <summary>
    /// Returns the number of objects under the audio root, which the tests take as the number of
    /// sources.
    /// </summary>
    private static int Run(float seconds)
    {
        Frame(seconds);
        AudioSys.Instance.OnUpdate();
        return AudioSys.Instance.GetAudioSourceRoot()!.ChildCount;
    }
}
