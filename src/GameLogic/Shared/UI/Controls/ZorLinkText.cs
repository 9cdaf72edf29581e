using Engine;

namespace Q9Game;

/// <summary>A text with a link. A click runs the link's action.</summary>
public sealed class ZorLinkText : ZorText, IPointerClick
{
    private IZorLinkParam? m_param;

    public void SetLinkInfo(string text, IZorLinkParam? param)
    {
        m_param = param;
        Text = text;
    }

    void IPointerClick.OnPointerClick(PointerEvent e) => m_param?.LinkOnClick();
}
