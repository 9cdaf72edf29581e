using BattleCore;

namespace Q9Game;

/// <summary>What the player does, as commands of the simulation. Without a battle, and while a record is watched, they do nothing.</summary>
public sealed partial class BattleCoreSys
{
    public void SetRuntimeInput(bool touch, ZorVector2? dir)
    {
        if (GetCurrCtrlEntity() is { } entity) m_runtimeInput?.SetInputMoveCmd(entity, touch, touch && dir is not null ? GetDegree100(dir) : (ushort)0);
    }

    /// <summary>Takes effect in the battle that runs; without one it does nothing.</summary>
    public void SendBattleGm(string gm) => m_runtimeInput?.SendGmCmd(gm, GetCurrCtrlEntity());

    /// <returns>Hundredths of a degree, counter-clockwise from the right.</returns>
    public static ushort GetDegree100(ZorVector2 dir)
    {
        var degree = Math.Atan2(dir.y, dir.x) * 180 / Math.PI;
        return (ushort)((degree < 0 ? degree + 360 : degree) * 100);
    }
}
