/*
 * Checks how ZorLibNative turns requests into calls on Java classes, and what it answers when the
 * phone can't. FakeAndroid takes the phone's place: Calls records the calls as text, Answers holds
 * prepared results by method name, and Missing names classes that don't exist. The tests set up
 * the fake, call the library and compare the text or the result. Ad results travel the other way,
 * as messages that reach a listener. Dispose resets the engine loop after a test.
 */
using Engine;
using Q9Game;

namespace Startup.Tests.Android;

public sealed class ZorLibNativeTests : IDisposable
{
    private readonly FakeAndroid m_phone = new();
    private readonly ZorLibNative m_lib;

    public ZorLibNativeTests()
    {
        m_lib = new(m_phone);
        // Ad messages are JSON text, so an implementation is registered before a test sends one.
        DJson.RegistImp(new JsonImp());
    }

    /// <summary>
    /// A row pairs the expected call, written as Class.method(arguments), with the request that
    /// must cause it. Values not passed on are absent: Pay gets "product", but doSdkPay doesn't.
    /// </summary>
    public static TheoryData<string, Action<ZorLibNative>> Asked => new()
    {
        { "PlatformInterface.SetListener(ZorSdkListener)", static lib => lib.SetListener("ZorSdkListener") },
        { "PlatformInterface.doSdkPay(7, sword, http://pay, 1, 6.5, order)", static lib => lib.Pay("7", "product", "sword", "http://pay", 1, 6.5f, "order") },
        { "PlatformInterface.DealMessage(5, 30)", static lib => lib.DealMessage(5, "30") },
        { "PlatformObj.WechatShare(a.png, 1)", static lib => lib.WechatShare("a.png", 1) },
        { "PlatformObj.ShowUserPrivcyView(yinsi, false, )", static lib => lib.CallPlatformFunc("ShowUserPrivcyView", ["yinsi", "false", ""]) },
        { "PlatformObj.LaunchAppDetail(, )", static lib => lib.RequestStoreComment("", "") },
        { "ZorLib.SaveStringToClipboard(10001)", static lib => Assert.True(lib.SaveStringToClipboard("10001")) },
        { "DeviceMgr.checkApplication(com.app)", static lib => lib.CheckApplication("com.app") },
        { "VibratorMgr.StartVibrate(30, -1)", static lib => lib.NativeVibrate(30) },
    };

    public void Dispose() => EngineLoop.Reset();

    [Theory]
    [MemberData(nameof(Asked))]
    public void Platform_calls_use_the_expected_class_and_method_names(string call, Action<ZorLibNative> ask)
    {
        ask(m_lib);
        // Only the last call is compared, so calls recorded earlier don't matter.
        Assert.Equal(call, m_phone.Calls[^1]);
    }

    [Fact]
    public void The_games_platform_interfaces_call_the_phone()
    {
        // This call alone must already register the listener: SetListener heads the expected list,
        // though the test doesn't ask for it.
        ZorNativeMgr.FillForAndroid(m_phone);
        DZorLib.DealMessage(5, "30");
        DWebView.OpenWebView(1, 2, 3, 4, "c");
        DNativeGallery.RequestPermission();
        ZorNativeMgr.Platform.Vibrate();

        (ResourcesImp.ReadPackaged, ObbMgr.MakeStore) = (null, null);
        // The registrations are static and would outlast this test, so they are taken back.
        // Message 6 then proves it: it is missing from the expected calls.
        DZorAdLib.RegistImp(null!);
        DNativeGallery.RegistImp(null!);
        ZorNativeMgr.FillForDesktop();
        DZorLib.DealMessage(6, "not the phone's");

        string[] asked =
        [
            "SetListener(ZorSdkListener)", "DealMessage(5, 30)", "SetMargins(1, 2, 3, 4)", "LoadURL(c)",
            "RequestPermission(android.permission.WRITE_EXTERNAL_STORAGE)", "vibrate",
        ];
        // Cuts off the class name at the first dot only, so
        // "X.RequestPermission(android.permission.Y)" keeps the dots in its argument.
        Assert.Equal(asked, m_phone.Calls.Select(static c => c.Split('.', 2)[^1]));
    }

