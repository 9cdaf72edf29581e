/*
 * Checks the sorting order, clipping and material of particle effects in a window, and the timed
 * switching and removal of effect objects. The constructor opens the window to which the tests
 * attach their nodes, masks and effects, and the particle template is registered once for the
 * class. Most results are read from the effect's renderer, after a frame where the change needs
 * one.
 */
using System.Numerics;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class EffectTests : WindowTest
{
    private static readonly MemorySource s_templates = new()
    {
        ["Effect/Test.xml"] = "<Particles sprite=\"fx_glow\"/>"u8.ToArray(),
    };

    private readonly UIWindow m_window;

    static EffectTests() => Assets.Library.AddSource(s_templates);

    public EffectTests() => m_window = Mgr.ShowWindow<LogUI>()!;

    [Fact]
    public void Effects_keep_their_order_relative_to_the_window()
    {
        var widget = m_window.CreateWidget<UIEffectWidget>(CreateNode("widget", m_window.transform));
        var (first, second) = (widget.CreateUIEffectGo(widget.transform, 8, 3), widget.CreateUIEffect("Effect/Test", widget.transform));
        widget.ResetSortingLayer();
        Assert.True(first != null);
        // The effect must follow the window to its new order and stay 3 above it.
        m_window.SortingOrder += 50;
        Assert.Equal(m_window.SortingOrder + 3, second.gameObject!.Get<Renderer>()!.SortingOrder);

        // The new offset replaces the old one: 7 above the window, not 3 + 7.
        widget.ChangeSortOrder(7);
        Assert.Equal(m_window.SortingOrder + 7, second.gameObject!.Get<Renderer>()!.SortingOrder);

        // Unlike the calls before, this sets the order itself, regardless of the window's.
        second.AddEffectSortingLayer(-5);
        Assert.Equal(-5, second.gameObject!.Get<Renderer>()!.SortingOrder);
    }

    [Fact]
    public void Effects_are_clipped_to_the_intersection_of_all_masks()
    {
        var outer = CreateMask("outer", m_window.transform, new(0, 0), 200);
        var inner = CreateMask("inner", outer, new(100, 0), 200);
        var effect = m_window.CreateUIEffect("Effect/Test", inner);
        effect.CheckClipEffect();
        var renderer = effect.gameObject!.Get<Renderer>()!;
        Frame();
        // As minimum and maximum: outer covers -100 to 100 on both axes, inner covers 0 to 200 in
        // x and the same y, so x from 0 to 100 remains.
        AssertCut(new(0, -100, 100, 100));

        // Outside the outer mask, nothing is visible.
        inner.AnchoredPosition = new(300, 0);
        Frame();
        // Inner now covers 200 to 400 in x and no longer meets outer, which ends at 100. The empty
        // intersection is written as zeros while the effect stays registered.
        Assert.Equal(Vector4.Zero, renderer.Block!.GetVector(Material.ClipRectName));

        // Unregistering turns the clipping off at once, without another frame.
        UIClipEffectMgr.Instance.RmvScrollRect(effect.gameObject);
        Assert.False(renderer.Material.IsKeywordOn(Material.ClipKeyword));

        void AssertCut(Vector4 expected)
        {
            Assert.True(renderer.Material.IsKeywordOn(Material.ClipKeyword));
            var cut = renderer.Block!.GetVector(Material.ClipRectName);
            for (var i = 0; i < 4; i++)
                Assert.Equal(expected[i], cut[i], 0.1f);
        }
    }

    [Fact]
    public void A_material_that_becomes_maskable_keeps_its_render_queue()
    {
        var effect = m_window.CreateUIEffect("Effect/Test", m_window.transform);
        var material = effect.gameObject!.Get<Renderer>()!.Material;
        // Set before the shader is exchanged, so that the test notices if the exchange resets the
        // queue.
        material.Queue = 3100;
        effect.AddUIParticleMaskBehaviour();
        Assert.EndsWith(" UI Effect Mask", material.Shader.Name);
        Assert.Equal(3100, material.Queue);
    }

    [Fact]
    public void Parts_of_an_effect_are_switched_after_their_delay()
    {
        var effect = CreateNode("effect", m_window.transform);
        var (part, delay) = (CreateNode("part", effect.Transform), effect.Add<EffectTimeDelay>());
        // Part and effect are off while the components are set up, so that they first run with all
        // their values in place.
        part.SetActive(false);
        effect.SetActive(false);
        delay.ModeSet = EffectTimeDelayMode.GameObjectOn;
        delay.timeDelay = 0.3f;
        delay.trans = part.Transform;
        effect.Add<DestroySelfAfterTime>()._timeToHide = 1;
        effect.SetActive(true);
        Frame();
        Frame(0.2f);
        Assert.False(part.ActiveSelf);
        // 0.2 in total is below the delay of 0.3, and 0.4 is past it. The later step of 0.6
        // reaches the 1 after which the effect is destroyed.
        Frame(0.2f);
        Assert.True(part.ActiveSelf);

        Frame(0.6f);
        Frame();
        Assert.True(effect.IsDestroyed);
    }

    private static SceneObject CreateNode(string name, Transform parent) => new(name, parent, true);

    /// <summary>
    /// Places a square mask relative to its parent. The cast relies on CreateNode asking for a
    /// rectangular node.
    /// </summary>
    private static RectTransform CreateMask(string name, Transform parent, Vector2 position, float size)
    {
        var rect = (RectTransform)CreateNode(name, parent).Transform;
        (rect.AnchoredPosition, rect.SizeDelta) = (position, new(size));
        rect.SceneObject.Add<RectMask>();
        return rect;
    }
}
