using ResDef;

namespace Q9Game;

/// <summary>What the workshop makes: better stones, pills, or skill books for mounts.</summary>
public enum ComposeType
{
    StoneCompose = 1,
    DanYaoCompose = 2,
    HorseSkillCompose = 3,
}

/// <summary>Base of the crafting recipes, with the player's selection. By default he selects the input items one by one.</summary>
public abstract class Compounding(ComposeType type, FuncType func, TextDefine title)
{
    public ComposeType Type => type;

    public FuncType Func => func;

    public TextDefine Title => title;

    /// <summary>The selected items. A stack is listed once for each of its pieces.</summary>
    public List<GoodsInfo> Picked { get; } = [];

    /// <summary>Whether the recipe's tab has a red dot: the player has enough to make something.</summary>
    public bool IsRed => FuncOpenMgr.Instance.CheckFuncOpen(func) && Offered.Exists(HasEnoughFor);

    /// <summary>Items that the player can select.</summary>
    public abstract List<GoodsInfo> Offered { get; }

    /// <summary>Id of the item that will be made; 0 while nothing is selected.</summary>
    public abstract uint Output { get; }

    public abstract string Description { get; }

    /// <summary>Items in the slots, with the text of their count.</summary>
    public virtual (uint ItemId, string Count)[] Inputs => [.. Picked.Select(static item => (item.ItemID, ""))];

    /// <summary>Number of slots that the player can fill himself.</summary>
    public virtual int OpenSlots => ParamConfigMgr.Instance.GetIntParam(FuncIdDef.StoneCompoundNeedNum);

    public virtual bool IsReady => Picked.Count == OpenSlots;

    /// <summary>Whether the ingredients move together on the screen.</summary>
    public virtual bool ShowsMergeAnimation => true;

    protected static PlayerEquipData Equips => DataCenterSys.Instance.m_curPlayerData?.EquipData ?? new();

    protected GoodsInfo? First => Picked.FirstOrDefault();

    public long CountUnselected(GoodsInfo item) => item.ItemNum - Picked.Count(picked => picked == item);

    /// <summary>Whether the item can be combined with the selected ones.</summary>
    public abstract bool CanCombine(GoodsInfo item);

    /// <summary>Whether the player has enough to make something with this item, or this item itself.</summary>
    public abstract bool HasEnoughFor(GoodsInfo item);

    public virtual void SelectItem(GoodsInfo item)
    {
        if (CanCombine(item) && Picked.Count < OpenSlots && CountUnselected(item) > 0)
            Picked.Add(item);
    }

    public virtual void ClickSlot(int slot) => Picked.RemoveAt(slot);

    /// <returns>Whether a request was sent.</returns>
    public abstract bool SendRequest();
}
