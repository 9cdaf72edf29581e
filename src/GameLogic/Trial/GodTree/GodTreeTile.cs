using Engine;

namespace Q9Game;

/// <summary>The picture of a machine or a skill, in the frame of its quality.</summary>
public sealed class GodTreeTile : UIEventItem<GodTreeTile>
{
    private Image m_imgIcon;
    private SceneObject m_goHeight, m_goBattle, m_goChange;

    /// <param name="icon">Null leaves the frame empty.</param>
    public void Init(string? icon, int quality, Action? onClick = null)
    {
        UICommonCfg.SetSprite(gameObject.Get<Image>(), UICommonCfg.GetItemQualityImgName(quality));
        m_imgIcon.SceneObject.SetActive(icon is not null);
        if (icon is not null)
            UICommonCfg.SetSprite(m_imgIcon, icon);

        BindClickEvent(_ => onClick?.Invoke());
    }

    /// <param name="isOwn">Shows that a tap exchanges it.</param>
    public void ShowInSeat(bool isShown, bool isOwn)
    {
        Show(isShown);
        m_goChange.SetActive(isOwn);
    }

    public void SetMarks(bool isChosen, bool isInUse)
    {
        m_goHeight.SetActive(isChosen);
        m_goBattle.SetActive(isInUse);
    }
}
