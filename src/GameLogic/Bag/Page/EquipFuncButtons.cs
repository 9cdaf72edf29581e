using ResDef;

namespace Q9Game;

/// <summary>The buttons in the bar of the equipment page, in their order.</summary>
public enum EquipBtnType
{
    Cloth,
    Hunt,
    Pet,
    StoneCompound,
    Forge,
    Horse,
    Summon,
    Wing,
    QunYing,
    FaBaoNew,
    ShenJi,
    ZhenFa,
    BianShen,
    StarMap,
    MenKe,
    Decompose,
}

/// <summary>Button on the equipment page that opens a growth system.</summary>
public sealed record EquipFuncButton(FuncType Func, Action Open, Func<bool>? HasRedDot)
{
    public bool IsOpen => FuncOpenMgr.Instance.CheckFuncOpen(Func);

    public bool IsRed => DataCenterSys.Instance.m_curPlayerData is not null && IsOpen && HasRedDot?.Invoke() == true;
}

/// <summary>
/// The buttons of the equipment page. The controllers of the growth systems add them; name and icon come from the table of functions.
/// </summary>
public static class EquipFuncButtons
{
    private static readonly SortedDictionary<EquipBtnType, EquipFuncButton> s_buttons = [];

    public static IEnumerable<EquipFuncButton> Opened => s_buttons.Values.Where(static button => button.IsOpen);

    public static bool IsRed(EquipBtnType type) => s_buttons.GetValueOrDefault(type)?.IsRed == true;

    /// <param name="isRed">Whether the button has a red dot. Called only while a player is logged in and the function is unlocked.</param>
    /// <param name="events">Events without arguments that may change the dot or the hero's look, besides those of bag, money and level.</param>
    public static void Add(EquipBtnType type, FuncType func, Action open, Func<bool>? isRed = null, params ReadOnlySpan<int> events)
    {
        s_buttons[type] = new(func, open, isRed);
        foreach (var id in events)
            GameEvent.AddListener(id, () => GameEvent.Get<IFuncOpenLogic>().UpdateEnterRedNote(func));
    }
}
