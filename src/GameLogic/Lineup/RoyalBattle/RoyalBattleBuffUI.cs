using Engine;

namespace Q9Game;

/// <summary>Of what a player's power in the royal battle is made: his own, and what the season's stars add.</summary>
public sealed class RoyalBattleBuffUI : BubbleUI
{
    private ZorText m_textBaseFight, m_textBuffFight;

    public static void Open(LineupRival rival, RectTransform star)
    {
        var at = MiddleOf(star);
        UISys.Mgr.ShowWindowAsync<RoyalBattleBuffUI>(window =>
        {
            window.m_textBaseFight.Text = G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_ORIGINAL_FIGHT, rival.ShowData.FightVal);
            window.m_textBuffFight.Text = G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_BUFF_ATTR_FIGHT, rival.MapStarFightVal);
            window.PlaceBeside(at);
        });
    }
}
