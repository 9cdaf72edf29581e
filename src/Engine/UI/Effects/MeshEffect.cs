/*
 * Has the graphic on the same object rebuild its mesh, and so call ModifyMesh again, when a
 * setting gets a different value or OnLiveChanged runs.
 */
namespace Engine;

/// <summary>Changes how the graphic beside it is drawn.</summary>
public abstract class MeshEffect : Component, IMeshModifier
{
    public abstract void ModifyMesh(MeshBuilder mesh);

    private protected override void OnLiveChanged() => MarkMesh();

    protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            MarkMesh();
        }
    }

    protected void MarkMesh() => SceneObject?.Get<Graphic>()?.MarkMesh();
}
