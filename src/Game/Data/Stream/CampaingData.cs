namespace Qel.Vo.Data;

[Serializable]
public sealed class CampaingData
{
    string? _campaignId;
    string? _advId;
    string? _campaignUid;
    string? _networkName;
    string? _creativeName;

    public string? CampaignId { get => _campaignId; set => _campaignId = value; }
    public string? AdvId { get => _advId; set => _advId = value; }
    public string? CampaignUid { get => _campaignUid; set => _campaignUid = value; }
    public string? NetworkName { get => _networkName; set => _networkName = value; }
    public string? CreativeName { get => _creativeName; set => _creativeName = value; }
}
