/*
 * Holds one list of sprites per clip and finds it by the clip's name. FrameAnimatorAgent reads the
 * lists and the loop flags through these names, so both sides must spell them alike. AddSprite
 * fills the lists, and SortAll puts them into playing order.
 */
using Engine;

namespace Q9Game;

/// <summary>All frames of a monster, by clip.</summary>
public sealed class FrameSpritePool : Component
{
    private const string c_idle = "idle", c_run = "run";

    public List<Sprite> Idle { get; set; } = [];

    public List<Sprite> Run { get; set; } = [];

    public List<Sprite> Death { get; set; } = [];

    public List<Sprite> Behit { get; set; } = [];

    public List<Sprite> Skill1 { get; set; } = [];

    public List<Sprite> Skill2 { get; set; } = [];

    public List<Sprite> Skill3 { get; set; } = [];

    public List<Sprite> Skill4 { get; set; } = [];

    /// <summary>
    /// Returns the list itself, not a copy, so AddSprite can add to it; null for an unknown name.
    /// </summary>
    public List<Sprite>? GetSpriteList(string animName) => animName switch
    {
        c_idle => Idle,
        c_run => Run,
        "death" => Death,
        "behit" => Behit,
        "skill1" => Skill1,
        "skill2" => Skill2,
        "skill3" => Skill3,
        "skill4" => Skill4,
        _ => null,
    };

    public bool IsLoop(string animName) => animName is c_idle or c_run;

    public void AddSprite(string animName, Sprite sprite) => GetSpriteList(animName)?.Add(sprite);

    /// <summary>Sorts the frames by the number at the end of their names: run_2 before run_10.</summary>
    public void SortAll()
    {
        foreach (var list in new[] { Idle, Run, Death, Behit, Skill1, Skill2, Skill3, Skill4 })
        {
            // The array is needed because OrderBy is lazy and would otherwise read the list after
            // Clear. Frames with equal numbers keep their order.
            var sorted = list.OrderBy(GetFrameNumber).ToArray();
            list.Clear();
            list.AddRange(sorted);
        }
    }

    private static int GetFrameNumber(Sprite sprite)
    {
        // Gives "10" for run_10. Without an underscore, LastIndexOf returns -1 and the whole name
        // is parsed.
        var end = sprite.Name[(sprite.Name.LastIndexOf('_') + 1)..];
        if (int.TryParse(end, out var number))
            return number;

        DLogger.Log(DLogLevel.ERROR, "string to int error! string: {0}", sprite.Name);
        return 0;
    }
}
