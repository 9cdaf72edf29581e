/*
 * Shows one reused effect where the pointer goes down. Init starts the asynchronous load,
 * OnEffectLoaded keeps the object hidden, and until then Update ignores presses, so none is
 * replayed later.
 */
using Engine;

namespace Q9Game;

/// <summary>Plays a small effect above all windows at each touch.</summary>
internal sealed class MouseEffectInputMgr
{
    private const string c_root = "UI/MouseTopRoot", c_effect = "Effect/UI/pingmudianji/eff_ui_dianji";
    private const int c_order = 9999;

    private SceneObject? m_cursorClickGo;

    public void Init(Transform? canvas)
    {
        if (DResources.AllocGameObject(c_root, canvas) is { } root)
            DResources.AllocGameObjectAsync(c_effect, OnEffectLoaded, root.Transform);
    }

    public void Update()
    {
        if (!Input.WentDown || m_cursorClickGo.OrNull() is not { } effect)
            return;

        UISys.Mgr.GetMouseDownUiPos(out var place);
        effect.Transform.Position = place;

        // Disabling and enabling restarts the effect.
        effect.SetActive(false);
        effect.SetActive(true);
    }

    private void OnEffectLoaded(SceneObject? go)
    {
        if (go is null)
            return;

        m_cursorClickGo = go;
        // The order is set once, since each press reuses this object and its renderers.
        go.GetOrAdd<EffectSortingLayer>().ResetLayer(c_order);
        // Hidden until a press, or it would show before Update has placed it.
        go.SetActive(false);
    }
}
