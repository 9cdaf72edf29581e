/*
 * Answers the simulation's requests by passing them on to the client's resource, time, layer and
 * crash-report services. BattleCoreSys registers one instance in OnInit, before it creates a
 * battle. The class holds no state of its own; battle time and saved records come from
 * BattleCoreSys.
 */
using BattleCore;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Gives the simulation access to assets, time and crash reports.</summary>
public sealed class BattleCoreDriver : IBattleCoreDriver
{
    public byte[]? LoadBinAsset(string fileName)
    {
        var bytes = ResBinUtil.LoadTable("ResBin_fp", fileName);
        if (bytes is null)
            BLogger.Warning("加载配置失败: {0}", fileName);

        return bytes;
    }

    public SkillDispData? LoadSkillDispData(string path)
    {
        if (LoadAuthoredData<SkillDispData>(path) is { } data)
            return data;

        BLogger.Warning("load skill disp failed: {0}", path);
        return null;
    }

    /// <summary>Null for a map without objects.</summary>
    public LevelData? LoadLevelData(string resPath) => LoadAuthoredData<LevelData>(resPath);

    /// <summary>
    /// Counts from the moment InitBattle set the start time, so it begins near zero in each battle.
    /// </summary>
    public float GetVexaTime() => BattleCoreSys.Instance.TimeSinceStart;

    public float GetVexaRealTime() => GameTime.realtimeSinceStartup;

    public int GetVexaFrameCount() => GameTime.frameCount;

    public int NameToLayer(string name) => Layers.IndexOf(name);

    public void ReportException(string exception, string message) => DCrashReport.ReportException(exception, message, Environment.StackTrace);

    /// <summary>Reports the error and saves a record of the battle for its developers.</summary>
    public void OnFatalError(string error)
    {
        // The report goes first, so a failure while saving can't cost it.
        DCrashReport.ReportException(nameof(OnFatalError), error, Environment.StackTrace);
        BattleCoreSys.Instance.SaveCurBattleRecord();
    }

    /// <summary>
    /// A missing asset gives null without a warning; LoadSkillDispData adds its own.
    /// </summary>
    private static T? LoadAuthoredData<T>(string path) where T : class =>
        DResources.LoadResourceAsset<DataAsset>(path) is { } asset ? AuthoredData.Read<T>(asset.Bytes) : null;
}
