/*
 * Adds the description, the partner skill and a confirm button to what the base card shows.
 * RefreshData in the base stores the ids and calls ShowOffer, which in turn calls ShowPartner. The
 * button answers the offer with those stored ids, so the card has to be filled before it is
 * pressed.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Large card of an offered skill, with its description.</summary>
public sealed class NewLvUpSkillItem : SkillOfferCard<NewLvUpSkillItem>
{
    private const int c_minKoreanSize = 15;

    private ZorText m_textDes, m_textCompose;
    private Image m_imgComposeIcon;
    private SceneObject m_goCompose;
    private Button m_btnConfirm;

    protected override string AttackBg => "zd_board_jn_skill_02";

    protected override string DefendBg => "zd_board_jn_skill_01";

    protected override string SuperBg => "zd_board_jn_skill_03";

    protected override void BindMemberProperty()
    {
        m_btnConfirm.Clicked.Add(OnClickConfirmBtn);
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.KR)
        {
            m_textDes.BestFit = true;
            m_textDes.MinSize = c_minKoreanSize;
        }
    }

    protected override void ShowOffer(RandomSkillLibraryConfig config, RandomSkillDisplay? display)
    {
        base.ShowOffer(config, display);
        if (display?.Desc is { } desc)
            m_textDes.Text = desc;
    }

    protected override void ShowPartner(RandomSkillDisplay? partner)
    {
        // Set on each call, also for null, because a card is refilled for later offers and must
        // drop the earlier partner.
        m_goCompose.SetActive(partner is not null);
        if (partner is null)
            return;

        UICommonCfg.SetSprite(m_imgComposeIcon, partner.Icon);
        m_textCompose.Text = partner.Name ?? "";
    }

    private void OnClickConfirmBtn()
    {
        // Sends the choice first, then asks the battle UI to hide the window.
        BattleCoreSys.Instance.SelectRandomSkill(m_gid, m_skillId);
        GameEvent.Get<IBattleUI>().HideShowRandomSkillUI();
    }
}
