using Xunit.Abstractions;

[assembly: TestCollectionOrderer("Startup.Tests.InOrder", "Startup.Tests")]

namespace Startup.Tests;

/// <summary>Classes run by their names: what the tools' tests leave of the launcher's scene would reach the launcher's own.</summary>
public sealed class InOrder : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> collections) =>
        collections.OrderBy(static collection => collection.DisplayName, StringComparer.Ordinal);
}
