using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A screen or dialog. There is one of each class at a time.</summary>
public abstract class UIWindow : UIWindowBase
{
    private const string c_backdrop = "UI/ModalSprite", c_blur = "UI/GrabPassBlur";
    private const float c_dim = 0.6f, c_dark = 0.8f;

    /// <summary>Hardly to be seen, but drawn.</summary>
    private const float c_clear = 0.01f;

    /// <summary>A dialog's and a whole screen's.</summary>
    private static readonly string[] s_closeButtons = ["m_btnClose", "m_btnCloseScreen"];

    private static uint m_nextWindowId = 1;

    protected bool m_ignoreStackTopShow;
    protected Canvas? m_canvas;
    private uint m_windowId;
    private Button? m_closeButton;

    public override UIWindowBaseType BaseType => UIWindowBaseType.Window;

    /// <summary>Covers everything: the windows below it in its stack are hidden.</summary>
    public virtual bool IsFullScreen => false;

    /// <summary>Only tells something for a moment, and takes no touch: Escape passes over it.</summary>
    public virtual bool IsBanner => false;

    public uint WindowId => m_windowId;

    public Camera? CanvasCamera => m_canvas.OrNull()?.Root.Camera.OrNull();

    public int SortingOrder
    {
        get => m_canvas.OrNull()?.SortingOrder ?? 0;
        set
        {
            if (m_canvas is not { } own || own.SortingOrder == value) return;
            var moved = value - own.SortingOrder;
            foreach (var canvas in gameObject.GetAllInChildren<Canvas>(true)) canvas.SortingOrder += moved;
            foreach (var layer in gameObject.GetAllInChildren<UIEffectSortingLayer>(true)) layer.ResetLayer();
            TellSortingOrderChg();
        }
    }

    public virtual UIWindowType GetWindowType() => UIWindowType.WindowNormal;

    /// <summary>Where the player sees a close button, a touch beside the window closes it too, unless the window says otherwise.</summary>
    public virtual ModalType GetModalType()
    {
        if (IsFullScreen) return ModalType.TransparentType;
        if (m_closeButton is not null) return ModalType.NormalHaveClose;
        return GetWindowType() is UIWindowType.WindowTop or UIWindowType.WindowLow ? ModalType.TransparentType : ModalType.NormalType;
    }

    /// <summary>Darkens what is behind it more than other windows do.</summary>
    public virtual bool IsSpecialAlphaUI() => false;

    /// <summary>Ends below what the device covers at the top. Whole screens and dialogs do; what lies over the world sees to itself.</summary>
    public virtual bool AvoidsNotch => IsFullScreen || Darkens;

    /// <summary>What lies behind it is dark, and can't be touched.</summary>
    public bool Darkens => GetModalType() is ModalType.NormalType or ModalType.NormalHaveClose;

    /// <summary>Blurs what is behind it, also in a battle. Outside of one, all windows do that darken it.</summary>
    public virtual bool NeedBlur() => false;

    /// <summary>Whether the window stays open when a jump switches the home page. Escape closes it only if it shows a close button.</summary>
    public virtual bool IsFixedUI() => false;

    /// <summary>Closes when a level begins.</summary>
    public virtual bool IsCanClear() => true;

    /// <summary>Shows and hides itself, whatever lies above it.</summary>
    public bool IgnoreStackTopShow() => m_ignoreStackTopShow;

    /// <summary>
    /// The player wants to leave, by Escape or a tap on the backdrop. That presses the close button, with all that this asks or sends.
    /// A window that is left in another way overrides this.
    /// </summary>
    public virtual void Dismiss()
    {
        if (IsFixedUI() && m_closeButton is not { Interactable: true, SceneObject.ActiveInHierarchy: true }) return;
        if (m_closeButton is null) Close();
        else m_closeButton.Clicked.Raise();
    }

