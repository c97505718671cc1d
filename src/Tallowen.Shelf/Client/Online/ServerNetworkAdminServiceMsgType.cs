namespace Tallowen.Client.Online;

/// <summary>Ids that the online service keeps for its administrators; the game sends none of them.</summary>
public enum ServerNetworkAdminServiceMsgType : ushort
{
    AdminRPC0 = 13126,
    AdminRPC1 = 62343,
    AdminRPC2 = 62151,
}
