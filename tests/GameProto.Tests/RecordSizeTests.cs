/*
 * Guards the wire layout of records through one number, the length in bytes that a packed instance
 * has. The table s_sizes pairs instances with their expected lengths, and the test packs them
 * through Wire, gathers the rows that fail or differ, and asserts that there are none. A field
 * that is forgotten, added or given another width shifts the total even while it holds its default
 * value. A deliberate change to a record therefore needs its number here changed with it, and a
 * new record is compared only once it has a row.
 */
using net;
using ProtoBase;
using static ProtoBase.PbError;

namespace GameProto.Tests;

/// <summary>Compares the packed sizes of records, which change with missing, additional or wrongly typed fields.</summary>
public class RecordSizeTests
{
    /// <summary>
    /// An empty list shows nothing of the width of its entries, so many rows fill theirs.
    /// CSNotifyMenPaiData stands here twice: 13 bytes when empty and 73 with 30 ushorts, which is
    /// 60 more at 2 bytes each. In the same way 64 uints take 256 of the 257 bytes of
    /// CSQiYuanTiLianReq, and eight CSAddQiYuanAttrEntry of 12 bytes take 96 of the 116 bytes of
    /// CSQiHunEntry. Enumerable.Repeat puts one and the same instance into all places, which is
    /// enough because only lengths are compared.
    /// </summary>
    private static readonly (BProtoBaseStruct Record, int Bytes)[] s_sizes =
    [
        (new CSNotifyMysticalGrottoData(), 51),
        (new CSMysticalGrottoStartReq(), 1),
        (new CSNotifyElementTowerActData(), 16),
        (new CSElementTowerZlAwardEntry(), 6),
        (new CSBehaviorRule(), 20),
        (new ResDef.ResBehaviorRule(), 20),
        (new CSChangeWishAwardReq { BootyList = [.. Enumerable.Repeat(new BootyEntry(), 4)] }, 24),
        (new CSNotifyXianGuoPlayerData(), 46),
        (new CSXianGuoFruitSceneData { FruitData = [.. Enumerable.Repeat(new CSXianGuoFruitEntry(), 100)] }, 1604),
        (new CSNotifyXianGuoConfigData(), 40),
        (new CSXianGuoBehaviorRule(), 20),

        (new CSCustomBossEntry(), 9),
        (new CsCustomBossGlobalRecord(), 23),
        (new CSCustomBossAwardReq(), 5),
        (new CSNotifyTribalCarnivalCfg(), 32),
        (new CSNotifyTribalCarnivalData(), 38),
        (new CSNotifyXianYuanData(), 34),
        (new CSXianYuanGlobalDataEntry(), 28),
        (new CSWuXingDungeonEventData(), 19),
        (new CSNotifyWXDungeonFloorData(), 23),
        (new CSNotifyCaveTreasureCfg(), 28),
        (new CSNotifyCaveTreasureData(), 32),
        (new CSCaveTreasurePoolDataEntry(), 9),
        (new CSNotifyGuardBlitzCfg(), 16),
        (new CSNotifyGuardBlitzData(), 26),
        (new CSGuardBlitzTreasuryAwardEntry(), 16),
        (new CSGuardBlitzTreasuryEntry(), 5),
        (new CsDuoBaoPlayerRecordEntry { RandNumList = [.. new int[1024]] }, 4118),
        (new CSDuoBaoActInputRes(), 13),
        (new CSDuoBaoActCellDataEntry(), 33),
        (new CsDuoBaoRecordEntry(), 29),

        (new CSQiYuanTiLianReq { QiYuanGIDList = [.. new uint[64]] }, 257),
        (new CSQiYuanEntry(), 13),
        (new CSQiYuanCollectRes(), 16),
        (new CSQiHunTiLianReq { QiHunGIDList = [.. new uint[64]] }, 260),
        (new CSQiHunEntry { AddQiYuanAttrList = [.. Enumerable.Repeat(new CSAddQiYuanAttrEntry(), 8)] }, 116),
        (new CSAddQiYuanAttrEntry(), 12),
        (new CSSealEntry { TalentList = [.. new int[8]] }, 56),
        (new CSTianGongEntry { JueXueList = [.. Enumerable.Repeat(new CSTianGongJueXueEntry(), 3)] }, 41),
        (new CSNotifyTianGongData(), 13),
        (new CSLianXieEntry(), 5),
        (new CSNotifyPlayerLingChiData { FiveEleList = [.. Enumerable.Repeat(new CSLingChiFiveEleEntry(), 5)] }, 52),
        (new CSNotifyPlayerLingQiData(), 12),
        (new CSNotifyFiveElemTokenData(), 13),
        (new CSNotifyMaiLuo(), 4),

        (new CSBraveRoadData(), 25),
        (new CSRecallActNotifyRes { RecallActList = [.. Enumerable.Repeat(new CSRecallActEntry(), 64)] }, 1101),
        (new CSRecallActActiveAwardNotify { ActiveAwardRecord = [.. new uint[15]] }, 64),
        (new CSAstrologyActDrawRes(), 13),
        (new CSNotifyIslandAdventureData(), 21),
        (new CSNotifyPPTTData(), 21),
        (new CSNotifyAdventureFirstData(), 12),
        (new CSXinChunLimitGiftDataRes { BuyBagData = [.. Enumerable.Repeat(new CSXinChunLimitGiftEntry(), 20)] }, 493),
        (new CSGetFestLianXuChargeAwardReq(), 9),
        (new CSGetOverdueActivityAwardRes(), 9),
        (new CSYYBPrivilegeConfigRes(), 14),
        (new CSNotifyVipServiceCfg(), 13),
        (new CSVipServiceNoticeEntry(), 10),

        (new PvpBattleResult { PlayerData = [.. Enumerable.Repeat(new PvpBattlePlayerData(), 10)] }, 284),
        (new CSBattleStepRes(), 12),
        (new CSBattleStepCreateRes(), 8),
        (new CSSelectLevelEventRes(), 17),
        (new CSNotifyEnterStageLeftTime(), 4),
        (new CSNewBroadcastNotifyRes(), 10),
        (new ParamsData(), 8),
        (new CSNotifyOfflineSpeakData { OfflineChatList = [.. Enumerable.Repeat(new CSOfflineChatEntry(), 20)] }, 244),
        (new CSItemSellReq { SellItemData = [.. Enumerable.Repeat(new CSSingleItemSellData(), 32)] }, 258),
        (new CSRoleModelInfoRes(), 26),
        (new CSWxSendTiLiDataRes { SendTiLiData = [.. Enumerable.Repeat(new CSOneWxSendTiLiData(), 200)] }, 1203),

        (new CSEquipDecomposeRes { EquipCnt = 3 }, 269),
        (new CSBianShenSmeltAttrData(), 4),
        (new CSBianShenShowData { BianShenList = [.. Enumerable.Repeat(new CSBianShenShowEntry(), 3)] }, 16),
        (new CSSummonStoveUpLvReq(), 1),
        (new CSNotifyMenPaiData(), 13),
        (new CSNotifyMenPaiData { HistoryMenPaiList = [.. new ushort[30]] }, 73),
        (new CSMenPaiFinishTaskReq(), 5),
        (new CSSendTeamCardReq(), 5),
        (new CSNotifyJiangHuTaskData(), 174),

        (new CSActorBattleAttrData(), 636),
        (new CSWorldBossSkillData { WorldBossSkillList = [.. Enumerable.Repeat(new CSWorldBossSkillEntry(), 50)] }, 404),
        (new CSBattleGodTreePlayerData(), 12),
        (new CSLevelActorRunData
        {
            ZhaoShiCdDataList = [new(), new()],
            BianShenList = [.. Enumerable.Repeat(new CSBianShenDataEntry(), 4)],
            BianShenSkillList = [.. new uint[256]],
        }, 1164),
        (new CSBattleLevelWuJingData(), 16),
        (new CSBattleLevelWorldBossData(), 44),
        (new CSBattleLevelWuGuanData(), 24),
        (new CSBattleLevelMysticalGrottoData(), 20),
        (new CSBattleGodTreeData(), 20),
        (new CSBattleLevelJiangHuBiaoData(), 32),
        (new CSBattleJiangHuBossData(), 28),
        (new CSBattleElementTowerData(), 12),
        (new CSBattleJHTaskLevelData(), 24),
        (new CSWuJingResultData(), 9),
        (new CSWorldBossResultData(), 16),
        (new CSWuGuanResultData(), 9),
        (new CSXianDaoResultData(), 4),
        (new CSRoyalBattleResultData(), 10),
        (new CSJiangHuBossResultData(), 20),
        (new CSBootyAwardItem(), 32),
        (new CSNotifyGifData(), 4),

        (new ResDef.PlayerExpConfig(), 70),
        (new ResDef.ResAttrImpactData(), 7),
        (new ResDef.LadderPriceConfig(), 16),
        (new ResDef.BootyConfig(), 52),
        (new ResDef.ItemAttributeData(), 13),

        (new BattleCore.MonsterCfg(), 278),
        (new BattleCore.MonsterTransformConfig(), 84),
        (new BattleCore.AITaskConfig(), 128),
        (new BattleCore.HatredConfig(), 27),
        (new BattleCore.HatredDistanceConfig(), 28),
        (new BattleCore.ResAttrImpactData(), 11),
        (new BattleCore.SkillAttrDamageData(), 32),
        (new BattleCore.BootyConfig(), 52),
        (new BattleCore.StationQualitySuitConfig(), 12),
        (new BattleCore.CiTieFuncConfig(), 44),
        (new BattleCore.BornPoolConfig(), 69),
        (new BattleCore.MapPathAreaConfig(), 44),
        (new BattleCore.PlayerBornPosConfig(), 88),
        (new BattleCore.LevelWaveConfig(), 49),
        (new BattleCore.MapItemCfg(), 109),
    ];

    /// <summary>
    /// One test covers the whole table, so a change to an entry type shows at once in the rows that
    /// contain it. With 4 more bytes in CSAddQiYuanAttrEntry, its own row would give 16 instead of
    /// 12, and CSQiHunEntry with eight of them 148 instead of 116. Types with one name in two
    /// namespaces are separate records with separate rows: ResAttrImpactData has 7 bytes in ResDef
    /// but 11 in BattleCore.
    /// </summary>
    [Fact]
    public void Records_have_the_expected_sizes()
    {
        // A row is also wrong if packing returns an error, even when the length happens to match.
        // The text for a row reads like "CSBehaviorRule: PB_NO_ERROR, 24 bytes instead of 20". It
        // has the type's name without the namespace, so the expected length helps to tell apart
        // two records that share a name.
        var wrong = from size in s_sizes
                    let packed = Wire.Pack(size.Record)
                    where packed.Code != ErrorType.PB_NO_ERROR || packed.Bytes.Length != size.Bytes
                    select $"{size.Record.GetType().Name}: {packed.Code}, {packed.Bytes.Length} bytes instead of {size.Bytes}";

        // The query is lazy, so the packing happens while this assertion reads it.
        Assert.Empty(wrong);
    }
}
