/*
 * Tests the launcher from start to running game: installing, updating, refusals, damage and
 * interruptions. A test passes StartGame the reply of the update service, runs frames until a
 * dialog, status text or the game appears, and then reads the notes, whose text tells which
 * version is installed. Installed files survive a further StartGame within a test, so a second
 * start shows what the first one really left on disk. Server.Change alters or withholds downloads,
 * and Server.Asked lists the requests.
 */
using System.Text;
using Engine;
using PracticeServer;
using Q9Game;
using ZorGame;

namespace Startup.Tests;

public class StartTests(TestContent content) : LauncherTest(content)
{
    /// <summary>
    /// Part of the service's reply that announces new files to download.
    /// </summary>
    private const string c_update = "\"update\":1";

    [Fact]
    public void The_first_start_installs_the_packaged_files_and_runs_the_game()
    {
        StartGame();
        RunUntil(() => IsInGame);

        Assert.Equal(("old", "old", "same"), (ReadNote("Note"), ReadNote("Changed"), ReadNote("Same")));
        Assert.Contains(Lines, l => l.Contains($"version check:{LocalPracticeServer.Running!.Game.WebAddress}/version?"));
        // Further frames prove that the game keeps running after its start.
        var frames = GameTime.frameCount;
        RunUntil(() => GameTime.frameCount > frames + 2);
    }

    /// <summary>
    /// The address in the reply decides the dialog: prog_url leads to ConfirmUI, prog_help to
    /// ConfirmUIIos with its help button.
    /// </summary>
    [Theory]
    [InlineData("\"update\":2,\"err\":\"Get the new one\",\"prog_url\":\"https://new.example/\"", "ConfirmUI", "ButtonConfirm", "https://new.example/")]
    [InlineData("\"update\":2,\"err\":\"Get the new one\",\"prog_help\":\"https://help.example/\"", "ConfirmUIIos", "ButtonHelp", "https://help.example/")]
    public void An_outdated_program_opens_the_download_page(string answer, string dialog, string button, string page)
    {
        var (launch, opened) = (App.Launch, "");
        // Captures the address instead of opening a browser; the old delegate is put back after
        // the click.
        App.Launch = program => opened = program.FileName;
        StartGame(answer);
        RunUntil(() => Dialog(dialog) is not null);
        Assert.Equal("Get the new one", Dialog(dialog)!.Transform.Find("ContentText")!.Get<Label>()!.Text);
        Dialog(dialog)!.Transform.Find("GoButton/" + button)!.Get<Button>()!.Clicked.Raise();
        App.Launch = launch;
        Assert.Equal(page, opened);
    }

    /// <summary>
    /// A reply with its own text shows that text, while the unexpected code 9 is named in the
    /// message.
    /// </summary>
    [Theory]
    [InlineData("\"update\":3,\"err\":\"We are closed\"", "We are closed")]
    [InlineData("\"update\":9", "service: 9")]
    public void A_refused_start_keeps_its_message(string answer, string told)
    {
        StartGame(answer);
        RunUntil(() => Shown.LastOrDefault()?.Contains(told) == true);
        Assert.False(IsInGame);
    }

    [Fact]
    public void A_message_after_a_failed_download_isnt_replaced_by_progress()
    {
        // Null withholds the file, so the download fails and the launcher asks whether to retry.
        Server.Change = static (path, bytes) => path.Contains("changed") ? null : bytes;
        StartGame(c_update);
        RunUntil(() => Question is not null);
        // Set before the confirmation, since retrying asks the service again and must now be
        // refused.
        Server.Answer = "\"update\":3,\"err\":\"We are closed\"";
        Question!.ConfirmOnClick();
        RunUntil(() => Shown.LastOrDefault() == "We are closed");
        // Three simulated seconds give leftover progress display the chance to overwrite the
        // message. These steps don't fill Shown, so RunFrame reads the label afterwards.
        for (var second = 0; second < 3; second++)
            EngineLoop.Step(1);

        RunFrame();
        Assert.Equal("We are closed", Shown.Last());
    }

    [Fact]
    public void On_a_metered_connection_a_download_needs_confirmation()
    {
        var network = App.NetworkSource;
        App.NetworkSource = static () => NetworkKind.Carrier;
        StartGame(c_update);
        RunUntil(() => Question is not null);
        App.NetworkSource = network;
        // The size has three decimals and stays below one megabyte, as in "New files: 3 (0.002M)".
        Assert.Matches(@"^New files: \d+ \(0\.\d{3}M\)", Question!.Transform.Find("ContentText")!.Get<Label>()!.Text);
        Question!.ConfirmOnClick();
        RunUntil(() => IsInGame);
        Assert.Equal("new", ReadNote("Note"));
    }

