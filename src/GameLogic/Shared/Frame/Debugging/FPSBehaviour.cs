using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Shows the frame rate, the memory and the sizes of the pools in a small panel that can be dragged.</summary>
public sealed class FPSBehaviour : Component
{
    /// <summary>Frame rate up to which the text is red.</summary>
    private const float c_slow = 20;

    /// <summary>Lower limits for the times by which a rate is divided.</summary>
    private const float c_minTime = 0.01f, c_shortestFrame = 0.00001f;

    /// <summary>Seconds of game time between two measurements.</summary>
    public float frequency = 0.5f;

    /// <summary>Decimals of the shown rate.</summary>
    public int nbDecimal = 1;

    /// <summary>Real seconds and frames since the last measurement.</summary>
    private float accum;
    private int frames;

    private string m_customText = "";

    public Color color { get; private set; } = Color.White;

    /// <summary>The text of the panel: frame rate, quality, memory in megabytes, bundles, pooled objects and cached resources.</summary>
    public string sFPS { get; private set; } = "";

    /// <summary>Sets a text that is shown after the figures.</summary>
    public void SetCustomShowText(string text) => m_customText = text;

    /// <summary>Starts the measurement, also again: deactivating the object stops its coroutines.</summary>
    protected override void OnEnable() => StartRoutine(FPS());

    protected override void Update()
    {
        accum += Clock.UnscaledDeltaTime;
        frames++;
    }

    protected override void OnGui()
    {
        using var window = Gui.Window(new(10, 10), 730);
        Gui.Color = color;
        Gui.Label($"{sFPS}/{(int)(1 / Math.Max(Clock.UnscaledDeltaTime, c_shortestFrame))}");
    }

    private IEnumerator FPS()
    {
        while (true)
        {
            while (accum < c_minTime)
                yield return null;

            var rate = frames / accum;
            sFPS = $"{rate.ToString("F" + nbDecimal)}Q({(int)EngineLodMgr.Instance.m_lodLevel}-{GameWindow.SwapInterval}-{EngineLoop.TargetFrameRate})"
                + $"M({DescribeMemory()}){DescribeResources()}{m_customText}";
            color = rate > c_slow ? Color.Grey : Color.Red;
            accum = 0;
            frames = 0;
            yield return Wait.Seconds(frequency);
        }
    }

    private static string DescribeMemory()
    {
        var heap = GC.GetTotalMemory(false) >> 20;
        return GameCoreConfig.RunScriptMode ? $"L{heap}-{DResources.GetScriptMemUsed() / 1024}:{DResources.IsScriptGcRunning()}" : $"C{heap}";
    }

    private static string DescribeResources()
    {
        var preloaded = DWebGLHelper.GetPreloadResourceCount();
        var bundles = $"A({DResources.GetAllAssetBundleCount()}-{preloaded}-{DResources.GetAssetBundleLoadingStackCount()})";
        var pools = $"GP({DResources.GetGoPoolObjectCount()}-{DResources.GetCacheResourceCount()}"
            + $"-{DResources.GetDelayFreeObjectCount()}-{DResources.GetFreedDelayCount()})";
        if (DResources.IsUseAssetBundle())
            return bundles + pools;

        return DPlatform.IsWebGLMode() ? $"P({preloaded}){pools}" : pools;
    }
}
