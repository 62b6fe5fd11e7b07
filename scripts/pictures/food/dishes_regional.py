"""Dishes of single regions and countries."""
import math

from cook import *
from menu import *
from shapes import *
from sweet import *
from table import *

TOAST = ('#E3A553', '#C98537', '#F2CB8A')
CRUMB = ('#FBE9C6', '#F3D49C')


def slice_of_bread(x, y, z, size=0.36, turn=0, spread=None):
    """A thick slice with its crust, lying flat."""
    with at(x, y, z, turn, size):
        shape = lambda a: 0.96 + 0.1 * math.cos(4 * a) * (1 if math.sin(a) < 0 else 0.4) + 0.09 * math.sin(a)
        put(flat(0.26, shape, rough=0.03, edge=16), mat(*TOAST, scale=5, rough=0.5, bump=0.3))
        put(flat(0.28, shape, rough=0.04, grain=8, edge=20), mat(*CRUMB, scale=9, rough=0.7, bump=0.5, grain=30), size=(0.9, 0.9, 1))
        if spread:
            put(flat(0.1, shape, rough=0.16, grain=5, edge=5), mat(*spread, scale=7, rough=0.4, coat=0.25, bump=0.3), z=0.24, size=(0.82, 0.82, 1))


def fish(x, y, z, length=0.7, turn=0, tones=('#D9732A', '#B9531A', '#EE9A4C', '#5E250E')):
    """A whole fish in its masala."""
    with at(x, y, z, turn, length):
        def body(u, v):
            high = 0.36 * math.sin(math.pi * min(1, v * 1.02) ** 0.72) ** 0.8 * (1 - 0.25 * v) + 0.03
            return ((v - 0.5) * 2, high * math.cos(TAU * u), 0.13 + 0.13 * math.sin(TAU * u) * min(1, high * 4))
        put(surface(body, 40, 50), mat(*tones, scale=5, rough=0.35, coat=0.3, bump=0.55, grain=16))
        put(prism([(0.93, 0), (1.28, 0.27), (1.2, 0), (1.28, -0.27)], 0.07, 0.16, 0.02), mat(tones[1], tones[3], scale=6, rough=0.5, bump=0.3))
        for i in range(4):
            put(tube([(-0.42 + 0.26 * i, -0.2, 0.235), (-0.34 + 0.26 * i, 0, 0.275), (-0.42 + 0.26 * i, 0.2, 0.235)], 0.018), mat(tones[3], rough=0.7))
        put(ball(2), mat('#FFF6E0', rough=0.2), -0.78, 0.06, 0.235, size=0.045)
        put(ball(2), mat('#1B1B1B', rough=0.1), -0.78, 0.06, 0.265, size=0.024)


def crab(x, y, z, size=0.42, turn=0):
    shell = mat('#E2501F', '#C93A12', '#F27B3F', scale=5, rough=0.2, coat=0.5, bump=0.4, grain=14)
    with at(x, y, z, turn, size):
        put(lump(3, 0.06), shell, 0, 0, 0.3, 0, (0.78, 0.55, 0.28))
        for side in (-1, 1):
            for i in range(4):
                a = math.radians(-38 + 24 * i)
                put(tube([(side * 0.6 * math.cos(a), 0.45 * math.sin(a), 0.28), (side * 1.05 * math.cos(a), 0.95 * math.sin(a) - 0.05, 0.42), (side * 1.38 * math.cos(a), 1.2 * math.sin(a) - 0.1, 0.06)], 0.07, taper=lambda t: 1.2 - 0.9 * t), shell)
            put(tube([(side * 0.5, 0.35, 0.3), (side * 0.95, 0.75, 0.4), (side * 0.72, 1.05, 0.3)], 0.11), shell)
            for spread in (-0.13, 0.13):
                put(ball(3), shell, side * 0.55 + spread, 1.2, 0.3, (0, 0, 90 + 160 * spread * side), (0.25, 0.1, 0.12))
            put(ball(2), mat('#1B1B1B', rough=0.1), side * 0.2, 0.5, 0.47, size=0.055)


def tortilla_chips(count, r, z, height=0.2):
    for x, y in spots(count, r, 0.13):
        put(mesh_once('chip', lambda: prism([(0, 0.2), (-0.18, -0.12), (0.18, -0.12)], 0, 0.03, 0.012)), mat('#F3B73F', '#E39C28', '#F9CF6E', scale=7, rough=0.5, bump=0.3), x, y, z + height * (1 - math.hypot(x, y) / r), (rnd.uniform(-35, 35), rnd.uniform(-30, 30), rnd.uniform(0, 360)))


