/*
 * Shows a skill's current and next level side by side with the price, and on confirmation sends
 * the upgrade request and closes.
 */
using ResDef;

namespace Q9Game;

/// <summary>Dialog to upgrade a skill of the mount.</summary>
public sealed class HorseSkillUpLevelPage : SkillUpDialog
{
    public void UpdatePage(uint skillGid)
    {
        if (HorseSys.Instance.GetDataMgr().GetSkillData(skillGid) is not { Config: { } now } skill)
            return;

        // A skill without an upgrade looks up id 0; when no row is found, the dialog gets null as
        // its next level.
        var next = HorseCfgMgr.Instance.GetHorseSkillConfig(skill.Upgrade?.UpgradeSkillID ?? 0);
        ShowStep(now.SkillName, DescribeLevel(now), next is null ? null : DescribeLevel(next), skill.Price, () =>
        {
            HorseNetMsgMgr.Instance.HorseSkillUpgradeReq(skillGid);
            Close();
        });

        static string DescribeLevel(HorseSkillConfig level) => $"{UICommonCfg.GetLevelMark(level.IconLv)}   {AttrWords.Join(level.AttrList, "   ")}";
    }
}
