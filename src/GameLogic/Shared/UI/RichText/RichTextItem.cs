using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Q9Game;

/// <summary>Shows a text with images, animated emoticons and links, such as "costs [icon_icon_gold]500". Its size follows the text.</summary>
public sealed class RichTextItem : Component
{
    /// <summary>Seconds of game time between two frames of an emoticon.</summary>
    private const float c_frameTime = 0.15f;

    private readonly List<ZorText> m_listLabel = [];
    private readonly List<ZorLinkText> m_listLink = [];
    private readonly List<ZorImage> m_listIcon = [];
    private readonly List<ExpressionRunData> m_listExpRunData = [];
    private readonly List<TextRowData> m_rows = [];
    private readonly List<(TextGrammarData Run, float End)> m_runs = [];
    private readonly List<Piece> m_pieces = [];
    private readonly List<Glyph> m_glyphs = [];
    private readonly TextLayout m_measure = new();
    private int m_usedLabels, m_usedLinks, m_usedIcons;
    private RTIParam m_rtParam = new();
    private object? m_exData;
    private float m_frameTime = c_frameTime, m_runTime;

    public string m_font { get; set; } = "";

    public int m_fontSize { get; set; } = 22;

    public Color m_fontColor { get; set; } = Color.White;

    public int m_iconSize { get; set; } = 24;

    public TextPivotType m_textPivotType { get; set; }

    public int m_textSpaceY { get; set; }

    public int m_oneLineWidth { get; set; }

    public bool m_richText { get; set; } = true;

    public bool m_shadowEffect { get; set; }

    public bool m_outlineEffect { get; set; }

    public bool m_raycastTarget { get; set; }

    public Color m_effColor { get; set; } = Color.Black;

    public Vector2 IconOffset { get; set; }

    public RectTransform RectTrans => (RectTransform)Transform;

    public Vector2 Size => RectTrans.Size;

    public float Width => Size.X;

    public float Height => Size.Y;

    /// <summary>Number of rows of the current text.</summary>
    public int ContentRowNum => m_rows.Count;

    /// <summary>The parts of the current text, and the distance from its beginning at which each would end in a single row.</summary>
    public IReadOnlyList<(TextGrammarData Run, float End)> Runs => m_runs;

    /// <summary>Shows a text in the format of the template.</summary>
    public void UpdateLabel(string? content) => UpdateLabel(new RTIParam(content ?? ""), useDefault: true);

    /// <param name="useDefault">Uses only the text of <paramref name="param"/>; its format comes from the template.</param>
    public void UpdateLabel(RTIParam param, bool useDefault = false)
    {
        if (useDefault)
            ApplyTemplateFormat(param);

        param.CheckValidWidth();
        m_rtParam = param;
        m_usedLabels = 0;
        m_usedLinks = 0;
        m_usedIcons = 0;
        m_listExpRunData.Clear();
        m_rows.Clear();
        m_runs.Clear();
        m_pieces.Clear();
        m_glyphs.Clear();
        foreach (var run in TextGrammarData.ParseText(param.Content))
        {
            AddRun(run);
            m_runs.Add((run, m_glyphs.Sum(static glyph => glyph.Advance)));
        }

        FillRows();
        DestroyUnused(m_listLabel, m_usedLabels);
        DestroyUnused(m_listLink, m_usedLinks);
        DestroyUnused(m_listIcon, m_usedIcons);
        PlaceRows();
        m_runTime = 0;
        ShowNextFrames();
    }

    /// <summary>For each letter of a plain text, the distance from the beginning at which it would end.</summary>
    public IEnumerable<float> GetLetterEnds(string text)
    {
        Measure(text);
        var end = 0f;
        foreach (var glyph in m_measure.Glyphs)
            yield return end += glyph.Advance;
    }

    /// <summary>Sets the data that is passed to the links of the next text.</summary>
    public void UpdateExData(object? exData) => m_exData = exData;

    /// <summary>Sets the time between two frames of an emoticon.</summary>
    public void UpdateFrameStrideTime(float seconds)
    {
        if (seconds > 0)
            m_frameTime = seconds;
    }

