/*
 * Models status codes as records of code and phrase, with a shared instance for each listed code.
 * FromCode turns a number into such an instance through a table that reflection builds on first
 * use, and Additional makes one with a phrase of the caller's choice. Category and the Is tests
 * are computed from Code alone, so they work for unlisted codes as well. Equality covers code and
 * phrase: FromCode(404) equals NotFound, but Additional(404, "Missing") does not.
 */
using System.Collections.Frozen;
using System.Reflection;

namespace Gaming.Http.Abstractions;

/// <summary>
/// The values equal the first digit of the code, so that Category can cast its quotient. Keep the
/// order, since the later members count on from 1.
/// </summary>
public enum HttpStatusCategory { Informational = 1, Success, Redirection, ClientError, ServerError }

public sealed record HttpStatus(uint Code, string MessagePhrase)
{
    /// <summary>
    /// Lazy is needed because static initialisers run in the order of the text, and the properties
    /// below are still null when this field is set. The table takes in all public static
    /// properties, so each must be an HttpStatus with a code of its own. Another type fails the
    /// cast and a repeated code fails the dictionary, both only at the first FromCode call.
    /// </summary>
    static readonly Lazy<FrozenDictionary<uint, HttpStatus>> _byCode = new(() => typeof(HttpStatus)
        .GetProperties(BindingFlags.Public | BindingFlags.Static)
        .Select(property => (HttpStatus)property.GetValue(null)!)
        .ToFrozenDictionary(status => status.Code));

