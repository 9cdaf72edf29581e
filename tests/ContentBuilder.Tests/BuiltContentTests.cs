/*
 * Writes small source files into a Repository, builds it and checks the tables, sprites and sounds
 * in its output folder. Build returns the problems it has found, which must be none before the
 * output is looked at. Tables are read back with Read, drawings through an AssetLibrary over the
 * output, and sounds as plain bytes. NamesInCodeTests uses Read too, for the game's own content.
 */
using System.Xml.Linq;
using BattleCore;
using Engine;
using ProtoBase;
using SkiaSharp;
using Svg.Skia;

namespace ContentBuilder.Tests;

public sealed class BuiltContentTests
{
    [Fact]
    public void A_table_is_built_for_client_battle_and_each_language()
    {
        using var repository = new Repository();
        // This file and the next lie in different folders but have the same name, so their rows
        // must end up in one table. In the cell 2:10:20, the 2 becomes FuncValue and the rest the
        // parameters, while 5;6 fills a list.
        repository.Write("content/tables/Wares/GoodsConfig.csv", "ItemID,Name,UseLevel,Quality,Func,GetWayList\n7,止血散,3,COLOR_LAN,2:10:20,5;6\n");
        // A heading can name a part of a column: a field, as in Func.FuncValue, or a place in a
        // list. Places count from 1, so GetWayList.2 is found at index 1 below.
        repository.Write("content/tables/Shop/GoodsConfig.csv", "ItemID,Func.FuncValue,GetWayList.2\n8,4,9\n");
        repository.Write("content/tables/GoodsConfig.en.csv", "ItemID,Name\n7,Healing powder\n");
        repository.Write("content/tables/FuncParamConfig.csv", "FuncID,FuncVal,#\nActorPickRange,0.25,a quarter\n");
        Assert.Empty(repository.Build());

        var client = Read<ResDef.GoodsConfig>(repository.Output, "ResBin/GoodsConfig");
        Assert.Equal([7u, 8u], client.Select(g => g.ItemID));
        Assert.Equal(("止血散", 3u, 3, 2), (client[0].Name, client[0].UseLevel, client[0].Quality, client[0].Func.FuncValue));
        // The arrays have a fixed length, and places that the cell leaves out are zero.
        Assert.Equal([10, 20, 0], client[0].Func.ArrFuncParam);
        Assert.Equal([5u, 6, 0, 0], client[0].GetWayList);
        Assert.Equal((4, 9u), (client[1].Func.FuncValue, client[1].GetWayList[1]));
        Assert.Equal("Healing powder", Read<ResDef.GoodsConfig>(repository.Output, "ResBin_en/GoodsConfig")[0].Name);
        Assert.Equal(3u, Read<GoodsConfig>(repository.Output, "ResBin_fp/GoodsConfig")[0].UseLevel);
        Assert.Equal(0.25f, Read<ResDef.FuncParamConfig>(repository.Output, "ResBin/FuncParamConfig")[0].FuncVal);
        // The battle's tables hold fractions as FP instead of float, so 0.25 is compared with a
        // quarter of FP.One.
        Assert.Equal(FP.One / 4, Read<FuncParamConfig>(repository.Output, "ResBin_fp/FuncParamConfig")[0].FuncVal);
    }

    [Fact]
    public void A_row_with_several_ids_stands_for_each()
    {
        using var repository = new Repository();
        repository.Write("content/tables/PlayerExpConfig.csv", "Level,Exp\n1&3,70\n2,90\n");
        Assert.Empty(repository.Build());
        var levels = Read<ResDef.PlayerExpConfig>(repository.Output, "ResBin/PlayerExpConfig");
        // Both rows made from 1&3 stand where the source row stood, so level 3 comes before level
        // 2.
        Assert.Equal([(1u, 70u), (3u, 70u), (2u, 90u)], levels.Select(static row => (row.Level, row.Exp)));
    }

    [Fact]
    public void Rows_with_equal_keys_are_translated_in_order()
    {
        using var repository = new Repository();
        repository.Write("content/keys.csv", "Table,Key\nFireworksTextConfig,FireworksTextID;FireworksText\n");
        // ID 1 occurs twice here, with another row in between, while the translation has its two
        // rows together. The expected texts show that rows are matched by ID and then by
        // occurrence, not by line: the second row with ID 1 gets "three".
        repository.Write("content/tables/FireworksTextConfig.csv", "FireworksTextID,FireworksText\n1,一\n2,二\n1,三\n");
        repository.Write("content/tables/FireworksTextConfig.en.csv", "FireworksTextID,FireworksText\n1,one\n1,three\n2,two\n");
        Assert.Empty(repository.Build());
        var texts = Read<ResDef.FireworksTextConfig>(repository.Output, "ResBin_en/FireworksTextConfig");
        Assert.Equal(["one", "two", "three"], texts.Select(row => row.FireworksText));
    }

