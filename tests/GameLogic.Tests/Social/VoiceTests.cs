/*
 * Drives the voice player against a fake SDK that writes fetches and plays into one ordered list,
 * so a test checks both which calls were made and in what order. No download finishes by itself:
 * the test calls OnLogin and OnDownloaded to play the SDK's part. xUnit builds a new instance for
 * each test, so both lists start empty.
 */
using Q9Game;

namespace GameLogic.Tests.Social;

public class VoiceTests
{
    private readonly Sdk m_sdk = new();
    private readonly List<bool> m_played = [];
    private readonly VoxImImp m_voice;

    public VoiceTests()
    {
        m_voice = new(m_sdk, Path.GetTempPath());
        m_voice.Init("1", new(), m_played.Add, _ => { });
    }

    [Fact]
    public void Voice_playback_waits_for_the_login_and_only_the_last_message_plays()
    {
        m_voice.StartPlayAudio("1", "https://voice/a");
        Assert.Empty(m_sdk.Calls);
        m_voice.OnLogin(0);
        m_voice.StartPlayAudio("2", "https://voice/b");
        // Message 2 was requested before this download ended, so playing a here would add an entry
        // and fail the test.
        m_voice.OnDownloaded(0, "https://voice/a", "a");
        m_voice.OnDownloaded(0, "https://voice/b", "b");
        Assert.Equal(["fetch 1.amr", "fetch 2.amr", "play b"], m_sdk.Calls);
    }

    [Fact]
    public void A_voice_message_stopped_during_its_download_is_not_played()
    {
        m_voice.StartPlayAudio("1", "https://voice/a");
        m_voice.StopPlayAudio();
        // Message 1 was stopped while waiting for the login; if it were still queued, "fetch
        // 1.amr" would appear.
        m_voice.OnLogin(0);
        m_voice.StartPlayAudio("2", "https://voice/b");
        m_voice.StopPlayAudio();
        m_voice.OnDownloaded(0, "https://voice/b", "b");
        Assert.Equal(["fetch 2.amr"], m_sdk.Calls);
    }

    [Theory]
    [InlineData("../../save", "https://voice/a")]
    [InlineData("1", "file:///etc/passwd")]
    public void Voice_messages_with_unsafe_ids_or_addresses_are_not_downloaded(string id, string url)
    {
        m_voice.OnLogin(0);
        m_voice.StartPlayAudio(id, url);
        // Single throws unless the callback ran exactly once, so a silent refusal fails too.
        Assert.Equal((0, false), (m_sdk.Calls.Count, m_played.Single()));
    }

    private sealed class Sdk : IVoxSdk
    {
        public List<string> Calls { get; } = [];

        public string AudioCacheDir { get; set; } = "";

        /// <summary>
        /// Keeps only the file name, because the folder depends on the machine's temp path.
        /// </summary>
        public void Download(string url, string path) => Calls.Add($"fetch {Path.GetFileName(path)}");

        public void Play(string path) => Calls.Add($"play {path}");

        public int Login(string userId, string password, string token) => 0;

        public int StartRecording(bool needTranslate) => 0;

        public int StopRecording() => 0;

        public void Init(VoxInitCfg cfg, IVoxListener listener) { }

        public void SetVolume(float volume) { }

        public void ClearAudioCache() { }

        public void Logout() { }

        public void CancelRecording() { }

        public void StopPlaying() { }
    }
}
