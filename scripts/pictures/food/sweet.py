"""Sweets, cakes and drinks."""
import math

from mathutils import Vector, noise

from cook import leaf, lemon_slice, mesh_once
from shapes import TAU, around, at, ball, cube, flat, hull, lathe, lump, mat, prism, put, ring, rnd, spots, surface, tube
from table import bowl, drink, glass, glaze, steel, straw

PISTACHIO = ('#8DB255', '#B3CF78', '#6F9440')
CHOCOLATE = ('#4A2413', '#633219', '#35180C')


def slivers(count, r, z, tone=PISTACHIO, lift=None, x=0.0, y=0.0):
    for px, py in spots(count, r):
        put(cube(1, 0.4, 0.22, 0.1), mat(*tone, scale=20, rough=0.45), x + px, y + py, z + (lift(px, py) if lift else 0), (rnd.uniform(-20, 20), rnd.uniform(-20, 20), rnd.uniform(0, 180)), rnd.uniform(0.025, 0.04))


def rose(x, y, z, size=0.07):
    put(mesh_once('petal', lambda: surface(lambda u, v: (v * math.cos(TAU * u), 0.8 * v * math.sin(TAU * u), 0.5 * v * v), 20, 5)), mat('#D93A6A', '#F07A9C', scale=9, rough=0.5), x, y, z, (rnd.uniform(-20, 20), rnd.uniform(-20, 20), rnd.uniform(0, 360)), size)


def syrup_ball(*tones, r=0.19):
    def make(x, y, z, i=0):
        put(ball(4), mat(*tones, scale=4, rough=0.14, coat=0.9, bump=0.08, grain=24), x, y, z, rnd.uniform(0, 90), r)
        slivers(4, r * 0.3, z + r * 0.98, x=x, y=y)
    return make


def jalebi(x, y, z, r=0.3, turn=0):
    points = []
    for i in range(70):
        t = i / 69
        a = TAU * 3.3 * t
        reach = r * (0.15 + 0.85 * t) * (1 + 0.05 * math.sin(a * 3.7))
        points.append((reach * math.cos(a), reach * math.sin(a), 0.03 * math.sin(a * 2.1)))
    points += [(r * 0.3, r * 0.5, 0.07), (-r * 0.5, -r * 0.3, 0.07), (-r * 0.9, -r * 0.2, 0.02)]
    put(tube(points, 0.036), mat('#F58A1F', '#EE7410', '#FFAB3D', scale=5, rough=0.1, coat=1), x, y, z + 0.05, turn)


def ladoo(x, y, z, r=0.19, tones=('#F4A52B', '#E38916', '#FFC65A')):
    put(lump(2, 0.05, 3), mat(*tones, scale=16, rough=0.35, coat=0.3, bump=1, grain=26), x, y, z + r * 0.95, 0, r)
    for _ in range(70):
        a, b = rnd.uniform(0, TAU), math.asin(rnd.uniform(-0.1, 1))
        put(ball(1), mat(rnd.choice(tones), rough=0.25, coat=0.4), x + r * math.cos(a) * math.cos(b), y + r * math.sin(a) * math.cos(b), z + r * 0.95 + r * math.sin(b), size=r * 0.1)
    put(cube(1, 0.5, 0.3, 0.15), mat(*PISTACHIO), x, y, z + r * 1.97, 30, 0.045)


def diamond(x, y, z, turn=0, tones=('#F5EFE0', '#EADFC4'), size=0.24):
    with at(x, y, z, turn, size):
        put(prism([(-1, 0), (0, -0.55), (1, 0), (0, 0.55)], 0, 0.34, 0.04), mat(*tones, scale=5, rough=0.4))
        put(prism([(-0.78, 0), (0, -0.42), (0.78, 0), (0, 0.42)], 0.33, 0.355, 0.01), mat('#E7E9EC', '#FFFFFF', scale=9, rough=0.3, metal=0.7, bump=0.5, grain=12))


