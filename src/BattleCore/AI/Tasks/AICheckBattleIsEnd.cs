namespace BattleCore;

/// <summary>Holds up what comes after it once the battle is over.</summary>
public sealed class AICheckBattleIsEnd : AIBaseTask
{
    protected override void OnEnter()
    {
        if (!Context.IsBattleFinish)
            End();
    }
}
