using Engine;

namespace Gallery;

/// <summary>Shows a skeleton in each of its skins or clips, side by side.</summary>
public sealed class EveryFigure : Component
{
    public Skeleton? Skeleton { get; set; }

    /// <summary>Shows each skin in the idle clip; otherwise shows each clip.</summary>
    public bool ShowsSkins { get; set; }

    protected override void Awake()
    {
        var names = ShowsSkins ? Skeleton!.SkinNames.Prepend("") : Skeleton!.ClipNames;
        foreach (var name in names.ToArray())
        {
            var specimen = Assets.Load<Template>("FigureSpecimen")!.Make(Transform).Transform;
            specimen.Find("name")!.SceneObject.Get<Label>()!.Text = name;
            var figure = specimen.Find("figure")!.SceneObject.Get<SkeletonRenderer>()!;
            figure.Skeleton = Skeleton;
            figure.Skin = ShowsSkins ? name : "";
            figure.Play(ShowsSkins ? "idle" : name, loops: true);
        }
    }
}
