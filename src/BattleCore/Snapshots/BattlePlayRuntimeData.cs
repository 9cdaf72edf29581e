namespace BattleCore;

/// <summary>One player's state at the end of a battle.</summary>
public sealed class BattlePlayRuntimeData
{
    public ulong m_roleID;
    public uint m_actorID;
    public int m_HP;
    public FP m_MP;
    public int m_autoReliveNum; // remaining revivals
    public int m_totalReliveNum; // revivals so far
    public int Shield; // damage that the shield would still absorb
    public int NoDeathCount; // deaths that buffs would still prevent
    public int InvincibleDeathNum; // the same for "invincible deaths", which are used up first
    public int TotalInvincibleDeathNum; // what InvincibleDeathNum started with

    /// <summary>Number of times that <see cref="m_damage"/> has passed its cap.</summary>
    public int m_maxDamageCount;
    public int m_damage;
    public ulong m_gold;
    public ulong m_killMonsterNum;
    public int TotalUseZhaoShiNum; // special moves that count towards the next use of a transformation
    public List<BootyConfig>? m_bootAwardCfgs; // collected rewards
    public readonly List<SkillData> m_levelSkillParam = []; // learned skills

    // Each flag says whether the data of its game mode is set.
    public bool HavePvpExtraData;
    public readonly BattlePlayRuntimePvpExtraData m_pvpExtraData = new();
    public bool HaveWuJinLevelData;
    public readonly BattleWuJinExtraData m_wujinExtraData = new();
    public bool HaveWorldBossLevelData;
    public readonly BattleWorldBossExtraData m_worldBossExtraData = new();
    public bool HaveJianghuBossLevelData;
    public readonly JianghuBossExtraData m_jianghuBossExtraData = new();
    public bool HaveWuGuanLevelData;
    public WuGuanZhengBaParam m_wuGuanExtraData = new();
    public bool HaveBattleRoyalExtraData;
    public RoyalBattleParam m_royalBattleExtraData = new();
    public bool HaveXianDaoLevelData;
    public readonly BattleXianDaoXunDanExtraData m_XianDaoXunDanExtraData = new();
    public bool HaveGodTreeLevelData;
    public readonly BattleGodTreeExtraData m_godTreeExtraData = new();

    public int GetBootyCnt() => m_bootAwardCfgs?.Count ?? 0;

    /// <summary>Returns a collected reward by its index. False when there is none.</summary>
    public bool GetBootyInfo(int idx, out int itemId, out int itemCnt, out int itemType, out int[]? itemParam)
    {
        var found = idx >= 0 && idx < GetBootyCnt();
        var booty = found ? m_bootAwardCfgs![idx] : null;
        itemId = booty?.ItemID ?? 0;
        itemCnt = booty?.ItemCnt ?? 0;
        itemType = booty?.ItemType ?? 0;
        itemParam = booty?.ItemParam;
        return found;
    }

    /// <summary>Copies the player's current state. The level logic adds the data of its mode.</summary>
    public void Refresh(PlayerEntity player, BattleLevelLogic? logic)
    {
        var data = player.ActorData;
        m_roleID = player.m_roleId;
        m_actorID = player.ActorID;
        m_HP = data.HP;
        m_MP = data.MP;
        m_autoReliveNum = data.AutoReliveCnt;
        m_totalReliveNum = data.TotalReliveCnt;
        Shield = data.Shield;
        NoDeathCount = data.NoDeathCount;
        InvincibleDeathNum = data.InvincibleDeathNum;
        TotalInvincibleDeathNum = data.TotalInvincibleDeathNum;
        m_maxDamageCount = player.RealTotalDamageCnt;
        m_damage = player.RealTotalDamage;
        m_killMonsterNum = player.killMonsterNumber;
        TotalUseZhaoShiNum = data.TotalUseZhaoShiNum;

        var booty = player.GetBootyMgr();
        m_gold = booty?.Gold ?? 0;
        m_bootAwardCfgs = booty?.FinalBootyAward();
        m_levelSkillParam.Clear();
        m_levelSkillParam.AddRange(player.GetSkillData() ?? []);

        HavePvpExtraData = HaveWuJinLevelData = HaveWorldBossLevelData = HaveJianghuBossLevelData = false;
        HaveWuGuanLevelData = HaveBattleRoyalExtraData = HaveXianDaoLevelData = HaveGodTreeLevelData = false;
        logic?.FillPlayRuntimeData(player, this);
    }
}
