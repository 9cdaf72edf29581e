using System.Diagnostics.CodeAnalysis;
using ZorGame;

namespace BattleCore;

/// <summary>
/// Offers skills to the players of a level and checks their answers. Each player has at most one open offer, which is resent
/// until it is answered; others are queued.
/// </summary>
public sealed partial class LevelRandomSkillCtrl(BattleLevelLogic owner)
{
    private const int c_choiceCount = 3;
    private static readonly FP s_resendTime = FP.One;

    /// <summary>In the order in which the players were first used.</summary>
    private readonly List<PlayerRandomSkillData> m_playerRandomSkillData = [];
    private uint m_idCnt = 1;

    private BattleContext Context => owner.Context;

    /// <param name="supplyPool">Pool from which offers are filled when the main pool is empty.</param>
    public void Init(uint poolID, uint supplyPool)
    {
        m_idCnt = 1;
        ReInit(poolID);
        m_baseSupplyLibrary.AddRange(SkillConfigMgr.Instance.GetRandomSkillCfgList(supplyPool) ?? []);
    }

    /// <summary>Changes the pool, if there is one with that id.</summary>
    public void ReInit(uint poolID)
    {
        if (SkillConfigMgr.Instance.GetRandomSkillCfgList(poolID) is not { } pool)
            return;

        m_baseLibrary.Clear();
        m_baseLibrary.AddRange(pool);
    }

    public void OnUpdate()
    {
        if (Context.IsBattleFinish)
            return;

        foreach (var player in m_playerRandomSkillData)
            CheckPlayerResend(player);
    }

    public void RequestRandomSkill(ulong roleId, RandomSkillParam request)
    {
        var player = GetPlayerRandomSkillData(roleId);
        if (!player.IsWaiting)
        {
            DoTriggerEvent(player, request);
            return;
        }

        player.PlayerEventWaitingList.Enqueue(request);
        CheckPlayerResend(player);
    }

    /// <summary>Creates the next queued offer after an answer.</summary>
    public void CheckWaitingList(ulong roleId)
    {
        var player = GetPlayerRandomSkillData(roleId);
        if (player.IsWaiting)
            CheckPlayerResend(player);
        else if (player.PlayerEventWaitingList.TryDequeue(out var request))
            DoTriggerEvent(player, request);
    }

    /// <summary>Checks a player's answer: whether the skill was offered to him.</summary>
    /// <param name="remove">Whether to close the offer.</param>
    public bool CheckSkillEvent(ulong roleId, uint gid, int skillId, bool remove)
    {
        var player = GetPlayerRandomSkillData(roleId);
        foreach (var offer in player.PlayerSkillCache)
        {
            if (offer.GID != gid)
                continue;

            if (offer.SkillList.Contains(skillId))
            {
                if (remove)
                    CloseOffer(player, player.PlayerSkillCache, offer);

                return true;
            }

            var offered = string.Concat(offer.SkillList.Select(id => $"{id}."));
            BLogger.Warning("[battle]CheckLvUpSkillEvent error! gid:{0}. playerSelectSkillId:{1}. cacheId:[{2}]", gid, skillId, offered);
        }

        return false;
    }

    /// <summary>Checks a player's answer to a box and returns the skills that it grants. False when there is no such offer.</summary>
    public bool CheckBoxSkillEvent(ulong roleId, uint gid, bool remove, out List<int> skillIdList)
    {
        var player = GetPlayerRandomSkillData(roleId);
        var offer = player.PlayerBoxSkillCache.Find(box => box.GID == gid);
        skillIdList = offer?.WillLearnSkillList ?? [];
        if (offer is not null && remove)
            CloseOffer(player, player.PlayerBoxSkillCache, offer);

        return offer is not null;
    }

    /// <summary>Marks the skill as sold. The shop remains open. False when there is no such shop.</summary>
    public bool CheckSkillShopEvent(ulong roleId, uint gid, int skillId, [NotNullWhen(true)] out List<LevelSkillShopParam>? skillList)
    {
        skillList = GetPlayerRandomSkillData(roleId).PlayerSkillShopCache.Find(shop => shop.GID == gid)?.SkillList;
        foreach (var skill in skillList ?? [])
            skill.IsBuy |= skill.SkillId == skillId;

        return skillList is not null;
    }

