/*
 * Times opening a window of 300 controls in three ways: bare objects with images, a template
 * parsed beforehand, and a template parsed anew from its text. SetUp makes the canvas they share
 * and the parsed template. Every benchmark destroys what it has made, so objects don't pile up
 * under the canvas from call to call.
 */
using System.Text;
using BenchmarkDotNet.Attributes;
using Engine;

namespace Benchmarks;

/// <summary>Opens a window with 300 controls, from its text to its first layout. It may take one frame of 22 ms.</summary>
public class WindowOpening
{
    private readonly string m_text = MakeWindow(60);
    private Template m_template = null!;
    private Canvas m_canvas = null!;

    [GlobalSetup]
    public void SetUp()
    {
        m_canvas = new SceneObject("Canvas", isRect: true).Add<Canvas>();
        m_canvas.Camera = new SceneObject("Camera").Add<Camera>();
        m_canvas.SceneObject.Add<CanvasScaler>();
        m_template = Template.Parse("UI/Bench", m_text);
    }

    [Benchmark(Baseline = true)]
    public void Objects_alone()
    {
        var root = new SceneObject("Bench", m_canvas.Transform, true);
        for (var i = 0; i < 300; i++)
            new SceneObject("control", root.Transform, true).Add<Image>();

        EngineObject.DestroyNow(root);
    }

    [Benchmark]
    public void Open_again() => Show(m_template);

    [Benchmark]
    public void Open_from_text() => Show(Template.Parse("UI/Bench", m_text));

    /// <summary>
    /// The step comes between making and destroying, so that the work of the window's first frame
    /// is measured too. The destruction is part of the time as well.
    /// </summary>
    private void Show(Template template)
    {
        var window = template.Make(m_canvas.Transform);
        EngineLoop.Step(0.022f);
        EngineObject.DestroyNow(window);
    }

    /// <summary>Each row has five controls.</summary>
    private static string MakeWindow(int rows)
    {
        // The slider's Fill counts as a control and the Row doesn't, so 60 rows give the 300 that
        // Objects_alone makes.
        var text = new StringBuilder("<Image add=\"Canvas\"><Column name=\"rows\" spacing=\"4\" padding=\"10\">");
        for (var i = 0; i < rows; i++)
        {
            text.Append($"""
                <Row name="row{i}" size="700,60" spacing="8" align="middleLeft">
                  <Image name="icon" size="50" color="cc3322"/>
                  <Text name="name" text="Wandering swordsman {i}" fontSize="26" color="2b2622"/>
                  <Slider name="bar" size="200,16"><Image name="Fill" color="55aa77"/></Slider>
                  <Button name="get" size="120,48"/>
                </Row>
                """);
        }

        return text.Append("</Column></Image>").ToString();
    }
}
