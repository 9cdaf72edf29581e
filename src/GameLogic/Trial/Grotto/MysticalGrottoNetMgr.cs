/*
 * Sends the player's actions in the grotto and passes pushes on to the data manager. Answers carry
 * only finds or rewards, while the board, skills and balances come with
 * CSNotifyMysticalGrottoData. Requests that replace the board or the skills clear the old ones on
 * their answer, so the push with the new ones has to be handled after it, or it would be emptied
 * again.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Talks with the server about the grotto. Data that a request changes comes by push.</summary>
public sealed class MysticalGrottoNetMgr : DataCenterModule<MysticalGrottoNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static MysticalGrottoDataMgr Grotto => MysticalGrottoDataMgr.Instance;

    public override void Init()
    {
        // The data manager keeps this message as its Data, so it gets a copy.
        Client.ListenWithCopy<CSNotifyMysticalGrottoData>(static data => Grotto.UpdateDataFromSrv(data));
        Client.Listen<CSNotifyMysticalGrottoGiftData>(static gift => GameClient.ShowRewards(gift.BootyAwardList));
        Client.Listen<CSNotifyGrottoNextOpenTime>(static next => Grotto.NextOpenTime = next.NextOpenTime);
        // Registered as functions, so that each query reads the latest push.
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_MYSTICAL_GROTTO_CRYSTAL, static () => Grotto.Data.Crystal);
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_MYSTICAL_GROTTO_STMA, static () => Grotto.Data.Stma);
    }

    public void MysticalGrottoStartReq() => Client.SendRequest<CSMysticalGrottoStartReq, CSMysticalGrottoStartRes>();

    /// <summary>
    /// An update of skills within a tier only adds or overwrites by id. Without clearing, skills
    /// that weren't drawn again would remain.
    /// </summary>
    public void MysticalGrottoRandomSkillReq() =>
        Client.SendRequest<CSMysticalGrottoRandomSkillReq, CSMysticalGrottoRandomSkillRes>(null, static _ => Grotto.ClearSkills());

    public void MysticalGrottoNextTierReq() =>
        Client.SendRequest<CSMysticalGrottoNextTierReq, CSMysticalGrottoNextTierRes>(null, static _ => Grotto.CleanData());

    public void MysticalGrottoBuyStmaReq() => Client.SendRequest<CSMysticalGrottoBuyStmaReq, CSMysticalGrottoBuyStmaRes>();

    public void MysticalGrottoResetReq() => Client.SendRequest<CSMysticalGrottoResetReq, CSMysticalGrottoResetRes>(null, static _ =>
    {
        // Unlike the step to the next tier, a reset also drops the skills.
        Grotto.CleanData();
        Grotto.ClearSkills();
    });

    public void MysticalGrottoSmashGridReq(int x, int y) =>
        Client.SendRequest<CSMysticalGrottoSmashGridReq, CSMysticalGrottoSmashGridRes>(
            req =>
            {
                req.PosX = x;
                req.PosY = y;
            },
            static res => AddFinds(res.BootyAwardList));

    public void MysticalGrottoUseItemReq(int x, int y) =>
        Client.SendRequest<CSMysticalGrottoUseItemReq, CSMysticalGrottoUseItemRes>(
            req =>
            {
                req.PosX = x;
                req.PosY = y;
            },
            static res => AddFinds(res.BootyAwardList));

    /// <summary>
    /// These rewards are shown at once and don't join Finds, which wait for the board.
    /// </summary>
    public void MysticalGrottoBuyFreeGiftReq(uint goodId) =>
        Client.SendRequest<CSMysticalGrottoBuyFreeGiftReq, CSMysticalGrottoBuyFreeGiftRes>(
            req => req.GoodID = goodId, static res => GameClient.ShowRewards(res.BootyAwardList));

    /// <summary>
    /// Finds outlive the answer they came in, so they are copied. They add up until they are shown.
    /// </summary>
    private static void AddFinds(CSBootyAwardList found) => Grotto.Finds.AddRange(ProtoUtil.Copy(found)!.AwardItem);
}
