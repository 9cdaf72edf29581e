using Engine;

namespace Q9Game;

/// <summary>Receives the messages of the channel's SDK. They are sent to its scene object by name, with a method's name and a text.</summary>
public sealed class ZorSdkListener : Component
{
    public const string ObjectName = nameof(ZorSdkListener);

    /// <summary>Creates the scene object that receives the messages. Only the first call in a run of the game does anything.</summary>
    public static void Init()
    {
        if (Scene.Find(ObjectName) is null)
            new SceneObject(ObjectName).Add<ZorSdkListener>();
    }

    public void LoginSuccess(string msg) => SDKCallback.OnLoginSuccess(msg);

    public void LoginCancel(string msg) => SDKCallback.OnLoginCancel(msg);

    public void PlatformToGameLogout(string msg) => SDKCallback.PlatformToGameLogout();

    public void OnPlatformExit(string msg)
    {
        if (ReadFlag(msg, "showGameExit") is { } showGameExit)
            SDKCallback.OnExit(showGameExit);
    }

    public void OnBindAccountSuccess(string msg) => SDKCallback.OnBindAccountSuccess();

    public void OnFBShareAndThumbUp(string msg) => SDKCallback.OnFBShareAndThumbUp(msg);

    public void ShowAct(string msg)
    {
        if (ReadFlag(msg, "show") is { } show)
            SDKCallback.OnIsShowActEntranceAction(show);
    }

    public void GetUnReadMessage(string msg) => SDKCallback.GetUnReadMessage(msg);

    public void ShowWebPayUI(string msg) => SDKCallback.ShowWebPayUI(msg);

    public void SaveAppToDesktopSuccess(string msg) => SDKCallback.SaveAppToDesktopSuccess(msg);

    public void BindIphoneSuccess(string msg) => SDKCallback.IphoneSuccessAction?.Invoke(msg);

    public void ShowVideoAdSuccess(string msg) => ZorADLib.Instance.OnMessage(msg);

    protected override void Awake() => SceneObject.KeepAcrossScenes();

    /// <returns>Null if the text isn't a JSON object with the key.</returns>
    private static bool? ReadFlag(string msg, string key) =>
        DJson.Deserialize(msg) is { IsTableType: true } json && json.ContainsKey(key) ? json.GetInt64DataByKey(key) == 1 : null;
}
