namespace BattleCore;

/// <summary>Callbacks with which the view draws the links of a chain, numbered from 1.</summary>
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
