/*
 * Reads direction and speed once in OnCreate and adds the wind to the movement in
 * CheckSpeedChangeByScene. The flag on the move component marks that wind is active.
 */
namespace BattleCore;

/// <summary>A wind that moves the owner, whether it walks or not.</summary>
public sealed class BuffWindEffectFunc : BuffBaseFunc
{
    private uint m_direction;
    private FP m_speed;
    private TSVector m_windDirect;

    public override bool CheckSpeedChangeByScene(ref TSVector dir, ref FP speed)
    {
        // Returning false leaves direction and speed untouched.
        if (m_direction == 0 || m_speed == 0)
            return false;

        // Walking forward at 3 against a backward wind of 1 gives 2 forward. At speed 0 only the
        // wind remains, so it moves a standing owner.
        var velocity = dir * speed + m_windDirect * m_speed;
        dir = TSVecterNormalizeUtil.TSVectorNormalized(velocity);
        speed = velocity.magnitude;
        return true;
    }

    protected override void OnCreate()
    {
        m_direction = m_config.FuncParam[0];
        // A parameter of 250 becomes a speed of 2.5.
        m_speed = m_config.FuncParam[1] * FP.EN2;
        m_windDirect = m_direction switch
        {
            1 => TSVector.forward,
            2 => TSVector.left,
            3 => TSVector.back,
            4 => TSVector.right,
            _ => TSVector.zero,
        };
        SetWindEffect(true);
    }

    /// <summary>The wind flag stays set while another wind buff is active.</summary>
    protected override void OnDestroy() => SetWindEffect(BuffMgr.Buffs.Any(item => item.m_func is BuffWindEffectFunc));

    private void SetWindEffect(bool windEffect)
    {
        if (m_owner.MoveCmpt is { } move)
            move.m_windEffect = windEffect;
    }
}
