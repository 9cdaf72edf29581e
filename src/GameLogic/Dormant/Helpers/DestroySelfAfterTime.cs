using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>Destroys its object after some seconds.</summary>
public sealed class DestroySelfAfterTime : Component
{
    /// <summary>Delay in seconds of game time.</summary>
    public float _timeToHide { get; set; } = 3;

    /// <summary>Raised right before the object is destroyed.</summary>
    public Signal m_kLeftWork { get; } = new();

    protected override void OnEnable() => StartRoutine(WaitForEnd());

    private IEnumerator WaitForEnd()
    {
        yield return Wait.Seconds(_timeToHide);
        m_kLeftWork.Raise();
        m_kLeftWork.Clear();
        EngineObject.Destroy(SceneObject);
    }
}
