namespace net;

/// <summary>A message with the head that requests and their replies have.</summary>
public sealed class CSPkg : Pkg<CSPkgHead>;

/// <summary>A message with the short head, which the client only receives.</summary>
public sealed class CSMiniPkg : Pkg<CSMiniPkgHead>;
