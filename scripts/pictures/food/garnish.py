"""What lies on and around food: herbs, lemon, sauces; gravies, pieces that swim in them, heaps of rice."""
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
