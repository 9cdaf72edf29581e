using System.Collections;
using System.Numerics;

namespace Q9Game;

/// <summary>Moves an object to its place, slowing down on the way.</summary>
public sealed class CommonUIAnimationItem : UIWindowWidget
{
    /// <summary>Share of the remaining distance that is covered in a frame: at the start, and towards the end.</summary>
    private const float c_firstPart = 0.5f, c_lastPart = 0.1f;

    /// <summary>How fast the first share turns into the last one: by this part of the difference in a frame.</summary>
    private const float c_slowing = 0.1f;

    /// <summary>Remaining share of the whole distance at which the object has almost arrived.</summary>
    private const float c_near = 0.12f;

    /// <summary>Distance from its place at which the object stops.</summary>
    private const float c_stopDistance = 0.5f;

    private Vector3 m_origin, m_end;
    private bool m_isLastOne;
    private int m_index;
    private Action<int>? m_call;

    public void SetValue(Vector3 origin, Vector3 end, bool isLastOne, Action<int> action, int index)
    {
        m_origin = origin;
        m_end = end;
        m_isLastOne = isLastOne;
        m_call = action;
        m_index = index;
        transform.LocalPosition = origin;
    }

    public void StartAnimation()
    {
        if (!IsDestroyed)
            CoroutineMgr.Instance.StartGlobalCoroutine(nameof(PlayAniomation), PlayAniomation());
    }

    private IEnumerator PlayAniomation()
    {
        var distance = Vector3.Distance(m_origin, m_end);
        var part = c_firstPart;
        while (!IsDestroyed)
        {
            part += (c_lastPart - part) * c_slowing;
            transform.LocalPosition = Vector3.Lerp(transform.LocalPosition, m_end, part);
            var left = Vector3.Distance(transform.LocalPosition, m_end);
            if (!m_isLastOne && left < c_near * distance)
                InvokeCallback();

            if (left < c_stopDistance)
            {
                if (m_isLastOne)
                    InvokeCallback();

                yield break;
            }

            yield return null;
        }
    }

    private void InvokeCallback()
    {
        var call = m_call;
        m_call = null;
        call?.Invoke(m_index);
    }
}
