using ZorGame;

namespace ZorGameLib.Tests.Bundles;

public class AssetBundleUtilTests
{
    [Theory]
    [InlineData("xgame_shader", true, "xgame_shader")]
    [InlineData("UI/ChatUI", true, "ade00b9464f0869c712425447731c8c5")]
    [InlineData(@"Assets/Resources\Config/Lut.bytes", false, "assets_resources_config_lut.bytes")]
    public void Bundle_names_are_derived_from_paths(string path, bool isDigest, string name)
    {
        AssetBundleUtil.m_abHashMd5 = isDigest;
        var hash = AssetBundleUtil.GetPathHash(path);
        AssetBundleUtil.m_abHashMd5 = false;
        Assert.Equal(name, hash);
    }

    [Theory]
    [InlineData("""{"path":"a.ab","size":12,"crc":"7","com":1,"down":1}""", true)]
    [InlineData("""{"path":"sub/a.ab","size":12}""", true)]
    [InlineData("""{"path":"a.ab"}""", false)]
    [InlineData("""{"path":"a.ab","size":12.0}""", false)]
    [InlineData("""{"path":"a.ab","size":12,"down":"1"}""", false)]
    [InlineData("""{"size":12}""", false)]
    [InlineData("""{"path":"../a.ab","size":12}""", false)]
    [InlineData("""{"path":"sub/../../a.ab","size":12}""", false)]
    [InlineData("""{"path":"/etc/a.ab","size":12}""", false)]
    [InlineData("""{"path":"C:a.ab","size":12}""", false)]
    [InlineData("""{"path":"sub\\..\\a.ab","size":12}""", false)]
    [InlineData("7", false)]
    public void One_invalid_entry_invalidates_the_list(string entry, bool isGood)
    {
        var error = "";
        var list = AssetBundleUtil.ParseAssetMd5List("address", $$"""{"list":[{"path":"first.ab","size":1},{{entry}}]}""", ref error);
        Assert.Equal((isGood, isGood), (list is not null, error.Length == 0));
    }

    [Theory]
    [InlineData("""{"ver":"35","lua":1}""", "35", true)]
    [InlineData("""{"ver":"35","lua":2}""", "35", false)]
    [InlineData("no json", null, false)]
    public void The_root_file_contains_the_version(string text, string? version, bool isScript)
    {
        var meta = AssetBundleUtil.ParseRootMeta(text);
        Assert.Equal((version, isScript), (meta.m_version, meta.m_isScript));
    }
}