    [Fact]
    public void Drawings_of_a_folder_become_sprites_with_their_borders()
    {
        using var repository = new Repository();
        // The drawing has no gradient of its own: url(#red) refers to brushes.svg in the folder
        // above, so the colour shows up only if the build brings the two together.
        const string square = """
            <svg xmlns="http://www.w3.org/2000/svg" width="20" height="10" data-border="1,2,3,4" data-density="2">
              <rect width="20" height="10" fill="url(#red)"/>
            </svg>
            """;
        repository.Write("content/art/brushes.svg", """
            <svg xmlns="http://www.w3.org/2000/svg">
              <linearGradient id="red"><stop stop-color="#b33a2b"/></linearGradient>
            </svg>
            """);
        repository.Write("content/art/Common/panel.svg", square);
        // Replacing "20" narrows both the drawing and its rectangle to 8. The names in data-also
        // are further sprites of the same drawing, so two files give four sprites.
        repository.Write("content/art/Common/line.svg", square.Replace("\"20\"", "\"8\"").Replace("<svg", "<svg data-also=\"ruler bar\""));
        Assert.Empty(repository.Build());

        var atlas = (Atlas)new AssetLibrary(new FolderSource(repository.Output)).Load("Art/Common", typeof(Atlas))!;
        var panel = atlas.Get("panel")!;
        // The size stays in the drawing's own units, 20 by 10, although the density is 2.
        Assert.Equal((new(20, 10), new(1, 2, 3, 4)), (panel.Size, panel.Border));
        Assert.Equal(["bar", "line", "panel", "ruler"], atlas.Sprites.Select(s => s.Name).Order());
        // A gradient with a single stop paints one solid colour, so any other pixel would come
        // from outside the shape or from a neighbour in the atlas.
        Assert.All(atlas.Sprites, sprite => Assert.All(PixelsOf(sprite), p => Assert.Equal(new Color32(0xb3, 0x3a, 0x2b), p)));
    }

    [Fact]
    public void Two_shapes_of_equal_size_with_one_filter_are_both_drawn()
    {
        using var repository = new Repository();
        repository.Write("content/art/Common/flag.svg", """
            <svg xmlns="http://www.w3.org/2000/svg" width="40" height="40">
              <filter id="soft"><feGaussianBlur stdDeviation="1"/></filter>
              <rect width="40" height="40" fill="#f00" filter="url(#soft)"/>
              <rect width="40" height="40" fill="#00f" filter="url(#soft)"/>
            </svg>
            """);
        Assert.Empty(repository.Build());
        var atlas = (Atlas)new AssetLibrary(new FolderSource(repository.Output)).Load("Art/Common", typeof(Atlas))!;
        // The blue rectangle is drawn last and covers the red one. If the first filtered result
        // were used for both, no pure blue would be left. The blur softens the edges, so one such
        // pixel is enough.
        Assert.Contains(new Color32(0, 0, 0xff), PixelsOf(atlas.Get("flag")!));
    }

    /// <summary>
    /// The cases cover a shape without a transform, one rotated and stretched, one shrunk, and one
    /// that leaves the drawing: translate(-30 -20) moves the left edge from 10 to -20 and the top
    /// from 10 to -10.
    /// </summary>
    [Theory]
    [InlineData("wash", "")]
    [InlineData("wash", "rotate(30 40 30) scale(1.2 .8)")]
    [InlineData("torn", "translate(-30 -20)")]
    [InlineData("paper", "")]
    [InlineData("peak", "scale(.5)")]
    public void Our_filters_render_like_the_library(string brush, string transform)
    {
        using var repository = new Repository();
        // The filters are copied into the drawing itself, so that the library can render the very
        // text that the build gets.
        var brushes = XDocument.Load(Path.Combine(AppContext.BaseDirectory, "brushes.svg")).Root!.Elements();
        var drawing = $"""
            <svg xmlns="http://www.w3.org/2000/svg" width="80" height="60" data-density="2">{string.Concat(brushes)}
            <path d="M10 10h60v40h-40z" fill="#4f7fa9" opacity=".9" transform="{transform}" filter="url(#{brush})"/><circle cx="60" cy="40" r="9"/></svg>
            """;
        repository.Write("content/art/Common/stroke.svg", drawing);
        Assert.Empty(repository.Build());

        using var svg = SKSvg.CreateFromSvg(drawing);
        // The scale of 2 equals data-density, so both pictures have the same number of pixels per
        // row and Zip compares the same places.
        using var expected = svg.Picture!.ToBitmap(SKColors.Empty, 2, 2, SKColorType.Rgba8888, SKAlphaType.Premul, SKColorSpace.CreateSrgb())!;
        var atlas = (Atlas)new AssetLibrary(new FolderSource(repository.Output)).Load("Art/Common", typeof(Atlas))!;
        // The error in blue is weighted by the expected opacity, as the colour of a nearly clear
        // pixel is hardly visible: a difference of 10 at alpha 51 counts as 10 * 51 / 255 = 2. The
        // error in alpha counts in full.
        var errors = PixelsOf(atlas.Get("stroke")!).Zip(expected.Pixels, static (a, b) => Math.Abs(a.A - b.Alpha) + (Math.Abs(a.B - b.Blue) * b.Alpha / 255));
        Assert.InRange(errors.Average(), 0, 3);
    }

