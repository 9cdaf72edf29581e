using System.Text;
using Engine;
using PracticeServer;
using Q9Game;
using ZorGame;

namespace Startup.Tests;

public class StartTests(TestContent content) : LauncherTest(content)
{
    private const string c_update = "\"update\":1";

    [Fact]
    public void A_cold_start_installs_what_came_with_the_program_and_runs_the_game()
    {
        Start();
        RunUntil(() => IsInGame);

        Assert.Equal(("old", "old", "same"), (Note("Note"), Note("Changed"), Note("Same")));
        Assert.Contains(Lines, l => l.Contains($"version check:{LocalPracticeServer.Address}/version?"));
        var frames = GameTime.frameCount;
        RunUntil(() => GameTime.frameCount > frames + 2);
    }

    [Theory]
    [InlineData("\"update\":2,\"err\":\"Get the new one\",\"prog_url\":\"https://new.example/\"", "ConfirmUI", "ButtonConfirm", "https://new.example/")]
    [InlineData("\"update\":2,\"err\":\"Get the new one\",\"prog_help\":\"https://help.example/\"", "ConfirmUIIos", "ButtonHelp", "https://help.example/")]
    public void Who_needs_a_new_program_is_sent_to_where_it_is(string answer, string dialog, string button, string page)
    {
        var (launch, opened) = (App.Launch, "");
        App.Launch = program => opened = program.FileName;
        Start(answer);
        RunUntil(() => Dialog(dialog) is not null);
        Assert.Equal("Get the new one", Dialog(dialog)!.Transform.Find("ContentText")!.Get<Label>()!.Text);
        Dialog(dialog)!.Transform.Find("GoButton/" + button)!.Get<Button>()!.Clicked.Raise();
        App.Launch = launch;
        Assert.Equal(page, opened);
    }

    [Theory]
    [InlineData("\"update\":3,\"err\":\"We are closed\"", "We are closed")]
    [InlineData("\"update\":9", "something unknown: 9")]
    public void A_refusal_stays_on_the_screen(string answer, string told)
    {
        Start(answer);
        RunUntil(() => Shown.LastOrDefault()?.Contains(told) == true);
        Assert.False(IsInGame);
    }

    [Fact]
    public void What_is_told_after_a_failed_download_is_not_covered_by_its_figures()
    {
        Server.Change = static (path, bytes) => path.Contains("changed") ? null : bytes;
        Start(c_update);
        RunUntil(() => Question is not null);
        Server.Answer = "\"update\":3,\"err\":\"We are closed\"";
        Question!.ConfirmOnClick();
        RunUntil(() => Shown.LastOrDefault() == "We are closed");
        for (var second = 0; second < 3; second++) EngineLoop.Step(1);
        RunUntil(static () => true);
        Assert.Equal("We are closed", Shown.Last());
    }

    [Fact]
    public void Who_pays_for_every_byte_is_asked_before_a_download()
    {
        var network = App.NetworkSource;
        App.NetworkSource = static () => NetworkKind.Carrier;
        Start(c_update);
        RunUntil(() => Question is not null);
        App.NetworkSource = network;
        Assert.Matches(@"^\d+ files are new, 0\.\d{3}M together", Question!.Transform.Find("ContentText")!.Get<Label>()!.Text);
        Question!.ConfirmOnClick();
        RunUntil(() => IsInGame);
        Assert.Equal("new", Note("Note"));
    }

