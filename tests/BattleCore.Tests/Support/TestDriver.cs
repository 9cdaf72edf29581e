/*
 * Connects the battle core to the tests: tables, skills and levels come from the Test classes,
 * both clocks and the frame count from public fields, and reported errors are collected in Errors.
 * Since all tests share Instance, its fields keep their values from one test to the next until
 * someone resets them.
 */
using System.Runtime.CompilerServices;
using ZorGame;

namespace BattleCore.Tests;

/// <summary>Battle driver with a simulated clock and the tests' own tables.</summary>
public sealed class TestDriver : IBattleCoreDriver
{
    public static readonly TestDriver Instance = new();

    public readonly List<string> Errors = [];
    public float Time;
    public int FrameCount;

    /// <summary>
    /// The runtime calls this before other code of the assembly runs, so no test has to register
    /// the driver.
    /// </summary>
    [ModuleInitializer]
    internal static void Register()
    {
        Fix64LutData.LoadLut(Fix64LutWriter.Write());
        BattleCoreMgr.RegDriver(Instance);
        BLogger.SetLevel((uint)(BLogLevel.WARNING | BLogLevel.FATAL));
    }

    public byte[]? LoadBinAsset(string fileName) => TestTables.Load(fileName);

    public SkillDispData? LoadSkillDispData(string path) => TestSkills.Load(path);

    public LevelData? LoadLevelData(string resPath) => TestMaps.Load(resPath);

    public float GetVexaTime() => Time;

    public float GetVexaRealTime() => Time;

    public int GetVexaFrameCount() => FrameCount;

    /// <summary>
    /// Derives a stable layer from 0 to 31 without a layer table: "Hero" gives 'o' (111) + 4 = 115,
    /// and 115 &amp; 31 = 19. Different names can share a layer, and an empty name throws.
    /// </summary>
    public int NameToLayer(string name) => Math.Abs(name[^1] + name.Length) & 31;

    public void ReportException(string exception, string message) => Errors.Add(exception);

    public void OnFatalError(string error) => Errors.Add(error);
}
