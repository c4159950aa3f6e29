"""Makes the app's fonts out of the packaged Poppins: Latin letters only, with the peso sign that Poppins lacks.

Run it from the project's folder: pip install fonttools && python scripts/fonts.py
"""
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont

SOURCE = "node_modules/@expo-google-fonts/poppins/{0}/Poppins_{0}.ttf"
# Face, source, thickness of the peso sign's two bars
FACES = [
    ("Light", "300Light", 40),
    ("Regular", "400Regular", 46),
    ("Medium", "500Medium", 50),
    ("SemiBold", "600SemiBold", 54),
    ("Bold", "700Bold", 56),
]
CHARACTERS = [*range(0x20, 0x7F), *range(0xA0, 0x100), *map(ord, "–—‘’‚“”„•…€₹™−≈≠≤≥")]
PESO = 0x20B1
LOWER_BOWL = 60  # gives the bars room inside the P
OVERHANG = 62


def peso_sign(font, bar):
    """A P with two bars through its bowl."""
    name = font.getBestCmap()[ord("P")]
    p = font["glyf"][name]
    advance, _ = font["hmtx"][name]
    ends = [0, *(end + 1 for end in p.endPtsOfContours)]
    inner = [y for _, y in p.coordinates[ends[1] : ends[2]]]
    bottom, top = min(inner), max(inner)
    middle = (bottom + top) / 2
    lowered = [(x + OVERHANG / 2, y - LOWER_BOWL if 0 < y < middle else y) for x, y in p.coordinates]

    pen = TTGlyphPen(None)
    font["glyf"][name].draw(_Moved(pen, dict(zip(map(tuple, p.coordinates), lowered))), font["glyf"])
    room = (top - bottom + LOWER_BOWL - 2 * bar) / 3
    left, right = p.xMin - OVERHANG / 2, p.xMax + OVERHANG
    for y in (top - room - bar, top - 2 * room - 2 * bar):
        pen.moveTo((left, y))
        pen.lineTo((left, y + bar))
        pen.lineTo((right, y + bar))
        pen.lineTo((right, y))
        pen.closePath()
    return pen.glyph(), advance + OVERHANG


class _Moved:
    """Draws an outline with its points moved."""

    def __init__(self, pen, points):
        self.pen, self.points = pen, points

    def __getattr__(self, command):
        return lambda *points: getattr(self.pen, command)(*(self.points.get(tuple(p), p) if p else p for p in points))


for face, source, bar in FACES:
    font = TTFont(SOURCE.format(source))
    options = Options(hinting=False, layout_features=["kern", "mark", "mkmk", "ccmp", "locl"])
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=CHARACTERS)
    subsetter.subset(font)
    glyph, advance = peso_sign(font, bar)
    font.setGlyphOrder([*font.getGlyphOrder(), "peso"])
    font["glyf"]["peso"] = glyph
    glyph.recalcBounds(font["glyf"])
    font["hmtx"]["peso"] = (advance, glyph.xMin)
    for table in font["cmap"].tables:
        if table.isUnicode():
            table.cmap[PESO] = "peso"
    font.save(f"public/fonts/Poppins-{face}.ttf")