    /// <summary>Closes an offer so that another one can replace it. False when there is no such offer.</summary>
    public bool CheckReRandomSkillEvent(ulong roleId, uint gid, RandomSkillEventType type)
    {
        var player = GetPlayerRandomSkillData(roleId);
        if (type == RandomSkillEventType.RandomSkillShop)
        {
            if (!player.PlayerSkillShopCache.Exists(shop => shop.GID == gid))
                return false;

            CheckReMoveRandomSkillShopData(roleId, forceRemove: true);
            return true;
        }

        if (player.PlayerSkillCache.Find(choice => choice.GID == gid) is not { } offer)
            return false;

        CloseOffer(player, player.PlayerSkillCache, offer);
        return true;
    }

    /// <summary>Closes the player's shop.</summary>
    /// <param name="forceRemove">False leaves it open.</param>
    public void CheckReMoveRandomSkillShopData(ulong roleId, bool forceRemove)
    {
        var player = GetPlayerRandomSkillData(roleId);
        if (!forceRemove || player.PlayerSkillShopCache.Count == 0)
            return;

        player.PlayerSkillShopCache.Clear();
        player.StopWaiting();
    }

    /// <summary>Whether a player has no open shop and no queued offers. False for unknown players.</summary>
    public bool CheckReMoveRandomSkillEventCompeleted(ulong roleId) =>
        m_playerRandomSkillData.Find(player => player.RoleId == roleId) is { PlayerSkillShopCache.Count: 0, PlayerEventWaitingList.Count: 0 };

    private static void CloseOffer<T>(PlayerRandomSkillData player, List<T> cache, T offer)
    {
        cache.Remove(offer);
        player.StopWaiting();
    }

    private PlayerRandomSkillData GetPlayerRandomSkillData(ulong roleId)
    {
        foreach (var player in m_playerRandomSkillData)
        {
            if (player.RoleId == roleId)
                return player;
        }

        var created = new PlayerRandomSkillData(roleId);
        m_playerRandomSkillData.Add(created);
        return created;
    }

    private void DoTriggerEvent(PlayerRandomSkillData player, RandomSkillParam request)
    {
        player.StartWaiting(Context.time);
        switch (request.Type)
        {
            case RandomSkillEventType.RandomSkillNormal:
                var choice = new LevelEventParam { RoleId = player.RoleId, GID = m_idCnt++, canLearnNum = 1 };
                UpdateRandomSkillParam(player.RoleId, c_choiceCount, isBox: false, choice.SkillList);
                choice.skillCount = choice.SkillList.Count;
                player.PlayerSkillCache.Add(choice);
                SendOffer(EntityVisualEvent.LEVEL_START_LEVEL_EVENT, choice);
                break;
            case RandomSkillEventType.RandomSkillBox:
                var box = new LevelBoxEventParam { RoleId = player.RoleId, GID = m_idCnt++ };
                UpdateRandomSkillParam(player.RoleId, request.LearnNum, isBox: true, box.WillLearnSkillList);
                player.PlayerBoxSkillCache.Add(box);
                SendOffer(EntityVisualEvent.LEVEL_PLAYER_LEARN_BOX_SKILL, box);
                break;
            case RandomSkillEventType.RandomSkillShop:
                var goods = new List<int>();
                var shop = new LevelSkillShopEventParam { RoleId = player.RoleId, GID = m_idCnt++ };
                UpdateRandomSkillParam(player.RoleId, c_choiceCount, isBox: false, goods);
                shop.SkillList.AddRange(goods.Select(id => new LevelSkillShopParam { SkillId = id }));
                shop.skillCount = goods.Count;
                player.PlayerSkillShopCache.Add(shop);
                SendOffer(EntityVisualEvent.LEVEL_XIANDAOXUNDAN_BUY_SKILL_SHOP, shop);
                break;
        }
    }

    private void CheckPlayerResend(PlayerRandomSkillData player)
    {
        if (!player.HasWaited(Context.time, s_resendTime))
            return;

        player.StartWaiting(Context.time);
        if (player.PlayerSkillCache is [LevelEventParam choice, ..])
            SendOffer(EntityVisualEvent.LEVEL_START_LEVEL_EVENT, choice);
        else if (player.PlayerBoxSkillCache is [LevelBoxEventParam box, ..])
            SendOffer(EntityVisualEvent.LEVEL_PLAYER_LEARN_BOX_SKILL, box);
    }

    private void SendOffer(EntityVisualEvent eventId, object offer) => owner.SendVisualEvent(eventId, offer, canMerged: false);
}
