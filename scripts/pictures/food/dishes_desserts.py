"""More sweets: ice cream by the scoop, whole cakes, slices, puddings and what lies in the baker's window."""
import math

from cook import *
from dishes_regional import layered, slice_of_bread
from menu import *
from shapes import *
from sweet import *
from table import *

LOW = dict(elevation=34, span=2.1, look=(0, 0, 0.3))
VANILLA = ('#FFF3D2', '#FBE6B0')
BISCUIT = ('#E3B067', '#CF9444')
ROSES = lambda count=6, r=0.86, inner=0.6, z=0.08: [rose(x, y, z) for x, y in spots(count, r, 0.3, inner)]


# Ice cream
def scoops(name, words, ground, *tones, bits=None, cup_tone='#2E3B45', second=None):
    def serve():
        plate('#FBFAF6', 0.8)
        with at(0, 0, 0.05):
            bowl(cup_tone, 0.56, 0.32)
            scoop(-0.2, 0.0, 0.3, 0.3, *tones)
            scoop(0.24, 0.04, 0.3, 0.3, *(second or tones))
            for x, y in ((-0.2, 0.0), (0.24, 0.04)):
                if bits:
                    slivers(20, 0.17, 0.62, bits, x=x, y=y)
            put(lathe([(0, 0), (0.045, 0), (0.045, 0.7), (0, 0.7)], 20), mat('#E5B067', '#C98A3F', scale=3, stretch=(1, 1, 12), rough=0.6), 0.08, 0.28, 0.42, (-16, 16, 0))
            leaf(0.04, -0.12, 0.5, 0.1, 30, 'basil')
    dish(name, words, ground, serve, **LOW)


scoops('chocolate-ice-cream', 'belgian chocolate scoop, chocolate ice cream, black sesame ice cream', 'blush', '#6B3A1E', '#5A2E16', bits=CHOCOLATE, cup_tone='#FBE84E')
scoops('vanilla-ice-cream', 'vanilla bean ice cream, tender coconut ice cream, sitaphal ice cream', 'plum', *VANILLA, cup_tone='#1E6E6A')
scoops('coffee-ice-cream', 'filter coffee gelato, coffee ice cream, salted caramel ice cream, roasted almond ice cream', 'sky', '#C99A6B', '#B5824F', bits=('#8A4A1E', '#A8632E'), cup_tone='#7520A1')
scoops('mango-ice-cream', 'alphonso mango ice cream, death by mango sundae', 'mint', '#FDBB3C', '#F9A51F', bits=('#FFDF8A', '#FFD05A'))
scoops('strawberry-sorbet', 'strawberry sorbet, strawberry ice cream', 'cream', '#EE5A78', '#E0405F', cup_tone='#FFFFFF')
scoops('paan-ice-cream', 'paan ice cream, pista ice cream', 'clay', '#A9C878', '#93B45E', bits=PISTACHIO, cup_tone='#FFFFFF')


def fudge_glass():
    round_board(0.62)
    with at(0, 0.06, 0.08):
        drink('#FFF3D2', '#5A2E16', '#FFF3D2', r=0.36, h=0.74, foot=0.5, fill=0.9)
        glass(0.36, 0.74, 0.5)
        for x, y, tones in ((-0.15, 0, VANILLA), (0.16, 0.02, ('#6B3A1E', '#5A2E16'))):
            scoop(x, y, 0.7, 0.21, *tones)
        put(flat(0.02, lambda a: 0.8 + 0.2 * math.sin(5 * a), edge=4, dome=0.3, rough=0), mat(*CHOCOLATE, rough=0.08, coat=0.9), 0, 0, 0.93, 0, (0.24, 0.2, 0.34))
        put(ball(), mat('#C4122B', rough=0.08, coat=1), 0, 0, 1.08, 0, 0.07)


dish('fudge-sundae', 'hot chocolate fudge sundae, gadbad ice cream, chocolate sundae', 'sun', fudge_glass, 26, 1.8, (0, 0, 0.5))


def banana_split():
    plate('#FBFAF6', 1.0)
    for side in (-1, 1):
        put(tube([(-0.72, side * 0.12, 0.14), (-0.3, side * 0.3, 0.12), (0.3, side * 0.3, 0.12), (0.72, side * 0.12, 0.14)], 0.11, taper=lambda t: 0.45 + 0.65 * math.sin(math.pi * t) ** 0.5), mat('#FFF0BE', '#F9DF95', scale=6, rough=0.4))
    for x, tones in ((-0.38, VANILLA), (0, ('#6B3A1E', '#5A2E16')), (0.38, ('#F7A9C4', '#F48DB0'))):
        scoop(x, 0, 0.08, 0.21, *tones)
        put(ball(), mat('#C4122B', rough=0.08, coat=1), x, 0, 0.38, 0, 0.055)
    slivers(30, 0.7, 0.08, ('#B9692A', '#D08A45'))


