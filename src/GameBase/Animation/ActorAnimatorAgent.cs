/*
 * Keeps a group of animators in step and remembers their state independently of who is in the
 * group. Each setter except the trigger methods writes to its map or field first and then to the
 * listed animators, so a value set while the list is empty still counts. Adding an animator
 * doesn't bring it up to date: the caller also has to pass it to RecoveryAnimator or
 * ReBindAnimator. Removing animators leaves the stored values alone; ClearAllValue resets them.
 */
using Engine;

namespace Q9Game;

/// <summary>
/// Sets parameters on several animators and stores them, so that RecoveryAnimator can apply them to a new one. Triggers aren't stored.
/// </summary>
public sealed class ActorAnimatorAgent
{
    private readonly List<Animator> m_listAnimator = [];
    private readonly Dictionary<int, bool> m_boolMap = [];
    private readonly Dictionary<int, int> m_intMap = [];
    private readonly Dictionary<int, float> m_floatMap = [];
    private readonly Dictionary<int, int> m_layerMap = [];
    private float m_speed = 1;
    private AnimatorCulling m_cullingMode = AnimatorCulling.PoseWhenSeen;

    public void AddAnimator(Animator animator)
    {
        if (!m_listAnimator.Contains(animator))
            m_listAnimator.Add(animator);
    }

    public void RmvAnimator(Animator animator) => m_listAnimator.Remove(animator);

    public void ClearAnimator() => m_listAnimator.Clear();

    public void Destroy() => ClearAnimator();

    /// <summary>
    /// Resets only the stored values. Listed animators keep what they were last given until the
    /// next setter call or recovery.
    /// </summary>
    public void ClearAllValue()
    {
        m_boolMap.Clear();
        m_intMap.Clear();
        m_floatMap.Clear();
        m_layerMap.Clear();
        m_speed = 1;
        m_cullingMode = AnimatorCulling.PoseWhenSeen;
    }

    public void SetBool(int id, bool value)
    {
        // Replaces an earlier value for the same id, so a recovery applies only the latest one.
        m_boolMap[id] = value;
        // Entries for which OrNull gives null are skipped, but they stay in the list.
        foreach (var animator in m_listAnimator)
            animator.OrNull()?.SetBool(id, value);
    }

    public void SetInteger(int id, int value)
    {
        m_intMap[id] = value;
        foreach (var animator in m_listAnimator)
            animator.OrNull()?.SetInteger(id, value);
    }

    public void SetFloat(int id, float value)
    {
        m_floatMap[id] = value;
        foreach (var animator in m_listAnimator)
            animator.OrNull()?.SetFloat(id, value);
    }

    public void SetTrigger(int id)
    {
        foreach (var animator in m_listAnimator)
            animator.OrNull()?.SetTrigger(id);
    }

    public void ResetTrigger(int id)
    {
        foreach (var animator in m_listAnimator)
            animator.OrNull()?.ResetTrigger(id);
    }

    public void SetSpeed(float speed)
    {
        m_speed = speed;
        foreach (var animator in m_listAnimator)
            animator.OrNull()?.Speed = speed;
    }

    public void SetAnimCullingMode(AnimatorCulling mode)
    {
        m_cullingMode = mode;
        foreach (var animator in m_listAnimator)
            animator.OrNull()?.Culling = mode;
    }

    /// <summary>Sets the weight of a layer, for animators that have it.</summary>
    public void SetLayerWeight(int LayerIndex, int num)
    {
        m_layerMap[LayerIndex] = num;
        foreach (var animator in m_listAnimator)
            animator.OrNull()?.SetLayerWeight(LayerIndex, num);
    }

    /// <summary>Applies all stored parameters to an animator.</summary>
    public void RecoveryAnimator(Animator? animator)
    {
        if (animator == null)
            return;

        // Speed and culling are written even if they were never set here, as 1 and PoseWhenSeen.
        // Parameters and layers without a stored value keep the animator's own.
        animator.Speed = m_speed;
        animator.Culling = m_cullingMode;
        foreach (var (id, value) in m_intMap)
            animator.SetInteger(id, value);

        foreach (var (id, value) in m_boolMap)
            animator.SetBool(id, value);

        foreach (var (id, value) in m_floatMap)
            animator.SetFloat(id, value);

        foreach (var (layer, weight) in m_layerMap)
            animator.SetLayerWeight(layer, weight);
    }

    public void ReBindAnimator(Animator? animator)
    {
        // The rebind comes first, so that the stored values are in force whatever state it leaves
        // behind.
        animator.OrNull()?.Rebind();
        RecoveryAnimator(animator);
    }
}
