namespace BattleCore;

/// <summary>Stops a sequence of tasks once the battle is over: this task then never ends. Until then it ends at once.</summary>
public sealed class AICheckBattleIsEnd : AIBaseTask
{
    protected override void OnEnter()
    {
        if (!Context.IsBattleFinish)
            End();
    }
}
