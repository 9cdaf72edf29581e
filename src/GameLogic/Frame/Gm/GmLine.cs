using net;

namespace Q9Game;

/// <summary>Runs what testers write: a line that begins with "$" drives the client, any other is for the server, which checks who may do it.</summary>
public static class GmLine
{
    public static void Excute(string text)
    {
        if (text.StartsWith('$')) ClientGm.Instance.HandleClientGM(text[1..]);
        else if (text.Length > 0) GameClient.Instance.Ask<CSGMReq, CSGMRes>(req => req.input = text, res => GmCmdHandle.ShowText(res.msg), false);
    }
}
