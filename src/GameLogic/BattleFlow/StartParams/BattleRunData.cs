using BattleCore;
using net;
using ResDef;
using ActorAttrDataType = BattleCore.ActorAttrDataType;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>A player in the battle: the parameters that he started with, and his skills, gold and experience in it.</summary>
public sealed class BattleRunData
{
    public readonly ulong m_roleID;
    public readonly PlayerCreateParam m_createParam;
    public readonly bool m_isMainPlayer;

    /// <summary>Random skills learned in this level, as ids of the skill library.</summary>
    public readonly List<uint> m_skillList = [];

    /// <summary>Number of the hero's revivals.</summary>
    public int ReliveCnt;

    /// <summary>Number of times that the player has requested other skills.</summary>
    public int m_useRandSkillNum;

    /// <summary>Creates a player from the server's message.</summary>
    public BattleRunData(CSActorBattleData data) : this(data.PlayerData)
    {
        m_isMainPlayer = m_roleID == DataCenterSys.Instance.m_curPlayerData?.roleid;
        m_heroLv = Math.Max(1, data.ActorLevel);
        m_exp = (uint)data.ActorExp;
        ReliveCnt = data.ReliveCnt;
        Gold = (uint)data.Gold;
        foreach (var skill in m_createParam.SelectSkillList)
            AddSkill(skill, true);
    }

    /// <summary>Creates a player from a battle's record.</summary>
    public BattleRunData(CSBattleLevelPlayData data) : this(BattleHelper.GetPlayerCreateParamFromCSPlayerData(data))
    {
    }

    /// <summary>Creates the local player for a battle without the server.</summary>
    public BattleRunData(PlayerData player) : this(new PlayerCreateParam
    {
        roleId = player.roleid,
        roleName = player.roleName,
        playerLv = (int)player.Level,
        bodyType = (int)player.BodyType,
        ModelID = (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.FemaleDefaultBodyID),
        weaponID = player.GetWeaponAtHand(),
        clothID = player.EquipData.GetEquippedItemId(EquipPosDefine.EquipCloth),
        ScreenData = { m_screenWidth = UISys.ScreenWidth, m_screenHeight = UISys.ScreenHeight },
    })
    {
        m_isMainPlayer = true;
        m_heroLv = 1;
        var attributes = m_createParam.m_baseAttrData;
        player.AttrData.GameAttrToBattleAttr(ref attributes);
        m_createParam.HP = attributes.MaxHP;
        for (var i = 0; i < m_createParam.m_zhaoShiList.Length; i++)
        {
            if (player.WuXueData.GetCurEquipZhaoShiWuXueInfo((WuXueInstallPos)(i + 1)) is not { } art)
                continue;

            var skill = art.WuXueLevelUpConfigData.SkillID;
            m_createParam.m_zhaoShiList[i] = new() { m_id = (int)art.WuXueID, m_level = (int)art.WuXueLevel, m_skillID = skill };
        }
    }

    private BattleRunData(PlayerCreateParam createParam)
    {
        m_createParam = createParam;
        m_roleID = createParam.roleId;
    }

    public uint Gold { get; private set; }

    /// <summary>Level and experience of the hero within this battle.</summary>
    public int m_heroLv { get; private set; }

    /// <inheritdoc cref="m_heroLv"/>
    public uint m_exp { get; private set; }

    /// <param name="isInit">The player had the skill at the start of the battle.</param>
    public void AddSkill(uint skill, bool isInit)
    {
        if (m_isMainPlayer && !isInit)
            GameEvent.Get<IBattleUI>().ChooseRandomSkillId((int)skill);

        if (!m_skillList.Contains(skill))
            m_skillList.Add(skill);

        GameEvent.Get<IBattleLogic>().PlayerLearnSkill((int)skill);
    }

    public void RemoveSkill(uint skill)
    {
        m_skillList.Remove(skill);
        GameEvent.Get<IBattleLogic>().PlayerRmvSkill((int)skill);
    }

    /// <summary>Takes over the greatest HP and MP, the only attributes of the message that are used.</summary>
    public void SetAttrKvData(CSNotifyLevelAttrKvDataEntry entry)
    {
        foreach (var item in entry.AttrItem)
        {
            var type = (ActorAttrDataType)item.AttrID;
            if (type is ActorAttrDataType.MaxHp or ActorAttrDataType.MaxMp)
                m_createParam.m_baseAttrData.SetAttr(type, (int)item.Value);
        }
    }

    public void OnLevelResult(int level, uint exp)
    {
        if (m_isMainPlayer)
            GameEvent.Get<IBattleUI>().OnInsideExpChange(new(m_heroLv, level - m_heroLv, m_exp, exp));

        m_heroLv = level;
        m_exp = exp;
    }
}