    /// <summary>The login screen returns to the launcher, which asks the player to restart the game.</summary>
    [Fact]
    public void The_trial_version_can_be_joined_and_left()
    {
        var oldVersion = File.ReadAllBytes(Path.Combine(TestContent.BundlesOf(Content.Old), "root.bytes"));
        SafeFile.Write(Path.Combine(LocalPracticeServer.Folder, "update", "root.bytes"), oldVersion);
        // The order matters: the second round leaves the trial version that the first one
        // installed.
        foreach (var (page, isTrial) in new[] { (TrialVersion.Page, true), (TrialVersion.Back, false) })
        {
            StartGame();
            RunUntil(() => IsInGame);
            // Built while the game runs, because it depends on the version installed at that
            // moment.
            var address = $"{LocalPracticeServer.Address}{page}/{TrialVersion.ResourceVersionOf(BaseConfigInfo.Version)}";
            (XGameStartParamData.fromGrayUpdate, XGameStartParamData.grayVerInfo) =
                (true, new AssetVerInfo { m_updateType = AssetUpdateType.UPDATE_ASSET, m_assetUrl = address });
            Scene.Load("SceneRelease");
            RunUntil(() => Question is not null);
            Assert.Contains("start", Question!.Transform.Find("ContentText")!.Get<Label>()!.Text);

            // Restarts the program.
            (XGameStartParamData.fromGrayUpdate, XGameStartParamData.grayVerInfo) = (false, null);
            StartGame();
            RunUntil(() => IsInGame);
            Assert.Equal(isTrial, BaseConfigInfo.Version.EndsWith('t'));
        }
    }

    [Theory]
    [InlineData("already running")]
    [InlineData("no good copy")]
    [InlineData("isn't allowed to write")]
    public void A_damaged_save_is_reported_before_the_game_starts(string told)
    {
        var save = Path.Combine(LocalPracticeServer.Folder, "save.json");
        // Holds the save open like another running program until the test ends. In the other cases
        // it is null, which using accepts.
        using var other = told == "already running" ? new PracticeServer.SaveFile(save) : null;
        if (told == "no good copy")
            SafeFile.Write(save, "{ half"u8);

        // A folder in the place of the lock file makes opening it fail with a denied access.
        if (told == "isn't allowed to write")
            Directory.CreateDirectory(save + ".lock");

        StartGame();
        // Also stops once the game runs, so a missing report fails at once instead of after the
        // timeout.
        RunUntil(() => Question is not null || IsInGame);

        Assert.Contains(told, Question!.Transform.Find("ContentText")!.Get<Label>()!.Text);
    }

    [Fact]
    public void Starting_over_after_a_lost_save_is_confirmed_only_once()
    {
        SafeFile.Write(Path.Combine(LocalPracticeServer.Folder, "save.json"), "{ half"u8);
        Server.Change = static (path, bytes) => path.Contains("changed") ? null : bytes;
        StartGame(c_update);
        // The lost save is asked about first, then the failed download. No one confirms after
        // that, so a repeated question about the save would keep the game from starting and fail
        // the test.
        foreach (var told in new[] { "no good copy", "update" })
        {
            RunUntil(() => Question?.Transform.Find("ContentText")!.Get<Label>()!.Text.Contains(told) == true);
            // The download must work before the retry is confirmed, or it would fail again.
            if (told == "update")
                Server.Change = static (_, bytes) => bytes;

            Question!.ConfirmOnClick();
        }

        RunUntil(() => IsInGame);
    }

    [Fact]
    public void A_template_is_loaded_with_its_sprites_controls_and_styles()
    {
        StartGame();
        RunUntil(() => IsInGame);

        var card = DResources.AllocGameObject("UI/Card")!;

        Assert.Equal("card_back", card.Get<Image>()!.Sprite!.Name);
        Assert.NotNull(card.Transform.Find("Bar/Fill"));
        // Loading by name must return the very sprite that the template uses, not an equal copy.
        Assert.Same(card.Get<Image>()!.Sprite, DResources.LoadResourceAsset<Sprite>("card_back"));
        Assert.Equal("Game/Glow", DResources.FindShader("Game/Glow")?.Name);
        Sprite? later = null;
        DResources.LoadResourceAssetAsync<Sprite>("card_back", sprite => later = sprite);
        // The callback may come in a later frame, so frames run until it has.
        RunUntil(() => later is not null);
    }

    [Fact]
    public void An_update_downloads_only_changed_files_and_persists()
    {
        StartGame(c_update);
        RunUntil(() => IsInGame);
        Assert.Equal(("new", "new", "same", "new"), (ReadNote("Note"), ReadNote("Changed"), ReadNote("Same"), ReadNote("Added")));
        // The file is equal in both versions, so it must not be requested.
        Assert.DoesNotContain(Server.Asked, a => a.Contains("same"));

        // Without an update on offer, the new text can only come from the files saved by the first
        // start.
        StartGame("\"update\":0");
        RunUntil(() => IsInGame);
        Assert.Equal("new", ReadNote("Note"));

        Server.Asked.Clear();
        StartGame(c_update);
        RunUntil(() => IsInGame);
        // With everything current, the launcher asks for the version and the index but for no
        // further file.
        Assert.Equal(["version", "root.bytes"], Server.Asked);
    }

