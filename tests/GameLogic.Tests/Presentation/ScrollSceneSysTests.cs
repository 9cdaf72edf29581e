/*
 * Checks that the looping background of a battle map leaves no gap at the screen's edges, however
 * the camera moves. The constructor sets up the battle camera, loads the map's scene and creates
 * the ScrollSceneSys. The test then moves the camera root, calls FixedUpdate and compares the
 * places of the three copies of each layer with the visible range.
 */
using System.Numerics;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Presentation;

public sealed class ScrollSceneSysTests : FrameTest
{
    private const string c_drift = "Map/Bamboo/Drift";
    private readonly ScrollSceneSys _scene = new();
    private readonly SceneObject _camera;

    public ScrollSceneSysTests()
    {
        BattleSys.Instance.OnInit();
        _camera = new SceneObject("CameraRoot");
        new SceneObject("Camera", _camera.Transform).Add<Camera>();
        BattleSys.Instance.CameraMgr.Init(_camera);
        BattleSys.Instance.CameraMgr.OnEnterBattle();
        // The asset is requested before Create needs it.
        DResources.PreloadResourceAsset(c_drift);
        Frame(0.1f);
        _scene.Create(new MapConfig { MapLoopScenePath = [c_drift], MapLoopBaseProp = 3, MapLoopLayerAddVal = 1.5f });
        for (var i = 0; i < 20; i++)
            Frame(0.1f); // The pictures are loaded one after the other.
    }

    [Theory]
    [InlineData(0.3f, 400)]
    [InlineData(-0.3f, 400)]
    [InlineData(70, 1)] // A jump.
    [InlineData(-70, 1)]
    public void Every_scrolling_layer_always_covers_the_screen(float step, int steps)
    {
        var copies = Enumerable.Range(0, 3).Select(i => BattleSys.Instance.TransBattleRoot.Find("ScrollSceneRoot")!.Children[i]).ToArray();
        // The distance between neighbouring copies is a picture's width. It is measured before the
        // first step, while the copies still stand in their initial order.
        var width = copies[2].Position.X - copies[1].Position.X;
        var halfScreen = BattleSys.Instance.CameraMgr.m_cam!.OrthographicSize * BattleSys.Instance.CameraMgr.m_cam.Aspect;
        for (var i = 0; i < steps; i++)
        {
            _camera.Transform.Position += new Vector3(step, 0, 0);
            _scene.FixedUpdate();
            foreach (var layer in new[] { "layer_1", "layer_2" })
            {
                // Sorted, because copies may change places while scrolling: the first is then the
                // leftmost and the last the rightmost.
                var places = copies.Select(copy => copy.Find(layer)!.Position.X).Order().ToArray();
                // Positions are centres, so half a width leads to the picture's edge.
                Assert.True(places[0] - (width / 2) <= _camera.Transform.Position.X - halfScreen);
                Assert.True(places[2] + (width / 2) >= _camera.Transform.Position.X + halfScreen);
            }
        }

        // The third layer is held to another rule: the mean of its copies stays at the camera.
        Assert.Equal(_camera.Transform.Position.X, copies.Average(copy => copy.Find("layer_3")!.Position.X), 0.01f);
    }
}
