using net;

namespace Q9Game;

/// <summary>Formats player names, with their server where it matters.</summary>
public static class UITextFormatHelper
{
    /// <summary>Formats a name with its server.</summary>
    /// <param name="worldID">0 leaves out the server.</param>
    public static string SetPlayerNameFormat(string name, uint worldID) => worldID == 0 ? name : WithWorld(name, worldID);

    /// <summary>
    /// Formats a name for the chat. The global channel shows all players' servers, the server's own channel none, the others those of strangers.
    /// </summary>
    public static string SetChatPlayerNameFormat(string name, uint worldID, int chatType)
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return "";

        var isPlain = chatType != (int)CS_CHAT_TYPE.CS_CHAT_GLOBAL
            && (chatType == (int)CS_CHAT_TYPE.CS_CHAT_WORLD || worldID == 0 || worldID == player.WorldID);
        return isPlain ? name : WithWorld(name, worldID);
    }

    private static string WithWorld(string name, uint worldID) => G.R(TextDefine.ID_LABEL_COMM_PLAYRT_NAME_FORMAT, name, worldID);
}
