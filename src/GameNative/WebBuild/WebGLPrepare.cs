using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Starts a web build: nothing is installed, so only its configuration is fetched.</summary>
public sealed class WebGLPrepare : BBehaviourSingleton<WebGLPrepare>
{
    /// <summary>Why the start failed; empty when it didn't.</summary>
    public string error { get; private set; } = "";

    public IEnumerator StartPrepare()
    {
        AssetVersionMgr.Instance.LoadWebGLRootBaseInfo();
        var platformName = ZorLibUtil.GetZorLib().GetPlatformName();
        using var config = WebRequest.Get($"{App.StreamingPath}/{AssetVersionMgr.ConfigNameOf(platformName)}");
        yield return config;
        error = config.Error.Length > 0 ? "read config.bytes failed: " + config.Error
            : BaseConfigInfo.Init("", config.Text, out var why) ? ""
            : "parse config.bytes failed: " + why;
        if (error.Length == 0) WebGLImagePrepare.InitUrl();
    }
}
