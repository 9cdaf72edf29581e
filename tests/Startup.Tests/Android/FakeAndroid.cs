/*
 * Lets tests run code that talks to Android without a device. A test fills Answers and Missing,
 * then objects from FindClass and Create send their calls, field reads and field writes through
 * one generic method, which logs to Calls and picks the result. Objects that it creates share the
 * same phone, so chained calls land in one list, in order.
 */
using System.Globalization;
using Q9Game;

namespace Startup.Tests.Android;

/// <summary>A simulated phone that records all calls and returns the test's values.</summary>
internal sealed class FakeAndroid : IAndroidInterop
{
    /// <summary>Calls as "Class.method(arguments)". Objects are named by the call that returned them.</summary>
    public List<string> Calls { get; } = [];

    /// <summary>Return values by method. Exceptions are thrown. Other methods return a new object.</summary>
    public Dictionary<string, object?> Answers { get; } = [];

    /// <summary>
    /// Holds full class names and bare method names; a method listed here is missing from all
    /// classes. Only lookups heed it, not calls.
    /// </summary>
    public HashSet<string> Missing { get; } = [];

    public IAndroidObject? FindClass(string name) => Missing.Contains(name) ? null : new FakeObject(this, name.Split('.')[^1]);

    public IAndroidObject? Create(string className) => Missing.Contains(className) ? null : new FakeObject(this, "new " + className.Split('.')[^1]);

    public bool HasMethod(string className, string method, string signature, bool isStatic) => !Missing.Contains(className) && !Missing.Contains(method);

    public void Vibrate() => Calls.Add("vibrate");

    private sealed class FakeObject(FakeAndroid phone, string name) : IAndroidObject
    {
        public T? Call<T>(string method, params object[] args)
        {
            // Logged before the answer is chosen, so a call that throws is recorded too.
            phone.Calls.Add(string.Create(CultureInfo.InvariantCulture, $"{name}.{method}({string.Join(", ", args.Select(Write))})"));
            // Without an answer, "GetWindow" gives an object named "Window", and an int gives 0.
            if (!phone.Answers.TryGetValue(method, out var answer))
                answer = typeof(T) == typeof(IAndroidObject) ? new FakeObject(phone, method.Replace("Get", "")) : default(T);

            // Unboxing needs the exact type: an int answer read as long throws
            // InvalidCastException.
            return answer is Exception e ? throw e : (T?)answer;
        }

        public void Call(string method, params object[] args) => Call<object>(method, args);

        public T? CallStatic<T>(string method, params object[] args) => Call<T>(method, args);

        public void CallStatic(string method, params object[] args) => Call<object>(method, args);

        public T? Get<T>(string field) => Call<T>(field);

        public T? GetStatic<T>(string field) => Call<T>(field);

        public void SetStatic(string field, object value) => Call<object>(field, value);

        public override string ToString() => name;

        private static string Write(object arg) => string.Create(CultureInfo.InvariantCulture, $"{arg}");
    }
}
