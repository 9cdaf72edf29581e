using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Shows a star level as lit stars over a row of dark ones. Template element: <c>StarRow</c>.</summary>
public sealed class FashionStarNode : UIWindowWidget
{
    private readonly List<StarItem> m_defaultItems = [], m_curItems = [];
    private RectTransform m_rectHlayDefaultStar, m_rectHlayCurStar;
    private SceneObject m_imgDefault, m_imgCur;

    /// <summary>Sets the numbers of stars. Call it before setting the images, which only apply to existing stars.</summary>
    public void SetStar(int curNum, int maxNum)
    {
        AdjustIconNum(m_curItems, curNum, m_rectHlayCurStar, m_imgCur);
        AdjustIconNum(m_defaultItems, maxNum, m_rectHlayDefaultStar, m_imgDefault);
        m_rectHlayDefaultStar.Width = m_rectHlayCurStar.Width = maxNum * m_rectHlayCurStar.SizeDelta.Y;
    }

    public void SetScale(float scale) => transform.LocalScale = new Vector3(scale);

    public void SetCurImage(string spriteName, bool nativeSize = false) => m_curItems.ForEach(star => star.SetSprite(spriteName, nativeSize));

    public void SetDefaultImage(string spriteName, bool nativeSize = false) => m_defaultItems.ForEach(star => star.SetSprite(spriteName, nativeSize));
}
