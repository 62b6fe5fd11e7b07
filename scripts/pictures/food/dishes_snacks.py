"""Food of the street and of the grill."""
import math

from cook import *
from menu import *
from shapes import *
from sweet import *
from table import *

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


def chaat(base, tone='#FBFAF6', curd=True, top=0.17):
    def build():
        plate(tone, 1.0)
        base()
        lift = lambda x, y: top * (1 - 0.8 * (x * x + y * y)) + 0.03
        if curd:
            for i, sauce in enumerate((('#FFFDF6', '#F7F2E4'), TAMARIND, GREEN_CHUTNEY)):
                flat_points = [(0.56 * math.cos(a * 2.4 + i) * (1 - a / 14), 0.5 * math.sin(a * 3.1 + i * 2)) for a in [j * 0.35 for j in range(18)]]
                points = [(x, y, lift(x, y) + 0.02 + 0.015 * i) for x, y in flat_points]
                put(tube(points, 0.045 if i == 0 else 0.022), mat(*sauce, rough=0.2, coat=0.5))
        for x, y in spots(170, 0.66):
            put(tube([(0, 0, 0), (0.03, 0.03, 0.01), (0.08, 0, 0)], 0.008, detail=1), mat('#F9C93F', '#EFB11F', rough=0.4), x, y, lift(x, y) + 0.05 + rnd.uniform(0, 0.02), rnd.uniform(0, 360))
        for x, y in spots(34, 0.64, 0.07):
            put(ball(2), mat('#C4122B', rough=0.1, coat=0.8), x, y, lift(x, y) + 0.07, size=0.032)
        herbs(16, 0.6, 0.09, 0.06, lift=lift)
    return build


dish('papdi-chaat', 'papdi chaat, dahi puri, sev puri, chaat, street food, veg', 'clay', chaat(lambda: [put(flat(0.15, rough=0.1, edge=5), mat(*CRUST[:2], '#EFC173', scale=8, rough=0.4, bump=0.3), x, y, 0.07 + 0.1 * (1 - math.hypot(x, y)), (rnd.uniform(-14, 14), rnd.uniform(-14, 14), 0), 0.2) for x, y in spots(15, 0.72, 0.27)]), 48)
dish('bhel-puri', 'bhel puri, bhel, jhal muri, chaat, street food, veg', 'green check', chaat(lambda: grains(0.74, 0.22, (('#FFF6DF', 0.8), ('#F1D592', 0.2)), 0.05, 760, 0.055, 0.028, bed='#EBD9AE'), '#7520A1', False, 0.25), 48)
dish('dahi-vada', 'dahi vada, dahi bhalla, chaat, street food, veg', 'sky', lambda: (plate('#FBFAF6', 1.0), curd_bowl()), 50)


def curd_bowl():
    with at(0, 0, 0.04):
        level, wide = bowl('#7520A1', 0.78, 0.32)
        gravy(level, wide, '#FFFEFA', '#FAF7EE', oil=False, rough=0.3)
        for i, (x, y) in enumerate(((-0.3, 0.22), (0.28, 0.26), (0.0, -0.24))):
            put(lump(i, 0.06), mat('#FFFDF6', '#F6EFDD', '#EFD9AE', scale=4, rough=0.3, coat=0.3), x, y, level + 0.03, 0, (0.27, 0.26, 0.17))
            for k, sauce in enumerate((TAMARIND, GREEN_CHUTNEY)):
                wiggle = [(-0.17 + 0.057 * j, 0.09 * (-1) ** j * (1 - abs(j - 3) / 6)) for j in range(7)]
                put(tube([(px, py, 0.17 * max(0.0, 1 - (px * px + py * py) / 0.075) ** 0.5 + 0.005) for px, py in wiggle], 0.016), mat(*sauce, rough=0.15, coat=0.6), x, y, level + 0.03, 80 * k + 20)
        for x, y in spots(30, wide * 0.85, 0.09):
            put(ball(2), mat('#C4122B', rough=0.1, coat=0.8), x, y, level + 0.04 + (0.15 if min(math.dist((x, y), q) for q in ((-0.3, 0.22), (0.28, 0.26), (0.0, -0.24))) < 0.14 else 0), size=0.03)
        herbs(9, wide * 0.8, level + 0.05, 0.06)


dish('aloo-tikki', 'aloo tikki, tikki chaat, cutlet, hara bhara kabab, snacks, street food, veg', 'blush', lambda: (plate('#FBFAF6', 1.0), [patty(x, y, 0.05 + z, 0.27, thick=0.12, turn=50 * i) for i, (x, y, z) in enumerate(((-0.42, 0.3, 0), (0.14, 0.44, 0), (0.5, 0.06, 0), (-0.1, 0.0, 0.08)))], sauce_pot(-0.5, -0.42, 0.05, *GREEN_CHUTNEY, r=0.2), sauce_pot(0.05, -0.62, 0.05, *TAMARIND, r=0.2), sprig(-0.1, 0.0, 0.27, 0.09)), 46)
dish('misal-pav', 'misal pav, misal, maharashtrian, breakfast, street food, veg', 'stripes', lambda: (plate('#FBFAF6', 1.1), at_curry(-0.3, 0.0, 0.6, ('#C9341A', '#A9240E', '#E3532B'), bean('#B98A3C', '#D9AC58', size=0.05), 40, '#7520A1'), [bun(x, y, 0.07, 0.3, True, 0.27, ) for x, y in ((0.5, 0.42), (0.68, -0.04))], lemon(0.46, -0.6, 0.06, 0.16, 10), onion(0.1, -0.84, 0.06, 0.12)), 48)
dish('dabeli', 'dabeli, kutchi dabeli, gujarati, street food, snacks, veg', 'mint', lambda: (board(1.1, 0.78), [vada_pav(x, y, 0.1, turn) for x, y, turn in ((-0.46, 0.12, 40), (0.46, 0.08, 60))], [put(ball(2), mat('#C4122B', rough=0.1, coat=0.8), x, y - 0.5, 0.12, size=0.03) for x, y in spots(26, 0.2, 0.05)], [put(ball(2), mat('#C9783A', rough=0.4), x + 0.4, y - 0.5, 0.12, size=0.03) for x, y in spots(14, 0.16, 0.05)]), 36, 2.5)