def square_sweet(*tones, size=0.19, nuts=True):
    def make(x, y, z, turn=0):
        put(cube(1, 1, 0.55, 0.08), mat(*tones, scale=12, rough=0.45, bump=0.3, grain=50), x, y, z + size * 0.55, turn, size)
        if nuts:
            slivers(6, size * 0.5, z + size * 1.12, x=x, y=y)
    return make


def scoop(x, y, z, r=0.27, *tones):
    put(mesh_once(('scoop', r), lambda: surface(lambda u, v: (r * math.sin(math.pi * 0.56 * v) * (1 + (0.1 * v ** 12) + 0.02 * noise.noise(Vector((u * 14, v * 8, 0)))) * math.cos(TAU * u), r * math.sin(math.pi * 0.56 * v) * (1 + 0.1 * v ** 12) * math.sin(TAU * u), r * math.cos(math.pi * 0.56 * v) + 0.012 * math.sin(TAU * u * 9) * v ** 6), 64, 26)), mat(*tones, scale=6, rough=0.45, bump=0.45, grain=20), x, y, z + r * 0.25)


def kulfi(x, y, z, turn=0, tones=('#FBE9C0', '#F4D696')):
    with at(x, y, z, turn):
        put(surface(lambda u, v: ((v - 0.5) * 0.8, (0.12 - 0.035 * v) * (1 + 0.05 * math.cos(8 * TAU * u)) * math.cos(TAU * u) * min(1, 14 * v, 14 * (1 - v)) ** 0.5, 0.13 + (0.12 - 0.035 * v) * (1 + 0.05 * math.cos(8 * TAU * u)) * math.sin(TAU * u) * min(1, 14 * v, 14 * (1 - v)) ** 0.5), 64, 36), mat(*tones, scale=14, rough=0.4, bump=0.2))
        put(cube(0.2, 0.035, 0.012, 0.01), mat('#D9B27C', rough=0.7), -0.54, 0, 0.13)
        slivers(16, 0.1, 0.25, x=0.0)
        slivers(10, 0.08, 0.24, x=0.22)


def cake_slice(x, y, z, turn=0, size=0.62, layers=(('#4A2413', '#633219'), ('#7A4526', '#8E5632')), icing=('#3A1B0E', '#52280F'), top='cherry'):
    wedge = [(0, -0.55), (0.36, 0.62), (-0.36, 0.62)]
    with at(x, y, z, turn, size):
        h = 0.0
        for i in range(5):
            sponge = i % 2 == 0
            thick = 0.17 if sponge else 0.06
            put(prism(wedge, h, h + thick, 0.012), mat(*(layers[0] if sponge else layers[1]), scale=14, rough=0.7 if sponge else 0.35, bump=0.5 if sponge else 0, grain=45))
            h += thick
        put(prism([(0, -0.58), (0.375, 0.66), (-0.375, 0.66)], h, h + 0.09, 0.03), mat(*icing, scale=4, rough=0.2, coat=0.5))
        put(prism([(0.375, 0.62), (-0.375, 0.62), (-0.375, 0.69), (0.375, 0.69)], 0, h + 0.08, 0.02), mat(*icing, scale=4, rough=0.2, coat=0.5))
        h += 0.09
        with at(0, 0.36, h):
            put(lathe([(0.17, 0), (0.16, 0.05), (0.1, 0.09), (0.04, 0.15), (0, 0.17)], 32), mat('#FFFAF0', rough=0.4))
            if top == 'cherry':
                put(ball(), mat('#C4122B', rough=0.08, coat=1), 0, 0, 0.19, 0, 0.09)
                put(tube([(0, 0, 0.26), (0.03, 0, 0.38), (0.1, 0, 0.47)], 0.01), mat('#5A7A2B'))
            if top == 'berry':
                strawberry(0, 0, 0.1, 0.13)