    /// <summary>
    /// Nothing else would replace the file: the game prefers it to the packaged one, and an update downloads only files that differ between the versions.
    /// </summary>
    [Fact]
    public void A_damaged_installed_file_is_repaired_at_the_next_start()
    {
        StartGame(c_update);
        RunUntil(() => IsInGame);
        // The name comes from the old content, and the installed file of that name is then
        // overwritten.
        var list = Path.GetFileName(Assert.Single(Directory.GetFiles(TestContent.BundlesOf(Content.Old), "*need_persist*")));
        File.WriteAllText(AssetBundleUtil.m_externAssetBundleDir + list, "damaged");
        StartGame(c_update);
        // This start only finds the damage and asks for a restart; the next one repairs it.
        RunUntil(() => Shown.LastOrDefault()?.Contains("restart the game") == true);

        StartGame(c_update);
        RunUntil(() => IsInGame);
        Assert.Equal("new", ReadNote("Note"));
    }

    [Fact]
    public void A_second_instance_waits_for_the_update_and_uses_it()
    {
        StartGame("\"update\":0");
        RunUntil(() => IsInGame);
        var turn = Path.TrimEndingDirectorySeparator(AssetBundleUtil.m_externAssetBundleDir) + ".lock";
        // Takes the launcher's lock as another instance would. FileMode.Open needs the file to
        // exist, which is why the game has run once before.
        using (new FileStream(turn, FileMode.Open, FileAccess.Read, FileShare.None))
        {
            // Stands for a download that the other instance hasn't finished; the waiting one must
            // not clear it away.
            SafeFile.Write(AssetVersionMgr.downTempDir + "half", "of the other's"u8);
            StartGame(c_update);
            RunUntil(() => Shown.Exists(static text => text.StartsWith("Comparing files")));
            // A hundred more frames would reveal a launcher that goes on despite the lock.
            for (var i = 0; i < 100; i++)
                EngineLoop.Step(0.001f);

            Assert.Equal((false, true), (IsInGame, File.Exists(AssetVersionMgr.downTempDir + "half")));
            Assert.DoesNotContain("root.bytes", Server.Asked);
        }

        // The lock is released now, and the same start must continue by itself.
        RunUntil(() => IsInGame);
        Assert.Equal("new", ReadNote("Note"));
    }

    /// <summary>Interrupts the update after each text on the status line.</summary>
    [Fact]
    public void An_interrupted_update_leaves_a_complete_old_or_new_version()
    {
        var seen = new HashSet<string?>();
        for (var moment = 1; ; moment++)
        {
            StartGame(c_update);
            // Stops once more texts than moment were shown: round 1 at the second text, round 2 at
            // the third. The loop ends when the game starts before that.
            RunUntil(() => IsInGame || Shown.Count > moment);
            var isDone = IsInGame;

            StartGame("\"update\":0");
            RunUntil(() => IsInGame);
            // The three notes must agree. "Added" is missing from the old version, so null counts
            // as old; "new", "old" and null would give two values and fail.
            Assert.Single(new[] { ReadNote("Note"), ReadNote("Changed"), ReadNote("Added") ?? "old" }.Distinct());
            seen.Add(ReadNote("Note"));

            // Whatever the interruption left behind, a further update must still complete.
            StartGame(c_update);
            RunUntil(() => IsInGame);
            Assert.Equal("new", ReadNote("Changed"));
            if (isDone)
                break;

            // Otherwise the next round would find the new version installed and have nothing to
            // interrupt.
            Uninstall();
        }

        // Both outcomes must occur, which proves that interruptions fell before and after the
        // switch to the new version.
        Assert.Equal(["new", "old"], seen.Order());
    }

    /// <summary>
    /// Pairs a kind of damage with a part of the path of the file that suffers it.
    /// </summary>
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
    public void A_damaged_update_is_discarded_and_can_be_retried(string damage, string file)
    {
        // Other files pass unchanged. The wrong checksum is an intact archive with different
        // content, so unpacking alone wouldn't reveal it. The missing index and the missing file
        // both end in the default case, null.
        Server.Change = (path, bytes) => !path.Contains(file) ? bytes : damage switch
        {
            "a wrong checksum" => SevenZip.Pack(Path.GetFileName(path), [1, 2, 3]),
            "a path that leads out" => Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(bytes).Replace("assets_resources_notes_added", "../../added")),
            "an archive that is cut short" => bytes[..(bytes.Length / 2)],
            _ => null,
        };
        StartGame(c_update);
        RunUntil(() => Question is not null);
        // A start without an update shows that the failed one has left the old version whole.
        StartGame("\"update\":0");
        RunUntil(() => IsInGame);
        Assert.Equal(("old", "old", null), (ReadNote("Note"), ReadNote("Changed"), ReadNote("Added")));

        StartGame(c_update);
        RunUntil(() => Question is not null);
        // The server is repaired while the question is open, so confirming must fetch good files
        // in place of the bad ones.
        Server.Change = static (_, bytes) => bytes;
        Question!.ConfirmOnClick();
        RunUntil(() => IsInGame);
        Assert.Equal(("new", "new", "new"), (ReadNote("Note"), ReadNote("Changed"), ReadNote("Added")));
    }
}
