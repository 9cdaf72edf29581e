using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the level of a skill as stars, out of its maximum.</summary>
public sealed class SkillStars : UIWindowWidget
{
    private const string c_on = "zd_icon_tar_02", c_off = "zd_icon_tar_03";

    private readonly List<StarItem> m_starList = [];
    private SceneObject m_goStar;

    /// <summary>Shows the stars. Super weapons have a mark of their own; supplies and rewards have no levels.</summary>
    /// <returns>Whether there are stars.</returns>
    public bool Init(RandomSkillLibraryConfig config)
    {
        var isSupply = config.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncSupplyType;
        var hasLevels = config.IsSuperWeapon != 1 && config.FuncType != (int)RandomSkillType.RewardIDType && !isSupply;
        Show(hasLevels);
        AdjustIconNum(m_starList, hasLevels ? SkillConfigMgr.Instance.GetRandomSkillLibraryMaxLevel(config.ID) : 0, transform, m_goStar);
        for (var i = 0; i < m_starList.Count; i++)
            m_starList[i].SetSprite(i < config.Level ? c_on : c_off);

        return hasLevels;
    }

    protected override void BindMemberProperty() => m_goStar.SetActive(false);
}