dish('banana-split', 'banana split, fruit salad with ice cream', 'teal', banana_split, 40, 2.1)
dish('affogato', 'affogato', 'mint', lambda: (cup(0, 0, 0, 1.3, '#2E3B45', False, coffee=('#4A2413', '#6E3F20')), scoop(0, 0, 0.42, 0.24, *VANILLA)), 42, 2.0, (0, 0, 0.18))


# Cakes
def whole_cake(name, words, ground, side, icing, top, crumbs=None):
    def serve():
        put(lathe([(0, 0), (0.3, 0), (0.1, 0.06), (0.1, 0.16), (0.84, 0.2), (0.86, 0.23), (0, 0.23)]), glaze('#FBFAF6'))
        put(lathe([(0, 0), (0.62, 0), (0.64, 0.03), (0.64, 0.44), (0.6, 0.48), (0, 0.48)], sharp=60), mat(*side, scale=6, rough=0.4, bump=0.3 if crumbs else 0.05, grain=30), z=0.23)
        put(flat(0.06, lambda a: 1 + 0.05 * math.sin(9 * a), rough=0, edge=12), mat(*icing, scale=4, rough=0.15, coat=0.6), z=0.69, size=(0.64, 0.64, 1))
        for x, y, _ in around(8, 0.48):
            put(lathe([(0.1, 0), (0.11, 0.04), (0.06, 0.09), (0.02, 0.14), (0, 0.15)], 32), mat('#FFFAF0', rough=0.4), x, y, 0.74)
            top(x, y, 0.9)
        slivers(40, 0.3, 0.76, crumbs or CHOCOLATE)
    dish(name, words, ground, serve, 34, 2.1, (0, 0, 0.42))


CHERRY = lambda x, y, z: put(ball(), mat('#C4122B', rough=0.08, coat=1), x, y, z, 0, 0.07)
BERRY = lambda x, y, z: strawberry(x, y, z - 0.03, 0.09)
whole_cake('truffle-cake', 'eggless chocolate truffle cake, belgian chocolate cake', 'cream', ('#4A2413', '#35180C'), ('#3A1B0E', '#52280F'), CHERRY)
whole_cake('black-forest-cake', 'eggless black forest cake', 'sky', ('#FFFAF0', '#F6EAD6'), ('#FFFAF0', '#FBF0DC'), CHERRY, CHOCOLATE)
whole_cake('pineapple-cake', 'eggless pineapple cake, pineapple cake', 'blush', ('#FFF6D2', '#FBEAB0'), ('#FDE584', '#F9D65A'), lambda x, y, z: put(cube(1, 0.7, 0.4, 0.2), mat('#FBC92B', '#F6B81A', rough=0.2, coat=0.5), x, y, z, 40, 0.07), ('#FBDD55', '#F6CC35'))
whole_cake('velvet-cake', 'red velvet cake', 'mint', ('#FFFAF0', '#F9EBDD'), ('#FFFAF0', '#FBF0DC'), BERRY, ('#A3192A', '#C4122B'))
whole_cake('butterscotch-cake', 'butterscotch cake', 'plum', ('#F6D59A', '#EBC07A'), ('#E2A04A', '#D08A30'), lambda x, y, z: put(lump(1, 0.3), mat('#C9772A', rough=0.15, coat=0.7), x, y, z, size=0.06), ('#B9692A', '#D08A45'))


def slice_on_plate(name, words, ground, sponge, filling, icing, top='cherry', beside=lambda: strawberry(-0.5, -0.34, 0.06, 0.12, (80, 20))):
    dish(name, words, ground, lambda: (plate('#FBFAF6', 0.85), cake_slice(0, 0.0, 0.05, 62, 0.72, (sponge, filling), icing, top), beside()), 32, 1.9, (0, 0, 0.3))


