namespace Engine;

/// <summary>A component that colours what it shows. Code and clips that fade things need not know what they are.</summary>
public interface ITinted
{
    Color Color { get; set; }
}
