/*
 * Checks the direction that a joystick reports for finger and key input, and the pointer events of
 * objects the finger passes. The constructor creates the stick from a template in memory, inside a
 * shown window. Tests feed in simulated input, run a frame so that it takes effect, and read
 * Direction, which is null while the stick gives none.
 */
using System.Numerics;
using System.Text;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class JoystickTests : WindowTest
{
    private const string c_template = """
        <Node size="600,600">
          <Image name="TouchMove"><Image name="TouchBG" at="center" size="100,100"><Image name="TouchButton" at="center" size="10,10"/></Image></Image>
        </Node>
        """;

    private static readonly Vector2 s_finger = new(300, 600);

    private readonly EditorTouchMove m_stick = new();

    public JoystickTests()
    {
        var files = new MemorySource { ["UI/Stick.xml"] = Encoding.UTF8.GetBytes(c_template) };
        Assets.Library.AddSource(files);
        Mgr.ShowWindowAsync<GMPanel>();
        Frame();
        Assert.True(m_stick.CreateByPath("UI/Stick", Mgr.GetWindow<GMPanel>()!, Mgr.GetWindow<GMPanel>()!.transform));
        // xUnit constructs the class anew for each test case, so the source is removed instead of
        // piling up.
        Assets.Library.RemoveSource(files);
        Frame();
    }

    /// <summary>
    /// 80 is cut to 50, half the width of TouchBG. The dead zone works per axis: 5 becomes 0 beside
    /// 20, and 5 with -5 leaves no direction.
    /// </summary>
    [Theory]
    [InlineData(80, 0, "(50, 0)")]
    [InlineData(5, 20, "(0, 20)")]
    [InlineData(5, -5, null)]
    public void The_joystick_has_a_maximum_distance_and_a_dead_zone(float x, float y, string? expected)
    {
        InputSimulator.Press(s_finger);
        Frame();
        InputSimulator.Move(s_finger + new Vector2(x, y));
        Frame();
        Assert.Equal(expected, Direction);

        InputSimulator.Release(s_finger);
        Frame();
        Frame();
        Assert.Null(Direction);
    }

    [Fact]
    public void A_joystick_that_is_hidden_while_a_key_is_held_moves_nobody()
    {
        InputSimulator.Press(s_finger); // takes the focus from the panel's field
        InputEvents.Add(new InputEvent(InputKind.KeyDown, Key: Key.D));
        Frame();
        Assert.Equal("(1, 0)", Direction);
        // The key is still down; hiding alone must end the direction, without a frame in between.
        m_stick.Show(false);
        Assert.Null(Direction);
    }

    /// <summary>Cards over the battlefield stay translucent then.</summary>
    [Fact]
    public void The_finger_that_steers_drags_over_what_it_passes()
    {
        List<bool> entered = [];
        var card = new SceneObject("card", Mgr.GetWindow<GMPanel>()!.transform, isRect: true).Add<Image>().SceneObject;
        card.Add<EventTrigger>().Add(PointerKind.Enter, e => entered.Add(e.IsDragging));
        var place = InputSimulator.PixelOf((RectTransform)card.Transform)!.Value;
        InputSimulator.Press(s_finger);
        // The first move starts the drag away from the card, the second takes the finger onto it.
        // The one Enter event must then report a drag.
        foreach (var next in (Vector2[])[s_finger + new Vector2(20, 0), place])
        {
            InputSimulator.Move(next);
            Frame();
        }

        Assert.Equal([true], entered);
    }

    /// <summary>
    /// Rounds to two decimals, so that small float errors don't change the compared text.
    /// </summary>
    private string? Direction => m_stick.TryGetMoveDir(out var dir) ? new ZorVector2(MathF.Round(dir.x, 2), MathF.Round(dir.y, 2)).ToString() : null;
}
