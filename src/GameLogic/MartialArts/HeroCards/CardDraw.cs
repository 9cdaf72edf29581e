using net;
using ResDef;

namespace Q9Game;

/// <summary>A draw of one or several cards. A single one may be free; otherwise it costs tokens, and money for those that the player lacks.</summary>
/// <param name="State">The server's data; null until it has been sent.</param>
public sealed record CardDraw(TakeCardConfig Config, CSTakeCardBaseData? State, uint Count)
{
    /// <summary>Whether a free draw is left, and its waiting time (until GetTime) is over.</summary>
    public bool IsFree => Count == 1 && State is { GetTime: not 0, RemainFreeCount: not 0 } && TimeUtil.GetServerSeconds() >= State.GetTime;

    public uint Tokens => IsFree ? 0 : Math.Min(Count, ActorHelper.GetItemNum(Config.CostItemID));

    public uint Price => IsFree ? 0 : (Count - Tokens) * Config.MoneyValOnce;

    public bool IsPaidByTokens => HasDrawsLeft && Tokens == Count;

    private bool HasDrawsLeft => State?.TodayTakeCardCnt < Config.MaxNumDaily;

    public static CardDraw? Create(int takeCardType, bool isMulti) => CardConfigMgr.Instance.GetTakeCardCfgById(takeCardType) is { } config
        ? new(config, QunYingDataMgr.Instance.GetTakeCardData(takeCardType), isMulti ? (uint)config.MultyTakeCnt : 1)
        : null;

    /// <summary>Requests the draw, or shows why it isn't possible.</summary>
    public void RequestDraw()
    {
        if (State is null)
            return;

        if (!IsFree && !HasDrawsLeft)
        {
            var isLow = Config.TakeCardType == (byte)TakeCardType.TAKE_CARD_TYPE_LOW;
            UISys.Mgr.ShowTipMsg(isLow ? TextDefine.ID_LABEL_QYL_NORMAL_WINE_LIMIT : TextDefine.ID_LABEL_QYL_HIGH_WINE_LIMIT, Config.MaxNumDaily);
            return;
        }

        var canPay = Price == 0 || ActorHelper.CheckCurrencyEnough((CurrencyType)Config.MoneyType, Price);
        if (canPay)
            QunYingNetMgr.Instance.SendCardTakeReq(Config.TakeCardType, Count);
    }
}
