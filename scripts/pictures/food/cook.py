"""Savoury food: each function sets one thing on the table, around the origin, at height z."""
import math

from mathutils import Vector, noise

from shapes import TAU, around, at, ball, cube, flat, hull, lathe, lump, mat, mesh, prism, put, ring, rnd, spots, surface, tube

HERB = ('#2F7A22', '#4E9E30', '#6DB544')
CRUST = ('#E9B45C', '#D78B34', '#A9561D')
CHAR = ('#F6DFAE', '#EBC27E', '#B9702F', '#5D2E14')


# Garnish

def leaf(x, y, z, size=0.1, turn=None, kind='coriander'):
    turn = rnd.uniform(0, 360) if turn is None else turn

    def point(u, v):
        a = TAU * u
        if kind == 'coriander':
            reach = 0.55 + 0.45 * abs(math.cos(1.5 * a)) ** 0.7 + 0.07 * math.cos(12 * a)
            px, py = reach * v * math.cos(a), reach * v * math.sin(a)
        else:
            px, py = v * math.cos(a) * 1.25, v * math.sin(a) * 0.5 * (1 - 0.35 * math.cos(a))
        return (px, py, 0.25 * px * px - 0.12 * abs(py) + 0.12 * v)
    key = mesh_once(('leaf', kind), lambda: surface(point, 36, 5))
    put(key, mat(*HERB, scale=9, rough=0.4, coat=0.15), x, y, z, (rnd.uniform(-14, 14), rnd.uniform(-14, 14), turn), size)


def mesh_once(key, make):
    from shapes import meshes
    if key not in meshes:
        meshes[key] = make()
    return meshes[key]


def herbs(count, r, z, size=0.09, kind='coriander', lift=None):
    for x, y in spots(count, r, size * 1.1):
        leaf(x, y, z + (lift(x, y) if lift else 0), size * rnd.uniform(0.75, 1.15), kind=kind)


def sprig(x, y, z, size=0.13):
    for i, turn in enumerate((0, 125, 245)):
        a = math.radians(turn)
        leaf(x + size * 0.62 * math.cos(a), y + size * 0.62 * math.sin(a), z + 0.012 * i, size, turn)


def lemon(x, y, z, size=0.17, turn=0, lime=False):
    """Half a thick slice, lying flat."""
    skin, flesh, pith = ('#5F9E2F', '#CFE388', '#EEF3CF') if lime else ('#F5C21E', '#FCDD62', '#FFF6D2')
    half = [(math.cos(math.pi * i / 14), math.sin(math.pi * i / 14)) for i in range(15)]
    with at(x, y, z, turn, size, (8, 0)):
        put(mesh_once('half', lambda: prism(half, 0, 0.42, 0.07)), mat(skin, rough=0.35, coat=0.2, bump=0.2, grain=40))
        put(mesh_once('pith', lambda: prism([(px * 0.93, 0.02 + py * 0.93) for px, py in half], 0.1, 0.44, 0.02)), mat(pith, rough=0.5))
        for i in range(4):
            a = math.pi * (i + 0.5) / 4
            put(ball(2), mat(flesh, rough=0.12, coat=0.7), 0.5 * math.cos(a), 0.06 + 0.5 * math.sin(a), 0.42, math.degrees(a), (0.35, 0.2, 0.07))


def lemon_slice(x, y, z, r=0.16, tilt=(0, 0), lime=False):
    skin, flesh = ('#5F9E2F', '#D3E78E') if lime else ('#F2C21E', '#FBDF6B')
    with at(x, y, z, rnd.uniform(0, 90), r, tilt):
        put(flat(0.16, edge=20, rough=0), mat(skin, rough=0.4))
        put(flat(0.18, edge=20, rough=0), mat('#FFF8DC', rough=0.5), size=(0.9, 0.9, 1))
        for px, py, turn in around(8, 0.46):
            put(ball(2), mat(flesh, rough=0.15, coat=0.6), px, py, 0.16, turn, (0.36, 0.15, 0.06))


def onion(x, y, z, r=0.16, tilt=None):
    for part in (1.0, 0.72):
        put(mesh_once(('onion', part), lambda: ring(part, 0.07, squash=1.2)), mat('#E9C3DC', '#C77BAE', scale=8, rough=0.25, coat=0.3), x, y, z + 0.07 * r, tilt or (rnd.uniform(-9, 9), rnd.uniform(-9, 9), 0), r)


def chilli(x, y, z, size=0.28, turn=0, red=False):
    tone = ('#D92B1C', '#B51A14') if red else ('#4E9A2C', '#357A1F')
    with at(x, y, z, turn, size):
        put(tube([(-1, 0, 0.1), (-0.5, 0.12, 0.12), (0.2, 0.1, 0.12), (1, -0.25, 0.12)], 0.15, taper=lambda t: 0.95 - 0.8 * t ** 2.5), mat(*tone, rough=0.15, coat=0.6))
        put(tube([(-1.4, 0.12, 0.16), (-1.2, 0, 0.12), (-0.95, 0, 0.1)], 0.05), mat('#6FA043'))


