using Engine;

namespace Q9Game;

/// <summary>Shows the season's blessing, a constellation, and its bonus.</summary>
public sealed class RoyalBattleSeasonWishUI : UIWindow
{
    private Image m_imgBg, m_imgTitle, m_imgBottom;
    private ZorText m_textName, m_textBonus;
    private Transform m_tfStars;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void OnCreate()
    {
        var star = RoyalBattleDataMgr.Instance.StarMapBuffID;
        if (RoyalBattleCfgMgr.Instance.GetRoyalSeasonBlessConfig(star) is not { } cfg)
            return;

        m_textName.Text = cfg.Name;
        UICommonCfg.SetSprite(m_imgBg, cfg.UpIcon);
        UICommonCfg.SetSprite(m_imgTitle, cfg.TitleIcon);
        UICommonCfg.SetSprite(m_imgBottom, cfg.BottomIcon);
        m_textBonus.Text = cfg.FightAddRatio > 1
            ? G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_FIGHT_ADD_RATIO_DEC, cfg.FightAddRatio - 1)
            : G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_CHALLENGE_UNVAILD);
        // The last two digits of the blessing's id are the number of its constellation.
        FindChild(m_tfStars, $"star{star % 100}")?.SceneObject.SetActive(true);
    }
}
