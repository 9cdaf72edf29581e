/*
 * Tests skeletons, animators, curves and window clips on small files held in memory. The
 * constructor registers those files with the shared asset library and builds a figure, and the
 * tests then set clips, parameters or bones and move time on with Step. Results are read back as
 * bone positions, drawn corners, state names or log lines. Loop, log and library are global, so
 * the constructor and Dispose have to set them up and clean them for each test.
 */
using System.Numerics;
using System.Text;
using Engine;

namespace EngineTests;

public sealed class AnimationTests : IDisposable
{
    /// <summary>
    /// A hundred units in the file are one in the scene, so at rest the hand is at (0.5 + 1, 1).
    /// Moves are added to the rest position: "idle" lifts the body from 1 to 2 and back within 2
    /// seconds. The wave raises event 1 at its start and event 2 after half a second.
    /// </summary>
    private const string c_figure = """
        <Skeleton>
          <Bone name="body" pos="0,100">
            <Bone name="arm" pos="50,0"><Bone name="hand" pos="100,0"/></Bone>
          </Bone>
          <Clip name="idle" loop="true"><Move name="body" y="0:0/ 1:100/ 2:0"/></Clip>
          <Clip name="wave" events="0:1 0.5:2"><Move name="arm" rot="0:0/ 1:90"/></Clip>
          <Clip name="ride"><Move name="body" y="0:-50"/></Clip>
        </Skeleton>
        """;

    /// <summary>
    /// The state without "when" is played while no condition holds. The figure has no clip "die",
    /// and "bow" borrows the clip "wave". The second layer starts with weight 0 and so has no
    /// effect until a test raises it.
    /// </summary>
    private const string c_states = """
        <Animator>
          <Layer>
            <State name="idle" fade="0"/>
            <State name="die" when="Death"/>
            <State name="wave" when="Greet !Silent" fade="0"/>
            <State name="bow" clip="wave" when="Count>=2" then="idle" fade="0"/>
          </Layer>
          <Layer weight="0"><State name="ride"/></Layer>
        </Animator>
        """;

    private readonly MemorySource m_files = new();
    private readonly List<string> m_log = [];
    private readonly SkeletonRenderer m_figure;

    /// <summary>
    /// The log is observed before anything is loaded, so that errors from loading are caught too.
    /// The library needs the source before the figure's skeleton can be found in it.
    /// </summary>
    public AnimationTests()
    {
        EngineLoop.Reset();
        Log.Written += OnLog;
        m_files["figure.skeleton"] = Encoding.UTF8.GetBytes(c_figure);
        m_files["states.animator"] = Encoding.UTF8.GetBytes(c_states);
        Assets.Library.AddSource(m_files);
        m_figure = new SceneObject("figure").Add<SkeletonRenderer>();
        m_figure.Skeleton = Assets.Load<Skeleton>("figure");
    }

    /// <summary>
    /// Clearing the library keeps assets loaded here from reaching the next test, which uses the
    /// same names.
    /// </summary>
    public void Dispose()
    {
        Assets.Library.RemoveSource(m_files);
        Assets.Library.Clear();
        Log.Written -= OnLog;
        EngineLoop.Reset();
    }

    [Fact]
    public void A_skeleton_plays_and_blends_clips_and_mirrors_them()
    {
        m_figure.Clip = "idle";
        Step(0.5f);
        // After 0.5 s the body is lifted by half of 100, so the hand is at y = 1 + 0.5.
        Assert.Equal(new Vector2(1.5f, 1.5f), m_figure.FindBone("hand"));
        m_figure.Play("wave", track: 1);
        Step(0.5f);
        // The body is at its peak, y = 2, and the arm has turned by 45°. The hand, 1 away from the
        // arm, adds the square root of 0.5 in both directions.
        AssertNear(new Vector2(0.5f + MathF.Sqrt(0.5f), 2 + MathF.Sqrt(0.5f)), m_figure.FindBone("hand"));
        Step(0.5f);
        Step(0.5f);
        m_figure.Scale = new Vector2(-1, 1);
        // After 2 s the looping idle is back at y = 1, while the wave, which doesn't loop, holds
        // its final 90°. The hand is then at (0.5, 2), and mirroring negates x.
        AssertNear(new Vector2(-0.5f, 2), m_figure.FindBone("hand"));
        Assert.Null(m_figure.FindBone("wing"));
    }

