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


def fish_steak(x, y, z, i=0):
    """A slice across the fish: pale flesh in its skin."""
    cut = lambda a: 1 - 0.34 * max(0.0, math.cos(a)) ** 9 + 0.08 * math.cos(2 * a)
    with at(x, y, z - 0.02, 70 * i + 20, 0.215, (5, -6)):
        put(flat(0.42, cut, rough=0.03, edge=16), mat('#8C8378', '#B5A995', scale=9, rough=0.25, coat=0.5))
        put(flat(0.47, cut, rough=0.05, grain=7, edge=14), mat('#FFF3DC', '#F9DDB0', '#F2B672', scale=7, rough=0.35, coat=0.25, bump=0.35, grain=22), size=(0.91, 0.91, 1))
        put(ball(2), mat('#E3C79A'), -0.1, 0, 0.47, size=(0.13, 0.13, 0.05))


def prawn(x, y, z, turn=0, size=0.19):
    def body(u, v):
        a = 0.2 + 3.7 * v
        fat = 0.4 * (1 - 0.68 * v) * min(1, 7 * v + 0.25) * (1 + 0.06 * abs(math.sin(v * 22)))
        reach = 0.72 + fat * math.cos(math.tau * u)
        return (reach * math.cos(a), reach * math.sin(a), 0.25 + fat * math.sin(math.tau * u))
    with at(x, y, z - 0.01, turn, size):
        put(mesh_once('prawn', lambda: surface(body, 24, 60)), mat('#F9794A', '#FFC9A3', '#F4602A', scale=7, rough=0.2, coat=0.5))
        for spread in (-22, 14):
            put(ball(2), mat('#E8431A', '#F9794A', scale=9, rough=0.3), 0.72 * math.cos(4.1), 0.72 * math.sin(4.1), 0.27, (0, 0, 4.1 * 57.3 + 90 + spread), (0.3, 0.1, 0.05))


def at_curry(x, y, r, tones, make=None, count=8, tone='#FBFAF6', steel_pot=False, **more):
    with at(x, y, 0.04):
        level, wide = katori(r) if steel_pot else bowl(tone, r, r * 0.56)
        gravy(level, wide, *tones, oil=r > 0.4)
        if make:
            pieces(count, wide * 0.7, level + 0.02, make, 0.7 * wide / count ** 0.5)
        for px, py in spots(4, wide * 0.5, 0.06):
            leaf(px, py, level + 0.06, r * 0.14)
