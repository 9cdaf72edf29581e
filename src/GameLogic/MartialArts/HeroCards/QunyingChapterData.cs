/*
 * Joins a chapter's config with its bonds and derives its unlock state, progress, score and
 * bonuses. The list of bonds is built once on construction. The rest is worked out on each access
 * from the bonds and the player's progress, so nothing here needs a refresh when cards or levels
 * change.
 */
using ResDef;

namespace Q9Game;

/// <summary>A chapter of hero cards, with its bonds.</summary>
public sealed class QunyingChapterData(CardCombineConfig config)
{
    /// <summary>Values of <c>UnlockType</c>.</summary>
    private const int c_byStory = 1, c_byLevel = 2;

    public CardCombineConfig Config => config;

    public List<QunyingChapterEntry> YuanfenDataList { get; } =
        CardConfigMgr.Instance.GetYuanFenCfgListByChapterId(config.CombineID).ConvertAll(static bond => new QunyingChapterEntry(bond));

    public bool OpensByStory => config.UnlockType == c_byStory;

    /// <summary>
    /// Other unlock types count as locked. So does a chapter opened by level while there is no
    /// player data, because comparing null with &gt;= gives false.
    /// </summary>
    public bool UnLock => OpensByStory
        ? ActorHelper.GetCurUnlockChapterID((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL) >= config.UnlockTypeParam
        : config.UnlockType == c_byLevel && DataCenterSys.Instance.m_curPlayerData?.Level >= config.UnlockTypeParam;

    /// <summary>Bonuses of the active bonds, and the chapter's own if all are active.</summary>
    public IEnumerable<ResAttrImpactData> ActiveBonuses
    {
        get
        {
            var ofBonds = YuanfenDataList.Where(static bond => bond.isActive).SelectMany(static bond => bond.Config.YuanfenAttrList);
            // The count is checked because IsActivedAll is also true without bonds, which would
            // grant the chapter's bonus for nothing. This part is decided when the property is
            // read, while the bonds are filtered only as the caller enumerates.
            var own = YuanfenDataList.Count > 0 && IsActivedAll() ? config.ChapterAttrList : [];
            return ofBonds.Concat(own).Where(static impact => impact.DataType != 0);
        }
    }

    public int YuanFenScore => YuanfenDataList.Sum(static bond => bond.isActive ? (int)bond.Config.Score : 0);

    public int GetActivedCount() => YuanfenDataList.Count(static bond => bond.isActive);

    /// <summary>Whether all bonds are active; also true without any.</summary>
    public bool IsActivedAll() => GetActivedCount() == YuanfenDataList.Count;

    public bool GetIsCanAtive() => UnLock && YuanfenDataList.Exists(static bond => !bond.isActive && bond.isAllHaveNeedCard());
}
