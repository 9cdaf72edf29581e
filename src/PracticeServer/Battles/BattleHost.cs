using System.Diagnostics;
using BattleCore;
using net;
using Q9Game;

namespace PracticeServer;

/// <summary>Runs battle simulations on the server: loads their data files and gives each a thread of its own.</summary>
public sealed class BattleHost : IBattleCoreDriver
{
    private static readonly BattleHost s_instance = new();

    private readonly Stopwatch m_clock = Stopwatch.StartNew();
    private readonly List<string> m_layers = [];

    private BattleHost()
    {
        if (Fix64LutData.SinLut.Length == 0)
            Fix64LutData.LoadLut(Read("Config/FixLibData/Fix64LutData.bytes")!);
    }

    /// <summary>Runs a simulation on a thread of its own.</summary>
    public static Task<T> Run<T>(Func<T> fight) => Task.Factory.StartNew(
        () =>
        {
            BattleCoreMgr.RegThreadDriver(s_instance);
            return fight();
        },
        TaskCreationOptions.LongRunning);

    /// <param name="watch">Creates the listener for the level's events; null for none.</param>
    /// <returns>The battle; null when there is no logic for such a level.</returns>
    public static Battle? Start(
        CSBattleLevelStartParam start, BattleInput input, BattleStep step, Func<Entity, IEntityVisual>? watch = null, bool isRecorded = false)
    {
        var level = BattleHelper.LevelFromCs(start);
        level.m_needRecordInputSet = isRecorded;
        foreach (var player in start.PlayerData.AsSpan(0, start.PlayerCount))
            level.AddPlayerCreateParam(BattleHelper.GetPlayerCreateParamFromCSPlayerData(player));

        var context = BattleCoreMgr.CreateContext(start.Fps, start.RandomSeed, start.SkipFrameMode);
        context.IsSupportJob = false;
        if (watch is not null)
            context.visualFactory.RegVisualFactory(EntityTypeDefine.BattleLevelLogic, (_, entity) => watch(entity), static (_, _) => { });

        return BattleCoreMgr.CreateBattle(context) is { } battle && battle.StartLevel(level, input, step) ? battle : null;
    }

    public byte[]? LoadBinAsset(string fileName) => Read($"Config/ResBin_fp/{fileName}.bytes");

    public SkillDispData? LoadSkillDispData(string path) => Load<SkillDispData>(path);

    public LevelData? LoadLevelData(string resPath) => Load<LevelData>(resPath);

    public float GetVexaTime() => GetVexaRealTime();

    public float GetVexaRealTime() => (float)m_clock.Elapsed.TotalSeconds;

    public int GetVexaFrameCount() => (int)m_clock.ElapsedMilliseconds;

    /// <summary>Returns a distinct number for each layer name. The server has no real layers.</summary>
    public int NameToLayer(string name)
    {
        lock (m_layers)
        {
            if (!m_layers.Contains(name))
                m_layers.Add(name);

            return m_layers.IndexOf(name) + 1;
        }
    }

    public void ReportException(string exception, string message) => Console.Error.WriteLine($"{exception} {message}");

    public void OnFatalError(string error) => Console.Error.WriteLine(error);

    private static T? Load<T>(string path) where T : class => Read($"{path}.json") is { } json ? AuthoredData.Read<T>(json) : null;

    private static byte[]? Read(string path) =>
        Path.Combine(AppContext.BaseDirectory, "battle", path) is var file && File.Exists(file) ? File.ReadAllBytes(file) : null;
}
