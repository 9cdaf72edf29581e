/*
 * Tests how rich text is parsed into runs, wrapped into rows, animated and clicked. The
 * constructor makes the text item, registers three pictures for one emoticon and supplies the
 * factory for link parameters. Each UpdateLabel lays the item out anew, and the tests then read
 * its child labels and images. Clicked links report through the inherited Calls list.
 */
using System.Numerics;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class RichTextTests : WindowTest
{
    private readonly RichTextItem m_text;

    public RichTextTests()
    {
        m_text = new SceneObject("text", Mgr.CanvasTrans, true).Add<RichTextItem>();
        // Registered from 3 down to 1, so that the animation test can tell the order by number
        // from the order of registration.
        RichTextCfgHelper.AddExpressData("[#1]", "icon_gold", 3);
        RichTextCfgHelper.AddExpressData("[#1]", "icon_star", 2);
        RichTextCfgHelper.AddExpressData("[#1]", "icon_heart", 1);
        RichTextCfgHelper.SetCreateLinkParamFunc(() => new Link(Calls));
    }

    /// <summary>
    /// Runs are written as type:format:text. A closed inner colour falls back to the outer one, a
    /// stray closing tag vanishes, and an unfinished tag, an unknown name or a link with too few
    /// parts stays plain text.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("plain", "None::plain")]
    [InlineData("<color=red>x<color=green>y</color>z</color>w", "Color:red:x Color:green:y Color:red:z None::w")]
    [InlineData("</color>a<color=b", "None::a<color=b")]
    [InlineData("<color=red>1[icon_gold]2</color>", "Color:red:1 Icon:gold: Color:red:2")]
    [InlineData("a[what]b[#1]", "None::a[what]b Face:[#1]:")]
    [InlineData("[1|a sword|2|3|4|5][1|a|2]", "Link:[1|a sword|2|3|4|5]: None::[1|a|2]")]
    public void Rich_text_is_split_into_texts_icons_emoticons_and_links(string content, string runs) =>
        Assert.Equal(runs, string.Join(' ', TextGrammarData.ParseText(content).Select(r => $"{r.type}:{r.formatString}:{r.text}")));

    [Fact]
    public void Rich_text_is_wrapped_at_the_width()
    {
        m_text.UpdateLabel(new RTIParam("a\n\nb[icon_icon_gold]") { FontSize = 30, IconSize = 50 });
        var labels = m_text.SceneObject.GetAllInChildren<ZorText>();
        Assert.Equal((3, 110f), (m_text.ContentRowNum, m_text.Height));
        // The rows are 30, 30 and 50 high, 110 in all. The last starts at -60, and its text of 30
        // is centred beside the icon of 50, which adds another 10.
        Assert.Equal([0, -30, -70], labels.Select(l => l.Rect.AnchoredPosition.Y));
        Assert.Equal(labels[0].Rect.AnchoredPosition.X, (m_text.Width - labels[0].Rect.Width) / 2, 0.01f);
        Assert.Equal(new Vector2(labels[2].Rect.Width, -70), m_text.SceneObject.GetInChildren<ZorImage>()!.Rect.AnchoredPosition);

        m_text.UpdateLabel(new RTIParam("天地玄黄宇宙洪荒") { FontSize = 20, OneLineWidth = 65, PivotType = TextPivotType.Left });
        // Three characters of 20 fit into 65, so eight make rows of 3, 3 and 2, and the size is 60
        // by 60.
        Assert.Equal(["天地玄", "黄宇宙", "洪荒"], Texts());
        Assert.Equal(new Vector2(60), m_text.Size, (a, b) => Vector2.Distance(a, b) < 0.01f);

        m_text.UpdateLabel(new RTIParam("天地<color=red>玄</color>黄。") { FontSize = 20, OneLineWidth = 65 });
        // A change of colour starts a new label but not a new row: three labels fill two rows.
        Assert.Equal(["天地", "<color=red>玄</color>", "黄。"], Texts());
        Assert.Equal(2, m_text.ContentRowNum);

        m_text.UpdateLabel(new RTIParam("in in<color=red> word</color>") { FontSize = 20, OneLineWidth = 65 });
        // The space stays at the end of the first row, and the word moves to the second unbroken.
        Assert.Equal(["in in", "<color=red> </color>", "<color=red>word</color>"], Texts());
        Assert.Equal(2, m_text.ContentRowNum);

        // A width too small for a single letter must still give one label.
        m_text.UpdateLabel(new RTIParam("ab") { OneLineWidth = 1, FontSize = 20, IconSize = 24 });
        Assert.Single(Texts());
        m_text.UpdateLabel("");
        Assert.Equal((0, Vector2.Zero), (m_text.ContentRowNum, m_text.Size));
    }

    [Fact]
    public void Emoticons_are_animated_and_links_are_clickable_in_every_row()
    {
        m_text.UpdateLabel("[#1]");
        Frame(0);
        var face = m_text.SceneObject.GetInChildren<ZorImage>()!;
        var shown = new List<string?>();
        for (var i = 0; i < 8; i++)
        {
            // Waits for the sprite with frames of zero length, so that waiting doesn't move the
            // animation on.
            SpinWait.SpinUntil(() => face.Sprite is not null || RunFrame(), Timeouts.Default);
            shown.Add(face.Sprite?.Name);
            Frame(0.1f);
        }

        // Distinct keeps the order of first appearance, so repeated pictures don't matter but
        // their sequence does.
        Assert.Equal(["icon_heart", "icon_star", "icon_gold"], shown.Distinct());

        m_text.UpdateExData("mine");
        // The narrow width spreads the link's text over several labels, each of which must react
        // to a click.
        m_text.UpdateLabel(new RTIParam("[1|sword|2|3|4|5]") { FontSize = 20, OneLineWidth = 40 });
        var links = m_text.SceneObject.GetAllInChildren<ZorLinkText>();
        Assert.True(links.Count > 1);
        foreach (var link in links)
        {
            InputSimulator.Press(InputSimulator.PixelOf(link.Rect)!.Value);
            InputSimulator.Release(InputSimulator.PixelOf(link.Rect)!.Value);
            Frame();
        }

        Assert.Equal(Enumerable.Repeat("[1|sword|2|3|4|5] mine", links.Count), Calls);
    }

    private static bool RunFrame()
    {
        // Returns false so that the wait goes on until the sprite is there or time runs out.
        Frame(0);
        return false;
    }

    private IEnumerable<string> Texts() => m_text.SceneObject.GetAllInChildren<ZorText>().Select(l => l.Text);

    private sealed class Link(List<string> clicks) : IZorLinkParam
    {
        private string m_what = "";

        /// <summary>
        /// Keeps the bracketed source and the extra data, so that a click reports these and not the
        /// text on display.
        /// </summary>
        public void InitParam(string formatString, object? exData) => m_what = $"{formatString} {exData}";

        public string GetText() => "<color=#ff0000>[a long sword]</color>";

        public void LinkOnClick() => clicks.Add(m_what);
    }
}
