using Engine;

namespace Q9Game;

/// <summary>Takes every touch while the game waits for an answer, and shows after a moment that it waits.</summary>
public sealed class WaitingUI : UIWindow
{
    private const float m_waitShowElemTime = 1, c_longestTime = 10, c_turnSpeed = -200;

    [Child("Container_UI")] private SceneObject m_tfGo;
    private Transform m_tfEff;

    /// <summary>0 while nothing is waited for.</summary>
    private uint m_funcID;

    private float m_uiLastShowTime;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override bool IsFixedUI() => true;

    /// <summary>Waits for this from now on, whatever it was before.</summary>
    public void ShowWaitUI(uint funcID) => m_funcID = funcID;

    /// <returns>False when something else is waited for.</returns>
    public bool FinWaitUI(uint funcID)
    {
        if (funcID != WaitId.Any && funcID != m_funcID) return false;
        m_funcID = 0;
        return true;
    }

    protected override void BindMemberProperty() => m_tfGo.SetActive(false);

    protected override void OnVisible() => m_uiLastShowTime = GameTime.unscaledTime;

    protected override void OnUpdate()
    {
        var elapsed = GameTime.unscaledTime - m_uiLastShowTime;
        if (elapsed > m_waitShowElemTime) m_tfGo.SetActive(true);
        m_tfEff.LocalEuler = new(0, 0, elapsed * c_turnSpeed);
        if (elapsed > c_longestTime && m_funcID != WaitId.RelayBattle) Close();
    }
}
