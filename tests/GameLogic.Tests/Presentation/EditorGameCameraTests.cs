/*
 * Checks that the editor's camera looks down on the actor it follows, keeps him in the middle of
 * the view and zooms within limits. Its configuration is a file in memory, which is registered
 * only while InitCamera runs.
 */
using System.Numerics;
using System.Text;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public class EditorGameCameraTests : FrameTest
{
    [Fact]
    public void The_editors_camera_follows_the_actor_and_can_be_rotated_and_zoomed()
    {
        var files = new MemorySource { ["Camera/Test.xml"] = Encoding.UTF8.GetBytes("""<Camera/>""") };
        DResources.RegistImp(new ResourcesImp());
        Assets.Library.AddSource(files);
        var camera = new EditorGameCamera();
        camera.InitCamera("Camera/Test");
        Assets.Library.RemoveSource(files);
        var actor = new SceneObject("actor").Transform;
        actor.Position = new(1, 2, 3);
        camera.SetFollowActor(actor);

        camera.FollowCtrl.ProcessDrag(new(225, 50));
        // The zooms act on the same camera one after another. Both 3 and 99 end at a distance of
        // 10, while -25 leads to 30.
        Assert.Equal([10, 30, 10], new[] { 3, -25, 99 }.Select(DistanceAfter));
        var seen = camera.OwnCamera!.WorldToViewport(actor.Position);
        Assert.Equal((0.5f, 0.5f), (MathF.Round(seen.X, 3), MathF.Round(seen.Y, 3)));
        Assert.Equal(new Vector3(1, 0, 0), Round(camera.CameraTrans!.Up));

        float DistanceAfter(int zoom)
        {
            camera.FollowCtrl.ProcessZoom(zoom);
            // The distance is measured only after ten frames, each followed by the camera's own
            // LateUpdate.
            for (var i = 0; i < 10; i++)
            {
                Frame();
                camera.LateUpdate();
            }

            // Measured from a point 1.5 above the actor: he stands at height 2, so a distance of
            // 10 puts the camera at 13.5.
            return camera.CameraTrans!.Position.Y - actor.Position.Y - 1.5f;
        }
    }

    /// <summary>
    /// Adding 0 turns a negative zero, which rounding can produce, into a plain one.
    /// </summary>
    private static Vector3 Round(Vector3 v) => new(MathF.Round(v.X, 3) + 0f, MathF.Round(v.Y, 3) + 0f, MathF.Round(v.Z, 3) + 0f);
}
