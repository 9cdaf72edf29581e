using System.IO.Compression;
using ZorGame;

namespace ZorGameLib.Tests.Files;

/// <summary>Tests the file system of phones, with downloaded files and those in the installed package.</summary>
public sealed class VfsSystemTests : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName + "/";
    private readonly VfsSystem m_system = new();

    public VfsSystemTests()
    {
        using (var package = ZipFile.Open(m_folder + "game.apk", ZipArchiveMode.Create))
        {
            foreach (var name in new[] { "both.ab", "packed.ab", "empty.ab" })
            {
                using var entry = package.CreateEntry("assets/ab/" + name).Open();
                entry.Write(BundleFile.Write([KeyValuePair.Create(name, "packed"u8.ToArray())]));
            }
        }

        File.WriteAllText(m_folder + "both.ab", "downloaded");
        File.WriteAllText(m_folder + "empty.ab", "");
        m_system.AddVfsDriver(new VfsLocalFsDriver(m_folder));
        m_system.AddVfsDriver(new ZipVfsDriver(m_folder + "game.apk"));
        m_system.AddVfsDriver(new ZipVfsDriver(m_folder + "missing.apk"));
    }

    public void Dispose()
    {
        m_system.Destroy();
        Directory.Delete(m_folder, true);
    }

    [Fact]
    public void Downloaded_files_replace_packaged_ones_even_if_broken()
    {
        Assert.Equal("downloaded", Read("both.ab", out _));
        Assert.Contains("packed", Read("packed.ab", out _));
        Assert.Null(Read("empty.ab", out var error));
        Assert.Equal($"read file failed, empty: {m_folder}empty.ab, expect size: 0", error);
        Assert.Null(Read("lost.ab", out error));
        Assert.Equal("file not exist: ", error);
    }

    [Fact]
    public void A_new_file_is_found_after_clearing_the_cache()
    {
        Assert.Null(m_system.GetWWWPath("later.ab", out _));
        File.WriteAllText(m_folder + "later.ab", "later");
        Assert.Null(m_system.GetWWWPath("later.ab", out _));
        m_system.ClearFileExistCache();
        Assert.Equal(m_folder + "later.ab", m_system.GetWWWPath("later.ab", out _));
    }

    [Fact]
    public void A_bundle_can_be_opened_inside_the_package()
    {
        using var bundle = AssetBundle.OpenFile(m_system.GetWWWPath("packed.ab", out _)!);
        Assert.Equal("packed"u8.ToArray(), bundle!.Read("packed.ab"));
    }

    private string? Read(string name, out string error)
    {
        error = "";
        using var reader = m_system.OpenReader(name, ref error);
        return reader?.Read(ref error) is { } bytes ? System.Text.Encoding.UTF8.GetString(bytes) : null;
    }
}
