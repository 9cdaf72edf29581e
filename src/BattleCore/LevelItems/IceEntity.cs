/*
 * Checks its area ten times per second and adds the configured buff to each actor found.
 */
namespace BattleCore;

/// <summary>Ice that makes all actors except monsters slide.</summary>
public sealed class IceEntity(BattleContext context) : AreaItemEntity(context)
{
    protected override void OnInit() => StartTimer(everyFrame: false);

    protected override void OnUpdate()
    {
        var actors = FindActors(s_monstersEnemies);
        foreach (var actor in actors)
        {
            if (m_itemCfg.BuffId != 0)
                actor.BuffMgr?.AddBuff((int)m_itemCfg.BuffId, null);
        }

        // Even without a buff, the first actor found uses up ice that destroys itself.
        if (actors.Count > 0 && m_itemCfg.AutoDestroy == 1)
            DestroyItem();
    }
}