def tomato(x, y, z, r=0.17, tilt=(0, 0)):
    with at(x, y, z, rnd.uniform(0, 90), r, tilt):
        put(flat(0.22, edge=14, rough=0), mat('#D8321F', rough=0.2, coat=0.5))
        for px, py, turn in around(5, 0.52):
            put(ball(2), mat('#F59A4E', '#F7C667', scale=20, rough=0.2, coat=0.5), px, py, 0.18, turn, (0.26, 0.2, 0.08))


def cucumber(x, y, z, r=0.17, tilt=(0, 0)):
    with at(x, y, z, 0, r, tilt):
        put(flat(0.2, edge=16, rough=0), mat('#3F7F2B', rough=0.3))
        put(flat(0.215, edge=14, rough=0), mat('#DDEBB4', '#C7DE94', scale=14, rough=0.25, coat=0.4), size=(0.9, 0.9, 1))


def sauce_pot(x, y, z, *tones, r=0.24, pot='#FBFAF6'):
    from table import bowl, katori
    with at(x, y, z):
        level, wide = katori(r) if pot == 'steel' else bowl(pot, r, r * 0.72)
        put(flat(0.012, rough=0.03, grain=5, seed=x + y), mat(*tones, scale=7, rough=0.25, coat=0.35, bump=0.15, grain=30), z=level, size=(wide, wide, 1))
        leaf(0.02, 0, level + 0.03, r * 0.3)


GREEN_CHUTNEY = ('#5E9A2E', '#82B845', '#3F7A22')
COCONUT = ('#F7F3E4', '#ECE6CF')
TOMATO_CHUTNEY = ('#D6502A', '#B93A1D', '#EE7B45')
SAMBAR = ('#D2802B', '#B86120', '#E59B3F')
TAMARIND = ('#6B2E16', '#4F1F10')
MAYO = ('#FFF6DA', '#FBEBC0')


# Gravies and rice

def gravy(level, wide, *tones, dome=0.03, oil=True, rough=0.16):
    put(flat(0.02, rough=0.045, grain=3.4, seed=wide, dome=dome, edge=14), mat(*tones, scale=4.2, rough=rough, coat=0.45, bump=0.22, grain=16), z=level - 0.02, size=(wide, wide, 1))
    if oil:
        for x, y in spots(16, wide * 0.85, 0.04):
            put(ball(2), mat('#F39A28', rough=0.05, coat=1), x, y, level + 0.03, size=(rnd.uniform(0.012, 0.035),) * 2 + (0.008,))


def cream(level, r=0.34, turns=1.6, tone='#FFF8EA'):
    points = []
    for i in range(26):
        t = i / 25
        a = TAU * turns * t
        points.append((r * (0.2 + 0.8 * t) * math.cos(a), r * (0.2 + 0.8 * t) * math.sin(a), 0))
    put(tube(points, 0.032, taper=lambda t: 0.4 + 1.0 * math.sin(math.pi * min(1, t * 1.05)) ** 0.7), mat(tone, rough=0.25, coat=0.3), z=level + 0.05, size=(1, 1, 0.45))


def pieces(count, r, z, make, gap=0.2, inner=0.0):
    for i, (x, y) in enumerate(spots(count, r, gap, inner)):
        make(x, y, z, i)


def paneer(x, y, z, i=0, tone=('#FFF4D8', '#F6DFAE'), size=0.115):
    put(cube(1, 1, 0.8, 0.2), mat(*tone, scale=7, rough=0.4, bump=0.08, grain=40), x, y, z, (rnd.uniform(-22, 22), rnd.uniform(-22, 22), rnd.uniform(0, 90)), size)


def chunk(*tones, size=0.15, squash=0.7, rough=0.25):
    def make(x, y, z, i=0):
        put(lump(i % 5, 0.35, 1.1), mat(*tones, scale=5, rough=rough, coat=0.4, bump=0.35, grain=20), x, y, z, (rnd.uniform(-20, 20), rnd.uniform(-20, 20), rnd.uniform(0, 360)), (size * rnd.uniform(0.85, 1.2), size * rnd.uniform(0.75, 1), size * squash))
    return make


def bean(*tones, size=0.07, long=1.0):
    def make(x, y, z, i=0):
        put(ball(2), mat(*tones, scale=9, rough=0.22, coat=0.4), x, y, z, (rnd.uniform(-20, 20), rnd.uniform(-20, 20), rnd.uniform(0, 360)), (size * long, size, size * 0.85))
    return make


def curry(level, wide, tones, make=None, count=9, gap=0.22, swirl=False, leaves=7, chillies=0, ginger=False, butter=False):
    gravy(level, wide, *tones)
    if make:
        pieces(count, wide * 0.72, level + 0.025, make, gap)
    if swirl:
        cream(level + 0.02, wide * 0.5)
    if leaves:
        herbs(leaves, wide * 0.6, level + 0.09, 0.075)
        sprig(0.05, 0.02, level + 0.12, 0.1)
    for i in range(chillies):
        chilli(0.2 - 0.3 * i, -0.15 + 0.2 * i, level + 0.06, 0.2, 30 + 50 * i, red=i % 2 == 1)
    if ginger:
        for x, y in spots(12, 0.2):
            put(cube(1, 0.12, 0.12, 0.05), mat('#F1D58C', rough=0.4), x, y, level + 0.1, rnd.uniform(0, 180), 0.07)
    if butter:
        put(cube(1, 1, 0.7, 0.25), mat('#FFE480', '#FFD95A', rough=0.15, coat=0.6), -0.1, 0.05, level + 0.09, 25, 0.1)


