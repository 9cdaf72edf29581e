namespace Engine;

/// <summary>A state of an animator's layer, as it was authored.</summary>
internal sealed class AnimState
{
    public string Name { get; set; } = "";

    /// <summary>The clip, from the figure's file or the controller's own; by default the one of the state's name.</summary>
    public string? Clip { get; set; }

    public string ClipName => Clip ?? Name;

    /// <summary>The state that follows when this one has ended.</summary>
    public string? Then { get; set; }

    /// <summary>Seconds of the cross-fade from the previous state.</summary>
    public float Fade { get; set; } = 0.1f;

    public float Speed { get; set; } = 1;

    /// <summary>A parameter that the speed is multiplied by, once it was set.</summary>
    public string? SpeedBy { get; set; }

    /// <summary>The state plays while all of them hold. A state without any is the default.</summary>
    public AnimCondition[] Conditions { get; set; } = [];

    public float SpeedFor(AnimParameters parameters) => SpeedBy is null ? Speed : Speed * parameters.Get(Animator.Hash(SpeedBy), 1);
}
