using Engine;

namespace Q9Game;

/// <summary>Blocks all input while the game waits for a reply, and shows a spinner after a second.</summary>
public sealed class WaitingUI : UIWindow
{
    /// <summary>Seconds until the spinner appears, and until the window closes without a reply.</summary>
    private const float c_waitShowElemTime = 1, c_longestTime = 10;

    /// <summary>Degrees by which the spinner turns in a second.</summary>
    private const float c_turnSpeed = -200;

    [Child("Container_UI")] private SceneObject m_tfGo;
    private Transform m_tfEff;

    /// <summary>Id of the current wait; 0 for none.</summary>
    private uint m_funcID;

    private float m_uiLastShowTime;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override bool IsFixedUI() => true;

    /// <summary>Starts a wait, which replaces the current one.</summary>
    public void ShowWaitUI(uint funcID) => m_funcID = funcID;

    /// <returns>False if the current wait is for something else.</returns>
    public bool FinWaitUI(uint funcID)
    {
        if (funcID != WaitId.Any && funcID != m_funcID)
            return false;

        m_funcID = 0;
        return true;
    }

    protected override void BindMemberProperty() => m_tfGo.SetActive(false);

    protected override void OnVisible() => m_uiLastShowTime = GameTime.unscaledTime;

    protected override void OnUpdate()
    {
        var elapsed = GameTime.unscaledTime - m_uiLastShowTime;
        if (elapsed > c_waitShowElemTime)
            m_tfGo.SetActive(true);

        m_tfEff.LocalEuler = new(0, 0, elapsed * c_turnSpeed);
        if (elapsed > c_longestTime && m_funcID != WaitId.RelayBattle)
            Close();
    }
}
