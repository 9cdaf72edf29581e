using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows the rewards of a lantern draw, with a button that draws the same number again.</summary>
public sealed class DiyTreasuryGetAwardUI : GetRewardUI
{
    public void RefreshUI(CSBootyAwardItem[] awards)
    {
        var count = (uint)awards.Length;
        var lottery = Array.FindLast(TimeLuckDataMgr.Instance.Lotteries, lottery => lottery.LotteryCnt == count);
        Init(awards);
        SetCostBtn((CurrencyType)(lottery?.MoneyType ?? 0), $"{lottery?.MoneyCnt}", DrawAgain, G.R(TextDefine.ID_LABEL_TIME_LUCK_TXT10, count));

        void DrawAgain()
        {
            TimeLuckNetMgr.Instance.TimeLuckActLotteryReq(count);
            Close();
        }
    }
}
