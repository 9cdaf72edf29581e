namespace Q9Game;

/// <summary>Window with the rules of an activity.</summary>
public sealed class CommonActivityRuleUI : RuleUI
{
    public void InitXianGuoRule() => InitContent(TextDefine.ID_LABEL_FEAST_RULES);
}
