namespace Engine;

[Element(null, typeof(Image))]
public class Button : Selectable, IPointerClick
{
    public Signal Clicked { get; } = new();

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (IsUsable)
        {
            Clicked.Raise();
        }
    }
}
