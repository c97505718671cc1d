namespace Tallowen.Server;

/// <summary>The requests to the online service. They are only sent: its answers arrive later as the events of <see cref="IClientNetworkService"/>.</summary>
public interface IServerNetworkService
{
    void CreateAccount(string deviceID);

    void Login(string username, string password);

    void Logout();

    void GetServerVersion();

    void SetUsername(string username);

    void SetUserIcon(string icon);

    void SetPlayerLevel(int level);

    void SetDeviceToken(string deviceToken);

    void SetPlatformInfo(PlatformInfo info);

    void GetAccountData();

    void GetGameStateData();

    void GetMailboxData();

    void GetSocialData();

    void ReadMail(int mailID);

    void ClaimMailReward(int mailID);

    void StartLadderTournament();

    void EndLadderTournament(LadderTournamentEndMessage message);

    void GetLadderRank();

    void GetLadderLeaderboard(LadderTournamentGroup group, long start, long end);

    void GetNoticeboard();

    void RedeemGift(string code);

    void SendServiceMail(ServiceMailMessage mail);
}
