using Engine;
using GameLogic.Tests.UI;
using Q9Game;

namespace GameLogic.Tests.Presentation;

/// <summary>Plays the game's own sounds on a machine without any sound device.</summary>
public class AudioMgrTests : WindowTest
{
    private const int c_loginMusic = 1, c_hallMusic = 2;

    public AudioMgrTests()
    {
        ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams = [1, 1, 1, 50, 50, 1, 0, 1, 1, 0];
        AudioSys.Instance.OnInit();
    }

    private static AudioMgr Sounds => AudioSys.GameMgr;

    [Fact]
    public void A_sound_is_heard_only_so_many_times_at_once()
    {
        var limit = Sounds.GetSoundConfig((int)SysEffectSoundID.SysSoundBtnClick)!.MaxPlayNumOnce;
        var started = Enumerable.Range(0, limit + 1).Select(_ => Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundBtnClick)).ToArray();
        Assert.Equal(limit, started.Distinct().Count(id => id > 0));
        Assert.Equal(0u, started[^1]);

        Sounds.StopAudioClip(started[0]);
        Assert.NotEqual(0u, Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundBtnClick));
        AssertEnds(SysEffectSoundID.SysSoundBtnClick);
        Assert.NotEqual(0u, Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundBtnClick));
    }

    [Fact]
    public void What_was_paused_goes_on_and_what_began_meanwhile_ends()
    {
        Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundGetRewardUI);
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
    public void What_still_loads_when_a_pause_begins_waits_for_its_end()
    {
        Sounds.PlayUISoundEffect(SysEffectSoundID.SysSoundGetRewardUI);
        Sounds.SetAllEffectPause(true);
        WaitForSources(1);
        Assert.False(Source().IsPlaying);
        Sounds.SetAllEffectPause(false);
        Assert.True(Source().IsPlaying);
    }

    [Fact]
    public void Music_plays_on_when_it_is_asked_for_again_and_at_the_players_volume()
    {
        ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams = [1, 1, 0, 50, 25, 1, 0, 1, 1, 0];
        Sounds.InitVolume();
        Sounds.PlayUiBgm(c_loginMusic);
        WaitForSources(1);
        var login = Source();
        Assert.True(login.IsPlaying);
        Assert.Equal(Sounds.GetSoundConfig(c_loginMusic)!.m_listList[0].Volume, login.Volume);

        Sounds.PlayUiBgm(c_loginMusic);
        Assert.Same(login, Source());
        Sounds.SetBgmPlay(AudioBgType.AudioBgUI, false);
        Assert.False(login.IsPlaying);
        Sounds.SetBgmPlay(AudioBgType.AudioBgUI, true);
        Assert.True(login.IsPlaying);

        Sounds.PlayUiBgm(c_hallMusic);
        Frame();
        Assert.True(login.IsDestroyed);
    }

    [Theory]
    [InlineData(3, SysEffectSoundID.SysSoundBackBtn)]
    [InlineData(5, (SysEffectSoundID)0)]
    public void Each_kind_of_button_has_its_sound(int type, SysEffectSoundID sound)
    {
        AudioSys.Instance.OnClickButtonSound(type);
        Assert.Equal(sound > 0, Sounds.GetAudioGIDByConfig((int)SysEffectSoundID.SysSoundBackBtn, AudioEffectGroupType.UIEffect) > 0);
    }

    /// <summary>What the server grants is told later than in the click itself.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_line_that_answers_a_click_at_once_sounds_like_a_refusal(bool isAtOnce)
    {
        var touched = new SceneObject("touched");
        touched.Add<EventTrigger>().Add(PointerKind.Click, _ => Answer(isAtOnce));
        PointerSender.Send(touched, PointerKind.Click, new());
        Answer(!isAtOnce);
        Assert.Equal(isAtOnce, Sounds.GetAudioGIDByConfig((int)SysEffectSoundID.SysSoundRefused, AudioEffectGroupType.UIEffect) > 0);

        static void Answer(bool isDue)
        {
            if (isDue) Mgr.ShowTipMsg("tip");
        }
    }

    private static AudioSource Source() => Assert.Single(AudioSys.Instance.GetAudioSourceRoot()!.SceneObject.GetAllInChildren<AudioSource>());

    /// <summary>Clips are read beside the game, and one that another test began may come too.</summary>
    private static void WaitForSources(int count) => Assert.True(SpinWait.SpinUntil(() => Run(0) >= count, Patience.Limit));

    private static void AssertEnds(SysEffectSoundID sound) =>
        Assert.True(SpinWait.SpinUntil(() => Run(0.2f) >= 0 && Sounds.GetAudioGIDByConfig((int)sound, AudioEffectGroupType.UIEffect) == 0, Patience.Limit));

    private static int Run(float seconds)
    {
        Frame(seconds);
        AudioSys.Instance.OnUpdate();
        return AudioSys.Instance.GetAudioSourceRoot()!.ChildCount;
    }
}
