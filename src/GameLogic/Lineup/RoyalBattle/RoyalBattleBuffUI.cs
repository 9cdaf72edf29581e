using Engine;

namespace Q9Game;

/// <summary>Splits a player's power in the royal battle into his own and the bonus of the season's blessing.</summary>
public sealed class RoyalBattleBuffUI : BubbleUI
{
    private ZorText m_textBaseFight, m_textBuffFight;

    public static void Open(LineupRival rival, RectTransform place)
    {
        var at = GetWorldCenter(place);
        UISys.Mgr.ShowWindowAsync<RoyalBattleBuffUI>(window =>
        {
            window.m_textBaseFight.Text = G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_ORIGINAL_FIGHT, rival.ShowData.FightVal);
            window.m_textBuffFight.Text = G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_BUFF_ATTR_FIGHT, rival.MapStarFightVal);
            window.PlaceBeside(at, place.Width / 2);
        });
    }
}
