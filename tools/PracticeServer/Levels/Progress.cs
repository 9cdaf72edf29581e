using net;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Levels;

/// <summary>How far a hero has come, and the level that he is in.</summary>
public sealed class Progress
{
    /// <summary>How often each level was won.</summary>
    public Dictionary<uint, int> Won = [];

    public OpenBattle? Battle;
    public int ScreenWidth, ScreenHeight;

    /// <summary>What the server gave the battle to start with.</summary>
    public sealed class OpenBattle
    {
        public ulong Gid;
        public uint Level;
        public int Seed;
        public int Relives, SkillOffers;
    }

    /// <summary>The first level of all, and every one that follows a level that was won.</summary>
    public bool IsOpen(LevelBaseConfig level)
    {
        var levels = Tables<LevelBaseConfig>.Rows.OrderBy(static other => (other.ChapterID, other.Sort)).ToList();
        var before = levels.FindIndex(other => other.LevelID == level.LevelID) - 1;
        return before < 0 || Won.ContainsKey(levels[before].LevelID);
    }

    public void Tell(CSLevelData data)
    {
        data.UnlockCount = 0;
        foreach (var chapter in Tables<LevelBaseConfig>.Rows.Where(IsOpen).GroupBy(static level => level.ChapterID))
        {
            var unlocked = data.UnlockList[data.UnlockCount++];
            (unlocked.ChapterID, unlocked.UnlockLevelCnt) = (chapter.Key, 0);
            foreach (var level in chapter)
            {
                var entry = unlocked.UnlockLevelList[unlocked.UnlockLevelCnt++];
                (entry.LevelID, entry.FinLevelCnt) = ((int)level.LevelID, Won.GetValueOrDefault(level.LevelID));
            }
        }
    }
}