    [Fact]
    public void Skins_change_colours_and_sprites_and_the_draw_order_applies()
    {
        m_files["art.atlas"] = "coat\t0\t0\t100\t50\t0.5\t0.5\t0\t0\t0\t0\t1\nhat\t0\t50\t100\t50\t0\t0\t0\t0\t0\t0\t1\n"u8.ToArray();
        m_files["art.png"] = PictureCodec.EncodePng(100, 100, new Color32[10000]);
        m_files["man.skeleton"] = """
            <Skeleton>
              <Bone name="coat" sprite="coat" color="dye"/><Bone name="back" sprite="hat" order="-1"/>
              <Skin dye="ff0000"/><Skin name="guest" dye="0000ff" coat="hat" back="none"/><Skin name="wrong" back="lost"/>
            </Skeleton>
            """u8.ToArray();
        // The source is registered anew once it holds the atlas and its picture. Tests that add
        // only animation files do without this.
        Assets.Library.RemoveSource(m_files);
        Assets.Library.AddSource(m_files);
        m_figure.Skeleton = Assets.Load<Skeleton>("man");
        // Order -1 draws "back" first, though it comes second in the file. Its hat begins at row
        // 50 of 100, hence V = 0.5. The coat is 100 by 50 and centred, so its corner lies at
        // (-0.5, -0.25), and the unnamed skin dyes it red.
        Assert.Equal([(new Vector3(0, 0, 0), Color32.White, 0.5f), (new Vector3(-0.5f, -0.25f, 0), new Color32(255, 0, 0), 0)], Draw());
        m_figure.Skin = "guest";
        // The guest's coat bone shows the hat in blue, and "none" removes the other part.
        Assert.Equal([(new Vector3(0, 0, 0), new Color32(0, 0, 255), 0.5f)], Draw());
        m_figure.Skin = "wrong";
        // A sprite that doesn't exist is drawn in magenta instead of being left out.
        Assert.Equal(new Color32(255, 0, 255), Draw()[0].Color);
        Assert.Equal(["man.skeleton(3): there is no sprite lost"], m_log);
    }

    [Fact]
    public void Objects_can_follow_or_drive_bones()
    {
        m_figure.Transform.Position = new Vector3(10, 0, 0);
        var weapon = new SceneObject("weapon", m_figure.Transform).Add<BoneFollower>();
        weapon.Bone = "hand";
        var saddle = new SceneObject("saddle", m_figure.Transform).Add<BoneFollower>();
        saddle.Bone = "body";
        m_figure.Scale = new Vector2(-1, 1);
        Step(0.1f);
        // Followers get positions local to the figure, so its place at x = 10 doesn't show.
        // Without a clip the hand rests at (1.5, 1), mirrored to -1.5.
        AssertNear(new Vector2(-1.5f, 1), weapon.Transform.LocalPosition.AsVector2());
        AssertNear(new Vector2(0, 1), saddle.Transform.LocalPosition.AsVector2());

        // Now the object moves the bone. World (10, 5) is (0, 5) in the figure, and the arm and
        // hand rise along with the body.
        saddle.Leads = true;
        saddle.Transform.Position = new Vector3(10, 5, 0);
        Step(0.1f);
        AssertNear(new Vector2(-1.5f, 5), weapon.Transform.LocalPosition.AsVector2());
        // Takes effect at once, with no Step in between.
        saddle.PlaceInParent(new Vector2(0, 3));
        AssertNear(new Vector2(0, 3), m_figure.FindBone("body"));
        saddle.Leads = false;
        Step(0.1f);
        AssertNear(new Vector2(0, 1), saddle.Transform.LocalPosition.AsVector2());
    }

    [Fact]
    public void Animator_states_follow_their_parameters()
    {
        var animator = AddAnimator();
        Assert.Equal("idle", animator.StateOf());
        animator.SetBool(Animator.Hash("Death"), true);
        Step(0.1f);
        Assert.Equal("idle", animator.StateOf()); // The model has no such clip.
        animator.SetBool("Greet", true);
        Step(0.1f);
        Assert.Equal("wave", animator.StateOf());
        animator.SetBool("Silent", true);
        Step(0.1f);
        // Unlike a trigger, a bool has to stay valid: "!Silent" fails now, and the wave is cut off
        // before its end.
        Assert.Equal("idle", animator.StateOf());

        animator.SetInteger(Animator.Hash("Count"), 2);
        // The clip lasts 1 second, so the bow is halfway through here and over after the next
        // step.
        Step(0.5f);
        Assert.Equal("bow", animator.StateOf());
        Step(0.5f);
        Assert.Equal("idle", animator.StateOf()); // The state has ended, though Count still selects it.
        animator.Rebind();
        Assert.Equal(0, animator.GetInteger(Animator.Hash("Count")));
    }

