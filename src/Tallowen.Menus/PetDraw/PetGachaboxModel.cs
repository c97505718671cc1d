/*
 * Stands for one kind of box: its prices, its fixed gift, its free countdown and the two commands
 * that ask the server for a look. A command sends its request if Ask lets it, and the box then
 * refuses further claims until Answer is called. The replies don't come here: LuckDrawViewModel
 * receives them and passes them on through Answer and FormatCountDown.
 */
namespace Tallowen.Menus.PetDraw;

/// <summary>A box with pets in it: one look or ten, and now and then one for free.</summary>
public sealed class PetGachaboxModel : BindableObject
{
    /// <summary>
    /// Set by Ask and cleared by Answer; whoever handles the replies must call Answer after a
    /// failure too, or the box takes no more clicks.
    /// </summary>
    private bool isAsking;

    public PetGachaboxModel(GachaboxType type)
    {
        var box = GameDataSet.Instance.GetGachabox(type);
        // A box without data gets an empty config and an empty list of pets, so the screen can
        // still be bound to it.
        NestConfig = box?.Config ?? new();
        // The lightest weights are the rarest: pets weighing 5, 1 and 3 give the names of those
        // with 1 and 3, in that order.
        RarestPets = string.Join('、', (box?.EntryList ?? []).Where(static entry => entry.ItemType == ItemType.Pet).OrderBy(static entry => entry.Weight).Take(2)
            .Select(static entry => GameDataSet.Instance.GetPetItemData(entry.ItemID)?.Name));
        Type = type;
        ClaimCommnad = new RelayCommand(() =>
        {
            if (!Ask()) return;
            ClickGachaButton++;
            ClickGachaButton = 0;
            ClientService.Instance.ServerService.OpenGachabox(Type);
        });
        ClaimMultipleCommand = new RelayCommand(() =>
        {
            if (Ask()) ClientService.Instance.ServerService.OpenSequenceGachaBox(Type);
        });
    }

    public GachaboxConfig NestConfig { get; }

    public GachaboxType Type { get; }

    public ICommand ClaimCommnad { get; }

    public ICommand ClaimMultipleCommand { get; }

    /// <summary>The names of two pets that one may meet there.</summary>
    public string RarestPets { get; }

    /// <summary>What comes with every look: its picture and how many.</summary>
    public string FixedRewardDesc => NestConfig.FixedReward is { } gift && GameDataSet.Instance.GetFragmentItemData(gift.ItemID) is { } row
        ? $"每次都送 <quad name={row.IconName} size=1.4 />×{gift.Amount}" : "";

    public int OncePrice => (int)NestConfig.OncePrice.Price;

    public int MultiplePrice => (int)NestConfig.MultiplePrice.Price;

    public string OnceCurrencyIcon => PlayerCharacter.ConvertMoneyTypeToIconName(NestConfig.OncePrice.Currency);

    public string MultipleCurrencyIcon => PlayerCharacter.ConvertMoneyTypeToIconName(NestConfig.MultiplePrice.Currency);

    public bool IsFree { get; private set => SetProperty(ref field, value); }

    public string CountDown { get; private set => SetProperty(ref field, value); } = "";

    public int ClickGachaButton { get; private set => SetProperty(ref field, value); }

    public AnimatorTrigger OpenGachaboxEvent { get; } = new();

    /// <summary>
    /// Sends nothing once a free look is known, as there is no countdown left to follow; the answer
    /// comes back through FormatCountDown.
    /// </summary>
    public void UpdateCountDown()
    {
        if (!IsFree) ClientService.Instance.ServerService.GetFreeGachaboxCountdown(Type);
    }

    /// <summary>The rules have answered a look.</summary>
    public void Answer() => isAsking = false;

    public void FormatCountDown(bool hasCountdown, TimeSpan remaining)
    {
        IsFree = !hasCountdown;
        // A free box keeps its last text, so a screen has to look at IsFree before it shows
        // CountDown.
        if (hasCountdown) CountDown = Format.Countdown(remaining);
    }

    /// <summary>A double click pays once.</summary>
    private bool Ask()
    {
        if (isAsking) return false;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        return isAsking = true;
    }
}
