/*
 * Computes the result of an SVG filter as pixels. A filter is a graph of steps that take the
 * results of other steps as inputs. Painter asks CanPaint first and then calls Paint, which limits
 * the work to the pixels that matter, counts how often each result is needed, and lets GetResult
 * work from the sources up to the last step. Each result is a layer of the area's size: RunStep
 * fills it from the input layers, and Release then frees those that no step still needs.
 */
using System.Numerics;
using ShimSkiaSharp;
using Skia = SkiaSharp;

namespace ContentBuilder;

/// <summary>Renders the SVG filter of one shape.</summary>
internal sealed class SvgFilterRenderer : IDisposable
{
    /// <summary>
    /// Keyed by identity: a step that two others share is computed once, while equal but separate
    /// steps each have their own result.
    /// </summary>
    private readonly Dictionary<SKImageFilter, Layer> m_results = new(ReferenceEqualityComparer.Instance);

    /// <summary>Number of steps that still need each result. At 0 it is released, since large pictures take much memory.</summary>
    private readonly Dictionary<SKImageFilter, int> m_pendingUses = new(ReferenceEqualityComparer.Instance);
    private readonly Painter m_painter;
    private readonly Skia.SKRectI m_area;

    /// <summary>Transforms units of the shape to pixels of the area.</summary>
    private readonly Matrix3x2 m_toPixels;

    private SvgFilterRenderer(Painter painter, Skia.SKRectI area, Skia.SKMatrix m)
    {
        m_painter = painter;
        m_area = area;
        // Matrix3x2 multiplies row vectors and Skia column vectors, so the skews change places.
        // Subtracting the area's corner makes its first pixel (0, 0): with TransX 100 and Left 90,
        // the shape's origin lies at x = 10.
        m_toPixels = new Matrix3x2(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX - area.Left, m.TransY - area.Top);
    }

    /// <summary>Whether the filter has only steps that are supported here.</summary>
    public static bool CanPaint(SKImageFilter filter) =>
        Steps(filter).All(step => InputsOf(step) is not null) && Steps(filter).Any(step => ClipOf(step) is not null);

    public static void Paint(Painter painter, SKImageFilter filter, Skia.SKCanvas canvas)
    {
        if (canvas.IsClipEmpty)
            return;

        var region = painter.Library.ToSKRect(Steps(filter).Select(ClipOf).First(clip => clip is not null)!.Value);
        // Pixels outside the visible part count too if a blur or shift brings them in. An offset
        // by 5 after a blur of sigma 4 reaches 5 + 3 * 4 = 17 units, so the bounds grow by 17 on
        // each side.
        var margin = ReachOf(filter);
        var needed = Skia.SKRect.Intersect(region, Skia.SKRect.Inflate(canvas.LocalClipBounds, margin, margin));
        var area = Skia.SKRectI.Ceiling(canvas.TotalMatrix.MapRect(needed), outwards: true);
        if (area is { Width: > 0, Height: > 0 })
        {
            using var stroke = new SvgFilterRenderer(painter, area, canvas.TotalMatrix);
            // Must come before GetResult, which counts these uses down. The last step keeps its
            // count of 1, so its layer lives until Dispose.
            stroke.CountUses(filter);
            stroke.GetResult(filter).DrawOn(canvas, area.Location);
        }
    }

    public void Dispose()
    {
        foreach (var layer in m_results.Values)
            layer.Dispose();
    }

    /// <summary>
    /// Yields a step before its inputs, and a shared one once for each use. A missing input comes
    /// out as null, for which InputsOf returns null, so CanPaint refuses the filter.
    /// </summary>
    private static IEnumerable<SKImageFilter?> Steps(SKImageFilter? filter) => (InputsOf(filter) ?? []).SelectMany(Steps).Prepend(filter);

    /// <returns>Null for an unsupported step.</returns>
    private static SKImageFilter?[]? InputsOf(SKImageFilter? step) => step switch
    {
        PictureImageFilter or PaintImageFilter { Paint.Shader: PerlinNoiseFractalNoiseShader, Clip: not null } => [],
        ColorFilterImageFilter { ColorFilter: BlendModeColorFilter { Mode: SKBlendMode.Src } } => [],
        ColorFilterImageFilter { ColorFilter: ColorMatrixColorFilter } f => [f.Input],
        ColorFilterImageFilter { ColorFilter: TableColorFilter { TableR: not null, TableG: not null, TableB: not null, TableA: not null } } f => [f.Input],
        DisplacementMapEffectImageFilter { XChannelSelector: SKColorChannel.R, YChannelSelector: SKColorChannel.G } f => [f.Input, f.Displacement],
        BlurImageFilter f => [f.Input],
        OffsetImageFilter f => [f.Input],
        ArithmeticImageFilter f => [f.Foreground, f.Background],
        BlendModeImageFilter { Mode: SKBlendMode.SrcIn or SKBlendMode.SrcOut } f => [f.Foreground, f.Background],
        MergeImageFilter { Filters: { } inputs } => [.. inputs],
        _ => null,
    };