WHIPPED = ('#FFFAF0', '#FBF0DC')
slice_on_plate('black-forest-slice', 'black forest pastry, chocolate fudge slice', 'sky', ('#4A2413', '#633219'), WHIPPED, WHIPPED)
slice_on_plate('pineapple-slice', 'pineapple pastry', 'clay', ('#FBE6A8', '#F6D988'), WHIPPED, ('#FBDD6A', '#F6CE4A'), beside=lambda: lemon(-0.5, -0.34, 0.05, 0.15, 30))
slice_on_plate('carrot-cake', 'carrot cake, banana walnut cake, marble cake, rava cake, milk cake', 'teal', ('#B9692A', '#9C5218'), WHIPPED, ('#FFF8EA', '#F7E7C9'), 'none', lambda: slivers(16, 0.3, 0.06, ('#B9692A', '#D08A45'), x=-0.4, y=-0.3))
slice_on_plate('matcha-cheesecake', 'matcha cheesecake', 'blush', ('#FFF0C2', '#FBE3A2'), ('#DDE6B8', '#CBD99A'), ('#93B45E', '#7FA24A'), 'none')
slice_on_plate('gulkand-cheesecake', 'gulkand cheesecake', 'mint', ('#FFF0C2', '#FBE3A2'), ('#FFE6EF', '#F9C6D6'), ('#E86A92', '#D94E7A'), 'none', lambda: ROSES(7, 0.6, 0.45))
slice_on_plate('blueberry-cheesecake', 'blueberry cheesecake', 'sun', ('#FFF0C2', '#FBE3A2'), ('#FFF6DC', '#FCEBBE'), ('#4A3A8A', '#33407F'), 'none', lambda: berries(9, 0.3, 0.05))
slice_on_plate('lemon-tart', 'lemon tart, chicken quiche, spinach quiche', 'lilac', ('#E9BC6E', '#D9A04A'), ('#FFF0A8', '#FDE584'), ('#FBD83A', '#F6C81E'), 'none', lambda: lemon(-0.5, -0.34, 0.05, 0.16, 20))


def moulded(name, words, ground, tones, sauce, r=0.42):
    """What is turned out of a mould, with its sauce."""
    def serve():
        plate('#FBFAF6', 0.9)
        put(flat(0.02, lambda a: 1 + 0.08 * math.sin(4 * a), rough=0, edge=5), mat(*sauce, rough=0.05, coat=1), z=0.05, size=(0.62, 0.6, 1))
        put(lathe([(0, 0), (r, 0), (r * 0.98, 0.06), (r * 0.76, 0.4), (r * 0.68, 0.44), (0, 0.44)], sharp=80), mat(*tones, scale=4, rough=0.2, coat=0.4), z=0.05)
        put(flat(0.03, lambda a: 1 + 0.12 * math.sin(5 * a), rough=0, edge=5), mat(*sauce, rough=0.05, coat=1), z=0.48, size=(r * 0.72, r * 0.72, 1))
        berries(5, 0.1, 0.5)
        leaf(0.1, 0.08, 0.56, 0.1, 30, 'basil')
    dish(name, words, ground, serve, **LOW)


moulded('panna-cotta', 'panna cotta, muhallebi', 'teal', ('#FFFDF4', '#F9F0DC'), ('#C4122B', '#A80C22'))
moulded('caramel-custard', 'caramel custard, lagan nu custard, serradura, tres leches', 'mint', ('#F9DC8F', '#F1CB6E'), ('#9C4A10', '#7E380A'))
moulded('lava-cake', 'choco lava cake, chocolate lava cake, sticky date pudding', 'cream', ('#4A2413', '#633219', '#35180C'), ('#5A2A12', '#3A1B0E'))


# Out of the oven
def spread_out(name, words, ground, make, places, vessel=lambda: plate('#FBFAF6', 0.95), elevation=46):
    dish(name, words, ground, lambda: (vessel(), [make(x, y, 0.05, i) for i, (x, y) in enumerate(places)]), elevation)


SIX = ((-0.45, 0.28), (0.06, 0.38), (0.52, 0.16), (-0.3, -0.2), (0.2, -0.14), (-0.02, -0.56))
THREE = ((-0.42, 0.14), (0.4, 0.2), (0.0, -0.38))


def macaron(x, y, z, i=0):
    tone = ('#F48DB0', '#A9C878', '#FBDD6A', '#B98AE0', '#C98A5A', '#F7A98A')[i % 6]
    with at(x, y, z, 0, 0.2):
        for h in (0, 0.62):
            put(lathe([(0, h), (0.9, h), (1, h + 0.14), (0.94, h + 0.34), (0.6, h + 0.44), (0, h + 0.46)], 40, sharp=80), mat(tone, rough=0.5, bump=0.1))
        put(lathe([(0.88, 0.44), (0.9, 0.62)], 40), mat('#FFF6E6', rough=0.5))


