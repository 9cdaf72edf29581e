using ResDef;

namespace Q9Game;

/// <summary>What the tables say about chat and what players show each other.</summary>
public sealed class ChatConfigMgr : Singleton<ChatConfigMgr>
{
    /// <summary>The one that stands for an emoji; the others only hold its further pictures.</summary>
    private const uint c_firstFrame = 1;

    private readonly ResDictionary<ulong, MultiplayerExpressionConfig> m_battleEmjio = new(static cfg => ResBinUtil.Make64Key((uint)cfg.GifID, cfg.FrameNo));

    public MultiplayerExpressionConfig? GetBattleEmoji(int id) => m_battleEmjio.Data.GetValueOrDefault(ResBinUtil.Make64Key((uint)id, c_firstFrame));

    public List<MultiplayerExpressionConfig> GetBattleEmojiList() => m_battleEmjio.RawList.FindAll(static cfg => cfg.FrameNo == c_firstFrame);
}
