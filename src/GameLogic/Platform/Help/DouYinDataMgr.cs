using net;

namespace Q9Game;

/// <summary>The video platform's push cards, and the one that started the game.</summary>
public sealed class DouYinDataMgr : BaseLogicSys<DouYinDataMgr>
{
    private readonly Dictionary<string, CSDouyinPushCardEntry> m_cardDatas = [];

    /// <summary>Id of the card that started the game; empty if there was none or its reward page has been opened.</summary>
    public string CardId { get; set; } = "";

    /// <summary>The card that started the game is kept, because the player may enter another role and use it there.</summary>
    public override void OnRoleLogout() => m_cardDatas.Clear();

    public void UpdateDouYinPushCardData(CSNotifyDouyinPushCardData resData)
    {
        m_cardDatas.Clear();
        foreach (var card in resData.CardList)
            m_cardDatas.TryAdd(card.CardID, card);
    }

    public CSDouyinPushCardEntry? GetCardEntry(string cardId) => m_cardDatas.GetValueOrDefault(cardId);
}
