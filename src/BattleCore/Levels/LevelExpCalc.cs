/*
 * Turns gained experience into level-ups without writing to the actor: the old and new values go
 * only to the callback.
 */
namespace BattleCore;

/// <summary>Converts collected experience into battle levels and reports each change.</summary>
public sealed class LevelExpCalc(BattleLevelLogic owner, Action<ActorEntity, ExpParam> expChange)
{
    public void AddExp(ActorEntity? actor, int exp)
    {
        if (!ActorEntityHelper.Exists(actor) || owner.m_curLevelBaseCfg is not { } level)
            return;

        var data = actor.ActorData;
        var newLv = data.ExpLevel;
        var newExp = data.Exp + (exp * (1 + data.AttrData.AddExpRatio)).AsInt();
        while (true)
        {
            if (LevelCfgMgr.Instance.GetLvUpConfig(level.UpLevelID, newLv) is not { } step)
            {
                // Without a row for this level there is nothing to climb to, so the surplus is
                // dropped.
                newExp = 0;
                break;
            }

            if (newExp < step.Exp)
                break;

            // Steps of 100 and 150 turn 260 into two levels with 10 left over.
            newLv++;
            newExp -= step.Exp;
        }

        expChange(actor, new ExpParam(actor.CreateData.m_playerParam?.roleId ?? 0, data.ExpLevel, newLv, data.Exp, newExp));
    }
}
