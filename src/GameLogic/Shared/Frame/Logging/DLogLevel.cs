namespace Q9Game;

/// <summary>The levels of log lines, as flags.</summary>
public enum DLogLevel : byte
{
    NONE = 0,
    DEBUG = 1,
    INFO = 2,
    WARNING = 4,
    ERROR = 8,
    FATAL = 16,
    ALL = 31,
}