def churro(x, y, z, length=0.5, turn=0):
    with at(x, y, z, turn):
        put(surface(lambda u, v: ((v - 0.5) * 2 * length, 0.075 * (1 + 0.2 * math.cos(6 * TAU * u)) * math.cos(TAU * u) * min(1, 14 * v, 14 * (1 - v)) ** 0.5, 0.08 + 0.075 * (1 + 0.2 * math.cos(6 * TAU * u)) * math.sin(TAU * u) * min(1, 14 * v, 14 * (1 - v)) ** 0.5), 72, 24), mat('#D98F3C', '#C27528', '#EBB265', scale=7, rough=0.55, bump=0.5, grain=60))


def layered(x, y, z, turn, tones, layers=9, size=0.3):
    """A square of many thin layers."""
    with at(x, y, z, turn, size):
        for i in range(layers):
            put(cube(1 - 0.012 * (i % 3), 1 - 0.01 * (i % 2), 0.075, 0.03), mat(*tones[i % 2], scale=9, rough=0.35, coat=0.2, bump=0.3), z=0.07 + i * 0.125)


FLAKY = (('#EDB65E', '#D9963A'), ('#C97F2A', '#B56A1E'))

dish('baklava', 'baklava, turkish, lebanese, dessert, sweets, veg', 'teal', lambda: (plate('#FBFAF6', 1.0, '#D9A441'), [(layered(x, y, 0.05, 45, FLAKY, 7, 0.19), slivers(9, 0.12, 0.24, x=x, y=y)) for x, y in ((-0.5, 0.16), (0, 0.34), (0.5, 0.16), (-0.27, -0.2), (0.27, -0.2), (0, 0.0))], slivers(20, 0.8, 0.06)), 46)
dish('avocado-toast', 'avocado toast, toast, cafe, breakfast, healthy', 'blush', lambda: (board(1.1, 0.78), slice_of_bread(-0.42, 0.06, 0.1, 0.46, 12, ('#A9C95A', '#C4DC80', '#8FB53F')), slice_of_bread(0.56, 0.1, 0.1, 0.44, -14, ('#A9C95A', '#C4DC80', '#8FB53F')), [tomato(x + px, 0.08 + py, 0.25, 0.1) for x in (-0.42, 0.56) for px, py, _ in around(3, 0.15)], [leaf(x, y, 0.34, 0.06, kind='basil') for x, y in ((-0.2, -0.1), (0.72, 0.3), (0.4, -0.06))], lemon(0.1, -0.56, 0.1, 0.15, 10)), 46)
dish('avocado-egg-toast', 'avocado toast with poached egg', 'blush', lambda: (board(1.1, 0.78), slice_of_bread(-0.42, 0.06, 0.1, 0.46, 12, ('#A9C95A', '#C4DC80', '#8FB53F')), slice_of_bread(0.56, 0.1, 0.1, 0.44, -14, ('#A9C95A', '#C4DC80', '#8FB53F')), egg_half(-0.42, 0.1, 0.28, size=0.17), [tomato(0.56 + px, 0.1 + py, 0.25, 0.1) for px, py, _ in around(3, 0.15)], [leaf(x, y, 0.34, 0.06, kind='basil') for x, y in ((-0.2, -0.1), (0.72, 0.3), (0.4, -0.06))], lemon(0.1, -0.56, 0.1, 0.15, 10)), 46)
dish('garlic-bread', 'garlic bread, cheese garlic bread, italian, starter, snacks, veg', 'green check', lambda: (board(1.1, 0.78), [(slice_of_bread(-0.66 + 0.33 * i, 0.16 - 0.05 * (i % 2), 0.1 + 0.04 * i, 0.3, 70, ('#FBD978', '#F6C450', '#FFEBB0')), [leaf(-0.66 + 0.33 * i + x, 0.16 + y, 0.24 + 0.04 * i, 0.035) for x, y in spots(7, 0.19, 0.07)]) for i in range(5)], sauce_pot(0.0, -0.5, 0.1, '#D9341A', '#B9240E', r=0.19)), 44)
dish('hummus-pita', 'hummus, hummus with pita, pita, mezze, lebanese, starter, veg', 'clay', lambda: (plate('#FBFAF6', 1.08), [bread(x, y, 0.05 + 0.03 * i, 0.4, 'roti', 50 * i, butter=False, seed=i) for i, (x, y) in enumerate(((-0.5, 0.46), (0.06, 0.6), (0.55, 0.38)))], hummus()), 50)


