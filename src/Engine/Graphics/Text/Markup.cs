namespace Engine;

/// <summary>Colour, size and style that the enclosing tags give to a text.</summary>
internal readonly record struct TextLook(Color32? Color, int Size, bool IsBold, bool IsItalic);

/// <summary>
/// Parses the rich-text tags color (six or eight hex digits, or a name), size, b and i, which may be nested. Anything else in angle brackets is text.
/// </summary>
internal sealed class Markup
{
    private static readonly Dictionary<string, Color32> s_colors = new(StringComparer.OrdinalIgnoreCase)
    {
        ["aqua"] = new(0, 255, 255), ["black"] = new(0, 0, 0), ["blue"] = new(0, 0, 255), ["brown"] = new(165, 42, 42),
        ["cyan"] = new(0, 255, 255), ["darkblue"] = new(0, 0, 160), ["fuchsia"] = new(255, 0, 255), ["green"] = new(0, 128, 0),
        ["grey"] = new(128, 128, 128), ["gray"] = new(128, 128, 128), ["lightblue"] = new(173, 216, 230), ["lime"] = new(0, 255, 0),
        ["magenta"] = new(255, 0, 255), ["maroon"] = new(128, 0, 0), ["navy"] = new(0, 0, 128), ["olive"] = new(128, 128, 0),
        ["orange"] = new(255, 165, 0), ["purple"] = new(128, 0, 128), ["red"] = new(255, 0, 0), ["silver"] = new(192, 192, 192),
        ["teal"] = new(0, 128, 128), ["white"] = new(255, 255, 255), ["yellow"] = new(255, 255, 0),
    };

    private readonly List<(Tag Tag, TextLook Before)> m_open = [];

    /// <summary>The tags that change the look of a text.</summary>
    private enum Tag
    {
        None,
        Color,
        Size,
        Bold,
        Italic,
    }

    public TextLook Look { get; private set; }

    /// <summary>Begins a new text without open tags.</summary>
    public void Start(TextLook look)
    {
        m_open.Clear();
        Look = look;
    }

    /// <summary>Applies the tag that starts at <paramref name="at"/>, if there is one.</summary>
    /// <returns>Its length, or 0 when the text goes on there.</returns>
    public int Read(ReadOnlySpan<char> text, int at)
    {
        var length = text[at..].IndexOf('>') + 1;
        if (text[at] != '<' || length < 3)
            return 0;

        var mark = text.Slice(at + 1, length - 2);
        var isRead = mark[0] == '/' ? Close(NameOf(mark[1..])) : Open(mark);
        return isRead ? length : 0;
    }

    private static Tag NameOf(ReadOnlySpan<char> name) => name switch
    {
        "color" => Tag.Color,
        "size" => Tag.Size,
        "b" => Tag.Bold,
        "i" => Tag.Italic,
        _ => Tag.None,
    };

    /// <summary>Applies an opening tag. False when it isn't one: it then stays in the text.</summary>
    private bool Open(ReadOnlySpan<char> mark)
    {
        var equals = mark.IndexOf('=');
        var value = equals < 0 ? default : mark[(equals + 1)..].Trim(" \"'");
        var tag = NameOf(equals < 0 ? mark : mark[..equals]);
        var look = Look;
        switch (tag)
        {
            case Tag.Color when TryReadColor(value, out var color):
                look = look with { Color = color };
                break;
            case Tag.Size when int.TryParse(value, out var size) && size > 0:
                look = look with { Size = size };
                break;
            case Tag.Bold when equals < 0:
                look = look with { IsBold = true };
                break;
            case Tag.Italic when equals < 0:
                look = look with { IsItalic = true };
                break;
            default:
                return false;
        }

        m_open.Add((tag, Look));
        Look = look;
        return true;
    }

    /// <summary>Closes the innermost tag of that kind; those opened inside it go on.</summary>
    private bool Close(Tag tag)
    {
        var at = tag == Tag.None ? -1 : m_open.FindLastIndex(o => o.Tag == tag);
        if (at < 0)
        {
            // A known tag disappears from the text, even if it was never opened.
            return tag != Tag.None;
        }

        var before = m_open[at].Before;
        m_open.RemoveAt(at);
        Look = tag switch
        {
            Tag.Color => Look with { Color = before.Color },
            Tag.Size => Look with { Size = before.Size },
            Tag.Bold => Look with { IsBold = before.IsBold },
            _ => Look with { IsItalic = before.IsItalic },
        };
        return true;
    }

    private static bool TryReadColor(ReadOnlySpan<char> value, out Color32 color)
    {
        if (Color.TryParse(value, out var read))
        {
            color = read;
            return true;
        }

        return s_colors.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out color);
    }
}
