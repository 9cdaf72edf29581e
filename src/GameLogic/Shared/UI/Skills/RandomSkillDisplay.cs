using System.Text.RegularExpressions;
using ResDef;

namespace Q9Game;

/// <summary>Icon, name and description of an entry of the random skill library, whatever it stands for.</summary>
/// <param name="Name">Null if the entry's own name is shown; so for <paramref name="Desc"/>.</param>
public sealed partial record RandomSkillDisplay(string Icon, string? Name = null, string? Desc = null)
{
    /// <summary>Number of levels for which one description names the figures.</summary>
    private const int c_steps = 3;

    /// <returns>Null if the tables lack what the entry stands for.</returns>
    public static RandomSkillDisplay? Of(RandomSkillLibraryConfig config) => (RandomSkillType)config.FuncType switch
    {
        RandomSkillType.AttachSkillIDType when SkillConfigMgr.Instance.GetSkillBaseConfig((uint)config.SkillID) is { } skill =>
            new(skill.SkillIcon, skill.SkillName, skill.SkillDesc),
        RandomSkillType.SubSkillIDType when SkillConfigMgr.Instance.GetSubSkillConfig((uint)config.SkillID) is { } skill => new(skill.SkillIcon),
        RandomSkillType.BuffIDType when BuffConfigMgr.Instance.GetBuffConfig(config.BuffID)?.buffConfig is { } buff =>
            new(buff.BuffIcon, buff.BuffName, MarkFigure(buff.BuffDesc, config.Level)),
        RandomSkillType.RewardIDType when BootyConfigMgr.Instance.GetBootyConfigByBootyID(config.RewardID) is [var booty, ..] =>
            Of(BootyHelper.GetBaseShowData(booty)),
        RandomSkillType.EffectIDType => new(config.BuffIcon, config.Name, config.Desc),
        _ => null,
    };

    /// <summary>In "10%, 20% or 30%", lets the figure of this level stand out.</summary>
    private static string MarkFigure(string desc, int level)
    {
        var figures = Percentage().Matches(desc);
        if (figures.Count != c_steps || level is < 1 or > c_steps)
            return desc;

        var own = figures[level - 1];
        return $"{desc[..own.Index]}<b><color=#3d6b4b>{own.Value}</color></b>{desc[(own.Index + own.Length)..]}";
    }

    [GeneratedRegex(@"\d+%")]
    private static partial Regex Percentage();

    private static RandomSkillDisplay Of(BootyBaseShowData reward) => new(reward.Icon, reward.ItemName, reward.Des);
}
