/*
 * Init loads a root under the canvas and requests the click effect asynchronously; OnEffectLoaded
 * keeps that single instance hidden, and Update, meant to run each frame, moves it to the press
 * and restarts it.
 */
using Engine;

namespace Q9Game;

/// <summary>Answers each touch with a small effect over everything.</summary>
internal sealed class MouseEffectInputMgr
{
    private const string c_root = "UI/MouseTopRoot", c_effect = "Effect/UI/pingmudianji/eff_ui_dianji";
    private const int c_order = 9999;

    private SceneObject? m_cursorClickGo;

    public void Init(Transform? canvas)
    {
        if (DResources.AllocGameObject(c_root, canvas) is { } root) DResources.AllocGameObjectAsync(c_effect, OnEffectLoaded, root.Transform);
    }

    public void Update()
    {
        // Presses that come before the effect has loaded are passed over.
        if (!Input.WentDown || m_cursorClickGo.OrNull() is not { } effect) return;
        UISys.Mgr.GetMouseDownUiPos(out var place);
        effect.Transform.Position = place;

        // Switched off and on, it begins anew.
        effect.SetActive(false);
        effect.SetActive(true);
    }

    private void OnEffectLoaded(SceneObject? go)
    {
        if (go is null) return;
        m_cursorClickGo = go;
        go.GetOrAdd<EffectSortingLayer>().ResetLayer(c_order);
        go.SetActive(false);
    }
}
