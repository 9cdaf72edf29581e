/*
 * Feeds simulated pointer, wheel and key events to a small interface and checks who receives them.
 * Events are queued by InputSimulator or InputEvents and take effect in the next Step, so the
 * number of steps between them matters. Most tests let handlers write to m_calls and compare the
 * whole list, which also proves the order and that nothing else was called. The scroll tests
 * compare content positions instead.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public class PointerTests : UiTest
{
    /// <summary>
    /// The test framework creates a new instance for each test, so the list starts empty every
    /// time.
    /// </summary>
    private readonly List<string> m_calls = [];

    [Fact]
    public void A_press_goes_to_the_topmost_graphic()
    {
        var low = MakeButton(Root, "low", new Rect(0, 0, 200, 200));
        var high = MakeButton(Root, "high", new Rect(100, 0, 200, 200));
        Tap(150, 50);
        high.SceneObject.SetActive(false);
        Tap(150, 50);

        // A nested canvas with its own order is above everything with a lower one, regardless of the hierarchy.
        high.SceneObject.SetActive(true);
        var window = low.SceneObject.Add<Canvas>();
        window.OverrideSorting = true;
        window.SortingOrder = 5;
        // Both buttons cover (150, 50). The lower one now wins through its order of 5, although it
        // comes first in the hierarchy.
        Tap(150, 50);
        var group = low.SceneObject.Add<CanvasGroup>();
        // A group that doesn't catch the pointer lets the press through to the button behind.
        group.CatchesPointer = false;
        Tap(150, 50);
        group.CatchesPointer = true;
        // A group that isn't interactable still catches the press but does nothing with it. So
        // five taps give only four calls, and the last one doesn't reach the high button.
        group.Interactable = false;
        Tap(150, 50);
        Assert.Equal(["high", "low", "low", "high"], m_calls);
    }

    [Fact]
    public void Masks_and_polygons_dont_catch_the_pointer_outside_their_shape()
    {
        MakeButton(Root, "behind", new Rect(0, 0, 400, 400));
        var mask = Make<RectMask>(Root, "mask", new Rect(0, 0, 100, 100));
        var front = MakeButton(mask.Transform, "front", new Rect(0, 0, 400, 400));
        // The triangle holds the points whose coordinates add up to less than 100. (20, 20) is
        // inside, (90, 90) is inside the mask but not the triangle, and (150, 20) is outside both.
        front.SceneObject.Add<HitPolygon>().Points = [new(0, 0), new(100, 0), new(0, 100)];
        foreach (var at in (Vector2[])[new(20, 20), new(90, 90), new(150, 20)])
            Tap(at.X, at.Y);

        Assert.Equal(["front", "behind", "behind"], m_calls);
    }

    [Fact]
    public void A_press_that_leaves_its_button_is_no_click()
    {
        var button = MakeButton(Root, "button", new Rect(0, 0, 100, 100));
        var trigger = button.SceneObject.Add<EventTrigger>();
        trigger.Add(PointerKind.Down, _ => m_calls.Add("down"));
        trigger.Add(PointerKind.Up, _ => m_calls.Add("up"));
        InputSimulator.Press(new Vector2(50, 50));
        InputSimulator.Move(new Vector2(300, 300));
        Step();
        // The release happens far from the button, yet the object that was pressed must get the Up
        // event, or it would look pressed forever. Only the click is dropped.
        InputSimulator.Release(new Vector2(300, 300));
        Step();
        Assert.Equal(["down", "up"], m_calls);
        Tap(50, 50);
        Assert.Equal(["down", "up", "down", "up", "button"], m_calls);
    }

    [Fact]
    public void A_button_that_closes_its_window_still_plays_its_sound()
    {
        var button = MakeButton(Root, "button", new Rect(0, 0, 100, 100));
        // The first click handler deactivates the button together with the root. The trigger on
        // the same object must be called nevertheless, so the event may not stop at objects that
        // became inactive meanwhile.
        button.Clicked.Add(() => Root.SceneObject.SetActive(false));
        button.SceneObject.Add<EventTrigger>().Add(PointerKind.Click, _ => m_calls.Add("sound"));
        Tap(50, 50);
        Assert.Equal(["button", "sound"], m_calls);
    }

    [Fact]
    public void A_buttons_sound_starts_before_its_action()
    {
        var button = MakeButton(Root, "button", new Rect(0, 0, 100, 100));
        // The sound is added after the button and would be called after it in the order of
        // components. IPointerFirst puts it in front.
        button.SceneObject.Add<Sound>().Clicked += () => m_calls.Add("sound");
        Tap(50, 50);
        Assert.Equal(["sound", "button"], m_calls);
    }

    [Fact]
    public void A_second_click_is_a_double_click_unless_the_pointer_has_left()
    {
        var button = MakeButton(Root, "button", new Rect(0, 0, 100, 100));
        List<int> counts = [];
        button.SceneObject.Add<EventTrigger>().Add(PointerKind.Click, e => counts.Add(e.ClickCount));
        // The third click, at x = 300, misses the button and isn't counted, but it breaks the
        // series, so the fourth one counts as 1 again.
        foreach (var x in (float[])[50, 50, 300, 50])
        {
            InputSimulator.Press(new Vector2(x, 50));
            InputSimulator.Release(new Vector2(x, 50));
            Step();
        }

        Assert.Equal([1, 2, 1], counts);
    }

    [Fact]
    public void A_lifted_finger_leaves_what_it_touched_and_can_still_tap_it_twice()
    {
        var trigger = Make<Image>(Root, "card", new Rect(0, 0, 100, 100)).SceneObject.Add<EventTrigger>();
        trigger.Add(PointerKind.Enter, _ => m_calls.Add("enter"));
        trigger.Add(PointerKind.Exit, _ => m_calls.Add("exit"));
        trigger.Add(PointerKind.Click, e => m_calls.Add($"click {e.ClickCount}"));
        for (var i = 0; i < 2; i++)
        {
            InputSimulator.Press(new Vector2(50, 50));

            // The mouse, which has the same pointer, may leave the window meanwhile.
            InputEvents.Add(new InputEvent(InputKind.PointerLeave));
            InputSimulator.Release(new Vector2(50, 50));
            InputEvents.Add(new InputEvent(InputKind.PointerLeave));
            Step();
        }

        Assert.Equal(["enter", "click 1", "exit", "enter", "click 2", "exit"], m_calls);
    }

    [Fact]
    public void A_list_is_entered_and_left_once_also_if_the_row_under_the_pointer_is_destroyed()
    {
        var list = Make<Image>(Root, "list", new Rect(0, 0, 100, 100)).SceneObject;
        var trigger = list.Add<EventTrigger>();
        trigger.Add(PointerKind.Enter, _ => m_calls.Add("enter"));
        trigger.Add(PointerKind.Exit, _ => m_calls.Add("exit"));
        // The first round stays inside the list after its row is destroyed, so it may neither
        // leave nor enter again. The second round ends outside, and the exit must reach the list
        // although the row that was hit no longer exists.
        foreach (var next in (Vector2[])[new(60, 60), new(300, 300)])
        {
            var row = Make<Image>(list.Transform, "row", new Rect(0, 0, 100, 100));
            InputSimulator.Move(new Vector2(50, 50));
            Step();
            EngineObject.DestroyNow(row.SceneObject);
            InputSimulator.Move(next);
            Step();
        }

        Assert.Equal(["enter", "exit"], m_calls);
    }

    [Fact]
    public void Drags_go_to_the_scroll_view_of_their_direction()
    {
        var pages = MakeScroll(Root, new Rect(0, 0, 300, 300), new Vector2(900, 300));
        pages.Vertical = false;
        var list = MakeScroll(pages.Content!, new Rect(0, 0, 300, 300), new Vector2(300, 1000));
        list.Horizontal = false;
        // The row lies in the top 200 units of the content, so the drags begin on a button. It
        // must lose its click once a scroll view has taken over.
        MakeButton(list.Content!, "row", new Rect(0, 800, 300, 200));
        Drag(new Vector2(150, 150), new Vector2(150, 250));
        // Of the 100 units dragged, 80 arrive at the content. A positive Y means that the content
        // has moved up, towards its end.
        Assert.Equal(80, list.Content!.AnchoredPosition.Y, 1);
        InputSimulator.Release(new Vector2(150, 250));
        Step(60);
        Assert.Empty(m_calls);
        Assert.True(list.Content.AnchoredPosition.Y > 90, "it glides on");

        // The same start, now sideways: the inner list can't move horizontally, so the pages
        // around it take the drag.
        Drag(new Vector2(150, 150), new Vector2(50, 150));
        Assert.Equal(-80, pages.Content!.AnchoredPosition.X, 1);
    }

    [Fact]
    public void A_nested_scroll_view_takes_the_drag_only_if_it_can_scroll()
    {
        var list = MakeScroll(Root, new Rect(0, 0, 300, 300), new Vector2(300, 1000));
        // The text view fills the visible top of the list, but its content of 200 units is lower
        // than its 300 units, so it has nothing to scroll and the list moves.
        var text = MakeScroll(list.Content!, new Rect(0, 700, 300, 300), new Vector2(300, 200));
        Drag(new Vector2(150, 150), new Vector2(150, 250));
        InputSimulator.Release(new Vector2(150, 250));
        var moved = list.Content!.AnchoredPosition.Y;
        Assert.Equal((80, 0), (moved, text.Content!.AnchoredPosition.Y));

        // The list is stopped and put back to its top, where the text view is under the pointer
        // again. With 500 units of content the text view can scroll and takes the drag itself.
        list.Stop();
        (list.VerticalPosition, text.Content.Height) = (1, 500);
        Drag(new Vector2(150, 150), new Vector2(150, 250));
        Assert.Equal((0, 80), (list.Content.AnchoredPosition.Y, text.Content.AnchoredPosition.Y));
    }

    [Fact]
    public void The_wheel_turns_a_row_and_at_its_end_the_page()
    {
        const int turns = 7;
        var page = MakeScroll(Root, new Rect(0, 0, 300, 300), new Vector2(300, 1000));
        var row = MakeScroll(page.Content!, new Rect(0, 700, 300, 300), new Vector2(500, 300));
        (page.Horizontal, row.Vertical) = (false, false);
        List<(float Row, float Page)> places = [];
        InputSimulator.Move(new Vector2(150, 150));
        for (var i = 0; i < turns; i++)
        {
            InputEvents.Add(new InputEvent(InputKind.Wheel, 0, new Vector2(0, -1)));
            Step();
            places.Add((row.Content!.AnchoredPosition.X, page.Content!.AnchoredPosition.Y));
        }

        // Each notch moves 60 units. The row has 500 - 300 = 200 to go, so its fourth turn is cut
        // to 20 and the rest isn't handed on. The page moves from the fifth turn.
        Assert.Equal([(-60, 0), (-120, 0), (-180, 0), (-200, 0), (-200, 60), (-200, 120), (-200, 180)], places);
    }

    [Fact]
    public void The_wheel_turns_the_list_that_has_opened_under_a_resting_pointer()
    {
        var behind = MakeScroll(Root, new Rect(0, 0, 300, 300), new Vector2(300, 1000));
        InputSimulator.Move(new Vector2(150, 150));
        Step();
        var opened = MakeScroll(Root, new Rect(0, 0, 300, 300), new Vector2(300, 1000));
        // The pointer hasn't moved since the new list appeared. The wheel must look for what is
        // under it now, not use what the last move had found.
        InputEvents.Add(new InputEvent(InputKind.Wheel, 0, new Vector2(0, -1)));
        Step();
        Assert.Equal((0, 60), (behind.Content!.AnchoredPosition.Y, opened.Content!.AnchoredPosition.Y));
    }

    [Fact]
    public void A_list_pulled_beyond_its_end_springs_back()
    {
        var list = MakeScroll(Root, new Rect(0, 0, 300, 300), new Vector2(300, 1000));
        // Without inertia only the springing back can move the content after the release.
        list.Inertia = false;
        var moves = 0;
        list.Moved.Add(_ => moves++);
        Assert.Equal(1, list.VerticalPosition);
        Drag(new Vector2(150, 250), new Vector2(150, 50));
        // The drag pulls 200 units beyond the top, and the content follows only partly. A position
        // above 1 means beyond the top, as 1 is the top and 0 the end.
        Assert.InRange(list.Content!.AnchoredPosition.Y, -199, -50);
        Assert.True(list.VerticalPosition > 1);
        InputSimulator.Release(new Vector2(150, 50));
        Step(60);
        Assert.Equal(0, list.Content.AnchoredPosition.Y, 2);
        var before = moves;
        Step(10);
        // Once at rest the list may not report further moves, or its listeners would work in every
        // frame.
        Assert.Equal(before, moves);
        list.VerticalPosition = 0;
        // At the end the content is raised by what doesn't fit: 1000 - 300 = 700.
        Assert.Equal(700, list.Content.AnchoredPosition.Y, 2);
    }

    [Fact]
    public void Touches_keys_and_axes_can_be_queried()
    {
        InputSimulator.Press(new Vector2(5, 6));
        InputSimulator.Release(new Vector2(5, 6));
        InputEvents.Add(new InputEvent(InputKind.PointerDown, 3, new Vector2(9, 9)));

        // A French keyboard has Q where others have A.
        InputEvents.Add(new InputEvent(InputKind.KeyDown, Key: Key.Q) { Place = Key.A });
        Step();
        // Touch 0 came and went within one frame. It is reported as begun first and as ended a
        // frame later, so that code asking once per frame can't miss it.
        Assert.Equal([(0, TouchPhase.Began), (3, TouchPhase.Began)], Input.Touches.Select(t => (t.Id, t.Phase)));
        // Key queries and axes go by the place on the keyboard, not by the letter: Q at the place
        // of A counts as A and gives -1.
        Assert.Equal((-1, true), (Input.Axis("Horizontal"), Input.KeyWentDown(Key.A)));
        Step();
        Assert.Equal([(0, TouchPhase.Ended), (3, TouchPhase.Held)], Input.Touches.Select(t => (t.Id, t.Phase)));
        Assert.False(Input.KeyWentDown(Key.A));
        Step();
        Assert.Equal([3], Input.Touches.Select(t => t.Id));

        // In a long frame a finger may come, leave and come again: the second touch goes on.
        InputEvents.Add(new InputEvent(InputKind.PointerDown));
        InputEvents.Add(new InputEvent(InputKind.PointerUp));
        InputEvents.Add(new InputEvent(InputKind.PointerDown));
        Step();
        Assert.True(Input.WentDown);
        Step();
        Assert.Equal([(3, TouchPhase.Held), (0, TouchPhase.Held)], Input.Touches.Select(t => (t.Id, t.Phase)));
    }

    private static ScrollView MakeScroll(Transform parent, Rect area, Vector2 contentSize)
    {
        var view = Make<EmptyGraphic>(parent, "scroll", area);
        var content = Make<EmptyGraphic>(view.Transform, "content", new Rect(Vector2.Zero, contentSize)).Rect;
        // With anchors and pivot in the upper left corner, the position is zero at the start of
        // the content. Scrolling down raises Y and scrolling right lowers X.
        content.AnchorMin = content.AnchorMax = content.Pivot = new Vector2(0, 1);
        content.AnchoredPosition = Vector2.Zero;
        // The scroll view is added last and isn't told its content, so the child has to exist for
        // it to be found.
        return view.SceneObject.Add<ScrollView>();
    }

    private Button MakeButton(Transform parent, string name, Rect area)
    {
        var button = Make<Image>(parent, name, area).SceneObject.Add<Button>();
        button.Clicked.Add(() => m_calls.Add(name));
        return button;
    }

    /// <summary>
    /// A click handler that is called before the button on the same object. The order comes from
    /// IPointerFirst, for which it implements nothing.
    /// </summary>
    private sealed class Sound : Component, IPointerClick, IPointerFirst
    {
        public event Action? Clicked;

        void IPointerClick.OnPointerClick(PointerEvent e) => Clicked?.Invoke();
    }
}
