using Engine;

namespace Q9Game;

/// <summary>A floor of the tower game with its monster or its booty, or a roof.</summary>
public sealed class TowerLayerItem : UIWindowWidget
{
    [Child("m_goFigure")] private UIActorWidget m_monster;
    private Image m_imgBg, m_imgEquip;
    private ZorText m_textFignt;
    private Transform m_tfPlayer;

    public TowerLayer? Floor { get; private set; }

    public Transform HeroPlace => m_tfPlayer;

    /// <summary>Formats a fighting power. Above 100,000 it is given in units of 10,000, for which W (wan) stands.</summary>
    public static string FormatPower(long power) => power > 100000 ? $"{power / 10000}W" : $"{power}";

    public void InitLayer(TowerLayer floor, bool isOwn)
    {
        Floor = floor;
        var row = floor.Row;
        var showsBooty = floor is { HasBooty: true, HasMonster: false };
        UICommonCfg.SetSprite(m_imgBg, $"tl_{(floor.IsTop ? "roof" : "floor")}_{(isOwn ? "own" : "foe")}");
        m_imgEquip.SceneObject.SetActive(showsBooty);
        if (showsBooty)
            UICommonCfg.SetSprite(m_imgEquip, ItemConfigMgr.Instance.GetEquipCfg(row.BootyEquipID)?.Icon);

        m_textFignt.Text = floor.HasMonster ? $"<color=#b33a2b>{FormatPower(row.MonsterFight)}</color>"
            : !showsBooty ? ""
            : $"{(row.BootyFightType == 1 ? "X" : "+")}{FormatPower(row.BootyFight)}";
        var monster = floor.HasMonster ? MonsterCfgMgr.Instance.GetMonsterCfg(row.MonsterID) : null;
        m_monster.Show(monster is not null);
        if (monster is null)
            return;

        m_monster.UpdateMonsterModel(monster.ModelID, showIdle1: false);
        m_monster.ChangeScale(row.MonsterScale);
    }
}