def muffin(x, y, z, i=0, top=('#D99A4E', '#C17C30', '#E9B46C'), bits='#33407F'):
    with at(x, y, z, 0, 0.27):
        put(surface(lambda u, v: ((0.66 + 0.26 * v) * (1 + 0.035 * math.cos(26 * TAU * u)) * math.cos(TAU * u), (0.66 + 0.26 * v) * (1 + 0.035 * math.cos(26 * TAU * u)) * math.sin(TAU * u), v * 0.8), 160, 3), mat('#F6E9CF', rough=0.6))
        put(lump(i, 0.08, 2), mat(*top, scale=4, rough=0.5, bump=0.5, grain=14), 0, 0, 0.9, 0, (1.08, 1.08, 0.62))
        for px, py in spots(9, 0.7, 0.3):
            put(ball(2), mat(bits, rough=0.3), px, py, 0.9 + 0.6 * (1 - 0.8 * (px * px + py * py)) ** 0.5, size=0.12)


spread_out('macarons', 'macarons', 'teal', macaron, SIX)
spread_out('muffins', 'blueberry muffin, muffin', 'sun', muffin, THREE, elevation=34)
spread_out('mawa-cake', 'mawa cake, bolinhas', 'mint', lambda x, y, z, i: muffin(x, y, z, i, ('#E9B45C', '#D0923A', '#F3CB80'), '#8DB255'), THREE, elevation=34)
spread_out('nankhatai', 'nankhatai, butter biscuits, cashew biscuits, khara biscuits', 'plum', lambda x, y, z, i: (put(flat(0.5, rough=0.08, edge=3), mat(*BISCUIT, '#F0C88A', scale=6, rough=0.6, bump=0.4), x, y, z, 30 * i, 0.2), slivers(5, 0.05, z + 0.11, x=x, y=y)), SIX)
spread_out('khari', 'khari biscuit, rusk, dilkhush, kunafa, basbousa', 'clay', lambda x, y, z, i: layered(x, y, z, 24 * i, (('#EDB25A', '#D99238'), ('#F6CF8C', '#E9B25E')), 4, 0.21), SIX)
spread_out('modak', 'ukadiche modak, modak, nolen gur sandesh, sandesh', 'teal', lambda x, y, z, i: momo(x, y, z, 0.2, 40 * i, tones=('#FFFDF4', '#F9F0DC')), SIX)
spread_out('patishapta', 'patishapta, alle belle, dodol, puran poli', 'sky', lambda x, y, z, i: (rolls(x, y, z, 0.42, 0.1, 8 * (i - 1), ('#F6E0B0', '#E9C482')), slivers(8, 0.1, z + 0.2, ('#B9692A', '#D08A45'), x=x, y=y)), ((0, 0.36), (0.02, 0.06), (0.0, -0.24)))
spread_out('churma-ladoo', 'churma ladoo', 'sun', lambda x, y, z, i: ladoo(x, y, z, 0.23, ('#C98A3E', '#B07428', '#DDA65C')), THREE)
spread_out('french-toast', 'french toast, dorayaki, bread butter jam', 'blush', lambda x, y, z, i: slice_of_bread(x, y, z + 0.05 * i, 0.4, 30 * i, ('#E9A85A', '#CF7F2C', '#F4CB83')), THREE)


# By the bowl
def sweet_bowl(name, words, ground, tones, tone='#FFFFFF', bits=PISTACHIO):
    def serve():
        plate('#FBFAF6', 1.0)
        with at(0, 0, 0.04):
            level, wide = bowl(tone, 0.72, 0.3)
            gravy(level, wide, *tones, oil=False)
            slivers(40, wide * 0.6, level + 0.05, bits)
            for x, y in spots(5, wide * 0.7, 0.3):
                rose(x, y, level + 0.05)
    dish(name, words, ground, serve, 50)


sweet_bowl('shrikhand', 'shrikhand, mango shrikhand', 'plum', ('#FBE08A', '#F6D262', '#FFF0BE'))
sweet_bowl('basundi', 'basundi, phirni, rabri, palada payasam, semiya payasam, jalebi with rabri', 'clay', ('#F6E3BE', '#EBD09A', '#FFF3D8'), '#B4683A')
sweet_bowl('brown-payasam', 'ada pradhaman, parippu pradhaman, chocolate mousse', 'sky', ('#A8622E', '#8E4A1C', '#C27E44'), '#1E6E6A', ('#F1D9A4', '#E0BC72'))