def strawberry(x, y, z, size=0.14, tilt=(0, 0)):
    with at(x, y, z, rnd.uniform(0, 90), size, tilt):
        put(lathe([(0, 0), (0.72, 0.12), (0.82, 0.4), (0.62, 0.95), (0.3, 1.35), (0, 1.5)], 32, sharp=80), mat('#DD1F2E', '#C41425', scale=4, rough=0.15, coat=0.7))
        for i in range(4):
            for px, py, _ in around(7, (0.78, 0.76, 0.6, 0.42)[i], i * 0.5):
                put(ball(1), mat('#FFD56B'), px, py, (0.3, 0.58, 0.88, 1.15)[i], size=0.045)


def berries(count, r, z, tones=('#33407F', '#4B5BA0')):
    for x, y in spots(count, r, 0.1):
        put(ball(3), mat(*tones, scale=9, rough=0.45), x, y, z + 0.045, 0, 0.055)


def doughnut(x, y, z, r=0.3, icing='#F57FA8', tilt=(0, 0)):
    with at(x, y, z, rnd.uniform(0, 90), r, tilt):
        put(mesh_once('doughnut', lambda: ring(0.62, 0.38, squash=0.9)), mat('#E3A354', '#D18A3A', scale=4, rough=0.45), z=0.34)
        put(mesh_once('icing', lambda: surface(lambda u, v: ((0.62 + 0.405 * math.cos(math.pi * (v * (1.06 + 0.07 * math.sin(8 * TAU * u)) - 0.03))) * math.cos(TAU * u), (0.62 + 0.405 * math.cos(math.pi * (v * (1.06 + 0.07 * math.sin(8 * TAU * u)) - 0.03))) * math.sin(TAU * u), 0.37 * math.sin(math.pi * (v * 1.06 - 0.03))), 90, 18)), mat(icing, rough=0.15, coat=0.7), z=0.36)
        for _ in range(46):
            a, b = rnd.uniform(0, TAU), rnd.uniform(0.5, 2.6)
            put(ball(1), mat(rnd.choice(('#FBE84E', '#FFFFFF', '#7520A1', '#FF4561', '#5EC2E8')), rough=0.3), (0.62 + 0.4 * math.cos(b)) * math.cos(a), (0.62 + 0.4 * math.cos(b)) * math.sin(a), 0.37 + 0.38 * math.sin(b), (0, 0, rnd.uniform(0, 180)), (0.06, 0.02, 0.02))


def cupcake(x, y, z, r=0.25, icing=('#FFD9E6', '#F7A9C4'), cup='#7520A1'):
    with at(x, y, z, 0, r):
        put(surface(lambda u, v: ((0.68 + 0.28 * v) * (1 + 0.035 * math.cos(26 * TAU * u)) * math.cos(TAU * u), (0.68 + 0.28 * v) * (1 + 0.035 * math.cos(26 * TAU * u)) * math.sin(TAU * u), v * 0.85), 160, 3), mat(cup, rough=0.6))

        def swirl(u, v):
            reach = (1.02 * (1 - v) ** 0.8) * (1 + 0.11 * math.cos(TAU * (7 * u + 2.4 * v)))
            return (reach * math.cos(TAU * u), reach * math.sin(TAU * u), 0.82 + 1.15 * v)
        put(mesh_once('swirl', lambda: surface(swirl, 112, 44)), mat(*icing, scale=2, rough=0.35, coat=0.15))
        put(ball(), mat('#C4122B', rough=0.08, coat=1), 0, 0, 2.0, 0, 0.17)


def croissant(x, y, z, size=0.5, turn=0):
    with at(x, y, z, turn, size):
        for i in range(-5, 6):
            a = i * 0.26
            fat = 0.5 * math.cos(i * 0.27) ** 0.9
            put(ball(3), mat('#E9AE57', '#CF7F2C', '#F4CB83', scale=5, stretch=(1, 4, 1), rough=0.3, coat=0.3, bump=0.3, grain=14), 0.95 * math.sin(a), 0.95 * math.cos(a) - 0.75, fat * 0.75, -math.degrees(a), (0.2, fat, fat * 0.9))


