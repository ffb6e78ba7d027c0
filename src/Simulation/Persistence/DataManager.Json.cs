using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Pitchwright.Simulation;

/// <summary>The texts in which the registries of the world are saved.</summary>
public sealed partial class DataManager
{
    private static readonly JsonSerializerSettings s_writing = new()
    {
        TypeNameHandling = TypeNameHandling.All,
        SerializationBinder = new ShortTypeNames(),
        ReferenceLoopHandling = ReferenceLoopHandling.Ignore,
        DefaultValueHandling = DefaultValueHandling.Ignore,
        NullValueHandling = NullValueHandling.Ignore,
        Culture = System.Globalization.CultureInfo.InvariantCulture,
    };

    private static readonly JsonSerializerSettings s_reading = new()
    {
        TypeNameHandling = TypeNameHandling.None,
        ContractResolver = new AbsentIsZero(),
        Culture = System.Globalization.CultureInfo.InvariantCulture,
    };

    /// <summary>One line that names every object's type, and leaves out zeros, nothings and ways back into an object being written.</summary>
    public static string ToJSON(object saveObject) => JsonConvert.SerializeObject(saveObject, s_writing);

    /// <summary>Reads what <see cref="ToJSON"/> wrote. The members' own types decide what is made, never the names in the text.</summary>
    public static T FromJSON<T>(string saveText) where T : class =>
        JsonConvert.DeserializeObject<T>(saveText, s_reading) ?? throw new JsonSerializationException("The text is empty.");

    private sealed class ShortTypeNames : ISerializationBinder
    {
        public void BindToName(Type serializedType, out string? assemblyName, out string? typeName) => (assemblyName, typeName) = (null, serializedType.Name);

        public Type BindToType(string? assemblyName, string typeName) => throw new NotSupportedException("Type names are only there for people.");
    }

    /// <summary>Numbers and flags that were left out were zero, whatever a new object begins with.</summary>
    private sealed class AbsentIsZero : DefaultContractResolver
    {
        protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
        {
            var property = base.CreateProperty(member, memberSerialization);
            if (property.PropertyType is { IsValueType: true })
                property.DefaultValueHandling = DefaultValueHandling.Populate;
            return property;
        }
    }
}
