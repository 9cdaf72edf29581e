using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Owns the windows and the controllers that open them.</summary>
public sealed partial class UISys : BaseLogicSys<UISys>
{
    /// <summary>Aspect ratio (width / height) that the windows are designed for.</summary>
    private const float c_designRatio = 0.5622189f;

    /// <summary>Height of the notch in pixels, for devices that don't report it.</summary>
    private const int c_notchOffset = 50;

    /// <summary>Height of the buttons of a mini-game's host in pixels, when developers only simulate one.</summary>
    private const int c_miniGameOffset = 200;

    public static int ScreenWidth, ScreenHeight;

    /// <summary>Below 1 on screens that are wider than the design.</summary>
    public static float DesignSceneScale;

    /// <summary>Has no windows until <see cref="OnInit"/> replaces it.</summary>
    private UIManager m_mgr = new();

    public static UIManager Mgr => Instance.m_mgr;

    /// <summary>Pixels at the top that are covered by the notch.</summary>
    public static int NotchScreenOffset => Instance.GetNotchScreenOffset();

    /// <summary>Pixels at the top that the buttons of a mini-game's host cover.</summary>
    public static int MiniGameScreenOffset
    {
        get
        {
            MiniGameLib.GetWXMenuButtonBoundingClientRect(out var bottom);
            return MiniGameLib.IsMiniGame() ? bottom : c_miniGameOffset;
        }
    }

    /// <summary>Pixels at the top that bars must leave free: for the notch, or for the buttons of a mini-game's host.</summary>
    public static int TopOffset
    {
        get
        {
            if (ZorPlatform.IsMiniGameScreen())
                return MiniGameScreenOffset;

            return ZorPlatform.IsNotchScreen() ? NotchScreenOffset : 0;
        }
    }

    public override bool OnInit()
    {
        StoreScreenSize(CurrentScale);
        m_mgr = new UIManager();
        m_mgr.Create();
        DWebGLLogReport.SetGetTopUiNameFunc(static () => Mgr.GetLogReportWindowName());
        RegistAllController();
        return true;
    }

    public override void OnUpdate() => m_mgr.Update();

    /// <summary>Converts a world position of the battle to the point of the UI camera's world that is seen at the same place.</summary>
    public static Vector3 ConvertToUISpace(Vector3 pos)
    {
        if (BattleSys.Instance.CameraMgr.m_cam.OrNull() is not { } battle || Mgr.Camera.OrNull() is not { } ui)
            return pos;

        var pixel = battle.WorldToScreen(pos);
        return ui.ScreenToWorld(pixel with { Z = Mgr.PlaneDistance });
    }

    internal static float CurrentScale => c_designRatio / ((float)Screen.Width / Screen.Height);

    internal static void StoreScreenSize(float scale)
    {
        ScreenWidth = Screen.Width;
        ScreenHeight = Screen.Height;
        DesignSceneScale = scale;
    }

    private int GetNotchScreenOffset()
    {
        if (Screen.SafeArea.YMin > 0)
            return (int)Screen.SafeArea.YMin;

        return Screen.Cutouts is [{ Height: > 0 } first, ..] ? (int)first.Height : c_notchOffset;
    }
}
