/*
 * Loads both emoticon tables in the constructor and answers lookups from lists built there. Each
 * frame's row goes to RichTextCfgHelper, while the lists keep one entry per emoticon.
 * ChatSys.OnInit reads Instance just to trigger this.
 */
using ResDef;

namespace Q9Game;

/// <summary>The tables of chat emoticons. Creating it registers them for all rich texts.</summary>
public sealed class ChatConfigMgr : Singleton<ChatConfigMgr>
{
    /// <summary>Number of an emoticon's first frame, whose row stands for the emoticon.</summary>
    private const uint c_firstFrame = 1;

    private readonly List<string> m_listChatFaces;
    private readonly List<MultiplayerExpressionConfig> m_battleEmjioList;

    public ChatConfigMgr()
    {
        var faces = new ResList<ChatExpressionConfig>().Data;
        var emojis = new ResList<MultiplayerExpressionConfig>().Data;
        foreach (var frame in faces)
            RichTextCfgHelper.AddExpressData(frame.FormatStr, frame.IconName, frame.FrameNo);

        foreach (var frame in emojis)
            RichTextCfgHelper.AddExpressData(frame.FormatStr, frame.IconName, frame.FrameNo);

        // Frames of one face share its FormatStr, so rows A, A, B become A, B.
        m_listChatFaces = [.. faces.Select(static frame => frame.FormatStr).Distinct()];
        m_battleEmjioList = emojis.FindAll(static frame => frame.FrameNo == c_firstFrame);
    }

    public List<string> GetFaceFormats() => m_listChatFaces;

    /// <summary>
    /// Hands out the stored list itself, so changing it would alter GetBattleEmoji and
    /// GetJiangHuEmojiList too.
    /// </summary>
    public List<MultiplayerExpressionConfig> GetBattleEmojiList() => m_battleEmjioList;

    public List<MultiplayerExpressionConfig> GetJiangHuEmojiList() => m_battleEmjioList.FindAll(static emoji => emoji.CanUseInJiangHu != 0);

    public MultiplayerExpressionConfig? GetBattleEmoji(int id) => m_battleEmjioList.Find(emoji => emoji.GifID == id);
}
