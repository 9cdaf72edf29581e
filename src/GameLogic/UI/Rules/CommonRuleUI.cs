/*
 * Fills the window inherited from RuleUI with the rules of one mode. Code that already has the
 * window calls the method for its mode, whereas Open shows the window and fills it with the entry
 * it is given. Most methods pass a TextDefine, which the base class turns into a string through
 * G.R; two pass a string themselves.
 */
namespace Q9Game;

/// <summary>The rules of a mode, one call for each.</summary>
public sealed class CommonRuleUI : RuleUI
{
    /// <summary>
    /// The text is set in the callback, since the window need not be ready when this call returns.
    /// </summary>
    public static void Open(TextDefine rules) => UISys.Mgr.ShowWindowAsync<CommonRuleUI>(window => window.InitContent(rules));

    /// <summary>The only ranking with rules of its own.</summary>
    private const int c_rankWithRule = 1021;

    public void InitXiangYangRule() => InitContent(TextDefine.ID_LABEL_XY_RULE_CONTENT);

    public void InitWorldBossRule() => InitContent(TextDefine.ID_LABEL_WORLD_BOSS_RULE_TIP);

    public void InitExperienceHell() => InitContent(TextDefine.LabelId21180091);

    public void InitMysticalGrotto() => InitContent(TextDefine.LabelId21180143);

    public void InitGreatAdventureRule() => InitContent(TextDefine.ID_LABEL_GREAT_ADVENTURE_RULE);

    public void InitThreeDayActRule() => InitContent(TextDefine.ID_LABEL_THREEDAY_RULE);

    public void InitWeekendActRule() => InitContent(TextDefine.ID_LABEL_ZMLB_RULE);

    public void InitWuGuanRule() => InitContent(TextDefine.ID_LABEL_WUGUAN_RULE);

    public void InitRoyalBattleRule() => InitContent(TextDefine.ID_LABEL_ROYAL_BATTLE_RULE);

    public void InitXianDaoRule() => InitContent(TextDefine.ID_LABEL_XDXD_WANFA_TIPS);

    public void InitGodTreeRule() => InitContent(TextDefine.ID_LABEL_GODTREE_WANFA_TIPS);

    public void InitZaiXianQiQianRule() => InitContent(TextDefine.ID_LABEL_ZXQQ_RULE);

    public void InitJiangHuThiefRule() => InitContent(TextDefine.ID_LABEL_JIANGHU_THIEF_RULE);

    public void InitJiangHuBossRule() => InitContent(TextDefine.LabelId21180644);

    public void InitFireworksRule() => InitContent(TextDefine.ID_LABEL_FIRE_WORKS_RULE);

    public void InitBZMJMainUIRule() => InitContent("这是百战秘境规则");

    /// <summary>
    /// Looks the entry up here because both branches must be strings, which selects the base's
    /// public overload.
    /// </summary>
    public void InitRankRule(int rankType) => InitContent(rankType == c_rankWithRule ? G.R(TextDefine.LabelId21180645) : "");
}
