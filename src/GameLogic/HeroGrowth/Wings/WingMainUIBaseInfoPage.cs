namespace Q9Game;

/// <summary>Page to upgrade the wings' level. After ten levels a break-through leads to the next stage.</summary>
public sealed class WingMainUIBaseInfoPage : ChildPageBase
{
    private const int c_levelsPerStage = 10;

    [Child] private FashionStarNode m_stars;
    [Child] private AttrChangeList m_attrs;
    [Child] private StepBar m_step;
    private ZorText m_textLv;

    private static WingDataMgr Wing => WingDataMgr.Instance;

    public override void RefreshCurrentChildPage()
    {
        if (Wing.GetCurWingLvCfg() is not { } level || Wing.GetCurWingStageCfg() is not { } stage)
            return;

        m_textLv.Text = $"{stage.StageName} · {level.LevelName}";
        m_stars.SetStar(Math.Clamp((int)level.Level - (((int)stage.Stage - 1) * c_levelsPerStage), 0, c_levelsPerStage), c_levelsPerStage);
        var next = Wing.IsStageLimitLvUp
            ? Wing.GetNextWingStageCfg()?.AttrList.Concat(level.AttrList)
            : Wing.GetNextWingLvCfg()?.AttrList.Concat(stage.AttrList);
        m_attrs.ShowAttrs(level.AttrList.Concat(stage.AttrList), next, onlyChanges: true);
        var caption = Wing.IsStageLimitLvUp ? TextDefine.ID_BTN_GROWTH_ADVANCE : TextDefine.ID_BTN_GROWTH_LEVEL_UP;
        m_step.ShowStep(Wing.NextPrice, caption, Wing.CheckPageRedPoint(EnumWingMainUITabType.TypeBaseInfo), TakeNextStep);
    }

    private static void TakeNextStep()
    {
        // For a break-through the hero's level is checked before the price, for a level after it. What the next stage requires is checked by the server.
        if (Wing.IsStageLimitLvUp && Wing.IsLvLimit(isLvUp: true))
            ShowHeroLevelTooLow();
        else if (!Wing.IsStageLimitLvUp || !Wing.IsWingLvLimitStage)
            Wing.NextPrice?.RunIfAffordable(SendNextStep, TextDefine.ID_LABEL_WING_UPLEVEL_ITEM_ENOUGH_TIP);
    }

    private static void SendNextStep()
    {
        if (Wing.IsLvLimit(isLvUp: true))
            ShowHeroLevelTooLow();
        else if (Wing.IsStageLimitLvUp)
            WingNetMgr.Instance.SendWingStageUpReq();
        else
            WingNetMgr.Instance.SendWingLevelUpReq();
    }

    private static void ShowHeroLevelTooLow() => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WING_UPLEVEL_ROLE_LEVEL_ENOUGH_TIP);
}
