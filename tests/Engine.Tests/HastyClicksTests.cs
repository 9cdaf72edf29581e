using System.Globalization;
using System.Numerics;
using Engine;

namespace EngineTests;

/// <summary>Tests which clicks of a hasty hand count.</summary>
public class HastyClicksTests : UiTest
{
    private static readonly Vector2 s_place = new(50, 50), s_elsewhere = new(150, 50), s_ground = new(50, 250);

    private readonly Dictionary<string, Button> m_buttons = [];
    private readonly List<string> m_heard = [];

    /// <summary>Plays a little story with a mouse.</summary>
    /// <param name="story">
    /// "+a" and "-a": a button comes and goes, the last one on top; "$a" pays; "a>b": a click on one opens the other; "a=30": what it says; a number: seconds
    /// from what was before to what follows; "tap": a click at the place where all buttons are; "long": a slow one; "aside": one on the same buttons, but
    /// elsewhere; "hold" and "lift": the hand steers on the ground; "thumb": a tap by another finger.
    /// </param>
    /// <param name="heard">The buttons that were clicked.</param>
    [Theory]

    // A double click is meant for one thing, and so is a slow one.
    [InlineData("+below +close 1 tap -close 0.1 tap", "close")]
    [InlineData("+below +close 1 tap -close 0.2 tap 0.2 tap", "close")]
    [InlineData("+below +close 1 tap -close 0.3 tap 0.3 tap", "close below")]
    [InlineData("+below +close 1 tap -close 0.43 tap", "close")]
    [InlineData("+below +close 1 tap -close 0.5 tap", "close below")]
    [InlineData("+below +close 1 tap -close 0.1 aside", "close below")]
    [InlineData("+up 1 tap 0.2 tap", "up up")]
    [InlineData("+below +close 1 long -close 0.1 tap", "close")]
    [InlineData("+below +close 1 long -close 0.3 tap", "close below")]

    // What has just come can't have been seen.
    [InlineData("+info info>text 1 tap 0.1 aside", "info text")]
    [InlineData("+info info>text 1 tap 0.4 tap", "info")]
    [InlineData("+info info>text 1 tap 0.5 tap", "info text")]

    // Who steers needs longer to notice it.
    [InlineData("hold 2 lift 0.1 +offer 0.6 tap", "")]
    [InlineData("hold 2 lift 0.1 +offer 0.9 tap", "offer")]
    [InlineData("hold 2 +offer 0.2 lift 0.1 tap", "")]
    [InlineData("hold 2 +offer 0.2 lift 0.5 tap", "")]
    [InlineData("hold 2 +offer 0.2 lift 0.7 tap", "offer")]
    [InlineData("hold 2 +move 0.9 thumb +offer 0.5 thumb", "move")]

    // What pays has to be read, and is paid once.
    [InlineData("hold 1 lift 1 hold 2 +$revive 0.2 lift 0.4 tap", "")]
    [InlineData("hold 1 lift 1 hold 2 +$revive 0.9 thumb", "$revive")]
    [InlineData("+skip 1 tap 0.1 +$again 0.5 tap", "skip")]
    [InlineData("+skip 1 tap 0.1 +$again 0.5 aside", "skip $again")]
    [InlineData("+skip 1 tap 0.1 +$again 0.9 tap", "skip $again")]
    [InlineData("+$buy 1 tap 0.3 tap 0.3 tap", "$buy")]
    [InlineData("+$buy 1 tap 0.5 tap 0.5 tap", "$buy $buy $buy")]
    [InlineData("+$buy 1 long 0.1 tap", "$buy")]
    [InlineData("+$buy +close 1 tap -close 0.3 tap 0.3 tap", "close")]
    [InlineData("+$buy 1 tap $buy=30 0.6 tap", "$buy")]
    [InlineData("+$buy 1 tap $buy=30 0.9 tap", "$buy $buy")]
    public void A_click_counts_for_what_the_hand_has_seen(string story, string heard)
    {
        Make<Image>(Root, "ground", new Rect(0, 200, 300, 100)).SceneObject.Add<EventTrigger>().Add(PointerKind.Down, static _ => { });
        foreach (var step in story.Split(' '))
            Play(step);

        Assert.Equal(heard, string.Join(' ', m_heard));
    }

