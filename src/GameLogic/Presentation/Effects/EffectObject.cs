using System.Numerics;
using BattleCore;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// A running effect: an empty object at its position, with the loaded effect below it. It is pooled and then reused with another id, so keep the id and not
/// the object.
/// </summary>
public sealed partial class EffectObject : IMemPoolObject
{
    /// <summary>Seconds up to which a delay is ignored.</summary>
    private const float c_minDelay = 0.001f;

    private readonly BAsyncOper m_oper = new();
    private EffectObjectType m_effectType;
    private SkillEffectSortlayer m_sortlayer;
    private EffectPos? m_followPos;
    private bool m_syncRotation;
    private float m_createTime, m_waitVisibleTime;

    /// <summary>Destruction was requested, and its delay is running.</summary>
    private bool m_delayDestroy;

    /// <summary>Whether the position that the effect follows exists.</summary>
    private bool m_effectActive;

    /// <summary>Whether the delay before the effect is shown has passed.</summary>
    private bool m_visible;
    private bool m_isTransparent;

    /// <summary>Parent of the loaded effect, at the effect's position.</summary>
    public Transform m_trans { get; private set; } = null!;

    public ulong m_effectId { get; private set; }

    /// <summary>Null until it is loaded.</summary>
    public SceneObject? m_effectGo { get; private set; }

    /// <summary>Rotation relative to the point that the effect follows.</summary>
    public Quaternion m_followLocalRot { get; set; }

    internal EffectNumLimitType NumLimitType { get; set; }

    /// <summary>The effect is destroyed at the end of this frame's late update.</summary>
    internal bool m_destroy { get; private set; }

    /// <summary>Lifetime in seconds of game time. 0 or less: until it is destroyed.</summary>
    internal float m_durTime { get; set; }

    /// <summary>Seconds between the request to destroy the effect and its end.</summary>
    internal float m_delayDestroyTime { get; set; }

    public void InitFromPool()
    {
        m_trans = EffectSys.Instance.AllocEffectGo();
        m_effectId = EffectSys.Instance.AllocEffectId();
        m_createTime = GameTime.time;
        m_followPos = null;
        m_syncRotation = false;
        m_destroy = false;
        m_delayDestroy = false;
        m_isTransparent = false;
        m_effectActive = true;
        m_visible = true;
        m_lineMaxDistance = 0;
    }

    public void Destroy()
    {
        m_oper.Cancel();
        ZorUtil.SafeDestroy(m_effectGo, bDetach: true);
        m_effectGo = null;
        m_lineRender = null;
        EffectSys.Instance.FreeEffectGo(m_trans);
    }

    public void SetTransparent(bool isTransparent)
    {
        m_isTransparent = isTransparent;
        EffectTransparentCtrl.OnSetTransparent(m_effectGo, isTransparent);
    }

    /// <summary>Applies the sorting order again.</summary>
    public void ResetRander() => ActorSortingHelper.RefreshEffectOrder(m_effectGo, m_sortlayer);

    /// <summary>Destroys the effect now if its lifetime is limited.</summary>
    internal void MarkDurEffectToDestroy() => m_destroy |= m_durTime > 0 && !m_delayDestroy;

    /// <summary>Starts the delayed destruction and the fade-out.</summary>
    internal void DelayDestroy()
    {
        m_delayDestroy = true;
        m_effectGo.OrNull()?.Get<EffectDestroyCtr>()?.DelayDestroy();
    }

    /// <param name="isWorldRotation">The rotation is in world space, not relative to the parent.</param>
    internal void CreateWorldEffect(
        string effectPath, Vector3 pos, Quaternion rotation, Vector3 scale, SkillEffectSortlayer sortlayer, float delayShowTime, bool isWorldRotation)
    {
        m_effectType = EffectObjectType.WorldPosType;
        m_trans.LocalPosition = pos;
        if (isWorldRotation)
            m_trans.Rotation = rotation;
        else
            m_trans.LocalRotation = rotation;

        m_visible = delayShowTime <= c_minDelay;
        m_waitVisibleTime = m_createTime + delayShowTime;
        LoadEffect(effectPath, scale, sortlayer);
    }

    internal void CreateFollowEffect(
        string effectPath, EffectPos effectPos, Quaternion localRot, Vector3 scale, bool syncRot, SkillEffectSortlayer sortlayer)
    {
        m_effectType = EffectObjectType.FollowType;
        SetFollowedPos(effectPos, localRot, syncRot);
        LoadEffect(effectPath, scale, sortlayer);
    }

    internal void LateUpdate()
    {
        if (m_destroy)
            return;

        if (UpdateLifetime())
        {
            m_destroy = true;
            return;
        }

        if (!m_visible && m_waitVisibleTime <= GameTime.time)
        {
            m_visible = true;
            RefreshVisible();
        }

        UpdatePlace();
        if (m_effectType == EffectObjectType.LineRender)
            UpdateLineTarget();
    }

    /// <summary>Counts down the effect's last seconds, or begins them when its time is up.</summary>
    /// <returns>True when the effect is over.</returns>
    private bool UpdateLifetime()
    {
        if (m_delayDestroy)
        {
            m_delayDestroyTime -= GameTime.deltaTime;
            return m_delayDestroyTime < 0;
        }

        if (m_durTime <= 0 || GameTime.time <= m_createTime + m_durTime)
            return false;

        if (m_delayDestroyTime > 0)
            DelayDestroy();

        return !m_delayDestroy;
    }

    private void SetFollowedPos(EffectPos effectPos, Quaternion localRot, bool syncRot)
    {
        m_followPos = effectPos;
        m_syncRotation = syncRot;
        m_followLocalRot = localRot;
        m_trans.LocalRotation = localRot;
    }

    private void LoadEffect(string effectPath, Vector3 scale, SkillEffectSortlayer sortlayer)
    {
        m_sortlayer = sortlayer;
        m_trans.Name = effectPath;
        m_trans.LocalScale = scale;
        m_oper.Begin();
        DResources.AllocGameObjectAsync(effectPath, SetEffectGo, m_trans, Vector3.Zero, Quaternion.Identity, m_oper);
    }

    private void SetEffectGo(SceneObject? go)
    {
        if (go is null)
            return;

        m_effectGo = go;
        DEngineUtil.SetLayer(go, GameLayer.EffectLayer, GameLayer.ColliderSceneBoxLayer);
        go.Transform.LocalScale = Vector3.One;
        m_effectActive = go.ActiveSelf;
        m_lineRender = m_effectType == EffectObjectType.LineRender ? go.GetInChildren<ILineRenderController>(true) : null;
        ResetRander();
        SetTransparent(m_isTransparent);
        RefreshVisible();
        UpdatePlace();
    }

    private void UpdatePlace()
    {
        if (m_followPos is null || m_effectGo == null)
            return;

        SetEffectActive(m_followPos.GetWorldPosRot(out var pos, out var rot));
        if (!m_effectActive)
            return;

        m_trans.LocalPosition = pos;
        if (m_syncRotation)
            m_trans.LocalRotation = rot * m_followLocalRot;
    }

    private void SetEffectActive(bool active)
    {
        if (m_effectActive == active)
            return;

        m_effectActive = active;
        RefreshVisible();
    }

    private void RefreshVisible() => m_effectGo.OrNull()?.SetActive(m_effectActive && m_visible);
}
