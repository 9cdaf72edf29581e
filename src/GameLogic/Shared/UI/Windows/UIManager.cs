using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Opens, orders and closes the windows.</summary>
public sealed partial class UIManager
{
    private const string c_root = "UI/UIRoot";

    /// <summary>Range of sorting orders of each window stack.</summary>
    private const int c_ordersPerStack = 1000;

    /// <summary>Layers drawn by the UI camera.</summary>
    private static readonly string[] s_layers = ["UI", "UI_Actor", "UI_Shenqi"];

    /// <summary>Parent of the health bars, created and used by them.</summary>
    public RectTransform? HpRootTransform;

    /// <summary>The root canvas; its size is the screen size in UI units.</summary>
    public RectTransform? m_canvasRect;

    private readonly MouseEffectInputMgr m_mouseEffect = new();
    private SceneObject? m_uiManagerGo;
    private Canvas? m_canvas;
    private CanvasScaler? m_canvasScale;
    private Camera? m_uiCamera;

    /// <summary>Scale of the screen as of the last frame; 0 before the first.</summary>
    private float m_curDesignSceneScale;

    /// <summary>Registers the game's own controls, which replace the engine's in templates.</summary>
    static UIManager()
    {
        Elements.Add(typeof(UIManager).Assembly);
        LoopListView.MakeTemplate = static name => DResources.AllocGameObject(GetUIResourcePath(name));
    }

    public UIActorCameraMgr ActorCameraMgr { get; } = new();

    public Transform? CanvasTrans => m_canvasRect;

    public Camera? Camera => m_uiCamera;

    internal float PlaneDistance => m_canvas?.PlaneDistance ?? 0;

    public void Create()
    {
        m_uiManagerGo = DResources.AllocGameObject(c_root);
        if (m_uiManagerGo is null)
        {
            Log.Error($"no window can be shown: {c_root} is missing");
        }
        else
        {
            m_uiManagerGo.KeepAcrossScenes();
            m_uiCamera = m_uiManagerGo.Transform.Find("Camera")?.Get<Camera>();
            m_uiCamera?.LayerMask = Layers.Mask(s_layers);
            m_canvas = m_uiManagerGo.GetInChildren<Canvas>();
            m_canvasScale = m_canvas?.Get<CanvasScaler>();
            m_canvasRect = m_canvas?.Transform as RectTransform;
        }

        for (var i = 0; i < m_listWindowStack.Length; i++)
            m_listWindowStack[i] = new((WindowStackIndex)i, c_ordersPerStack * (i + 1), m_canvasRect);

        CalcCameraRect();
        if (GameRuntime.IsSkillEditor)
            ShowWindowAsync<SkillEditorTouchCtrlUI>();

        m_mouseEffect.Init(m_canvasRect);
    }

    /// <summary>Adapts the canvas in the frame after a change of the screen's aspect ratio. Called every frame.</summary>
    public void CalcCameraRect()
    {
        if (m_canvasScale is not null && m_curDesignSceneScale != UISys.DesignSceneScale)
        {
            UISys.StoreScreenSize(m_curDesignSceneScale);
            m_canvasScale.Match = UISys.DesignSceneScale < 1 ? 1 : 0;
            DataCenterSys.Instance.OnScreenResized();
        }

        m_curDesignSceneScale = UISys.CurrentScale;
    }

    public void Update()
    {
        CalcCameraRect();
        foreach (var window in GetAllWindowList())
        {
            if (!window.IsDestroyed)
                Guard.Run(window, static w => w.Update());
        }

        if (!BattleSys.Instance.IsInBattle())
            m_mouseEffect.Update();
    }

    /// <summary>Gets the pointer position in the UI camera's world.</summary>
    /// <returns>True while the pointer is pressed.</returns>
    public bool GetMouseDownUiPos(out Vector3 pos)
    {
        pos = Vector3.Zero;
        if (m_uiCamera is { } camera)
            pos = camera.ScreenToWorld(new(Input.PointerPosition, PlaneDistance)) with { Z = 0 };

        return Input.IsPressed;
    }
}
