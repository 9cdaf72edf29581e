using SkiaSharp;
using Svg.Skia;
using Model = ShimSkiaSharp;

namespace ContentBuilder;

/// <summary>Draws an SVG picture. Its filters are rendered by our own code, because the library takes several times as long.</summary>
internal sealed class Painter(SkiaModel library)
{
    public SkiaModel Library { get; } = library;

    public void Paint(Model.SKPicture? picture, SKCanvas canvas)
    {
        var commands = picture?.Commands ?? [];
        var saved = canvas.Save();
        for (var i = 0; i < commands.Count; i++)
        {
            switch (commands[i])
            {
                case Model.DrawPictureCanvasCommand inner:
                    Paint(inner.Picture, canvas);
                    break;
                case Model.SaveLayerCanvasCommand { Paint.ImageFilter: { } filter } when SvgFilterRenderer.CanPaint(filter):
                    // The filter contains the layer's content, so the commands up to the layer's end are skipped.
                    SvgFilterRenderer.Paint(this, filter, canvas);
                    i = FindEndOfLayer(commands, i);
                    break;
                default:
                    Library.Draw(commands[i], canvas);
                    break;
            }
        }

        canvas.RestoreToCount(saved);
    }

    private static int FindEndOfLayer(IList<Model.CanvasCommand> commands, int at)
    {
        for (var depth = 1; depth > 0;)
        {
            depth += commands[++at] switch
            {
                Model.SaveCanvasCommand or Model.SaveLayerCanvasCommand => 1,
                Model.RestoreCanvasCommand => -1,
                _ => 0,
            };
        }

        return at;
    }
}
