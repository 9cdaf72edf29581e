/*
 * Plays generated tones and checks the mixed output sample by sample, without a sound device. Tone
 * and the tests put files into a source in memory, from which the asset library loads clips and
 * mixers. Play starts a source on a new object, Listen pulls blocks from SoundMix as a device
 * would, and Peak measures them. Sound advances with these blocks, and the block counts take one
 * as a hundredth of a second. A listener must be active for anything to be heard.
 */
using System.Numerics;
using System.Text;
using Engine;

namespace EngineTests;

public sealed class SoundTests : IDisposable
{
    private readonly MemorySource m_files = new();
    private readonly AssetLibrary m_assets;
    private readonly SceneObject m_ears = new("Ears");

    public SoundTests()
    {
        m_assets = new AssetLibrary(m_files);
        m_ears.Add<AudioListener>();
    }

    public void Dispose() => EngineLoop.Reset();

    [Fact]
    public void Loud_sounds_are_mixed_without_clipping_and_keep_their_proportions()
    {
        var loud = Play(Tone(0.5f), 2);
        var soft = Play(Tone(0.5f), 0.5f);

        var heard = Listen(30);

        // Both sources play the same wave from the same moment, so their peaks add up: 0.5 * 2 +
        // 0.5 * 0.5 = 1.25, which would clip. The mix has to stay below about 0.84.
        Assert.All(heard, m => Assert.InRange(Math.Abs(m.X), 0, 0.8401f));
        Assert.InRange(Peak(heard), 0.75f, 0.85f);

        loud.Stop();
        // Only the end is measured, to give the mixer time to return to full level. The soft sound
        // must then be back at 0.5 * 0.5 = 0.25.
        Assert.InRange(Peak(Listen(100)[^4800..]), 0.24f, 0.26f);
        Assert.True(soft.IsPlaying);
    }

    [Fact]
    public void A_sound_can_end_pause_and_loop_and_stops_with_its_object()
    {
        var once = Play(Tone(0.5f, seconds: 0.1f), 1);
        Listen(5);
        once.Pause();
        // Two blocks let the pause take effect before silence is demanded.
        Listen(2);
        Assert.Equal((false, 0f), (once.IsPlaying, Peak(Listen(20))));
        once.Resume();
        Assert.True(once.IsPlaying);
        Listen(3);
        // About half of the 10 blocks were left at the pause. Had the sound run on silently,
        // nothing would be heard here.
        Assert.True(Peak(Listen(1)) > 0.4f);
        Listen(10);
        Assert.False(once.IsPlaying);

        once.Loops = true;
        once.Play();
        // Five times the length of the clip, so it can only be heard by looping.
        Listen(50);
        Assert.True(Peak(Listen(1)) > 0.4f);

        EngineObject.DestroyNow(once.SceneObject);
        Listen(3);
        Assert.Equal(0, Peak(Listen(1)));
    }

    [Fact]
    public void A_sound_can_fade_out_after_its_object_was_destroyed()
    {
        var source = Play(Tone(0.5f), 1);
        // Play has already started the source, so it is started again with the fade set.
        source.FadeSeconds = 1;
        source.Play();
        Listen(5);
        EngineObject.DestroyNow(source.SceneObject);
        Listen(49);
        // Halfway through the fade, 0.5 has sunk to about 0.25. The clip lasts 3 seconds, so the
        // later silence comes from the fade and not from its end.
        Assert.InRange(Peak(Listen(2)), 0.2f, 0.3f);
        Listen(51);
        Assert.Equal(0, Peak(Listen(1)));
    }

    [Fact]
    public void While_nobody_listens_music_waits_and_other_sounds_end()
    {
        var (music, sound) = (Play(Tone(0.5f, seconds: 0.3f), 1), Play(Tone(0.5f, seconds: 0.3f), 1));
        music.Loops = true;
        Listen(5);
        m_ears.SetActive(false);
        Listen(80);
        Assert.False(sound.IsPlaying);

        m_ears.SetActive(true);
        music.Loops = false;
        // The music stopped at block 5 of 30 and goes on from there: it plays at 25 and is over at
        // 35. Had it run on, it would be at 85, which is 25 into its third round, and would end
        // within these 20 blocks.
        Listen(20);
        Assert.True(music.IsPlaying);
        Listen(10);
        Assert.False(music.IsPlaying);
    }

