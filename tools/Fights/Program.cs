/*
 * Runs every chosen level in every chosen play style and prints one line of averages for each
 * pair. Main hands each seed to Fight, which picks the hero, steps the battle to its end and
 * returns an Outcome; PrintResults then condenses the outcomes of all seeds. A style is a plain
 * string in which Fight looks for words, so words can be combined freely and an unknown one
 * changes nothing. Fights share no state of this class: each has its own hero, battle and table of
 * blows.
 */
using BattleCore;
using PracticeServer;
using PracticeServer.Tests.Story;

namespace Fights;

/// <summary>Simulates fights of story levels in several play styles, or in those given, and prints the results. See docs/levels.md.</summary>
internal static class Program
{
    /// <summary>
    /// Seeds take turns through the IDs 10001 to 10004: seed 100 gives 100 % 4 = 0 and so 10001,
    /// seed 103 gives 10004. The default 8 seeds use each weapon twice.
    /// </summary>
    private const uint c_sword = 10001, c_weapons = 4;
    private const int c_firstSeed = 100, c_mostBlows = 8;

    /// <summary>
    /// Fight tests with Contains, so "card" matches "cards" too, and the empty style matches no
    /// word.
    /// </summary>
    private static readonly string[] s_playStyles =
    [
        "", "cards", "walks", "walks cards", "cards gifts", "walks gifts", "walks cards gifts", "unforged", "unforged walks cards", "unforged walks first card",
        "circles first card gifts",
    ];

    /// <summary>
    /// Arguments go by position: levels, number of seeds, styles, path of a save. Levels and styles
    /// are separated by commas; to give a later argument, the earlier ones must be given too.
    /// </summary>
    private static void Main(string[] args)
    {
        var all = StoryHero.Levels.Select(static level => level.LevelID).Concat(StoryHero.Elites.Keys);
        var styles = args.Length > 2 ? args[2].Split(',') : s_playStyles;
        var levels = args.Length > 0 ? args[0].Split(',').Select(uint.Parse) : all;
        var seeds = args.Length > 1 ? int.Parse(args[1]) : 8;
        var save = args.Length > 3 ? args[3] : null;
        foreach (var level in levels)
        {
            foreach (var way in styles)
            {
                var fights = new Outcome[seeds];
                // Each fight writes only the slot of its own seed, so the array needs no lock and
                // the order of finishing doesn't matter.
                Parallel.For(0, seeds, new() { MaxDegreeOfParallelism = 2 }, seed =>
                    fights[seed] = BattleHost.Run(() => Fight(level, seed + c_firstSeed, way, save)).Result);
                PrintResults($"{level,-6} {way,-25}", fights);
            }
        }
    }

    /// <summary>
    /// Needs at least one fight, as the average of an empty list throws. The lists of won and
    /// evolved fights may be empty and are therefore checked first.
    /// </summary>
    private static void PrintResults(string what, Outcome[] fights)
    {
        var won = fights.Where(static fight => fight.Health > 0).ToList();
        var health = won.Count == 0 ? "" : $", health {won.Average(static fight => fight.Health),3:0}% (lowest {won.Average(static fight => fight.Lowest):0}%)";
        // Shares are averaged over all fights, not only those in which the blow fell: 40% in two
        // of eight fights prints as 10%.
        var blows = fights.SelectMany(static fight => fight.Blows).GroupBy(static blow => blow.Key, static blow => blow.Value)
            .Select(group => (From: group.Key, Share: group.Sum() / fights.Length)).Where(static blow => blow.Share >= 1)
            .OrderByDescending(static blow => blow.Share).Take(c_mostBlows).Select(static blow => $"{blow.From}: {blow.Share:0}%");
        var lasted = fights.Select(static fight => fight.Seconds).ToList();
        var seconds = $"{lasted.Average(),3:0} s ({lasted.Min():0}-{lasted.Max():0})";
        var evolved = fights.Where(static fight => fight.EvolvedAt > 0).ToList();
        var weapon = evolved.Count == 0 ? "" : $", {evolved.Count} evolved after {evolved.Average(static fight => fight.EvolvedAt):0} s";
        // Groups by position, so the first number is the average time of the first choice. Later
        // positions average only the fights that got that far.
        var choices = fights.SelectMany(static fight => fight.Choices.Index()).GroupBy(static choice => choice.Index, static choice => choice.Item)
            .Select(static times => $" {times.Average():0}").ToList();
        var cards = choices.Count == 0 ? "" : $", cards at{string.Concat(choices)}";
        Console.WriteLine($"{what} won {won.Count,2}/{fights.Length}{health}, {seconds}{weapon}{cards}. Lost to {string.Join(", ", blows)}");
    }

    private static Outcome Fight(uint level, int seed, string way, string? save)
    {
        var weapon = c_sword + ((uint)seed % c_weapons);
        // A save takes precedence, so "unforged" and "gifts" then have no effect, while the words
        // for walking and cards still count.
        var role = save is not null ? LoadHero(save)
            : way.Contains("unforged") ? StoryHero.CreateUnforged(level, weapon) : StoryHero.CreateForLevel(level, weapon, way.Contains("gifts"));
        var isBlind = way.Contains("circles");
        var battle = new StoryBattle(level, role, seed, isBlind || way.Contains("walks"), way.Contains("card"), fighter =>
        {
            if (save is null)
                StoryHero.Grow(fighter, way.Contains("gifts"));
        })
        {
            IsCareless = way.Contains("first"),
            IsBlind = isBlind,
        };
        // Health is taken before the first step, as the fixed base for the percentages of blows.
        var (hero, health) = (battle.Hero, battle.Hero.ActorData.HP);
        Dictionary<string, double> blows = [];
        hero.Event.AddEventListener<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?>(
            ActorEntityEventType.SkillImpacted,
            (caster, damage, _, source) =>
            {
                // Keys look like "monster/skill". A caster that isn't a monster counts as 0, and a
                // blow with a buff's ID goes by the buff alone, whoever cast it.
                var skill = $"{(caster is MonsterEntity ? caster.ActorCfgID : 0)}/{source?.m_skillId}";
                var from = source is { m_buffId: not 0 and var buff } ? $"buff {buff}" : skill;
                blows[from] = blows.GetValueOrDefault(from) + (damage.damage * 100.0 / health);
            });
        double evolvedAt = 0;
        while (!battle.IsOver)
        {
            battle.Step();
            // Zero stands for "not yet", so only the first step with the evolved weapon sets the
            // time.
            if (evolvedAt == 0 && battle.HasSuperWeapon)
                evolvedAt = hero.Context.time.AsFloat();
        }

        var left = battle.IsWon ? hero.ActorData.HpPercent.AsFloat() * 100 : 0;
        return new(left, battle.LowestHealth * 100, hero.Context.time.AsFloat(), evolvedAt, battle.Choices, blows);
    }

    /// <summary>The hero of the highest level in a save.</summary>
    private static Role LoadHero(string save)
    {
        var (book, _) = SaveReader.Read(File.ReadAllBytes(save), spare: null);
        return book.Accounts.SelectMany(static account => account.Roles.Values).MaxBy(static role => role.Base.Level)!;
    }

    /// <summary>
    /// Health is the percentage left, or 0 for a lost fight; Lowest the least he had meanwhile. The weapon evolved after so many seconds, or never (0). Blows
    /// are percentages of the hero's health, by monster and skill or by buff. Choices are the seconds at which he chose skills.
    /// </summary>
    private sealed record Outcome(double Health, double Lowest, double Seconds, double EvolvedAt, List<double> Choices, Dictionary<string, double> Blows);
}
