using ResDef;

namespace Q9Game;

/// <summary>Queries about the player's items, chapters and weapon.</summary>
public sealed partial class PlayerData
{
    /// <inheritdoc cref="PlayerEquipData.GetItemNum"/>
    public uint GetItemNum(uint itemId) => EquipData.GetItemNum(itemId);

    /// <inheritdoc cref="PlayerEquipData.GetItemCountByItemId"/>
    public int GetItemCountByItemId(uint itemId) => EquipData.GetItemCountByItemId(itemId);

    /// <summary>Whether the player may still change his name today.</summary>
    public bool CheckCanChangeName(bool showTips)
    {
        var limit = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RenameCardDailyUseNum);
        if (DailyRoleRenameCount < limit)
            return true;

        if (showTips)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHANGE_NAME_NUM_LIMIT, limit);

        return false;
    }

    /// <summary>Number of stages of a chapter that the player has won without a gap.</summary>
    public int GetMaxPassStage(int chapterId) => LevelData.GetChapterGroupInfo(chapterId)?.GetFinMaxLevelCount() ?? 0;

    public bool LevelIsPass(uint levelId)
    {
        if (LevelCfgMgr.Instance.GetLevelCfg(levelId) is not { } level)
        {
            DLogger.Warning("not find levelId : {0}", levelId);
            return false;
        }

        return LevelData.GetChapterGroupInfo(level.ChapterID)?.GetLevelInfo((int)levelId) is not null;
    }

    /// <summary>Whether the player has unlocked the chapter or a later one of its kind.</summary>
    public bool CheckChapterUnlock(int chapterId, int difficult) =>
        LevelCfgMgr.Instance.GetChapterCfg(chapterId) is { } chapter && GetCurUnlockChapterID(difficult, chapter.ChapterType, isNeedDefault: true) >= chapterId;

    /// <inheritdoc cref="PlayerLevelData.GetCurrentMaxChapterId"/>
    public int GetCurUnlockChapterID(int difficult, int type, bool isNeedDefault) => LevelData.GetCurrentMaxChapterId(difficult, type, isNeedDefault);

    /// <summary>Whether the server has sent the player's progress in the chapter.</summary>
    public bool GetChapterIsUnlock(int chapterID) => LevelData.GetChapterIsUnlock(chapterID);

    public int GetLeadStudentBootyCount() => LevelData.LeadStudentBootyCount;

    /// <summary>The equipped weapon, or the initial one if there is none.</summary>
    public uint GetWeaponAtHand()
    {
        var weapon = EquipData.GetEquippedItemId(EquipPosDefine.EquipWeapon);
        return weapon != 0 ? weapon : (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.InitEquipID);
    }

    /// <summary>The attack skill of the weapon, or of the outfit shown in its place.</summary>
    public uint GetWeaponSkillID()
    {
        var id = FashionData.GetShownWeapon(GetWeaponAtHand());
        return ItemConfigMgr.Instance.GetEquipCfg(id) is { } equip ? ItemConfigMgr.Instance.GetWeaponSkillConfig(equip.EquipModelID)?.AttackSkillID ?? 0 : 0;
    }
}
