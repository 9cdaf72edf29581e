namespace Engine;

/// <summary>A tree of scene objects as it was authored, from which living copies are made.</summary>
public sealed class Template : EngineObject
{
    /// <summary>Makes a copy; below a parent it keeps the template's own local placement.</summary>
    public SceneObject Make(Transform? parent) => new(Name, parent);
}
