using System.Collections;
using System.Numerics;

namespace Q9Game;

/// <summary>Something that glides to its place, more slowly the nearer it comes.</summary>
public sealed class CommonUIAnimationItem : UIWindowWidget
{
    /// <summary>The part of the way left that a frame takes: from the first of these towards the last.</summary>
    private const float c_firstPart = 0.5f, c_lastPart = 0.1f;

    /// <summary>The part of the whole way at which it has nearly come.</summary>
    private const float c_near = 0.12f;

    /// <summary>Units from its place at which it stands still.</summary>
    private const float c_there = 0.5f;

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
        if (!IsDestroyed) CoroutineMgr.Instance.StartGlobalCoroutine(nameof(PlayAniomation), PlayAniomation());
    }

    private IEnumerator PlayAniomation()
    {
        var (way, part) = (Vector3.Distance(m_origin, m_end), c_firstPart);
        while (!IsDestroyed)
        {
            part += (c_lastPart - part) * 0.1f;
            transform.LocalPosition = Vector3.Lerp(transform.LocalPosition, m_end, part);
            var left = Vector3.Distance(transform.LocalPosition, m_end);
            if (!m_isLastOne && left < c_near * way) Tell();
            if (left < c_there)
            {
                if (m_isLastOne) Tell();
                yield break;
            }

            yield return null;
        }
    }

    private void Tell()
    {
        var call = m_call;
        m_call = null;
        call?.Invoke(m_index);
    }
}