    [Fact]
    public void Audio_groups_are_found_by_path_and_affect_their_children()
    {
        // Each line is a path with an optional volume. Names match as a whole, so "kill" doesn't
        // find "Skill", and the parent UI exists without a line of its own.
        m_files["Mix.mixer"] = Encoding.UTF8.GetBytes("Scene/Skill\nUI/Effect 0.5\nScene/Effect");
        var mixer = Assert.IsType<AudioMixer>(m_assets.Load("Mix", typeof(AudioMixer)));
        Assert.Equal(2, mixer.Find("Effect").Count());
        Assert.Empty(mixer.Find("kill"));

        var source = Play(Tone(0.5f), 1, Assert.Single(mixer.Find("UI/Effect")));
        Listen(2);
        Assert.InRange(Peak(Listen(2)), 0.24f, 0.26f);

        Assert.Single(mixer.Find("UI")).IsPaused = true;
        Listen(2);
        // Pausing a group silences its children but leaves their sources playing, unlike Pause on
        // a source.
        Assert.Equal((true, 0f), (source.IsPlaying, Peak(Listen(2))));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Sounds_last_equally_long_without_a_device_or_with_a_dead_one(bool hadDevice)
    {
        var source = Play(Tone(0.5f, seconds: 0.5f), 1);
        SoundMix.HasDevice = hadDevice;

        // A device counts as dead a second after its last request.
        EngineLoop.Step(hadDevice ? 0.99f : 0);
        for (var i = 0; i < 14; i++)
            EngineLoop.Step(1 / 30f);

        Assert.True(source.IsPlaying);
        EngineLoop.Step(0.1f);
        Assert.False(source.IsPlaying);
    }

    private static AudioSource Play(AudioClip clip, float volume, AudioGroup? output = null)
    {
        var source = new SceneObject("Sound").Add<AudioSource>();
        source.Clip = clip;
        source.Volume = volume;
        source.Output = output;
        source.Play();
        return source;
    }

    [Fact]
    public void Compressed_music_loops_without_a_gap()
    {
        const int rate = 32000, waves = 440;
        // One second in stereo: i / 2 is a whole division, so both channels get the same value.
        // 440 whole waves fit in, so the end meets the start.
        float[] loop = [.. Enumerable.Range(0, rate * 2).Select(static i => 0.5f * MathF.Sin(i / 2 * waves * MathF.Tau / rate))];
        m_files["Music" + MusicCodec.Extension] = MusicCodec.Encode(loop, rate);
        using var stream = ((AudioClip)m_assets.Load("Music", typeof(AudioClip))!).Open();
        var heard = new float[MusicCodec.Rate * 4];
        // The buffer holds two seconds, but the stream ends after one. An exact half shows that
        // the codec adds no padding, which would be heard as a gap.
        Assert.Equal(heard.Length / 2, stream.Read(heard));
        stream.Rewind();
        Assert.Equal(heard.Length / 2, stream.Read(heard.AsSpan(heard.Length / 2)));
        // One unbroken wave is expected across both rounds, so a jump at the seam would fail.
        Assert.All(heard.Index(), static sample => Assert.Equal(0.5f * MathF.Sin(sample.Index / 2 * waves * MathF.Tau / MusicCodec.Rate), sample.Item, 0.05f));
    }

    private static List<Vector2> Listen(int blocks) => [.. Enumerable.Range(0, blocks).SelectMany(static _ => SoundMix.NextBlock().ToArray())];

    private static float Peak(IEnumerable<Vector2> heard) => heard.Max(static m => Math.Abs(m.X));

    /// <summary>Creates a low mono tone whose sample rate differs from the device's.</summary>
    private AudioClip Tone(float height, float seconds = 3)
    {
        const int rate = 22050;
        var samples = Enumerable.Range(0, (int)(rate * seconds)).Select(i => (short)(MathF.Sin(i * 0.05f) * height * short.MaxValue)).ToArray();
        var file = new MemoryStream();
        var writer = new BinaryWriter(file);
        // The dots fill the place of the file's size. The format that follows is 16-bit PCM with
        // one channel.
        writer.Write("RIFF....WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(rate);
        writer.Write(rate * 2);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples.Length * 2);
        Array.ForEach(samples, writer.Write);
        // The name tells only the length, which is enough while all tones here have the same
        // height.
        var name = $"Tone{seconds}";
        m_files[name + ".wav"] = file.ToArray();
        return (AudioClip)m_assets.Load(name, typeof(AudioClip))!;
    }
}
