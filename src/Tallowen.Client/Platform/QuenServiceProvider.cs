/*
 * Sends named calls to the partner through Link and turns its JSON answers into changes of state
 * or calls to the listener. The public methods all end in SendToJava, which swallows failures
 * after logging them. Answers enter at NotifyCallback, which looks up a handler by the message's
 * method name and gives it the args text to parse. Setup must have been called before exit answers
 * can reach anyone; IsReady turns true once the partner has confirmed its start.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tallowen.Client.Platform;

/// <summary>The bridge to the distribution partner: calls go out by name and are never waited for, answers come in as messages.</summary>
public sealed class QuenServiceProvider : Component
{
    public bool enableDebug;

    private static readonly Log Log = new(typeof(QuenServiceProvider));

    /// <summary>
    /// Maps the method name in an answer to its handler; a new kind of answer needs an entry in the
    /// constructor.
    /// </summary>
    private readonly Dictionary<string, Action<string>> handlers;
    private IServiceProviderListener? listener;
    private bool pluginInitialized;

    /// <summary>
    /// Filled here because a field initializer can't refer to instance methods.
    /// </summary>
    public QuenServiceProvider() => handlers = new() { ["OnInitialized"] = OnInitialized, ["OnGameExit"] = OnGameExit };

    /// <summary>Made when it is first needed; it stays for all scenes.</summary>
    public static QuenServiceProvider Instance =>
        Scene.Find<QuenServiceProvider>()
            ?? Scene.Add(new SceneObject(nameof(QuenServiceProvider)) { Components = [new QuenServiceProvider()] }).Get<QuenServiceProvider>()!;

    /// <summary>
    /// The default only records calls and answers none, so IsReady stays false unless a message
    /// comes in through NotifyCallback.
    /// </summary>
    public IPartnerLink Link { get; set; } = new PartnerStandIn();

    /// <summary>Asks again for as long as the partner isn't ready.</summary>
    public bool IsReady
    {
        get
        {
            // The flag is read again after the call, so a link that answers before Send returns
            // makes this very read true.
            if (!pluginInitialized) SendToJava("Initialized");
            return pluginInitialized;
        }
    }

    public void Setup(IServiceProviderListener next)
    {
        // There is one listener: a later Setup replaces the earlier one.
        listener = next;
        SendToJava("Initialized");
    }

    /// <summary>
    /// Here and below nameof makes the C# method name the name that the partner receives, so
    /// renaming a method changes the call; the arguments go out in the order given.
    /// </summary>
    public void MissionStart(string missionID) => SendToJava(nameof(MissionStart), missionID);

    public void MissionCompleted(string missionID) => SendToJava(nameof(MissionCompleted), missionID);

    public void MissionFailed(string missionID, string reason) => SendToJava(nameof(MissionFailed), missionID, reason);

    public void RegisterUser(string userID) => SendToJava(nameof(RegisterUser), userID);

    public void UserLogin(string userID) => SendToJava(nameof(UserLogin), userID);

    public void UserSetLevel(int level) => SendToJava(nameof(UserSetLevel), level);

    public void SetCurrencyReward(string rewardName, double virtualAmount, string reason, double remainingAmount) =>
        SendToJava(nameof(SetCurrencyReward), rewardName, virtualAmount, reason, remainingAmount);

    public void ConsumeItem(string itemName, int consumeCount, string reason, int remainingCount) =>
        SendToJava(nameof(ConsumeItem), itemName, consumeCount, reason, remainingCount);

    public void PurchaseItem(string itemName, int count, double priceInVirtualCurrency) =>
        SendToJava(nameof(PurchaseItem), itemName, count, priceInVirtualCurrency);

    public void ReportCurrencyReward(double currencyAmount, string reason) => SendToJava(nameof(ReportCurrencyReward), currencyAmount, reason);

    public void ExitGame() => SendToJava(nameof(ExitGame));

    public void ShowToolBar() => SendToJava(nameof(ShowToolBar));

    public void HiddenToolBar() => SendToJava(nameof(HiddenToolBar));

    /// <summary>Takes an answer of the partner; one that can't be read is told to the log and changes nothing.</summary>
    public void NotifyCallback(string? json)
    {
        // The try also covers the handlers: their JToken.Parse throws a JsonException too, for
        // example on the empty text that stands for missing args.
        try
        {
            var message = JsonConvert.DeserializeObject<JavaMessage>(json ?? "");
            // Null or empty input gives a null message, which is looked up as "". No handler has
            // that name, so message is never null where the handler is called.
            if (handlers.TryGetValue(message?.method ?? "", out var handler)) handler(message!.args ?? "");
            else if (enableDebug) Log.Warning($"Unhandled message, method={message?.method}");
        }
        catch (JsonException fault)
        {
            Log.Warning($"The partner's answer can't be read: {fault.Message}");
        }
    }

    protected override void OnCreate() => Scene.Keep(Owner);

    // Arguments name players: the log holds methods only.
    private void SendToJava(string method, params object[] args)
    {
        if (enableDebug) Log.Info(method);
        // Whatever the link throws ends here, so a failing partner can't interrupt the game code
        // that reports to it.
        try
        {
            Link.Send(method, args);
        }
        catch (Exception fault)
        {
            Log.Error($"{method} doesn't reach the partner", fault);
        }
    }

    /// <summary>
    /// {"result":0} sets the flag; {"result":1}, {"result":"0"} or a missing result doesn't.
    /// Because of |= a later failure can't clear it again.
    /// </summary>
    private void OnInitialized(string args) => pluginInitialized |= JToken.Parse(args) is JObject answer && JToken.DeepEquals(answer["result"], 0);

    private void OnGameExit(string args)
    {
        // Only a JSON boolean counts: true tells the listener to quit, false makes it show the
        // game's own dialog, and other valid JSON is ignored.
        if (JToken.Parse(args) is not { Type: JTokenType.Boolean } answer) return;
        if ((bool)answer) listener?.OnGameExit(true);
        else listener?.OnShowGameExit();
    }
}
