using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Client.Items;

/// <summary>
/// Base of the heroes, weapons, pets and accessories of the menus. There is one model for each row of the tables, owned or not;
/// what the player wears of them changes his figures.
/// </summary>
public abstract class OwnableItemModel : BindableObject, IDataModifier, ICollectionViewItem, IComparable
{
    public abstract bool IsOwnItem { get; }

    public bool IsLock => !IsOwnItem;

    /// <summary>The player hasn't looked at it yet.</summary>
    public abstract bool IsNew { get; }

    /// <summary>Made for one hero alone.</summary>
    public virtual bool IsExclusive => false;

    public abstract WeaponSlot ItemGrade { get; }

    public string Grade => GradeImageName;

    public string GradeImageName => PlayerCharacter.GetGradeIconName(ItemGrade);

    public string GradeItemImageName => PlayerCharacter.GetItemGradeIconName(ItemGrade);

    public string IconBgName => "";

    public bool IsSelect { get; set => SetProperty(ref field, value); }

    public bool IsEquiped { get; set => SetProperty(ref field, value); }

    public bool ShowRedPoint { get; set => SetProperty(ref field, value); }

    public ICommand? SelectCommand { get; set => SetProperty(ref field, value); }

    public int Index { get; set; }

    public abstract void Modify(GameDataSourceModel sourceModel);

    /// <summary>What is owned first, then what is made for one hero, then the lower grades.</summary>
    public int CompareTo(object? obj)
    {
        if (obj is not OwnableItemModel other || other.GetType() != GetType()) throw new ArgumentException($"{obj ?? "null"} is no {GetType().Name}");
        if (IsOwnItem != other.IsOwnItem) return IsOwnItem ? -1 : 1;
        if (IsExclusive != other.IsExclusive) return IsExclusive ? -1 : 1;
        return other.ItemGrade.CompareTo(ItemGrade);
    }

    protected static void Add(GameDataSourceModel sheet, ModifyDataType type, float value) =>
        sheet.SetFloatParameter(sheet.GetFloatParameter(type) + value, type);
}
