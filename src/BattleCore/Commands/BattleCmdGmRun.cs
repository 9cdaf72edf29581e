using ZorGame;

namespace BattleCore;

public sealed class BattleCmdGmRun : BattleCmdRunTemplate<BattleCmdGmRun>
{
    protected override void OnRun(ActorEntity? entity)
    {
        string text = CmdData.Data.Gm!.GmString ?? "";
        Context.battle.GmMgr.HandleClientGM(text, entity);
        BLogger.Info("Actor:{0} run gm: {1}", entity == null ? 0 : entity.ActorID, text);
    }
}
