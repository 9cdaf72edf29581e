/*
 * Shows the mount's stage, level, speed and stars, and offers the next step: a level, or a
 * break-through when the stage's limit is reached. Both buttons end in CheckAndSend, which checks
 * the limits and the price again at the click before a request goes out.
 */
namespace Q9Game;

/// <summary>Page to upgrade the mount's level. After ten levels a break-through leads to the next stage.</summary>
public sealed class HorseMainUIBaseInfoPage : ChildPageBase
{
    private const int c_levelsPerStage = 10;

    private ZorText m_textLv, m_textSpeed;
    [Child] private FashionStarNode m_stars;
    [Child] private AttrChangeList m_attrs;
    [Child] private StepBar m_step;

    private static HorseSys Horse => HorseSys.Instance;

    public override void RefreshCurrentChildPage()
    {
        if (Horse.GetCurHorseLvCfg() is not { } level || Horse.GetCurHorseStageCfg() is not { } stage)
            return;

        // Right after a break-through the mount still has the level that it needed for it. Its new stage begins with the name of level 0.
        var named = level.Level == stage.BreakLevel ? HorseCfgMgr.Instance.GetHorseLvCfg(0) : level;
        m_textLv.Text = $"{stage.StageName} · {named?.LevelName}";
        m_textSpeed.Text = G.R(TextDefine.ID_LABEL_HORSE_SPEED, MathF.Round(stage.AddSpeed * 100, 2));
        // Level 23 in stage 3 gives 23 - 20 = 3 stars. Level 20 gives ten in stage 2, but none
        // right after the break-through to stage 3.
        m_stars.SetStar(Math.Clamp((int)level.Level - (((int)stage.Stage - 1) * c_levelsPerStage), 0, c_levelsPerStage), c_levelsPerStage);

        var isBreak = Horse.IsStageLimitLvUp;
        // A step changes either the stage's or the level's attributes, so the unchanged half is
        // added to the next values too. Otherwise it would look lost. At the end of the table next
        // is null.
        var next = isBreak ? Horse.GetNextHorseStageCfg()?.AttrList.Concat(level.AttrList) : Horse.GetNextHorseLvCfg()?.AttrList.Concat(stage.AttrList);
        m_attrs.ShowAttrs(level.AttrList.Concat(stage.AttrList), next, onlyChanges: true);
        if (isBreak)
            m_step.ShowStep(Horse.NextPrice, TextDefine.ID_BTN_BREAK_THROUGH, Horse.IsCanStageUp(), BreakThrough);
        else
            m_step.ShowStep(Horse.NextPrice, TextDefine.ID_BTN_LEVEL_UP, Horse.IsCanLvUp(), LevelUp);
    }

    private static void BreakThrough() => CheckAndSend(isLvUp: false, HorseNetMsgMgr.Instance.HorseStageUpReq);

    private static void LevelUp() => CheckAndSend(isLvUp: true, HorseNetMsgMgr.Instance.HorseLevelUpReq);

    private static void CheckAndSend(bool isLvUp, Action send)
    {
        // The tip covers the player's level. A break-through stopped by IsHorseLvLimitStageUp ends
        // without a message.
        if (Horse.IsLvLimit(isLvUp))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PLAYER_LV_NOT_ENOUGH);
        else if (isLvUp || !Horse.IsHorseLvLimitStageUp())
            Horse.NextPrice?.RunIfAffordable(send, afterPurchase: true);
    }
}
