using net;
using ResDef;

namespace Q9Game;

/// <summary>A martial art, with its state for a player: learned, level, slot.</summary>
public sealed class WuXueInfo
{
    public WuXueBaseConfigData WuXueBaseConfigData { get; } = new();

    public WuXueLevelUpConfigData WuXueLevelUpConfigData { get; } = new();

    public uint WuXueID { get; private init; }

    public uint WuXueLevel { get; private set; } = 1;

    public bool IsActive { get; private set; }

    public WuXueInstallPos WuXueInstallPos { get; private set; }

    public bool IsMaxLevel => WuXueLevelUpConfigData.Next is null;

    public SkillBaseConfg? Skill => SkillConfigMgr.Instance.GetSkillBaseConfig(WuXueLevelUpConfigData.SkillID);

    /// <summary>Creates an art that isn't learned.</summary>
    public static WuXueInfo Create(uint wuxueId)
    {
        var info = new WuXueInfo { WuXueID = wuxueId };
        info.WuXueBaseConfigData.UpdateData(wuxueId);
        info.WuXueLevelUpConfigData.UpdateData(wuxueId, 1);
        return info;
    }

    /// <summary>Marks the art as learned, and sets its level.</summary>
    public void Learn(uint level)
    {
        IsActive = true;
        WuXueLevel = level;
        WuXueLevelUpConfigData.UpdateData(WuXueID, level);
    }

    public void UpdatePos(WuXueInstallPos pos) => WuXueInstallPos = pos;
}
