/*
 * Phases of a ClientSocket's connection; Connect is refused only during StateConnecting.
 */
namespace ZorGame;

public enum SocketState
{
    StateInit,
    StateConnecting,
    StateConnected,
    StateSocketError,
}
