/*
 * Tests text controls: the placing of vertical text, the outline effect, double clicks and the
 * names in the chat. The two mesh tests create a label and compare its quads, which GetQuads reads
 * through a temporary mesh effect. The double click test steps the time by hand between simulated
 * clicks. The chat test calls the format helper directly, before and after there is player data.
 */
using System.Numerics;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class TextControlTests : WindowTest
{
    /// <summary>Two columns of two characters each, 20 units apart, in a rectangle of 200 by 100 around its pivot.</summary>
    [Theory]
    [InlineData(TextAlign.UpperLeft, HorizontalAlignment.LeftToRight, "-90,40 -90,20 -70,40 -70,20")]
    [InlineData(TextAlign.UpperRight, HorizontalAlignment.RightToLeft, "90,40 90,20 70,40 70,20")]
    [InlineData(TextAlign.MiddleCenter, HorizontalAlignment.LeftToRight, "-10,10 -10,-10 10,10 10,-10")]
    [InlineData(TextAlign.LowerRight, HorizontalAlignment.LeftToRight, "70,-20 70,-40 90,-20 90,-40")]
    public void Vertical_text_is_placed_by_its_alignment(TextAlign align, HorizontalAlignment order, string places)
    {
        var label = CreateLabel("田田\n田田", align);
        label.SceneObject.Add<VerticalText>().hAlign = order;

        // Quads whose opposite corners share a texture coordinate show no letter and are skipped.
        // The middle of a quad lies halfway between its opposite corners 0 and 2.
        var middles = GetQuads(label).Where(q => q[0].Uv != q[2].Uv).Select(q => (q[0].Position + q[2].Position) / 2);
        // Rounded, because a glyph isn't exactly centred in its cell. The rectangle reaches from
        // -100 to 100 and from -50 to 50, so the first cell of 20 units at the upper left has its
        // middle at -90,40.
        Assert.Equal(places, string.Join(' ', middles.Select(m => $"{MathF.Round(m.X / 5) * 5},{MathF.Round(m.Y)}")));
    }

    [Fact]
    public void An_outline_enlarges_each_letter_and_passes_its_texture_area()
    {
        var label = CreateLabel("田", TextAlign.MiddleCenter);
        var plain = GetQuads(label)[0];
        label.SceneObject.Add<ZorTextOutline>().OutlineWidth = 2;
        var wide = GetQuads(label)[0];

        // Corner 0 is the lower left and corner 2 the upper right, so a width of 2 moves them
        // apart by 2 units on both axes.
        Assert.Equal(plain[0].Position - new Vector3(2, 2, 0), wide[0].Position);
        Assert.Equal(plain[2].Position + new Vector3(2, 2, 0), wide[2].Position);
        // The second and third coordinates hold the smallest and largest texture coordinate of the
        // plain letter, which tell the letter's own area from the added border.
        Assert.Equal((Vector2.Min(plain[0].Uv, plain[2].Uv), Vector2.Max(plain[0].Uv, plain[2].Uv)), (wide[1].Uv2, wide[1].Uv3));
        // Texture distance per unit of length. The texture coordinates must grow by 2 units' worth
        // as well, or the letter would be stretched with its quad.
        var perUnit = (plain[2].Uv - plain[0].Uv) / new Vector2(plain[2].Position.X - plain[0].Position.X, plain[2].Position.Y - plain[0].Position.Y);
        Assert.Equal(plain[2].Uv.X + (2 * perUnit.X), wide[2].Uv.X, 0.0001f);
    }

    [Fact]
    public void A_double_click_is_raised_after_its_time_and_needs_two_quick_clicks()
    {
        var window = Mgr.ShowWindow<LogUI>()!;
        var node = new SceneObject("node", window.transform, true);
        node.Add<EmptyGraphic>();
        window.CreateWidget<ButtonExtension>(node).AddOnDoubleClick(Call("double"));
        // Two clicks five seconds apart are two single ones, even after the waiting time has
        // passed.
        Click(node);
        Frame(5);
        Click(node);
        Frame(1.1f);
        Assert.Empty(Calls);

        Click(node);
        Click(node);
        // The clicks are 0.01 seconds apart. About 0.51 seconds after the second nothing has been
        // raised yet; after about 1.11 seconds it has, and only once.
        Frame(0.5f);
        Assert.Empty(Calls);
        Frame(0.6f);
        Assert.Equal(["double"], Calls);
    }

    [Theory]
    [InlineData(7u, 2, "Li Bai")]
    [InlineData(3u, 3, "Li Bai")]
    [InlineData(7u, 3, "7")]
    [InlineData(3u, 4, "3")]
    public void Chat_names_show_the_server_only_in_cross_server_channels(uint world, int channel, string part)
    {
        // Without player data there is no world to compare with, and the name comes out empty.
        Assert.Equal("", UITextFormatHelper.SetChatPlayerNameFormat("Li Bai", world, channel));
        // The player belongs to world 3. Channel 2 shows the bare name even for world 7; channel 3
        // adds the world only if it is a foreign one; channel 4 adds it even for the player's own.
        DataCenterSys.Instance.m_curPlayerData = new() { WorldID = 3 };
        var name = UITextFormatHelper.SetChatPlayerNameFormat("Li Bai", world, channel);
        Assert.Contains(part, name);
        Assert.Equal(part == "Li Bai", name == "Li Bai");
    }

    private static void Click(SceneObject node)
    {
        var pixel = InputSimulator.PixelOf((RectTransform)node.Transform)!.Value;
        InputSimulator.Press(pixel);
        InputSimulator.Release(pixel);
        Frame(0.01f);
    }

    private static ZorText CreateLabel(string text, TextAlign align)
    {
        var label = new SceneObject("text", Mgr.CanvasTrans, true).Add<ZorText>();
        label.Rect.Size = new(200, 100);
        label.Text = text;
        label.FontSize = 20;
        label.Align = align;
        return label;
    }

    private static Vertex[][] GetQuads(Label label)
    {
        var probe = label.SceneObject.Add<MeshProbe>();
        // Reading the property makes the label build its mesh, which runs the probe.
        _ = label.Placed;
        // Removed at once, so that the next call adds a new probe behind any effect added in the
        // meantime.
        EngineObject.DestroyNow(probe);
        return [.. probe.Vertices.Chunk(4)];
    }

    /// <summary>Reads the mesh that the components before it have created.</summary>
    private sealed class MeshProbe : MeshEffect
    {
        public Vertex[] Vertices { get; private set; } = [];

        public override void ModifyMesh(MeshBuilder mesh) => Vertices = mesh.Vertices.ToArray();
    }
}
