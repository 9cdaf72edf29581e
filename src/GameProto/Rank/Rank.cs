/*
 * Numbers the rankings and carries them between client and server. A request names a ranking and a
 * TopCnt; the answer repeats RankTypeID and holds the places in order, plus the asker's own
 * CSSelfInfo. CSGetPlayerRankReq is answered with places of one leading hero and up to two team
 * mates, CSGetMultiPlayerRankReq with places of up to three full hero records. Likes have their
 * own request, which names the ranking and the liked role, and CSNotifyCrossSvrRankData brings the
 * day's counts by ranking.
 */
namespace net;

/// <summary>The rankings; those above 1000 span the servers.</summary>
public enum CSRankIDCommonList
{
    /// <summary>
    /// RankConfig.RankID holds these numbers as uint and the messages carry them as int, so a
    /// lookup needs a cast. Config rows and messages refer to the number, so renumbering a member
    /// breaks both.
    /// </summary>
    RANKID_PLAYER_LEVEL = 101,
    RANKID_PLAYER_FIGHT = 102,
    RANKID_PLAYER_JINGJIE = 103,
    RANKID_PLAYER_GUANKA_EASY = 104,
    RANKID_PLAYER_GUANKA_HARD = 105,
    RANKID_PLAYER_WUJING = 106,
    RANKID_CARD_SCORE = 107,
    RANKID_WORLD_BOSS = 108,
    RANKID_PLAYER_HORSE = 109,
    RANKID_PVP_SCORE = 110,
    RANKID_PLAYER_CONSUME_ACT = 111,
    RANKID_PLAYER_MIJING = 112,
    RANKID_PLAYER_CROSS_SVR_CONSUME_ACT = 113,
    RANKID_PLAYER_SPIRIT = 114,
    RANKID_PLAYER_GUARD_BLITZ = 115,
    RANKID_PLAYER_CHARGE_ACT = 116,
    RANKID_PLAYER_CROSS_SVR_CHARGE_ACT = 117,
    RANKID_PLAYER_SUMMON = 118,
    RANKID_PLAYER_PENPENGTUTENG = 119,
    RANKID_PLAYER_SKY_TOWER = 120,
    RANKID_PLAYER_CHAOS_TOWER = 121,
    RANKID_PLAYER_LAND_TOWER = 122,
    RANKID_PLAYER_OCEAN_TOWER = 123,
    RANKID_PLAYER_BUY_PET_DATA = 124,
    RANKID_PLAYER_WING_DATA = 125,
    RANKID_PLAYER_PEAKACT_DATA = 126,
    RANKID_PLAYER_WUGUAN = 127,
    RANKID_PLAYER_MYSTICAL_GROTTO = 128,
    RANKID_PLAYER_DRAW_FRAGMENT_CNT = 129,
    RANKID_PLAYER_GODTREE_ACHI_VAL = 130,
    RANKID_PLAYER_XIANGUO_SCORE_RANK = 131,
    RANKID_PLAYER_XDXD_RANK = 132,
    RANKID_PLAYER_ELEMENT_TOWER_DRAGON_RANK = 133,
    RANKID_PLAYER_ELEMENT_TOWER_TIGER_RANK = 134,
    RANKID_PLAYER_ELEMENT_TOWER_PEACOCK_RANK = 135,
    RANKID_PLAYER_ELEMENT_TOWER_TORTOISE_RANK = 136,
    /// <summary>
    /// This and the next three members are bounds of ranges: 150 to 154 and 155 to 200, which is 5
    /// and 46 numbers with both ends counted. A number inside a range, such as 152, matches no
    /// member, so test it against the bounds.
    /// </summary>
    RANKID_TEAM_BOSS_BEGIN = 150,
    RANKID_TEAM_BOSS_END = 154,
    RANKID_TEAM_BOSS_BEGIN_NEW = 155,
    RANKID_TEAM_BOSS_END_NEW = 200,
    RANKID_PLAYER_CROSS_SVR_FIGHT = 1001,
    RANKID_PLAYER_CROSS_SVR_ROYAL_BATTLE = 1002,
    RANKID_PLAYER_CROSS_SVR_WEALTH = 1021,
    RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO = 1022,
    RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS = 1023,
    RANKID_PLAYER_CROSS_SVR_JIANGHU_QUIZ = 1024,
}

