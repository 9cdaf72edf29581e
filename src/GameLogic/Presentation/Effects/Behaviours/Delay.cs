using Engine;

namespace Q9Game;

/// <summary>Delays the activation of its object.</summary>
public sealed class Delay : Component
{
    private bool m_enableMySelf;

    /// <summary>Seconds of game time.</summary>
    public float delayTime { get; set; } = 1;

    /// <summary>Switches the object on. Called by name, because the object is off by then.</summary>
    public void DelayFunc()
    {
        m_enableMySelf = true;
        SceneObject.SetActive(true);
    }

    protected override void OnEnable()
    {
        if (!m_enableMySelf)
        {
            SceneObject.SetActive(false);
            CallLater(nameof(DelayFunc), delayTime);
        }

        m_enableMySelf = false;
    }
}
