using ResDef;

namespace Q9Game;

/// <summary>Icon, name and description of an entry of the random skill library, whatever it stands for.</summary>
/// <param name="Name">Null leaves the text as it is; so does a null <paramref name="Desc"/>.</param>
public sealed record RandomSkillDisplay(string Icon, string? Name = null, string? Desc = null)
{
    /// <returns>Null if the tables lack what the entry stands for.</returns>
    public static RandomSkillDisplay? Of(RandomSkillLibraryConfig config) => (RandomSkillType)config.FuncType switch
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

    private static RandomSkillDisplay Of(BootyBaseShowData reward) => new(reward.Icon, reward.ItemName, reward.Des);
}
