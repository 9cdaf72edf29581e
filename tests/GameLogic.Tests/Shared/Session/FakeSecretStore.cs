/*
 * Keeps secrets in a dictionary by replacing the two static delegates of SecretStore, where an
 * unknown name reads as an empty text. Dispose leaves delegates that find and keep nothing, so no
 * secret reaches a later test.
 */
using Engine;

namespace GameLogic.Tests.Session;

/// <summary>Takes the place of the system's credential store.</summary>
public sealed class FakeSecretStore : IDisposable
{
    public FakeSecretStore()
    {
        SecretStore.Read = name => Secrets.GetValueOrDefault(name, "");
        SecretStore.Write = (name, secret) =>
        {
            Secrets[name] = secret;
            return Task.CompletedTask;
        };
    }

    public Dictionary<string, string> Secrets { get; } = [];

    public void Dispose() => (SecretStore.Read, SecretStore.Write) = (static _ => "", static (_, _) => Task.CompletedTask);
}
