/*
 * Awake builds the whole grid once from Atlas and Cell, so both must be set before it runs.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Shows all sprites of an atlas in a grid, with their names.</summary>
public sealed class EverySprite : Component
{
    private const float c_nameHeight = 20;

    public string Atlas { get; set; } = "";

    public Vector2 Cell { get; set; } = new(100);

    protected override void Awake()
    {
        var cell = Assets.Load<Template>("Specimen")!;
        // Sprites with the same area of the atlas appear once, under one of their names.
        foreach (var sprite in Assets.Load<Atlas>(Atlas)!.Sprites.DistinctBy(static s => s.Area).OrderBy(static s => s.Name))
        {
            var specimen = cell.Make(Transform).Transform;
            specimen.Find("name")!.SceneObject.Get<Label>()!.Text = sprite.Name.Replace('_', ' ');
            var image = specimen.Find("picture")!.SceneObject.Get<Image>()!;
            image.Sprite = sprite;
            var room = Cell - new Vector2(0, c_nameHeight);
            // Only shrinks, keeping proportions: a 200x80 sprite in a 100x80 room gets factor 0.5,
            // thus 100x40.
            image.Rect.Size = sprite.Size * Math.Min(1, Math.Min(room.X / sprite.Size.X, room.Y / sprite.Size.Y));
        }
    }
}
