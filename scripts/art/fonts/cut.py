"""Cuts the typefaces of the app into assets/fonts/: run with a Python that has fonttools and brotli.

Body text is Archivo as it comes. The heading face is Archivo's variable font at its narrowest width.
"""

import shutil
import tempfile
from pathlib import Path

from fontTools.merge import Merger
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont
from fontTools.varLib.instancer import instantiateVariableFont

ART = Path(__file__).parent.parent
OUT = ART.parent.parent / "assets" / "fonts"
BODY = ART / "node_modules/@expo-google-fonts/archivo"
VARIABLE = ART / "node_modules/@fontsource-variable/archivo/files"

BODY_WEIGHTS = {"Regular": 400, "Medium": 500, "SemiBold": 600, "Bold": 700}
HEADING_WEIGHTS = {"Regular": 400, "Medium": 500, "Bold": 700, "Black": 900}
NARROWEST = 62


def save(font: TTFont, name: str) -> None:
    """Leaves out the hints for coarse screens, which phones and browsers ignore."""
    everything = Subsetter(Options(hinting=False, layout_features=["*"], name_IDs=["*"], notdef_outline=True))
    everything.populate(glyphs=font.getGlyphOrder())
    everything.subset(font)
    font.save(OUT / f"{name}.ttf")


def heading(weight: str, value: int, italic: bool) -> None:
    style = "italic" if italic else "normal"
    with tempfile.TemporaryDirectory() as folder:
        parts = []
        # The package splits the letters over two files: Western European ones first, the rest of Latin second.
        for letters in ("latin", "latin-ext"):
            font = TTFont(VARIABLE / f"archivo-{letters}-wdth-{style}.woff2")
            font = instantiateVariableFont(font, {"wdth": NARROWEST, "wght": value})
            font.flavor = None
            parts.append(f"{folder}/{letters}.ttf")
            font.save(parts[-1])
        font = Merger().merge(parts)

    family = f"Fenu Heading {weight}{' Italic' if italic else ''}"
    names = font["name"]
    names.names = [name for name in names.names if name.nameID in (0, 13, 14)]
    for number, text in {1: family, 2: "Regular", 3: family, 4: family, 6: family.replace(" ", "")}.items():
        names.setName(text, number, 3, 1, 0x409)
    save(font, f"Heading-{weight}{'Italic' if italic else ''}")


for weight, value in BODY_WEIGHTS.items():
    for italic in ("", "_Italic"):
        source = BODY / f"{value}{weight}{italic}/Archivo_{value}{weight}{italic}.ttf"
        name = f"{weight}{italic[1:]}".replace("RegularItalic", "Italic")
        save(TTFont(source), f"Archivo-{name}")

for weight, value in HEADING_WEIGHTS.items():
    for italic in (False, True):
        heading(weight, value, italic)

shutil.copyfile(BODY / "LICENSE_FONT", OUT / "LICENSE")
