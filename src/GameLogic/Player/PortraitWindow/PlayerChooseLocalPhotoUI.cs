/*
 * Builds one cell for each readable picture in the streaming folder, in order of path, and hands
 * the selected path to PhotoUpload on confirm. A click on a cell goes through OnSelect, which sets
 * the state of all cells, so at most one is selected. The window keeps no selection of its own:
 * the confirm button looks for the cell with IsSlect.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists the pictures in the game's folder and uploads the selected one as a photo.</summary>
public sealed class PlayerChooseLocalPhotoUI : UIWindow
{
    private static readonly string[] s_kinds = [".png", ".jpg"];

    private readonly List<PlayerChooseLocalPhotoItem> m_items = [];

    private Transform m_tfContent;
    private SceneObject m_goItem;
    private Button m_btnCancel, m_btnConfirm;
    private ZorText m_textFolder;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_btnCancel.Clicked.Add(Close);
        // Without a selection the path is empty, so Upload does nothing and the window stays open.
        // Otherwise Close runs only after a successful upload.
        m_btnConfirm.Clicked.Add(() => PhotoUpload.Upload(m_items.Find(static item => item.IsSlect)?.Path ?? "", Close));
        m_textFolder.Text = App.StreamingPath;
    }

    protected override void OnCreate()
    {
        // GetFiles throws if the folder doesn't exist.
        if (!Directory.Exists(App.StreamingPath))
            return;

        foreach (var path in Directory.GetFiles(App.StreamingPath).Where(IsPicture).Order())
        {
            var texture = new Texture(1, 1);
            if (DFileUtil.ReadFile(path) is not { } picture || !texture.Decode(picture))
                continue;

            var item = CreateWidgetByPrefab<PlayerChooseLocalPhotoItem>(m_goItem, m_tfContent);
            item.Init(path, texture, () => OnSelect(item));
            m_items.Add(item);
        }

        // The case counts: "a.png" is listed, "a.PNG" isn't.
        static bool IsPicture(string path) => s_kinds.Any(kind => path.EndsWith(kind, StringComparison.Ordinal));
    }

    private void OnSelect(PlayerChooseLocalPhotoItem selected) => m_items.ForEach(item => item.SetSelect(item == selected));
}

public sealed class PlayerChooseLocalPhotoItem : UIWindowWidget
{
    private Button m_btnSelect;
    private RawImage m_imgPhoto;
    private SceneObject m_goSelect;

    public bool IsSlect { get; private set; }

    public string Path { get; private set; } = "";

    public void Init(string path, Texture photo, Action onClick)
    {
        Path = path;
        m_imgPhoto.Texture = photo;
        m_btnSelect.Clicked.Add(onClick);
        SetSelect(false);
    }

    /// <summary>
    /// Keeps the flag that confirm reads in step with the visible mark.
    /// </summary>
    public void SetSelect(bool isSelected)
    {
        IsSlect = isSelected;
        m_goSelect.SetActive(isSelected);
    }
}
