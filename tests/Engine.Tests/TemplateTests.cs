/*
 * Builds object trees from XML templates that exist only in memory, and checks the trees, the log
 * and the life of loaded assets. Add and AddAtlas fill m_files, which the constructor registers as
 * a source of the shared asset library, and Note collects what is logged meanwhile. The library
 * and the log are global, so Dispose has to detach both and clear the library, or one test's
 * assets and handler would reach the next.
 */
using System.Numerics;
using System.Text;
using Engine;

namespace EngineTests;

public sealed class TemplateTests : IDisposable
{
    private readonly MemorySource m_files = new();
    private readonly List<string> m_log = [];

    public TemplateTests()
    {
        EngineLoop.Reset();
        Assets.Library.AddSource(m_files);
        // Subscribed after the reset, so that m_log starts with what the test itself causes.
        Log.Written += Note;
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Assets.Library.RemoveSource(m_files);
        Assets.Library.Clear();
        EngineLoop.Reset();
    }

    [Fact]
    public void Styles_controls_paths_and_nested_templates_form_one_tree()
    {
        AddAtlas("Atlas/common", "btn_red", "bar");
        // The style named after the element applies to images that don't ask for it. "title" gets
        // its size through its base "wide" and adds a colour.
        Add("UI/Styles", """
            <Styles>
              <Style name="Image" catchesPointer="false"/>
              <Style name="wide" size="400,50"/>
              <Style name="title" base="wide" color="ff0000"/>
            </Styles>
            """);
        // The placeholder $icon is filled from the icon attribute of whoever uses the control,
        // here with "bar".
        Add("UI/Controls/TitleBar", """
            <Image style="title">
              <Image name="Icon" sprite="$icon" size="10,10"/>
              <Image name="Rim" at="top wide" size="0,4" margin="5"/>
              <Image name="Line" style="wide" at="bottom wide"/>
            </Image>
            """);
        // The name "bkg/m_title" is a path, and m_goLinked ends up below bkg as well. Part changes
        // a child that the control already has, whereas Image adds a new one.
        Add("UI/BagUI", """
            <Node>
              <TitleBar name="bkg/m_title" icon="bar" at="top" pos="0,-20" color="00ff00">
                <Part name="Rim" active="false"/>
                <Image name="m_imgNew" sprite="btn_red"/>
              </TitleBar>
              <Image name="bkg/m_goLinked" Linker.target="/bkg/m_title/Icon" Linker.numbers="3;4" size="1"/>
            </Node>
            """);
        // Makes Linker known by name, so that attributes such as Linker.target can be resolved.
        Elements.Add(typeof(Linker).Assembly);
        var root = (RectTransform)new SceneObject("canvas", isRect: true).Transform;
        root.Size = new Vector2(750, 1334);
        var window = Assets.Load<Template>("UI/BagUI")!.Make(root).Transform;

        Assert.Empty(m_log);
        Assert.Equal("BagUI", window.Name);
        var title = (RectTransform)window.Find("bkg/m_title")!;
        Assert.Equal((new Vector2(400, 50), new Vector2(0, -20)), (title.Size, title.AnchoredPosition));
        // The root is 1334 high around its centre, so its top is at 667, and the title is placed
        // 20 below that.
        Assert.Equal(667 - 20, title.Position.Y, 3);
        var image = title.Get<Image>()!;
        // The colour written where the control is used wins over the red of its style, and
        // catchesPointer comes from the style for Image.
        Assert.Equal((new Color(0, 1, 0), false), (image.Color, image.CatchesPointer));
        Assert.Equal("bar", title.Find("Icon")!.Get<Image>()!.Sprite!.Name);
        Assert.False(title.Find("Rim")!.SceneObject.ActiveSelf);
        // The rim stretches over the title's 400 units, less a margin of 5 on both sides.
        Assert.Equal(390, ((RectTransform)title.Find("Rim")!).Width);
        // No size is given, so the image takes that of its sprite, which AddAtlas makes 8 by 4.
        Assert.Equal(new Vector2(8, 4), ((RectTransform)title.Find("m_imgNew")!).Size);
        // The line is stretched over a parent 400 wide and has a style width of 400 too. The two
        // must not add up to 800.
        Assert.Equal(new Vector2(400, 50), ((RectTransform)title.Find("Line")!).Size);
        var linker = window.Find("bkg/m_goLinked")!.Get<Linker>()!;
        // A target that begins with a slash is looked up from the window's root, and the node
        // found is turned into the Image that the property wants.
        Assert.Same(title.Find("Icon")!.Get<Image>(), linker.Target);
        Assert.Equal([3, 4], linker.Numbers);
        // Equal only if the attributes, links included, were set before Awake ran.
        Assert.Same(linker.Target, linker.SeenAtWake);
    }

    [Fact]
    public void The_order_of_attributes_does_not_matter()
    {
        // Each value is written before the attribute that bounds it: 3 before the maximum of 4,
        // and option 1 before there are any options. Both must survive.
        Add("UI/X", """<Node><Slider value="3" max="4"/><DropDown value="1" options="a;b"/></Node>""");
        var made = Assets.Load<Template>("UI/X")!.Make(null);
        Assert.Equal((3, 1), (made.GetInChildren<Slider>()!.Value, made.GetInChildren<DropDown>()!.Value));
    }