def grains(r, height, tones, z=0.0, count=900, long=0.062, thin=0.017, power=0.75, bed=None):
    """A heap of rice. `tones` are (colour, share) pairs."""
    def lift(x, y):
        return z + height * max(0.0, 1 - (x * x + y * y) / (r * r)) ** power
    put(surface(lambda u, v: (r * v * math.cos(TAU * u), r * v * math.sin(TAU * u), lift(r * v * math.cos(TAU * u), r * v * math.sin(TAU * u)) - 0.012), 48, 16), mat(bed or tones[0][0], rough=0.6))
    for x, y in [(math.sqrt(rnd.random()) * r * math.cos(a), math.sqrt(rnd.random()) * r * math.sin(a)) for a in [rnd.uniform(0, TAU) for _ in range(count)]]:
        pick, tone = rnd.random(), tones[-1][0]
        for name, share in tones:
            pick -= share
            if pick < 0:
                tone = name
                break
        put(ball(2), mat(tone, rough=0.38), x, y, lift(x, y) + rnd.uniform(0, 0.016), (rnd.uniform(-25, 25), rnd.uniform(-35, 35), rnd.uniform(0, 360)), (long, thin, thin))
    return lift


BIRYANI = (('#FFF6E0', 0.45), ('#F9D577', 0.28), ('#EE9A34', 0.18), ('#FBE9BF', 0.09))
SAFFRON = (('#FFF6E0', 0.7), ('#F9C24F', 0.2), ('#F7E3AE', 0.1))


def fried_onion(count, r, lift):
    for x, y in spots(count, r):
        a = rnd.uniform(0, TAU)
        points = [(0.08 * math.cos(a + t * 1.2), 0.08 * math.sin(a + t * 1.2), 0.01 * t) for t in range(4)]
        put(tube(points, 0.009, detail=1), mat('#8C4516', '#B8641F', scale=20, rough=0.3, coat=0.3), x, y, lift(x, y) + 0.03)


def drumstick(x, y, z, size=0.3, turn=0, tones=('#D2481E', '#B43314', '#E9772F', '#4A1B0E')):
    with at(x, y, z, turn, size):
        profile = [(0.0, -0.95), (0.3, -0.9), (0.52, -0.62), (0.58, -0.25), (0.48, 0.15), (0.3, 0.5), (0.18, 0.75), (0.14, 0.95), (0, 1.0)]
        put(lathe(profile, 28, sharp=80), mat(*tones, scale=2.6 / size * 0.5, rough=0.3, coat=0.35, bump=0.4, grain=16), 0, 0, 0.42, (0, 90, 0))
        put(lathe([(0, 0), (0.09, 0), (0.08, 0.35), (0.14, 0.42), (0.12, 0.52), (0, 0.53)], 16, sharp=80), mat('#FBF1DA', rough=0.4), 0.92, 0, 0.42, (0, 90, 0))


def egg_half(x, y, z, i=0, size=0.15):
    put(ball(), mat('#FFFDF5', rough=0.25, coat=0.2), x, y, z, rnd.uniform(0, 90), (size * 1.25, size, size * 0.45))
    put(ball(), mat('#F9A825', '#F7B733', scale=8, rough=0.35), x, y, z + size * 0.2, size=(size * 0.58, size * 0.58, size * 0.32))


# Breads

def bread(x=0, y=0, z=0, r=0.6, kind='naan', turn=0, butter=True, garlic=False, seed=0):
    tones, thick, outline = CHAR, 0.075, None
    if kind == 'naan':
        outline = lambda a: (0.86 + 0.26 * math.cos(a) + 0.1 * math.cos(2 * a)) * (1 + 0.02 * math.sin(5 * a))
    if kind in ('roti', 'paratha'):
        tones, thick = ('#EFD6A0', '#E2BC78', '#B87B3C', '#6B3A19'), 0.035
    if kind == 'paratha':
        tones, thick = ('#EBC37A', '#DDA252', '#B06A28', '#6E3616'), 0.06
    if kind == 'puri':
        tones, thick = ('#F0B64F', '#E29A35', '#CC7A22'), 0.05
    with at(x, y, z, turn, r):
        blister = 0.1 if kind == 'naan' else 0.05
        put(flat(thick / r, outline, blister, 3.6, seed=seed, dome=0.5 if kind == 'puri' else 0.02, edge=10), mat(*tones, scale=5.2, stops=(0.38, 0.52, 0.64, 0.74)[:len(tones)], rough=0.42, coat=0.2 if butter else 0, bump=0.25, grain=9))
    if butter and kind != 'puri':
        for px, py in spots(5, r * 0.5, 0.1):
            put(ball(2), mat('#FFE27A', rough=0.08, coat=1), x + px, y + py, z + thick + 0.01, size=(rnd.uniform(0.03, 0.07), rnd.uniform(0.03, 0.06), 0.012))
    if garlic:
        for px, py in spots(34, r * 0.68):
            put(cube(1, 0.7, 0.5, 0.2), mat('#FFF3CC'), x + px, y + py, z + thick + 0.02, rnd.uniform(0, 180), 0.016)
    if butter and kind == 'naan':
        herbs(14, r * 0.62, z + thick + 0.03, 0.035, lift=lambda px, py: 0) if not (x or y) else [leaf(x + px, y + py, z + thick + 0.03, 0.035) for px, py in spots(12, r * 0.6)]


