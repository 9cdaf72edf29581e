/*
 * Turns each entry of OwnTiers into a row whose state follows from the player's own CommitCnt and
 * the claimed marks.
 */
namespace Q9Game;

/// <summary>Rewards for the fragments that the player has given himself.</summary>
public sealed class QYSHIndividualContributionUI : QYSHTiersUI
{
    public override ModalType GetModalType() => ModalType.NormalType;

    protected override IEnumerable<Tier> Tiers => Data.OwnTiers.Select(static tier => new Tier(
        G.R(TextDefine.ID_LABEL_QYSH_GIVE, tier.DrawFragment),
        tier.BootyList,
        Tier.StateOf(Data.SelfRepairCfgEntryIsGet(tier.RepairStage), Data.Picture.CommitCnt >= tier.DrawFragment),
        () => QYSHNetMgr.Instance.GetUseDrawFragmentCntAwardReq(tier.RepairStage))
    {
        // The count isn't capped: with 70 given, the tier for 50 gets (70, 50).
        Progress = ((int)Data.Picture.CommitCnt, tier.DrawFragment),
        ProgressText = TextDefine.ID_LABEL_QYSH_CONTRIBUTION_NUM,
    });
}
