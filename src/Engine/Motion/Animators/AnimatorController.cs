using System.Xml.Linq;

namespace Engine;

/// <summary>The states of an animator: which clip plays under which conditions. docs/motion.md describes how it is written.</summary>
public sealed class AnimatorController : EngineObject
{
    internal const string Extension = ".animator";

    /// <summary>Its own clips, for the nodes below the animated object.</summary>
    internal ClipSet Clips { get; } = new();

    internal List<AnimatorLayerData> Layers { get; } = [];

    internal static AnimatorController Read(AssetFile asset)
    {
        var file = new AuthoredFile(asset, Extension);
        var controller = new AnimatorController();
        var first = new AnimatorLayerData();
        foreach (var element in file.Root?.Elements() ?? [])
        {
            switch (element.Name.LocalName)
            {
                case "Clip":
                    controller.Clips.Read(file, element);
                    break;
                case "Layer":
                    controller.Layers.Add(ReadLayer(file, element));
                    break;
                case "State":
                    first.States.Add(ReadState(file, element));
                    break;
                default:
                    file.Report(element, $"there is no element {element.Name.LocalName}");
                    break;
            }
        }

        if (controller.Layers.Count == 0 && first.States.Count == 0)
        {
            // A file with nothing but clips has a state for each.
            first.States.AddRange(controller.Clips.Clips.Select(c => new AnimState { Name = c.Name }));
        }

        if (controller.Layers.Count == 0 || first.States.Count > 0)
        {
            // States outside of a layer are those of the first one.
            controller.Layers.Insert(0, first);
        }

        return controller;
    }

    private static AnimatorLayerData ReadLayer(AuthoredFile file, XElement element)
    {
        var layer = new AnimatorLayerData();
        file.Fill(layer, element, "name");
        layer.States.AddRange(element.Elements().Select(e => ReadState(file, e)));
        return layer;
    }

    private static AnimState ReadState(AuthoredFile file, XElement element)
    {
        var state = new AnimState();
        file.Fill(state, element, "when");
        if (element.Attribute("when") is { } when)
        {
            var conditions = when.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(AnimCondition.Parse).ToArray();
            if (conditions.Contains(null))
                file.Report(when, $"\"{when.Value}\" is no condition");

            state.Conditions = [.. conditions.OfType<AnimCondition>()];
        }

        if (state.Then is { } then && !element.Parent!.Elements(element.Name).Any(other => other.Attribute("name")?.Value == then))
            file.Report(element, $"there is no state {then}");

        return state;
    }
}

/// <summary>A layer: one of its states plays at a time, blended over the layers before.</summary>
internal sealed class AnimatorLayerData
{
    /// <summary>The layer's initial weight, from 0 to 1.</summary>
    public float Weight { get; set; } = 1;

    public List<AnimState> States { get; } = [];

    public AnimState? Find(string name) => States.Find(s => s.Name == name);
}
