/*
 * Publishes the fixed web version, then gets the configuration text from the mini-game host or by
 * a web request. Both ways end in ReadConfig, which registers the image URLs on success. Callers
 * run StartPrepare to its end before checking error.
 */
using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Loads the configuration of a web build, which installs nothing.</summary>
public sealed class WebGLPrepare : BBehaviourSingleton<WebGLPrepare>
{
    /// <summary>Error of the last load; empty if it has succeeded.</summary>
    public string error { get; private set; } = "";

    public IEnumerator StartPrepare()
    {
        AssetVersionMgr.Instance.LoadWebGLRootBaseInfo();
        if (MiniGameLib.IsMiniGame() && !DPlatform.IsInstantGame())
        {
            ReadConfig(MiniGameLib.GetConfigText());
            yield break;
        }

        var scheme = App.StreamingPath.Contains("://", StringComparison.Ordinal) ? "" : "file://";
        using var config = WebRequest.Get($"{scheme}{App.StreamingPath}/{AssetVersionMgr.ConfigNameOf(ZorLibUtil.GetZorLib().GetPlatformName())}");
        yield return config;
        if (config.Error.Length > 0)
            error = "read config.bytes failed: " + config.Error;
        else
            ReadConfig(config.Text);
    }

    private void ReadConfig(string config)
    {
        error = BaseConfigInfo.Init("", config, out var why) ? "" : "parse config.bytes failed: " + why;
        // InitUrl reads values that BaseConfigInfo.Init has just set, so it runs only after
        // success.
        if (error.Length == 0)
            WebGLImagePrepare.InitUrl();
    }
}
