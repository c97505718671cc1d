namespace Tallowen.Menus.WeaponMenu;

/// <summary>Switches between the tabs of a panel for all that grows: heroes, weapons, equipment, pets and props.</summary>
[BindingName("GrothUpInfo")]
public sealed class GrothUpViewModel : ScreenModel
{
    public GrothUpViewModel()
    {
        RoleEnableCommond = new RelayCommand(() =>
        {
            if (RoleEnable) return;
            CloseAll();
            RoleEnable = true;
        });
        EquipmentEnableCommond = new RelayCommand(() =>
        {
            if (EquipmentEnable) return;
            CloseAll();
            EquipmentEnable = true;
        });
        VehicleEnableCommond = new RelayCommand(() =>
        {
            if (VehicleEnable) return;
            CloseAll();
            VehicleEnable = true;
        });
    }

    public ICommand RoleEnableCommond { get; }

    public ICommand EquipmentEnableCommond { get; }

    public ICommand VehicleEnableCommond { get; }

    public bool RoleEnable { get; set => SetProperty(ref field, value); }

    public bool WeaponEnable { get; set => SetProperty(ref field, value); }

    public bool EquipmentEnable { get; set => SetProperty(ref field, value); }

    public bool VehicleEnable { get; set => SetProperty(ref field, value); }

    public bool PropEnable { get; set => SetProperty(ref field, value); }

    private void CloseAll() => RoleEnable = EquipmentEnable = VehicleEnable = PropEnable = false;

    /// <summary>Stands in the menu scene.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(GrothUpViewModel)) { Components = [new GrothUpViewModel()] }];
    }
}
