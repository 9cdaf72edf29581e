using ContentBuilder;

if (args is not [var root, var output])
{
    Console.Error.WriteLine("usage: ContentBuilder <folder of the repository> <folder for what is built>");
    return 2;
}

var build = new Build(root, output);
foreach (var step in Steps.All)
{
    step(build);
}

return build.Finish() ? 0 : 1;
