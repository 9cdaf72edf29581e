/*
 * Subscribes to the events of an interface by reflection, so that a test can compare them as lines
 * of text. Record finds the id of each method in the matching _Event class, and Listen builds a
 * listener with exactly its parameter types.
 */
using System.Linq.Expressions;
using System.Reflection;
using Q9Game;

namespace GameLogic.Tests.Frame;

/// <summary>Records each event of an interface with its arguments, such as "OnMainPlayerGoldChange 5 7".</summary>
public static class EventRecorder
{
    public static void Record<T>(List<string> lines)
    {
        var ids = typeof(T).Assembly.GetType($"{typeof(T).FullName}_Event")!;
        foreach (var method in typeof(T).GetMethods())
            Listen((int)ids.GetField(method.Name)!.GetValue(null)!, method, lines);
    }

    private static void Listen(int id, MethodInfo method, List<string> lines)
    {
        var args = Array.ConvertAll(method.GetParameters(), parameter => Expression.Parameter(parameter.ParameterType));
        Action<object[]> write = values => lines.Add(string.Join(' ', [method.Name, .. values]));
        // Value types have to be boxed explicitly, because expression trees don't convert them to
        // object by themselves.
        var boxed = Expression.NewArrayInit(typeof(object), args.Select(arg => Expression.Convert(arg, typeof(object))));
        var call = Expression.Invoke(Expression.Constant(write), boxed);
        // For a method with (uint, int) this gives an Action<uint, int> that passes both values to
        // write as an array.
        var handler = Expression.Lambda(call, args).Compile();
        // Picks the overload with as many type parameters as the event has arguments. The one
        // without arguments isn't generic, so it must skip MakeGenericMethod.
        var add = typeof(GameEvent).GetMethods().Single(m => m.Name == nameof(GameEvent.AddListener) && m.GetGenericArguments().Length == args.Length);
        if (args.Length > 0)
            add = add.MakeGenericMethod([.. args.Select(arg => arg.Type)]);

        add.Invoke(null, [id, handler]);
    }
}