    [Fact]
    public void Template_errors_are_reported_with_their_line_and_the_rest_works()
    {
        Add("UI/BadUI", """
            <Node>
              <Imgae name="a" sprite="btn_red"/>
              <Image name="b" sprite="btn_blue" colour="red"/>
              <Image name="c" style="none" at="upper"/>
              <Node name="d" Clock.time="3" Linker.target="nobody"/>
              <Include name="e" from="UI/Nothing"/>
              <Node name="a"/>
            </Node>
            """);
        Elements.Add(typeof(Linker).Assembly);
        var window = Assets.Load<Template>("UI/BadUI")!.Make(null).Transform;
        // "first": two nodes have the same name, and the log says that only the first is ever found.
        Assert.Equal(
            ["2 Imgae", "2 btn_red", "3 btn_blue", "3 colour", "4 none", "4 upper", "5 Clock", "5 nobody", "6 UI/Nothing", "7 first"],
            from word in (string[])["Imgae", "btn_red", "btn_blue", "colour", "none", "upper", "Clock", "nobody", "UI/Nothing", "first"]
            from line in m_log
            where line.Contains(word) && line.StartsWith("UI/BadUI.xml(", StringComparison.Ordinal)
            select $"{line[13]} {word}");
        Assert.Same(Sprites.Missing, window.Find("b")!.Get<Image>()!.Sprite);
        // All six elements leave a node, even the misspelt one and the include that leads nowhere.
        Assert.Equal(6, window.ChildCount);

        Add("UI/BrokenUI", "<Node><Image></Node>");
        Assert.NotNull(Assets.Load<Template>("UI/BrokenUI")!.Make(null));
        Assert.Contains(m_log, l => l.StartsWith("UI/BrokenUI.xml(1)", StringComparison.Ordinal));
    }

    [Fact]
    public void Assets_load_once_and_asynchronously_and_broken_files_are_skipped()
    {
        m_files["a.png"] = "no picture"u8.ToArray();
        m_files["b.bytes"] = [1, 2];
        Assert.NotNull(Assets.Load<Texture>("a")); // a placeholder
        Assert.Contains(m_log, l => l.Contains("a.png"));
        // The name exists, but just as .bytes, which doesn't answer a request for a texture.
        Assert.Null(Assets.Load<Texture>("b"));
        Assert.Null(Assets.Load<DataAsset>("c"));

        var late = Assets.Library.LoadAsync("b", typeof(DataAsset));
        Assert.Null(late.Asset);
        var now = Assets.Load<DataAsset>("b");
        // The direct load overtakes the pending one, and both must end with the same object
        // instead of loading it twice.
        Assert.Same(now, late.Asset);
        Assert.Same(now, Assets.Load<DataAsset>("b"));
        Assets.Library.Release("b");
        // After the release the cached object is forgotten, so the same path is loaded anew.
        Assert.NotSame(now, Assets.Load<DataAsset>("b"));
    }

    [Fact]
    public void Only_referenced_assets_stay_loaded()
    {
        m_files["held.txt"] = [1];
        m_files["left.txt"] = [1];
        var held = Assets.Load<DataAsset>("held")!;
        // Only the id is kept, because a reference to the asset would itself keep it loaded.
        var left = IdOf("left");
        Assets.UnloadUnused();
        // This use also keeps the local variable alive across UnloadUnused.
        Assert.Same(held, Assets.Load<DataAsset>("held"));
        Assert.NotEqual(left, IdOf("left"));

        // If this were inlined, a reference to the asset could linger in the test's own frame and
        // keep it from being collected.
        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        static int IdOf(string path) => Assets.Load<DataAsset>(path)!.InstanceId;
    }

    private void Add(string path, string text) => m_files[path + ".xml"] = Encoding.UTF8.GetBytes(text);

    private void AddAtlas(string path, params string[] names)
    {
        // The sprites are stacked in one column, 8 by 4 each: two names give a texture of 8 by 8,
        // with the second sprite at y = 4.
        var texture = new Texture(8, 4 * names.Length);
        m_files[path + ".png"] = PictureCodec.EncodePng(texture.Width, texture.Height, texture.Pixels);
        m_files[path + ".atlas"] = Encoding.UTF8.GetBytes(
            Atlas.Write(names.Select((n, i) => new Sprite(n, texture, new Rect(0, i * 4, 8, 4), new Vector2(0.5f)))));
        // The constructor registered the source while it was empty, so it is registered anew now
        // that the atlas is in it.
        Assets.Library.RemoveSource(m_files);
        Assets.Library.AddSource(m_files);
    }

    private void Note(LogLevel level, string line) => m_log.Add(line);
}

/// <summary>
/// Gives the templates a component with a link to another node and a list to fill, and remembers
/// what was set when it woke.
/// </summary>
public sealed class Linker : Component
{
    public Image? Target { get; set; }

    /// <summary>
    /// A field, unlike Target, so both kinds of member are covered. The text "3;4" is split at the
    /// semicolon.
    /// </summary>
    public List<int> Numbers = [];

    public Image? SeenAtWake { get; private set; }

    protected internal override void Awake() => SeenAtWake = Target;
}
