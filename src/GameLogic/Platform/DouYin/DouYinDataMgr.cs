using net;

namespace Q9Game;

/// <summary>The push cards of the video platform, and the one through which the player came.</summary>
public sealed class DouYinDataMgr : BaseLogicSys<DouYinDataMgr>
{
    private readonly Dictionary<string, CSDouyinPushCardEntry> m_cardDatas = [];

    /// <summary>Empty when there was none or it is used up.</summary>
    public string CardId { get; set; } = "";

    /// <summary>The player may enter another role and find what the card promises there.</summary>
    public override void OnRoleLogout() => m_cardDatas.Clear();

    public void UpdateDouYinPushCardData(CSNotifyDouyinPushCardData resData)
    {
        m_cardDatas.Clear();
        foreach (var card in resData.CardList.Take(resData.CardCount)) m_cardDatas.TryAdd(card.CardID, card);
    }

    public CSDouyinPushCardEntry? GetCardEntry(string cardId) => m_cardDatas.GetValueOrDefault(cardId);
}