def hummus():
    with at(0, -0.2, 0.05):
        level, wide = bowl('#1E6E6A', 0.6, 0.26)
        put(surface(lambda u, v: (wide * v * math.cos(TAU * u), wide * v * math.sin(TAU * u), level + 0.045 * math.cos(v * 13 - TAU * u) * (1 - v) ** 0.4), 90, 40), mat('#EFD5A0', '#E6C588', scale=6, rough=0.45, coat=0.15, bump=0.15))
        put(flat(0.02, lambda a: 0.7 + 0.2 * math.sin(3 * a), rough=0, edge=4), mat('#D9A01E', rough=0.04, coat=1), 0, 0, level + 0.01, 0, (0.2, 0.2, 1))
        pieces(9, wide * 0.4, level + 0.05, bean('#E0B070', '#CF9A55', size=0.045), 0.09)
        for x, y in spots(50, wide * 0.8):
            put(ball(1), mat('#C43A1A'), x, y, level + 0.035, size=0.009)
        herbs(7, wide * 0.7, level + 0.07, 0.055)


dish('nachos', 'nachos, loaded nachos, guacamole and chips, chips, mexican, snacks, starter', 'teal', lambda: (plate('#FBFAF6', 1.08), tortilla_chips(64, 0.84, 0.08, 0.26), [put(flat(0.03, lambda a: 0.8 + 0.2 * math.sin(5 * a), edge=3, rough=0.05), mat('#FFC23A', '#F9AF1E', rough=0.15, coat=0.5), x, y, 0.3 - 0.16 * math.hypot(x, y), 0, (0.15, 0.12, 1)) for x, y in spots(9, 0.55, 0.25)], [put(cube(1, 1, 1, 0.25), mat(rnd.choice(('#D6301E', '#4E9E30', '#2B2430')), rough=0.2, coat=0.4), x, y, 0.38 - 0.22 * math.hypot(x, y), rnd.uniform(0, 90), 0.035) for x, y in spots(34, 0.6, 0.09)], sauce_pot(0.6, -0.46, 0.05, '#A9C95A', '#C4DC80', '#8FB53F', r=0.25)), 48)
dish('quesadilla', 'quesadilla, prawn quesadilla, mexican, snacks', 'stripes', lambda: (board(1.1, 0.78), [quesadilla(x, y, 0.1, t) for x, y, t in ((-0.55, -0.14, 20), (0.06, -0.1, -6), (0.62, -0.04, -28))], sauce_pot(-0.36, -0.54, 0.1, '#D9341A', '#B9240E', '#EE5B32', r=0.18), sauce_pot(0.12, -0.56, 0.1, *MAYO, r=0.17), lemon(0.5, -0.56, 0.1, 0.15, 10, True)), 44)


def quesadilla(x, y, z, turn):
    wedge = [(0, -0.12)] + [(0.62 * math.sin(a), 0.62 * math.cos(a)) for a in [-0.6 + 0.15 * i for i in range(9)]]
    with at(x, y, z, turn):
        for low, high, tone in ((0, 0.05, ('#F0D09A', '#D9A05A', '#B87332')), (0.05, 0.12, ('#FFC23A', '#E2622B', '#5A9E3A')), (0.12, 0.17, ('#F3D6A2', '#DDA862', '#A86428'))):
            put(prism(wedge, low, high, 0.02), mat(*tone, scale=7, rough=0.4, bump=0.3))


