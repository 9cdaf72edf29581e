using Engine;
using net;
using ZorGame;

namespace Q9Game;

/// <summary>Runs a tester's command: one that begins with "$" in the client, any other on the server, which checks the sender's rights.</summary>
public static class GmLine
{
    public static void Execute(string text)
    {
        if (text.StartsWith('$'))
            ClientGm.Instance.HandleClientGM(text[1..]);
        else if (text.Length > 0)
            GameClient.Instance.SendOneWay<CSGMReq>(req => req.input = text);
    }

    /// <summary>Makes a button open the command panel. It is only shown with the developer's tools.</summary>
    public static void BindPanelButton(Button button, bool isWanted = true)
    {
        button.SceneObject.SetActive(isWanted && GameCoreConfig.DeveloperTools && !ZorPlatform.IsSDKVersion());
        button.Clicked.Add(static () => GameEvent.Get<ICommUI>().ShowGmPannel());
    }
}
