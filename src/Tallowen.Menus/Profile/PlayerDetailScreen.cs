/*
 * Lays out the profile screen: a plate with portrait, name and progress bar, and a sheet with a
 * rail of collected things, three figures and the tab buttons. Four rails share one place, and the
 * view model's tab flags decide which of them shows. Tags builds a rail, and NameTag builds the
 * wooden tag for each item in it, adding a lock cover or a grade picture only where a binding for
 * it is given. NoPets stands in for the pet rail while the player owns none.
 */
namespace Tallowen.Menus.Profile;

/// <summary>The player's card: who runs with him, what he has collected, and how far he has come.</summary>
public sealed class PlayerDetailScreen : ScreenDefinition<PlayerDetailInfoViewModel>
{
    /// <summary>
    /// These three sources are bound by name to models that live outside this screen; the screen's
    /// own view model is reached through Model instead.
    /// </summary>
    private static readonly Source<PlayerCharacter> Player = new(PlayerCharacter.BindingName);
    private static readonly Source<BagManager> Bag = new(BagManager.GameBagManagerString);
    private static readonly Source<FightingViewModel> Fight = new(nameof(FightingViewModel));
    /// <summary>
    /// The four item sources carry no name and are used only in the rails' cell functions, where
    /// each tag shows one item of its list.
    /// </summary>
    private static readonly Source<CharacterItemModel> Hero = new();
    private static readonly Source<WeaponItemModel> Weapon = new();
    private static readonly Source<PetItemModel> Pet = new();
    private static readonly Source<GamePickUpItemModel> Stamp = new();

    public override string Name => ScreenStates.PlayerDetailPanel;

    /// <summary>
    /// A rail and its tab button are bound to the same flag, so the two change together. Stamps
    /// pass default for grade and lock, and pets for the lock, which leaves those parts off their
    /// tags. A stamp at level 0 reads as unstamped, while level 3 reads "3级". The score and episode
    /// figures are bound to the Counted values, not to the totals, so that they are seen running up
    /// when the screen opens.
    /// </summary>
    public override Widget Build() => new Panel("Profile")
    {
        Components = [new StageView { shot = StageShots.Profile }],
        Children =
        [
            Parts.ScreenHead("茶牌", Model.At(m => m.ExistCommand)),
            Parts.Power(Fight.At(m => m.TotalFighting)),
            Parts.TopBar(),
            Plate(),
            Parts.Paper(
                Parts.WidePaperPlace,
                new Picture("Rail") { Sprite = "Ui_Rail", KeepsAspect = false, Place = Place.UpperLeft(14, 84, 1058, 34) },
                Tags("Stamps", Bag.At(m => m.ShopPickUpItemList), Model.At(m => m.EnableStampTab), static () =>
                    NameTag(
                        Stamp.At(m => m.IconName), Stamp.At(m => m.Name),
                        Stamp.At(m => m.Level).As(static level => level == 0 ? "未盖" : $"{level}级"), default, default)),
                Tags("Heroes", Bag.At(m => m.CharacterItemList), Model.At(m => m.EnableRoleTab), static () =>
                    NameTag(
                        Hero.At(m => m.IconName), Hero.At(m => m.Name), Hero.At(m => m.Level, "{0}级"),
                        Hero.At(m => m.GradeImageName), Hero.At(m => m.IsLock))),
                Tags("Weapons", Bag.At(m => m.WeaponItemList), Model.At(m => m.EnableEquipmentTab), static () =>
                    NameTag(
                        Weapon.At(m => m.IconName), Weapon.At(m => m.WeaponName), Weapon.At(m => m.Level, "{0}级"),
                        Weapon.At(m => m.GradeImageName), Weapon.At(m => m.IsLock))),
                Tags("Pets", Bag.At(m => m.OwnedPetItemList), Model.At(m => m.EnablePetTab), static () =>
                    NameTag(Pet.At(m => m.IconName), Pet.At(m => m.Name), Pet.At(m => m.PetSkillModel.Level, "{0}级"), Pet.At(m => m.GradeImageName), default)),
                NoPets(),
                new Label("Owned")
                {
                    Text = Model.At(m => m.OwnedText), Size = 34, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(40, 508, 900, 56),
                },
                Figure("Ladder", Player.At(m => m.PlayerLadderIcon), "说书榜", Player.At(m => m.PlayerLadderName), 36),
                Figure("Best", "Icon_task_Score", "最好一回", Model.At(m => m.CountedScore, "{0:#,0}"), 384),
                Figure("Episodes", "Icon_chapter_1", "讲完", Model.At(m => m.CountedLevels, "{0}集"), 732),
                Parts.Tabs(
                    Parts.CommandTab("StampTab", "印章", Model.At(m => m.EnableStampTab), Model.At(m => m.EnableStampTabCommand)),
                    Parts.CommandTab("RoleTab", "伙计", Model.At(m => m.EnableRoleTab), Model.At(m => m.EnableRoleTabCommand)),
                    Parts.CommandTab("EquipmentTab", "兵器", Model.At(m => m.EnableEquipmentTab), Model.At(m => m.EnableEquipmentTabCommand)),
                    Parts.CommandTab("PetTab", "宠物", Model.At(m => m.EnablePetTab), Model.At(m => m.EnablePetTabCommand)))),
        ],
    };

