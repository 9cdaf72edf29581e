using net;
using ResDef;
using GodTreeShenJiData = BattleCore.GodTreeShenJiData;
using MapItemBedEntity = BattleCore.MapItemBedEntity;

namespace Q9Game;

/// <summary>Build places of the current battle, and the build mode.</summary>
public sealed partial class GodTreeDataMgr
{
    private readonly List<LevelItemVisual> m_allCreatePos = [];

    public bool InBuildState { get; private set; }

    /// <summary>Library of the machines that everybody can build in this battle.</summary>
    public uint InBattleCommonLibraryID { get; private set; }

    /// <summary>Map and difficulty of the current or last battle.</summary>
    public GodTreeMapBaseConfig? CurEnterMapCfg { get; private set; }

    /// <summary>The build places that the player may use: his own, and those that are free for all.</summary>
    public IEnumerable<LevelItemVisual> MyCreateItemList => m_allCreatePos.Where(CanOperate);

    public void OnEnterLevel(CSNotifyEnterLevel push)
    {
        CurEnterMapCfg = Config.GetAllMapBaseConfigs().Find(row => row.LevelID == push.LevelID && row.Difficult == push.LevelDiffcult);
        InBuildState = false;
        InBattleCommonLibraryID = push.GodTreeData.ShenJiLibraryID;
        m_allCreatePos.Clear();
        SaveSelectDifficult((uint)push.LevelDiffcult);
    }

    public void AddCreatePos(LevelItemVisual bed) => m_allCreatePos.Add(bed);

    public void RmvCreatePos(LevelItemVisual bed) => m_allCreatePos.Remove(bed);

    /// <summary>Turns the build mode on or off. In it the camera shows the whole field.</summary>
    public void SetBuildState(bool inBuild)
    {
        InBuildState = inBuild;
        var view = inBuild
            ? Config.GetFloatParam(GodTreeFuncID.CREATE_TA_RAISE_VIEW_VAL)
            : LevelCfgMgr.Instance.GetViewChangeCfg(Config.GetIntParam(GodTreeFuncID.DEF_RAISE_VIEW_VAL))?.ViewChgValue;
        if (view is { } size)
            BattleSys.Instance.CameraMgr.SetCameraVisualByGodTree(size, inBuild);

        UI.HandelGodTreeBuildState(inBuild);
    }

    public void ShowBuildMarks(bool isShown)
    {
        foreach (var bed in MyCreateItemList)
            (bed.ShowVisual as ShenJiInfoVisual)?.ShowBuildMark(isShown);
    }

    /// <summary>Handles a tap on the battlefield, which opens the actions of a build place while the player is building.</summary>
    /// <returns>Whether a build place was hit.</returns>
    public bool OnClickScreenHandel(float x, float z)
    {
        if (!InBuildState || m_allCreatePos.Find(bed => IsPointInPlace(bed, x, z)) is not { } hit)
            return false;

        if (!RefuseIfTaken(hit))
            UI.ShowBattleShenJiOperateWidget(hit);

        return true;
    }

    /// <summary>Returns true, with a tip, if the place belongs to a teammate.</summary>
    public static bool RefuseIfTaken(LevelItemVisual bed)
    {
        if (CanOperate(bed))
            return false;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GODTREE_TEAMMATES_PLACE);
        return true;
    }

    /// <summary>Whether the player has built his own machine as often as he has brought it.</summary>
    public bool CheckSelfShenJiIsExistMaxNum(uint shenJiId, out int maxExistNum)
    {
        maxExistNum = m_warShenJiIds.Count(id => id == shenJiId);
        return GetCurCreateShenJiData().Count(tower => !tower.IsFormSys && tower.ID == shenJiId) >= maxExistNum;
    }

    /// <summary>The machines on the build places that the player may use.</summary>
    public IEnumerable<GodTreeShenJiData> GetCurCreateShenJiData() =>
        MyCreateItemList.Select(static bed => ((MapItemBedEntity)bed.Entity).GodTreeShenJiData).OfType<GodTreeShenJiData>();

    private static bool CanOperate(LevelItemVisual bed) =>
        BattleCoreSys.Instance.GetCurrCtrlEntity() is { } hero && ((MapItemBedEntity)bed.Entity).CheckCanOperate(hero);

    private static bool IsPointInPlace(LevelItemVisual bed, float x, float z) => MonsterCfgMgr.Instance.GetMapItemCfg(bed.Entity.ItemID) is { } cfg
        && Math.Abs(x - bed.Position.X) <= cfg.Width / 2 && Math.Abs(z - bed.Position.Z) <= cfg.Height / 2;
}