def bun(x, y, z, r=0.4, square=False, height=0.3, seeds=True, tones=('#F2B866', '#DD8C36', '#C5702A')):
    """The upper half, crust up."""
    with at(x, y, z, size=1):
        if square:
            put(hull([(sx * r * 0.62, sy * r * 0.62, h, r * 0.34) for sx in (-1, 1) for sy in (-1, 1) for h in (r * 0.3, height * 0.62)], 3), mat(*tones, scale=2, rough=0.3, coat=0.25))
        else:
            put(lathe([(0, -0.01), (r * 0.96, 0), (r * 1.02, 0.04), (r * 1.0, height * 0.4), (r * 0.86, height * 0.72), (r * 0.6, height * 0.92), (r * 0.3, height * 0.99), (0, height)], sharp=80), mat(*tones, scale=1.6, rough=0.28, coat=0.3))
            put(lathe([(r * 0.97, -0.004), (r * 1.025, 0.02), (r * 1.02, 0.055)], sharp=80), mat('#FBE3B0', rough=0.6), size=1.004)
        if seeds and not square:
            for px, py in spots(34, r * 0.72, 0.05):
                d = math.hypot(px, py) / r
                put(ball(2), mat('#FFF4D6', rough=0.4), px, py, height * (1 - d ** 3.2) * 0.995 + 0.004, rnd.uniform(0, 180), (0.024, 0.013, 0.009))


def lettuce(z, r=0.45):
    def point(u, v):
        a = TAU * u
        wave = v ** 3 * (0.045 * math.sin(a * 11) + 0.03 * math.sin(a * 7 + 1))
        return (r * v * math.cos(a) * (1 + 0.06 * math.sin(a * 5)), r * v * math.sin(a), wave + 0.01 - 0.03 * v)
    put(surface(point, 150, 12), mat('#7DBB3A', '#A5D45C', '#5E9E2B', scale=5, rough=0.35, coat=0.2), z=z)


def burger(x=0, y=0, z=0, r=0.46, filling=('#7A3E1C', '#5C2B12', '#94552A'), cheese=True, double=False, crisp=False):
    with at(x, y, z):
        put(lathe([(0, 0), (r * 0.9, 0), (r * 0.98, 0.05), (r * 0.97, 0.13), (0, 0.14)], sharp=80), mat('#EBB062', '#DD9645', rough=0.4))
        h = 0.14
        for _ in range(2 if double else 1):
            lettuce(h + 0.02, r * 1.14)
            put(flat(0.13, rough=0.05 if crisp else 0.025, grain=8, edge=6), mat(*filling, scale=8, rough=0.4, coat=0.2, bump=0.7, grain=26), z=h + 0.02, size=(r * 1.04, r * 1.04, 1))
            h += 0.155
            if cheese:
                put(surface(lambda u, v: ((u - 0.5) * 1.55 * r * 1.2, (v - 0.5) * 1.55 * r * 1.2, -0.35 * max(0, math.hypot((u - 0.5) * 1.86, (v - 0.5) * 1.86) - 0.98) ** 1.1 + 0.012), 24, 24, closed=False), mat('#FFB92B', rough=0.25, coat=0.3), z=h, turn=28)
                h += 0.02
        for px, py, _ in around(3, r * 0.5, 0.5):
            tomato(px, py, h, r * 0.44)
        h += 0.075
        for px, py, _ in around(3, r * 0.52, 1.5):
            onion(px, py, h - 0.02, r * 0.4, (0, 0, 0))
        bun(0, 0, h + 0.02, r, height=r * 0.72)


def fries(x, y, z, count=34, spread=0.3, turn=0):
    tones = mat('#F9CF62', '#F1B23D', scale=6, rough=0.4, bump=0.1)
    for px, py in spots(count, spread):
        put(cube(0.2, 0.028, 0.028, 0.01), tones, x + px, y + py, z + 0.04 + rnd.uniform(0, 0.16) * (1 - math.hypot(px, py) / spread), (rnd.uniform(-8, 8), rnd.uniform(-14, 14), turn + rnd.uniform(-40, 40)), rnd.uniform(0.85, 1.15))


# South Indian

def dosa(x=0, y=0, z=0, length=1.05, r=0.2, turn=0, filled=False):
    tones = mat('#F0B95C', '#DE9336', '#B9651F', '#F5CC7C', scale=5, stretch=(0.8, 5, 5), rough=0.32, coat=0.25, bump=0.15, grain=20)

    def point(u, v):
        a = -0.6 + u * TAU * 1.35
        reach = r * (1.0 - 0.28 * u) * (1 + 0.05 * math.sin(v * 9))
        return ((v - 0.5) * 2 * length * (1 - 0.04 * u), reach * math.cos(a), reach * math.sin(a) + r)
    with at(x, y, z, turn):
        put(surface(point, 70, 40, closed=False), tones)
        if filled:
            for side in (-1, 1):
                for i in range(12):
                    put(lump(i % 4), mat('#F3CB55', '#E8B63A', rough=0.5, bump=0.3), side * (length - 0.02 + rnd.uniform(-0.05, 0.1)), rnd.uniform(-0.1, 0.1), r + rnd.uniform(-0.12, 0.08), size=0.06)


