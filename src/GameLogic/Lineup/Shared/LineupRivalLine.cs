using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Head, name and power of a player or a robot. A tap on the head opens his details.</summary>
public sealed class LineupRivalLine : UIWindowWidget
{
    [Child] private PlayerHeadItem m_itemHead;
    [Child] private Image? m_imgSex;
    private ZorText m_textRoleName, m_textFighting;

    /// <param name="name">Replaces the name without the server.</param>
    /// <param name="robotTip">Shown when a robot's head is tapped.</param>
    public void ShowRival(
        LineupMode mode, LineupRival rival, string? name = null, TextDefine robotTip = TextDefine.ID_TIPS_LINEUP_ONLY_KEEPS_GATE)
    {
        rival.ShowHead(m_itemHead);
        m_itemHead.BinkAction(() =>
        {
            if (!BattleSys.Instance.IsInBattle())
                rival.ShowDetail(robotTip);
        });
        UICommonCfg.SetSprite(m_imgSex, UICommonCfg.GetSexIcon(rival.IsRobot ? RoleBodyType.ROLE_BODY_MALE : (RoleBodyType)rival.ShowData.BodyType));
        m_textRoleName.Text = name ?? mode.GetNameWithoutServer(rival);
        m_textFighting.Text = $"{rival.FightVal}";
    }
}
