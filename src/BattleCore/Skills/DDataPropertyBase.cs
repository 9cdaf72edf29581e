namespace DEditorUIRuntime;

/// <summary>A group of settings in a skill's display data.</summary>
public abstract class DDataPropertyBase
{
    /// <summary>Takes over the values of another group of the same class.</summary>
    public abstract void Clone(DDataPropertyBase src);
}

/// <summary>A group inside another; it is copied with that one.</summary>
public abstract class DSubDataPropertyBase : DDataPropertyBase
{
    public override void Clone(DDataPropertyBase src) => throw new NotSupportedException($"{GetType().Name} is copied with its owner");
}
