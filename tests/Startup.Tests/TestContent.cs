/*
 * Packs one small game folder twice with different notes and writes the update between the two
 * packs into a server folder. The constructor does all of it in a fixed order: key variable, both
 * packs, then the comparison of their bundle folders. Pack gathers real files from beside the test
 * program and a few generated ones, hands them to Steps.Pack and deletes them again. Everything
 * lies under one temporary folder, which Dispose removes.
 */
using BattleCore;
using ContentBuilder;
using Engine;

namespace Startup.Tests;

/// <summary>Builds two versions of a small game: the launcher's real files, and a few texts that partly differ.</summary>
public sealed class TestContent : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;

    public TestContent()
    {
        // Has to be set before the first pack. It belongs to the process, so it stays set after
        // Dispose.
        Environment.SetEnvironmentVariable("BUNDLE_KEY", "Twenty characters..!");
        Pack("old", new() { ["Note"] = "old", ["Changed"] = "old", ["Same"] = "same" });
        Pack("new", new() { ["Note"] = "new", ["Changed"] = "new", ["Same"] = "same", ["Added"] = "new" });
        // Needs both packs on disk. Between them Note and Changed differ, Same is equal and Added
        // exists in the new one only.
        ServerFiles.Write(BundlesOf(New), BundlesOf(Old), Server);
    }

    public string Old => Path.Combine(m_folder, "old");

    public string New => Path.Combine(m_folder, "new");

    /// <summary>Folder with the update from the old version to the new one.</summary>
    public string Server => Path.Combine(m_folder, "server");

    public static string BundlesOf(string program) => Path.Combine(program, "ab_enc/ab");

    public static void Copy(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            // The relative path keeps subfolders, so from/a/b.txt becomes to/a/b.txt.
            var copy = new FileInfo(Path.Combine(to, Path.GetRelativePath(from, file)));
            copy.Directory!.Create();
            File.Copy(file, copy.FullName, overwrite: true);
        }
    }

    public void Dispose() => Directory.Delete(m_folder, true);

    private void Pack(string version, Dictionary<string, string> notes)
    {
        var content = Path.Combine(m_folder, "content");
        foreach (var folder in new[] { "Config", "Scenes", "StreamingAssets", "UI" })
            Copy(Path.Combine(AppContext.BaseDirectory, "content", folder), Path.Combine(content, folder));

        Write("Config/FixLibData/Fix64LutData.bytes", Fix64LutWriter.Write());
        Write("Scenes/SceneMain.xml", "<Object/>"u8.ToArray());
        var picture = new Texture(4, 4);
        Write("Art/Cards.png", PictureCodec.EncodePng(picture.Width, picture.Height, picture.Pixels));
        Write("Art/Cards.atlas", System.Text.Encoding.UTF8.GetBytes(Atlas.Write([Sprites.WholeOf("card_back", picture)])));
        Write("UI/Card.xml", "<Image sprite=\"card_back\"><ProgressBar name=\"Bar\"/></Image>"u8.ToArray());
        Write("Shaders/Game/Glow.shader", "void main() {}"u8.ToArray());
        Write("Config/AbConfig/need_persist_assetbundle.txt", "Assets/Resources/UI/Styles.xml"u8.ToArray());
        Write("Config/AbEditorConfig/IgnorAsset.txt", "Config/AbEditorConfig/\nStreamingAssets/"u8.ToArray());
        Write("Config/AbEditorConfig/BuiltIn.txt", "Scenes/SceneRelease\nScenes/Scene_obbdownload\nConfig/ResBin/StartupTextConfig"u8.ToArray());
        Write("Config/AbEditorConfig/EncipherDir.txt", "Notes/Changed"u8.ToArray());
        foreach (var (name, text) in notes)
            Write($"Notes/{name}.txt", System.Text.Encoding.UTF8.GetBytes(text));

        Assert.True(Steps.Pack(content, Path.Combine(m_folder, version)));
        // Both versions are assembled at the same path, so files left here would slip into the
        // next pack.
        Directory.Delete(content, true);

        void Write(string path, byte[] bytes) => SafeFile.Write(Path.Combine(content, path), bytes);
    }
}