    protected override void LateUpdate()
    {
        if (m_listExpRunData.Count == 0)
            return;

        if (m_runTime >= m_frameTime)
        {
            m_runTime -= m_frameTime;
            ShowNextFrames();
        }

        m_runTime += Clock.DeltaTime;
    }

    private void ApplyTemplateFormat(RTIParam param)
    {
        param.PivotType = m_textPivotType;
        param.FontSize = m_fontSize;
        param.IconSize = m_iconSize;
        param.TextColor = m_fontColor;
        param.TextSpaceY = m_textSpaceY;
        param.OneLineWidth = m_oneLineWidth;
        param.RichText = m_richText;
        param.EffColor = m_effColor;
        param.m_shadowEffect = m_shadowEffect;
        param.m_outlineEffect = m_outlineEffect;
        param.m_raycastTarget = m_raycastTarget;
    }

    private void AddRun(TextGrammarData run)
    {
        switch (run.type)
        {
            case TextFormatType.Link:
                AddLink(RichTextCfgHelper.CreateLinkParam(run.formatString, m_exData));
                break;
            case TextFormatType.Face when RichTextCfgHelper.GetExpressionData(run.formatString) is { } frames:
                var face = TakeImage();
                m_listExpRunData.Add(new(face, frames));
                AddImage(face, run.type);
                break;
            case TextFormatType.Icon:
                var icon = TakeImage();
                UISpriteHelper.Instance.SetSprite(icon, run.formatString);
                AddImage(icon, run.type);
                break;
            case TextFormatType.None or TextFormatType.Color:
                AddText(run.text, run.formatString, null);
                break;
        }
    }

    /// <summary>Adds the text of a link, which may contain a colour tag.</summary>
    private void AddLink(IZorLinkParam? link)
    {
        if (link is null)
            return;

        foreach (var run in TextGrammarData.ParseText(link.GetText()))
            AddText(run.text, run.formatString, link);
    }

    private void AddText(string text, string color, IZorLinkParam? link)
    {
        Measure(text);
        m_pieces.Add(new(m_glyphs.Count, m_glyphs.Count + m_measure.Glyphs.Count, text, color, link));
        m_glyphs.AddRange(m_measure.Glyphs);
    }

    /// <summary>Distributes the pieces over rows, with the usual rules for line breaks.</summary>
    private void FillRows()
    {
        var limit = m_rtParam.OneLineWidth > 0 ? m_rtParam.OneLineWidth : float.PositiveInfinity;
        var (rowEnd, rowWidth) = (0, 0f);
        foreach (var piece in m_pieces)
        {
            for (var at = piece.Start; at < piece.End;)
            {
                if (at == rowEnd)
                {
                    rowEnd = LineBreaks.FindLineEnd(CollectionsMarshal.AsSpan(m_glyphs), at, limit, out rowWidth);
                    m_rows.Add(new());
                }

                var end = Math.Min(piece.End, rowEnd);
                PlaceGlyphs(piece, at, end, rowWidth - m_rows[^1].Width);
                at = end;
            }
        }
    }

    /// <param name="room">Remaining width up to the last letter of the row; a blank after that takes none.</param>
    private void PlaceGlyphs(Piece piece, int from, int to, float room)
    {
        if (piece.Picture is { } picture)
        {
            m_rows[^1].Add(piece.Type, picture.Rect, picture.Rect.Width, m_rtParam.IconSize);
            return;
        }

        var begin = from > piece.Start ? m_glyphs[from].CharIndex : 0;
        var end = to < piece.End ? m_glyphs[to].CharIndex : piece.Text.Length;
        var width = m_glyphs.Take(from..to).Sum(static glyph => glyph.Advance);
        AddLabel(piece.Text[begin..end].TrimEnd('\n'), Math.Min(width, room), piece.Color, piece.Link);
    }

    private void Measure(string text) =>
        m_measure.Set(text, new() { Font = m_font, Size = m_rtParam.FontSize, Wrap = false, Markup = m_rtParam.RichText }, default, Color.White);

