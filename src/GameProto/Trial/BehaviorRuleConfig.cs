namespace ResDef;

/// <summary>The kind of progress that an achievement counts.</summary>
[Record]
public partial class ResBehaviorRule { public int ID, Type; [Fixed(3)] public int[] Param; }