    [Fact]
    public void Missing_platform_functions_have_fallbacks()
    {
        m_phone.Missing.UnionWith([AndroidJavaClassDefine.PLAYER, AndroidJavaClassDefine.SDK_UTILS, AndroidJavaClassDefine.PLATFORM_INTERFACE]);
        // Without the classes, the id and model come from App, and a notch is denied.
        Assert.Equal((App.DeviceId, App.DeviceModel, false), (m_lib.GetDeviceID(), m_lib.GetSystemModel(), m_lib.IsNotchinScreen()));
        Assert.Equal(("empty", "", true, false), (m_lib.getZorUUID(), m_lib.GetStatisticsName(), m_lib.SupportSwitchAccount(), m_lib.Login()));
        Assert.False(m_lib.IsOppoChannelWithForum());
    }

    [Fact]
    public void Failing_platform_calls_use_their_fallbacks()
    {
        string[] failing = ["GetStaticsName", "getIPAddress", "HasNotchInScreen", "checkApplication", "NeedShowUserPrivcy"];
        // An exception as the answer stands for a Java method that fails when called, unlike the
        // missing classes above.
        foreach (var method in failing)
            m_phone.Answers[method] = new InvalidOperationException("no");

        m_phone.Answers["GetZorSdkCfg"] = "13403701";
        // GetStatisticsName gets its result from GetZorSdkCfg here, because GetStaticsName fails.
        // The others end in an empty text or false.
        Assert.Equal(("13403701", "", false, false), (m_lib.GetStatisticsName(), m_lib.getIPAddress(), m_lib.IsNotchinScreen(), m_lib.CheckApplication("x")));
        Assert.False(m_lib.CallPlatformFunc<bool>("NeedShowUserPrivcy", []));
    }

    [Theory]
    [InlineData(0, false, true)]
    [InlineData(1, true, false)]
    public void The_channel_answers_with_numbers(int answer, bool login, bool exit)
    {
        // Both methods get the same number but read it in opposite ways: 0 means no login but a
        // permitted exit, 1 means a login but no exit.
        m_phone.Answers["doSdkLogin"] = m_phone.Answers["ExitGame"] = answer;
        Assert.Equal((login, exit), (m_lib.Login(), m_lib.ExitGame()));
    }

    [Fact]
    public void Only_one_web_page_is_open_at_a_time()
    {
        var played = 0;
        m_lib.OpenWebView(1, 2, 3, 4, "a");
        // Page "a" is still open, so this request leaves no trace, not even its margins. The
        // overload with only an address loads "c" into the open page, but does nothing for "d"
        // after the close.
        m_lib.OpenWebView(0, 0, 0, 0, "b");
        m_lib.OpenWebView("c");
        m_lib.CloseWebView();
        m_lib.OpenWebView("d");
        m_lib.OpenH5GameWebView("e", _ => played++);
        string[] asked = ["SetMargins(1, 2, 3, 4)", "LoadURL(a)", "LoadURL(c)", "Destroy()", "LoadH5Game(e)"];
        Assert.Equal(asked.Select(static call => "new WebViewPlugin." + call), m_phone.Calls);
        // The callback of the H5 page must have run exactly once.
        Assert.Equal(1, played);
    }

    /// <summary>
    /// The ret value picks the callback: 0 passes on the whole message, -5 is a click, -6 a close,
    /// and 3 an error with its number and text. Without ret, or without valid JSON, no callback
    /// runs and Heard stays null.
    /// </summary>
    [Theory]
    [InlineData("""{"ret":"0","msg":"x"}""", """success {"ret":"0","msg":"x"}""")]
    [InlineData("""{"ret":"-5","msg":""}""", "click")]
    [InlineData("""{"ret":"-6","msg":""}""", "close")]
    [InlineData("""{"ret":"3","msg":"no video"}""", "error 3 no video")]
    [InlineData("""{"msg":"no ret"}""", null)]
    [InlineData("nonsense", null)]
    public void The_end_of_a_video_calls_its_own_callback(string message, string? heard)
    {
        var listener = new AdListener();
        m_lib.Init(listener);
        Assert.True(m_lib.HaveAdLib());
        Messages.Send("_Q9Game.ZorADLib", "OnMessage", message);
        // The message is addressed by object and method name, and a frame runs before the result
        // is checked.
        EngineLoop.Step(0.1f);
        Assert.Equal(heard, listener.Heard);
    }

    /// <summary>
    /// Turns a callback and its arguments into one text, so a single comparison checks both.
    /// </summary>
    private sealed class AdListener : ADCallbackInterface
    {
        public string? Heard { get; private set; }

        public void OnError(int errCode, string error) => Heard = $"error {errCode} {error}";

        public void OnSuccess(string msg) => Heard = $"success {msg}";

        public void OnClickAd() => Heard = "click";

        public void OnCloseAd() => Heard = "close";
    }
}
