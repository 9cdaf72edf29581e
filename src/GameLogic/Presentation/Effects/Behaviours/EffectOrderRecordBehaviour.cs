using Engine;

namespace Q9Game;

/// <summary>Stores the authored sorting order of an effect's renderers, so that the effect can be sorted among the actors as a whole.</summary>
public sealed class EffectOrderRecordBehaviour : Component
{
    public IReadOnlyList<EffectSoringInfo> OriginalSoringInfos { get; private set; } = [];

    protected override void Awake()
    {
        var shown = SceneObject.GetAllInChildren<Renderer>(true).Where(static renderer => renderer.Enabled);
        OriginalSoringInfos = [.. shown.Select(static part => new EffectSoringInfo(part, part.SortingOrder, part.SortingLayer == SceneLayers.BehindActors))];
    }
}

/// <param name="StaysBehind">Whether this part is always drawn behind the actors, as its template says, wherever the rest of the effect is.</param>
public readonly record struct EffectSoringInfo(Renderer Renderer, int OriginalOrder, bool StaysBehind);
