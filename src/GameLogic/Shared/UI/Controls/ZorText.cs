using Engine;

namespace Q9Game;

/// <summary>A text that can be set by its id in the text table.</summary>
[Element("Text")]
public class ZorText : Label
{
    /// <summary>True once code has set the text, which then overrides <see cref="TextId"/>.</summary>
    private bool m_assTextValue;

    public TextDefine TextId { get; set; }

    public override string Text
    {
        get => base.Text;
        set
        {
            m_assTextValue = true;
            base.Text = value;
        }
    }

    public void SetActive(bool active) => SceneObject.SetActive(active);

    protected override void OnEnable()
    {
        base.OnEnable();
        if (TextId > 0 && !m_assTextValue)
            base.Text = G.R(TextId);
    }
}
