/*
 * Checks how the launcher's texts are looked up, filled with arguments, coloured and bound to
 * labels. The constructor packs small tables into a memory source and puts it ahead of the others
 * in the asset library, and Dispose takes it out again. The library is cleared both times, since
 * assets that are already loaded would otherwise hide the change.
 */
using Engine;
using Q9Game;
using ResDef;
using ZorGame;

namespace GameLogic.Tests.Config;

/// <summary>Tests the launcher's texts, which are formatted by rules of their own.</summary>
public sealed class StartupTextTests : TableTest
{
    private readonly MemorySource m_files = new();

    public StartupTextTests()
    {
        // Keeps the texts in the plain folder, where the tables below are stored.
        LocalizationHelper.NeedTranslate = false;
        TarvTextConfig[] texts =
        [
            new() { ID = 1, ArgNum = 1, Content = @"{0} of\nmany" }, new() { ID = 2, Content = @"{plain}\ntext" },
            new() { ID = 3, Content = "<cid=3>gold</cid>, <cid=4>none</cid>, <cid=>x</cid>, <cid=3>cut" },
        ];
        // The same rows serve both text managers, each of which reads a table of its own.
        m_files["Config/ResBin/StartupTextConfig.bytes"] = m_files["Config/ResBin/TarvTextConfig.bytes"] = TableStore.Pack(texts);
        m_files["Config/ResBin/TarvColorConfig.bytes"] = TableStore.Pack(new TarvColorConfig { ID = 3, Color = "FFD700" });
        Assets.Library.AddSource(m_files, isFirst: true);
        Assets.Library.Clear();
    }

    public override void Dispose()
    {
        Assets.Library.RemoveSource(m_files);
        Assets.Library.Clear();
        base.Dispose();
    }

    [Fact]
    public void Launcher_texts_need_the_right_number_of_arguments()
    {
        var texts = StartupTextConfigMgr.Instance;
        Assert.Equal("one of\nmany", texts.GetText(1, "one"));
        // Too many arguments, arguments for a text that takes none, and an unknown ID all give an
        // empty text instead of an exception.
        Assert.Equal(("", "", ""), (texts.GetText(1, "one", "two"), texts.GetText(2, "one"), texts.GetText(9)));
        // An empty list of arguments still turns the written \n into a line break, and leaves the
        // braces alone. The overload without arguments, in the next check, returns the text as it
        // is stored.
        Assert.Equal("{plain}\ntext", texts.GetText(2, []));
        Assert.Equal(@"{plain}\ntext", texts.GetText(2));
    }

    [Fact]
    public void Colour_marks_in_launcher_texts_become_colour_tags()
    {
        // Colour 4 is not in the table and the third mark has no ID, so just their contents
        // remain. The last mark is never closed and stays as written.
        Assert.Equal("<color=#FFD700>gold</color>, none, x, <cid=3>cut", TarvTextConfigMgr.Instance.GetText(3));
        Assert.Null(TarvTextConfigMgr.Instance.GetText(9));
    }

    [Theory]
    [InlineData(2, true, TextIDBinderResultType.Succ, "{plain}\ntext")]
    [InlineData(2, false, TextIDBinderResultType.Succ, @"{plain}\ntext")]
    [InlineData(9, true, TextIDBinderResultType.NoID, "")]
    public void A_label_gets_its_text_by_id(int id, bool needNewline, TextIDBinderResultType result, string text)
    {
        // Lets the template below find the binder by its name.
        Elements.Add(typeof(StartupUITextIDBinder).Assembly);
        var newline = needNewline ? "true" : "false";
        var label = Template.Parse("label", $"""
            <Text text="placeholder" StartupUITextIDBinder.m_textID="{id}" StartupUITextIDBinder.m_needNewline="{newline}"/>
            """).Make(null).Get<Label>()!;
        // The text is read before UpdateBindLabel is called, so the binder must have set it when
        // the label was made. For the unknown ID 9 the placeholder is cleared.
        Assert.Equal((text, result), (label.Text, label.SceneObject.Get<StartupUITextIDBinder>()!.UpdateBindLabel()));
    }
}
