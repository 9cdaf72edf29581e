/*
 * Draws one widget row by weight in OnInit and keeps its SkillNum until collection, which then
 * triggers a random skill event with that number for each player, whoever picked up the box.
 */
namespace BattleCore;

/// <summary>A box that teaches every player some skills.</summary>
public sealed class CollectItemBoxEntity(BattleContext context, uint gid) : CollectItemEntity(context, gid)
{
    private uint m_skillLearnNum;

    protected override void OnInit()
    {
        var widgets = CollectItemCfgMgr.Instance.GetSkillBoxWidgetCfgs(ItemId);
        var drawn = LevelBootyHelper.RandomItem(Context, widgets, 1, widget => widget.Weight, _ => true);
        // Stays 0 when no row is drawn; OnCollectSucc then does nothing.
        m_skillLearnNum = drawn.Count > 0 ? drawn[0].SkillNum : 0;
    }

    protected override void OnCollectSucc(ActorEntity actor)
    {
        if (m_skillLearnNum == 0)
            return;

        foreach (var player in Context.actorMgr.GetPlayerEntityList())
        {
            if (player is PlayerEntity hero)
                Logic.TriggerBoxRandomSkillEvent(hero.m_roleId, m_skillLearnNum);
        }
    }
}
