/*
 * Shows a string as a mesh of letters and reports its size to the layout. Text and style are the
 * only inputs held here; a change to either goes through MarkText, which drops the measured sizes
 * and marks the mesh and the layout as outdated. Sizes are measured again when they are next read,
 * and BuildMesh fills the text layout from which the mesh is made.
 */
namespace Engine;

/// <summary>Shows a text.</summary>
[Element("Text")]
public class Label : Graphic, ILayoutSize
{
    private readonly TextLayout m_layout = new();
    private string m_text = "";
    private TextStyle m_style = new();

    /// <summary>The measured size; -1 when it must be measured again. The height is that for a certain width.</summary>
    [Transient] private float m_preferredWidth = -1, m_preferredHeight = -1, m_heightForWidth;

    /// <summary>Setting the same text again does nothing.</summary>
    public virtual string Text
    {
        get => m_text;
        set
        {
            // Null becomes an empty text, so measuring and BuildMesh get a string, and setting
            // null on an empty label changes nothing.
            value ??= "";
            if (m_text != value)
            {
                m_text = value;
                MarkText();
            }
        }
    }

    public TextStyle Style
    {
        get => m_style;
        set
        {
            if (m_style != value)
            {
                m_style = value;
                MarkText();
            }
        }
    }

    /// <inheritdoc cref="TextStyle.Font"/>
    public string Font
    {
        get => m_style.Font;
        // The changed copy leaves m_style as it was, so the comparison in Style can still tell
        // whether anything differs. The other style properties work the same way.
        set => Style = m_style with { Font = value };
    }

    public int FontSize
    {
        get => m_style.Size;
        set => Style = m_style with { Size = value };
    }

    public bool Bold
    {
        get => m_style.Bold;
        set => Style = m_style with { Bold = value };
    }

    public bool Italic
    {
        get => m_style.Italic;
        set => Style = m_style with { Italic = value };
    }

    public TextAlign Align
    {
        get => m_style.Align;
        set => Style = m_style with { Align = value };
    }

    /// <inheritdoc cref="TextStyle.Wrap"/>
    public bool Wrap
    {
        get => m_style.Wrap;
        set => Style = m_style with { Wrap = value };
    }

    /// <inheritdoc cref="TextStyle.CutLines"/>
    public bool CutLines
    {
        get => m_style.CutLines;
        set => Style = m_style with { CutLines = value };
    }

    public float LineSpacing
    {
        get => m_style.LineSpacing;
        set => Style = m_style with { LineSpacing = value };
    }

    /// <inheritdoc cref="TextStyle.Markup"/>
    public bool Markup
    {
        get => m_style.Markup;
        set => Style = m_style with { Markup = value };
    }

    /// <inheritdoc cref="TextStyle.BestFit"/>
    public bool BestFit
    {
        get => m_style.BestFit;
        set => Style = m_style with { BestFit = value };
    }

    public int MinSize
    {
        get => m_style.MinSize;
        set => Style = m_style with { MinSize = value };
    }

    public int MaxSize
    {
        get => m_style.MaxSize;
        set => Style = m_style with { MaxSize = value };
    }

    /// <summary>The width of the text without automatic line breaks.</summary>
    public float PreferredWidth => m_preferredWidth >= 0 ? m_preferredWidth : m_preferredWidth = TextLayout.Measure(m_text, m_style).X;

    /// <summary>The height of the text at the rectangle's present width.</summary>
    public float PreferredHeight
    {
        get
        {
            // Only one width is remembered: going from 200 to 150 and back to 200 measures twice.
            if (m_preferredHeight < 0 || m_heightForWidth != Rect.Width)
            {
                m_heightForWidth = Rect.Width;
                m_preferredHeight = TextLayout.Measure(m_text, m_style, m_heightForWidth).Y;
            }

            return m_preferredHeight;
        }
    }

    /// <summary>The layout of the text, with the place of each character.</summary>
    public TextLayout Placed
    {
        get
        {
            // Read only for its effect: m_layout is filled in BuildMesh, so the mesh has to be up
            // to date before the layout is handed out.
            _ = Mesh;
            return m_layout;
        }
    }

    /// <summary>The size of the letters in the last mesh.</summary>
    internal int ShownSize => m_layout.Size;

    public override Texture? MainTexture => TextLayout.Atlas;

    protected override int SourceVersion => TextLayout.Version;

    protected override bool StandsOnPixels => true;

    /// <summary>
    /// Rounded up, so that the room asked for is not smaller than the text: 100.2 becomes 101.
    /// </summary>
    public LayoutSize GetSize(int axis) => LayoutSize.None with { Preferred = MathF.Ceiling(axis == 0 ? PreferredWidth : PreferredHeight) };

    protected override void BuildMesh(MeshBuilder mesh)
    {
        var style = m_style;
        // Below an EvenText, that parent chooses the size, and BestFit is switched off so that the
        // size found is kept. Only the local copy changes: FontSize and the measured sizes still
        // go by m_style.
        if (style.BestFit && SceneObject.GetInParents<EvenText>() is { } row)
            style = style with { BestFit = false, Size = row.FindSize(this) };

        m_layout.Set(m_text, style, Rect.Rect, Color);
        m_layout.AddTo(mesh);
    }

    private void MarkText()
    {
        // A negative height alone forces a new measurement, so m_heightForWidth can keep its old
        // value.
        m_preferredWidth = m_preferredHeight = -1;
        MarkMesh();
        Layout.MarkDirty(Rect);
    }
}
