"""The dishes that are drawn. Each entry: file name, words by which a seed finds it, ground, camera, and how it is served."""
import math

from cook import *
from shapes import around, at, ball, cube, flat, lathe, lump, mat, put, ring, rnd, spots, tube
from sweet import *
from table import *

GROUNDS = {
    'sun': ('#F3BE3B',), 'cream': ('#F3E4CB',), 'plum': ('#5E2A84',), 'lilac': ('#D3BCEB',), 'mint': ('#B5DBBE',),
    'clay': ('#D56F47',), 'teal': ('#1E6E6A',), 'sky': ('#B4D8E8',), 'blush': ('#F4BDB6',), 'slate': ('#3B3644',),
    'wood': ('light', 'wood'), 'darkwood': ('dark', 'wood'),
    'red check': ('#FFF7EC', 'check', '#D8402F'), 'plum check': ('#FFF7FF', 'check', '#8A48B5'), 'green check': ('#FBFFF2', 'check', '#5D9E57'),
    'stripes': ('#FFF6DF', 'stripes', '#F3BE3B'), 'blue stripes': ('#F5FBFF', 'stripes', '#7FB4D6'),
}
MENU = {}


def dish(name, words, ground, serve, elevation=50, span=2.25, look=(0, 0, 0.15), cloth=None):
    MENU[name] = dict(words=words.split(', '), ground=ground, serve=serve, elevation=elevation, span=span, look=look, cloth=cloth)


RED = ('#D95420', '#C2410F', '#EE7F35')
BUTTER_RED = ('#EE7A2B', '#E2641B', '#F79A47')
BROWN = ('#8A4216', '#70310D', '#A95A22')
DARK = ('#4E2616', '#3C1A0E', '#66351E')
YELLOW = ('#F0B22E', '#E09A1C', '#F7C958')
SPINACH = ('#4C7A22', '#5F9230', '#3A611A')
WHITE = ('#F9EBCB', '#F2DDB0', '#FFF5DF')
CHICKEN = ('#D9762E', '#B9561A', '#EE9A4E')
LAMB = ('#7A3B1A', '#5E2A11', '#955027')


def pot(tones, vessel='kadhai', bread_kind=None, rice=False, extra=None, **more):
    """A gravy in its pan, with what one eats with it beside it."""
    def serve():
        with at(0.0 if not (bread_kind or rice) else -0.16, 0.08 if not (bread_kind or rice) else -0.02):
            if vessel == 'kadhai':
                level, wide = kadhai()
            elif vessel == 'steel':
                level, wide = kadhai('#C9CDD2')
            elif vessel == 'iron':
                level, wide = bowl(r=0.8, h=0.4, material=mat('#2C2A30', rough=0.45, metal=0.3))
            else:
                level, wide = bowl(vessel, 0.8, 0.42)
            curry(level, wide, tones, **more)
        if bread_kind:
            bread(0.86, 0.62, 0.02, 0.5, bread_kind, -30, seed=3)
            bread(0.98, 0.42, 0.07, 0.46, bread_kind, 10, seed=5)
        if extra:
            extra()
        else:
            sides()
    return serve


BARE = [False]


def sides():
    """What lies around a pan, different for each dish."""
    if BARE[0]:
        return
    kind = rnd.randrange(5)
    if kind == 0:
        onion(-0.9, -0.72, 0.0, 0.17)
        onion(-0.74, -0.86, 0.02, 0.14)
        lemon(0.76, -0.86, 0.0, 0.19, 30)
    elif kind == 1:
        with at(0.84, -0.68):
            level, wide = bowl('#FBFAF6', 0.3, 0.18)
            grains(wide, 0.12, (('#FFFDF4', 0.8), ('#F4EBD0', 0.2)), level - 0.03, 260, 0.05, 0.014)
        chilli(-0.82, -0.78, 0.0, 0.22, -25, True)
        chilli(-0.74, -0.9, 0.0, 0.2, -8)
    elif kind == 2:
        for x, y in spots(16, 0.2, 0.05):
            put(ball(2), mat('#3A2A24', '#54403A', rough=0.6), x - 0.82, y - 0.78, 0.02, size=0.022)
        for i in range(3):
            put(tube([(0, 0, 0.03), (0.12, 0.02, 0.03), (0.24, 0, 0.03)], 0.026), mat('#9A5A2C', '#7E431C', scale=9, rough=0.7), 0.6 + 0.05 * i, -0.82 + 0.06 * i, 0.0, 30 + 14 * i)
        sprig(-0.55, -0.92, 0.03, 0.11)
    elif kind == 3:
        sauce_pot(-0.84, -0.74, 0, *rnd.choice((GREEN_CHUTNEY, ('#FFFDF4', '#F4EFDF'))), r=0.24)
        tomato(0.7, -0.86, 0, 0.14)
        tomato(0.9, -0.72, 0, 0.15)
    else:
        lemon(-0.86, -0.72, 0.0, 0.19, 10)
        lemon(-0.62, -0.9, 0.0, 0.17, -20)
        chilli(0.74, -0.84, 0.0, 0.22, 20)


def rice_pot(tones, bits, vessel='handi', herb=12, onions=True):
    def serve():
        level, wide = handi() if vessel == 'handi' else kadhai() if vessel == 'kadhai' else bowl(vessel, 0.84, 0.4)
        lift = grains(wide, 0.2, tones, level - 0.05, 1500)
        bits(lift, wide)
        if onions:
            fried_onion(22, wide * 0.75, lift)
        herbs(herb, wide * 0.72, 0.05, 0.07, lift=lift)
        if BARE[0]:
            return
        side = rnd.choice((-1, 1))
        sauce_pot(side * 0.88, -0.76, 0, '#FBF6EA', '#F3EBD8', '#E3EFCB', r=0.25)
        if rnd.random() < 0.5:
            lemon(-side * 0.86, -0.76, 0, 0.18, 20)
        else:
            chilli(-side * 0.8, -0.84, 0, 0.2, 20)
            chilli(-side * 0.72, -0.74, 0, 0.2, -10)
    return serve


def on(lift, make, count, r, gap=0.25, dip=0.02):
    for i, (x, y) in enumerate(spots(count, r, gap)):
        make(x, y, lift(x, y) + dip, i)


def round_plate(serve, tone='#FBFAF6', rim=None, r=1.0):
    def build():
        plate(tone, r, rim)
        with at(0, 0, 0.045):
            serve()
    return build