    /// <summary>Heard as a page that is turned back, for the close button itself isn't touched.</summary>
    public void TurnAway()
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClose);
        Dismiss();
    }

    /// <summary>Ends the window without a question.</summary>
    public void Close()
    {
        if (UIMgr is { } manager) manager.CloseWindow(this);
    }

    /// <summary>Takes the next number. Numbers are never used again.</summary>
    internal void AllocWindowId() => m_windowId = m_nextWindowId++;

    /// <summary>Known before the template has come, so that a window can be closed on its way.</summary>
    internal void SetManager(UIManager manager) => m_ownUIManager = manager;

    /// <returns>False when it can't live on this object; it has ended then.</returns>
    internal bool Create(SceneObject uiGo)
    {
        if (IsCreated) return true;
        if (!CreateBase(uiGo)) return false;
        m_canvas = uiGo.Get<Canvas>();
        if (m_canvas is null)
        {
            Destroy();
            return false;
        }

        m_canvas.OverrideSorting = true;
        if (Guard.Run(this, static w => w.SetUp())) return true;
        Destroy();
        return false;
    }

    /// <summary>Where <see cref="GetModalType"/> lets such a touch close the window.</summary>
    protected virtual void TouchBeside() => TurnAway();

    protected override void OnLoadFailed() => m_ownUIManager!.DestroyWindowObject(this);

    private void SetUp()
    {
        m_closeButton = s_closeButtons.Select(transform.FindActive).FirstOrDefault(static node => node is not null)?.Get<Button>();
        MakeRoomForNotch();
        CallCreated();
        if (m_closeButton is { Clicked.HasHandlers: false }) m_closeButton.Clicked.Add(Close);
        SetModalState(GetModalType());
        SetBackgroundBlur(NeedBlur() || (Darkens && !BattleSys.Instance.IsInBattle()));
        if (BaseConfigInfo.LocalAreaType != LocalAreaType.CN) TranslatePictures();
    }

    private void MakeRoomForNotch()
    {
        if (!AvoidsNotch || UISys.TopOffset == 0) return;

        // Nothing lies behind these that could fill the gap.
        if (IsFullScreen || IsFixedUI()) CreateWidgetByType<LiuHaipingWidget>(transform).InitLiuHaiInfo(transform);
        else transform.OffsetMax = new(0, -UISys.TopOffset);
    }

    /// <summary>Pictures with Chinese writing have another one elsewhere.</summary>
    private void TranslatePictures()
    {
        foreach (var image in gameObject.GetAllInChildren<Image>(true))
        {
            if (image.Sprite is { } sprite && LocalizationManager.Instance.TryGetTranslateAtlas(sprite.Name, out var translated))
                UISpriteHelper.Instance.SetSprite(image, translated);
        }
    }

    private void SetModalState(ModalType type)
    {
        if (type == ModalType.NoneType || AddBehind(c_backdrop) is not { } backdrop) return;
        var image = backdrop.GetOrAdd<Image>();
        var isClear = type is ModalType.TransparentType or ModalType.TransparentHaveClose;
        var dimmed = IsSpecialAlphaUI() ? c_dark : c_dim;
        image.Color = Color.Black with { A = isClear ? c_clear : dimmed };
        if (type is not (ModalType.NormalHaveClose or ModalType.TransparentHaveClose)) return;
        var button = backdrop.GetOrAdd<Button>();
        button.Transition = Transition.None;
        button.Clicked.Add(TouchBeside);
    }

    private void SetBackgroundBlur(bool needBlur)
    {
        if (needBlur && !IsFullScreen && CanBlur()) AddBehind(c_blur);
    }

    /// <summary>It costs phones much, so the table decides for them.</summary>
    private static bool CanBlur() => ZorPlatform.m_isPcOrEditor
        || (DPlatform.IsAndroidPlatform() && ParamConfigMgr.Instance.GetIntParam(FuncIdDef.OpenAndriodUIBlur) == 1)
        || (DPlatform.IsIosPlatform() && ParamConfigMgr.Instance.GetIntParam(FuncIdDef.OpenIosUIBlur) == 1);

    /// <summary>Puts a template behind all that is in the window.</summary>
    private SceneObject? AddBehind(string path)
    {
        if (DResources.AllocGameObject(path, transform) is not { } go) return null;
        go.Transform.SetFirst();
        go.Transform.LocalScale = Vector3.One;
        return go;
    }
}
