using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A screen or dialog. Only one of each class is open at a time.</summary>
public abstract class UIWindow : UIWindowBase
{
    private const string c_backdrop = "UI/ModalSprite", c_blur = "UI/GrabPassBlur";

    /// <summary>Opacity of the backdrop, usually and where <see cref="IsSpecialAlphaUI"/> is true.</summary>
    private const float c_dim = 0.6f, c_dark = 0.8f;

    /// <summary>Alpha that is hardly visible, but still drawn.</summary>
    private const float c_clear = 0.01f;

    /// <summary>Node names of the close button, in dialogs and in full screens.</summary>
    private static readonly string[] s_closeButtons = ["m_btnClose", "m_btnCloseScreen"];

    private static uint m_nextWindowId = 1;

    /// <inheritdoc cref="IgnoreStackTopShow"/>
    protected bool m_ignoreStackTopShow;

    protected Canvas? m_canvas;
    private uint m_windowId;
    private Button? m_closeButton;

    public override UIWindowBaseType BaseType => UIWindowBaseType.Window;

    /// <summary>Covers the whole screen: the windows below it in its stack are hidden.</summary>
    public virtual bool IsFullScreen => false;

    /// <summary>A short notice that takes no touches. Escape ignores it.</summary>
    public virtual bool IsBanner => false;

    public uint WindowId => m_windowId;

    public Camera? CanvasCamera => m_canvas.OrNull()?.Root.Camera.OrNull();

    public int SortingOrder
    {
        get => m_canvas.OrNull()?.SortingOrder ?? 0;
        set
        {
            if (m_canvas is not { } own || own.SortingOrder == value)
                return;

            var moved = value - own.SortingOrder;
            foreach (var canvas in gameObject.GetAllInChildren<Canvas>(true))
                canvas.SortingOrder += moved;

            foreach (var layer in gameObject.GetAllInChildren<UIEffectSortingLayer>(true))
                layer.ResetLayer();

            NotifySortingOrderChg();
        }
    }

    public virtual UIWindowType GetWindowType() => UIWindowType.WindowNormal;

    /// <summary>The type of the backdrop. By default a touch on it closes the dialogs that have a close button.</summary>
    public virtual ModalType GetModalType()
    {
        if (IsFullScreen)
            return ModalType.TransparentType;

        if (m_closeButton is not null)
            return ModalType.NormalHaveClose;

        return GetWindowType() is UIWindowType.WindowTop or UIWindowType.WindowLow ? ModalType.TransparentType : ModalType.NormalType;
    }

    /// <summary>Whether the backdrop is darker than usual.</summary>
    public virtual bool IsSpecialAlphaUI() => false;

    /// <summary>Whether the window stays below the notch. By default full screens and windows with a dark backdrop do.</summary>
    public virtual bool AvoidsNotch => IsFullScreen || Darkens;

    /// <summary>Whether the backdrop darkens what is behind the window.</summary>
    public bool Darkens => GetModalType() is ModalType.NormalType or ModalType.NormalHaveClose;

    /// <summary>Whether the background is blurred even in a battle. Outside of battles it is for every window with a dark backdrop.</summary>
    public virtual bool NeedBlur() => false;

    /// <summary>Whether Escape closes the window only if it shows a close button.</summary>
    public virtual bool IsFixedUI() => false;

    /// <summary>Whether the window closes when a level begins.</summary>
    public virtual bool IsCanClear() => true;

    /// <summary>Whether the window controls its own visibility, instead of being hidden by a full screen above it.</summary>
    public bool IgnoreStackTopShow() => m_ignoreStackTopShow;

    /// <summary>
    /// Closes the window as Escape or a tap on the backdrop does: by clicking its close button, so that the button's handlers run.
    /// Windows that are left in another way override this.
    /// </summary>
    public virtual void Dismiss()
    {
        if (IsFixedUI() && m_closeButton is not { Interactable: true, SceneObject.ActiveInHierarchy: true })
            return;

        if (m_closeButton is null)
            Close();
        else
            m_closeButton.Clicked.Raise();
    }

