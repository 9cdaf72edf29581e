namespace BattleCore;

/// <summary>Runs as long as the battle is over, so that a sequence doesn't continue then.</summary>
public sealed class AICheckBattleIsEnd : AIBaseTask
{
    protected override void OnEnter()
    {
        if (!Context.IsBattleFinish)
            End();
    }
}