def pancakes(x, y, z, r=0.46, count=5):
    for i in range(count):
        put(flat(0.085 / r, rough=0.01, edge=7), mat('#D9903F', '#C4762B', '#E5A959', scale=3, rough=0.5), x + rnd.uniform(-0.02, 0.02), y + rnd.uniform(-0.02, 0.02), z + i * 0.085, i * 40, r * rnd.uniform(0.96, 1.02))
        put(lathe([(0.985, 0.02 / r), (0.99, 0.05 / r)], 60), mat('#F8DFA5', rough=0.7), x, y, z + i * 0.085, 0, r)
    top = z + count * 0.085
    put(flat(0.02, lambda a: 0.8 + 0.13 * math.sin(5 * a) + 0.08 * math.sin(3 * a + 1), rough=0, edge=4), mat('#B9591A', '#D98129', scale=3, rough=0.05, coat=1), x, y, top - 0.004, 0, (r, r, 1))
    put(cube(1, 1, 0.5, 0.15), mat('#FFE99A', '#FFDC6A', rough=0.15, coat=0.6), x, y, top + 0.05, 20, 0.1)


def waffle(x, y, z, size=0.34, turn=0):
    with at(x, y, z, turn, size):
        dough = mat('#E3A04A', '#CC7F2E', scale=4, rough=0.4, coat=0.2)
        put(cube(1, 1, 0.12, 0.08), dough, z=0.12)
        for i in range(-3, 4):
            put(cube(0.97, 0.05, 0.1, 0.04), dough, 0, i * 0.305, 0.26)
            put(cube(0.05, 0.97, 0.1, 0.04), dough, i * 0.305, 0, 0.26)


def cookie(x, y, z, r=0.24, tones=('#D99A4E', '#C8853A')):
    put(flat(0.2, rough=0.06, grain=6, seed=x, edge=4, rings=16, sides=40), mat(*tones, scale=6, rough=0.6, bump=0.4, grain=24), x, y, z, 0, r)
    for px, py in spots(9, r * 0.72, 0.07):
        put(lump(1, 0.2, detail=3), mat(*CHOCOLATE, rough=0.25, coat=0.3), x + px, y + py, z + r * 0.2, 0, 0.03)


# Drinks

def chai(x, y, z, size=1.0):
    """The small ribbed glass of every tea stall."""
    with at(x, y, z, 0, size):
        clear_glass = mat('#FFFFFF', rough=0.04, clear_glass=True)
        put(surface(lambda u, v: ((0.2 + 0.05 * v) * (1 + (0.02 if v < 0.8 else 0) * math.cos(12 * TAU * u)) * math.cos(TAU * u), (0.2 + 0.05 * v) * (1 + (0.02 if v < 0.8 else 0) * math.cos(12 * TAU * u)) * math.sin(TAU * u), v * 0.56), 120, 12), clear_glass)
        put(ring(0.247, 0.009), mat('#F4FAFC', rough=0.1, coat=0.5), z=0.56)
        drink('#C07A3E', '#B06A30', r=0.245, h=0.56, foot=0.8, fill=0.82, froth=('#D79A5E', '#E8BC88'))


def kulhad(x, y, z, *tones, froth=None, size=1.0):
    with at(x, y, z, 0, size):
        put(lathe([(0, 0), (0.2, 0), (0.22, 0.05), (0.25, 0.28), (0.31, 0.5), (0.32, 0.53), (0.29, 0.53), (0.23, 0.28), (0, 0.2)]), mat('#B4623A', '#C9784C', scale=4, rough=0.75, bump=0.1))
        put(flat(0.02, rough=0.02, grain=9, dome=0.02), mat(*tones, scale=7, rough=0.4, coat=0.2, bump=0.15, grain=30), z=0.45, size=(0.28, 0.28, 1))