    /// <summary>The login screen sends the player back to the launcher, which asks him to start the game again.</summary>
    [Fact]
    public void A_player_takes_the_trial_version_and_leaves_it_again()
    {
        var oldVersion = File.ReadAllBytes(Path.Combine(TestContent.BundlesOf(Content.Old), "root.bytes"));
        SafeFile.Write(Path.Combine(LocalPracticeServer.Folder, "update", "root.bytes"), oldVersion);
        foreach (var (page, isTrial) in new[] { (TrialVersion.Page, true), (TrialVersion.Back, false) })
        {
            Start();
            RunUntil(() => IsInGame);
            var address = $"{LocalPracticeServer.Address}{page}/{TrialVersion.ResourceVersionOf(BaseConfigInfo.Version)}";
            (XGameStartParamData.fromGrayUpdate, XGameStartParamData.grayVerInfo) =
                (true, new AssetVerInfo { m_updateType = AssetUpdateType.UPDATE_ASSET, m_assetUrl = address });
            Scene.Load("SceneRelease");
            RunUntil(() => Question is not null);
            Assert.Contains("start", Question!.Transform.Find("ContentText")!.Get<Label>()!.Text);

            // The program starts anew.
            (XGameStartParamData.fromGrayUpdate, XGameStartParamData.grayVerInfo) = (false, null);
            Start();
            RunUntil(() => IsInGame);
            Assert.Equal(isTrial, BaseConfigInfo.Version.EndsWith('t'));
        }
    }

    [Theory]
    [InlineData("running already")]
    [InlineData("no good copy")]
    [InlineData("isn't allowed to write")]
    public void What_is_wrong_with_the_save_is_told_before_the_game_begins(string told)
    {
        var save = Path.Combine(LocalPracticeServer.Folder, "save.json");
        using var other = told == "running already" ? new PracticeServer.SaveFile(save) : null;
        if (told == "no good copy") SafeFile.Write(save, "{ half"u8);
        if (told == "isn't allowed to write") Directory.CreateDirectory(save + ".lock");
        Start();
        RunUntil(() => Question is not null || IsInGame);

        Assert.Contains(told, Question!.Transform.Find("ContentText")!.Get<Label>()!.Text);
    }

    [Fact]
    public void Who_begins_anew_after_a_lost_save_is_asked_only_once()
    {
        SafeFile.Write(Path.Combine(LocalPracticeServer.Folder, "save.json"), "{ half"u8);
        Server.Change = static (path, bytes) => path.Contains("changed") ? null : bytes;
        Start(c_update);
        foreach (var told in new[] { "no good copy", "update" })
        {
            RunUntil(() => Question?.Transform.Find("ContentText")!.Get<Label>()!.Text.Contains(told) == true);
            if (told == "update") Server.Change = static (_, bytes) => bytes;
            Question!.ConfirmOnClick();
        }

        RunUntil(() => IsInGame);
    }

    [Fact]
    public void A_template_comes_with_the_pictures_controls_and_styles_it_names()
    {
        Start();
        RunUntil(() => IsInGame);

        var card = DResources.AllocGameObject("UI/Card")!;

        Assert.Equal("card_back", card.Get<Image>()!.Sprite!.Name);
        Assert.NotNull(card.Transform.Find("Bar/Fill"));
        Assert.Same(card.Get<Image>()!.Sprite, DResources.LoadResourceAsset<Sprite>("card_back"));
        Assert.Equal("Game/Glow", DResources.FindShader("Game/Glow")?.Name);
        Sprite? later = null;
        DResources.LoadResourceAssetAsync<Sprite>("card_back", sprite => later = sprite);
        RunUntil(() => later is not null);
    }

    [Fact]
    public void An_update_fetches_only_what_changed_and_lasts()
    {
        Start(c_update);
        RunUntil(() => IsInGame);
        Assert.Equal(("new", "new", "same", "new"), (Note("Note"), Note("Changed"), Note("Same"), Note("Added")));
        Assert.DoesNotContain(Server.Asked, a => a.Contains("same"));

        Start("\"update\":0");
        RunUntil(() => IsInGame);
        Assert.Equal("new", Note("Note"));

        Server.Asked.Clear();
        Start(c_update);
        RunUntil(() => IsInGame);
        Assert.Equal(["version", "root.bytes"], Server.Asked);
    }

