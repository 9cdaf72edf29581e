/*
 * Connects the transformation windows to the server. Init registers the listeners for pushes,
 * which write to BianShenData.Current and then raise an IBianShenUI event. The request methods
 * only send; their replies show a tip or rewards or make the windows refresh, but store nothing.
 * New levels, slots and claimed rewards thus become visible once the matching push has been
 * handled.
 */
using net;

namespace Q9Game;

/// <summary>Sends and receives the messages about transformations. Only the server's pushes change the stored data.</summary>
public sealed class BianShenNetMgr : DataCenterModule<BianShenNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static IBianShenUI Events => GameEvent.Get<IBianShenUI>();

    public override void Init()
    {
        // The data is updated before the event is raised, because listeners read it from
        // BianShenData.Current.
        Client.Listen<CSNotifyBianShenData>(static push =>
        {
            BianShenData.Current.UpdateBianShenData(push);
            Events.UpdateBianShenData();
        });
        Client.Listen<CSNotifyBianShenFightData>(static push =>
        {
            BianShenData.Current.UpdateBianShenFightData(push);
            Events.UpdateBianShenFightData();
        });
        // No event is raised here, since UpdateBianCollectData raises its own after replacing the
        // claimed rewards.
        Client.Listen<CSNotifyBianShenCollectData>(static push => BianShenData.Current.UpdateBianCollectData(push));
    }

    public void ActivateBianShenReq(uint bianShenType)
    {
        Client.SendRequest<CSActivateBianShenReq, CSActivateBianShenRes>(req => req.BianShenType = (int)bianShenType, static res =>
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_QYL_ACTIVED_SUC);
            OnDone(res);
        });
    }

    /// <param name="index">Index of the battle slot, from 0.</param>
    public void WearBianShenReq(uint bianShenType, int index) =>
        Client.SendRequest<CSWearBianShenReq, CSWearBianShenRes>(req => (req.BianShenType, req.iIdx) = ((int)bianShenType, (uint)index), OnDone);

    public void UnWearBianShenReq(uint bianShenType) =>
        Client.SendRequest<CSUnWearBianShenReq, CSUnWearBianShenRes>(req => req.BianShenType = (int)bianShenType, OnDone);

    public void BianShenUpLvReq(uint bianShenType) =>
        Client.SendRequest<CSBianShenUpLvReq, CSBianShenUpLvRes>(req => req.BianShenType = (int)bianShenType, OnDone);

    public void BianShenSkillUpLvReq(uint bianShenType, uint skillPos) =>
        Client.SendRequest<CSBianShenSkillUpLvReq, CSBianShenSkillUpLvRes>(
            req => (req.BianShenType, req.SkillPos) = ((int)bianShenType, (int)skillPos), OnDone);

    /// <summary>
    /// The cost list can offer several items, so the request names the one to spend;
    /// BianShenInfo.BreakItemID finds the first that the player can pay.
    /// </summary>
    public void BianShenUpStarLvReq(uint bianShenType, uint useItemId) =>
        Client.SendRequest<CSBianShenUpStarLvReq, CSBianShenUpStarLvRes>(req => (req.BianShenType, req.UseItemID) = ((int)bianShenType, useItemId), OnDone);

    public void BianShenSmeltLevelUpReq(uint bianShenType, uint useItemId, bool isFive) => Client.SendRequest<CSBianShenSmeltReq, CSBianShenSmeltRes>(
        req =>
        {
            req.BianShenType = (int)bianShenType;
            req.ItemID = useItemId;
            // The message carries the flag as a byte: 1 for five times, 0 for once.
            req.IsFive = Convert.ToByte(isFive);
        },
        OnDone);

    public void BianShenSmeltTuPoReq(uint bianShenType) =>
        Client.SendRequest<CSBianShenSmeltTuPoReq, CSBianShenSmeltTuPoRes>(req => req.BianShenType = (int)bianShenType, OnDone);

    /// <summary>
    /// The reward list is copied before it goes to the window, as a received message is overwritten
    /// by the next one. The claimed mark doesn't come from this reply but from the collection push.
    /// </summary>
    public void BianShenCollectAwardReq(uint collectType, int sortID) => Client.SendRequest<CSBianShenCollectAwardReq, CSBianShenCollectAwardRes>(
        req => (req.CollectType, req.SortID) = (collectType, sortID),
        static res => GameEvent.Get<ICommUI>().ShowGetRewardUI(ProtoUtil.Copy(res.BootyAwardList)!, bShowExp: false, haveAdFun: false, AdType.AD_TYPE_SIGN));

    /// <summary>
    /// Taking object lets this one method serve the different reply types. It ignores the content
    /// and only triggers a refresh; if the push comes later, the windows show the old values until
    /// it raises the event again.
    /// </summary>
    private static void OnDone(object reply) => Events.UpdateBianShenData();
}
