namespace BattleCore;

/// <summary>Tells the view of a chain what grows where: links by their number, from 1 on.</summary>
public sealed class LightChainVisualInterface
{
    public Action? CreateStartEffect;
    public Action<uint, TSVector>? CreateLightNode;
    public Action<uint, TSVector>? UpdateNodePos;

    public void Clear()
    {
        CreateStartEffect = null;
        CreateLightNode = null;
        UpdateNodePos = null;
    }
}