dish('churros', 'churros, spanish, dessert, snacks', 'lilac', lambda: (plate('#FBFAF6', 1.0), [churro(0.02 * (-1) ** i, 0.46 - 0.17 * i, 0.05, 0.62, 6 * (-1) ** i) for i in range(5)], [churro(0.0, 0.36 - 0.19 * i, 0.19, 0.58, -9 + 8 * i) for i in range(3)], sauce_pot(0.1, -0.62, 0.05, *CHOCOLATE, r=0.23)), 46)
dish('mochi', 'mochi, matcha mochi, japanese, dessert, sandesh, nolen gur sandesh, peda, bengali sweets', 'blush', lambda: (board(0.95, 0.66, True), [put(lathe([(0, 0), (0.19, 0), (0.235, 0.07), (0.22, 0.16), (0.13, 0.23), (0, 0.25)], 48, sharp=80), mat(*tone, scale=7, rough=0.7, bump=0.08, grain=60), x, y, 0.1, 0, 1.1) for x, y, tone in ((-0.52, 0.2, ('#A9C878', '#95B862')), (0.02, 0.28, ('#F9D3DC', '#F4BFCC')), (0.56, 0.2, ('#F6E5C4', '#EED6A6')), (-0.26, -0.24, ('#F6E5C4', '#EED6A6')), (0.3, -0.24, ('#A9C878', '#95B862')))], [rose(x, y, 0.12) for x, y in ((-0.7, -0.36), (0.74, -0.3))]), 42, 2.0)
dish('tiramisu', 'tiramisu, italian, cake, pastry, dessert', 'cream', lambda: (plate('#FBFAF6', 0.85), cake_slice(0, 0.0, 0.05, 62, 0.72, (('#C9935A', '#B57C42'), ('#FFF8EA', '#FBEFD6')), ('#5A3018', '#6E3F20', '#452210'), 'none'), [put(ball(2), mat('#4A2413', '#35180C', rough=0.3, coat=0.3), x - 0.45, y - 0.35, 0.07, rnd.uniform(0, 180), (0.045, 0.03, 0.022)) for x, y in spots(9, 0.14, 0.07)]), 32, 1.9, (0, 0, 0.3))
dish('honey-cake', 'honey cake, bebinca, plum cake, banana walnut cake, tea cake, cake, bakery, goan, dessert', 'sky', lambda: (plate('#FBFAF6', 0.95), layered(-0.2, 0.1, 0.05, 24, (('#C98436', '#B8702A'), ('#FBE3AE', '#F6D48E')), 9, 0.36), layered(0.5, -0.06, 0.05, -14, (('#C98436', '#B8702A'), ('#FBE3AE', '#F6D48E')), 7, 0.26), slivers(16, 0.2, 0.47, CRUST, x=-0.2, y=0.1), slivers(16, 0.7, 0.06, CRUST)), 36, 2.0, (0, 0, 0.2))
dish('sourdough', 'sourdough, sourdough loaf, loaf, bread, bakery, veg', 'mint', lambda: (board(1.1, 0.78), put(lump(2, 0.05, 1), mat('#B9702E', '#D9984C', '#8A4A1A', '#F0C88A', scale=4, rough=0.6, bump=0.6, grain=14), -0.2, 0.2, 0.32, 10, (0.62, 0.42, 0.28)), slice_of_bread(0.5, -0.22, 0.1, 0.34, -10), slice_of_bread(0.62, -0.16, 0.2, 0.34, 14), put(cube(1, 0.7, 0.5, 0.15), mat('#FFE99A', '#FFDC6A', rough=0.12, coat=0.7), -0.4, -0.5, 0.16, 10, 0.12)), 40)
dish('bun-maska', 'bun maska, bun maska and chai, khara bun, irani chai, parsi, bakery, breakfast, veg', 'red check', lambda: (board(1.05, 0.72), bun(-0.4, 0.1, 0.26, 0.4, height=0.26, seeds=False), put(lathe([(0, 0), (0.38, 0), (0.41, 0.06), (0.4, 0.12), (0, 0.12)], sharp=80), mat('#F5DFB0', '#EBC27E', rough=0.6), -0.4, 0.1, 0.1), put(flat(0.06, lambda a: 1.02 + 0.05 * math.sin(7 * a), rough=0.03, edge=5), mat('#FFEFA8', '#FFE27A', rough=0.2, coat=0.5), -0.4, 0.1, 0.21, 0, (0.41, 0.41, 1)), chai(0.48, 0.14, 0.1, 1.15), cookie(0.2, -0.42, 0.1, 0.15)), 32, 2.0, (0, 0, 0.26))
dish('puff', 'puff, chicken puff, veg puff, patties, bakery, snacks, tea time', 'sun', lambda: (plate('#FBFAF6', 1.0), [layered(x, y, 0.05, t, (('#EDB25A', '#D99238'), ('#F6CF8C', '#E9B25E')), 6, 0.27) for x, y, t in ((-0.42, 0.22, 14), (0.36, 0.3, -12), (0.0, -0.28, 4))], sauce_pot(0.66, -0.36, 0.05, '#D9341A', '#B9240E', r=0.19)), 42)
dish('khandvi', 'khandvi, dhokla, farsan, gujarati, snacks, veg', 'plum', lambda: (plate('#FBFAF6', 1.0), [put(surface(lambda u, v: ((0.05 + 0.085 * u) * math.cos(TAU * 2.4 * u), (v - 0.5) * 0.34, 0.135 + (0.05 + 0.085 * u) * math.sin(TAU * 2.4 * u)), 90, 4, closed=False), mat('#F9D548', '#F3C62E', rough=0.35, coat=0.3), x, y, 0.04, 90) for x, y in [(-0.52 + 0.26 * (i % 5), 0.38 - 0.3 * (i // 5)) for i in range(15)]], [put(ball(1), mat('#3A2118'), x, y - 0.02, 0.325, size=0.016) for x, y in spots(70, 0.55)], [put(cube(1, 0.2, 0.2, 0.08), mat('#FFFFFF'), x, y, 0.33, rnd.uniform(0, 180), 0.035) for x, y in spots(44, 0.56, 0.05)], herbs(13, 0.56, 0.35, 0.055), chilli(0.66, -0.5, 0.06, 0.18, 40)), 50)
dish('dal-baati', 'dal baati, dal baati churma, gatte ki sabzi, rajasthani, main course, veg', 'sun', lambda: (plate('#B4683A', 1.12), at_curry(0.3, -0.24, 0.46, YELLOW, bean('#F3C04B', '#E7A92E', size=0.035), 26), [put(lump(i, 0.06), mat('#D9A25A', '#BF8238', '#EBC084', '#8A5220', scale=5, rough=0.5, bump=0.4), x, y, 0.2, 40 * i, (0.21, 0.21, 0.16)) for i, (x, y) in enumerate(((-0.56, 0.2), (-0.16, 0.44), (0.3, 0.5), (-0.62, -0.22)))], at_churma(), chilli(0.7, 0.34, 0.06, 0.18, 60)), 48)


def at_churma():
    with at(-0.3, -0.5, 0.05):
        grains(0.26, 0.13, (('#DDB06A', 0.6), ('#C99448', 0.4)), 0, 420, 0.03, 0.018)


dish('puttu-kadala', 'puttu, puttu and kadala, kerala, south indian, breakfast, veg', 'teal', lambda: (banana_leaf(), put(lathe([(0, 0), (0.2, 0), (0.2, 0.62), (0, 0.62)], 48), mat('#FFFDF6', '#EFE9D8', scale=30, rough=0.9, bump=1.2, grain=40), -0.78, 0.22, 0.24, (0, 90, 8)), at_curry(0.5, 0.02, 0.44, BROWN, bean('#6B3A1E', '#7E4826', size=0.05), 34), put(lump(1, 0.1), mat('#F6D23F', '#F9E06E', rough=0.4), -0.4, -0.42, 0.1, 0, (0.2, 0.09, 0.08))), 46)
dish('fish-fry', 'fish fry, tawa fish, anjal tawa fry, karimeen pollichathu, pomfret, whole fish, seafood, kerala, mangalorean, coastal', 'clay', lambda: (banana_leaf(), fish(-0.06, 0.14, 0.05, 0.78, 8), onion(-0.62, -0.46, 0.05, 0.16), onion(-0.44, -0.56, 0.07, 0.13), lemon(0.0, -0.56, 0.05, 0.18, 10), lemon(0.34, -0.52, 0.05, 0.16, -20), [leaf(x - 0.06, y + 0.14, 0.31, 0.08, kind='basil') for x, y in ((-0.2, 0.02), (0.1, 0.06), (0.3, -0.03))], sauce_pot(0.78, -0.44, 0.05, *GREEN_CHUTNEY, r=0.2, pot='steel')), 50)
dish('crab-masala', 'crab masala, crab, seafood, mangalorean, coastal, main course', 'sky', lambda: crab_pan(), 52)


def crab_pan():
    level, wide = kadhai(r=0.92)
    gravy(level, wide, *RED)
    crab(0, -0.08, level - 0.05, 0.48, 8)
    herbs(12, wide * 0.8, level + 0.06, 0.07)


dish('eggs-benedict', 'eggs benedict, classic eggs benedict, poached eggs, egg, cafe, breakfast, continental', 'mint', lambda: (plate('#FBFAF6', 1.0), [benedict(x, y) for x, y in ((-0.38, 0.16), (0.38, 0.1))], tomato(0.0, -0.5, 0.05, 0.13), tomato(0.2, -0.56, 0.05, 0.13)), 40, 2.1)


def benedict(x, y):
    with at(x, y, 0.05):
        put(lathe([(0, 0), (0.31, 0), (0.33, 0.05), (0.31, 0.12), (0, 0.12)], sharp=80), mat(*TOAST, scale=6, rough=0.6, bump=0.3))
        put(flat(0.04, lambda a: 1.08 + 0.07 * math.sin(5 * a), rough=0.04, edge=6), mat(*SPINACH, scale=6, rough=0.3, coat=0.3), z=0.12, size=(0.31, 0.31, 1))
        put(lump(1, 0.07), mat('#FFFEF8', '#F9F5E8', rough=0.25, coat=0.3), z=0.23, size=(0.25, 0.25, 0.14))
        put(flat(0.05, lambda a: 0.82 + 0.2 * math.sin(4 * a + 1) + 0.08 * math.sin(7 * a), rough=0, edge=3, dome=0.13), mat('#FFD34A', '#FBC22E', rough=0.12, coat=0.6), z=0.25, size=(0.24, 0.24, 0.95))
        for px, py in spots(16, 0.2):
            put(ball(1), mat('#4E9E30'), px, py, 0.42 - 1.8 * (px * px + py * py), size=0.012)


dish('shahi-tukda', 'shahi tukda, double ka meetha, bread pudding, lagan nu custard, dessert, sweets, mughlai, hyderabadi, veg', 'plum', lambda: (plate('#FBFAF6', 1.0, '#D9A441'), put(flat(0.03, lambda a: 1 + 0.05 * math.sin(6 * a), rough=0.02, edge=6), mat('#FFF1CB', '#FCE3A4', scale=5, rough=0.2, coat=0.5), z=0.05, size=(0.74, 0.74, 1)), [(put(prism([(-0.3, -0.18), (0.3, -0.18), (0, 0.32)], 0.07, 0.2, 0.03), mat('#D98F3A', '#BF7326', '#EBB265', scale=5, rough=0.2, coat=0.7, bump=0.3), x, y, 0, t)) for x, y, t in ((-0.32, 0.16, 20), (0.32, 0.2, -24), (0.0, -0.26, 180))], slivers(50, 0.55, 0.22), [rose(x, y, 0.23) for x, y in spots(6, 0.5, 0.25)]), 50)
dish('katsu-curry', 'katsu curry, chicken katsu curry, japanese, rice, main course', 'red check', lambda: katsu(), 50)


def katsu():
    plate('#2E3B45', 1.08)
    put(flat(0.04, lambda a: 1 + 0.05 * math.sin(5 * a), rough=0.04, edge=7), mat('#A8641E', '#8F5014', '#C07C30', scale=5, rough=0.18, coat=0.5), 0.24, -0.04, 0.05, 0, (0.62, 0.7, 1))
    with at(-0.44, 0.08, 0.05):
        grains(0.4, 0.2, (('#FFFDF4', 0.8), ('#F4EBD0', 0.2)), 0, 620, 0.045, 0.017)
    for i in range(6):
        put(cube(0.055, 0.3 - 0.02 * abs(i - 2.5), 0.07, 0.03), mat('#D9933C', '#BF7526', '#EBB763', scale=12, rough=0.6, bump=1, grain=40), -0.06 + 0.135 * i, 0.1, 0.17, (0, -18, 6))
    pieces(8, 0.3, 0.1, lambda x, y, z, i: chunk(*(('#F2762B', '#E0621B'), ('#F6D36B', '#EBBE42'))[i % 2], size=0.07)(x + 0.3, y - 0.42, z, i), 0.15)
    herbs(5, 0.3, 0.27, 0.06)

dish('mirchi-ka-salan', 'mirchi ka salan, salan, baghara baingan, hyderabadi, curry, veg, main course', 'mint', pot(('#C08A4A', '#A87338', '#D5A566'), make=lambda x, y, z, i: chilli(x, y, z, 0.24, 47 * i), count=8, gap=0.26, leaves=3))
dish('mushroom-masala', 'mushroom masala, mushroom xacuti, mushroom curry, mushroom, goan, north indian, veg, main course', 'lilac', pot(('#8F4B1E', '#773A12', '#AA6530'), 'iron', make=lambda x, y, z, i: mushroom(x, y, z, i), count=15, gap=0.25, leaves=8))
dish('prawn-masala', 'prawn masala, prawn ghee roast, prawn balchao, prawn fry, prawns, seafood, mangalorean, goan, coastal', 'green check', pot(('#C9361A', '#A8250E', '#E2552E'), make=lambda x, y, z, i: prawn(x, y, z + 0.03, 70 * i, 0.23), count=13, gap=0.27, leaves=8))
dish('chicken-fry', 'chicken fry, guntur chicken fry, kodi vepudu, chicken sukka, chicken cafreal, pepper chicken, chettinad chicken, andhra, starter', 'blue stripes', pot(('#6E2A10', '#571E09', '#8A3C1A'), 'iron', make=lambda x, y, z, i: chunk('#A8481A', '#83300E', '#C96A30', '#4A1B0E', size=0.17)(x, y, z + 0.05, i), count=18, gap=0.23, leaves=0, extra=lambda: (onion(-0.86, -0.74, 0, 0.17), lemon(0.8, -0.82, 0, 0.19, 20), [leaf(x, y + 0.08, 0.5, 0.1, kind='basil') for x, y in spots(11, 0.5, 0.18)])))
dish('parotta-roast', 'parotta, kerala parotta with beef roast, kerala parotta, malabar parotta, beef roast, kerala, main course', 'sun', lambda: (banana_leaf(), [bread(-0.42 + 0.06 * i, 0.1 + 0.05 * i, 0.05 + 0.07 * i, 0.5, 'paratha', 50 * i, butter=False, seed=i) for i in range(2)], [put(tube([((0.08 + 0.06 * i) * math.cos(a * 0.5) - 0.36, (0.08 + 0.06 * i) * math.sin(a * 0.5) + 0.15, 0.19) for a in range(13)], 0.013), mat('#B9742C', rough=0.6)) for i in range(6)], at_curry(0.58, 0.0, 0.46, DARK, chunk(*LAMB, size=0.12), 8), onion(-0.2, -0.54, 0.05, 0.14)), 50)
dish('jhol-momos', 'jhol momos, soup momos, momos, dumplings, nepali, tibetan', 'plum', lambda: jhol(), 50)
dish('neer-dosa', 'neer dosa, neer dosa with chicken sukka, mangalorean, south indian, breakfast', 'clay', lambda: (banana_leaf(), [put(prism([(-0.34, -0.2), (0.34, -0.2), (0, 0.36)], 0.05, 0.09, 0.018), mat('#FFFDF6', '#F6F0E0', scale=8, rough=0.5, bump=0.3, grain=34), x, y, 0.02 * i, t) for i, (x, y, t) in enumerate(((-0.66, 0.14, 20), (-0.28, 0.24, -14), (-0.5, -0.06, 6)))], at_curry(0.5, 0.02, 0.48, ('#9A3A16', '#7E2A0C', '#B5522A'), chunk(*CHICKEN, size=0.12), 8), lemon(-0.2, -0.54, 0.05, 0.16, 10)), 50)


def mushroom(x, y, z, i=0):
    with at(x, y, z, 53 * i, 0.115, (rnd.uniform(-30, 30), rnd.uniform(-30, 30))):
        put(lathe([(0, 0.95), (0.5, 0.85), (0.92, 0.45), (1, 0.15), (0.8, 0.05), (0.4, 0.1), (0.36, -0.5), (0, -0.55)], 32, sharp=80), mat('#E9D2AC', '#D0AE7C', scale=9, rough=0.3, coat=0.3))


def jhol():
    plate('#FBFAF6', 1.0)
    with at(0, 0, 0.04):
        level, wide = bowl('#2E3B45', 0.8, 0.34)
        gravy(level, wide, '#E58A2E', '#D27318', '#F5A650')
        for i, (x, y) in enumerate([(0, 0)] + [(0.45 * math.cos(a), 0.45 * math.sin(a)) for a in [0.3 + math.tau * j / 5 for j in range(5)]]):
            momo(x, y, level - 0.04, 0.19, 50 * i)
        herbs(10, wide * 0.85, level + 0.05, 0.06)
        pieces(14, wide * 0.85, level + 0.03, lambda x, y, z, i: put(ball(1), mat('#FFF6DF'), x, y, z, size=(0.022, 0.014, 0.01)), 0.1)
