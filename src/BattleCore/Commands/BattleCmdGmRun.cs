/*
 * Runs the text first and logs it afterwards. A null text becomes empty, and a missing actor is
 * logged as 0.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Runs a developer command.</summary>
public sealed class BattleCmdGmRun : BattleCmdRunTemplate<BattleCmdGmRun>
{
    protected override void OnRun(ActorEntity? entity)
    {
        var text = CmdData.Data.Gm!.GmString ?? "";
        Context.battle.GmMgr.HandleClientGM(text, entity);
        BLogger.Info("Actor:{0} run gm: {1}", ActorEntityHelper.Exists(entity) ? entity.ActorID : 0, text);
    }
}
