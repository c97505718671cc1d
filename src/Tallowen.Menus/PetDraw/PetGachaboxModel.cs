namespace Tallowen.Menus.PetDraw;

/// <summary>A box with pets in it: one look or ten, and now and then one for free.</summary>
public sealed class PetGachaboxModel : BindableObject
{
    public PetGachaboxModel(GachaboxType type)
    {
        NestConfig = GameDataSet.Instance.GetGachabox(type)?.Config ?? new();
        Type = type;
        ClaimCommnad = new RelayCommand(() =>
        {
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
            ClickGachaButton++;
            ClickGachaButton = 0;
            ClientService.Instance.ServerService.OpenGachabox(Type);
        });
        ClaimMultipleCommand = new RelayCommand(() =>
        {
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
            ClientService.Instance.ServerService.OpenSequenceGachaBox(Type);
        });
    }

    public GachaboxConfig NestConfig { get; }

    public GachaboxType Type { get; }

    public ICommand ClaimCommnad { get; }

    public ICommand ClaimMultipleCommand { get; }

    public int OncePrice => (int)NestConfig.OncePrice.Price;

    public int MultiplePrice => (int)NestConfig.MultiplePrice.Price;

    public string OnceCurrencyIcon => PlayerCharacter.ConvertMoneyTypeToIconName(NestConfig.OncePrice.Currency);

    public string MultipleCurrencyIcon => PlayerCharacter.ConvertMoneyTypeToIconName(NestConfig.MultiplePrice.Currency);

    public bool IsFree { get; private set => SetProperty(ref field, value); }

    public string CountDown { get; private set => SetProperty(ref field, value); } = "";

    public int ClickGachaButton { get; private set => SetProperty(ref field, value); }

    public AnimatorTrigger OpenGachaboxEvent { get; } = new();

    public void UpdateCountDown()
    {
        if (!IsFree) ClientService.Instance.ServerService.GetFreeGachaboxCountdown(Type);
    }

    public void FormatCountDown(bool hasCountdown, TimeSpan remaining)
    {
        IsFree = !hasCountdown;
        if (hasCountdown) CountDown = Format.Countdown(remaining);
    }
}
