/*
 * Builds one layer of the map and shifts it as the floor moves. UpdateData fills the layer with
 * scenery and buildings and keeps the speed by which Scroll multiplies the floor's offset. It only
 * adds and removes nothing, so it needs a fresh layer, which JiangHuPage creates for each load.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A layer of the world map: scenery and buildings that scroll together.</summary>
public sealed class JiangHuMapUI : UIWindowWidget
{
    private SceneObject m_itemScenery, m_itemSpecial;
    private float m_speed;

    /// <param name="speed">Parallax factor relative to the floor.</param>
    public void UpdateData(IEnumerable<JiangHuInfo> infos, uint layer, float speed)
    {
        gameObject.Name = $"layer_{layer}";
        m_speed = speed;
        var isBackground = layer == (uint)JiangHuConfigMgr.Instance.GetFloatParam(JiangHuFuncID.BGLAYER);
        foreach (var (scenery, building) in infos)
        {
            // An entry without scenery must have a building. One whose SystemId has no registered
            // class is skipped.
            if (scenery is not null)
                AddScenery(scenery, isBackground);
            else if (JiangHuSpecialItemBase.Classes.TryGetValue((FuncType)building!.SystemId, out var type))
                CreateWidgetOfClass<JiangHuSpecialItemBase>(type, transform, m_itemSpecial)?.Init(building);
        }
    }

    /// <summary>
    /// With a range of 300, a floor offset of 200 moves a layer of speed 0.5 by 100, and one of
    /// speed 2 by 300 instead of 400.
    /// </summary>
    public void Scroll(float floorOffset, float range) => transform.LocalPosition = new(Math.Clamp(floorOffset * m_speed, -range, range), 0, 0);

    /// <summary>Stretches a piece of the background to the page's width, and the sky also to its height.</summary>
    private static void Stretch(RectTransform piece, bool isSky)
    {
        // Between anchors at opposite edges, SizeDelta is the difference from the parent's size,
        // so 0 fills it exactly. Pieces other than the sky keep their height.
        piece.AnchorMin = isSky ? Vector2.Zero : new(0, 0.5f);
        piece.AnchorMax = isSky ? Vector2.One : new(1, 0.5f);
        piece.SizeDelta = isSky ? Vector2.Zero : piece.SizeDelta with { X = 0 };
    }

    private void AddScenery(JiangHuResourceConfig cfg, bool isBackground)
    {
        var piece = m_itemScenery.Copy(transform);
        var image = piece.Get<Image>()!;
        piece.SetActive(true);
        UICommonCfg.SetSprite(image, cfg.ResourcePicture, setNativeSize: true);
        // Comes after SetSprite, since setting the native size would undo the stretching.
        if (isBackground)
            Stretch(image.Rect, isSky: cfg.LayerSort == 1);

        image.Rect.AnchoredPosition = new(cfg.OffSetX, cfg.OffSetY);
        image.Rect.LocalScale = new(cfg.IsReverse == 1 ? -1 : 1, 1, 1);
    }
}
