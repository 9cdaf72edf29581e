using ResDef;
using static ResDef.FuncType;

namespace PracticeServer;

/// <summary>The functions that a hero has unlocked. They stay open to him when a later version opens them at a higher level.</summary>
public sealed class OpenedFunctions
{
    /// <summary>
    /// Former opening levels of the functions that open at a higher one now. Heroes from saves without a list of functions get theirs by these levels.
    /// </summary>
    private static readonly Dictionary<FuncType, int> s_earlier = new (int Level, FuncType[] Functions)[]
    {
        (2, [FUNC_TYPE_ACHIEVE, FUNC_TYPE_PET_SKILLMAP]),
        (3, [FUNC_TYPE_SHOP_MYSTERIOUS]),
        (4, [FUNC_TYPE_RANK, FUNC_TYPE_CUSTOM_SEVEN_DAY, FUNC_TYPE_ACTIVITY]),
        (5, [FUNC_TYPE_FIRST_CHARGE, FUNC_TYPE_SECOND_CHARGE]),
        (5, [FUNC_TYPE_JINGJIE]),
        (6, [FUNC_TYPE_JIANGHU, FUNC_TYPE_JIANGHU_BIANSHEN, FUNC_TYPE_JIANGHU_EMOJI, FUNC_TYPE_JIANGHU_SHOP, FUNC_TYPE_JIANGHU_TASK]),
        (6, [FUNC_TYPE_BIANSHEN, FUNC_TYPE_FASHION_YUANFEN, FUNC_TYPE_JIUSI, FUNC_TYPE_QXL, FUNC_TYPE_WLMZ]),
        (6, [FUNC_TYPE_WHEEL, FUNC_TYPE_TIMELIMIT_BOOTY, FUNC_TYPE_MONTH_CARD_ACT, FUNC_TYPE_SUPER_VIP]),
        (6, [FUNC_TYPE_EQUIP_REFINEMENT]),
        (7, [FUNC_TYPE_HORSE, FUNC_TYPE_LV_ELITE, FUNC_TYPE_WUGUAN, FUNC_TYPE_XIANGUO, FUNC_TYPE_XIA_KE_XING]),
        (7, [FUNC_TYPE_DANYAO]),
        (8, [FUNC_TYPE_MENPAI, FUNC_TYPE_FABAONEW, FUNC_TYPE_MEN_KE, FUNC_TYPE_SJG, FUNC_TYPE_HORSE_FASHION, FUNC_TYPE_CROSS_SVR_RANK]),
        (8, [FUNC_TYPE_JIANGHU_THIEF, FUNC_TYPE_PRAY, FUNC_TYPE_SUPER_LIMIT_GIFT, FUNC_TYPE_TARGETGIFT_LEVEL, FUNC_TYPE_TARGETGIFT_CHAPTER]),
        (8, [FUNC_TYPE_DIANCANG, FUNC_TYPE_DANYAO_COOKING]),
        (9, [FUNC_TYPE_HORSESKILL, FUNC_TYPE_HELL, FUNC_TYPE_XIAKE_VALUE]),
        (9, [FUNC_TYPE_ZHAOCAIMAO, FUNC_TYPE_COMM_MINI_GAME_BTN, FUNC_TYPE_TARGETGIFT_LOSE_CHAPTER]),
        (9, [FUNC_TYPE_PET_HUANHUA]),
        (10, [FUNC_TYPE_ZHEN_FA, FUNC_TYPE_GROTTO, FUNC_TYPE_THEME_EXCHANGE_MALL]),
        (10, [FUNC_TYPE_JING_MAI, FUNC_TYPE_EQUIP_HORSESKILL_COMPOSE, FUNC_TYPE_EQUIP_FARAME_FASHION]),
        (11, [FUNC_TYPE_SHEN_JI, FUNC_TYPE_SINGLE_CHARGE]),
        (11, [FUNC_TYPE_HORSE_AWAKE]),
        (12, [FUNC_TYPE_WING, FUNC_TYPE_WING_FASION, FUNC_TYPE_SUMMON, FUNC_TYPE_ELEMENT_TOWER, FUNC_TYPE_GODTREE, FUNC_TYPE_JIANGHU_BOSS]),
        (12, [FUNC_TYPE_FIREWORKS_BUTTON, FUNC_TYPE_FIREWORKS_GUAN_XING_TAI, FUNC_TYPE_PERSONAL_DIAMOND_DIY]),
        (12, [FUNC_TYPE_PET_SECOND_POS, FUNC_TYPE_BIANSHEN_SMELT]),
        (13, [FUNC_TYPE_WING_SOUL, FUNC_TYPE_STAR_MAP, FUNC_TYPE_LUCKY_WEEK_CARD]),
        (14, [FUNC_TYPE_JIANGHU_REWARD, FUNC_TYPE_ROYAL_BATTLE, FUNC_TYPE_QUESTIONNAIRE]),
        (15, [FUNC_TYPE_PERSONAL_DIY]),
        (15, [FUNC_TYPE_WING_AWAKE]),
        (16, [FUNC_TYPE_TARGETGIFT_FASHION, FUNC_TYPE_JIANGHU_QUIZ]),
        (18, [FUNC_TYPE_TARGETGIFT_GROWTH]),
        (20, [FUNC_TYPE_TARGETGIFT_RANK]),
    }.SelectMany(static row => row.Functions, static (row, func) => (func, row.Level)).ToDictionary();

    public HashSet<uint> Functions = [];

    /// <summary>The functions that the hero has unlocked. The list is made here for a hero whose save has none yet.</summary>
    public static HashSet<uint> Of(Role role)
    {
        var own = role.Get<OpenedFunctions>().Functions;
        if (own.Count > 0)
            return own;

        // The first tasks got another order on the same day as this record.
        role.Get<GuideTasks>().Renumber(from: 0);
        own.UnionWith(s_earlier.Where(func => func.Value <= role.Base.Level).Select(static func => (uint)func.Key));
        return own;
    }

    /// <summary>Adds the functions that open at the hero's level.</summary>
    public static void Update(Role role)
    {
        Of(role).UnionWith(Tables<FuncOpenConfig>.Rows.Where(func => func.OpenLevel <= role.Base.Level).Select(static func => func.FuncID));
        role.Get<GuideTasks>().Renumber(from: 1);
    }
}
