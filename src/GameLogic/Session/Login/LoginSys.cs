namespace Q9Game;

/// <summary>The login. It listens from its making on.</summary>
public sealed class LoginSys : Singleton<LoginSys>;
