namespace Q9Game;

/// <summary>Shows the defending player himself as the last unit of his lineup.</summary>
public static class RoyalBattleLord
{
    public static void ShowOn(LineupTile tile, LineupRival lord)
    {
        tile.ShowPortrait(new(lord.HeadIcon ?? "", LineupWave.LordFrame), G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_CHENG_ZHU));
        tile.BindClickEvent(
            _ => UISys.Mgr.ShowTipMsg(lord.IsSelf ? TextDefine.ID_LABEL_ROYAL_BATTLE_CLICK_MYSELF : TextDefine.ID_LABEL_ROYAL_BATTLE_CLICK_OTHER));
    }
}