    private void AddLabel(string text, float width, string color, IZorLinkParam? link)
    {
        var label = link is null ? TakePooled(m_listLabel, ref m_usedLabels, "label_info") : TakePooled(m_listLink, ref m_usedLinks, "link_text_info");
        label.Style = new()
        {
            Font = m_font, Size = m_rtParam.FontSize, Align = TextAlign.MiddleLeft, Wrap = false, Markup = color.Length > 0 || m_rtParam.RichText,
        };
        label.Color = m_rtParam.TextColor;
        label.CatchesPointer = link is not null || m_rtParam.m_raycastTarget;
        if (link is not null)
            Touchable.AddClickSound(label.SceneObject);

        SetEffect<Shadow>(label, m_rtParam.m_shadowEffect);
        SetEffect<Outline>(label, m_rtParam.m_outlineEffect);
        var colored = color.Length > 0 ? $"<color={color}>{text}</color>" : text;
        if (label is ZorLinkText linked)
            linked.SetLinkInfo(colored, link);
        else
            label.Text = colored;

        label.Rect.Width = width;
        m_rows[^1].Add(TextFormatType.None, label.Rect, width, m_rtParam.FontSize + m_rtParam.TextSpaceY);
    }

    private void SetEffect<T>(ZorText label, bool isOn) where T : Shadow
    {
        // An outline is a shadow, too, so the type must match exactly.
        var effect = Array.Find(label.SceneObject.Components.ToArray(), static c => c.GetType() == typeof(T)) as T;
        if (effect is null && !isOn)
            return;

        effect ??= label.SceneObject.Add<T>();
        effect.Enabled = isOn;
        effect.Color = m_rtParam.EffColor;
    }

    private ZorImage TakeImage()
    {
        var image = TakePooled(m_listIcon, ref m_usedIcons, "sprite_icon");
        image.CatchesPointer = false;
        image.KeepAspect = true;
        return image;
    }

    /// <summary>Adds an image to the text. While its sprite is loading, it is treated as square.</summary>
    private void AddImage(ZorImage image, TextFormatType type)
    {
        var size = image.Sprite?.Size ?? Vector2.One;
        var width = size.X / size.Y * m_rtParam.IconSize;
        image.Rect.Size = new(width, m_rtParam.IconSize);
        m_pieces.Add(new(m_glyphs.Count, m_glyphs.Count + 1, Picture: image, Type: type));
        m_glyphs.Add(new(0, LineBreaks.Picture, new(0, 0, width, 0), Color.White));
    }

    /// <summary>Reuses an object of the previous text, or creates one. All are positioned from the upper left corner.</summary>
    private T TakePooled<T>(List<T> pool, ref int used, string name) where T : Graphic
    {
        if (used == pool.Count)
        {
            var made = new SceneObject(name, Transform, true).Add<T>();
            made.Rect.AnchorMin = made.Rect.AnchorMax = made.Rect.Pivot = Vector2.UnitY;
            pool.Add(made);
        }

        return pool[used++];
    }

    private static void DestroyUnused<T>(List<T> pool, int used) where T : Graphic
    {
        foreach (var unused in pool.Skip(used))
        {
            // Destroyed at the end of the frame, because a click on it may have set the new text.
            unused.SceneObject.SetActive(false);
            EngineObject.Destroy(unused.SceneObject);
        }

        pool.RemoveRange(used, pool.Count - used);
    }

    private void PlaceRows()
    {
        var width = m_rows.Count > 0 ? m_rows.Max(static r => r.Width) : 0;
        RectTrans.Size = new(width, m_rows.Sum(static r => r.Height));
        var shift = m_rtParam.PivotType switch
        {
            TextPivotType.Right => 1,
            TextPivotType.Center => 0.5f,
            _ => 0,
        };
        var y = 0f;
        for (var i = 0; i < m_rows.Count; i++)
        {
            if (i > 0)
                y -= (m_rows[i - 1].Height + m_rows[i].Height) / 2;

            m_rows[i].PlaceElements((width - m_rows[i].Width) * shift, y, IconOffset);
        }
    }

    private void ShowNextFrames()
    {
        foreach (var face in m_listExpRunData)
            face.NextFrame();
    }

    /// <summary>An image, or a part of the text with the same format. It may extend over several rows.</summary>
    /// <param name="Start">Index of its first glyph; <paramref name="End"/> is the index after its last.</param>
    private readonly record struct Piece(
        int Start, int End, string Text = "", string Color = "", IZorLinkParam? Link = null, ZorImage? Picture = null, TextFormatType Type = default);
}
