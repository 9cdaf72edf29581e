using Engine;

namespace Q9Game;

/// <summary>The hero's ultimate skills, once he has one.</summary>
public sealed partial class BattleMainUI
{
    private RectTransform m_goSkillNode;
    private WuXueSkillWidget? m_moves;

    private void CreateMoves() => m_moves ??= CreateWidgetByType<WuXueSkillWidget>(m_goSkillNode);
}
