/*
 * Shows an icon, a name and a damage amount, taken from the skill tables for an ultimate skill and
 * from the pet data for a pet, through the common Show.
 */
using Engine;

namespace Q9Game;

/// <summary>The damage of an ultimate skill or of a pet.</summary>
public sealed class InjuryStatisticsUIOtherItem : UIEventItem<InjuryStatisticsUIOtherItem>
{
    private Image m_imgQuality, m_imgIcon;
    private ZorText m_textName, m_textValue;

    public void InitJueJi(uint skillID, ulong damage)
    {
        // Skills have no quality here, so the frame is hidden; pets set its sprite instead.
        m_imgQuality.SceneObject.SetActive(false);
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillID) is { } skill)
            Show(skill.SkillIcon, skill.SkillName, damage);
    }

    public void InitChongWu(uint petId, ulong damage)
    {
        // An unknown pet leaves the item as it was.
        if (ChongWuDataMgr.Instance.GetChongWuInfo(petId) is not { } pet)
            return;

        UICommonCfg.SetSprite(m_imgQuality, UICommonCfg.GetItemQualityImgName(pet.Quality));
        Show(pet.GetCurPetIcon(), pet.BaseConfig?.PetName ?? "", damage);
    }

    private void Show(string icon, string name, ulong damage)
    {
        UICommonCfg.SetSprite(m_imgIcon, icon);
        m_textName.Text = name;
        m_textValue.Text = G.R(TextDefine.ID_LABEL_BATTLE_DAMAGE, damage);
    }
}
