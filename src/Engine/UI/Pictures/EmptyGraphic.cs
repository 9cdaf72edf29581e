namespace Engine;

/// <summary>Draws nothing and still catches the pointer.</summary>
public class EmptyGraphic : Graphic
{
    protected override void BuildMesh(MeshBuilder mesh)
    {
    }
}