    /// <summary>
    /// Dismisses the window, or only the list that is open in it, and plays the sound of the close button, which isn't really touched.
    /// </summary>
    public void DismissWithSound()
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundBackBtn);
        if (gameObject.GetAllInChildren<DropDown>().Find(static list => list.IsOpen) is { } list)
            list.Close();
        else
            Dismiss();
    }

    /// <summary>Closes the window directly, without clicking its close button.</summary>
    public void Close()
    {
        if (UIMgr is { } manager)
            manager.CloseWindow(this);
    }

    /// <summary>Assigns the next id. Ids are never reused.</summary>
    internal void AllocWindowId() => m_windowId = m_nextWindowId++;

    /// <summary>Set before the template has loaded, so that a loading window can be closed.</summary>
    internal void SetManager(UIManager manager) => m_ownUIManager = manager;

    /// <returns>False if the window can't use this object; the window is destroyed then.</returns>
    internal bool Create(SceneObject uiGo)
    {
        if (IsCreated)
            return true;

        if (!CreateBase(uiGo))
            return false;

        m_canvas = uiGo.Get<Canvas>();
        if (m_canvas is null)
        {
            Destroy();
            return false;
        }

        m_canvas.OverrideSorting = true;
        if (Guard.Run(this, static w => w.SetUp()))
            return true;

        Destroy();
        return false;
    }

    /// <summary>Called when the backdrop is touched, if <see cref="GetModalType"/> lets that close the window.</summary>
    protected virtual void OnBackdropTouched() => DismissWithSound();

    protected override void OnLoadFailed() => m_ownUIManager!.DestroyWindowObject(this);

    private void SetUp()
    {
        m_closeButton = s_closeButtons.Select(transform.FindActive).FirstOrDefault(static node => node is not null)?.Get<Button>();
        MakeRoomForNotch();
        CallCreated();
        if (m_closeButton is { Clicked.HasHandlers: false })
            m_closeButton.Clicked.Add(Close);

        SetModalState(GetModalType());
        SetBackgroundBlur(NeedBlur() || (Darkens && !BattleSys.Instance.IsInBattle()));
        if (BaseConfigInfo.LocalAreaType != LocalAreaType.CN)
            TranslatePictures();
    }

    private void MakeRoomForNotch()
    {
        if (!AvoidsNotch || UISys.TopOffset == 0)
            return;

        // Nothing is visible behind these windows, so a widget fills the area of the notch.
        if (IsFullScreen || (IsFixedUI() && !IsBanner))
            CreateWidgetByType<LiuHaipingWidget>(transform).InitLiuHaiInfo(transform);
        else
            transform.OffsetMax = new(0, -UISys.TopOffset);
    }

    /// <summary>Replaces sprites that contain Chinese text by those of the player's language.</summary>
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
        if (type == ModalType.NoneType || AddBehind(c_backdrop) is not { } backdrop)
            return;

        var image = backdrop.GetOrAdd<Image>();
        var dimmed = IsSpecialAlphaUI() ? c_dark : c_dim;
        image.Color = Color.Black with { A = Darkens ? dimmed : c_clear };
        if (type is not (ModalType.NormalHaveClose or ModalType.TransparentHaveClose))
            return;

        var button = backdrop.GetOrAdd<Button>();
        button.Transition = Transition.None;
        button.Clicked.Add(OnBackdropTouched);
    }

    private void SetBackgroundBlur(bool needBlur)
    {
        if (needBlur && !IsFullScreen && CanBlur())
            AddBehind(c_blur);
    }

    /// <summary>Blur is expensive on phones, so a parameter enables it there.</summary>
    private static bool CanBlur() => ZorPlatform.m_isPcOrEditor
        || (DPlatform.IsAndroidPlatform() && ParamConfigMgr.Instance.GetIntParam(FuncIdDef.OpenAndriodUIBlur) == 1)
        || (DPlatform.IsIosPlatform() && ParamConfigMgr.Instance.GetIntParam(FuncIdDef.OpenIosUIBlur) == 1);

    /// <summary>Creates an object from a template behind the window's contents.</summary>
    private SceneObject? AddBehind(string path)
    {
        if (DResources.AllocGameObject(path, transform) is not { } go)
            return null;

        go.Transform.SetFirst();
        go.Transform.LocalScale = Vector3.One;
        return go;
    }
}
