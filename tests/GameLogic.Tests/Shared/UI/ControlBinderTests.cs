/*
 * Opens a window from a template held in memory and checks which of its fields receive a control
 * and which mismatches end up in Errors. The static constructor registers the template before a
 * test can show the window. Node names, the fields of Bound and the expected messages depend on
 * each other, so a change to one needs a look at the other two.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class ControlBinderTests : WindowTest
{
    /// <summary>
    /// Two nodes are named m_textName, one inside m_row and one below foot, which makes that field
    /// ambiguous. m_btnWrong exists but is a Text, so it can't fill a Button field.
    /// </summary>
    private static readonly MemorySource s_templates = new()
    {
        ["UI/Bound.xml"] = """
            <Canvas>
              <Text name="top/m_textTitle" text="hello"/>
              <Button name="m_btnClose"/>
              <Image name="icons/first"/>
              <Node name="m_row"><Text name="m_textName"/></Node>
              <Text name="foot/m_textName"/>
              <Text name="m_btnWrong"/>
            </Canvas>
            """u8.ToArray(),
    };

    static ControlBinderTests() => Assets.Library.AddSource(s_templates);

    [Fact]
    public void Fields_are_bound_to_controls_by_name_and_missing_ones_are_reported()
    {
        var window = Mgr.ShowWindow<Bound>()!;

        Assert.Equal("hello", window.m_textTitle.Text);
        Assert.NotNull(window.m_btnClose);
        Assert.Equal("first", window.m_imgIcon.SceneObject.Name);
        Assert.Equal("m_row", window.m_row!.gameObject.Name);
        Assert.Null(window.m_goState);
        Assert.Null(window.m_textMaybe);
        // Sorted, so the order in which fields are bound doesn't matter. The nullable fields
        // m_goState and m_textMaybe stay null without a message.
        Assert.Equal(
            [
                "Bound has more than one m_textName: say which with [Child(path)]",
                "Bound has no Button at m_btnWrong",
                "Bound has no Image at icons/second",
                "Bound has no SceneObject at m_goGone",
            ],
            Errors.Order());
        Errors.Clear();
    }

    private sealed class Bound : UIWindow
    {
        public ZorText m_textTitle, m_textName;
        public Button m_btnClose, m_btnWrong;
        public SceneObject m_goGone;
        [Child("icons/first")] public Image m_imgIcon;
        [Child("icons/second")] public Image m_imgOther;
        [Child] public Row? m_row;
        [Child] public ZorText? m_textMaybe;
        public SceneObject? m_goState;
    }

    private sealed class Row : UIWindowWidget;
}
