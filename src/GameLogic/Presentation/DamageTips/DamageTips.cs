using System.Numerics;
using BattleCore;
using Engine;
using DamageInfo = BattleCore.DamageInfo;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Damage number that pops up over an actor, drifts away and shrinks.</summary>
public sealed class DamageTips : IMemPoolObject
{
    private const string c_template = "Model/DamageTip/DamageTip";

    /// <summary>Phases of the animation, in seconds of game time since its start.</summary>
    private const float c_burstEnd = 0.2f, c_shrinkStart = 0.45f, c_end = 0.7f;
    /// <summary>Scale at the start and at the end, and rate per second at which the number approaches its place.</summary>
    private const float c_burstScale = 1.5f, c_lastScale = 0.3f, c_driftSpeed = 6;

    /// <summary>How far a number drifts from the head, sideways and upwards, in units.</summary>
    private static readonly Vector2 s_leastDrift = new(-0.5f, 0.5f), s_mostDrift = new(0.5f, 1.2f);

    private SceneObject? m_go;
    private TextRenderer? m_text;
    private float m_startTime, m_extraSpeedScale, m_extraFontScale;
    private Vector3 m_moveTo;

    public void InitFromPool()
    {
        m_go = DResources.AllocGameObject(c_template, BattleSys.Instance.TransDamageTipRoot);
        m_text = m_go?.Transform.Find("m_text")?.Get<TextRenderer>();
        if (m_text is null)
            DLogger.Warning("[DamageTips]obj error. name:{0}", c_template);
    }

    public void Destroy()
    {
        DResources.DestroyObject(m_go);
        m_go = null;
        m_text = null;
    }

    public void InitDamage(GameActor actor, DamageInfo damage)
    {
        m_startTime = GameTime.time;
        m_extraSpeedScale = damage.isCrit ? ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.CritSpeedScale) : 1;
        m_extraFontScale = damage.isCrit ? ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.CritFontScale) : 1;
        var start = EffectUtil.GetDummyPointPosition(actor, DummyPoint.DM_ACTOR_S_HEAD) with { Y = 0 };
        var share = new Vector2(GameRandom.Instance.NextSingle(), GameRandom.Instance.NextSingle());
        var drift = s_leastDrift + (share * (s_mostDrift - s_leastDrift));
        m_go?.Transform.LocalPosition = start;
        m_moveTo = start + new Vector3(drift.X, 0, drift.Y);
        if (m_text is null)
            return;

        var look = DamageTipsLook.Of(damage);
        m_text.Text = look.Text;
        m_text.Color = look.Color;
        m_text.Transform.LocalScale = new Vector3(look.Size);
    }

    /// <returns>False when its time is over.</returns>
    public bool Update()
    {
        var age = GameTime.time - m_startTime;
        if (age > c_end)
            return false;

        if (m_go.OrNull()?.Transform is not { } trans)
            return true;

        trans.LocalPosition = Vector3.Lerp(trans.LocalPosition, m_moveTo, Math.Clamp(GameTime.deltaTime * c_driftSpeed * m_extraSpeedScale, 0, 1));
        if (age < c_burstEnd)
        {
            trans.LocalScale = new Vector3(m_extraFontScale * c_burstScale);
        }
        else if (age > c_shrinkStart)
        {
            var last = new Vector3(m_extraFontScale * c_lastScale);
            trans.LocalScale = Vector3.Lerp(trans.LocalScale, last, Math.Clamp(GameTime.deltaTime, 0, 1));
        }

        return true;
    }
}
