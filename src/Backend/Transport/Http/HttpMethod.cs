/*
 * Wraps a method name in a record, so that instances with equal names are equal: Extension("GET")
 * equals GET, but Extension("get") does not, since the comparison is case-sensitive.
 */
namespace Gaming.Http.Abstractions;

public sealed record HttpMethod(string Name)
{
    public static HttpMethod GET { get; } = new("GET");
    public static HttpMethod HEAD { get; } = new("HEAD");
    public static HttpMethod POST { get; } = new("POST");
    public static HttpMethod PUT { get; } = new("PUT");
    public static HttpMethod DELETE { get; } = new("DELETE");
    public static HttpMethod CONNECT { get; } = new("CONNECT");
    public static HttpMethod OPTIONS { get; } = new("OPTIONS");
    public static HttpMethod TRACE { get; } = new("TRACE");
    public static HttpMethod PATCH { get; } = new("PATCH");

    public static HttpMethod Extension(string name) => new(name);
}
