using ResDef;

namespace Q9Game;

/// <summary>Base of the forge's tabs.</summary>
public abstract class ForgePanel : UIWindowWidget
{
    public abstract TextDefine Title { get; }

    /// <summary>Whether the tab is shown.</summary>
    public virtual bool IsOffered => true;

    protected static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    protected GoodsInfo Piece { get; private set; } = new();

    protected IEnumerable<ResAttrLvImpactData> BaseAttrs => Piece.ConfigData!.EquipCfg!.ImpactData.Where(static attr => attr.DataType != 0);

    public virtual bool HasRedDot(GoodsInfo piece) => false;

    public void ShowPiece(GoodsInfo piece)
    {
        Piece = piece;
        Refresh();
    }

    protected abstract void Refresh();

    /// <summary>Formats an attribute with its present and next value. There is no next value if it stays the same.</summary>
    protected static (string Name, string Now, string? Next) CreateLine(EquipProTipItemParam now, float next) =>
        (now.m_proName, now.ValueText, next == now.m_val ? null : (now with { m_val = next }).ValueText);
}
