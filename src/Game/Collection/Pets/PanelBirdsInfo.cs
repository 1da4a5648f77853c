namespace Qel.Vo;

/// <summary>Shows the energy and the points of a bird.</summary>
public sealed partial class PanelBirdsInfo : Component
{
    public void Enable(AnimalAI animalAI, DynamicItemData birdData)
    {
        var (energy, most) = (animalAI.EnergyHandler.CurEnergy, animalAI.EnergyHandler.MaxEnergy);
        _staminaText.Content = LocalizationManager.Instance.Translate(birdData.ObjectType.GetEnergyInfo(), energy, most);
        _stamina.Value = most > 0 ? energy / (float)most : 0;
        _birdpowerText.Content = BirdPointModel.PointsOf(birdData.ObjectType).ToString(CultureInfo.InvariantCulture);
        Object.Active = true;
    }

    public void Disable() => Object.Active = false;
}
