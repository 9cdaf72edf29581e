namespace net;

/// <summary>A package with the full head, for requests and their replies.</summary>
public sealed class CSPkg : Pkg<CSPkgHead>;

/// <summary>A package with the short head, which only the server sends.</summary>
public sealed class CSMiniPkg : Pkg<CSMiniPkgHead>;
