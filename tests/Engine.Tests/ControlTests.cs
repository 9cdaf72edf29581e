/*
 * Drives toggles, sliders, input fields and drop-downs with simulated touches and keys, and
 * compares what they report with what they show. Handlers append to the shared m_calls, so that
 * one assertion covers the number, the order and the content of the events. Typed keys and raw
 * input events need a Step before their effect is read, whereas a Tap is often checked directly.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public class ControlTests : UiTest
{
    /// <summary>
    /// The test framework creates a new instance of the class for each test, so the list starts
    /// empty without being cleared.
    /// </summary>
    private readonly List<string> m_calls = [];

    [Fact]
    public void In_a_toggle_group_the_old_toggle_turns_off_first()
    {
        var group = Make<ToggleGroup>(Root, "tabs", new Rect(0, 0, 300, 100));
        var (a, b) = (MakeToggle(group, "a", 0), MakeToggle(group, "b", 100));
        a.IsOn = true;
        Tap(150, 50);
        // This tap and the assignment of false must both leave b on, because the group keeps one
        // toggle on. Neither may add a fourth call.
        Tap(150, 50);
        b.IsOn = false;
        Assert.Equal(["a True", "a False", "b True"], m_calls);
        Assert.Equal((false, true), (a.Transform.Find("Mark")!.SceneObject.ActiveSelf, b.Transform.Find("Mark")!.SceneObject.ActiveSelf));
        // The group still turns b off here, but no handler hears of it, so the count stays at 3.
        a.SetSilently(true);
        Assert.Equal((3, false), (m_calls.Count, b.IsOn));
    }

    [Fact]
    public void A_slider_raises_an_event_only_for_real_changes_within_its_range()
    {
        var slider = Make<Slider>(Root, "slider", new Rect(0, 0, 200, 20));
        slider.Fill = Make<Image>(slider.Transform, "Fill", new Rect(0, 0, 0, 20)).Rect;
        slider.Changed.Add(v => m_calls.Add($"{v:0.##}"));
        (slider.Max, slider.Value) = (10, 5);
        // Repeating 5 and assigning NaN raise nothing, and 11 is cut to the maximum of 10. The
        // silent 2.5 isn't reported either, but still moves the fill to 2.5 / 10 = 0.25.
        slider.Value = 5;
        slider.Value = float.NaN;
        slider.Value = 11;
        slider.SetSilently(2.5f);
        Assert.Equal(["5", "10"], m_calls);
        Assert.Equal(0.25f, slider.Fill.AnchorMax.X);
    }

    [Fact]
    public void A_slider_can_be_dragged_only_with_a_handle()
    {
        var bar = Make<Image>(Root, "slider", new Rect(0, 0, 200, 20));
        var slider = bar.SceneObject.Add<Slider>();
        Tap(100, 10);
        Assert.Equal(0, slider.Value);
        var handle = Make<Image>(slider.Transform, "Handle", new Rect(-10, 0, 20, 20));
        slider.Handle = handle.Rect;
        Tap(100, 10);
        Assert.Equal(0.5f, slider.Value, 3);
        // The handle's centre is at 100, so it is grabbed 5 units beside it and must keep that
        // distance: the centre goes to 150, which is 0.75 of 200. Jumping to the pointer would
        // give 0.775.
        Drag(new Vector2(105, 10), new Vector2(155, 10));
        Assert.Equal(0.75f, slider.Value, 3);
    }

    [Fact]
    public void An_input_field_filters_characters_and_its_handler_can_change_the_text()
    {
        var field = MakeField();
        field.CharacterLimit = 8;
        field.ContentType = ContentType.LettersAndDigits;
        // This handler records the text before the next one strips the x. That assignment raises
        // the event again, so "libx1i" is followed by "lib1i".
        field.Changed.Add(m_calls.Add);
        field.Changed.Add(t => field.Text = t.Replace("x", ""));
        field.Ended.Add(t => m_calls.Add("end " + t));
        // No field has the focus yet, so this text must not turn up later.
        InputSimulator.TypeText("lost");
        Tap(50, 20);
        Assert.True(TextInput.IsActive);
        InputSimulator.TypeText("li bai");
        // The caret now stands before the last i, so Backspace removes the a. Of the digits typed
        // there later, only 234 fit into the limit of 8 characters, which gives "lib1234i".
        InputSimulator.PressKey(Key.Left);
        InputSimulator.PressKey(Key.Backspace);
        InputSimulator.TypeText("x1");
        InputSimulator.TypeText("23456789");
        Step();
        Assert.Equal("lib1234i", field.Text);
        Tap(600, 600);
        Assert.Equal(["libai", "libi", "libx1i", "lib1i", "lib1234i", "end lib1234i"], m_calls);
        Assert.False(TextInput.IsActive);
    }

    [Fact]
    public void Selections_can_be_copied_and_replaced_and_composed_text_is_shown()
    {
        var field = MakeField();
        field.Text = "sword and zither";
        // Glyph 5 is the space, so its left edge is where "sword" ends, and a drag up to there
        // selects just that word.
        var end = (field.Label!.Placed.Glyphs[5].Rect.XMin, 20);
        Drag(new Vector2(1, 20), new Vector2(end.XMin, end.Item2));
        InputSimulator.Release(new Vector2(end.XMin, end.Item2));
        // Control stays down until its KeyUp below, which makes C and V commands instead of
        // letters.
        InputEvents.Add(new InputEvent(InputKind.KeyDown, Key: Key.Control));
        InputSimulator.PressKey(Key.C);
        InputSimulator.PressKey(Key.End);

        // Nothing is selected any more, so the clipboard keeps its text.
        InputSimulator.PressKey(Key.C);
        InputSimulator.PressKey(Key.V);
        InputEvents.Add(new InputEvent(InputKind.KeyUp, Key: Key.Control));
        Step();
        Assert.Equal(("sword", "sword and zithersword"), (Clipboard.Read(), field.Text));

        InputEvents.Add(new InputEvent(InputKind.Composition, Text: "jian"));
        // Composed text appears in the label at once, but belongs to the field's text only when it
        // is written.
        Step();
        Assert.Equal(("sword and zithersword", "sword and zitherswordjian"), (field.Text, field.Label.Text));

        // It stands in place of the selected text, which comes back when nothing is written.
        field.Activate();
        Assert.Equal("jian", field.Label.Text);
        InputEvents.Add(new InputEvent(InputKind.Composition));
        InputSimulator.PressKey(Key.End);
        InputSimulator.TypeText("剑");
        Step();
        Assert.Equal("sword and zithersword剑", field.Text);
        Assert.True(TextInput.Caret.XMax <= 301, "the caret stays in view");

        // A composition that is lost is written into the text, not dropped. The one still open
        // when the object is deactivated is written too, without its apostrophe and space, before
        // Ended is raised.
        InputEvents.Add(new InputEvent(InputKind.Composition, Text: "안"));
        InputEvents.Add(new InputEvent(InputKind.CompositionLost));
        InputEvents.Add(new InputEvent(InputKind.Composition, Text: "녕li'xi a"));
        field.Ended.Add(m_calls.Add);
        Step();
        field.SceneObject.SetActive(false);
        Assert.False(TextInput.IsActive);
        Assert.Equal(["sword and zithersword剑안녕lixia"], m_calls);
    }

    [Fact]
    public void A_password_keeps_the_letters_that_an_input_method_got_first()
    {
        var field = MakeField();
        field.ContentType = ContentType.Password;
        field.Activate();
        // In a plain field an empty composition brings back the old text. A password field must
        // instead keep what was composed, here "a b" without its space, so that c makes it "abc".
        InputEvents.Add(new InputEvent(InputKind.Composition, Text: "a"));
        InputEvents.Add(new InputEvent(InputKind.Composition, Text: "a b"));
        InputEvents.Add(new InputEvent(InputKind.Composition));
        InputSimulator.TypeText("c");
        Step();
        Assert.Equal("abc", field.Text);
    }

    [Fact]
    public void A_double_click_leaves_the_focus_to_the_field_that_it_opens()
    {
        var field = MakeField();
        var open = Make<Image>(Root, "open", new Rect(400, 0, 100, 40)).SceneObject;
        open.Add<Button>().Clicked.Add(field.Activate);
        open.Get<Button>()!.Clicked.Add(() => open.SetActive(false));
        for (var i = 0; i < 2; i++)
        {
            // The first click focuses the field and hides the button. The second one therefore
            // lands beside the field, where it would normally end the input, and must not do so.
            InputSimulator.Press(new Vector2(450, 20));
            InputSimulator.Release(new Vector2(450, 20));
            Step(6);
        }

        InputSimulator.TypeText("ann");
        Step();
        Assert.Equal("ann", field.Text);
    }

    [Fact]
    public void The_caret_treats_an_emoticon_as_one_character()
    {
        var field = MakeField();

        // Each letter is 10 wide, and the emoticon ":)" 30.
        field.GetCaretPositions = static text =>
        {
            // There is one caret position before each character and one at the end. For "ab:):)c"
            // they are 0, 10, 20, NaN, 50, NaN, 80 and 90, where NaN marks a place inside an
            // emoticon at which the caret can't stand.
            var (places, x) = (new float[text.Length + 1], 0f);
            for (var i = 0; i < text.Length; i++)
                places[i + 1] = text[i] == ':' && text[(i + 1)..] is [')', ..] ? float.NaN : x += text[i] == ')' ? 30 : 10;

            return places;
        };
        field.Text = "ab:):)c";
        // 52 is nearest to 50, between the two emoticons. After the 1, the first Left passes it
        // and the second a whole emoticon, so the 2 is written after "ab" and Delete removes both
        // characters of ":)".
        Tap(52, 20);
        InputSimulator.TypeText("1");
        InputSimulator.PressKey(Key.Left);
        InputSimulator.PressKey(Key.Left);
        InputSimulator.TypeText("2");
        InputSimulator.PressKey(Key.Delete);
        Step();
        Assert.Equal("ab21:)c", field.Text);
        InputSimulator.PressKey(Key.End);
        InputSimulator.PressKey(Key.Left);
        InputSimulator.PressKey(Key.Backspace);
        // The two halves arrive separately and must still join to one emoticon, with the caret
        // behind it.
        InputSimulator.TypeText(":");
        InputSimulator.TypeText(")");
        InputSimulator.TypeText("3");
        Step();
        Assert.Equal("ab21:)3c", field.Text);
    }

    [Fact]
    public void A_drop_down_opens_on_top_and_closes_by_a_choice_or_a_click_outside()
    {
        var down = Make<Image>(Root, "down", new Rect(0, 500, 200, 40)).SceneObject;
        Make<Label>(down.Transform, "Label", new Rect(0, 0, 200, 40));
        var list = Make<ColumnLayout>(down.Transform, "Template", new Rect(0, -200, 200, 200));
        Make<Label>(Make<Image>(list.Transform, "Item", new Rect(0, 0, 200, 40)).Transform, "Name", new Rect(0, 0, 200, 40));
        // The cover is created later and lies where the list opens, so the choice can be tapped
        // only if the list is raised above it.
        Make<Image>(Root, "cover", new Rect(0, 0, 750, 500));
        var choice = down.Add<DropDown>();
        choice.SetOptions(["one", "two", "three"]);
        // Reading the label within the handler shows that it is updated before the event is
        // raised.
        choice.Changed.Add(v => m_calls.Add($"{v} {down.Transform.Find("Label")!.Get<Label>()!.Text}"));
        Tap(100, 520);
        Step();
        // The list hangs down from 500 with items 40 high, so 440 is in the middle of the second
        // one.
        Tap(100, 440);
        Assert.False(choice.IsOpen);
        Tap(100, 520);
        Step();
        Assert.True(choice.IsOpen);
        Tap(700, 700);
        // This is already the value, so it must not raise a second event.
        choice.Value = 1;
        Assert.False(choice.IsOpen);
        Assert.Equal(["1 two"], m_calls);
    }

    [Fact]
    public void Copied_controls_are_independent()
    {
        var group = Make<ToggleGroup>(Root, "tabs", new Rect(0, 0, 300, 100));
        var first = MakeToggle(group, "a", 0);
        first.IsOn = true;
        // The copied toggle must refer to the copied group. If it still belonged to the old one,
        // turning on b below would turn off the first toggle instead.
        var copied = group.SceneObject.Copy(Root).GetInChildren<Toggle>()!;
        MakeToggle(copied.Group!, "b", 100).IsOn = true;
        Assert.Equal((true, false), (first.IsOn, copied.IsOn));

        var field = MakeField();
        field.Text = "jian";
        var other = field.SceneObject.Copy(Root).Get<InputField>()!;
        other.Activate();
        // Activate selects the whole text, so without End the typed letters would replace "jian".
        InputSimulator.PressKey(Key.End);
        InputSimulator.TypeText("ke");
        Step();
        Assert.Equal(("jian", "jianke", "jianke"), (field.Text, other.Text, other.Label!.Text));
    }

    [Fact]
    public void Tab_cycles_through_the_input_fields_of_a_window()
    {
        var name = MakeField();
        MakeField().IsReadOnly = true;
        var password = MakeField();
        // Tab must skip the read-only field in the middle, and go from the last field back to the
        // first.
        name.Activate();
        InputSimulator.PressKey(Key.Tab);
        Step();
        Assert.True(password.IsFocused);
        InputSimulator.PressKey(Key.Tab);
        Step();
        Assert.True(name.IsFocused);
    }

    [Fact]
    public void Escape_ends_text_input_first()
    {
        var field = MakeField();
        field.Activate();
        InputSimulator.TypeText("half a word");
        Step();
        // The field uses up this key press, so the game doesn't see it. Only the next one, without
        // a focused field, gets through.
        InputSimulator.PressKey(Key.Escape);
        Step();
        Assert.Equal((false, false), (field.IsFocused, Input.KeyWentDown(Key.Escape)));
        InputSimulator.PressKey(Key.Escape);
        Step();
        Assert.True(Input.KeyWentDown(Key.Escape));
    }

    private Toggle MakeToggle(Component group, string name, float x)
    {
        var image = Make<Image>(group.Transform, name, new Rect(x, 0, 100, 100));
        // The mark isn't assigned to the toggle, which has to find it among its children.
        Make<Image>(image.Transform, "Mark", new Rect(0, 0, 10, 10));
        var toggle = image.SceneObject.Add<Toggle>();
        toggle.Changed.Add(isOn => m_calls.Add($"{name} {isOn}"));
        return toggle;
    }

    /// <summary>
    /// Fields are all made at the same place, so a test with several of them should choose one by
    /// Activate or Tab, not by a tap.
    /// </summary>
    private InputField MakeField()
    {
        var box = Make<Image>(Root, "field", new Rect(0, 0, 300, 40));
        var text = Make<Label>(box.Transform, "Text", new Rect(0, 0, 300, 40));
        text.Rect.Pivot = Vector2.Zero;
        return box.SceneObject.Add<InputField>();
    }
}
