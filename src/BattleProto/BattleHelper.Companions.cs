/*
 * Converts the companion lists between PlayerCreateParam and the server's CSLevelActorBaseData.
 * ReadCompanions and WriteCompanions mirror each other, so a field added to one needs its
 * counterpart in the other. Both pass a small conversion per entry to the shared Read and Write
 * helpers, and pets also hand their attributes to BattleAttrUtil. The two sides differ in a few
 * names and in where the retainers' suit level is kept.
 */
using BattleCore;
using net;

namespace Q9Game;

/// <summary>Converts a player's pets, magic treasures, transformations, machines and retainers.</summary>
public static partial class BattleHelper
{
    private static void ReadCompanions(PlayerCreateParam param, CSLevelActorBaseData data)
    {
        // The pet's attributes are filled in place after construction, because CSAttrToBattleAttr
        // changes an existing object and returns nothing.
        Read(data.PetData, param.m_petList, static data =>
        {
            var pet = new PetCreateParam { m_petID = data.PetID, m_level = data.Level, m_quality = data.Quality, m_huanHuaId = data.HuanHuaID };
            BattleAttrUtil.CSAttrToBattleAttr(data.AttrData, pet.m_attrData);
            return pet;
        });
        Read(data.FaBaoList, param.m_fabaoList, static data => new FaBaoEntry
        {
            FaBaoID = data.FaBaoID,
            Star = data.Star,
            Quality = data.Quality,
            ResonanceID = data.ResonanceID,
            ResonanceStar = data.ResonanceStar,
        });
        Read(data.BianShenList, param.m_allBianShenList, static data =>
        {
            var bianShen = new BianShenEntry { m_bianShenType = data.BianShenType, m_bianShenStarLv = data.StarLevel };
            foreach (var skill in data.BianShenSkillList)
            {
                // A zero is an empty slot and is skipped: 101, 0, 205 adds 101 and then 205.
                if (skill != 0)
                    bianShen.AddSkillId(skill);
            }

            return bianShen;
        });
        // Level becomes StrongLv and StarLevel becomes StageLv; WriteCompanions has to reverse the
        // same pairs.
        Read(data.ShenJiData.ShenJiList, param.m_allShenJiList, static data => new ShenJiEntry
        {
            ShenJiID = data.ShenJiID,
            StrongLv = data.Level,
            StageLv = data.StarLevel,
            RefitID = data.RefitID,
            RefitStarLv = data.RefitStarLevel,
        });
        var menKeData = data.BattleMenKeData;
        // The record holds one suit level for the whole list, so it is copied into each entry. The
        // lambda captures menKeData for this and can't be static like the others.
        Read(menKeData.MenKeList, param.m_allMenKeList, data => new MenKeEntry
        {
            m_qualitySuitID = menKeData.QualitySuitLevel,
            m_slotID = data.StationID,
            m_menKeID = data.MenKeID,
            m_level = data.Level,
            m_slotEquipSuitLevel = data.EquipSuitLevel,
        });
    }

    private static void WriteCompanions(PlayerCreateParam param, CSLevelActorBaseData data)
    {
        Write(param.m_petList, data.PetData, CSLevelActorBaseData.PetDataMax, static (pet, to) =>
        {
            to.PetID = pet.m_petID;
            to.Quality = pet.m_quality;
            to.Level = pet.m_level;
            to.HuanHuaID = pet.m_huanHuaId;
            BattleAttrUtil.BattleAttrToCSAttr(pet.m_attrData, to.AttrData);
        });
        Write(param.m_fabaoList, data.FaBaoList, CSLevelActorBaseData.FaBaoListMax, static (faBao, to) =>
        {
            to.FaBaoID = faBao.FaBaoID;
            to.Star = faBao.Star;
            to.Quality = faBao.Quality;
            to.ResonanceID = faBao.ResonanceID;
            to.ResonanceStar = faBao.ResonanceStar;
        });
        // Entries of type 0 are not written. FindAll returns a new list in the same order, so the
        // player's own list stays unchanged.
        var allForms = param.m_allBianShenList.FindAll(static bianShen => bianShen.m_bianShenType != 0);
        Write(allForms, data.BianShenList, CSLevelActorBaseData.BianShenListMax, static (bianShen, to) =>
        {
            to.BianShenType = bianShen.m_bianShenType;
            to.StarLevel = bianShen.m_bianShenStarLv;
            Write(bianShen.m_allSkillIdList, to.BianShenSkillList, CSBianShenBaseEntry.BianShenSkillListMax);
        });
        // RefitStarLv is narrowed to a byte, so only values from 0 to 255 arrive unchanged.
        Write(param.m_allShenJiList, data.ShenJiData.ShenJiList, CSLevelShenJiData.ShenJiListMax, static (shenJi, to) =>
        {
            to.ShenJiID = shenJi.ShenJiID;
            to.Level = shenJi.StrongLv;
            to.StarLevel = shenJi.StageLv;
            to.RefitID = shenJi.RefitID;
            to.RefitStarLevel = (byte)shenJi.RefitStarLv;
        });
        // Folds the copies made on reading back into one value: three entries that each hold 4
        // give 4. An empty list gives 0, so a suit level without retainers is lost in a round
        // trip.
        data.BattleMenKeData.QualitySuitLevel = param.m_allMenKeList.LastOrDefault()?.m_qualitySuitID ?? 0; // the same for all
        Write(param.m_allMenKeList, data.BattleMenKeData.MenKeList, CSBattleMenKeData.MenKeListMax, static (menKe, to) =>
        {
            to.StationID = menKe.m_slotID;
            to.MenKeID = menKe.m_menKeID;
            to.Level = menKe.m_level;
            to.EquipSuitLevel = menKe.m_slotEquipSuitLevel;
        });
    }
}