    [Fact]
    public void A_trigger_state_plays_to_its_end()
    {
        var animator = AddAnimator();
        animator.SetTrigger("Greet");
        // The trigger is set just once, yet the state lasts for the whole clip: still there at 0.9
        // s, and gone after 1.2 s.
        Step(0.9f);
        Assert.Equal("wave", animator.StateOf());
        Step(0.2f);
        Step(0.1f);
        Assert.Equal("idle", animator.StateOf());
    }

    [Fact]
    public void Animator_layers_are_blended_by_weight()
    {
        var animator = AddAnimator();
        animator.SetLayerWeight(1, 0.5f);
        // There is no layer 7, so this must neither throw nor add one.
        animator.SetLayerWeight(7, 1);
        Step(1);
        // At 1 s idle adds 1 and the ride takes away 0.5. Half of each gives 0.25 above the rest
        // height of 1.
        AssertNear(new Vector2(0, 1 + 0.25f), m_figure.FindBone("body"));
        Assert.Equal((2, 0), (animator.LayerCount, animator.GetLayerWeight(7)));
    }

    [Fact]
    public void Animators_can_be_played_and_updated_manually_while_paused()
    {
        var animator = AddAnimator();
        var heard = m_figure.SceneObject.Add<Listener>().Heard;
        // With time stopped, only Advance moves the animator, so the Step below leaves the pose at
        // 0.75 s, where the arm is turned by 67.5°. Both events lie before that moment and are
        // heard.
        Clock.TimeScale = 0;
        animator.Play("wave");
        animator.Advance(0.75f);
        Step(1);
        AssertNear(new Vector2(0.5f, 1) + Turned(67.5f), m_figure.FindBone("hand"));
        Assert.Equal([1, 2], heard);

        Clock.TimeScale = 1;
        animator.Play("wave");
        animator.Advance(999);
        Step(0.5f);
        AssertNear(new Vector2(0.5f, 2), m_figure.FindBone("hand"));
        Assert.Equal([1, 2], heard); // A jump to the end raises no events.

        // Switching the object off and on starts the animator over, in its first state.
        m_figure.SceneObject.SetActive(false);
        m_figure.SceneObject.SetActive(true);
        Assert.Equal("idle", animator.StateOf());
    }

    [Fact]
    public void Clips_animate_window_nodes_relative_to_their_position()
    {
        m_files["open.animator"] = """
            <Animator>
              <Clip name="open">
                <Move name="box/title" x="0:-100/ 1:0" scale="0:0/ 1:1" alpha="0:0/ 1:1"/>
                <Move name="box/mark" active="0:0= 0.5:1"/>
              </Clip>
            </Animator>
            """u8.ToArray();
        var window = new SceneObject("window", isRect: true);
        var box = new SceneObject("box", window.Transform, true);
        var title = new SceneObject("title", box.Transform, true).Add<Image>();
        var mark = new SceneObject("mark", box.Transform, true);
        title.Transform.LocalPosition = new Vector3(30, 5, 0);
        title.Color = Color.White with { A = 0.5f };
        var player = window.Add<ClipPlayer>();
        player.Clips = Assets.Load<AnimatorController>("open");
        Step(0.25f);
        // At 0.25 s the offset is -75, added in the window's own units without division by 100.
        // Alpha multiplies the colour's own: 0.5 × 0.25 = 0.125. The "=" holds the mark's 0 until
        // the key at 0.5 s.
        Assert.Equal((30 - 75, 0.25f, 0.125f, false), (title.Transform.LocalPosition.X, title.Transform.LocalScale.X, title.Color.A, mark.ActiveSelf));
        // A position set from outside during the clip becomes the new base: at 0.75 s the offset
        // of -25 applies to 10, not to 30.
        title.Transform.LocalPosition = new Vector3(10, 0, 0);
        Step(0.5f);
        Assert.Equal((10 - 25, true, true), (title.Transform.LocalPosition.X, mark.ActiveSelf, player.IsPlaying));
        Step(0.5f);
        Assert.Equal((10, 1, 0.5f, false), (title.Transform.LocalPosition.X, player.Length, title.Color.A, player.IsPlaying));
    }

