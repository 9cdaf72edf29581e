/*
 * Turns the state of a building site into the list of orders that the ring shows. CreateOrders
 * branches on whether a machine stands there: an empty site gets the player's own machine and
 * those of the battle's library, an occupied one gets removal and upgrade, both derived from
 * DescribeMachine by copying the record. Nothing is executed here; each order carries a Send
 * delegate that the ring calls on the confirming tap, and all of them end in SendOrder.
 */
using System.Numerics;
using ResDef;
using ActorOperateType = BattleCore.ActorOperateType;
using GodTreeShenJiData = BattleCore.GodTreeShenJiData;
using MapItemBedEntity = BattleCore.MapItemBedEntity;

namespace Q9Game;

/// <summary>Creates the actions for a building site: build a machine on an empty one, else remove or upgrade the machine there.</summary>
public static class ShenJiOrders
{
    private static GodTreeConfigMgr Config => GodTreeConfigMgr.Instance;

    /// <summary>
    /// Removal has to come first: on opening, the ring takes model and range from the first order,
    /// and only this one keeps the machine's current range, while the upgrade carries that of the
    /// next level.
    /// </summary>
    public static IEnumerable<ShenJiOrder> CreateOrders(MapItemBedEntity bed, Vector3 place) =>
        bed.GodTreeShenJiData is { } tower ? [CreateRemoveOrder(bed.Index, tower), CreateUpgradeOrder(bed.Index, tower, place)] : CreateBuildOrders(bed.Index);

    private static IEnumerable<ShenJiOrder> CreateBuildOrders(int bed)
    {
        var data = GodTreeDataMgr.Instance;
        // The player's own machine costs no ore; its limit is the number already standing, which
        // disables the order with a reason instead of hiding it.
        if (ShenJiDataMgr.Instance.GetShenJiData(data.GetCurWarShenJiId()) is { } own)
        {
            var isFull = data.CheckSelfShenJiIsExistMaxNum(own.ID, out var most);
            yield return new(own.BattleIcon, own.ShowName, ShenJiCfgMgr.GetSkillDesc(own.CurSkillId), own.AttackShowRange, 0,
                () => SendOrder(SysEffectSoundID.SysSoundShenJiBuild, own.ID, ActorOperateType.CreateShenJi, bed))
            {
                Label = own.ShowName,
                ModelId = own.ModelID,
                Quality = own.Quality,
                DisabledReason = isFull ? G.R(TextDefine.ID_TIPS_GODTREE_MOST_MACHINES, TextConfigMgr.Instance.NumberToChinese(most)) : null,
            };
        }

        foreach (var row in Config.GetShenJiLibraryConfigsByLibraryID(data.InBattleCommonLibraryID))
        {
            // A library row needs both its refit and its level 1 entry, which supply name, icon,
            // model, skill and range; without either it is skipped.
            if (ShenJiCfgMgr.Instance.GetRefitCfg(row.ShenJiID) is not { } refit || Config.GetBuildDevelopCfg(row.ShenJiID, 1) is not { } first)
                continue;

            yield return new(refit.RefitBattleIcon, GetMachineName(refit.RefitID, 1), ShenJiCfgMgr.GetSkillDesc(first.SkillID), first.AiRange, row.BuildCost,
                () => SendOrder(SysEffectSoundID.SysSoundShenJiBuild, refit.RefitID, ActorOperateType.CreateShenJiFromSys, bed))
            {
                Label = refit.RefitName,
                ModelId = refit.ModelID,
                Quality = refit.RefitQuality,
            };
        }
    }

