namespace net;

/// <summary>What a task counts.</summary>
[Record]
public partial class CSBehaviorRule { public int ID, Type; [Fixed(3)] public int[] Param; }
