using Engine;
using ResDef;

namespace Q9Game;

/// <summary>How far a skill can rise, and how far it has.</summary>
public sealed class SkillStars : UIWindowWidget
{
    private const string c_on = "zd_icon_tar_02", c_off = "zd_icon_tar_03";

    private readonly List<StarItem> m_starList = [];
    private SceneObject m_goStar;

    /// <summary>Super weapons have a mark of their own; supplies and rewards don't rise.</summary>
    /// <returns>Whether there are stars.</returns>
    public bool Init(RandomSkillLibraryConfig config)
    {
        var isSupply = config.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncSupplyType;
        var rises = config.IsSuperWeapon != 1 && config.FuncType != (int)RandomSkillType.RewardIDType && !isSupply;
        Show(rises);
        AdjustIconNum(m_starList, rises ? SkillConfigMgr.Instance.GetRandomSkillLibraryMaxLevel(config.ID) : 0, transform, m_goStar);
        for (var i = 0; i < m_starList.Count; i++) m_starList[i].SetSprite(i < config.Level ? c_on : c_off);
        return rises;
    }

    protected override void BindMemberProperty() => m_goStar.SetActive(false);
}
