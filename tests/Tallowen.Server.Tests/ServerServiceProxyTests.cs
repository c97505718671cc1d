/*
 * Checks the bits that the proxy writes for a call, with no server behind it. The proxy hands each
 * finished buffer to the list's own Add, so sent[n] is the call made n-th from 0.
 */
namespace Tallowen.Server.Tests;

public sealed class ServerServiceProxyTests
{
    private readonly List<BitBuffer> sent = [];

    [Fact]
    public void A_request_is_its_id_and_its_arguments_without_gaps()
    {
        var proxy = new ServerServiceProxy(sent.Add);
        proxy.Logout();
        proxy.UpgradeItemLevel(ItemType.Weapon, "w", true);
        proxy.SelectWeapon("");

        Assert.Equal([0xD3, 0xDB], sent[0].Content.ToArray());
        // An id of 16 bits, 32 for the item type, 8 for the text's length, 8 for "w" and 1 for the
        // flag make 65, so the flag alone begins a ninth byte.
        Assert.Equal(16 + 32 + 16 + 1, sent[1].BitLength);
        Assert.Equal([6, 0, 0, 0, 1, (byte)'w', 1], sent[1].Content[2..].ToArray());
        Assert.Equal([0], sent[2].Content[2..].ToArray());

        // An absent text has no length, an absent record a length of 0.
        proxy.SelectPet(null!, false);
        proxy.EndStoryLevel(null!);
        Assert.Equal((16 + 8 + 1, 16 + 16), (sent[3].BitLength, sent[4].BitLength));
    }

    [Fact]
    public void Each_operation_has_an_id_of_its_own()
    {
        Assert.Equal(typeof(IServerService).GetMethods().Select(method => method.Name).Order(), Enum.GetNames<ServerServiceMsgType>().Order());
        Assert.Equal(Enum.GetNames<ServerServiceMsgType>().Length, Enum.GetValues<ServerServiceMsgType>().Distinct().Count());
    }
}
