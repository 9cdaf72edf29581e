/*
 * Splits a rich text into a flat list of runs in reading order: plain or coloured text, and
 * bracketed marks for faces, icons and links. ParseText scans once from left to right, lets
 * characters gather in a pending run, and hands each closed bracket to ReadMark. Its local Close
 * ends the pending run where a tag or known mark begins, and steps over that mark.
 */
using System.Text.RegularExpressions;

namespace Q9Game;

public enum TextFormatType
{
    None = 0,
    Color = 1,

    /// <summary>A moving picture.</summary>
    Face = 2,

    /// <summary>A still one.</summary>
    Icon = 3,
    Link = 4,
}

/// <summary>A stretch of a rich text that is of one kind.</summary>
/// <param name="formatString">The colour; the sprite of an icon; the whole mark of a face or link.</param>
public readonly partial record struct TextGrammarData(TextFormatType type, string formatString, string text)
{
    private const string c_colorStart = "<color=", c_colorClose = "</color>", c_tab = "    ";

    /// <summary>Brackets that mean nothing stay in the text.</summary>
    public static List<TextGrammarData> ParseText(string? content)
    {
        var runs = new List<TextGrammarData>();
        // Colours still open, the innermost on top, so that a closing tag brings back the one
        // around it.
        var colors = new Stack<string>();
        var text = (content ?? "").Replace("\t", c_tab);
        var (color, start, at) = ("", 0, 0);
        while (at < text.Length)
        {
            var left = text.AsSpan(at);
            if (left.StartsWith(c_colorStart, StringComparison.Ordinal) && left.IndexOf('>') is > 0 and var end)
            {
                Close(end + 1);
                // Close has already moved on, but left was sliced before that. For the colour red
                // the tag's end is 10, and 7..10 gives its name.
                colors.Push(color = new(left[c_colorStart.Length..end]));
            }
            else if (left.StartsWith(c_colorClose, StringComparison.Ordinal))
            {
                Close(c_colorClose.Length);
                // A closing tag without an opening one finds the stack empty and just drops out of
                // the text.
                colors.TryPop(out _);
                color = colors.TryPeek(out var outer) ? outer : "";
            }
            else if (left[0] == '[' && left.IndexOf(']') is > 0 and var last)
            {
                var mark = new string(left[..(last + 1)]);
                if (ReadMark(mark) is not { } run)
                {
                    at += mark.Length;
                    continue;
                }

                Close(mark.Length);
                runs.Add(run);
            }
            else
            {
                at++;
            }
        }

        Close(0);
        return runs;

        void Close(int markLength)
        {
            // Text takes the colour in force before the tag, so Close must run before color
            // changes. Between adjacent marks there is nothing to add.
            if (at > start) runs.Add(new(color.Length > 0 ? TextFormatType.Color : TextFormatType.None, color, text[start..at]));
            start = at += markLength;
        }
    }

    private static TextGrammarData? ReadMark(string mark)
    {
        // The first match wins: a face is never tested for the icon prefix.
        if (RichTextCfgHelper.GetExpressionData(mark) is not null) return new(TextFormatType.Face, mark, "");
        if (mark.Contains(RichTextCfgHelper.m_iconPrefix))
            return new(TextFormatType.Icon, mark.Replace(RichTextCfgHelper.m_iconPrefix, "").Replace("]", ""), "");
        return LinkMark().IsMatch(mark) ? new(TextFormatType.Link, mark, "") : null;
    }

    /// <summary>Kind, words and four numbers.</summary>
    [GeneratedRegex(@"^\[\d+\|.+\|\d+\|\d+\|\d+\|\d+]$")]
    private static partial Regex LinkMark();
}
