/*
 * Drives the launcher's wait for an expansion file against a scripted phone. Answer sets what the
 * phone's methods return, the test runs frames, and the results are read from the title label and
 * from the list of recorded calls. The store factory is static, so it is set before the game
 * starts and cleared in the finally block.
 */
using Engine;
using Q9Game;

namespace Startup.Tests.Android;

public class ObbTests(TestContent content) : LauncherTest(content)
{
    private readonly FakeAndroid m_phone = new();

    [Fact]
    public void The_launcher_waits_for_the_expansion_file_and_restarts()
    {
        var file = Path.Combine(Path.GetDirectoryName(App.SaveFolder)!, "main.obb");
        // 1 of 5 bytes loaded is the 20% that the title must show below.
        Answer(
            ("GetMainObbFilePath", file), ("StartDownLoadObb", 2), ("GetState", 4),
            ("IsHaveProgress", true), ("mOverallTotal", 5L), ("mOverallProgress", 1L));
        ObbMgr.MakeStore = () => new AndroidObbImp(m_phone, m_phone.Create("Activity"));
        try
        {
            StartGame();
            var config = Path.Combine(App.StreamingPath, "Config.bytes");
            // The edit follows StartGame because StartGame writes Config.bytes anew, and precedes
            // the first frames, which run in RunUntil.
            File.WriteAllText(config, File.ReadAllText(config).Replace("\"obb_ver\":0", "\"obb_ver\":1,\"obb_size\":5"));
            RunUntil(() => Part("Title")?.Get<Label>()!.Text == "20%");
            Assert.Single(m_phone.Calls, "Instance.OnCreate(new Activity)");

            foreach (var (state, call) in new[] { (4, "PauseDownload()"), (9, "ContinueDownLoadObb(True)"), (77, "ContinueDownLoadObb(False)") })
            {
                Answer(("GetState", state));
                // A few frames let the screen take in the new state, which decides what the button
                // calls.
                for (var i = 0; i < 3; i++)
                    EngineLoop.Step(0.01f);

                Part("CtrlBtn")!.Get<Button>()!.Clicked.Raise();
                Assert.Contains("Instance." + call, m_phone.Calls);
            }

            // The text has five characters, matching the obb_size of 5 set above.
            File.WriteAllText(file, "whole");
            Answer(("GetState", 5));
            RunUntil(() => IsInGame);
        }
        finally
        {
            ObbMgr.MakeStore = null;
        }

        static Transform? Part(string name) => Scene.Find("Scene_obbdownload")?.Transform.Find(name);
    }

    private void Answer(params (string Method, object Answer)[] answers)
    {
        foreach (var (method, answer) in answers)
            m_phone.Answers[method] = answer;
    }
}