    /// <summary>An installed file hides the one that came with the program, and no update would bring it again.</summary>
    [Fact]
    public void After_a_damaged_file_has_kept_the_game_from_starting_the_next_start_mends_it()
    {
        Start(c_update);
        RunUntil(() => IsInGame);
        var list = Path.GetFileName(Assert.Single(Directory.GetFiles(TestContent.BundlesOf(Content.Old), "*need_persist*")));
        File.WriteAllText(AssetBundleUtil.m_externAssetBundleDir + list, "damaged");
        Start(c_update);
        RunUntil(() => Shown.LastOrDefault()?.Contains("start the game again") == true);

        Start(c_update);
        RunUntil(() => IsInGame);
        Assert.Equal("new", Note("Note"));
    }

    [Fact]
    public void While_another_game_of_the_program_updates_this_one_waits_and_takes_what_is_new()
    {
        Start("\"update\":0");
        RunUntil(() => IsInGame);
        var turn = Path.TrimEndingDirectorySeparator(AssetBundleUtil.m_externAssetBundleDir) + ".lock";
        using (new FileStream(turn, FileMode.Open, FileAccess.Read, FileShare.None))
        {
            SafeFile.Write(AssetVersionMgr.downTempDir + "half", "of the other's"u8);
            Start(c_update);
            RunUntil(() => Shown.Exists(static text => text.StartsWith("Comparing files")));
            for (var i = 0; i < 100; i++) EngineLoop.Step(0.001f);
            Assert.Equal((false, true), (IsInGame, File.Exists(AssetVersionMgr.downTempDir + "half")));
            Assert.DoesNotContain("root.bytes", Server.Asked);
        }

        RunUntil(() => IsInGame);
        Assert.Equal("new", Note("Note"));
    }

    /// <summary>Each word on the status line is a moment at which the power may fail.</summary>
    [Fact]
    public void An_update_that_is_cut_off_leaves_the_old_version_or_the_new_one()
    {
        var seen = new HashSet<string?>();
        for (var moment = 1; ; moment++)
        {
            Start(c_update);
            RunUntil(() => IsInGame || Shown.Count > moment);
            var isDone = IsInGame;

            Start("\"update\":0");
            RunUntil(() => IsInGame);
            Assert.Single(new[] { Note("Note"), Note("Changed"), Note("Added") ?? "old" }.Distinct());
            seen.Add(Note("Note"));

            Start(c_update);
            RunUntil(() => IsInGame);
            Assert.Equal("new", Note("Changed"));
            if (isDone) break;
            Uninstall();
        }

        Assert.Equal(["new", "old"], seen.Order());
    }

    public static TheoryData<string, string> Damages => new()
    {
        { "a wrong checksum", "note" },
        { "a path that leads out", "file_list.bytes" },
        { "a missing index", "file_list.bytes" },
        { "a missing file", "changed" },
        { "an archive that is cut short", "changed" },
    };

    [Theory]
    [MemberData(nameof(Damages))]
    public void A_damaged_update_changes_nothing_and_can_be_tried_again(string damage, string file)
    {
        Server.Change = (path, bytes) => !path.Contains(file) ? bytes : damage switch
        {
            "a wrong checksum" => SevenZip.Pack(Path.GetFileName(path), [1, 2, 3]),
            "a path that leads out" => Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(bytes).Replace("assets_resources_notes_added", "../../added")),
            "an archive that is cut short" => bytes[..(bytes.Length / 2)],
            _ => null,
        };
        Start(c_update);
        RunUntil(() => Question is not null);
        Start("\"update\":0");
        RunUntil(() => IsInGame);
        Assert.Equal(("old", "old", null), (Note("Note"), Note("Changed"), Note("Added")));

        Start(c_update);
        RunUntil(() => Question is not null);
        Server.Change = static (_, bytes) => bytes;
        Question!.ConfirmOnClick();
        RunUntil(() => IsInGame);
        Assert.Equal(("new", "new", "new"), (Note("Note"), Note("Changed"), Note("Added")));
    }
}
