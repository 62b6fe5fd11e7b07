"""Savoury food: each function sets one thing on the table, around the origin, at height z."""
import math

from mathutils import Vector, noise

from garnish import *
from shapes import *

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
    """A thin crisp pancake, rolled up; its lap lies in front."""
    tones = mat('#F7D394', '#EDB25A', '#DB8E35', '#C06F22', scale=2.6, stops=(0.34, 0.47, 0.6, 0.72), rough=0.38, coat=0.12, bump=0.12, grain=34)

    def point(u, v):
        a = -2.5 + u * TAU * 1.3
        reach = r * (1.12 - 0.34 * u) * (1 + 0.03 * math.sin(v * 7 + 2 * u))
        if u < 0.12:
            reach *= 1 + 1.1 * (0.12 - u)
        along = (v - 0.5) * 2 * length * (1 + 0.03 * math.cos(a))
        return (along, -reach * math.cos(a + 2.2) * 1.15, max(0.004, r + reach * math.sin(a + 2.2)))
    with at(x, y, z, turn):
        put(surface(point, 90, 50, closed=False), tones)
        if filled:
            for side in (-1, 1):
                for i in range(16):
                    put(lump(i % 4), mat('#F3CB55', '#E8B63A', rough=0.5, bump=0.3), side * (length - 0.05 + rnd.uniform(-0.05, 0.13)), rnd.uniform(-0.13, 0.13), r + rnd.uniform(-0.14, 0.08), size=0.065)


def idli(x, y, z, r=0.25):
    put(lathe([(0, 0), (r * 0.7, 0.0), (r * 0.97, r * 0.24), (r, r * 0.32), (r * 0.93, r * 0.44), (r * 0.6, r * 0.66), (r * 0.3, r * 0.74), (0, r * 0.76)], 48, sharp=80), mat('#FFFDF6', '#F7F3E6', scale=6, rough=0.65, bump=0.12, grain=60), x, y, z)


def vada(x, y, z, r=0.2, tones=('#D98C35', '#B5621F', '#E8A850')):
    put(mesh_once(('vada', r), lambda: surface(lambda u, v: ((r * 0.62 + r * 0.42 * math.cos(TAU * v)) * math.cos(TAU * u), (r * 0.62 + r * 0.42 * math.cos(TAU * v)) * math.sin(TAU * u), r * 0.36 * math.sin(TAU * v) + 0.02 * noise.noise(Vector((u * 20, v * 6, 1)))), 48, 18)), mat(*tones, scale=6, rough=0.35, coat=0.2, bump=0.5, grain=24), x, y, z + r * 0.36, (rnd.uniform(-6, 6), rnd.uniform(-6, 6), rnd.uniform(0, 90)))


# Fried things

def samosa(x, y, z, size=0.36, turn=0):
    with at(x, y, z, turn, size):
        put(hull([(-0.85, -0.42, 0.16, 0.14), (0.85, -0.42, 0.16, 0.14), (0, -0.05, 1.16, 0.09), (0, 0.52, 0.24, 0.2), (0, -0.42, 0.42, 0.36), (0, 0.1, 0.4, 0.44)], 3), mat(*CRUST[:2], '#EFC173', scale=3, rough=0.35, coat=0.2, bump=0.45, grain=12))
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

GRILLED = {
    'paneer': ('#F6B04A', '#E7802B', '#FFD08A', '#5A2410'), 'chicken': ('#D9541F', '#B93A14', '#EE8236', '#45180C'),
    'malai': ('#FFEFC9', '#F6D79A', '#E6B566', '#6E4016'), 'hariyali': ('#7A9A3A', '#5E7E26', '#A4BE62', '#3A4414'),
    'chaap': ('#E9A85A', '#D08838', '#F6CC90', '#5A2E12'), 'mushroom': ('#D9B688', '#BC9460', '#EBD2AE', '#5A3418'),
    'achari': ('#E9902E', '#C9641A', '#F6B45E', '#4E1E0C'),
}


def skewer(x, y, z, kind='paneer', length=0.82, turn=0):
    with at(x, y, z, turn):
        put(tube([(-length - 0.28, 0, 0.11), (0, 0, 0.11), (length + 0.12, 0, 0.11)], 0.016), mat('#C99B62', rough=0.6))
        if kind == 'seekh':
            put(surface(lambda u, v: ((v - 0.5) * 2 * length * 0.95, (0.105 + 0.008 * math.sin(v * 46)) * math.cos(TAU * u) * min(1, 9 * v + 0.1, 9 * (1 - v) + 0.1) ** 0.5, 0.11 + (0.105 + 0.008 * math.sin(v * 46)) * math.sin(TAU * u) * min(1, 9 * v + 0.1, 9 * (1 - v) + 0.1) ** 0.5), 30, 90), mat('#8E4520', '#6B2D13', '#A8592B', scale=7, rough=0.35, coat=0.3, bump=0.7, grain=18))
            return
        grilled = GRILLED[kind]
        steps = 9
        for i in range(steps):
            px = -length + 2 * length * (i + 0.5) / steps
            if i % 2 == 0:
                if kind in ('paneer', 'achari'):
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
        put(surface(lambda u, v: ((u - 0.5) * 0.56, (v - 0.5) * 0.25, 0.195 - 9 * max(0.0, abs(u - 0.5) * 0.56 - 0.19) ** 2 - 3 * ((v - 0.5) * 0.25) ** 2), 30, 12, closed=False), mat(fish[0], fish[1], fish[0], scale=5, stretch=(5, 1, 1), stops=(0.42, 0.5, 0.58), rough=0.15, coat=0.6))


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
