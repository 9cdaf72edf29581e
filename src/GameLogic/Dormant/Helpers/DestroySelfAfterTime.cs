using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>Ends its object when its time has passed.</summary>
public sealed class DestroySelfAfterTime : Component
{
    /// <summary>Seconds of game time.</summary>
    public float _timeToHide { get; set; } = 3;

    /// <summary>Once, right before the end.</summary>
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