# Curries
dish('butter-chicken', 'butter chicken, murgh makhani, chicken, curry, north indian, non-veg, main course', 'cream', pot(BUTTER_RED, bread_kind='naan', make=chunk(*CHICKEN), swirl=True, butter=True))
dish('paneer-butter-masala', 'paneer butter masala, paneer makhani, shahi paneer, paneer, curry, north indian, punjabi, veg, main course', 'lilac', pot(('#EF8431', '#E36C1E', '#F8A557'), bread_kind='naan', make=paneer, count=11, swirl=True))
dish('dal-makhani', 'dal makhani, black dal, dal, lentils, north indian, punjabi, veg, main course', 'clay', pot(DARK, make=bean('#3A1A10', '#55291A'), count=60, gap=0.09, swirl=True, butter=True, leaves=5))
dish('dal-tadka', 'dal tadka, yellow dal, dal fry, dal, lentils, north indian, veg, main course', 'teal', pot(YELLOW, 'steel', 'roti', make=bean('#F3C04B', '#E7A92E', size=0.045), count=50, gap=0.08, chillies=2, ginger=True))
dish('chole', 'chole, chana masala, chickpeas, north indian, punjabi, veg, main course', 'sun', pot(BROWN, 'iron', make=bean('#E0A55C', '#C98840', size=0.085), count=55, gap=0.13, chillies=2, ginger=True))
dish('rajma', 'rajma, rajma chawal, kidney beans, north indian, punjabi, veg, main course', 'mint', pot(('#A8431D', '#8C3312', '#C25A2C'), '#FBFAF6', make=bean('#7A2418', '#942F1F', size=0.075, long=1.5), count=50, gap=0.14, butter=True))
dish('palak-paneer', 'palak paneer, spinach, paneer, north indian, veg, main course', 'blush', pot(SPINACH, bread_kind='roti', make=paneer, count=11, swirl=True, leaves=0))
dish('kadai-paneer', 'kadai paneer, paneer tikka masala, paneer, north indian, veg, main course', 'green check', pot(RED, make=lambda x, y, z, i: paneer(x, y, z, i) if i % 2 else put(cube(1, 0.8, 0.3, 0.15), mat(('#4E9A2C', '#D6301E', '#E8B7D2')[i // 2 % 3], rough=0.2, coat=0.4), x, y, z, (12, -14, 40 * i), 0.12), count=20, gap=0.19, chillies=1))
dish('chicken-tikka-masala', 'chicken tikka masala, chicken curry, chicken, curry, north indian, non-veg, main course', 'slate', pot(RED, bread_kind='naan', make=chunk('#C9561F', '#A33C10', '#E8833C', '#4A1B0E', size=0.17), count=9, swirl=True))
dish('rogan-josh', 'rogan josh, mutton curry, lamb, mutton, kashmiri, north indian, non-veg, main course', 'plum', pot(('#A32A12', '#861E0B', '#C2421F'), make=chunk(*LAMB, size=0.19), count=8, gap=0.28, ginger=True))
dish('fish-curry', 'fish curry, goan fish curry, kerala fish curry, seafood, fish, goan, kerala, coastal, non-veg, main course', 'sky', pot(('#E98A2A', '#D8741A', '#F3A64E'), 'iron', make=lambda x, y, z, i: put(flat(0.5, rough=0.08, edge=4, outline=lambda a: 1 + 0.25 * math.cos(2 * a)), mat('#F6E2C0', '#E3B77E', '#B9B6B4', scale=7, rough=0.3, coat=0.4), x, y, z - 0.02, 50 * i, (0.19, 0.16, 0.19)), count=6, gap=0.4, leaves=4, chillies=2))
dish('prawn-curry', 'prawn curry, prawns, malabar prawn, seafood, coastal, kerala, bengali, non-veg, main course', 'teal', pot(YELLOW, '#F3E4CB', make=lambda x, y, z, i: prawn(x, y, z, 60 * i), count=9, gap=0.3, chillies=1))
dish('egg-curry', 'egg curry, anda curry, egg, north indian, main course', 'blue stripes', pot(RED, make=egg_half, count=6, gap=0.38, leaves=9))
dish('malai-kofta', 'malai kofta, kofta, north indian, mughlai, veg, main course', 'sun', pot(('#F0A550', '#E58F36', '#F8C27C'), '#FFFFFF', make=lambda x, y, z, i: put(ball(4), mat('#C97A30', '#A95C1C', rough=0.3, coat=0.3, bump=0.4), x, y, z + 0.05, size=0.17), count=5, gap=0.42, swirl=False, leaves=6))
dish('navratan-korma', 'navratan korma, veg korma, mixed vegetables, mughlai, north indian, veg, main course', 'plum check', pot(WHITE, make=lambda x, y, z, i: chunk(*(('#F2762B', '#E0621B'), ('#5FA63C', '#7DBB52'), ('#FFF6DA', '#F6E3B0'), ('#FBD33F', '#F1BC22'))[i % 4], size=0.1)(x, y, z, i), count=26, gap=0.16))
dish('thai-green-curry', 'thai green curry, thai curry, thai, asian, main course', 'darkwood', pot(('#A9C36A', '#93B052', '#C3D88C'), '#2E3B45', make=lambda x, y, z, i: chunk(*(('#FFF6DA', '#F6E3B0'), ('#5FA63C', '#3F8B2B'), ('#E9472C', '#D6301E'), ('#F6E2C0', '#E3B77E'))[i % 4], size=0.12)(x, y, z, i), count=18, gap=0.2, chillies=2))
dish('sambar', 'sambar, sambhar, south indian, lentils, veg', 'green check', pot(SAMBAR, 'steel', make=lambda x, y, z, i: chunk(*(('#F2762B', '#E0621B'), ('#6FA63C', '#527F2B'), ('#D6402E', '#EE6A4E'))[i % 3], size=0.11)(x, y, z, i), count=14, gap=0.2, chillies=2))
dish('kadhi-pakora', 'kadhi pakora, kadhi, punjabi, gujarati, north indian, veg, main course', 'clay', pot(('#F4C843', '#EAB528', '#FADB70'), '#FFFFFF', make=chunk(*CRUST, size=0.17), count=7, gap=0.32, chillies=2))
dish('aloo-gobi', 'aloo gobi, mixed veg, sabzi, potato, cauliflower, north indian, veg, main course', 'mint', pot(('#E0A32A', '#C98917', '#F0BC4E'), 'iron', make=lambda x, y, z, i: chunk(*(('#F6D36B', '#EBBE42'), ('#FBEFC4', '#F2DC9A'))[i % 2], size=0.13)(x, y, z + 0.03, i), count=30, gap=0.17, chillies=1))


def prawn(x, y, z, turn=0, size=0.15):
    with at(x, y, z, turn, size):
        for i in range(9):
            a = i * 0.42
            fat = 0.34 * (1 - i / 12)
            put(ball(3), mat('#F7743B', '#FDBE94', '#F4602A', scale=9, rough=0.2, coat=0.5), 0.75 * math.cos(a), 0.75 * math.sin(a), 0.2, math.degrees(a), (fat, fat * 0.75, fat))
        for s in (-1, 1):
            put(cube(0.28, 0.1, 0.05, 0.03), mat('#EC4E1F', rough=0.3), 0.75 * math.cos(3.8) + 0.05, 0.75 * math.sin(3.8), 0.2, 215 + 20 * s)


# Rice
dish('chicken-biryani', 'chicken biryani, hyderabadi biryani, dum biryani, biryani, rice, hyderabadi, chicken, non-veg, main course', 'plum', rice_pot(BIRYANI, lambda lift, r: [drumstick(x, y, lift(x, y) - 0.06, 0.27, turn + 150) for x, y, turn in around(3, r * 0.42, 0.5)]))
dish('veg-biryani', 'veg biryani, vegetable biryani, biryani, rice, veg, main course', 'sun', rice_pot(BIRYANI, lambda lift, r: on(lift, lambda x, y, z, i: chunk(*(('#F2762B', '#E0621B'), ('#5FA63C', '#7DBB52'), ('#FBEFC4', '#F2DC9A'))[i % 3], size=0.08)(x, y, z, i), 22, r * 0.8, 0.16)))
dish('mutton-biryani', 'mutton biryani, lucknowi biryani, biryani, rice, mutton, non-veg, main course', 'slate', rice_pot((('#F7E3AE', 0.5), ('#E9A13A', 0.25), ('#FFF6E0', 0.25)), lambda lift, r: on(lift, chunk(*LAMB, size=0.18), 7, r * 0.66, 0.33)))
dish('egg-biryani', 'egg biryani, biryani, rice, egg, main course', 'clay', rice_pot(BIRYANI, lambda lift, r: on(lift, egg_half, 5, r * 0.58, 0.38, 0.05), 'kadhai'))
dish('paneer-biryani', 'paneer biryani, biryani, rice, paneer, veg, main course', 'teal', rice_pot(SAFFRON, lambda lift, r: on(lift, lambda x, y, z, i: paneer(x, y, z, i, ('#F7C56A', '#E98E35', '#FFE2A8'), 0.1), 11, r * 0.72, 0.24, 0.04), 'kadhai'))
dish('jeera-rice', 'jeera rice, steamed rice, plain rice, rice, pulao, north indian, veg', 'mint', rice_pot((('#FFFDF4', 0.93), ('#7A4A22', 0.07)), lambda lift, r: None, '#B4683A', 14, False))
dish('lemon-rice', 'lemon rice, rice, south indian, veg, main course', 'sky', rice_pot((('#FBDD5B', 0.75), ('#F7CF38', 0.25)), lambda lift, r: (on(lift, bean('#C9783A', '#A95C22', size=0.045), 26, r * 0.85, 0.1), on(lift, lambda x, y, z, i: leaf(x, y, z + 0.03, 0.09, kind='basil'), 8, r * 0.7, 0.2)), '#FFFFFF', 0, False))
dish('curd-rice', 'curd rice, thayir sadam, rice, south indian, veg, main course', 'green check', rice_pot((('#FFFEFA', 0.6), ('#F7F4EA', 0.4)), lambda lift, r: on(lift, lambda x, y, z, i: put(ball(2), mat('#C4122B', rough=0.1, coat=0.8), x, y, z + 0.02, size=0.032), 30, r * 0.7, 0.07), '#B4683A', 8, False))
dish('fried-rice', 'fried rice, veg fried rice, schezwan rice, rice, chinese, indo chinese, veg, main course', 'darkwood', rice_pot((('#FBE9BF', 0.6), ('#F1CE82', 0.4)), lambda lift, r: strips(110, r, 0.6 * 0 + 0.26, 0.2, '#F2762B', '#5FA63C', '#D6301E', '#FFD23F', size=0.05), '#2E3B45', 0, False), 50)
dish('khichdi', 'khichdi, dal khichdi, rice, gujarati, comfort food, veg, main course', 'lilac', rice_pot((('#F6CF5A', 0.6), ('#EDBD3C', 0.3), ('#FBE9A8', 0.1)), lambda lift, r: put(flat(0.03, rough=0.0, edge=4), mat('#FFE99A', rough=0.05, coat=1), 0, 0, lift(0, 0), size=(0.2, 0.17, 1)), '#B4683A', 10, False))
dish('pulao', 'veg pulao, kashmiri pulao, pulao, rice, north indian, veg, main course', 'blush', rice_pot(SAFFRON, lambda lift, r: (on(lift, bean('#5FA63C', '#7DBB52', size=0.04), 40, r * 0.85, 0.08), on(lift, bean('#B9773A', '#D9995A', size=0.05, long=1.7), 14, r * 0.8, 0.15)), '#FFFFFF', 10, True))


# South Indian
def with_dips(serve, *tones):
    def build():
        banana_leaf()
        with at(0, 0, 0.05):
            serve()
            for (x, y), tone in zip(((-0.72, -0.5), (-0.18, -0.58), (0.36, -0.56)), tones):
                sauce_pot(x, y, 0, *tone, r=0.23, pot='steel')
    return build


SOUTH = (COCONUT, TOMATO_CHUTNEY, SAMBAR)
dish('masala-dosa', 'masala dosa, dosa, south indian, breakfast, veg', 'clay', with_dips(lambda: dosa(0.05, 0.18, 0, 1.02, 0.2, 6, True), *SOUTH), 52)
dish('plain-dosa', 'plain dosa, ghee roast, paper dosa, rava dosa, dosa, south indian, breakfast, veg', 'cream', with_dips(lambda: (dosa(0, 0.42, 0, 1.05, 0.16, 4), dosa(0.02, 0.08, 0, 1.05, 0.16, 4)), *SOUTH), 52)
dish('uttapam', 'uttapam, onion uttapam, south indian, breakfast, veg', 'teal', with_dips(lambda: (put(flat(0.07, rough=0.03, edge=8), mat('#F9E3B4', '#EFC37C', '#D99A4A', scale=4, rough=0.45, bump=0.3), 0.0, 0.26, 0, 0, 0.56), [put(cube(1, 0.8, 0.4, 0.2), mat(rnd.choice(('#D6301E', '#C77BAE', '#4E9E30', '#F2762B')), rough=0.3, coat=0.3), x, y + 0.26, 0.085, rnd.uniform(0, 90), 0.034) for x, y in spots(80, 0.5, 0.07)], [leaf(x, y + 0.26, 0.11, 0.05) for x, y in spots(14, 0.45)]), *SOUTH), 54)
dish('idli-sambar', 'idli, idli sambar, steamed idli, south indian, breakfast, veg', 'sun', with_dips(lambda: [idli(x, y, z, 0.32) for x, y, z in ((-0.62, 0.26, 0), (0.02, 0.36, 0), (0.66, 0.26, 0), (-0.3, 0.3, 0.2))] + [leaf(-0.3, 0.3, 0.46, 0.08)], *SOUTH), 44)
dish('medu-vada', 'medu vada, vada, sambar vada, south indian, breakfast, veg', 'lilac', with_dips(lambda: [vada(x, y, z, 0.27) for x, y, z in ((-0.58, 0.26, 0), (0.02, 0.36, 0), (0.62, 0.26, 0), (-0.2, 0.3, 0.16))], *SOUTH), 48)
dish('idli-vada', 'idli vada, south indian combo, south indian, breakfast, veg', 'wood', with_dips(lambda: (idli(-0.6, 0.26, 0, 0.27), idli(-0.1, 0.4, 0, 0.27), vada(0.42, 0.28, 0, 0.25), leaf(-0.1, 0.4, 0.22, 0.06)), *SOUTH), 48)
dish('appam-stew', 'appam, appam stew, kerala, south indian, veg, breakfast', 'mint', lambda: (banana_leaf(), put(flat(0.05, rough=0.02, edge=12, dome=0.12), mat('#FFFDF4', '#F9EFD8', '#E0AC66', scale=3, rough=0.5, bump=0.3, grain=40), -0.42, 0.1, 0.05, 0, 0.62), at_curry(0.55, -0.05, 0.5, WHITE, lambda x, y, z, i: chunk(*(('#F2762B', '#E0621B'), ('#5FA63C', '#7DBB52'), ('#FFF6DA', '#F6E3B0'))[i % 3], size=0.07)(x, y, z, i), 14)), 50)
dish('upma', 'upma, rava upma, south indian, breakfast, veg', 'blue stripes', rice_pot((('#F9E7B9', 0.7), ('#F1D592', 0.3)), lambda lift, r: (strips(40, r, 0.27, 0.2, '#F2762B', '#5FA63C', size=0.045), on(lift, bean('#F1D9A4', '#E0BC72', size=0.05, long=1.6), 14, r * 0.8, 0.15)), '#FFFFFF', 8, False))
dish('poha', 'poha, kanda poha, indori poha, maharashtrian, breakfast, veg', 'plum check', rice_pot((('#FBDD6B', 0.7), ('#F5CB42', 0.2), ('#FFF0B5', 0.1)), lambda lift, r: on(lift, bean('#C9683A', '#A94F22', size=0.045, long=1.3), 30, r * 0.85, 0.1), '#7520A1', 18, False))
dish('pongal', 'ven pongal, pongal, south indian, breakfast, veg', 'clay', rice_pot((('#FBEFC4', 0.7), ('#F4DC92', 0.3)), lambda lift, r: on(lift, bean('#F1D9A4', '#E0BC72', size=0.05, long=1.6), 22, r * 0.8, 0.12), 'kadhai', 10, False))


def at_curry(x, y, r, tones, make=None, count=8, tone='#FBFAF6', steel_pot=False, **more):
    with at(x, y, 0.04):
        level, wide = katori(r) if steel_pot else bowl(tone, r, r * 0.56)
        gravy(level, wide, *tones, oil=r > 0.4)
        if make:
            pieces(count, wide * 0.7, level + 0.02, make, 0.7 * wide / count ** 0.5)
        for px, py in spots(4, wide * 0.5, 0.06):
            leaf(px, py, level + 0.06, r * 0.14)


# Bread
def basket(*places, kind='naan', **more):
    def build():
        round_board(1.04)
        for i, (x, y, turn) in enumerate(places):
            bread(x, y, 0.08 + i * 0.075, 0.54, kind, turn, seed=i + 2, **more)
        sauce_pot(0.7, -0.6, 0.08, *GREEN_CHUTNEY, r=0.22)
    return build


STACK = ((-0.4, 0.3, 110), (0.4, 0.32, 60), (-0.06, -0.18, 84))
dish('butter-naan', 'butter naan, naan, bread, tandoor, north indian, veg', 'plum', basket(*STACK), 54)
dish('garlic-naan', 'garlic naan, naan, bread, tandoor, north indian, veg', 'teal', basket(*STACK, garlic=True), 54)
dish('tandoori-roti', 'tandoori roti, roti, chapati, phulka, bread, north indian, veg', 'red check', basket(*STACK, kind='roti'), 54)
dish('aloo-paratha', 'aloo paratha, paratha, lachha paratha, stuffed paratha, punjabi, breakfast, veg', 'sun', lambda: (plate(), [bread(x, y, 0.05 + i * 0.06, 0.5, 'paratha', 40 * i, seed=i) for i, (x, y, _) in enumerate(STACK)], put(cube(1, 1, 0.6, 0.2), mat('#FFE99A', '#FFDC6A', rough=0.12, coat=0.7), -0.06, -0.1, 0.27, 20, 0.1), sauce_pot(0.68, -0.5, 0.05, '#FFFDF4', '#F4EFDF', r=0.22), chilli(-0.6, -0.62, 0.06, 0.2, -20)), 52)
dish('puri-bhaji', 'puri bhaji, poori, aloo puri, puri, breakfast, north indian, veg', 'mint', lambda: (plate('#FBFAF6', 1.05), [bread(x, y, 0.05, 0.33, 'puri', 40 * i, seed=i) for i, (x, y) in enumerate(((-0.5, 0.42), (0.1, 0.56), (-0.62, -0.12), (-0.12, 0.12)))], at_curry(0.42, -0.28, 0.42, YELLOW, chunk('#F6D36B', '#EBBE42', size=0.08), 12)), 48)
dish('chole-bhature', 'chole bhature, bhature, chole, punjabi, north indian, veg, breakfast', 'clay', lambda: (plate('#FBFAF6', 1.08), put(lump(3, 0.06, 1.2), mat('#F0B64F', '#E29A35', '#F8CD7A', '#C9782A', scale=3, rough=0.35, coat=0.25, bump=0.15), -0.34, 0.36, 0.26, 0, (0.52, 0.46, 0.24)), put(lump(1, 0.06, 1.2), mat('#F0B64F', '#E29A35', '#F8CD7A', '#C9782A', scale=3, rough=0.35, coat=0.25, bump=0.15), 0.36, 0.46, 0.22, 30, (0.46, 0.4, 0.2)), at_curry(0.32, -0.3, 0.46, BROWN, bean('#E0A55C', '#C98840', size=0.05), 34), onion(-0.52, -0.42, 0.06, 0.16), onion(-0.36, -0.6, 0.07, 0.14), lemon(-0.66, -0.2, 0.05, 0.14, 40), chilli(-0.1, -0.8, 0.06, 0.17, 8)), 46)


# Street food
dish('vada-pav', 'vada pav, vadapav, street food, maharashtrian, mumbai, snacks, veg', 'red check', lambda: (board(1.1, 0.78), [vada_pav(x, y, 0.1, turn) for x, y, turn in ((-0.46, 0.1, 15), (0.46, 0.1, -10))], chilli(-0.1, -0.52, 0.1, 0.2, 10), chilli(0.25, -0.56, 0.1, 0.18, -15), sauce_pot(-0.72, -0.52, 0.1, '#C9431D', '#A93312', '#E36A35', r=0.18)), 36, 2.5)


def vada_pav(x, y, z, turn=0):
    with at(x, y, z, turn):
        put(cube(0.42, 0.42, 0.08, 0.07), mat('#F5DFB0', '#EBC27E', rough=0.6), z=0.08)
        put(flat(0.03, lambda a: 1 + 0.1 * math.sin(6 * a), edge=4), mat(*GREEN_CHUTNEY, rough=0.3, coat=0.3), z=0.14, size=(0.4, 0.4, 1))
        put(lump(1, 0.1, 2), mat('#EDA52E', '#D98A1C', '#F7C04F', scale=6, rough=0.35, coat=0.2, bump=0.6, grain=20), z=0.3, size=(0.34, 0.34, 0.2))
        with at(0, 0.05, 0.43, tilt=(-8, 0)):
            bun(0, 0, -0.08, 0.46, True, 0.34)


dish('pav-bhaji', 'pav bhaji, bhaji, street food, maharashtrian, mumbai, snacks, veg', 'sun', lambda: (plate('#FBFAF6', 1.1), at_bhaji(), [bun(x, y, 0.07, 0.32, True, 0.28) for x, y in ((0.44, 0.42), (0.62, -0.06))], lemon(0.42, -0.62, 0.06, 0.16, 20), onion(-0.05, -0.82, 0.06, 0.13), onion(0.16, -0.76, 0.06, 0.11)), 50)


def at_bhaji():
    with at(-0.36, -0.02, 0.05):
        level, wide = bowl('#7520A1', 0.6, 0.3)
        gravy(level, wide, '#D9481A', '#C23A10', '#EE6E35')
        put(cube(1, 1, 0.6, 0.2), mat('#FFE99A', '#FFDC6A', rough=0.12, coat=0.7), 0, 0.05, level + 0.07, 20, 0.11)
        pieces(22, wide * 0.8, level + 0.03, lambda x, y, z, i: put(cube(1, 0.8, 0.6, 0.2), mat('#E8B7D2', '#FFF1F8', rough=0.3), x, y, z, 40 * i, 0.025), 0.08)
        herbs(12, wide * 0.75, level + 0.06, 0.06)


dish('samosa', 'samosa, punjabi samosa, snacks, street food, veg', 'teal', lambda: (plate('#FBFAF6', 1.05), samosa(-0.38, 0.22, 0.05, 0.42, 15), samosa(0.36, 0.3, 0.05, 0.42, -20), samosa(-0.02, -0.22, 0.05, 0.42, 4), sauce_pot(-0.66, -0.42, 0.05, *GREEN_CHUTNEY, r=0.2), sauce_pot(0.62, -0.4, 0.05, *TAMARIND, r=0.2), chilli(0.1, -0.7, 0.06, 0.18, 5)), 40)
dish('pakora', 'pakora, onion bhaji, bhajiya, fritters, snacks, tea time, veg', 'blue stripes', lambda: (plate('#FBFAF6', 1.0), [fritter(size=0.17)(x, y, 0.14 + 0.22 * max(0, 0.6 - math.hypot(x, y)), i) for i, (x, y) in enumerate(spots(24, 0.62, 0.2))], sauce_pot(0.66, -0.46, 0.05, *GREEN_CHUTNEY, r=0.2), chilli(-0.6, -0.6, 0.06, 0.18, -20)), 46)
dish('pani-puri', 'pani puri, golgappa, puchka, chaat, street food, veg', 'plum', lambda: (plate('#FBFAF6', 1.12), [puri_ball(0.76 * math.cos(a), 0.76 * math.sin(a), 0.05) for a in [math.tau * i / 9 for i in range(9)]], at_curry(0, 0, 0.42, ('#7FA63A', '#6A9128', '#9DBF57'), None, tone='#B4683A')), 50)


def puri_ball(x, y, z, r=0.19):
    with at(x, y, z, rnd.uniform(0, 360)):
        def point(u, v):
            a = math.pi * (0.17 + 0.83 * v)
            return (r * math.sin(a) * math.cos(math.tau * u) * (1 + 0.03 * math.sin(math.tau * 5 * u)), r * math.sin(a) * math.sin(math.tau * u), r * 0.85 + r * 0.85 * math.cos(a))
        put(mesh_once(('puri', r), lambda: surface(point, 48, 20)), mat('#EBB04A', '#D9923A', '#F5C871', '#BF7424', scale=5, rough=0.3, coat=0.3, bump=0.25))
        put(flat(0.01, rough=0.03), mat('#D9B04A', '#8FA63F', scale=14, rough=0.3), z=r * 1.3, size=(r * 0.72, r * 0.72, 1))
        for px, py in spots(6, r * 0.4, 0.03):
            put(ball(2), mat(rnd.choice(('#F6D36B', '#7DBB3A', '#C4122B', '#B07A3A')), rough=0.3), px, py, r * 1.42, size=0.03)


def chaat(base, tone='#FBFAF6', curd=True):
    def build():
        plate(tone, 1.0)
        base()
        top = 0.2
        if curd:
            for i, sauce in enumerate((('#FFFDF6', '#F7F2E4'), TAMARIND, GREEN_CHUTNEY)):
                points = [(0.66 * math.cos(a * 2.4 + i) * (1 - a / 14), 0.6 * math.sin(a * 3.1 + i * 2), top + 0.07 + 0.015 * i) for a in [j * 0.35 for j in range(18)]]
                put(tube(points, 0.045 if i == 0 else 0.022), mat(*sauce, rough=0.2, coat=0.5))
        for x, y in spots(170, 0.66):
            put(tube([(0, 0, 0), (0.03, 0.03, 0.01), (0.08, 0, 0)], 0.008, detail=1), mat('#F9C93F', '#EFB11F', rough=0.4), x, y, top + 0.14 + rnd.uniform(0, 0.04) - 0.12 * math.hypot(x, y), rnd.uniform(0, 360))
        for x, y in spots(34, 0.64, 0.07):
            put(ball(2), mat('#C4122B', rough=0.1, coat=0.8), x, y, top + 0.19 - 0.12 * math.hypot(x, y), size=0.032)
        herbs(16, 0.62, top + 0.2, 0.06, lift=lambda x, y: -0.12 * math.hypot(x, y))
    return build


dish('papdi-chaat', 'papdi chaat, dahi puri, sev puri, chaat, street food, veg', 'clay', chaat(lambda: [put(flat(0.15, rough=0.1, edge=5), mat(*CRUST[:2], '#EFC173', scale=8, rough=0.4, bump=0.3), x, y, 0.07 + 0.1 * (1 - math.hypot(x, y)), (rnd.uniform(-14, 14), rnd.uniform(-14, 14), 0), 0.2) for x, y in spots(15, 0.72, 0.27)]), 48)
dish('bhel-puri', 'bhel puri, bhel, jhal muri, chaat, street food, veg', 'green check', chaat(lambda: grains(0.74, 0.22, (('#FFF6DF', 0.8), ('#F1D592', 0.2)), 0.05, 420, 0.055, 0.03), '#7520A1', False), 48)
dish('dahi-vada', 'dahi vada, dahi bhalla, chaat, street food, veg', 'sky', chaat(lambda: [put(lump(i, 0.05), mat('#FFFDF6', '#F7F2E4', scale=5, rough=0.25, coat=0.4), x, y, 0.13, 0, (0.26, 0.26, 0.16)) for i, (x, y) in enumerate(((-0.34, 0.2), (0.3, 0.3), (0.0, -0.26), (0.5, -0.2)))]), 48)
dish('aloo-tikki', 'aloo tikki, tikki chaat, cutlet, hara bhara kabab, snacks, street food, veg', 'blush', lambda: (plate('#FBFAF6', 1.0), [patty(x, y, 0.05 + z, 0.27, thick=0.12, turn=50 * i) for i, (x, y, z) in enumerate(((-0.42, 0.3, 0), (0.14, 0.44, 0), (0.5, 0.06, 0), (-0.1, 0.0, 0.08)))], sauce_pot(-0.5, -0.42, 0.05, *GREEN_CHUTNEY, r=0.2), sauce_pot(0.05, -0.62, 0.05, *TAMARIND, r=0.2), sprig(-0.1, 0.0, 0.27, 0.09)), 46)
dish('misal-pav', 'misal pav, misal, maharashtrian, breakfast, street food, veg', 'stripes', lambda: (plate('#FBFAF6', 1.1), at_curry(-0.3, 0.0, 0.6, ('#C9341A', '#A9240E', '#E3532B'), bean('#B98A3C', '#D9AC58', size=0.05), 40, '#7520A1'), [bun(x, y, 0.07, 0.3, True, 0.27, ) for x, y in ((0.5, 0.42), (0.68, -0.04))], lemon(0.46, -0.6, 0.06, 0.16, 10), onion(0.1, -0.84, 0.06, 0.12)), 48)
dish('dabeli', 'dabeli, kutchi dabeli, gujarati, street food, snacks, veg', 'mint', lambda: (board(1.1, 0.78), [vada_pav(x, y, 0.1, turn) for x, y, turn in ((-0.46, 0.12, 40), (0.46, 0.08, 60))], [put(ball(2), mat('#C4122B', rough=0.1, coat=0.8), x, y - 0.5, 0.12, size=0.03) for x, y in spots(26, 0.2, 0.05)], [put(ball(2), mat('#C9783A', rough=0.4), x + 0.4, y - 0.5, 0.12, size=0.03) for x, y in spots(14, 0.16, 0.05)]), 36, 2.5)

# Dumplings and Chinese
dish('steamed-momos', 'momos, steamed momos, veg momos, chicken momos, dumplings, dim sum, tibetan, chinese, snacks', 'clay', lambda: (steamer(), [momo(x, y, 0.16, 0.22, 50 * i) for i, (x, y) in enumerate([(0, 0)] + [(0.5 * math.cos(a), 0.5 * math.sin(a)) for a in [math.tau * j / 6 for j in range(6)]])], sauce_pot(0.92, -0.82, 0, '#D9341A', '#B9240E', '#EE5B32', r=0.24)), 48)
dish('fried-momos', 'fried momos, kurkure momos, tandoori momos, momos, dumplings, chinese, snacks', 'slate', lambda: (plate('#F3E4CB', 1.0), [momo(x, y, 0.05, 0.21, 50 * i, True) for i, (x, y) in enumerate(((-0.5, 0.3), (-0.06, 0.46), (0.4, 0.36), (-0.3, -0.06), (0.16, 0.04), (-0.5, -0.34), (0.0, -0.4)))], sauce_pot(0.56, -0.3, 0.05, '#D9341A', '#B9240E', '#EE5B32', r=0.23), herbs(8, 0.6, 0.3, 0.05)), 46)


def steamer():
    cane = mat('#DDB274', '#C99755', scale=6, stretch=(6, 6, 1), rough=0.6, bump=0.2)
    put(lathe([(0, 0.12), (0.8, 0.12), (0.83, 0.26), (0.92, 0.27), (0.93, 0.02), (0, 0.0)]), cane)
    for h in (0.06, 0.22):
        put(ring(0.935, 0.025), mat('#B9823F', rough=0.5), z=h)
    for i in range(-5, 6):
        put(cube((0.64 - (i * 0.14) ** 2) ** 0.5, 0.05, 0.012, 0.006), cane, 0, i * 0.14, 0.13)


dish('hakka-noodles', 'hakka noodles, noodles, chowmein, chow mein, schezwan noodles, chinese, indo chinese, main course', 'red check', lambda: wok_noodles(('#E9B25A', '#D99A3E', '#F3C97E')), 50)


def wok_noodles(tones, vessel='#2E3B45', extra=None, colours=('#F2762B', '#5FA63C', '#D6301E', '#C3DA8B')):
    level, wide = bowl(vessel, 0.86, 0.4)
    noodles(wide * 0.97, level - 0.02, *tones)
    strips(70, wide, level, 0.24, *colours, size=0.1)
    if extra:
        extra(level, wide)
    herbs(10, wide * 0.6, level + 0.25, 0.06)
    for i in (0, 1):
        put(tube([(0.55 + 0.1 * i, -1.1, 0.05), (0.75 + 0.08 * i, 0, 0.3), (0.95 + 0.06 * i, 1.2, 0.55)], 0.022, taper=lambda t: 0.7 + 0.5 * t), mat('#7520A1', rough=0.3, coat=0.4))


dish('ramen', 'ramen, noodle soup, thukpa, japanese, asian, main course', 'slate', lambda: (wok_noodles(('#F7DC96', '#EFCB77', '#FBE9B8'), '#B9341F', lambda z, r: (egg_half(-0.3, 0.2, z + 0.2), egg_half(-0.32, -0.16, z + 0.2), put(cube(0.02, 0.24, 0.2, 0.01), mat('#1E2A22', rough=0.4), 0.1, 0.5, z + 0.28, (0, 10, 95)))),), 50)
dish('maggi', 'maggi, masala maggi, instant noodles, noodles, cafe, snacks, veg', 'sun', lambda: wok_noodles(('#F6C84F', '#EDB532', '#FADB7E'), '#7520A1'), 50)
dish('gobi-manchurian', 'gobi manchurian, veg manchurian, manchurian, chinese, indo chinese, starter, veg', 'teal', pot(('#7A2E12', '#5E200A', '#9A4420'), '#FBFAF6', make=lambda x, y, z, i: chunk('#A8441A', '#8A3110', '#C9632C', size=0.16)(x, y, z + 0.06, i), count=17, gap=0.23, leaves=16))
dish('chilli-paneer', 'chilli paneer, paneer chilli, chinese, indo chinese, starter, paneer, veg', 'darkwood', pot(('#A8361A', '#8A260E', '#C9522C'), '#FBFAF6', make=lambda x, y, z, i: paneer(x, y, z + 0.06, i, ('#EFA552', '#D97F2C', '#F8C786')) if i % 3 else put(cube(1, 0.8, 0.3, 0.15), mat(('#4E9A2C', '#D6301E', '#F6C430')[i // 3 % 3], rough=0.2, coat=0.4), x, y, z + 0.07, (12, -14, 40 * i), 0.13), count=26, gap=0.18, leaves=8))
dish('chilli-chicken', 'chilli chicken, chicken 65, dragon chicken, chinese, indo chinese, starter, chicken, non-veg', 'sun', pot(('#8A2A12', '#701E08', '#A83E1E'), '#2E3B45', make=lambda x, y, z, i: chunk('#C4421C', '#A32E0E', '#E26A38', size=0.16)(x, y, z + 0.06, i) if i % 3 else put(cube(1, 0.8, 0.3, 0.15), mat(('#4E9A2C', '#F6C430', '#E8B7D2')[i // 3 % 3], rough=0.2, coat=0.4), x, y, z + 0.07, (12, -14, 40 * i), 0.12), count=24, gap=0.2, leaves=8, chillies=1))
dish('spring-rolls', 'spring rolls, veg spring roll, chinese, starter, snacks, veg', 'blush', lambda: (board(1.1, 0.8), [rolls(-0.5 + 0.2 * i, 0.12, 0.1, 0.42, 0.1, 78) for i in range(5)], [rolls(-0.4 + 0.2 * i, 0.14, 0.27, 0.42, 0.1, 82) for i in range(3)], sauce_pot(0.74, 0.1, 0.1, '#E2451C', '#C4300E', '#F07040', r=0.25), herbs(6, 0.3, 0.45, 0.05)), 46)
dish('manchow-soup', 'manchow soup, hot and sour soup, sweet corn soup, tomato soup, soup, chinese, starter', 'lilac', pot(('#C97A2E', '#B3651F', '#DC9448'), '#FFFFFF', make=lambda x, y, z, i: put(cube(1, 0.4, 0.3, 0.15), mat(('#F2762B', '#5FA63C', '#FFD23F')[i % 3], rough=0.2, coat=0.4), x, y, z, 37 * i, 0.05), count=34, gap=0.12, leaves=12))

# Grill
GRILL_SIDES = lambda: (sauce_pot(0.82, -0.46, 0.1, *GREEN_CHUTNEY, r=0.22), onion(-0.9, -0.5, 0.1, 0.16), onion(-0.72, -0.6, 0.12, 0.13), lemon(-0.36, -0.62, 0.1, 0.16, 15), lemon(0.28, -0.62, 0.1, 0.15, -10))


def grill(kind, dark=False):
    return lambda: (board(1.18, 0.84, dark), skewer(0.02, 0.46, 0.1, kind, turn=3), skewer(-0.02, 0.1, 0.1, kind, turn=-2), skewer(0.0, -0.24, 0.1, kind, turn=2), GRILL_SIDES(), [leaf(x, y + 0.1, 0.3, 0.06) for x, y in spots(9, 0.6, 0.2)])


dish('paneer-tikka', 'paneer tikka, tikka, tandoor, starter, north indian, paneer, veg', 'slate', grill('paneer'), 48)
dish('chicken-tikka', 'chicken tikka, tikka, kebab, tandoor, starter, north indian, chicken, non-veg', 'teal', grill('chicken'), 48)
dish('malai-tikka', 'malai tikka, murgh malai, reshmi kebab, kebab, tandoor, starter, chicken, non-veg', 'plum', grill('malai'), 48)
dish('seekh-kebab', 'seekh kebab, kebab, kabab, mutton seekh, tandoor, starter, mughlai, non-veg', 'clay', grill('seekh', True), 48)
dish('tandoori-chicken', 'tandoori chicken, tangdi kebab, tandoor, starter, north indian, chicken, non-veg', 'sun', lambda: (board(1.15, 0.82, True), drumstick(-0.42, 0.3, 0.1, 0.42, 25), drumstick(0.3, 0.36, 0.1, 0.42, -20), drumstick(-0.1, -0.08, 0.1, 0.44, 6), GRILL_SIDES()), 46)
dish('fried-chicken', 'fried chicken, chicken wings, chicken lollipop, crispy chicken, chicken, american, non-veg, snacks', 'red check', lambda: (board(1.1, 0.8), [drumstick(x, y, 0.1 + z, 0.36, t, ('#D98A3A', '#BF6E22', '#EBA857', '#A3571A')) for x, y, z, t in ((-0.5, 0.32, 0, 20), (0.1, 0.42, 0, -15), (-0.2, 0.02, 0.06, 35), (0.42, 0.08, 0.04, -35))], sauce_pot(0.8, -0.34, 0.1, *MAYO, r=0.2), sauce_pot(-0.72, -0.42, 0.1, '#D9341A', '#B9240E', r=0.2), fries(0.1, -0.5, 0.12, 22, 0.24)), 46)
dish('tandoori-fish', 'tandoori fish, fish fry, amritsari fish, fish tikka, seafood, starter, non-veg', 'sky', lambda: (plate('#FBFAF6', 1.05), [put(flat(0.5, rough=0.12, edge=4, outline=lambda a: 1 + 0.2 * math.cos(2 * a)), mat('#E58A2E', '#C9651A', '#F5B25C', '#6E300F', scale=6, rough=0.35, coat=0.25, bump=0.5), x, y, 0.05 + z, t, (0.3, 0.21, 0.26)) for x, y, z, t in ((-0.4, 0.34, 0, 20), (0.26, 0.4, 0, -15), (-0.1, 0.02, 0.05, 10), (0.45, 0.02, 0.02, 50))], lemon(-0.56, -0.36, 0.05, 0.18, 20), lemon(-0.3, -0.6, 0.05, 0.16, -10), sauce_pot(0.38, -0.48, 0.05, *GREEN_CHUTNEY, r=0.21), herbs(9, 0.5, 0.24, 0.06)), 48)

# Wraps, burgers, pizza
dish('kathi-roll', 'kathi roll, paneer roll, chicken roll, egg roll, frankie, kolkata roll, rolls, wraps, street food', 'mint', lambda: (board(1.15, 0.8), wrap(-0.05, 0.3, 0.1, 0.66, 0.17, 14, stripe='#7520A1'), wrap(0.1, -0.12, 0.1, 0.66, 0.17, 8, stripe='#7520A1'), sauce_pot(-0.76, -0.52, 0.1, *GREEN_CHUTNEY, r=0.19), onion(0.6, -0.56, 0.1, 0.14), onion(0.42, -0.6, 0.11, 0.12)), 48)
dish('shawarma', 'shawarma, chicken shawarma, falafel wrap, doner, lebanese, arabic, wraps', 'plum', lambda: (board(1.15, 0.8), wrap(-0.05, 0.3, 0.1, 0.66, 0.18, 14, stripe='#F3BE3B'), wrap(0.1, -0.12, 0.1, 0.66, 0.18, 8, stripe='#F3BE3B'), sauce_pot(-0.74, -0.5, 0.1, *MAYO, r=0.2), fries(0.45, -0.55, 0.12, 16, 0.2)), 48)
dish('veg-burger', 'veg burger, aloo tikki burger, burger, fast food, american, veg', 'sun', lambda: (board(1.0, 0.72), burger(-0.28, 0.04, 0.1, 0.44, ('#D99A3E', '#BF7A26', '#E8B55C'), crisp=True), fries(0.6, 0.0, 0.13, 34, 0.28), sauce_pot(0.52, -0.5, 0.1, '#D9341A', '#B9240E', r=0.17)), 26, 2.25, (0, 0, 0.38))
dish('chicken-burger', 'chicken burger, zinger burger, burger, fast food, american, chicken, non-veg', 'plum', lambda: (board(1.0, 0.72, True), burger(0.0, 0.02, 0.1, 0.5, ('#C9762E', '#A95A1A', '#E09A4C'), crisp=True), fries(0.76, 0.1, 0.13, 26, 0.2), fries(-0.74, 0.14, 0.13, 22, 0.18), tomato(-0.6, -0.4, 0.1, 0.13), sauce_pot(0.6, -0.42, 0.1, *MAYO, r=0.16)), 24, 2.2, (0, 0, 0.42))
dish('cheese-burger', 'cheese burger, double cheese burger, burger, fast food, american, non-veg', 'clay', lambda: (round_board(0.95), burger(0.0, 0.0, 0.08, 0.46, double=True), chilli(0.66, -0.4, 0.08, 0.14, 30), tomato(-0.62, -0.34, 0.08, 0.14), tomato(-0.7, -0.08, 0.08, 0.12), fries(0.7, 0.1, 0.1, 18, 0.18)), 22, 2.2, (0, 0, 0.48))
dish('french-fries', 'french fries, fries, peri peri fries, masala fries, snacks, sides, veg', 'red check', lambda: (board(0.95, 0.66), fries_cup(-0.34, 0.14, 0.1, 1.25), fries_cup(0.42, 0.22, 0.1, 1.1, '#7520A1'), fries(0.0, -0.34, 0.12, 12, 0.18), sauce_pot(0.5, -0.36, 0.1, '#D9341A', '#B9240E', r=0.18), sauce_pot(-0.6, -0.42, 0.1, *MAYO, r=0.16)), 34, 2.05, (0, 0, 0.32))
dish('hot-dog', 'hot dog, sausage, fast food, american, non-veg', 'blue stripes', lambda: (board(1.1, 0.7), [hot_dog(0, y, 0.1, t) for y, t in ((0.28, 5), (-0.2, -4))]), 44)


def hot_dog(x, y, z, turn):
    with at(x, y, z, turn):
        for side in (-1, 1):
            put(hull([(-0.62, side * 0.13, 0.13, 0.12), (0.62, side * 0.13, 0.13, 0.12)], 3), mat('#EDB162', '#DB9440', '#F7CC8C', scale=2, rough=0.35, coat=0.2))
        put(hull([(-0.7, 0, 0.24, 0.09), (0.7, 0, 0.24, 0.09)], 3), mat('#B9411F', '#A03214', '#CF5C36', scale=7, rough=0.2, coat=0.6))
        put(tube([(-0.62 + i * 0.08, 0.055 * (-1) ** i, 0.335) for i in range(16)], 0.022), mat('#FBC92B', rough=0.2, coat=0.5))


dish('pizza-margherita', 'margherita pizza, margherita, cheese pizza, pizza, italian, veg', 'green check', lambda: (round_board(1.12), pizza(0, 0, 0.08)), 54, 2.6)
dish('pizza-farmhouse', 'farmhouse pizza, veg pizza, veggie pizza, pizza, italian, veg', 'wood', lambda: (round_board(1.12), pizza(0, 0, 0.08, kind='veggie')), 54, 2.6)
dish('pizza-paneer', 'paneer pizza, tandoori paneer pizza, pizza, italian, veg', 'plum', lambda: (round_board(1.12), pizza(0, 0, 0.08, kind='paneer')), 54, 2.6)
dish('pizza-pepperoni', 'pepperoni pizza, pepperoni, pizza, italian, non-veg', 'slate', lambda: (round_board(1.12), pizza(0, 0, 0.08, kind='pepperoni')), 54, 2.6)
dish('pizza-chicken', 'chicken pizza, chicken tikka pizza, bbq chicken pizza, pizza, italian, non-veg', 'teal', lambda: (round_board(1.12), pizza(0, 0, 0.08, kind='chicken')), 54, 2.6)


def pasta(tones, vessel='#FFFFFF', extra=None):
    def build():
        plate('#FBFAF6', 1.05)
        with at(0, 0, 0.04):
            level, wide = bowl(vessel, 0.78, 0.32)
            gravy(level, wide, *tones, oil=False)
            penne(wide, level, 0.16, *tones)
            if extra:
                extra(level, wide)
            for x, y in spots(7, wide * 0.6, 0.2):
                leaf(x, y, level + 0.23 - 0.1 * math.hypot(x, y), 0.08, kind='basil')
    return build


dish('pasta-red', 'red sauce pasta, arrabbiata, penne arrabbiata, pasta, italian, veg, main course', 'cream', pasta(('#F3A35C', '#E9743A', '#F9C283'), extra=lambda z, r: [tomato(x, y, z + 0.17, 0.08) for x, y in spots(5, r * 0.6, 0.25)]), 50)
dish('pasta-white', 'white sauce pasta, alfredo, penne alfredo, mac and cheese, pasta, italian, veg, main course', 'slate', pasta(('#FFF0CC', '#FBE2AC', '#FFF8E6'), '#2E3B45', lambda z, r: strips(26, r, z, 0.18, '#5FA63C', '#D6301E', '#FFD23F', size=0.06)), 50)
dish('spaghetti', 'spaghetti, bolognese, aglio e olio, pasta, italian, main course', 'red check', lambda: (plate('#FBFAF6', 1.05), spaghetti()), 50)


def spaghetti():
    noodles(0.7, 0.08, '#F9DC8F', '#F3CB6C', '#FBE7B2', count=130, height=0.28)
    put(flat(0.1, lambda a: 1 + 0.14 * math.sin(5 * a) + 0.08 * math.sin(9 * a), rough=0.1, grain=8, edge=3, dome=0.12), mat('#C93A1A', '#A82B12', '#E05C34', scale=12, rough=0.25, coat=0.4, bump=0.8, grain=30), 0, 0.02, 0.3, 0, (0.42, 0.42, 0.7))
    for i in range(3):
        put(lump(i), mat('#8A4420', '#6E3012', rough=0.3, coat=0.3, bump=0.5), 0.17 * math.cos(i * 2.1), 0.17 * math.sin(i * 2.1), 0.47, size=0.105)
    for i in range(3):
        leaf(0.05 * math.cos(i * 2), 0.05 * math.sin(i * 2), 0.58, 0.12, 120 * i, 'basil')


dish('sandwich', 'sandwich, grilled sandwich, bombay sandwich, club sandwich, cafe, snacks, breakfast, veg', 'lilac', lambda: (board(1.1, 0.78), sandwich(-0.36, 0.1, 0.1, 0, 0.5), sandwich(0.45, 0.2, 0.1, 14, 0.46), sauce_pot(0.78, -0.42, 0.1, '#D9341A', '#B9240E', r=0.17), fries(-0.2, -0.5, 0.12, 20, 0.22)), 34, 2.4, (0, 0, 0.2))
dish('tacos', 'tacos, taco, nachos, mexican, snacks', 'sun', lambda: (board(1.15, 0.75), [taco(-0.5 + 0.5 * i, 0.1, 0.1, 70, 0.42) for i in range(3)], lemon(-0.5, -0.52, 0.1, 0.17, 20, True), lemon(-0.2, -0.58, 0.1, 0.15, -10, True), sauce_pot(0.6, -0.5, 0.1, *GREEN_CHUTNEY, r=0.19)), 38, 2.4)
dish('burrito-bowl', 'burrito bowl, rice bowl, buddha bowl, burrito, mexican, healthy, main course', 'clay', lambda: sectors(), 56, 2.3)


def sectors():
    level, wide = bowl('#2E3B45', 0.88, 0.42)
    lift = grains(wide * 0.98, 0.12, (('#FFFDF4', 0.8), ('#F4EBD0', 0.2)), level - 0.03, 900)
    parts = (lambda x, y, z, i: bean('#4A1D14', '#662B1E', size=0.05, long=1.4)(x, y, z, i), lambda x, y, z, i: bean('#FFD23F', '#F7BE1E', size=0.045)(x, y, z, i), lambda x, y, z, i: put(cube(1, 1, 1, 0.25), mat('#D6301E', '#EE5232', rough=0.2, coat=0.5), x, y, z, 40 * i, 0.045), lambda x, y, z, i: put(cube(1, 1, 1, 0.3), mat('#9CC24E', '#C3DA7E', rough=0.35), x, y, z, 40 * i, 0.05), lambda x, y, z, i: chunk('#B9622B', '#9A4A18', size=0.055)(x, y, z, i))
    for k, make in enumerate(parts):
        a = math.tau * k / len(parts)
        for i, (x, y) in enumerate(spots(34, 0.25, 0.065)):
            px, py = x + 0.5 * math.cos(a), y + 0.5 * math.sin(a)
            make(px, py, lift(px, py) + 0.06, i)
    put(flat(0.05, rough=0.05, edge=3, dome=0.08), mat('#FFFDF6', rough=0.3, coat=0.3), 0, 0, lift(0, 0), size=(0.18, 0.18, 1))
    leaf(0, 0, lift(0, 0) + 0.15, 0.09)


dish('sushi', 'sushi, maki, sushi platter, nigiri, japanese, asian, main course', 'slate', lambda: (board(1.15, 0.75), [maki(-0.82 + 0.36 * i, 0.38, 0.1, r=0.17) for i in range(5)], [maki(-0.82 + 0.36 * i, 0.0, 0.1, ('#F7C948', '#FADB7E'), 0.17, True) for i in range(3)], nigiri(0.36, 0.0, 0.1, 72), nigiri(0.74, 0.0, 0.1, 72, ('#F25C3D', '#F58A70')), nigiri(-0.7, -0.42, 0.1, 10), sauce_pot(0.66, -0.46, 0.1, '#3A1B12', '#2A100A', r=0.17), put(lump(2), mat('#9CC24E', '#86AE3A', rough=0.6, bump=0.4), 0.22, -0.46, 0.14, size=0.07)), 46)

# Salads and healthy food
dish('greek-salad', 'greek salad, salad, feta, healthy, continental, veg', 'sky', lambda: salad('#FFFFFF', lambda x, y, z, i: (lambda: tomato(x, y, z, 0.12, (20, 10)), lambda: cucumber(x, y, z, 0.12, (-18, 12)), lambda: paneer(x, y, z + 0.04, i, ('#FFFFFF', '#F9F6EA'), 0.075), lambda: put(ring(0.05, 0.026), mat('#2B2430', rough=0.15, coat=0.5), x, y, z + 0.05, (20, 0, 0)), lambda: onion(x, y, z + 0.03, 0.11))[i % 5]()), 50)
dish('caesar-salad', 'caesar salad, chicken salad, grilled chicken salad, salad, healthy, continental', 'mint', lambda: salad('#2E3B45', lambda x, y, z, i: (lambda: chunk('#E8B25E', '#CF8E38', '#F5D190', size=0.11)(x, y, z + 0.03, i), lambda: put(cube(1, 1, 1, 0.2), mat('#E3A553', '#C98537', rough=0.6, bump=0.3), x, y, z + 0.05, (20, 10, 40 * i), 0.065), lambda: egg_half(x, y, z + 0.05, size=0.1))[i % 3]()), 50)
dish('fruit-bowl', 'fruit bowl, fruit salad, fruits, smoothie bowl, healthy, breakfast, veg', 'blush', lambda: fruit(), 50)


def salad(tone, make):
    level, wide = bowl(tone, 0.86, 0.4)
    greens(wide, level, 0.16, 34)
    for i, (x, y) in enumerate(spots(24, wide * 0.78, 0.2)):
        make(x, y, level + 0.2 * (1 - (x * x + y * y) / wide ** 2) + 0.06, i)


def fruit():
    level, wide = bowl('#FFFFFF', 0.86, 0.4)
    put(flat(0.02, rough=0.04), mat('#F9C7D6', '#F6AEC4', scale=4, rough=0.3, coat=0.4), z=level, size=(wide, wide, 1))
    for i, (x, y) in enumerate(spots(9, wide * 0.75, 0.3)):
        strawberry(x, y, level, 0.14, (60, 30 * i)) if i % 3 == 0 else put(flat(0.16, edge=14, rough=0), mat('#8CC14A', '#A9D468', '#DDEBB4', scale=9, rough=0.2, coat=0.5), x, y, level + 0.02, (14, 0, 0), 0.15) if i % 3 == 1 else put(flat(0.2, edge=14, rough=0), mat('#FFF0BE', '#F9DF95', scale=6, rough=0.4), x, y, level + 0.03, (-12, 10, 0), 0.13)
    berries(26, wide * 0.8, level + 0.02)
    for x, y in spots(22, wide * 0.8, 0.1):
        put(cube(1, 1, 1, 0.25), mat('#FFB02E', '#F99A12', rough=0.2, coat=0.5), x, y, level + 0.05, rnd.uniform(0, 90), 0.055)
    for i in range(3):
        leaf(0.06 * math.cos(i * 2), 0.06 * math.sin(i * 2), level + 0.2, 0.11, 120 * i, 'basil')


# Thali
def thali_meal(pots, bread_kind, tones=SAFFRON, sweet=None):
    def build():
        thali()
        for (x, y, _), (gravy_tones, make, count) in zip(around(len(pots), 0.79, 0.25), pots):
            at_curry(x, y, 0.325 if len(pots) < 7 else 0.29, gravy_tones, make, count, steel_pot=True)
        with at(-0.14, -0.12, 0.03):
            grains(0.36, 0.2, tones, 0, 560, 0.05, 0.014)
            leaf(0, 0, 0.24, 0.07)
        for i in range(2):
            bread(0.22 + 0.05 * i, 0.1 + 0.05 * i, 0.05 + 0.05 * i, 0.32, bread_kind, 40 * i, seed=i)
        (sweet or (lambda: syrup_ball('#6B2A12', '#8A3A1A', r=0.11)(-0.2, 0.36, 0.13)))()
        lemon(0.2, -0.36, 0.04, 0.12, 20)
    return build


BEANS = bean('#E0A55C', '#C98840', size=0.035)
dish('north-indian-thali', 'thali, north indian thali, punjabi thali, veg thali, deluxe thali, meal, north indian, veg, main course', 'clay', thali_meal(((BUTTER_RED, lambda x, y, z, i: paneer(x, y, z, i, size=0.055), 6), (DARK, BEANS, 8), (SPINACH, lambda x, y, z, i: paneer(x, y, z, i, size=0.05), 5), (YELLOW, BEANS, 8), (('#FFFDF6', '#F7F2E4'), None, 0), (BROWN, BEANS, 14)), 'naan'), 56, 2.5)
dish('south-indian-thali', 'south indian thali, thali, meals, andhra meals, south indian, veg, main course', 'sun', thali_meal(((SAMBAR, BEANS, 8), (YELLOW, BEANS, 6), (COCONUT, None, 0), (('#B9431D', '#9A3312'), None, 0), (('#FFFDF6', '#F7F2E4'), None, 0), (('#8FA63F', '#A9C05A'), BEANS, 10)), 'puri', (('#FFFDF4', 0.9), ('#F4EBD0', 0.1))), 56, 2.5)
dish('gujarati-thali', 'gujarati thali, rajasthani thali, thali, gujarati, rajasthani, veg, main course', 'plum', thali_meal(((('#F4C843', '#EAB528'), None, 0), (BROWN, BEANS, 14), (('#E0A32A', '#C98917'), chunk('#F6D36B', '#EBBE42', size=0.05), 8), (('#F9E3B4', '#F3D08C'), None, 0), (SPINACH, BEANS, 6), (RED, BEANS, 8), (('#FFFDF6', '#F7F2E4'), None, 0)), 'roti', SAFFRON, lambda: ladoo(-0.2, 0.36, 0.03, 0.1)), 56, 2.5)
dish('non-veg-thali', 'non veg thali, chicken thali, thali, meal, non-veg, main course', 'teal', thali_meal(((BUTTER_RED, chunk(*CHICKEN, size=0.08), 5), (('#A32A12', '#861E0B'), chunk(*LAMB, size=0.08), 5), (YELLOW, BEANS, 8), (('#FFFDF6', '#F7F2E4'), None, 0), (BROWN, lambda x, y, z, i: egg_half(x, y, z, size=0.07), 2), (SPINACH, BEANS, 5)), 'naan', BIRYANI), 56, 2.5)

# Sweets
dish('gulab-jamun', 'gulab jamun, dessert, sweets, mithai, indian sweets, veg', 'mint', lambda: (plate('#FBFAF6', 1.0), syrup_bowl(('#C97A24', '#B3631A'), syrup_ball('#6B2A12', '#8A3A1A', '#55200C'))), 48)
dish('rasgulla', 'rasgulla, rosogolla, dessert, sweets, mithai, bengali, veg', 'plum', lambda: (plate('#FBFAF6', 1.0), syrup_bowl(('#F4EAD0', '#EFE0BC'), syrup_ball('#FFFEFA', '#FAF6EC'), 'clay')), 48)
dish('rasmalai', 'rasmalai, dessert, sweets, mithai, bengali, veg', 'blush', lambda: (plate('#FBFAF6', 1.0), syrup_bowl(('#FCE9A8', '#F8DC85', '#FFF3CB'), lambda x, y, z, i: (put(lump(i, 0.05), mat('#FFF6D2', '#FBEAB0', rough=0.35, coat=0.3, bump=0.2), x, y, z, 0, (0.2, 0.2, 0.1)), slivers(9, 0.12, z + 0.1, x=x, y=y)))), 50)


def syrup_bowl(tones, make, tone='#FFFFFF'):
    with at(0, 0, 0.04):
        level, wide = bowl('#B4683A' if tone == 'clay' else tone, 0.74, 0.3)
        gravy(level, wide, *tones, oil=False, rough=0.06)
        for i, (x, y) in enumerate([(0, 0.0)] + [(0.41 * math.cos(a), 0.41 * math.sin(a)) for a in [0.4 + math.tau * j / 5 for j in range(5)]]):
            make(x, y, level + 0.07, i)
        slivers(22, wide * 0.85, level + 0.03)
        for x, y in spots(6, wide * 0.85, 0.2):
            rose(x, y, level + 0.05)


dish('jalebi', 'jalebi, jalebi rabri, imarti, dessert, sweets, mithai, veg', 'teal', lambda: (plate('#FBFAF6', 1.0), [jalebi(x, y, 0.05 + z, 0.4, t) for x, y, z, t in ((-0.42, 0.28, 0, 0), (0.4, 0.34, 0, 70), (-0.26, -0.36, 0, 140), (0.46, -0.28, 0, 30), (0.04, 0.04, 0.08, 200))], slivers(30, 0.7, 0.17), [rose(x, y, 0.1) for x, y in spots(7, 0.86, 0.3, 0.6)]), 52)
dish('ladoo', 'ladoo, motichoor ladoo, besan ladoo, laddu, dessert, sweets, mithai, veg', 'lilac', lambda: (plate('#7520A1', 1.0), [ladoo(x, y, z, 0.24) for x, y, z in ((-0.28, 0.34, 0.05), (0.28, 0.34, 0.05), (-0.54, -0.12, 0.05), (0.0, -0.14, 0.05), (0.54, -0.12, 0.05), (-0.14, 0.14, 0.38), (0.2, 0.06, 0.36))], [rose(x, y, 0.1) for x, y in spots(9, 0.88, 0.25, 0.7)]), 42)
dish('kaju-katli', 'kaju katli, barfi, dessert, sweets, mithai, veg', 'plum', lambda: (plate('#FBFAF6', 1.0, '#D9A441'), [diamond(0.44 * math.cos(a), 0.44 * math.sin(a) , 0.05, math.degrees(a), size=0.36) for a in [math.tau * i / 8 for i in range(8)]], rose(0, 0, 0.2, 0.12), [rose(x, y, 0.1) for x, y in spots(8, 0.88, 0.3, 0.78)], slivers(20, 0.2, 0.18)), 52)
dish('barfi', 'barfi, milk cake, mysore pak, pista barfi, dessert, sweets, mithai, veg', 'sun', lambda: (board(1.05, 0.76), [square_sweet(*tones, size=0.2)(x, y, 0.1, 0) for tones, x, y in zip((('#F9E7B9', '#F1D592'), PISTACHIO, ('#F7B7C9', '#F29CB4')) * 4, (-0.66, -0.2, 0.26, 0.72) * 3, (0.42, 0.42, 0.42, 0.42, -0.02, -0.02, -0.02, -0.02, -0.46, -0.46, -0.46, -0.46))]), 46)
dish('gajar-halwa', 'gajar halwa, gajar ka halwa, carrot halwa, moong dal halwa, halwa, dessert, sweets, veg', 'sky', lambda: halwa(), 48)


def halwa():
    plate('#FBFAF6', 1.0)
    with at(0, 0, 0.04):
        level, wide = bowl('#7520A1', 0.72, 0.3)
        lift = grains(wide, 0.26, (('#E8581F', 0.5), ('#F0742E', 0.3), ('#D24412', 0.2)), level - 0.04, 1300, 0.075, 0.018)
        slivers(30, wide * 0.6, 0.03, lift=lift)
        on(lift, bean('#F6E3B8', '#E9CB8C', size=0.06, long=1.5), 9, wide * 0.6, 0.22, 0.04)


dish('kulfi', 'kulfi, malai kulfi, kulfi falooda, ice cream, dessert, veg', 'clay', lambda: (plate('#FBFAF6', 1.0), kulfi(0.06, 0.36, 0.05, 10), kulfi(0.0, -0.02, 0.05, 4, ('#C9DC9A', '#B5CC7E')), kulfi(0.06, -0.4, 0.05, -4, ('#F9C6A0', '#F4AE7C')), slivers(36, 0.8, 0.07), [rose(x, y, 0.08) for x, y in spots(7, 0.85, 0.3, 0.6)]), 52)
dish('ice-cream', 'ice cream, sundae, gelato, scoops, dessert, veg', 'lilac', lambda: sundae(), 34, 2.1, (0, 0, 0.4))


def sundae():
    plate('#FBFAF6', 0.8)
    with at(0, 0, 0.05):
        bowl('#F57FA8', 0.56, 0.32)
        scoop(-0.24, -0.08, 0.3, 0.28, '#F7A9C4', '#F48DB0')
        scoop(0.26, -0.06, 0.3, 0.28, '#6B3A1E', '#5A2E16')
        scoop(0.0, 0.22, 0.34, 0.28, '#FFF3D2', '#FBE6B0')
        scoop(0.02, 0.02, 0.62, 0.24, '#A9D49A', '#8FC27E')
        put(flat(0.02, lambda a: 0.8 + 0.2 * math.sin(5 * a), edge=4, dome=0.3, rough=0), mat(*CHOCOLATE, rough=0.08, coat=0.9), 0.02, 0.02, 0.85, 0, (0.18, 0.18, 0.3))
        put(ball(), mat('#C4122B', rough=0.08, coat=1), 0.02, 0.0, 0.99, 0, 0.07)
        put(lathe([(0, 0), (0.045, 0), (0.045, 0.75), (0, 0.75)], 20), mat('#E5B067', '#C98A3F', scale=3, stretch=(1, 1, 12), rough=0.6), 0.24, 0.26, 0.5, (-14, 20, 0))


dish('kheer', 'kheer, phirni, payasam, rice pudding, dessert, sweets, veg', 'clay', lambda: (plate('#FBFAF6', 1.0), kheer()), 50)


def kheer():
    with at(0, 0, 0.04):
        level, wide = bowl('#1E6E6A', 0.72, 0.3)
        gravy(level, wide, '#FFF4D9', '#FBE9BF', '#FFFAEC', oil=False)
        for x, y in spots(80, wide * 0.88, 0.05):
            put(ball(2), mat('#FFFDF4'), x, y, level + 0.035, rnd.uniform(0, 180), (0.04, 0.013, 0.012))
        slivers(26, wide * 0.5, level + 0.06)
        pieces(7, wide * 0.55, level + 0.05, bean('#F1D9A4', '#E0BC72', size=0.06, long=1.5), 0.2)
        for i in range(24):
            put(tube([(0, 0, 0), (0.04, 0.01, 0.01), (0.08, 0, 0)], 0.005, detail=1), mat('#E2541A'), rnd.gauss(0, 0.14), rnd.gauss(0, 0.14), level + 0.07, rnd.uniform(0, 360))


dish('chocolate-cake', 'chocolate cake, chocolate truffle, black forest, cake, pastry, bakery, dessert', 'blush', lambda: (plate('#FBFAF6', 0.85), cake_slice(0, 0.0, 0.05, 62, 0.72), berries(5, 0.3, 0.05), [strawberry(-0.5, -0.34, 0.06, 0.12, (80, 20))], [leaf(0.45, -0.42, 0.08, 0.09, 30, 'basil')]), 32, 1.9, (0, 0, 0.3))
dish('red-velvet-cake', 'red velvet cake, red velvet, cake, pastry, bakery, dessert', 'mint', lambda: (plate('#FBFAF6', 0.85), cake_slice(0, 0.0, 0.05, 62, 0.72, (('#A3192A', '#8A1020'), ('#FFF8EA', '#FBEFD6')), ('#FFFAF0', '#FBF0DC')), strawberry(-0.5, -0.34, 0.06, 0.12, (80, 20))), 32, 1.9, (0, 0, 0.3))
dish('cheesecake', 'cheesecake, blueberry cheesecake, strawberry cheesecake, cake, pastry, bakery, dessert', 'plum', lambda: (plate('#FBFAF6', 0.85), cake_slice(0, 0.0, 0.05, 62, 0.72, (('#FFF0C2', '#FBE3A2'), ('#FFF6DC', '#FCEBBE')), ('#D9213F', '#C4122B'), 'berry'), berries(7, 0.35, 0.05), strawberry(-0.5, -0.34, 0.06, 0.12, (80, 20))), 32, 1.9, (0, 0, 0.3))
dish('brownie', 'brownie, brownie with ice cream, sizzling brownie, chocolate, bakery, dessert', 'cream', lambda: (plate('#2E3B45', 0.95), put(cube(0.34, 0.34, 0.13, 0.04), mat('#4A2413', '#35180C', '#633219', scale=6, rough=0.55, bump=0.7, grain=14), -0.22, 0.05, 0.18, 15), put(cube(0.3, 0.3, 0.12, 0.04), mat('#4A2413', '#35180C', '#633219', scale=6, rough=0.55, bump=0.7, grain=14), 0.42, 0.2, 0.17, -20), scoop(-0.22, 0.05, 0.3, 0.22, '#FFF3D2', '#FBE6B0'), put(tube([(-0.5 + 0.06 * i, 0.2 * math.sin(i * 1.9) - 0.02, 0.33 + 0.22 * math.exp(-((i - 5) / 2.5) ** 2)) for i in range(14)], 0.02), mat(*CHOCOLATE, rough=0.08, coat=0.9)), berries(6, 0.3, 0.05), slivers(14, 0.7, 0.06, CRUST)), 40, 2.1, (0, 0, 0.2))
dish('doughnuts', 'doughnut, donut, doughnuts, bakery, dessert', 'sky', lambda: (plate('#FBFAF6', 1.0), doughnut(-0.4, 0.22, 0.05, 0.4), doughnut(0.42, 0.26, 0.05, 0.4, '#4A2413'), doughnut(0.02, -0.38, 0.05, 0.4, '#FBE84E'), doughnut(0.04, 0.1, 0.28, 0.38, '#B98AE0', (8, 4))), 46)
dish('cupcakes', 'cupcake, muffin, cupcakes, bakery, dessert', 'stripes', lambda: (plate('#FBFAF6', 0.95), cupcake(-0.38, 0.1, 0.05, 0.27), cupcake(0.38, 0.14, 0.05, 0.27, ('#6B3A1E', '#52280F'), '#F3BE3B'), cupcake(0.0, -0.3, 0.05, 0.27, ('#FFF8EA', '#F7E7C9'), '#FF4561')), 32, 2.1, (0, 0, 0.3))
dish('cookies', 'cookies, choco chip cookies, biscuits, bakery, snacks', 'teal', lambda: (plate('#FBFAF6', 0.95), [cookie(x, y, 0.05 + z, 0.3) for x, y, z in ((-0.4, 0.28, 0), (0.28, 0.36, 0), (0.44, -0.18, 0), (-0.24, -0.28, 0.02), (0.04, 0.05, 0.07))]), 50)
dish('croissant', 'croissant, bread, bakery, breakfast, french, cafe, veg', 'lilac', lambda: (board(1.08, 0.78), croissant(-0.42, 0.26, 0.1, 0.5, 14), croissant(0.46, 0.06, 0.1, 0.5, -16), sauce_pot(-0.62, -0.46, 0.1, '#C4122B', '#A80C22', r=0.18), berries(7, 0.15, 0.1)), 46)
dish('pancakes', 'pancakes, pancake, breakfast, american, cafe, dessert', 'blue stripes', lambda: (plate('#FBFAF6', 0.95), pancakes(0, 0.04, 0.05, 0.52), strawberry(0.2, -0.1, 0.5, 0.1, (30, 20)), [put(ball(3), mat('#33407F', '#4B5BA0', rough=0.45), x, y - 0.04, 0.53, 0, 0.05) for x, y in ((-0.2, -0.1), (-0.12, -0.2), (-0.05, -0.1), (0.1, 0.22))], berries(9, 0.8, 0.05)), 34, 2.1, (0, 0, 0.25))
dish('waffles', 'waffles, waffle, belgian waffle, breakfast, american, cafe, dessert', 'clay', lambda: (plate('#FBFAF6', 1.0), waffle(-0.26, 0.2, 0.05, 0.42, 20), waffle(0.3, 0.02, 0.12, 0.42, -12), scoop(0.28, 0.04, 0.26, 0.2, '#FFF3D2', '#FBE6B0'), put(tube([(-0.55 + 0.09 * i, 0.25 * math.sin(i * 2.2) + 0.1, 0.28 + 0.2 * math.exp(-((i - 9) / 1.8) ** 2)) for i in range(15)], 0.018), mat(*CHOCOLATE, rough=0.08, coat=0.9)), strawberry(-0.4, -0.36, 0.06, 0.14, (70, 0)), strawberry(-0.16, -0.5, 0.06, 0.13, (70, 80)), berries(6, 0.86, 0.05)), 44)

# Eggs
dish('omelette', 'omelette, masala omelette, bread omelette, egg, breakfast', 'green check', lambda: (plate('#FBFAF6', 1.0), put(flat(0.14, lambda a: 1 - 0.45 * max(0, math.sin(a)) ** 2, rough=0.06, edge=4), mat('#FBD23F', '#F4BC25', '#E09A1C', scale=5, rough=0.35, coat=0.2, bump=0.4, grain=12), 0.0, 0.08, 0.05, 0, (0.68, 0.7, 0.8)), [put(cube(1, 0.8, 0.4, 0.2), mat(rnd.choice(('#D6301E', '#C77BAE', '#4E9E30')), rough=0.3, coat=0.3), x, y * 0.7 - 0.02, 0.175, rnd.uniform(0, 90), 0.03) for x, y in spots(46, 0.5, 0.07)], herbs(9, 0.4, 0.2, 0.055), [put(cube(0.26, 0.26, 0.05, 0.04), mat('#E3A553', '#F5D49A', rough=0.6, bump=0.3), 0.56 + 0.06 * i, -0.48 + 0.05 * i, 0.1 + 0.1 * i, 20 + 16 * i) for i in range(2)], tomato(-0.56, -0.46, 0.05, 0.15), tomato(-0.3, -0.6, 0.05, 0.14)), 50)

# Drinks
SERVED = dict(elevation=28, span=1.8, look=(0, 0, 0.46))
dish('masala-chai', 'masala chai, chai, tea, ginger tea, cutting chai, beverages, hot drinks, veg', 'sun', lambda: (board(0.9, 0.6), chai(-0.36, 0.12, 0.1, 1.25), chai(0.24, 0.2, 0.1, 1.25), cookie(0.1, -0.34, 0.1, 0.19), cookie(0.42, -0.28, 0.12, 0.19), [put(cube(0.13, 0.018, 0.018, 0.008), mat('#8A4A1E', rough=0.7), -0.4 + 0.05 * i, -0.36, 0.12 + 0.02 * i, 20 + 30 * i) for i in range(3)]), 30, 1.72, (0, 0, 0.32))
dish('kulhad-chai', 'kulhad chai, tandoori chai, chai, tea, beverages, hot drinks, veg', 'plum', lambda: (board(0.9, 0.6), kulhad(-0.38, 0.12, 0.1, '#C98A4E', '#DDA86E', size=1.1), kulhad(0.36, 0.2, 0.1, '#C98A4E', '#DDA86E', size=1.1), cookie(0.0, -0.34, 0.1, 0.19)), 34, 1.72, (0, 0, 0.3))
dish('filter-coffee', 'filter coffee, south indian coffee, kaapi, coffee, beverages, hot drinks, veg', 'clay', lambda: (banana_leaf(1.1, 0.7), with_scale(-0.28, 0.08, 1.35, filter_coffee), with_scale(0.5, 0.2, 1.1, filter_coffee), [put(ball(2), mat('#4A2413', '#35180C', rough=0.3, coat=0.3), x - 0.1, y - 0.48, 0.06, rnd.uniform(0, 180), (0.045, 0.03, 0.022)) for x, y in spots(24, 0.2, 0.06)]), 36, 2.05, (0, 0, 0.26))


def with_scale(x, y, size, make):
    with at(x, y, 0.04, 0, size):
        make(0, 0, 0)


dish('cappuccino', 'cappuccino, latte, coffee, cafe, beverages, hot drinks', 'lilac', lambda: (cup(0, 0, 0, 1.35, '#7520A1'), cookie(-0.56, -0.38, 0.1, 0.17), [put(ball(2), mat('#4A2413', '#35180C', rough=0.3, coat=0.3), x + 0.72, y - 0.62, 0.02, rnd.uniform(0, 180), (0.05, 0.034, 0.025)) for x, y in spots(18, 0.2, 0.07)]), 48, 2.0, (0, 0, 0.18))
dish('cold-coffee', 'cold coffee, iced coffee, frappe, coffee, cafe, beverages, cold drinks', 'cream', lambda: (round_board(0.72), tall(-0.26, 0.08, 0.08, '#B98255', '#A06A3E', '#D1A37A', froth=('#FBEBD2', '#F1D7B0'), tube_tone='#7520A1'), tall(0.34, 0.12, 0.08, '#8A5632', '#6E3F20', '#B98255', froth=('#FBEBD2', '#F1D7B0'), tube_tone='#FF4561')), **SERVED)
dish('lassi', 'lassi, sweet lassi, punjabi lassi, beverages, cold drinks, punjabi, veg', 'teal', lambda: (board(0.9, 0.6), kulhad(-0.38, 0.1, 0.1, '#FFFDF6', '#F7F2E4', size=1.12), kulhad(0.36, 0.2, 0.1, '#FFFDF6', '#F7F2E4', size=1.12), slivers(14, 0.2, 0.64, x=-0.38, y=0.1), slivers(14, 0.2, 0.64, x=0.36, y=0.2), [rose(x, y - 0.4, 0.12) for x, y in spots(6, 0.16, 0.1)]), 36, 1.72, (0, 0, 0.36))
dish('mango-lassi', 'mango lassi, mango shake, mango juice, aamras, beverages, cold drinks, veg', 'plum', lambda: (round_board(0.72), tall(-0.26, 0.08, 0.08, '#FDB52C', '#FAA21A', '#FFCB5C', froth=('#FFD980', '#FFE7AE')), tall(0.34, 0.12, 0.08, '#FDB52C', '#FAA21A', '#FFCB5C', froth=('#FFD980', '#FFE7AE'), tube_tone='#7520A1'), slivers(8, 0.14, 0.93, x=-0.26, y=0.08)), **SERVED)
dish('lime-soda', 'fresh lime soda, lime soda, nimbu pani, lemonade, mojito, mocktail, beverages, cold drinks, veg', 'mint', lambda: (round_board(0.72), tall(-0.26, 0.08, 0.08, '#E6F3B8', '#D6EA98', slice_tone='lime', mint=True, iced=True), tall(0.34, 0.12, 0.08, '#CFE98A', '#B9DC6A', slice_tone='lime', mint=True, iced=True, tube_tone='#7520A1')), **SERVED)
dish('falooda', 'falooda, rose milk, strawberry shake, milkshake, beverages, dessert, veg', 'sky', lambda: (round_board(0.72), tall(-0.26, 0.08, 0.08, '#F7A9C4', '#F48DB0', '#FBD0DF', froth=('#FFE6EF', '#FFF5F8')), scoop(-0.26, 0.08, 0.82, 0.19, '#F7A9C4', '#F48DB0'), tall(0.34, 0.12, 0.08, '#F7A9C4', '#FBD0DF', froth=('#FFE6EF', '#FFF5F8'), tube_tone='#7520A1'), scoop(0.34, 0.12, 0.82, 0.19, '#FFF3D2', '#FBE6B0')), **SERVED)
dish('buttermilk', 'buttermilk, chaas, masala chaas, beverages, cold drinks, gujarati, veg', 'green check', lambda: (round_board(0.72), [(tall(x, y, 0.08, '#FBFAF0', '#F1F0DE', tube_tone=None), [leaf(x + px, y + py, 0.92, 0.05) for px, py in spots(6, 0.15, 0.08)]) for x, y in ((-0.28, 0.08), (0.34, 0.12))], chilli(0.05, -0.42, 0.08, 0.15, 10)), **SERVED)
dish('orange-juice', 'orange juice, fresh juice, mosambi juice, watermelon juice, juice, beverages, cold drinks, healthy, veg', 'blush', lambda: (round_board(0.72), tall(-0.26, 0.08, 0.08, '#FB9A1E', '#F88A0C', slice_tone='lemon'), tall(0.34, 0.12, 0.08, '#E9394B', '#D9283A', mint=True, tube_tone='#FBE84E')), **SERVED)
dish('cola', 'cola, soft drink, soda, coke, iced tea, beverages, cold drinks', 'stripes', lambda: (round_board(0.72), tall(-0.26, 0.08, 0.08, '#4A1F10', '#35130A', iced=True, slice_tone='lemon'), tall(0.34, 0.12, 0.08, '#B9591A', '#A04A10', iced=True, mint=True, tube_tone='#7520A1')), **SERVED)
