using net;
using ResDef;

namespace PracticeServer;

/// <summary>A feature with battles of its own, beside the story's. A request of its own starts one with <see cref="Departure.Begin"/>.</summary>
public abstract class Mode : Feature
{
    public static Mode? Of(LevelBaseConfig level) => RuleBook.Features.OfType<Mode>().FirstOrDefault(mode => FeatureGuard.Try(() => mode.Plays(level)));

    public abstract bool Plays(LevelBaseConfig level);

    /// <summary>Whether this level of the mode is listed among the hero's unlocked levels.</summary>
    public virtual bool IsOpen(Progress progress, LevelBaseConfig level) => false;

    /// <summary>A hero who is in one of its battles and asks for the same level means another one, against somebody else.</summary>
    public virtual bool HasChosenAnew(Player player) => false;

    /// <summary>Checks that the hero may enter, and takes the price.</summary>
    public abstract void Admit(Player player, LevelBaseConfig level);

    /// <summary>Adds what its battles start with; the player is the captain of all who stand in the push.</summary>
    public virtual void Enter(Player player, CSNotifyEnterLevel push)
    {
    }

    /// <summary>Takes note of a battle that is over, won or not, and gives what it has earned.</summary>
    /// <param name="req">Has passed the check. The hero's own run is the first.</param>
    /// <returns>What adds the rewards and its own results to the reply; a game that missed the reply gets the same again.</returns>
    public abstract Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req);
}
