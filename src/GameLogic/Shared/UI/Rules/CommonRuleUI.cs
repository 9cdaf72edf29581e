namespace Q9Game;

/// <summary>Window with the rules of a feature.</summary>
public sealed class CommonRuleUI : RuleUI
{
    /// <summary>The only ranking with rules of its own.</summary>
    private const int c_rankWithRule = 1021;

    public static void Open(TextDefine rules) => UISys.Mgr.ShowWindowAsync<CommonRuleUI>(window => window.InitContent(rules));

    /// <summary>Shows a placeholder for the rules of the secret realm, which can't be played.</summary>
    public void InitBZMJMainUIRule() => InitContent("这是百战秘境规则");

    public void InitRankRule(int rankType) => InitContent(rankType == c_rankWithRule ? G.R(TextDefine.ID_LABEL_SPENDING_RULES) : "");
}