# Grill
GRILL_SIDES = lambda: (sauce_pot(0.82, -0.46, 0.1, *GREEN_CHUTNEY, r=0.22), onion(-0.9, -0.5, 0.1, 0.16), onion(-0.72, -0.6, 0.12, 0.13), lemon(-0.36, -0.62, 0.1, 0.16, 15), lemon(0.28, -0.62, 0.1, 0.15, -10))


def grill(kind, dark=False):
    return lambda: (board(1.18, 0.84, dark), skewer(0.02, 0.46, 0.1, kind, turn=3), skewer(-0.02, 0.1, 0.1, kind, turn=-2), skewer(0.0, -0.24, 0.1, kind, turn=2), GRILL_SIDES(), [leaf(x, y + 0.1, 0.3, 0.06) for x, y in spots(9, 0.6, 0.2)])


dish('paneer-tikka', 'paneer tikka, tikka, tandoor, starter, north indian, paneer, veg', 'slate', grill('paneer'), 48)
dish('chicken-tikka', 'chicken tikka, tikka, kebab, tandoor, starter, north indian, chicken', 'teal', grill('chicken'), 48)
dish('malai-tikka', 'malai tikka, murgh malai, reshmi kebab, kebab, tandoor, starter, chicken', 'plum', grill('malai'), 48)
dish('seekh-kebab', 'seekh kebab, kebab, kabab, mutton seekh, tandoor, starter, mughlai', 'clay', grill('seekh', True), 48)
dish('tandoori-chicken', 'tandoori chicken, tangdi kebab, tandoor, starter, north indian, chicken', 'sun', lambda: (board(1.15, 0.82, True), drumstick(-0.42, 0.3, 0.1, 0.42, 25), drumstick(0.3, 0.36, 0.1, 0.42, -20), drumstick(-0.1, -0.08, 0.1, 0.44, 6), GRILL_SIDES()), 46)
dish('fried-chicken', 'fried chicken, chicken wings, chicken lollipop, crispy chicken, chicken, american, snacks', 'red check', lambda: (board(1.1, 0.8), [drumstick(x, y, 0.1 + z, 0.36, t, ('#D98A3A', '#BF6E22', '#EBA857', '#A3571A')) for x, y, z, t in ((-0.5, 0.32, 0, 20), (0.1, 0.42, 0, -15), (-0.2, 0.02, 0.06, 35), (0.42, 0.08, 0.04, -35))], sauce_pot(0.8, -0.34, 0.1, *MAYO, r=0.2), sauce_pot(-0.72, -0.42, 0.1, '#D9341A', '#B9240E', r=0.2), fries(0.1, -0.5, 0.12, 22, 0.24)), 46)
dish('tandoori-fish', 'tandoori fish, fish fry, amritsari fish, fish tikka, seafood, starter', 'sky', lambda: (plate('#FBFAF6', 1.05), [put(flat(0.5, rough=0.12, edge=4, outline=lambda a: 1 + 0.2 * math.cos(2 * a)), mat('#E58A2E', '#C9651A', '#F5B25C', '#6E300F', scale=6, rough=0.35, coat=0.25, bump=0.5), x, y, 0.05 + z, t, (0.3, 0.21, 0.26)) for x, y, z, t in ((-0.4, 0.34, 0, 20), (0.26, 0.4, 0, -15), (-0.1, 0.02, 0.05, 10), (0.45, 0.02, 0.02, 50))], lemon(-0.56, -0.36, 0.05, 0.18, 20), lemon(-0.3, -0.6, 0.05, 0.16, -10), sauce_pot(0.38, -0.48, 0.05, *GREEN_CHUTNEY, r=0.21), herbs(9, 0.5, 0.24, 0.06)), 48)

# Eggs
dish('omelette', 'omelette, masala omelette, bread omelette, egg, breakfast', 'green check', lambda: (plate('#FBFAF6', 1.0), put(flat(0.14, lambda a: 1 - 0.45 * max(0, math.sin(a)) ** 2, rough=0.06, edge=4), mat('#FBD23F', '#F4BC25', '#E09A1C', scale=5, rough=0.35, coat=0.2, bump=0.4, grain=12), 0.0, 0.08, 0.05, 0, (0.68, 0.7, 0.8)), [put(cube(1, 0.8, 0.4, 0.2), mat(rnd.choice(('#D6301E', '#C77BAE', '#4E9E30')), rough=0.3, coat=0.3), x, y * 0.7 - 0.02, 0.175, rnd.uniform(0, 90), 0.03) for x, y in spots(46, 0.5, 0.07)], herbs(9, 0.4, 0.2, 0.055), [put(cube(0.26, 0.26, 0.05, 0.04), mat('#E3A553', '#F5D49A', rough=0.6, bump=0.3), 0.56 + 0.06 * i, -0.48 + 0.05 * i, 0.1 + 0.1 * i, 20 + 16 * i) for i in range(2)], tomato(-0.56, -0.46, 0.05, 0.15), tomato(-0.3, -0.6, 0.05, 0.14)), 50)
