using ResDef;

namespace Q9Game;

/// <summary>How an entry of the random skills' library is shown, whatever it stands for.</summary>
/// <param name="Name">Without one the text stays as it is; so does <paramref name="Desc"/>.</param>
public sealed record RandomSkillFace(string Icon, string? Name = null, string? Desc = null)
{
    /// <returns>None when the tables lack what the entry stands for.</returns>
    public static RandomSkillFace? Of(RandomSkillLibraryConfig config) => (RandomSkillType)config.FuncType switch
    {
        RandomSkillType.AttachSkillIDType when SkillConfigMgr.Instance.GetSkillBaseConfig((uint)config.SkillID) is { } skill =>
            new(skill.SkillIcon, skill.SkillName, skill.SkillDesc),
        RandomSkillType.SubSkillIDType when SkillConfigMgr.Instance.GetSubSkillConfig((uint)config.SkillID) is { } skill => new(skill.SkillIcon),
        RandomSkillType.BuffIDType when BuffConfigMgr.Instance.GetBuffConfig(config.BuffID)?.buffConfig is { } buff =>
            new(buff.BuffIcon, buff.BuffName, buff.BuffDesc),
        RandomSkillType.RewardIDType when BootyConfigMgr.Instance.GetBootyConfigByBootyID(config.RewardID) is [var booty, ..] =>
            Of(BootyHelper.GetBaseShowData(booty)),
        RandomSkillType.EffectIDType => new(config.BuffIcon, config.Name, config.Desc),
        _ => null,
    };

    private static RandomSkillFace Of(BootyBaseShowData reward) => new(reward.Icon, reward.ItemName, reward.Des);
}
