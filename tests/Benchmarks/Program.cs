using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Running;

// "--job dry" runs each benchmark once, to check that it works.
string[] job = args.Contains("--job") ? [] : ["--job", "short"];
var config = ManualConfig.Create(DefaultConfig.Instance).WithBuildTimeout(TimeSpan.FromMinutes(10));
var summaries = BenchmarkSwitcher.FromAssembly(typeof(FullestBattle).Assembly).Run([.. args, .. job], config).ToArray();
var haveFigures = summaries.All(static s => s.Reports.Length > 0 && s.Reports.All(static r => r.Success && r.ResultStatistics is not null));
return summaries.Length > 0 && haveFigures ? 0 : 1;