    public static HttpStatus Continue { get; } = new(100, "Continue");
    public static HttpStatus SwitchingProtocol { get; } = new(101, "Switching Protocol");
    public static HttpStatus Processing { get; } = new(102, "Processing");
    public static HttpStatus EarlyHints { get; } = new(103, "Early Hints");
    public static HttpStatus OK { get; } = new(200, "OK");
    public static HttpStatus Created { get; } = new(201, "Created");
    public static HttpStatus Accepted { get; } = new(202, "Accepted");
    public static HttpStatus NonAuthoritativeInformation { get; } = new(203, "Non-Authoritative Information");
    public static HttpStatus NoContent { get; } = new(204, "No Content");
    public static HttpStatus ResetContent { get; } = new(205, "Reset Content");
    public static HttpStatus PartialContent { get; } = new(206, "Partial Content");
    public static HttpStatus MultiStatus { get; } = new(207, "Multi-Status");
    public static HttpStatus AlreadyReported { get; } = new(208, "Already Reported");
    public static HttpStatus ImUsed { get; } = new(226, "IM Used");
    public static HttpStatus MultipleChoices { get; } = new(300, "Multiple Choices");
    public static HttpStatus MovedPermanently { get; } = new(301, "Moved Permanently");
    public static HttpStatus Found { get; } = new(302, "Found");
    public static HttpStatus SeeOther { get; } = new(303, "See Other");
    public static HttpStatus NotModified { get; } = new(304, "Not Modified");
    public static HttpStatus UseProxy { get; } = new(305, "Use Proxy");
    /// <summary>
    /// Code 306 has no property, so FromCode(306) returns a status with the unknown phrase.
    /// </summary>
    public static HttpStatus TemporaryRedirect { get; } = new(307, "Temporary Redirect");
    public static HttpStatus PermanentRedirect { get; } = new(308, "Permanent Redirect");
    public static HttpStatus BadRequest { get; } = new(400, "Bad Request");
    public static HttpStatus Unauthorized { get; } = new(401, "Unauthorized");
    public static HttpStatus PaymentRequired { get; } = new(402, "Payment Required");
    public static HttpStatus Forbidden { get; } = new(403, "Forbidden");
    public static HttpStatus NotFound { get; } = new(404, "Not Found");
    public static HttpStatus MethodNotAllowed { get; } = new(405, "Method Not Allowed");
    public static HttpStatus NotAcceptable { get; } = new(406, "Not Acceptable");
    public static HttpStatus ProxyAuthenticationRequired { get; } = new(407, "Proxy Authentication Required");
    /// <summary>
    /// The only code below 500 after which HttpClient repeats a request.
    /// </summary>
    public static HttpStatus RequestTimeout { get; } = new(408, "Request Timeout");
    public static HttpStatus Conflict { get; } = new(409, "Conflict");
    public static HttpStatus Gone { get; } = new(410, "Gone");
    public static HttpStatus LengthRequired { get; } = new(411, "Length Required");
    public static HttpStatus PreconditionFailed { get; } = new(412, "Precondition Failed");
    public static HttpStatus PayloadTooLarge { get; } = new(413, "Payload Too Large");
    public static HttpStatus UriTooLong { get; } = new(414, "URI Too Long");
    public static HttpStatus UnsupportedMediaType { get; } = new(415, "Unsupported Media Type");
    public static HttpStatus RangeNotSatisfied { get; } = new(416, "Range Not Satisfied");
    public static HttpStatus ExpectationFailed { get; } = new(417, "Expectation Failed");
    public static HttpStatus ImATeapot { get; } = new(418, "I'm a teapot");
    public static HttpStatus MisredirectRequest { get; } = new(421, "Misredirect Request");
    public static HttpStatus UnprocessableEntity { get; } = new(422, "Unprocessable Entity");
    public static HttpStatus Locked { get; } = new(423, "Locked");
    public static HttpStatus FailedDependency { get; } = new(424, "Failed Dependency");
    public static HttpStatus TooEarly { get; } = new(425, "Too Early");
    public static HttpStatus UpgradeRequired { get; } = new(426, "Upgrade Required");
    public static HttpStatus PreconditionRequired { get; } = new(428, "Precondition Required");
    /// <summary>
    /// HttpClient does not repeat after this code, since its rule covers 408 and codes from 500.
    /// </summary>
    public static HttpStatus TooManyRequests { get; } = new(429, "Too Many Requests");
    public static HttpStatus RequestHeaderFieldsTooLarge { get; } = new(431, "Request Header Fields Too Large");
    public static HttpStatus UnavailableForLegalReasons { get; } = new(451, "Unavailable For Legal Reasons");
    public static HttpStatus InternalServerError { get; } = new(500, "Internal Server Error");
    public static HttpStatus NotImplemented { get; } = new(501, "Not Implemented");
    public static HttpStatus BadGateway { get; } = new(502, "Bad Gateway");
    public static HttpStatus ServiceUnavailable { get; } = new(503, "Service Unavailable");
    public static HttpStatus GatewayTimeout { get; } = new(504, "Gateway Timeout");
    public static HttpStatus HttpVersionNotSupported { get; } = new(505, "HTTP Version Not Supported");
    public static HttpStatus VariantAlsoNegotiates { get; } = new(506, "Variant Also Negotiates");
    public static HttpStatus InsufficientStorage { get; } = new(507, "Insufficient Storage");
    public static HttpStatus LoopDetected { get; } = new(508, "Loop Detected");
    public static HttpStatus NotExtended { get; } = new(510, "Not Extended");
    public static HttpStatus NetworkAuthenticationRequired { get; } = new(511, "Network Authentication Required");

    /// <summary>
    /// Integer division gives the first digit: 404 / 100 = 4, ClientError. The clamp keeps other
    /// codes inside the enum: 99 gives 0 and becomes Informational, 600 gives 6 and becomes
    /// ServerError.
    /// </summary>
    public HttpStatusCategory Category => (HttpStatusCategory)Math.Clamp(Code / 100, 1, 5);

    /// <summary>True for redirections and interim answers, too.</summary>
    public bool IsSuccess => Code < 400;

    public bool IsClientError => Code is >= 400 and < 500;

    /// <summary>
    /// Has no upper bound, so 600 counts as a server error, in line with Category.
    /// </summary>
    public bool IsServerError => Code >= 500;

    /// <summary>
    /// The exact opposite of IsSuccess.
    /// </summary>
    public bool IsError => Code >= 400;

    /// <summary>
    /// A listed code returns the shared instance. Any other, such as 299, gets a new one on each
    /// call, and two of these are still equal by value.
    /// </summary>
    public static HttpStatus FromCode(uint code) => _byCode.Value.GetValueOrDefault(code) ?? new(code, "<unknown>");

    /// <summary>
    /// The result does not enter the table, so FromCode will not return this phrase later.
    /// </summary>
    public static HttpStatus Additional(uint code, string messagePhrase) => new(code, messagePhrase);

    public override string ToString() => $"{Code} {MessagePhrase}";
}
