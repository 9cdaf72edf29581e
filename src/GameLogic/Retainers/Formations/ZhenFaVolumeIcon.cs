using ResDef;

namespace Q9Game;

/// <summary>Icon of a scroll with the number of its stars.</summary>
public sealed class ZhenFaVolumeIcon : RewardItemNew
{
    private ZorText m_textStar;

    public void Init(ZhenFaVolumeBaseConfig volume, uint count = 0)
    {
        InitItem(volume.ItemID, (int)count);
        ActiveNum(count > 0);
        m_textStar.Text = $"{volume.StarLevel}";
    }
}
