using ResDef;

namespace Q9Game;

/// <summary>The buttons of the equipment page's bar, in their order.</summary>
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
public sealed record EquipFuncButton(FuncType Func, Action Open, Func<bool>? HasNews)
{
    public bool IsOpen => FuncOpenMgr.Instance.CheckFuncOpen(Func);

    public bool IsRed => DataCenterSys.Instance.m_curPlayerData is not null && IsOpen && HasNews?.Invoke() == true;
}

/// <summary>Growth systems add their buttons here, from their controllers. Name and icon stand in the function's row of the table.</summary>
public static class EquipFuncButtons
{
    private static readonly SortedDictionary<EquipBtnType, EquipFuncButton> s_buttons = [];

    public static IEnumerable<EquipFuncButton> Opened => s_buttons.Values.Where(static button => button.IsOpen);

    public static bool IsRed(EquipBtnType type) => s_buttons.GetValueOrDefault(type)?.IsRed == true;

    /// <param name="isRed">Asked only while a player is logged in and the function is open.</param>
    /// <param name="events">Those without arguments that change the dot or the hero's look; bag, money and level are followed anyway.</param>
    public static void Add(EquipBtnType type, FuncType func, Action open, Func<bool>? isRed = null, params ReadOnlySpan<int> events)
    {
        s_buttons[type] = new(func, open, isRed);
        foreach (var id in events) GameEvent.AddListener(id, () => GameEvent.Get<IFuncOpenLogic>().UpdateEnterRedNote(func));
    }
}
