namespace BattleCore;

/// <summary>Callbacks with which the actor's view follows its buffs. The view sets them when it is created.</summary>
public sealed class BuffMangerVisualInter
{
    public Action<BufferItem>? OnBuffAdd;

    /// <summary>Called with the buff's id.</summary>
    public Action<int>? OnBuffRmv;

    /// <summary>Called when the buff's effect has been triggered.</summary>
    public Action<BufferItem>? OnBuffTriggerEffect;

    public Action<bool>? OnVisibleChange;

    /// <summary>Called when the stack count has changed, for buffs that look different at each level.</summary>
    public Action<BufferItem>? OnBuffTriggerStackEffect;
}

/// <summary>Passes the callbacks to a new view.</summary>
public sealed record EntityBuffVisualBind(BuffMangerVisualInter visualInter);
