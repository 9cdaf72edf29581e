using BattleCore;

namespace Q9Game;

/// <summary>Runs the simulation of the battle.</summary>
public sealed class BattleCoreSys : BaseLogicSys<BattleCoreSys>
{
    /// <summary>What the player's hand does in the frame to come; the running battle takes it from here.</summary>
    public (bool IsMoving, ZorVector2? Direction) RuntimeInput { get; private set; }

    public override bool OnInit()
    {
        BattleCoreMgr.RegDriver(new BattleCoreDriver());
        return true;
    }

    public override void OnLateUpdate() => BattleSys.Instance.OnAfterCoreUpdate();

    public void SetRuntimeInput(bool touch, ZorVector2? dir) => RuntimeInput = (touch, dir);

    /// <summary>Takes effect in the battle that runs; without one it does nothing.</summary>
    public void SendBattleGm(string gm)
    {
    }
}
