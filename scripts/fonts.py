#!/usr/bin/python3
"""Makes the font files in assets/fonts.

Phones look a font up by the name inside the file and by the file's name, so both are the family name that the app
uses, one family for each weight. Belfast Grotesk and OCR-A BT are not free: Bricolage Grotesque and the public-domain
OCR-A stand in for them under their names. Every file keeps Latin letters, punctuation, currency signs and arrows only.

    apt-get install python3-fonttools fonts-ocr-a
    npm install --prefix /tmp/fonts @expo-google-fonts/{poppins,sofia-sans,bricolage-grotesque}
    python3 scripts/fonts.py /tmp/fonts/node_modules/@expo-google-fonts
"""
import sys
from pathlib import Path

from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont

TARGET = Path(__file__).resolve().parent.parent / 'assets' / 'fonts'
OCR_A = Path('/usr/share/fonts/truetype/ocr-a/OCRA.ttf')
RUPEE = 0x20B9
KEPT = [*range(0x20, 0x180), *range(0x218, 0x21C), *range(0x2B0, 0x300), *range(0x1E00, 0x1EA0), *range(0x2000, 0x2070), *range(0x20A0, 0x20C0), 0x2122, 0x2116,
        *range(0x2190, 0x2200), 0x2212, 0x2215, 0x2219, 0x2248, 0x2260, 0x2264, 0x2265, *range(0x25A0, 0x2600), 0x2605, 0x2606, 0x2713, 0x2714, 0x2715]

# What a screen gets without asking, and figures of one width.
FEATURES = ['kern', 'mark', 'mkmk', 'ccmp', 'locl', 'liga', 'rlig', 'calt', 'tnum']

FONTS = {
    'BelfastGrotesk-Regular': 'bricolage-grotesque/400Regular',
    'BelfastGrotesk-SemiBold': 'bricolage-grotesque/600SemiBold',
    'BelfastGrotesk-Bold': 'bricolage-grotesque/700Bold',
    'BelfastGrotesk-Black': 'bricolage-grotesque/800ExtraBold',
    'Poppins-Light': 'poppins/300Light',
    'Poppins-Regular': 'poppins/400Regular',
    'Poppins-Medium': 'poppins/500Medium',
    'Poppins-SemiBold': 'poppins/600SemiBold',
    'Poppins-Bold': 'poppins/700Bold',
    'Poppins-ExtraBold': 'poppins/800ExtraBold',
    'SofiaSans-Regular': 'sofia-sans/400Regular',
    'SofiaSans-Italic': 'sofia-sans/400Regular_Italic',
    'SofiaSans-Medium': 'sofia-sans/500Medium',
    'SofiaSans-SemiBold': 'sofia-sans/600SemiBold',
    'SofiaSans-Bold': 'sofia-sans/700Bold',
    'SofiaSans-ExtraBold': 'sofia-sans/800ExtraBold',
    'OCR-A BT': OCR_A,
}


def add_rupee(font):
    """OCR-A is older than the sign: two bars, the bowl and the leg, in the stroke and width of its letters."""
    glyphs = font['glyf']
    letter, bar = glyphs['R'], glyphs['hyphen']
    stroke = (bar.yMax - bar.yMin) * 0.6
    left, right, top = letter.xMin, letter.xMax, letter.yMax
    low = top - (top - letter.yMin) * 0.56
    gap = (top - low) / 2
    pen = TTGlyphPen(None)

    def shape(*points):
        pen.moveTo(points[0])
        for point in points[1:]:
            pen.lineTo(point)
        pen.closePath()
    shape((left, top - stroke), (left, top), (right, top), (right, top - stroke))
    shape((left, top - gap - stroke / 2), (left, top - gap + stroke / 2), (right, top - gap + stroke / 2), (right, top - gap - stroke / 2))
    bend = left + (right - left) * 0.76
    shape((bend - stroke, low + stroke), (bend - stroke, top), (bend, top), (bend, low + stroke * 0.4), (bend - stroke * 0.6, low), (left, low), (left, low + stroke))
    shape((left + stroke * 0.1, low + stroke * 0.3), (left + stroke * 1.5, low + stroke * 0.3), (right, letter.yMin), (right - stroke * 1.45, letter.yMin))
    glyph = pen.glyph()
    for i, (x, y) in enumerate(glyph.coordinates):
        glyph.coordinates[i] = (round(x), round(y))
    font.setGlyphOrder([*font.getGlyphOrder(), 'rupee'])
    glyphs['rupee'] = glyph
    glyph.recalcBounds(glyphs)
    font['hmtx']['rupee'] = (font['hmtx']['R'][0], glyph.xMin)
    for table in font['cmap'].tables:
        if table.isUnicode():
            table.cmap[RUPEE] = 'rupee'


def borrow_rupee(font, lender):
    """Sofia Sans draws the sign hair-thin in every weight: it gets the one of another font, as tall as its capitals."""
    scale = font['OS/2'].sCapHeight / lender['OS/2'].sCapHeight
    own, theirs = font.getBestCmap()[RUPEE], lender.getBestCmap()[RUPEE]
    pen = TTGlyphPen(None)
    lender.getGlyphSet()[theirs].draw(TransformPen(pen, (scale, 0, 0, scale, 0, 0)))
    glyph = font['glyf'][own] = pen.glyph()
    glyph.recalcBounds(font['glyf'])
    font['hmtx'][own] = (round(lender['hmtx'][theirs][0] * scale), glyph.xMin)


def rename(font, family):
    names = font['name']
    licence = {n.nameID: n.toUnicode() for n in names.names if n.nameID in (0, 13, 14)}
    names.names = []
    for number, text in {**licence, 1: family, 2: 'Regular', 3: f'{family};Morsle', 4: family, 6: family.replace(' ', '')}.items():
        names.setName(text, number, 3, 1, 0x409)
        names.setName(text, number, 1, 0, 0)


def load(source, packages):
    return TTFont(source if isinstance(source, Path) else next((packages / source).glob('*.ttf')))


def make(family, source, packages):
    font = load(source, packages)
    if RUPEE not in font.getBestCmap():
        add_rupee(font)
    if family.startswith('SofiaSans'):
        borrow_rupee(font, load(source.replace('sofia-sans', 'poppins'), packages))
    options = Options()
    options.layout_features = FEATURES
    options.hinting = False
    options.notdef_outline = True
    options.name_IDs = ['*']
    # STAT points to names that `rename` takes away: Firefox complains about each font that has it.
    options.drop_tables += ['DSIG', 'FFTM', 'STAT']
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=KEPT)
    subsetter.subset(font)
    rename(font, family)
    file = TARGET / f'{family}.ttf'
    font.save(file)
    print(f'{file.name}: {file.stat().st_size // 1024} kB')


if __name__ == '__main__':
    TARGET.mkdir(parents=True, exist_ok=True)
    for name, origin in FONTS.items():
        make(name, origin, Path(sys.argv[1]))