def idli(x, y, z, r=0.25):
    put(lathe([(0, 0), (r * 0.7, 0.0), (r * 0.97, r * 0.24), (r, r * 0.32), (r * 0.93, r * 0.44), (r * 0.6, r * 0.66), (r * 0.3, r * 0.74), (0, r * 0.76)], 48, sharp=80), mat('#FFFDF6', '#F7F3E6', scale=6, rough=0.65, bump=0.12, grain=60), x, y, z)


def vada(x, y, z, r=0.2, tones=('#D98C35', '#B5621F', '#E8A850')):
    put(mesh_once(('vada', r), lambda: surface(lambda u, v: ((r * 0.62 + r * 0.42 * math.cos(TAU * v)) * math.cos(TAU * u), (r * 0.62 + r * 0.42 * math.cos(TAU * v)) * math.sin(TAU * u), r * 0.36 * math.sin(TAU * v) + 0.02 * noise.noise(Vector((u * 20, v * 6, 1)))), 48, 18)), mat(*tones, scale=6, rough=0.35, coat=0.2, bump=0.5, grain=24), x, y, z + r * 0.36, (rnd.uniform(-6, 6), rnd.uniform(-6, 6), rnd.uniform(0, 90)))


# Fried things

def samosa(x, y, z, size=0.36, turn=0):
    with at(x, y, z, turn, size):
        put(hull([(-0.85, -0.42, 0.16, 0.14), (0.85, -0.42, 0.16, 0.14), (0, -0.05, 1.16, 0.09), (0, 0.52, 0.24, 0.2), (0, -0.5, 0.38, 0.2)], 3), mat(*CRUST[:2], '#EFC173', scale=3, rough=0.35, coat=0.2, bump=0.45, grain=12))
        put(tube([(-0.95, -0.5, 0.1), (-0.4, -0.66, 0.14), (0.4, -0.66, 0.14), (0.95, -0.5, 0.1)], 0.07), mat('#E0A04A', rough=0.4))


def fritter(*tones, size=0.17):
    return chunk(*(tones or CRUST), size=size, squash=0.85, rough=0.4)


def patty(x, y, z, r=0.22, tones=CRUST, thick=0.1, turn=0):
    put(flat(thick / r, rough=0.1, grain=5, seed=x, edge=4, rings=18, sides=44), mat(*tones, scale=8, rough=0.4, coat=0.15, bump=0.5, grain=26), x, y, z, turn, r)


def rolls(x, y, z, length=0.36, r=0.085, turn=0, tones=CRUST):
    with at(x, y, z, turn):
        put(hull([(-length + r, 0, r, r), (length - r, 0, r, r)], 3), mat(*tones[:2], scale=5, rough=0.35, coat=0.25, bump=0.35, grain=18))
        put(tube([(-length * 0.7, r * 0.8, r * 1.5), (0, r * 0.2, r * 2.02), (length * 0.75, -r * 0.7, r * 1.6)], 0.008), mat('#B9701F'))


def momo(x, y, z, r=0.2, turn=0, fried=False, tones=None):
    def point(u, v):
        a = TAU * (u + 0.09 * v * v)
        reach = r * math.sin(math.pi * (0.42 + 0.58 * v)) ** 0.72 * (1 + 0.1 * v * math.cos(12 * TAU * u)) if v < 1 else 0.0
        return (reach * math.cos(a), reach * math.sin(a), r * 0.92 * v ** 0.8 + (r * 0.07 if v > 0.9 else 0))
    tones = tones or (('#E5A148', '#CB7B2B', '#F0BE6E') if fried else ('#FFF9EA', '#F6EBD0'))
    put(mesh_once(('momo', r), lambda: surface(point, 96, 22)), mat(*tones, scale=6, rough=0.3, coat=0.3), x, y, z, turn)


# Grill

