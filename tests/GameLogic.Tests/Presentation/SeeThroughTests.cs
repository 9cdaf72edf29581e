/*
 * Checks how cards with SeeThrough fade when a KeptInSight object is behind them, and when they
 * become opaque again. A camera looks straight down from a height of 10 at the origin, where the
 * mark is created, so that the card on the canvas lies over it. Switching the mark and the card on
 * and off then drives the changes of alpha.
 */
using Engine;
using GameLogic.Tests.UI;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class SeeThroughTests : WindowTest
{
    [Fact]
    public void A_card_stays_translucent_for_a_while_once_nothing_is_behind_it()
    {
        var battle = new SceneObject("CameraRoot");
        var camera = new SceneObject("Camera", battle.Transform).Add<Camera>();
        camera.Transform.Position = new(0, 10, 0);
        camera.Transform.LocalEuler = new(90, 0, 0);
        BattleSys.Instance.CameraMgr.Init(battle);

        var card = new SceneObject("card", UISys.Mgr.CanvasTrans, isRect: true).Add<Image>().SceneObject;
        var ground = card.Add<SeeThrough>();
        // The star is a child with a SeeThrough of its own, and has to fade together with its
        // card.
        var star = new SceneObject("star", card.Transform, isRect: true).Add<Image>().SceneObject.Add<SeeThrough>();
        Wait(1);
        Assert.Equal((1, 1), (ground.Alpha, star.Alpha));

        var mark = new SceneObject("mark").Add<KeptInSight>().SceneObject;
        Wait(0.5f);
        Assert.Equal((ground.ClearAlpha, ground.ClearAlpha), (ground.Alpha, star.Alpha));

        mark.SetActive(false);
        Wait(1);
        // One second after the mark has gone the card is still translucent; after two more it is
        // opaque.
        Assert.Equal(ground.ClearAlpha, ground.Alpha);
        Wait(2);
        Assert.Equal((1, 1), (ground.Alpha, star.Alpha));

        // One that opens over somebody is translucent at once.
        card.SetActive(false);
        mark.SetActive(true);
        // The mark is already in sight while the card is inactive, so a single frame after its
        // activation must do.
        Wait(0.5f);
        card.SetActive(true);
        Frame();
        Assert.Equal(ground.ClearAlpha, ground.Alpha);
    }

    private static void Wait(float seconds)
    {
        // Counts a frame as 0.1 s, so Wait(0.5f) runs five.
        for (var passed = 0f; passed < seconds; passed += 0.1f)
            Frame();
    }
}