    /// <param name="seconds">Length of the frame in which the second click is made.</param>
    [Theory]
    [InlineData(0.4f)]
    [InlineData(2)]
    public void A_long_frame_is_no_pause(float seconds)
    {
        Show("below");
        var close = Show("close");
        close.Clicked.Add(() => close.SceneObject.SetActive(false));
        Click(s_place);
        Step(5);
        InputSimulator.Press(s_place);
        InputSimulator.Release(s_place);
        EngineLoop.Step(seconds);
        Assert.Equal(["close"], m_heard);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(15)]
    [InlineData(14)]
    [InlineData(10)]
    public void Two_clicks_a_second_are_heard_on_a_slow_machine_too(int frameRate)
    {
        const int clicks = 8;
        const float held = 0.1f;
        Show("$pay");
        var (pressed, released) = (0, 0);
        for (var frame = 0; released < clicks; frame++)
        {
            var time = (float)frame / frameRate;
            if (pressed == released && time >= pressed / 2f)
            {
                InputSimulator.Press(s_place);
                pressed++;
            }
            else if (pressed > released && time >= (released / 2f) + held)
            {
                InputSimulator.Release(s_place);
                released++;
            }

            EngineLoop.Step(1f / frameRate);
        }

        Assert.Equal(clicks, m_heard.Count);
    }

    [Fact]
    public void Quick_clicks_on_a_single_button_count_once_also_with_several_fingers()
    {
        Show("$pay");
        var cover = Make<Image>(Root, "cover", new Rect(0, 0, 100, 100)).SceneObject;
        for (var i = 0; i < 5; i++)
        {
            cover.SetActive(i is 1 or 2);
            foreach (var kind in (InputKind[])[InputKind.PointerDown, InputKind.PointerUp])
            {
                InputEvents.Add(new InputEvent(kind, 0, new Vector2(20, 50)));
                InputEvents.Add(new InputEvent(kind, 1, new Vector2(80, 50)));
            }

            Step(8);
        }

        Assert.Equal(["$pay"], m_heard);
        Step(7);

        // A finger that was down before the click means the same.
        InputEvents.Add(new InputEvent(InputKind.PointerDown, 1, new Vector2(80, 50)));
        Click(s_place);
        Step(20);
        InputEvents.Add(new InputEvent(InputKind.PointerUp, 1, new Vector2(80, 50)));
        Step();
        Assert.Equal(["$pay", "$pay"], m_heard);
    }

    [Fact]
    public void A_double_click_doesnt_reach_below_a_window_that_a_reply_closes_between_its_clicks()
    {
        Show("below");
        var confirm = Show("confirm");
        var waiting = Make<Image>(Root, "waiting", new Rect(0, 0, 100, 100)).SceneObject;
        waiting.SetActive(false);
        confirm.Clicked.Add(() => waiting.SetActive(true));
        Click(s_place);
        InputSimulator.Move(new Vector2(51, 50));
        Step();
        waiting.SetActive(false);
        confirm.SceneObject.SetActive(false);
        Click(s_place);
        Assert.Equal(["confirm"], m_heard);
    }

    private static void Click(Vector2 at)
    {
        InputSimulator.Press(at);
        InputSimulator.Release(at);
        Step();
    }

    private void Play(string step)
    {
        switch (step)
        {
            case "tap" or "aside":
                Click(step == "tap" ? s_place : s_elsewhere);
                break;
            case "long":
                InputSimulator.Press(s_place);
                Step(15);
                InputSimulator.Release(s_place);
                Step();
                break;
            case "thumb":
                InputEvents.Add(new InputEvent(InputKind.PointerDown, 1, s_place));
                InputEvents.Add(new InputEvent(InputKind.PointerUp, 1, s_place));
                Step();
                break;
            case "hold":
                InputSimulator.Press(s_ground);
                Step();
                break;
            case "lift":
                InputSimulator.Release(s_ground);
                Step();
                break;
            case ['+', ..]:
                Show(step[1..]);
                break;
            case ['-', ..]:
                m_buttons[step[1..]].SceneObject.SetActive(false);
                break;
            case var _ when step.Split('>') is [var opener, var opened]:
                m_buttons[opener].Clicked.Add(() => Show(opened));
                break;
            case var _ when step.Split('=') is [var button, var words]:
                m_buttons[button].SceneObject.GetInChildren<Label>()!.Text = words;
                break;
            default:
                Step((int)MathF.Round(float.Parse(step, CultureInfo.InvariantCulture) * 30) - 1); // the last step was a frame
                break;
        }
    }

    private Button Show(string name)
    {
        if (!m_buttons.TryGetValue(name, out var button))
        {
            m_buttons[name] = button = Make<Image>(Root, name, new Rect(0, 0, 300, 100)).SceneObject.Add<Button>();
            button.IsSingle = name[0] == '$' ? static () => true : null;
            button.Clicked.Add(() => m_heard.Add(name));
            button.SceneObject.Add<Canvas>();
            Make<Label>(button.Transform, "label", new Rect(0, 0, 300, 100));
        }

        button.SceneObject.SetActive(true);
        return button;
    }
}
