namespace Engine;

/// <summary>A state of an animator's layer, as it was authored.</summary>
internal sealed class AnimState
{
    public string Name { get; set; } = "";

    /// <summary>What it plays, of the figure's clips and of the controller's own; usually called as the state.</summary>
    public string? Clip { get; set; }

    public string ClipName => Clip ?? Name;

    /// <summary>The state that follows when this one has ended.</summary>
    public string? Then { get; set; }

    /// <summary>Seconds in which it takes over from the state before.</summary>
    public float Fade { get; set; } = 0.1f;

    public float Speed { get; set; } = 1;

    /// <summary>A parameter that the speed is multiplied by, once it was set.</summary>
    public string? SpeedBy { get; set; }

    /// <summary>All must hold for it to play; without any it is what plays otherwise.</summary>
    public AnimCondition[] Conditions { get; set; } = [];

    public float SpeedFor(AnimParameters parameters) => SpeedBy is null ? Speed : Speed * parameters.Get(Animator.Hash(SpeedBy), 1);
}