    [Fact]
    public void Errors_in_animation_files_are_logged_with_their_line_and_the_rest_loads()
    {
        m_files["wrong.skeleton"] = """
            <Skeleton from="figure">
              <Bone name="tail" pos="5"/><Bone name="hand" size="3"/>
              <Skin name="red" fur="zz"/>
              <Clip name="idle"><Move name="tail" rot="0:0 0:5"/></Clip>
            </Skeleton>
            """u8.ToArray();
        m_files["broken.skeleton"] = "<Skeleton>\n<Bone"u8.ToArray();
        var skeleton = Assets.Load<Skeleton>("wrong")!;
        // Bones of "figure" come first. "hand" is there already and isn't added twice, while
        // "tail" goes to the end.
        Assert.Equal(["body", "arm", "hand", "tail"], skeleton.BoneNames);
        // Exactly three lines may be logged. The last one comes from a curve with two keys at the
        // same time, 0.
        Assert.Collection(m_log,
            l => Assert.Equal("wrong.skeleton(2): Bone has no size", l),
            l => Assert.StartsWith("wrong.skeleton(3): there is no bone fur", l),
            l => Assert.StartsWith("wrong.skeleton(4): there is no Curve", l));
        m_figure.Skeleton = Assets.Load<Skeleton>("broken");
        // A file that can't be parsed still leaves the figure with a texture, the one for missing
        // sprites.
        Assert.Same(Sprites.Missing.Texture, m_figure.MainTexture);
        Assert.StartsWith("broken.skeleton(2): ", m_log[3]);
    }

    /// <summary>
    /// Through plain keys the curve is a cubic with slope 0 at both ends and, at a middle key, the
    /// slope between its neighbours. For "0:0 1:10 2:20" at 0.25 that is 10 × 0.15625 - 10 ×
    /// 0.046875 = 1.09375. A "/" makes the stretch after the key straight, "=" holds the value
    /// until the next key, and a third number sets the slope: 10 × 0.125 = 1.25. A lone number is
    /// constant.
    /// </summary>
    [Theory]
    [InlineData("0:0 1:10", 0.5f, 5)]
    [InlineData("0:0 1:10 2:0", 1, 10)]
    [InlineData("0:0 1:10 2:20", 0.25f, 1.09375f)]
    [InlineData("0:0/ 1:10 2:0", 0.25f, 2.5f)]
    [InlineData("0:3= 1:10", 0.99f, 3)]
    [InlineData("0:0:10 1:0:0", 0.5f, 1.25f)]
    [InlineData("7", 100, 7)]
    public void Curves_are_smooth_through_their_keys(string text, float time, float value) =>
        Assert.Equal(value, Curve.Parse(text)!.At(time), 0.0001f);

    private static Vector2 Turned(float degrees) => new(MathF.Cos(Angles.ToRadians(degrees)), MathF.Sin(Angles.ToRadians(degrees)));

    /// <summary>
    /// A null, as for an unknown bone, fails like a wrong position.
    /// </summary>
    private static void AssertNear(Vector2 expected, Vector2? actual) =>
        Assert.True(actual is { } a && Vector2.Distance(expected, a) < 0.001f, $"{actual} instead of {expected}");

    private static void Step(float seconds) => EngineLoop.Step(seconds);

    /// <summary>Returns each part's lower left corner, colour and texture coordinate.</summary>
    private (Vector3 Corner, Color32 Color, float V)[] Draw()
    {
        var mesh = new MeshBuilder();
        m_figure.BuildMesh(mesh);
        return [.. mesh.Vertices.ToArray().Chunk(4).Select(q => (q[0].Position, q[0].Color, q[0].Uv.Y))];
    }

    private Animator AddAnimator()
    {
        var animator = m_figure.SceneObject.Add<Animator>();
        animator.Controller = Assets.Load<AnimatorController>("states");
        return animator;
    }

    private void OnLog(LogLevel level, string line) => m_log.Add(line);

    /// <summary>
    /// Sits on the figure's object and records the clip's events in the order they arrive.
    /// </summary>
    private sealed class Listener : Component, IAnimEventHandler
    {
        public List<int> Heard { get; } = [];

        public void OnAnimEventHandle(int eventId) => Heard.Add(eventId);
    }
}
