using Engine;
using net;
using ZorGame;

namespace Q9Game;

/// <summary>Runs what testers write: a line that begins with "$" drives the client, any other is for the server, which checks who may do it.</summary>
public static class GmLine
{
    public static void Execute(string text)
    {
        if (text.StartsWith('$')) ClientGm.Instance.HandleClientGM(text[1..]);
        else if (text.Length > 0) GameClient.Instance.Tell<CSGMReq>(req => req.input = text);
    }

    /// <summary>The way into the panel where there may be no keys. Players never see it.</summary>
    public static void Offer(Button button, bool isWanted = true)
    {
        button.SceneObject.SetActive(isWanted && GameCoreConfig.DeveloperTools && !ZorPlatform.IsSDKVersion());
        button.Clicked.Add(static () => GameEvent.Get<ICommUI>().ShowGmPannel());
    }
}