def heart_outline():
    curve = []
    for i in range(200):
        t = TAU * i / 200
        px, py = 16 * math.sin(t) ** 3, 13 * math.cos(t) - 5 * math.cos(2 * t) - 2 * math.cos(3 * t) - math.cos(4 * t) + 2
        curve.append((math.atan2(py, px) % TAU, math.hypot(px, py) / 16))
    return lambda a: min(curve, key=lambda p: abs(p[0] - a % TAU))[1]


def cup(x, y, z, size=1.0, tone='#FFFFFF', art=True, saucer=True, coffee=('#8A4E22', '#A8652F')):
    with at(x, y, z, 0, size):
        if saucer:
            put(lathe([(0, 0.03), (0.3, 0.03), (0.56, 0.09), (0.57, 0.08), (0.3, 0.0), (0, 0)]), glaze(tone))
        with at(0, 0, 0.03):
            put(lathe([(0.16, 0), (0.19, 0.02), (0.29, 0.14), (0.34, 0.3), (0.35, 0.4), (0.33, 0.41), (0.32, 0.32), (0, 0.3)]), glaze(tone))
            put(tube([(0.31, 0, 0.32), (0.5, 0, 0.34), (0.5, 0, 0.16), (0.27, 0, 0.13)], 0.03), glaze(tone))
            put(flat(0.01, rough=0), mat(*coffee, scale=3, rough=0.3, coat=0.2), z=0.355, size=(0.325, 0.325, 1))
            if art:
                milk = mat('#FFF3DF', rough=0.4)
                heart = heart_outline()
                for i, part in enumerate((0.26, 0.19, 0.12)):
                    put(flat(0.006, heart, rough=0, edge=12), milk if i % 2 == 0 else mat(*coffee, rough=0.3), 0, 0.01, 0.366 + i * 0.004, 0, (part * 1.15, part * 1.15, 1))


def filter_coffee(x, y, z):
    with at(x, y, z):
        put(lathe([(0.3, 0), (0.32, 0.03), (0.33, 0.17), (0.38, 0.19), (0.31, 0.17), (0.3, 0.04), (0, 0.03)]), steel())
        put(lathe([(0, 0.03), (0.18, 0.03), (0.2, 0.5), (0.245, 0.53), (0.235, 0.54), (0.19, 0.5), (0, 0.45)]), steel())
        put(flat(0.03, rough=0.02, grain=20, dome=0.03), mat('#C98E57', '#E0B07C', '#F0CFA2', scale=14, rough=0.5, bump=0.4, grain=40), z=0.485, size=(0.2, 0.2, 1))


def ice(x, y, z, size=0.075):
    put(cube(1, 1, 1, 0.25), mat('#DCEBF0', '#F7FCFF', scale=9, rough=0.05, coat=1), x, y, z, (rnd.uniform(0, 40), rnd.uniform(0, 40), rnd.uniform(0, 90)), size)


def tall(x, y, z, *tones, froth=None, tube_tone='#FF4561', slice_tone=None, mint=False, h=0.95, r=0.27, iced=False):
    with at(x, y, z):
        top = drink(*tones, r=r, h=h, froth=froth)
        glass(r, h)
        if iced:
            for px, py, _ in around(3, 0.11):
                ice(px, py, top + 0.02)
        if tube_tone:
            straw(tube_tone, h * 0.55)
        if slice_tone:
            lemon_slice(r * 0.95, -0.05, h - 0.06, 0.15, (70, 0), lime=slice_tone == 'lime')
        if mint:
            for i in range(5):
                leaf(-0.05 + 0.05 * math.cos(i * 2), 0.04 * math.sin(i * 2), top + 0.05 + 0.015 * i, 0.085, kind='basil')
        return top
