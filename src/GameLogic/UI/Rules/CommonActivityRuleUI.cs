namespace Q9Game;

/// <summary>The rules of an activity.</summary>
public sealed class CommonActivityRuleUI : RuleUI
{
    public void InitXianGuoRule() => InitContent(TextDefine.LabelId21180502);
}