    private static SKRect? ClipOf(SKImageFilter? step) => step switch
    {
        PaintImageFilter f => f.Clip,
        PictureImageFilter f => f.Clip,
        _ => null,
    };

    /// <summary>Returns how far from a pixel the shape can lie that colours it, in units of the drawing.</summary>
    private static float ReachOf(SKImageFilter? step) => InputsOf(step)!.Select(ReachOf).DefaultIfEmpty().Max() + step switch
    {
        DisplacementMapEffectImageFilter f => Math.Abs(f.Scale) / 2,
        BlurImageFilter f => 3 * Math.Max(f.SigmaX, f.SigmaY),
        OffsetImageFilter f => Math.Max(Math.Abs(f.Dx), Math.Abs(f.Dy)),
        _ => 0,
    };

    private void CountUses(SKImageFilter? step)
    {
        var count = m_pendingUses[step!] = m_pendingUses.GetValueOrDefault(step!) + 1;
        // Inputs are counted only at the first visit, as GetResult also releases them only once,
        // after the step has run. A picture used by a blur and a merge gets 2.
        if (count == 1)
            Array.ForEach(InputsOf(step)!, CountUses);
    }

    private Layer GetResult(SKImageFilter? step)
    {
        if (!m_results.TryGetValue(step!, out var result))
        {
            var inputs = InputsOf(step)!;
            var layers = Array.ConvertAll(inputs, GetResult);
            // Stored before the step runs, so that Dispose frees the layer even when the step
            // throws.
            m_results[step!] = result = new Layer(m_area.Width, m_area.Height);
            RunStep(step!, layers, result);
            Array.ForEach(inputs, Release);
        }

        return result;
    }

    private void Release(SKImageFilter? step)
    {
        if (--m_pendingUses[step!] == 0 && m_results.Remove(step!, out var layer))
            layer.Dispose();
    }

    /// <summary>
    /// The cases must match those in InputsOf, which also sets the order of the inputs. A step
    /// without a case here would leave its layer unfilled.
    /// </summary>
    private void RunStep(SKImageFilter step, Layer[] inputs, Layer result)
    {
        switch (step)
        {
            case PictureImageFilter shape:
                result.Paint(canvas => PaintShape(shape, canvas));
                break;
            case PaintImageFilter { Paint.Shader: PerlinNoiseFractalNoiseShader noise }:
                Matrix3x2.Invert(m_toPixels, out var toUnits);
                Noise.Fill(result, noise, toUnits);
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
                Blur.Apply(inputs[0], result, ToPixels(blur.SigmaX, blur.SigmaY));
                break;
            case ArithmeticImageFilter mix:
                PixelSteps.Mix(mix, inputs[0].Pixels, inputs[1].Pixels, result.Pixels);
                break;
            case OffsetImageFilter offset:
                // TransformNormal leaves out the translation, since this is a distance. Whole
                // pixels let the layer move without resampling: at scale 1.5, (3.5, 2) becomes
                // (5.25, 3) and then (5, 3).
                var way = Vector2.Round(Vector2.TransformNormal(new Vector2(offset.Dx, offset.Dy), m_toPixels));
                result.Paint(canvas => inputs[0].DrawOn(canvas, new Skia.SKPointI((int)way.X, (int)way.Y)));
                break;
            case BlendModeImageFilter { Mode: SKBlendMode.SrcIn }:
                PixelSteps.KeepInside(inputs[0].Pixels, inputs[1].Pixels, result.Pixels);
                break;
            case BlendModeImageFilter:
                PixelSteps.KeepOutside(inputs[0].Pixels, inputs[1].Pixels, result.Pixels);
                break;
            case MergeImageFilter:
                result.Pixels.Clear();
                Array.ForEach(inputs, input => PixelSteps.LayOver(input.Pixels, result.Pixels));
                break;
        }
    }

    /// <summary>
    /// Gives the spread along each pixel axis, whatever the rotation. Turned by 90 degrees,
    /// deviations of (4, 1) become (1, 4); at 45 degrees both become about 2.9.
    /// </summary>
    private Vector2 ToPixels(float x, float y) =>
        new(float.Hypot(x * m_toPixels.M11, y * m_toPixels.M21), float.Hypot(x * m_toPixels.M12, y * m_toPixels.M22));

    private void PaintShape(PictureImageFilter shape, Skia.SKCanvas canvas)
    {
        var m = m_toPixels;
        canvas.SetMatrix(new Skia.SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
        if (shape.Clip is { } region)
            canvas.ClipRect(m_painter.Library.ToSKRect(region));

        // The picture may contain filters itself: Painter then starts another renderer on this
        // layer's canvas.
        m_painter.Paint(shape.Picture, canvas);
    }
}
