using System.Collections;
using System.Text.Json;
using ZorGame;

namespace Q9Game;

/// <summary>Asks the update service which version the player should use.</summary>
public sealed class AssetUpdater : BBehaviourSingleton<AssetUpdater>
{
    /// <summary>Seconds until an attempt is given up.</summary>
    private const float c_timeOut = 15;

    private const int c_attempts = 3;

    /// <summary>The last answer; null during a request and after an error.</summary>
    public AssetVerInfo? m_svrVerInfo { get; private set; }

    private static StartupTextConfigMgr Texts => StartupTextConfigMgr.Instance;

    /// <summary>Requests the version. Stores the answer in <see cref="m_svrVerInfo"/>, or the error in <see cref="AssetVersionMgr"/>.</summary>
    public IEnumerator CheckUpdate(bool repairClient, StartupUI? startUI)
    {
        m_svrVerInfo = null;
        var isSmallPkgGray = DSmallPackage.GetSmallPkgGrayInfo(out var version, out var assetUrl) && DPlatform.IsSmallPkg();
        if (isSmallPkgGray)
            BLogger.Note("version check. isSmallPkgGray. version:{0}. assetUrl:{1}", version, assetUrl);

        var url = isSmallPkgGray ? DPlatform.GetCheckVersionUrl(version, repairClient) : DPlatform.GetCheckVersionUrl(repairClient);
        BLogger.Note("version check:{0}.", url);
        var request = WWWEx.Init(c_timeOut, c_attempts);
        yield return request.Request(url);

        using var answer = request.result;
        if (answer is null)
        {
            BLogger.Warning("url reueqest timeout: {0}", url);
            SetError(StartupTextDefine.ID_STARTUP_CHECK_UPDATE_TIMEOUT);
        }
        else if (answer.Error.Length > 0)
        {
            SetError(StartupTextDefine.ID_STARTUP_CHECK_UPDATE_WWW_ERROR, answer.Error);
        }
        else
        {
            startUI?.ShowText(Texts.GetText(StartupTextDefine.ID_STARTUP_GAME_ETNERING));
            ReadAnswer(answer.Text, isSmallPkgGray);
        }
    }

    /// <summary>Reads the service's answer. Messages and program URLs are only read for the types of updates that have them.</summary>
    public static AssetVerInfo ParseVerInfo(JsonElement verJson)
    {
        var type = (AssetUpdateType)verJson.Number("update");
        var isProgram = type == AssetUpdateType.UPDATE_PROGRAME;
        return new AssetVerInfo
        {
            m_name = verJson.Text("name") ?? "",
            m_assetUrl = verJson.Text("asseturl") ?? "",
            m_version = verJson.Text("version") ?? "",
            m_updateType = type,
            m_err = isProgram || type == AssetUpdateType.UPDATE_ERROR ? verJson.Text("err") ?? "" : "",
            m_progUrl = isProgram ? verJson.Text("prog_url") ?? "" : "",
            m_progSize = isProgram ? (int)verJson.Number("prog_size") : 0,
            m_help = isProgram ? verJson.Text("prog_help") ?? "" : "",
        };
    }

    private static void SetError(int textId, params object[] args) => AssetVersionMgr.Instance.m_error = Texts.GetText(textId, args);

    private void ReadAnswer(string answer, bool isSmallPkgGray)
    {
        var parsed = IndexJson.Parse(answer, out var error);
        if (error is not null)
            DCrashReport.ReportException("check version Deserialize ", "jason error url:" + answer, $"parse ver info failed: {error}");

        if (parsed is not { ValueKind: JsonValueKind.Object } json || !json.EnumerateObject().Any())
        {
            // The number in the text tells the developers where it comes from.
            SetError(StartupTextDefine.ID_STARTUP_CHECK_UPDATE_JSON_ERROR, 1);
            return;
        }

        m_svrVerInfo = ParseVerInfo(json);

        // The trial version has ended: the next check requests the normal version.
        if (isSmallPkgGray && m_svrVerInfo.m_updateType == AssetUpdateType.UPDATE_ERROR)
            DSmallPackage.RemoveSmallPkgGrayInfo();
    }
}
