using net;
using ResDef;

namespace PracticeServer;

/// <summary>A feature with levels of its own, outside the story. Its start request calls <see cref="BattleEntry.StartBattle"/>.</summary>
public abstract class BattleMode : Feature
{
    public static BattleMode? Of(LevelBaseConfig level) =>
        RequestDispatcher.Features.OfType<BattleMode>().FirstOrDefault(mode => FeatureGuard.Try(() => mode.HasLevel(level)));

    /// <summary>The function that opens the level's mode; null for the story, and for modes that aren't on the Trials tab: they check it themselves.</summary>
    public static FuncType? GateOf(LevelBaseConfig level)
    {
        var type = Tables<ChapterConfig>.Get(chapter => chapter.ChapterID == level.ChapterID).ChapterType;
        return (FuncType?)Tables<ChallengeActivityCfg>.Rows.Find(row => row.ChapterType == type)?.ChallengeID;
    }

    /// <summary>Whether the level belongs to this mode.</summary>
    public abstract bool HasLevel(LevelBaseConfig level);

    /// <summary>Whether this level of the mode is listed among the hero's unlocked levels.</summary>
    public virtual bool IsOpen(Progress progress, LevelBaseConfig level) => false;

    /// <summary>Whether a repeated start request means a new battle, because the hero has chosen another opponent since.</summary>
    public virtual bool HasChosenNewOpponent(Player player) => false;

    /// <summary>Checks that the hero may enter the level, and charges the price.</summary>
    public abstract void Admit(Player player, LevelBaseConfig level);

    /// <summary>Adds the mode's own data to the push that starts the battle.</summary>
    public virtual void FillEntry(Player player, CSNotifyEnterLevel push)
    {
    }

    /// <summary>Gives what a defeat brings in this mode, when a battle has ended without a result.</summary>
    public virtual void Lose(Player player)
    {
    }

    /// <summary>Records the result of a battle, won or lost, and gives the rewards.</summary>
    /// <param name="req">The verified record. The player's own run data is the first.</param>
    /// <returns>An action that adds rewards and results to the reply. It runs again when the client asks again.</returns>
    public abstract Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req);
}
