namespace Engine;

/// <summary>A component with a colour, so that code and clips can fade it without knowing its type.</summary>
public interface ITinted
{
    Color Color { get; set; }
}
