using System.Collections;
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Tells the frame rate and a few other figures in a small panel that can be dragged out of the way.</summary>
public sealed class FPSBehaviour : Component
{
    private const float c_slow = 20;
    private const float c_leastTime = 0.01f;

    /// <summary>Seconds of game time between two measurements, and decimals of the rate.</summary>
    public float frequency = 0.5f;
    public int nbDecimal = 1;

    /// <summary>Real seconds and frames since the last measurement.</summary>
    private float accum;
    private int frames;

    private string m_customText = "";
    private Label? m_label;

    /// <summary>The figures in short: rate, quality, memory in megabytes, bundles, pooled objects and cached resources.</summary>
    public string sFPS { get; private set; } = "";

    /// <summary>Shown after the figures.</summary>
    public void SetCustomShowText(string text) => m_customText = text;

    protected override void Start()
    {
        var canvas = Overlay.Make(SceneObject);
        var panel = Overlay.Add<Image>(canvas.Transform, "Fps");
        panel.Color = new Color(0, 0, 0, 0.7f);
        panel.Rect.AnchorMin = panel.Rect.AnchorMax = panel.Rect.Pivot = new Vector2(0, 1);
        panel.Rect.AnchoredPosition = new Vector2(10, -10);
        panel.Rect.SizeDelta = new Vector2(440, 44);
        panel.SceneObject.Add<EventTrigger>().Add(PointerKind.Drag, e => panel.Rect.AnchoredPosition += e.Delta / canvas.ScaleFactor);
        m_label = Overlay.Add<Label>(panel.Transform, "Text");
        m_label.Rect.Stretch();
        m_label.FontSize = 18;
        m_label.Align = TextAlign.MiddleCenter;
        m_label.CatchesPointer = false;
        StartRoutine(FPS());
    }

    protected override void Update()
    {
        accum += Clock.UnscaledDeltaTime;
        frames++;
    }

    private IEnumerator FPS()
    {
        while (true)
        {
            while (accum < c_leastTime) yield return null;
            var rate = frames / accum;
            sFPS = $"{rate.ToString("F" + nbDecimal)}Q({(int)EngineLodMgr.Instance.m_lodLevel}-{EngineLoop.TargetFrameRate})"
                + $"M(C{GC.GetTotalMemory(false) >> 20}){Resources()}{m_customText}";
            m_label!.Text = sFPS;
            m_label.Color = rate > c_slow ? Color.White : Color.Red;
            (accum, frames) = (0, 0);
            yield return Wait.Seconds(frequency);
        }
    }

    private static string Resources()
    {
        var bundles = $"A({DResources.GetAllAssetBundleCount()}-{DResources.GetAssetBundleLoadingStackCount()})";
        var pools = $"GP({DResources.GetGoPoolObjectCount()}-{DResources.GetCacheResourceCount()}"
            + $"-{DResources.GetDelayFreeObjectCount()}-{DResources.GetFreedDelayCount()})";
        return DResources.IsUseAssetBundle() ? bundles + pools : pools;
    }
}
