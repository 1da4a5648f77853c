using System.Text.Json;
using Gaming.Http.Abstractions;
using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.Serialization;

public sealed class RecordTests
{
    [Fact]
    public void Paths_queries_and_statuses_read_as_on_the_wire()
    {
        Assert.Equal("/api/users/a%20b", new HttpPath("api").Join("//users/").Join(new HttpPath("a b")).ToString());
        Assert.Equal((HttpPath)"a/b", (HttpPath)"/a//b/");
        Assert.Equal("/", new HttpPath().ToString());
        Assert.Equal("id=%5B%22a%22%2C1%5D", new QueryString().AddParameter("id", "a").AddParameter("id", 1).ToString());
        Assert.Same(HttpStatus.NotFound, HttpStatus.FromCode(404));
        Assert.Equal("299 <unknown> Success", $"{HttpStatus.FromCode(299)} {HttpStatus.FromCode(299).Category}");
        Assert.Equal(HttpStatusCategory.Informational, HttpStatus.FromCode(99).Category);
    }

    [Fact]
    public void Operations_keep_their_kind_in_json()
    {
        var options = new JsonSerializerOptions().ConfigureForServiceModel();
        Operation operation = new RestrictedOperation("1", "Fly", true, new Dictionary<string, IReadOnlyCollection<Restriction>> { ["userId"] = [new ScopeRestriction("self")] });
        var json = JsonSerializer.Serialize(operation, options);
        var read = Assert.IsType<RestrictedOperation>(JsonSerializer.Deserialize<Operation>("""{"id":"1","name":"Fly","isAccessibleByDefault":true,"restrictions":{"userId":[{"scope":"self","type":"scope"}]},"type":"restricted"}""", options));

        Assert.Contains("\"type\":\"restricted\"", json);
        Assert.Equal(json, JsonSerializer.Serialize<Operation>(read, options));
        Assert.Equal("""{"operationId":"x","area":"any"}""", JsonSerializer.Serialize(new Permission("x", Area.Any), options));
    }
}
