using BattleCore;
using Engine;
using PracticeServer.Tests.Trial;
using Q9Game;

namespace Smoke;

/// <summary>
/// Plays a battle with the keys as a player would: stays near the foes but not among them, off marked ground, and collects what lies about. Uses the hero's
/// move when foes are near.
/// </summary>
internal sealed class Footwork
{
    /// <summary>Seconds of the battle between two choices of a direction.</summary>
    private static readonly FP s_reaction = 6 * FP.EN1;

    /// <summary>Distance at which a foe counts as near.</summary>
    private static readonly FP s_reach = 3;

    private Key[] m_held = [];
    private PlayerEntity? m_hero;
    private TrialSteering? m_steering;
    private FP m_next;

    /// <returns>Whether foes are near.</returns>
    public bool Step()
    {
        // The battle belongs to its worker thread while that is busy.
        SpinWait.SpinUntil(static () => !BattleCoreSys.Instance.IsFrameInWork);
        if (BattleSys.Instance.GetMainPlayerEntity() is not PlayerEntity { IsDied: false } hero)
            return false;

        if (hero != m_hero)
            (m_hero, m_steering, m_next) = (hero, new(hero) { Home = hero.Position }, 0);

        var isNearFoes = hero.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef)
            .Any(foe => ActorEntityHelper.CanBeSelectAsTarget(foe) && TSVector.Distance(foe.Position, hero.Position) < s_reach);
        if (hero.Context.time < m_next)
            return isNearFoes;

        m_next = hero.Context.time + s_reaction;
        if (isNearFoes)
            InputSimulator.PressKey(Key.Q);

        Hold(m_steering!.ChooseDirection() is { } way ? GetKeys(way / 100f) : []);
        return isNearFoes;
    }

    public void Rest() => Hold([]);

    /// <summary>The one or two keys for the nearest of eight directions.</summary>
    private static Key[] GetKeys(float degrees)
    {
        const float least = 0.4f;
        var (up, right) = MathF.SinCos(Angles.ToRadians(degrees));
        List<Key> keys = [];
        if (MathF.Abs(right) > least)
            keys.Add(right > 0 ? Key.D : Key.A);

        if (MathF.Abs(up) > least)
            keys.Add(up > 0 ? Key.W : Key.S);

        return [.. keys];
    }

    private void Hold(Key[] keys)
    {
        foreach (var key in m_held.Except(keys))
            InputEvents.Add(new InputEvent(InputKind.KeyUp, Key: key));

        foreach (var key in keys.Except(m_held))
            InputEvents.Add(new InputEvent(InputKind.KeyDown, Key: key));

        m_held = keys;
    }
}
