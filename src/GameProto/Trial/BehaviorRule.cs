namespace net;

/// <summary>The kind of progress that a task counts.</summary>
[Record]
public partial class CSBehaviorRule { public int ID, Type; [Fixed(3)] public int[] Param; }
