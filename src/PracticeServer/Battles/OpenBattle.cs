using System.Text.Json.Serialization;
using BattleCore;
using net;
using Q9Game;
using CurrencyType = ResDef.CurrencyType;
using LevelBaseConfig = ResDef.LevelBaseConfig;

namespace PracticeServer;

/// <summary>The battle that a hero is in, until he submits it or gives it up.</summary>
public sealed class OpenBattle
{
    /// <summary>Simulation frames per second, in every battle.</summary>
    public const int Fps = 30;

    public ulong Gid;
    public uint Level;

    /// <summary>
    /// The serialized CSNotifyEnterLevel that started the battle. A returning player gets it again, and the submitted record must match it.
    /// </summary>
    public byte[] Entry = [];

    /// <summary>
    /// The serialized CSFinLevelReq, until it has been checked. If the server stops before that, it is checked after the next start.
    /// </summary>
    public byte[] Record = [];

    /// <summary>Whether the player was asked if he wants to resume it.</summary>
    public bool IsOffered;

    /// <summary>Role ids of the other heroes in the battle.</summary>
    public ulong[] Mates = [];

    /// <summary>The difficulty that the hero's team had chosen; 0 if he didn't start the battle with a team, or has left it since, or was sent away.</summary>
    public int TeamDifficulty;

    /// <summary>Revives, rerolls of offered skills, and rerolls of the starting skills. The submitted record may not contain more.</summary>
    public int Relives, SkillOffers, FirstSkills;

    /// <summary>Number of revives for a watched video, or for one of the day's gifts that replace them.</summary>
    public int GiftRelives;

    /// <summary>What the hero has paid for the last revive; null if it was a gift.</summary>
    public (CurrencyType Currency, uint Amount)? RevivePrice;

    /// <summary>What the hero has paid for revives and rerolls, by currency.</summary>
    public Dictionary<CurrencyType, uint> PaidMoney = [];

    /// <summary>What the hero has paid for revives and rerolls, by item id.</summary>
    public Dictionary<uint, uint> PaidGoods = [];

    /// <summary>Lowest HP of the world boss that the client was sent since the battle began.</summary>
    public (int Bars, int Hp)? BossHealth;

    [JsonIgnore]
    public LevelBaseConfig Config => Tables<LevelBaseConfig>.Rows.Find(level => level.LevelID == Level)!;

    /// <summary>When the battle began, in server seconds.</summary>
    [JsonIgnore]
    public uint StartTime => RecordSerializer.Deserialize(new CSNotifyEnterLevel(), Entry).StartTime;

    public void RecordBossHealth((int Bars, int Hp) health) =>
        BossHealth = BossHealth is { } lowest && lowest.CompareTo(health) < 0 ? lowest : health;

    /// <summary>Builds the start parameters that a client derives from <see cref="Entry"/>.</summary>
    public CSBattleLevelStartParam BuildStartParam()
    {
        var entry = RecordSerializer.Deserialize(new CSNotifyEnterLevel(), Entry);
        var level = new StartLevelParam { m_levelID = Level, m_levelDiffcult = (uint)entry.LevelDiffcult, LevelType = (LevelLogicType)Config.LogicType };
        foreach (var player in entry.PlayerData)
            level.AddPlayerCreateParam(BattleHelper.GetPlayerCreateParamFromCSPlayerData(player.PlayerData));

        BattleHelper.ModesFromCs(level, entry);
        return BattleHelper.StartParamToCs(level, Fps, entry.SkipFrameMode, entry.RandSeed);
    }
}