[Record]
public partial class CSRankInfo { public byte RankStats; public ushort StatsVal, AgoRanking; }

/// <summary>The player's own place.</summary>
[Record]
public partial class CSSelfInfo
{
    public CSRankInfo RankInfoData;
    /// <summary>
    /// The player may be missing from the returned places, so the rank is given as a number and not
    /// by position in a list.
    /// </summary>
    public ushort Ranking; // 0: none
    [Count<int>("SpecParamCnt", 4)] public List<int> SpecParam; // values by which the ranking is sorted
}

/// <summary>A place of a ranking; the order of the list is the rank.</summary>
[Record]
public partial class CSPlayerRankData
{
    public CSRankInfo RankInfoData;
    public CSRoleBaseShowData BaseData;
    [Count<int>("SpecParamCnt", 4)] public List<int> SpecParam;
    [Count<int>("TeamMatesCnt", 2)] public List<CSTeamMatesEntry> TeamMatesData;
}

[Record]
public partial class CSTeamMatesEntry
{
    public ushort WorldID;
    public ulong RoleID;
    [Text(64)] public string RoleName;
    public byte HeadSex;
    public ushort Head;
}

[Record]
public partial class CSMultiPlayerRankData
{
    public CSRankInfo RankInfoData;
    [Count<int>("PlayerCnt", 3)] public List<CSRoleBaseShowData> BaseData;
    /// <summary>
    /// These values are ulong, while CSPlayerRankData and CSSelfInfo use int, so code for both
    /// kinds of ranking cannot share one list type.
    /// </summary>
    [Count<int>("SpecParamCnt", 4)] public List<ulong> SpecParam;
}

[Message(5300)]
public partial class CSGetPlayerRankReq { public int RankTypeID, TopCnt; }

[Message(5301)]
public partial class CSGetPlayerRankRes
{
    public ProtoResult Result;
    public int RankTypeID;
    /// <summary>
    /// The count is a byte, so raising the limit of 128 above 255 would also need a wider count
    /// type.
    /// </summary>
    [Count<byte>("RankCnt", 128)] public List<CSPlayerRankData> RankList;
    public CSSelfInfo SelfData;
}

[Message(5302)]
public partial class CSGetMultiPlayerRankReq { public int RankTypeID, TopCnt; }

[Message(5303)]
public partial class CSGetMultiPlayerRankRes
{
    public ProtoResult Result;
    public int RankTypeID;
    [Count<byte>("RankCnt", 128)] public List<CSMultiPlayerRankData> RankList;
    public CSSelfInfo SelfData;
}

[Message(5304)]
public partial class CSGetPlayerSelfTopRankReq { public int RankTypeID, TopCnt; }

[Message(5305)]
public partial class CSGetPlayerSelfTopRankRes
{
    public ProtoResult Result;
    public int TopCnt, RankTypeID;
    [Count<byte>("RankCnt", 128)] public List<CSPlayerRankData> RankList;
    public CSSelfInfo SelfData;
}

[Message(5306)]
public partial class CSCrossSvrRankLikeReq { public int RankTypeID; public ulong LikeRoleID; }

[Message(5307)]
public partial class CSCrossSvrRankLikeRes
{
    public ProtoResult Result;
    public int RankTypeID;
    public CSBootyAwardList BootyList;
}

[Message(5308)]
public partial class CSNotifyCrossSvrRankData
{
    [Count<int>("CrossSvrRankLikeCnt", 20)] public List<CSCrossSvrRankLikeEntry> CrossSvrRankLikeList;
}

[Record]
public partial class CSCrossSvrRankLikeEntry
{
    public int RankID;
    public int TodayLikeCnt; // likes given
}
