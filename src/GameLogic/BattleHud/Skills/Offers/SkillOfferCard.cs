/*
 * Turns an offered skill id into a card for the level that the player would reach. RefreshData
 * stores the ids, looks up the library entry and hands it to ShowOffer, which sets background,
 * name, stars and marks and then passes the partner skill to ShowPartner. Subclasses supply the
 * three backgrounds and the partner's display, and may extend ShowOffer. Cards are reused between
 * offers, so RefreshData must run again for each one.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Card of an offered skill, with the level that the skill would have.</summary>
public abstract class SkillOfferCard<T> : UIEventItem<T>, ILvUpSkillItem where T : SkillOfferCard<T>
{
    [Child("m_imgNormal")] private Image m_imgNormal;
    [Child("m_textName")] private ZorText m_textName;
    [Child("m_goKey/m_textKey")] private ZorText m_textKey;
    [Child("m_tfStarRoot")] private SkillStars m_stars;
    [Child("m_skill")] private SkillTile m_skill;
    private SceneObject m_goNew, m_goRedStar;

    public int m_index { get; private set; }

    /// <inheritdoc/>
    public RandomSkillLibraryConfig? m_libraryConfig { get; private set; }

    /// <summary>The offer's id.</summary>
    protected uint m_gid { get; private set; }

    protected int m_skillId { get; private set; }

    protected abstract string AttackBg { get; }

    protected abstract string DefendBg { get; }

    protected abstract string SuperBg { get; }

    public void RefreshData(int skillId, uint gid, int index)
    {
        m_skillId = skillId;
        m_gid = gid;
        m_index = index;
        // Undoes the shrinking to 0.8 that the automatic choice leaves on a reused card.
        transform.LocalScale = Vector3.One;
        m_textKey.Text = $"{index + 1}";
        // Offers the next level: a skill at level 2 is looked up as level 3. Role id 0 is asked
        // when there is no player data.
        var level = BattleSys.Instance.LogicVisual.GetPlayerSkillLevel(DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0, (uint)skillId) + 1;
        m_libraryConfig = SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skillId, level);
        m_skill.ShowSkill(m_libraryConfig);
        if (m_libraryConfig is { } config)
            ShowOffer(config, RandomSkillDisplay.Of(config));
    }

    protected override void OnDestroy() => GameEvent.Get<IBattleUI>().CloseSkillTipUI();

    /// <param name="display">Null when the tables lack the offered skill or item.</param>
    protected virtual void ShowOffer(RandomSkillLibraryConfig config, RandomSkillDisplay? display)
    {
        // Checked before the class, so a super weapon that is also an attack gets SuperBg.
        var isSuper = config.IsSuperWeapon == 1;
        UICommonCfg.SetSprite(m_imgNormal, isSuper ? SuperBg : config.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncATKType ? AttackBg : DefendBg);
        if (display?.Name is { } skill)
            m_textName.Text = G.R(GetNameText(config), skill);

        m_goRedStar.SetActive(isSuper);
        // Init must stay on the left of &&: with the operands swapped, the stars would not be
        // filled for levels above 1.
        m_goNew.SetActive(m_stars.Init(config) && config.Level == 1);
        var partner = SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(config.SkillIDVisual, 1);
        ShowPartner(partner is null ? null : RandomSkillDisplay.Of(partner));
    }

    /// <summary>Shows the skill that this one strengthens; null if there is none.</summary>
    protected abstract void ShowPartner(RandomSkillDisplay? partner);

    /// <summary>
    /// The order matters: an entry of another FuncType is named as a supply even if IsSuperWeapon
    /// is 1.
    /// </summary>
    private static TextDefine GetNameText(RandomSkillLibraryConfig config) => config switch
    {
        { FuncType: not (int)RandomSkillType.AttachSkillIDType } => TextDefine.ID_LABEL_SKILL_SUPPLY,
        { IsSuperWeapon: 1 } => TextDefine.ID_LABEL_SKILL_SUPER_WEAPON,
        _ => TextDefine.ID_LABEL_SKILL_PLAIN_NAME,
    };
}
