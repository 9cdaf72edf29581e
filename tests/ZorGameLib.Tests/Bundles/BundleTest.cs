using System.Text;
using System.Text.Json;
using Engine;
using ZorGame;

namespace ZorGameLib.Tests.Bundles;

/// <summary>Base class of tests with bundles of one text each, in a temporary folder.</summary>
public abstract class BundleTest : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName + "/";

    /// <summary>Dependencies of each bundle.</summary>
    private readonly Dictionary<string, string[]> m_deps = [];

    protected BundleTest()
    {
        EngineLoop.Reset();
        Now = 0;
        Clock.RealTimeSource = () => Now;
        GameCoreConfig.UseAssetBundle = true;
        AssetBundleUtil.m_abHashMd5 = false;
        AssetBundleUtil.EncodeKeyText = "Twenty characters..!";
    }

    protected double Now { get; set; }

    protected static AssetBundleLoader Loader => AssetBundleLoader.Instance;

    protected static AssetBundlePool Pool => AssetBundlePool.Instance;

    public void Dispose()
    {
        EngineLoop.Reset();
        GameCoreConfig.UseAssetBundle = false;
        Directory.Delete(m_folder, true);
    }

    /// <summary>Adds a bundle with one resource of the same name, whose text is its name, too.</summary>
    protected void Add(string name, params string[] deps) => Add(name, false, deps);

    protected void Add(string name, bool isEnciphered, params string[] deps)
    {
        var bytes = BundleFile.Write([KeyValuePair.Create(name + ".txt", Encoding.UTF8.GetBytes(name))]);
        File.WriteAllBytes(m_folder + name + ".ab", isEnciphered ? FastXXTEA.DoxxV2(bytes, 0, bytes.Length, AssetBundleUtil.GetEncodeKey())! : bytes);
        m_deps[name] = deps;
    }

    protected void Start(params string[] enciphered)
    {
        Add("xgame_shader");
        File.WriteAllText(m_folder + "deps.bytes", JsonSerializer.Serialize(m_deps));
        File.WriteAllText(m_folder + "resources.bytes", JsonSerializer.Serialize(m_deps.Keys.ToDictionary(n => n, n => new[] { n })));
        File.WriteAllText(m_folder + "enc_list.bytes", JsonSerializer.Serialize(enciphered));
        AssetBundleFileMgr.Instance.RegCustomCreateVfs(() =>
        {
            var system = new VfsSystem();
            system.AddVfsDriver(new VfsLocalFsDriver(m_folder));
            return system;
        });
        Loader.StartRoutine(Loader.Init(false));
        RunUntil(() => Loader.m_bInited);
    }

    protected void Run(float seconds, float frame = 0.1f)
    {
        for (var end = Now + seconds; Now < end;)
        {
            Now += frame;
            EngineLoop.Step(frame);
        }
    }

    /// <summary>Runs frames until the condition holds. Files are read asynchronously.</summary>
    protected void RunUntil(Func<bool> condition)
    {
        Assert.True(SpinWait.SpinUntil(() =>
        {
            EngineLoop.Step(0.001f);
            return condition();
        }, Timeouts.Default));
    }
}
