/*
 * Checks the widgets that show a model inside a window, from a plain spine actor to a player with
 * weapon, a monster and a worn prize. The constructor opens a LogUI window, and CreateWidget hangs
 * the widget on a new node below it. Models arrive some frames after their request, so a test
 * first asks for a model, then lets Until run frames until it is there, and only then looks at the
 * result.
 */
using Engine;
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

public class UIModelWidgetTests : WindowTest
{
    private readonly LogUI m_window;

    public UIModelWidgetTests() => m_window = Mgr.ShowWindow<LogUI>()!;

    [Fact]
    public void Only_the_last_requested_model_is_shown_over_its_window()
    {
        // All three requests are made before the first frame runs, so the later ones overtake the
        // earlier. Only one model may stand below the widget, and only one callback may have run.
        var widget = CreateWidget<UIActorSpineWidget>();
        var created = 0;
        widget.UpdateDisPlayInfoAsync(1, () => created++);
        widget.UpdateDisPlayInfoAsync(2, () => created++);
        widget.UpdateDisPlayInfoAsync(999, () => created++);
        Until(() => created > 0);
        Assert.Equal("lady", Assert.Single(widget.gameObject.GetAllInChildren<SkeletonRenderer>()).Skeleton!.Name);
        Assert.Equal(1, created);

        // The model must follow its window when that is raised. If the window goes from 100 to
        // 150, the model's sorting group has to be at 151.
        m_window.SortingOrder += 50;
        Assert.Equal(m_window.SortingOrder + 1, widget.gameObject.Get<SortingGroup>()!.SortingOrder);
    }

    [Fact]
    public void A_players_model_holds_his_weapon()
    {
        var widget = CreateWidget<UIActorWidget>();
        widget.UpdatePlayerModel(RoleBodyType.ROLE_BODY_FEMALE, 0, 10003, 0, 0, 0, null);
        // The same display is read again after the change to a monster, so the widget has to keep
        // it and swap only the models in it.
        var display = widget.UIActor.Display;
        Until(() => display.GetModelGo(ModelType.WeaponModelType) is { ActiveInHierarchy: true });

        var body = display.GetModelGo(ModelType.MainModelType)!;
        Assert.Equal("heroine", body.Get<SkeletonRenderer>()!.Skeleton!.Name);
        Assert.True(body.Transform.LocalRotation.IsIdentity);
        Assert.True(display.GetModelGo(ModelType.WeaponModelType)!.Transform.IsChildOf(body.Transform));
        Assert.Same(widget, Mgr.ActorCameraMgr.m_currWidget);

        widget.UpdateMonsterModel(101, false);
        // Being active isn't enough here, because the heroine's body may still stand there while
        // the wolf loads. The skeleton's name tells them apart.
        Until(() => display.GetModelGo(ModelType.MainModelType) is { ActiveInHierarchy: true } wolf && wolf.Get<SkeletonRenderer>()!.Skeleton!.Name == "wolf");
        Assert.Null(display.GetModelGo(ModelType.WeaponModelType));
    }

    [Theory]
    [InlineData(20804, ModelType.WingModelType)]
    [InlineData(22304, ModelType.MainModelType)]
    [InlineData(20511, ModelType.WeaponModelType)]
    public void Fashion_prizes_of_the_river_are_shown_as_models(uint look, ModelType part)
    {
        // No player is logged in here, so the test itself provides the body that wears the prize.
        DataCenterSys.Instance.m_curPlayerData = new() { BodyType = RoleBodyType.ROLE_BODY_FEMALE };
        var widget = CreateWidget<UIActorWidget>();
        widget.ShowPrize(new(1, true, 1, new(), QuShuiLiuShangShowType.Fashion, look, 1));
        Until(() => widget.UIActor.Display.GetModelGo(part) is { ActiveInHierarchy: true });
        var body = widget.UIActor.Display.GetModelGo(ModelType.MainModelType)!.Get<SkeletonRenderer>()!.Skeleton!.Name;
        // Only a look for the main part may replace the body. With a wing or a weapon both sides
        // are false, as the body is still "heroine"; with 22304 both must be true.
        Assert.Equal(part == ModelType.MainModelType, body != "heroine");
    }

    /// <summary>Otherwise a horse covers its rider's legs.</summary>
    [Fact]
    public void The_parts_of_a_model_keep_their_order_when_its_page_is_shown_again()
    {
        const int order = 3;
        var model = new SceneObject("figure", m_window.transform, true);
        model.Add<SortingGroup>();
        model.Add<UIEffectSortingLayer>();
        var part = new SceneObject("leg", model.Transform, true).Add<SkeletonRenderer>();
        part.SortingOrder = order;
        // Hiding and showing the model stands for leaving its page and coming back. The part must
        // come out of it with its own order, 3, and not with that of the whole model.
        model.SetActive(false);
        model.SetActive(true);
        Assert.Equal(order, part.SortingOrder);
    }

    private T CreateWidget<T>() where T : UIModelWidget, new()
    {
        // The child is added before the widget is created on the node, so it is there from the
        // widget's first step.
        var node = new SceneObject("figure", m_window.transform, true);
        _ = new SceneObject("UIModelRoot", node.Transform, true);
        return m_window.CreateWidget<T>(node)!;
    }

    /// <summary>
    /// Runs a frame before each check, since loading only gets on with frames. The test fails if
    /// the condition doesn't hold within the default timeout.
    /// </summary>
    private static void Until(Func<bool> isDone) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            Frame();
            return isDone();
        },
        Timeouts.Default));
}
