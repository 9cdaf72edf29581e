/*
 * Paints a shape whose filter contains noise, by working out the filter as a graph of steps, each
 * with a layer of the same pixel area. CanPaint must have accepted the filter before Paint is
 * called. Paint finds the area, Want counts how often each result will be used, and ResultOf goes
 * back from the last step, inputs first, with WorkOut doing the step itself. Release frees a layer
 * after its last use, and Dispose frees what is left.
 */
using System.Numerics;
using ShimSkiaSharp;
using Skia = SkiaSharp;

namespace ContentBuilder;

/// <summary>Works out the filter of one shape, step by step, in the pixels of the picture.</summary>
internal sealed class BrushStroke : IDisposable
{
    /// <summary>No brush fetches colour from further away, in units of a drawing.</summary>
    private const float Reach = 40;

    /// <summary>
    /// Compared by identity, so a step object that several others share is worked out once.
    /// </summary>
    private readonly Dictionary<SKImageFilter, Layer> m_done = new(ReferenceEqualityComparer.Instance);

    /// <summary>How many steps still need each result. A large ground has no room for those that none needs.</summary>
    private readonly Dictionary<SKImageFilter, int> m_wanted = new(ReferenceEqualityComparer.Instance);
    private readonly Painter m_painter;
    /// <summary>
    /// In pixels of the canvas. The layers cover just this area, so the same index means the same
    /// place in all of them.
    /// </summary>
    private readonly Skia.SKRectI m_area;

    /// <summary>From the shape's own units to the pixels of the area.</summary>
    private readonly Matrix3x2 m_toPixels;

    /// <summary>
    /// Matrix3x2 multiplies row vectors, so the skews change places compared with SKMatrix.
    /// Subtracting the corner of the area puts it at pixel (0, 0).
    /// </summary>
    private BrushStroke(Painter painter, Skia.SKRectI area, Skia.SKMatrix m) =>
        (m_painter, m_area, m_toPixels) = (painter, area, new Matrix3x2(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX - area.Left, m.TransY - area.Top));

    /// <summary>Whether it has noise, and no step that is unknown here.</summary>
    public static bool CanPaint(SKImageFilter filter) =>
        Steps(filter).All(step => InputsOf(step) is not null) && Steps(filter).Any(step => step is PaintImageFilter);

    public static void Paint(Painter painter, SKImageFilter filter, Skia.SKCanvas canvas)
    {
        if (canvas.IsClipEmpty)
        {
            return;
        }

        // The clip of the first noise step stands for the region of the whole filter; CanPaint
        // makes sure that there is one.
        var region = painter.Library.ToSKRect(Steps(filter).OfType<PaintImageFilter>().First().Clip!.Value);
        // Widened beyond what is visible, because displacement and blur fetch colour from outside
        // it.
        var needed = Skia.SKRect.Intersect(region, Skia.SKRect.Inflate(canvas.LocalClipBounds, Reach, Reach));
        var area = Skia.SKRectI.Ceiling(canvas.TotalMatrix.MapRect(needed), outwards: true);
        if (area is { Width: > 0, Height: > 0 })
        {
            using var stroke = new BrushStroke(painter, area, canvas.TotalMatrix);
            // Must come before ResultOf, which counts the uses down. The count of the filter
            // itself isn't released, so its layer lives until it is drawn.
            stroke.Want(filter);
            stroke.ResultOf(filter).DrawOn(canvas, area.Location);
        }
    }

    public void Dispose()
    {
        foreach (var layer in m_done.Values)
        {
            layer.Dispose();
        }
    }

    /// <summary>
    /// A step comes before its inputs, and a shared one once for each use. A missing input is
    /// listed as null, which InputsOf doesn't know, so CanPaint refuses the filter.
    /// </summary>
    private static IEnumerable<SKImageFilter?> Steps(SKImageFilter? filter) => (InputsOf(filter) ?? []).SelectMany(Steps).Prepend(filter);

    /// <returns>Null for an unknown step.</returns>
    private static SKImageFilter?[]? InputsOf(SKImageFilter? step) => step switch
    {
        PictureImageFilter or PaintImageFilter { Paint.Shader: PerlinNoiseFractalNoiseShader, Clip: not null } => [],
        ColorFilterImageFilter { ColorFilter: BlendModeColorFilter { Mode: SKBlendMode.Src } } => [],
        ColorFilterImageFilter { ColorFilter: ColorMatrixColorFilter } f => [f.Input],
        ColorFilterImageFilter { ColorFilter: TableColorFilter { TableR: not null, TableG: not null, TableB: not null, TableA: not null } } f => [f.Input],
        DisplacementMapEffectImageFilter { XChannelSelector: SKColorChannel.R, YChannelSelector: SKColorChannel.G } f => [f.Input, f.Displacement],
        BlurImageFilter f => [f.Input],
        ArithmeticImageFilter f => [f.Foreground, f.Background],
        BlendModeImageFilter { Mode: SKBlendMode.SrcIn } f => [f.Foreground, f.Background],
        MergeImageFilter { Filters: { } inputs } => [.. inputs],
        _ => null,
    };

