using ResDef;

namespace Q9Game;

/// <summary>Lets the player choose his skill for the god tree. Each change has a price.</summary>
public sealed class GodTreeSkillSelectUI : GodTreeSelectUI
{
    /// <summary>The skill in use comes first. Skills have no quality, so all of them are framed in blue.</summary>
    protected override IEnumerable<GodTreeChoice> Choices => GodTreeConfigMgr.Instance.GetGodTreeSkillConfigs()
        .Select(static row => (uint)row.SkillID)
        .Prepend(InUse)
        .Distinct()
        .Select(SkillConfigMgr.Instance.GetSkillBaseConfig)
        .OfType<SkillBaseConfg>()
        .Select(static skill => new GodTreeChoice(skill.SkillID, skill.SkillName, skill.SkillDesc, skill.SkillIcon, (int)ColorQuality.COLOR_LAN));

    protected override uint InUse => GodTreeDataMgr.Instance.GetCurWarSkillId();

    protected override bool CanConfirmAgain => true;

    protected override Cost? Price => GodTreePurchase.GetPrice(GodTreeBuyTipEnum.BuySkillTip);

    protected override void Confirm(uint id) => GameEvent.Get<IGodTreeUI>().ShowGodTreeBuyTipUI(GodTreeBuyTipEnum.BuySkillTip, id);
}
