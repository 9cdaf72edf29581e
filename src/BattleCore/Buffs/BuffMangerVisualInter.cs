namespace BattleCore;

/// <summary>What the actor's view wants to hear about its buffs; it fills this when it is bound to them.</summary>
public sealed class BuffMangerVisualInter
{
    public Action<BufferItem>? OnBuffAdd;

    /// <summary>With the buff's id.</summary>
    public Action<int>? OnBuffRmv;

    /// <summary>The buff has just done what it is there for.</summary>
    public Action<BufferItem>? OnBuffTriggerEffect;

    public Action<bool>? OnVisibleChange;

    /// <summary>The buff has more or fewer stacks, and a look of its own at their level.</summary>
    public Action<BufferItem>? OnBuffTriggerStackEffect;
}

/// <summary>Carries the hooks to the view.</summary>
public sealed record EntityBuffVisualBind(BuffMangerVisualInter visualInter);