    private void Want(SKImageFilter? step)
    {
        // Inputs are counted at the first visit only, as a shared step fetches them once. If two
        // steps use A, and A uses B, then A gets 2 and B gets 1.
        var count = m_wanted[step!] = m_wanted.GetValueOrDefault(step!) + 1;
        if (count == 1)
        {
            Array.ForEach(InputsOf(step)!, Want);
        }
    }

    private Layer ResultOf(SKImageFilter? step)
    {
        if (!m_done.TryGetValue(step!, out var result))
        {
            var inputs = InputsOf(step)!;
            var layers = Array.ConvertAll(inputs, ResultOf);
            // Stored before it is worked out, so that Dispose frees it if WorkOut throws.
            m_done[step!] = result = new Layer(m_area.Width, m_area.Height);
            WorkOut(step!, layers, result);
            Array.ForEach(inputs, Release);
        }

        return result;
    }

    private void Release(SKImageFilter? step)
    {
        if (--m_wanted[step!] == 0 && m_done.Remove(step!, out var layer))
        {
            layer.Dispose();
        }
    }

    private void WorkOut(SKImageFilter step, Layer[] inputs, Layer result)
    {
        // Needs a case for each kind that InputsOf accepts, and takes the inputs in the order
        // given there. Without its case, a step would leave its layer unpainted.
        switch (step)
        {
            case PictureImageFilter shape:
                result.Paint(canvas => PaintShape(shape, canvas));
                break;
            case PaintImageFilter { Paint.Shader: PerlinNoiseFractalNoiseShader noise }:
                Matrix3x2.Invert(m_toPixels, out var toUnits);
                Noise.Of(noise).Fill(result, toUnits);
                break;
            case ColorFilterImageFilter { ColorFilter: BlendModeColorFilter flood }:
                PixelSteps.Flood(flood.Color, result.Pixels);
                break;
            case ColorFilterImageFilter { ColorFilter: ColorMatrixColorFilter matrix }:
                PixelSteps.Recolour(matrix.Matrix!, inputs[0].Pixels, result.Pixels);
                break;
            case ColorFilterImageFilter { ColorFilter: TableColorFilter table }:
                PixelSteps.LookUp(table.TableR!, table.TableG!, table.TableB!, table.TableA!, inputs[0].Pixels, result.Pixels);
                break;
            case DisplacementMapEffectImageFilter displacement:
                PixelSteps.Displace(inputs[0], inputs[1].Pixels, m_toPixels * displacement.Scale, result.Pixels);
                break;
            case BlurImageFilter blur:
                Blur.Apply(inputs[0], result, InPixels(blur.SigmaX, blur.SigmaY));
                break;
            case ArithmeticImageFilter mix:
                PixelSteps.Mix(mix, inputs[0].Pixels, inputs[1].Pixels, result.Pixels);
                break;
            case BlendModeImageFilter:
                PixelSteps.KeepInside(inputs[0].Pixels, inputs[1].Pixels, result.Pixels);
                break;
            case MergeImageFilter:
                // The inputs are laid over what is there, so the layer must start empty; later
                // ones lie on top.
                result.Pixels.Clear();
                Array.ForEach(inputs, input => PixelSteps.LayOver(input.Pixels, result.Pixels));
                break;
        }
    }

    /// <summary>
    /// Combines what both blurs contribute to each pixel axis. At scale 2 a sigma of 3 becomes 6;
    /// after a quarter turn x and y change places.
    /// </summary>
    private Vector2 InPixels(float x, float y) =>
        new(float.Hypot(x * m_toPixels.M11, y * m_toPixels.M21), float.Hypot(x * m_toPixels.M12, y * m_toPixels.M22));

    private void PaintShape(PictureImageFilter shape, Skia.SKCanvas canvas)
    {
        var m = m_toPixels;
        // Swaps the skews back from their order in Matrix3x2. The matrix must be set before the
        // clip, as the region is in the shape's own units.
        canvas.SetMatrix(new Skia.SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
        if (shape.Clip is { } region)
        {
            canvas.ClipRect(m_painter.Library.ToSKRect(region));
        }

        m_painter.Paint(shape.Picture, canvas);
    }
}