def skewer(x, y, z, kind='paneer', length=0.82, turn=0):
    with at(x, y, z, turn):
        put(tube([(-length - 0.28, 0, 0.11), (0, 0, 0.11), (length + 0.12, 0, 0.11)], 0.016), mat('#C99B62', rough=0.6))
        if kind == 'seekh':
            put(surface(lambda u, v: ((v - 0.5) * 2 * length * 0.95, (0.105 + 0.008 * math.sin(v * 46)) * math.cos(TAU * u) * min(1, 9 * v + 0.1, 9 * (1 - v) + 0.1) ** 0.5, 0.11 + (0.105 + 0.008 * math.sin(v * 46)) * math.sin(TAU * u) * min(1, 9 * v + 0.1, 9 * (1 - v) + 0.1) ** 0.5), 30, 90), mat('#8E4520', '#6B2D13', '#A8592B', scale=7, rough=0.35, coat=0.3, bump=0.7, grain=18))
            return
        grilled = ('#F6B04A', '#E7802B', '#FFD08A', '#5A2410') if kind == 'paneer' else ('#D9541F', '#B93A14', '#EE8236', '#45180C')
        if kind == 'malai':
            grilled = ('#FFEFC9', '#F6D79A', '#E6B566', '#6E4016')
        steps = 9
        for i in range(steps):
            px = -length + 2 * length * (i + 0.5) / steps
            if i % 2 == 0:
                if kind == 'paneer':
                    put(cube(1, 1.5, 1.35, 0.2), mat(*grilled, scale=6, stops=(0.35, 0.5, 0.6, 0.72), rough=0.35, coat=0.25, bump=0.25), px, 0, 0.12, (rnd.uniform(-12, 12), 0, 0), 0.095)
                else:
                    put(lump(i, 0.3), mat(*grilled, scale=6, stops=(0.35, 0.5, 0.6, 0.72), rough=0.3, coat=0.35, bump=0.45), px, 0, 0.12, (rnd.uniform(0, 90), 0, 0), (0.12, 0.155, 0.135))
            else:
                tone = (('#3F8B2B', '#5AA63A'), ('#D6301E', '#EE5232'), ('#E8B7D2', '#B86A9C'))[(i // 2) % 3]
                put(cube(0.26, 1.35, 1.25, 0.12), mat(*tone, scale=6, rough=0.2, coat=0.4), px, 0, 0.12, (rnd.uniform(-25, 25), 6, 0), 0.098)


# Noodles and pasta

def noodles(r, z, *tones, count=150, thin=0.02, height=0.22):
    for _ in range(count):
        cx, cy = rnd.gauss(0, r * 0.24), rnd.gauss(0, r * 0.24)
        reach = min(r * rnd.uniform(0.25, 0.72), r * 0.97 - math.hypot(cx, cy))
        if reach < r * 0.12:
            continue
        start, sweep = rnd.uniform(0, TAU), rnd.uniform(2.2, 5)
        points = []
        for i in range(12):
            a = start + sweep * i / 11
            px, py = cx + reach * math.cos(a), cy + reach * math.sin(a)
            points.append((px, py, z + height * (1 - (px * px + py * py) / (r * r)) + rnd.uniform(-0.02, 0.03)))
        put(tube(points, thin, detail=2), mat(*tones, scale=3, rough=0.25, coat=0.4))
    put(flat(0.02, dome=height * 0.8, rough=0), mat(tones[-1], rough=0.5), z=z - 0.03, size=(r * 0.95, r * 0.95, 1))


def strips(count, r, z, height, *choices, size=0.1):
    for x, y in spots(count, r * 0.8):
        lift = z + height * (1 - (x * x + y * y) / (r * r)) + 0.03
        put(cube(1, 0.2, 0.13, 0.08), mat(rnd.choice(choices), rough=0.25, coat=0.4), x, y, lift, (rnd.uniform(-20, 20), rnd.uniform(-25, 25), rnd.uniform(0, 180)), size)


def penne(r, z, height, *tones):
    for x, y in spots(95, r * 0.88, 0.05):
        lift = z + height * (1 - (x * x + y * y) / (r * r)) + rnd.uniform(0, 0.05)
        put(mesh_once('penne', lambda: surface(lambda u, v: ((v - 0.5) * 0.25 + 0.03 * math.cos(TAU * u), 0.042 * math.cos(TAU * u), 0.042 * math.sin(TAU * u)), 18, 3)), mat(*tones, scale=4, rough=0.25, coat=0.4), x, y, lift, (0, rnd.uniform(-20, 20), rnd.uniform(0, 360)))


# Pizza, sushi, salad

def pizza(x=0, y=0, z=0, r=0.95, kind='margherita'):
    with at(x, y, z, 0, r):
        put(surface(lambda u, v: ((0.93 + 0.09 * math.cos(TAU * v)) * (1 + 0.012 * math.sin(9 * TAU * u)) * math.cos(TAU * u), (0.93 + 0.09 * math.cos(TAU * v)) * math.sin(TAU * u), 0.075 + (0.075 + 0.02 * noise.noise(Vector((math.cos(TAU * u) * 4, math.sin(TAU * u) * 4, 0)))) * math.sin(TAU * v)), 120, 16), mat('#EDB866', '#D98F3C', '#A75A20', '#F3CB86', scale=5, rough=0.5, bump=0.25))
        put(flat(0.07, rough=0.0, edge=30), mat('#C93A1A', '#A82B12', scale=6, rough=0.3, coat=0.3), size=(0.9, 0.9, 1))
        melt = lambda a: 0.86 + 0.035 * math.sin(7 * a) + 0.025 * math.sin(13 * a + 1)
        put(flat(0.035, melt, rough=0.05, grain=6, edge=10, sides=120), mat('#FFE7A0', '#FBCF62', '#F0A63B', '#FFF0C4', scale=6, rough=0.25, coat=0.45, bump=0.2, grain=10), z=0.068)
        top = 0.12
        if kind == 'margherita':
            for px, py in spots(9, 0.66, 0.3):
                put(flat(0.03, rough=0.03, edge=3), mat('#FFFBEF', rough=0.3, coat=0.4), px, py, top - 0.01, size=(0.13, 0.12, 1))
            for px, py in spots(8, 0.66, 0.28):
                tomato(px, py, top - 0.015, 0.1)
            for px, py in spots(8, 0.6, 0.24):
                leaf(px, py, top + 0.03, 0.11, kind='basil')
        if kind == 'pepperoni':
            for px, py in spots(19, 0.74, 0.26):
                put(flat(0.22, rough=0.05, edge=6), mat('#C43420', '#A32413', '#DC5F3C', scale=22, rough=0.25, coat=0.4), px, py, top - 0.01, (rnd.uniform(-5, 5), 0, 0), 0.125)
        if kind in ('veggie', 'paneer'):
            for px, py in spots(10, 0.72, 0.22):
                put(mesh_once('pepper ring', lambda: surface(lambda u, v: ((1 + 0.12 * math.cos(3 * TAU * u) + 0.1 * math.cos(TAU * v)) * math.cos(TAU * u), (1 + 0.12 * math.cos(3 * TAU * u) + 0.1 * math.cos(TAU * v)) * math.sin(TAU * u), 0.16 * math.sin(TAU * v)), 50, 10)), mat('#4E9E30', rough=0.2, coat=0.4), px, py, top, 0, 0.11)
            for px, py in spots(14, 0.76, 0.17):
                put(mesh_once('olive', lambda: ring(1, 0.42)), mat('#2B2430', rough=0.15, coat=0.5), px, py, top, 0, 0.042)
            for px, py in spots(12, 0.76, 0.2):
                put(cube(1, 0.7, 0.3, 0.1), mat('#D6301E', rough=0.25, coat=0.4), px, py, top, rnd.uniform(0, 180), 0.07)
            for px, py in spots(14, 0.74, 0.18):
                put(ball(2), mat('#FFD23F', rough=0.2, coat=0.4), px, py, top, size=0.03)
        if kind == 'paneer':
            for px, py in spots(13, 0.72, 0.2):
                paneer(px, py, top + 0.03, tone=('#F7C56A', '#E98E35', '#FFE2A8'), size=0.07)
        if kind == 'chicken':
            for px, py in spots(16, 0.74, 0.2):
                chunk('#E58A3A', '#C9601F', '#F4B067', size=0.085)(px, py, top + 0.02, int(px * 10))
            for px, py in spots(9, 0.72, 0.2):
                onion(px, py, top - 0.005, 0.1)
            for px, py in spots(12, 0.74, 0.16):
                leaf(px, py, top + 0.05, 0.05)


def maki(x, y, z, core=('#F4733A', '#F79A68'), r=0.17, inside_out=False):
    with at(x, y, z, rnd.uniform(0, 90), r):
        outer = mat('#FFFDF4', '#F4F0E2', scale=40, rough=0.5, bump=0.6, grain=60) if inside_out else mat('#1E2A22', rough=0.35, bump=0.2, grain=50)
        put(lathe([(0, 0), (0.98, 0), (1, 0.05), (1, 1.15), (0.96, 1.2), (0, 1.18)], 40), outer)
        put(flat(0.05, rough=0.05, grain=14, edge=10), mat('#FFFDF4', '#F1EDDD', scale=30, rough=0.5, bump=0.7, grain=50), z=1.17, size=(0.93, 0.93, 1))
        put(flat(0.04, rough=0), mat(*core, scale=20, rough=0.2, coat=0.5), 0.05, 0.08, 1.21, size=(0.4, 0.34, 1))
        put(flat(0.04, rough=0), mat('#8CC152', rough=0.2, coat=0.4), -0.22, -0.25, 1.21, size=(0.22, 0.18, 1))
        if inside_out:
            for px, py, _ in around(16, 1.0):
                for h in (0.25, 0.6, 0.95):
                    put(ball(1), mat('#F26B2E', rough=0.1, coat=0.8), px, py, h + rnd.uniform(-0.1, 0.1), size=0.06)


def nigiri(x, y, z, turn=0, fish=('#F9885A', '#FFC6A6')):
    with at(x, y, z, turn):
        put(hull([(-0.16, 0, 0.08, 0.09), (0.16, 0, 0.08, 0.09)], 3), mat('#FFFDF4', '#F1EDDD', scale=40, rough=0.5, bump=0.7, grain=60))
        put(surface(lambda u, v: ((u - 0.5) * 0.56, (v - 0.5) * 0.25, 0.2 - 0.5 * (u - 0.5) ** 2 - 1.6 * (v - 0.5) ** 2 * 0.5), 30, 12, closed=False), mat(fish[0], fish[1], fish[0], scale=5, stretch=(5, 1, 1), stops=(0.42, 0.5, 0.58), rough=0.15, coat=0.6))


def greens(r, z, height=0.2, count=26, tones=('#6DAE35', '#96CB52', '#4F8F26')):
    def point(u, v):
        a = TAU * u
        return (v * math.cos(a) * (1 + 0.16 * math.sin(a * 5)), v * math.sin(a) * 0.72, 0.35 * v * v + v ** 3 * 0.14 * math.sin(a * 9))
    for x, y in spots(count, r * 0.86, 0.1):
        put(mesh_once('green leaf', lambda: surface(point, 72, 9)), mat(*tones, scale=5, rough=0.35, coat=0.25), x, y, z + height * (1 - (x * x + y * y) / (r * r)), (rnd.uniform(-25, 25), rnd.uniform(-25, 25), rnd.uniform(0, 360)), rnd.uniform(0.15, 0.24))


def wrap(x, y, z, length=0.5, r=0.15, turn=0, paper='#FFFFFF', stripe='#FF4561', tones=('#F2D6A0', '#E2B268', '#B87634', '#F6E0B4')):
    with at(x, y, z, turn):
        put(surface(lambda u, v: ((v - 0.5) * 2 * length, r * math.cos(TAU * u) * (1 + 0.04 * math.sin(8 * v)), r + r * 0.95 * math.sin(TAU * u)), 36, 24), mat(*tones, scale=6, stops=(0.4, 0.52, 0.7, 0.8), rough=0.4, coat=0.15, bump=0.2))
        put(surface(lambda u, v: (-length * 1.04 + v * length * 1.1, r * 1.07 * math.cos(TAU * u), r + r * 1.03 * math.sin(TAU * u)), 36, 6), mat(paper, stripe, scale=1, stretch=(9, 0.01, 0.01), stops=(0.49, 0.51), rough=0.6))
        for i in range(26):
            tone = rnd.choice((('#E07B2F', '#B9531B'), ('#5AA63A', '#7DBB3A'), ('#D6301E', '#EE5232'), ('#E8B7D2', '#B86A9C'), ('#FFF4D8', '#F6DFAE')))
            put(lump(i % 4, 0.3), mat(*tone, rough=0.25, coat=0.3), length + rnd.uniform(-0.05, 0.05), rnd.uniform(-0.7, 0.7) * r, r + rnd.uniform(-0.7, 0.75) * r, size=rnd.uniform(0.03, 0.055))


def sandwich(x, y, z, turn=0, size=0.5, grilled=True):
    """A triangle with its cut face to the viewer."""
    with at(x, y, z, turn, size):
        outline = [(-1, 0), (1, 0), (0, 0.95)]
        crumb = mat('#E8B56A', '#CE8A3C', '#F5D49A', scale=5, rough=0.5, bump=0.3, grain=20)
        slabs = [(0.0, 0.2, crumb, 1.0), (0.2, 0.27, mat('#7DBB3A', '#A5D45C', scale=9, rough=0.35), 1.07), (0.27, 0.36, mat('#D6301E', '#F0694A', scale=9, rough=0.2, coat=0.4), 0.99), (0.36, 0.42, mat('#FFC93C', rough=0.3), 1.05), (0.42, 0.5, mat('#DDEBB4', rough=0.3), 0.98), (0.5, 0.7, crumb, 1.0)]
        for low, high, material, wide in slabs:
            put(prism([(px * wide, (py - 0.3) * wide + 0.3) for px, py in outline], low, high, 0.035), material)
        if grilled:
            for i in range(-2, 3):
                put(tube([(i * 0.33, 0.06, 0.70), (i * 0.33, 0.8 - abs(i) * 0.3, 0.70)], 0.022), mat('#8C4E1E', rough=0.6))


def taco(x, y, z, turn=0, size=0.42):
    with at(x, y, z, turn, size):
        put(surface(lambda u, v: ((v ** 0.5) * math.cos(math.pi * u), (0.34 if u >= 0 else 0) * 1, (v ** 0.5) * math.sin(math.pi * u)), 40, 8, closed=False), mat('#F6C453', '#E8A838', scale=7, rough=0.5, bump=0.3), 0, 0, 0.02, (-12, 0, 0))
        put(surface(lambda u, v: ((v ** 0.5) * math.cos(math.pi * u), -0.34, (v ** 0.5) * math.sin(math.pi * u)), 40, 8, closed=False), mat('#F6C453', '#E8A838', scale=7, rough=0.5, bump=0.3), 0, 0, 0.02, (12, 0, 0))
        for i in range(60):
            a = math.pi * rnd.uniform(0.08, 0.92)
            tone = rnd.choice((('#8A4A22', '#6B3416'), ('#7DBB3A', '#5A9E2B'), ('#D6301E', '#EE5232'), ('#FFC93C', '#FFDE80'), ('#FFFDF4', '#F1EDDD')))
            put(lump(i % 4, 0.3), mat(*tone, rough=0.3, coat=0.3), 0.93 * math.cos(a), rnd.uniform(-0.26, 0.26), 0.95 * math.sin(a) + rnd.uniform(-0.06, 0.08), size=rnd.uniform(0.07, 0.12))


def fries_cup(x, y, z, size=1.0, paper='#D8402F'):
    """A paper cup full of chips."""
    tones = mat('#FBD46A', '#F1B23D', scale=6, rough=0.4, bump=0.1)
    with at(x, y, z, 0, size):
        put(surface(lambda u, v: ((0.24 + 0.1 * v) * math.cos(TAU * u), (0.24 + 0.1 * v) * math.sin(TAU * u), v * (0.42 + 0.05 * math.cos(2 * TAU * u))), 60, 8), mat(paper, rough=0.6))
        put(flat(0.01, rough=0), mat('#C98A2A'), z=0.3, size=(0.31, 0.31, 1))
        for px, py in spots(44, 0.27, 0.045):
            put(cube(0.028, 0.028, 0.2, 0.01), tones, px, py, 0.44 + rnd.uniform(-0.06, 0.1), (-py * 60 + rnd.uniform(-8, 8), px * 60 + rnd.uniform(-8, 8), rnd.uniform(0, 90)), rnd.uniform(0.9, 1.15))
