#!/usr/bin/python3
"""Joins content/Fonts/Text.ttf and Text-Bold.ttf from the fonts that LICENSE.txt beside them names.

It needs Debian's packages python3-fonttools and fonts-lxgw-wenkai (1.250: later ones draw common signs anew), and two of npm's in a folder:

    npm install --prefix FOLDER @expo-google-fonts/alegreya-sans@0.4.2 @expo-google-fonts/ma-shan-zheng@0.4.3
    tools/Fonts/join.py FOLDER
"""
import sys
from io import BytesIO
from pathlib import Path

from fontTools.merge import Merger
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont
from fontTools.ttLib.scaleUpem import scale_upem

KEPT = "GlyphOrder OS/2 cmap glyf head hhea hmtx loca maxp name post".split()

# The signs that are taken from each font. To add one, see which has it.
LATIN = [*range(0x20, 0x7F), *range(0xA0, 0x100), *map(ord, "ıŒœʻʼˆ˚˜\u0300\u0301\u0303\u0304\u0308\u0309\u0323–—‘’“”…€™")]
WIDE = [*range(0x3000, 0x3020), *range(0xFF01, 0xFF5F)]
SHAPES = [ord(sign) for sign in "←↑→↓∞○●★☆✓"]

# All Chinese signs of GB 2312. Titles need the rare ones, too, and heroes' names.
CHINESE = [ord(sign) for row in range(16, 88) for cell in range(1, 95) for sign in bytes([0xA0 + row, 0xA0 + cell]).decode("gb2312", "ignore")]

# Signs of names that GB 2312 lacks. The brush font's source has none of them, so titles show them in the text font.
NAMES = [ord(sign) for sign in (
    "玥珺璟祎旻晞彧瑄喆堃昇赟翀頔婳燚犇翯沄湉妘媞芃锳镕珅珣珮琇琤瑀瑨璘璠璈璪玙玠玘玚珝珪珵珽琎琯玦玭玹玿珒珖旸昉昳昺昽晙晢晳暕暲曈曌炆炘炟焌燊煋淏湜溁溦澂洺浛"
    "沚泂姮姞婌婍媖嫄嫕嬿垚堉奡屾崟嵚弢忞惇愔悰甡皞皛祐禔禛祾竑筼箖纮翃翚翾翛菂衎袆谞赪鋆锜颋颎飏骉骎骃骙鹍龑龢劼俶倓偲勍宬宧峣雱禤郤侴琋琲瑑璆烜颙弇彣暐湲畇旼")]

# Width of a blank. The Latin fonts' own ones are narrower, and words in small text would run together.
BLANK = 241


def part(path, scale, signs):
    """Takes the signs that a font has of these, and digits of one width if it has such."""
    font = TTFont(path)
    for table in font["cmap"].tables:
        for digit in range(ord("0"), ord("9") + 1):
            if f"{table.cmap.get(digit)}.tf" in font.getReverseGlyphMap():
                table.cmap[digit] += ".tf"

    for tag in set(font.keys()) - set(KEPT):
        del font[tag]

    subsetter = Subsetter(Options(hinting=False))
    subsetter.populate(unicodes=signs)
    subsetter.subset(font)
    scale_upem(font, round(1000 * scale))
    font["head"].unitsPerEm = 1000
    file = BytesIO()
    font.save(file)
    return file


def join(name, *parts):
    font = Merger().merge(parts)
    for sign in (0x20, 0xA0):
        font["hmtx"][font.getBestCmap()[sign]] = (BLANK, 0)

    copyright = font["name"].getDebugName(0)
    font["name"].names = []
    family = f"Swordsmen {name}".replace("-", " ")
    for key, text in {0: copyright, 1: family, 2: "Regular", 4: family, 6: family.replace(" ", "")}.items():
        font["name"].setName(text, key, 3, 1, 0x409)

    font["post"].formatType = 3
    font.save(Path(__file__).parents[2] / "content/Fonts" / f"{name}.ttf")


npm = Path(sys.argv[1]) / "node_modules/@expo-google-fonts"
join(
    "Text",
    part(npm / "alegreya-sans/500Medium/AlegreyaSans_500Medium.ttf", 1.12, LATIN),
    part("/usr/share/fonts/truetype/lxgw-wenkai/LXGWWenKai-Regular.ttf", 1, [*WIDE, *SHAPES, *CHINESE, *NAMES]),
)
join(
    "Text-Bold",
    part(npm / "alegreya-sans/800ExtraBold/AlegreyaSans_800ExtraBold.ttf", 1.12, LATIN),
    part(npm / "ma-shan-zheng/400Regular/MaShanZheng_400Regular.ttf", 1.12, [*WIDE, *CHINESE]),
)
