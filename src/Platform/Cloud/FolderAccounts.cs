using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Pitchwright.Platform;

/// <summary>
/// Accounts as files in the shared folder, one each under an id of its own. They keep people from replacing each other's copy, and hide nothing.
/// Of a password only a slow, salted hash is kept.
/// </summary>
public sealed class FolderAccounts(ICloudFiles files) : IAccounts
{
    public const int ShortestPassword = 8;

    private const string Folder = "accounts";
    private const int Rounds = 600_000;
    private const int SaltBytes = 16;
    private const int HashBytes = 32;
    private const int LongestAddress = 254;
    private const int LargestFile = 4096;

    public Task<Account> SignIn(string mail, string password) => Task.Run(async () =>
    {
        // Two computers that were apart may each have made an account for the address.
        foreach (var (id, stored) in await Find(mail))
        {
            if (CryptographicOperations.FixedTimeEquals(HashOf(password, stored.Salt), stored.Hash))
                return new Account(id, stored.Address);
        }
        throw new CloudException(CloudProblem.WrongSignIn);
    });

    public Task<Account> Create(string mail, string password) => Task.Run(async () =>
    {
        var address = mail.Trim();
        if (address.Length > LongestAddress || address.Split('@') is not [{ Length: > 0 }, { Length: > 0 }] || address.Any(char.IsControl))
            throw new CloudException(CloudProblem.NoAddress);
        if (password.EnumerateRunes().Count() < ShortestPassword)
            throw new CloudException(CloudProblem.ShortPassword);
        if (await Find(address) is not [])
            throw new CloudException(CloudProblem.AddressTaken);

        var (id, salt) = (Guid.NewGuid().ToString("N"), RandomNumberGenerator.GetBytes(SaltBytes));
        await files.Upload(PathOf(id), JsonSerializer.SerializeToUtf8Bytes(new Stored(address, salt, Rounds, HashOf(password, salt))));
        return new Account(id, address);
    });

    public Task<bool> Knows(string userId) => Task.Run(async () => await Read(userId) is not null);

    /// <summary>An unmounted drive can leave an empty folder behind: the shared one is known by the file of whoever is signed in.</summary>
    public static async Task CheckFolderHolds(ICloudFiles files, string userId)
    {
        if (await files.Download(PathOf(userId), LargestFile) is null)
            throw new CloudException(CloudProblem.Gone);
    }

    private static string PathOf(string id) => $"{Folder}/{id}.json";

    private static byte[] HashOf(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(Encoding.UTF8.GetBytes(password), salt, Rounds, HashAlgorithmName.SHA256, HashBytes);

    private async Task<List<(string Id, Stored Account)>> Find(string mail)
    {
        var found = new List<(string, Stored)>();
        foreach (var id in (await files.List(Folder)).Select(name => Path.GetFileNameWithoutExtension(name)))
        {
            if (await Read(id) is { } stored && stored.Address.Trim().Equals(mail.Trim(), StringComparison.OrdinalIgnoreCase))
                found.Add((id, stored));
        }
        return found;
    }

    /// <summary>What can't be read as an account is passed over.</summary>
    private async Task<Stored?> Read(string id)
    {
        try
        {
            return Guid.TryParseExact(id, "N", out _) && await files.Download(PathOf(id), LargestFile) is { } content
                && JsonSerializer.Deserialize<Stored>(content) is { Address: not null, Salt.Length: SaltBytes, Rounds: Rounds, Hash.Length: HashBytes } stored
                ? stored
                : null;
        }
        catch (Exception error) when (error is JsonException or CloudException { Problem: not (CloudProblem.Gone or CloudProblem.Silent) })
        {
            Log.Warning($"The account {id} can't be read: {error.Message}");
            return null;
        }
    }

    private sealed record Stored(string Address, byte[] Salt, int Rounds, byte[] Hash);
}
