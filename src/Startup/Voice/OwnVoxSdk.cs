/*
 * Each operation begins here and ends in a call to the listener. A recording goes from the
 * microphone through packing in the background to the server, whose answer becomes the URL of the
 * message. Another player's URL is turned back into a clip id, downloaded to a file and, by Play,
 * unpacked in the background and played by a routine. At most one microphone and one speaker are
 * held, so starting to record or to play first ends what went before.
 */
using System.Collections;
using System.Text;
using Engine;

namespace Q9Game;

/// <summary>Voice messages over the game's own server: records, uploads, downloads and plays them. There is no speech recognition.</summary>
public sealed class OwnVoxSdk : IVoxSdk
{
    private const int c_failed = 1;

    private IVoxListener? m_listener;
    private Microphone? m_microphone;
    private AudioSource? m_speaker;
    private float m_volume = 1;

    public bool IsPresent => ChannelService.Address.Length > 0;

    public string AudioCacheDir { get; set; } = "";

    public void Init(VoxInitCfg cfg, IVoxListener listener) => m_listener = listener;

    public void SetVolume(float volume) => m_volume = volume;

    public void ClearAudioCache() => Guard.Run(() => Array.ForEach(Directory.GetFiles(AudioCacheDir), File.Delete));

    /// <summary>Reports a successful login without a request, because the game's own login is used.</summary>
    public int Login(string userId, string password, string token) => IVoxSdk.AlreadyLoggedIn;

    public void Logout()
    {
        CancelRecording();
        StopPlaying();
        m_listener?.OnLogout();
    }

    public int StartRecording(bool needTranslate)
    {
        CancelRecording();
        StopPlaying();
        m_microphone = Microphone.Open(VoiceClip.Rate);
        if (m_microphone is not null)
            return 0;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_NO_MICROPHONE);
        return c_failed;
    }

    public int StopRecording()
    {
        // The samples must be read before CancelRecording disposes the microphone.
        if (m_microphone?.ReadSamples() is not { } samples)
            return c_failed;

        CancelRecording();
        // Whole seconds, but at least 1: at 16000 samples a second, 4000 samples (0.25 s) give 1,
        // and 48000 give 3.
        var seconds = Math.Max(1, (int)Math.Round((double)samples.Length / VoiceClip.Rate));
        BackgroundWork.Run(() => VoiceClip.Pack(samples), clip =>
            ChannelService.Post("voice", clip, answer => m_listener?.OnRecorded(ToRecording(answer, seconds))));
        return 0;
    }

    public void CancelRecording()
    {
        m_microphone?.Dispose();
        m_microphone = null;
    }

    /// <param name="url">Comes from another player. Only the clip's id is used, so that no other server is contacted.</param>
    public void Download(string url, string path) => ChannelService.Post("hear", Encoding.UTF8.GetBytes(url.Split('/')[^1]), clip =>
        m_listener?.OnDownloaded(clip is not null && Guard.Run(() => File.WriteAllBytes(path, clip)) ? 0 : c_failed, url, path));

    public void Play(string path)
    {
        StopPlaying();
        // The local copy ties the decoded samples to this speaker; by the time they arrive,
        // m_speaker may be null or belong to a newer clip.
        var speaker = m_speaker = new SceneObject(nameof(OwnVoxSdk)).Add<AudioSource>();
        speaker.SceneObject.KeepAcrossScenes();
        var clip = File.ReadAllBytes(path);
        BackgroundWork.Run(() => VoiceClip.Unpack(clip), samples => speaker.OrNull()?.StartRoutine(PlaySamples(speaker, samples)));
    }

    public void StopPlaying()
    {
        m_speaker.OrNull()?.SceneObject.SetActive(false);
        EngineObject.Destroy(m_speaker.OrNull()?.SceneObject);
        m_speaker = null;
    }

    /// <summary>
    /// The answer is the clip's id as digits, so "42" gives a URL ending in "/voice/42", from which
    /// Download takes the last part. A null or non-numeric answer gives a failed recording.
    /// </summary>
    private static VoxRecording ToRecording(byte[]? answer, int seconds) =>
        ulong.TryParse(answer, out var id) ? new(0, id, $"{ChannelService.Address}/voice/{id}", seconds, "") : new(c_failed, 0, "", 0, "");

    private IEnumerator PlaySamples(AudioSource speaker, short[] samples)
    {
        speaker.Clip = AudioClip.FromSamples(samples, VoiceClip.Rate);
        speaker.Volume = m_volume;
        speaker.Play();
        while (speaker.IsPlaying)
            yield return null;

        // Clean up before the report: if the listener starts the next clip from OnPlayed, a later
        // StopPlaying would end that one.
        StopPlaying();
        m_listener?.OnPlayed(samples.Length > 0 ? 0 : c_failed);
    }
}