    [Fact]
    public void Only_changed_sources_are_rebuilt_and_outdated_files_removed()
    {
        using var repository = new Repository();
        repository.Write("content/sounds/a.sound", "wood A4");
        repository.Write("content/sounds/b.sound", "wood A4");
        repository.Write("content/sounds/c.sound", "wood A4");
        Assert.Empty(repository.Build());
        var (a, b, c) = (Sound("a"), Sound("b"), Sound("c"));
        // The time and the bytes must be taken before the second build. An unchanged time shows
        // that a.wav wasn't written again, which equal bytes couldn't show.
        var before = File.GetLastWriteTimeUtc(a);
        var old = File.ReadAllBytes(b);

        repository.Write("content/sounds/b.sound", "wood A5");
        repository.Delete("content/sounds/c.sound");
        Assert.Empty(repository.Build());

        Assert.Equal(before, File.GetLastWriteTimeUtc(a));
        Assert.NotEqual(old, File.ReadAllBytes(b));
        Assert.False(File.Exists(c));

        string Sound(string name) => Path.Combine(repository.Output, "Sounds", name + ".wav");
    }

    [Fact]
    public void A_repetition_can_span_several_lines()
    {
        using var repository = new Repository();
        // The inner brackets give B4 B4 and the outer ones repeat A4 B4 B4, which is what b.sound
        // spells out. C5 stands outside and sounds once.
        repository.Write("content/sounds/a.sound", "wood\n  [ A4\n  [ B4 ]*2 ]*2 C5");
        repository.Write("content/sounds/b.sound", "wood\n  A4 B4 B4 A4 B4 B4 C5");
        Assert.Empty(repository.Build());
        var sounds = "ab".Select(name => File.ReadAllBytes(Path.Combine(repository.Output, $"Sounds/{name}.wav")));
        // Arrays hash by reference, so equal sounds would seem different. The constant hash makes
        // Distinct compare the bytes, and a single remaining item means that both files are equal.
        Assert.Single(sounds.Distinct(EqualityComparer<byte[]>.Create(static (a, b) => a!.SequenceEqual(b!), static _ => 0)));
    }

    /// <summary>
    /// Yields the sprite's pixels row by row from the top. Texture rows are stored from the top but
    /// Area counts from the bottom, so the first row is Height - YMax: with a height of 64 and an
    /// area from 10 to 30, rows 34 to 53 are read.
    /// </summary>
    private static IEnumerable<Color32> PixelsOf(Sprite sprite) =>
        from row in Enumerable.Range(sprite.Texture.Height - (int)sprite.Area.YMax, (int)sprite.Area.Height)
        from column in Enumerable.Range((int)sprite.Area.XMin, (int)sprite.Area.Width)
        select sprite.Texture.Pixels[row * sprite.Texture.Width + column];

    /// <summary>
    /// Reads a built table, with T being the row type that fits its folder: ResDef types for
    /// ResBin, those of the battle for ResBin_fp. No bytes may be left over, which would mean that
    /// the head's row count or the layout of T doesn't match the file.
    /// </summary>
    internal static List<T> Read<T>(string content, string table) where T : BProtoBaseStruct, new()
    {
        var bytes = File.ReadAllBytes(Path.Combine(content, "Config", table + ".bytes"));
        var buffer = new PbReadBuf(bytes, bytes.Length);
        var rows = new List<T>();
        Assert.Equal(PbError.ErrorType.PB_NO_ERROR, ResFileHead.Read(buffer)!.ReadRows(buffer, rows, new PbStack()));
        Assert.Equal(0, buffer.getLeftSize());
        return rows;
    }
}
