using System.Text.RegularExpressions;

namespace Q9Game;

public enum TextFormatType
{
    None = 0,
    Color = 1,
    Face = 2, // an animated emoticon
    Icon = 3, // an image
    Link = 4,
}

/// <summary>A part of a rich text with the same type and format.</summary>
/// <param name="formatString">Depends on the type: the colour, the sprite of an icon, or the whole markup of an emoticon or link.</param>
public readonly partial record struct TextGrammarData(TextFormatType type, string formatString, string text)
{
    private const string c_colorStart = "<color=", c_colorClose = "</color>", c_tab = "    ";

    /// <summary>Splits a text into its parts. Brackets without a meaning stay in the text.</summary>
    public static List<TextGrammarData> ParseText(string? content)
    {
        var runs = new List<TextGrammarData>();
        var colors = new Stack<string>();
        var text = (content ?? "").Replace("\t", c_tab);
        var color = "";
        var start = 0;
        var at = 0;
        while (at < text.Length)
        {
            var left = text.AsSpan(at);
            if (left.StartsWith(c_colorStart, StringComparison.Ordinal) && left.IndexOf('>') is > 0 and var end)
            {
                EndRun(end + 1);
                colors.Push(color = new(left[c_colorStart.Length..end]));
            }
            else if (left.StartsWith(c_colorClose, StringComparison.Ordinal))
            {
                EndRun(c_colorClose.Length);
                colors.TryPop(out _);
                color = colors.TryPeek(out var outer) ? outer : "";
            }
            else if (left[0] == '[' && left.IndexOf(']') is > 0 and var last)
            {
                var markup = new string(left[..(last + 1)]);
                if (ParseMarkup(markup) is not { } run)
                {
                    at += markup.Length;
                    continue;
                }

                EndRun(markup.Length);
                runs.Add(run);
            }
            else
            {
                at++;
            }
        }

        EndRun(0);
        return runs;

        void EndRun(int markLength)
        {
            if (at > start)
                runs.Add(new(color.Length > 0 ? TextFormatType.Color : TextFormatType.None, color, text[start..at]));

            start = at += markLength;
        }
    }

    private static TextGrammarData? ParseMarkup(string markup)
    {
        if (RichTextCfgHelper.GetExpressionData(markup) is not null)
            return new(TextFormatType.Face, markup, "");

        if (markup.Contains(RichTextCfgHelper.m_iconPrefix))
            return new(TextFormatType.Icon, markup.Replace(RichTextCfgHelper.m_iconPrefix, "").Replace("]", ""), "");

        return LinkMarkup().IsMatch(markup) ? new(TextFormatType.Link, markup, "") : null;
    }

    /// <summary>The markup of a link: kind, text and four numbers.</summary>
    [GeneratedRegex(@"^\[\d+\|.+\|\d+\|\d+\|\d+\|\d+]$")]
    private static partial Regex LinkMarkup();
}