    /// <summary>
    /// The portrait starts 26 above the plate and is 150 high, so it juts out at the top and ends
    /// flush with the lower edge at 124. Name and bar begin at 158, just clear of its width.
    /// </summary>
    private static Panel Plate() => new("Plate")
    {
        Skin = Skin.Dark,
        Radius = 0,
        Place = Place.UpperLeft(60, 900, 640, 124),
        Children =
        [
            new Picture("Portrait") { Sprite = Player.At(m => m.PlayerIcon), Place = Place.UpperLeft(0, -26, 150, 150) },
            new Label("Name")
            {
                Text = Player.At(m => m.PlayerName), Size = 48, Align = TextAlign.Left, PlainText = true, Place = Place.UpperLeft(158, 6, 440, 64),
            },
            new Bar("Progress") { Value = Model.At(m => m.ExprienceProgress), Place = Place.UpperLeft(158, 78, 440, 24) },
        ],
    };

    /// <summary>
    /// Five tags fill the width exactly: 5 × 198, four gaps of 9 and a padding of 10 on both sides
    /// make 1046. A change to one of these numbers cuts into the fifth tag or leaves a gap. NoPets
    /// repeats the first tag's position by hand and has to move along.
    /// </summary>
    private static ScrollView Tags(string name, SourcePath items, SourcePath visible, Func<Widget> tag) => new(name)
    {
        Horizontal = true,
        Visible = visible,
        Place = Place.UpperLeft(20, 88, 1046, 420),
        Children = [new Row("Tags") { Items = items, Cell = tag, CellSize = new(198, 390), Spacing = 9, Padding = 10, Hugs = true }],
    };

    /// <summary>
    /// IsSet asks whether a binding was handed in, not what it currently holds. A missing one
    /// leaves the part out of the tree for good, while a lock that may open later is built and then
    /// shown or hidden by its value.
    /// </summary>
    private static Panel NameTag(Bound<string> icon, Bound<string> title, Bound<string> level, Bound<string> grade, Bound<bool> isLocked) => new("Tag")
    {
        Children =
        [
            new Picture("Wood") { Sprite = "Ui_Tag", KeepsAspect = false },
            new Picture("Icon") { Sprite = icon, Place = Place.UpperLeft(12, 92, 174, 174) },
            new Label("Title") { Text = title, Size = 42, Place = Place.UpperLeft(8, 262, 182, 56) },
            new Label("Level") { Text = level, Size = 40, Ink = Ink.Gold, Place = Place.UpperLeft(0, 314, 198, 54) },
            .. isLocked.IsSet ? [Locked(icon, title, isLocked)] : Array.Empty<Widget>(),
            .. grade.IsSet ? [new Picture("Grade") { Sprite = grade, Place = Place.UpperLeft(4, 70, 75, 58) }] : Array.Empty<Widget>(),
        ],
    };

    /// <summary>
    /// Icon and title sit at the same coordinates as in NameTag, so both methods must be changed
    /// together or the locked look will shift against the plain one. The lock picture takes the
    /// place of the level.
    /// </summary>
    private static Panel Locked(Bound<string> icon, Bound<string> title, Bound<bool> isLocked) => new("Locked")
    {
        Visible = isLocked,
        Children =
        [
            new Picture("Grey") { Sprite = "Ui_TagOff", KeepsAspect = false },
            new Picture("Icon") { Sprite = icon, Color = Color.Hex("#B8B0D0"), Place = Place.UpperLeft(12, 92, 174, 174) },
            new Label("Title") { Text = title, Size = 42, Place = Place.UpperLeft(8, 262, 182, 56) },
            new Picture("Lock") { Sprite = "Ui_Lock", Place = Place.UpperLeft(72, 312, 54, 54) },
        ],
    };

    /// <summary>
    /// Two nested panels join two conditions: the outer asks whether there are no pets, the inner
    /// whether the pet tab is open.
    /// </summary>
    private static Panel NoPets() => new("NoPets")
    {
        Visible = Model.At(m => m.IsEmptyForPet),
        Children =
        [
            new Panel("Tag")
            {
                // The role and stamp commands leave IsEmptyForPet as it was, so without this
                // condition the tag would still hang there after a switch from an empty pet tab to
                // the heroes. The place is that of the rail's first tag: 20 + 10 across and 88 +
                // 10 down.
                Visible = Model.At(m => m.EnablePetTab),
                Place = Place.UpperLeft(30, 98, 198, 390),
                Children =
                [
                    new Picture("Grey") { Sprite = "Ui_TagOff", KeepsAspect = false },
                    new Label("Text") { Text = "还没搬来", Size = 40, Place = Place.UpperLeft(8, 190, 182, 60) },
                ],
            },
        ],
    };

    /// <summary>
    /// Only the horizontal place differs between the figures. With a width of 318, the starts 36,
    /// 384 and 732 leave gaps of 30.
    /// </summary>
    private static Panel Figure(string name, Bound<string> icon, string caption, Bound<string> value, float x) => new(name)
    {
        Skin = Skin.Pale,
        Radius = 36,
        Place = Place.UpperLeft(x, 578, 318, 262),
        Components = [new Pop { onAppear = true }],
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.UpperLeft(88, 4, 142, 142) },
            new Label("Caption") { Text = caption, Size = 34, Ink = Ink.Plain, Place = Place.UpperLeft(0, 142, 318, 48) },
            new Label("Value") { Text = value, Size = 56, Ink = Ink.Gold, Place = Place.UpperLeft(8, 184, 302, 72) },
        ],
    };
}