    private static ShenJiOrder CreateUpgradeOrder(int bed, GodTreeShenJiData tower, Vector3 place)
    {
        var standing = DescribeMachine(tower, "mark_up");
        var now = Config.GetBuildDevelopCfg(tower.ID, tower.StrongLv);
        var next = Config.GetBuildDevelopCfg(tower.ID, tower.StrongLv + 1);
        // Three cases end here: a machine of the player's own, which has no levels to buy, a
        // current level without an entry, and the highest level. IsAtMaximum makes the ring ignore
        // taps, so the empty Send is kept.
        if (!tower.IsFormSys || now is null || next is null)
        {
            return standing with
            {
                Caption = G.R(tower.IsFormSys ? TextDefine.ID_LABEL_GODTREE_MAX : TextDefine.ID_LABEL_GODTREE_MACHINE_FIXED),
                IsAtMaximum = true,
            };
        }

        // The price stands in the row of the current level, but range and skill come from the
        // next: going from level 2 to 3 costs row 2's BuildCost and shows row 3's range.
        return standing with
        {
            Label = G.R(TextDefine.ID_BTN_LEVEL_UP),
            Desc = $"{standing.Desc}\n{G.R(TextDefine.ID_LABEL_GODTREE_MACHINE_NEXT, ShenJiCfgMgr.GetSkillDesc(next.SkillID))}",
            Range = next.AiRange, Cost = now.BuildCost,
            Send = () =>
            {
                // Checked on sending, because the hero may have died since the ring was opened.
                if (BattleSys.Instance.GetMainPlayerEntity() is { IsDied: true })
                    return;

                // Z points up on the screen.
                var above = new Vector3(0, 0, Config.GetFloatParam(GodTreeFuncID.UPGRADE_TA_EFFECT_POS_Y_OFFSET));
                GameEvent.Get<IBattleUI>().ShowModelTranslataEffect((uint)Config.GetIntParam(GodTreeFuncID.UPGRADE_TA_EFFECT_ID), place + above);
                SendOrder(SysEffectSoundID.SysSoundShenJiUpgrade, (uint)bed, ActorOperateType.UpgradeActor);
            },
        };
    }

    private static ShenJiOrder CreateRemoveOrder(int bed, GodTreeShenJiData tower)
    {
        // A parameter of 0.5 gives "+50%". The caption takes the place of the cost, which stays 0,
        // so lack of ore can't block a removal.
        var refund = tower.IsFormSys ? $"+{100 * Config.GetFloatParam(GodTreeFuncID.DESTROY_TA_PROVIDE_LINGQI_VAL):0}%" : "0";
        return DescribeMachine(tower, "icon_cross") with
        {
            Label = G.R(TextDefine.ID_BTN_GOD_TREE_CLEAR),
            Caption = refund,
            IsRemoval = true,
            Send = () => SendOrder(SysEffectSoundID.SysSoundShenJiDestroy, (uint)bed, ActorOperateType.DestroyActor),
        };
    }

    /// <summary>Creates an action with the machine's current name, description and range, which does nothing yet.</summary>
    private static ShenJiOrder DescribeMachine(GodTreeShenJiData tower, string icon)
    {
        // If the own machine's data isn't found, the config tables below are tried.
        if (!tower.IsFormSys && ShenJiDataMgr.Instance.GetShenJiData(tower.ID) is { } own)
            return new(icon, own.ShowName, ShenJiCfgMgr.GetSkillDesc(own.CurSkillId), own.AttackShowRange, 0, static () => { }) { ModelId = own.ModelID };

        var now = Config.GetBuildDevelopCfg(tower.ID, tower.StrongLv);
        return new(icon, GetMachineName(tower.RefitID, tower.StrongLv), ShenJiCfgMgr.GetSkillDesc(now?.SkillID), now?.AiRange ?? 0, 0, static () => { })
        {
            // Model 0 makes the ring hide its preview.
            ModelId = ShenJiCfgMgr.Instance.GetRefitCfg(tower.RefitID)?.ModelID ?? 0,
        };
    }

    private static string GetMachineName(uint refitId, uint level) =>
        ShenJiCfgMgr.Instance.GetRefitCfg(refitId)?.RefitName + G.R(TextDefine.ID_LABEL_GODTREE_MACHINE_LEVEL, level);

    /// <summary>
    /// For building, id is the machine and bed the site. For upgrade and removal, id is the site's
    /// index itself and bed stays 0. The sound plays only if the order is accepted.
    /// </summary>
    private static void SendOrder(SysEffectSoundID sound, uint id, ActorOperateType order, int bed = 0)
    {
        if (BattleCoreSys.Instance.ActorOperateOrder(id, (byte)order, bed))
            AudioSys.GameMgr.PlayUISoundEffect(sound);
    }
}
