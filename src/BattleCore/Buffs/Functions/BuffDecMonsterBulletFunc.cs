using ZorGame;

namespace BattleCore;

/// <summary>Slows the monsters' bullets. Lasts for the duration of the buff's level, even when the buff is removed earlier.</summary>
public sealed class BuffDecMonsterBulletFunc : BuffBaseFunc
{
    protected override void OnCreate()
    {
        var durTime = m_buffItem.m_attrConfig.DurTime;
        if (durTime <= FP.Zero)
        {
            BLogger.EditorFatal("invalid dec monster buff config");
            return;
        }

        var speed = GetFraction(0);
        Context.globalAttr.AddAttrData(BattleContextAttrType.ContextAttrBulletSpeed, speed, durTime);
        BLogger.Info("BuffID[{0}] add global dec bullet speed: {1}, durTime:{2}", m_buffItem.BuffID, speed, durTime);
    }
}
