"""More breads, snacks, grills, rolls, burgers, pizzas and pasta."""
import math

from cook import *
from dishes_bowls import RED_RICE
from dishes_desserts import SIX, THREE
from dishes_mains import STACK, basket
from dishes_pots import mixed, rod
from dishes_regional import mushroom, slice_of_bread
from dishes_snacks import GRILL_SIDES, vada_pav
from dishes_south import SOUTH, with_dips
from dishes_world import pasta
from menu import *
from shapes import *
from sweet import *
from table import *

KETCHUP = ('#D9341A', '#B9240E')
DIP = lambda tones=GREEN_CHUTNEY, x=0.66, y=-0.5, z=0.05: sauce_pot(x, y, z, *tones, r=0.21)


# Breads
dish('lachha-paratha', 'lachha paratha, pudina paratha, kerala parotta with veg kurma, radhaballavi', 'clay', lambda: (plate('#2E3B45'), [(bread(x, y, 0.05 + i * 0.06, 0.5, 'paratha', 40 * i, seed=i), [put(tube([((0.1 + 0.1 * k) * math.cos(a * 0.55) + x, (0.1 + 0.1 * k) * math.sin(a * 0.55) + y, 0.12 + i * 0.06) for a in range(12)], 0.012), mat('#B9742C', rough=0.6)) for k in range(4)]) for i, (x, y, _) in enumerate(STACK)], DIP()), 52)
dish('kulcha', 'onion kulcha, paneer kulcha, amritsari chole kulche', 'mint', basket(*STACK, kind='roti', garlic=True), 54)
dish('plain-naan', 'plain naan, bread basket, pita bread, goan poi', 'sun', basket(*STACK, butter=False), 54)
dish('rumali-roti', 'rumali roti, neer dosa 2 pcs, chapati', 'teal', lambda: (plate('#FBFAF6'), [put(prism([(-0.44, -0.26), (0.44, -0.26), (0, 0.46)], 0.05, 0.085, 0.016), mat('#F9E7C2', '#EFD096', '#C98F4E', scale=6, stops=(0.4, 0.6, 0.8), rough=0.5, bump=0.2), x, y, 0.03 * i, t) for i, (x, y, t) in enumerate(((-0.34, 0.1, 20), (0.3, 0.16, -24), (0.0, -0.24, 4)))], DIP()), 50)
dish('bhakri', 'bajra rotlo, bajra rotla, bhakri, biscuit bhakri, tandlachi bhakri, ragi rotti, akki rotti, missi roti', 'plum', lambda: (plate('#B4683A'), [put(flat(0.12, rough=0.05, edge=9, seed=i), mat('#B59A78', '#9A7E5C', '#C9B08E', '#7E6242', scale=6, rough=0.7, bump=0.3), x, y, 0.05 + i * 0.06, 40 * i, 0.48) for i, (x, y, _) in enumerate(STACK)], put(cube(1, 1, 0.6, 0.2), mat('#FFFDF4', '#F9F0DC', rough=0.2, coat=0.5), -0.06, -0.1, 0.29, 20, 0.1), DIP((('#B5341A', '#9A240E')))), 52)
dish('thepla', 'methi thepla, thalipeeth with loni, oats cheela with mint chutney, thalipeeth', 'blush', lambda: (plate('#FBFAF6'), [put(flat(0.07, rough=0.04, edge=9, seed=i), mat('#D9B04A', '#B98F2E', '#7E9A3A', '#E6C46C', scale=9, rough=0.5, bump=0.3), x, y, 0.05 + i * 0.04, 40 * i, 0.5) for i, (x, y, _) in enumerate(STACK)], DIP(('#FFFDF4', '#F4EFDF'))), 52)
dish('papad', 'roasted papad, masala papad, poppadom', 'sky', lambda: (plate('#2E3B45'), [put(flat(0.03, lambda a: 1 + 0.04 * math.sin(7 * a), rough=0.12, grain=5, edge=14, seed=i), mat('#F6D68A', '#E9BC5E', '#C98F3A', scale=7, rough=0.5, bump=0.4), x, y, 0.1 + i * 0.07, 60 * i, 0.54) for i, (x, y, _) in enumerate(STACK[:2])], [put(cube(1, 1, 0.7, 0.2), mat(rnd.choice(('#D6301E', '#E8B7D2', '#4E9E30')), rough=0.3), 0.3 + x, 0.3 + y, 0.24, rnd.uniform(0, 90), 0.035) for x, y in spots(40, 0.36, 0.06)], DIP()), 50)
dish('pav', 'pav 6 pcs, extra buttered pav, masala pav, milk bread, butter bun, sannas', 'red check', lambda: (board(1.0, 0.75), [bun(x, y, 0.1, 0.25, True, 0.3) for x, y in ((-0.5, 0.3), (0.0, 0.3), (0.5, 0.3), (-0.5, -0.2), (0.0, -0.2), (0.5, -0.2))], put(cube(1, 0.7, 0.5, 0.15), mat('#FFE99A', '#FFDC6A', rough=0.12, coat=0.7), 0.7, -0.52, 0.16, 10, 0.1)), 42)
dish('focaccia', 'focaccia, garlic baguette, tomato bruschetta, multigrain loaf', 'sky', lambda: (board(1.1, 0.78), put(cube(0.72, 0.46, 0.1, 0.08), mat('#E3A553', '#CF8838', '#F2CB8A', scale=4, rough=0.45, coat=0.2, bump=0.5, grain=10), -0.08, 0.12, 0.2), [tomato(x * 1.5 - 0.08, y * 0.9 + 0.12, 0.29, 0.08) for x, y in spots(9, 0.42, 0.2)], [leaf(x * 1.5 - 0.08, y + 0.12, 0.33, 0.07, kind='basil') for x, y in spots(9, 0.4, 0.15)], sauce_pot(0.8, -0.5, 0.1, '#D9A01E', '#C98E12', r=0.18)), 44)

# South India
def dosa_of(name, words, ground, *tones, inside=None, square=False):
    def serve():
        with_dips(lambda: (dosa(0, 0.24, 0, 0.94, 0.24, 5, True), inside and [put(cube(1, 0.5, 0.3, 0.15), mat(*inside, rough=0.3, coat=0.3), x * 1.7, 0.24 + y * 0.5, 0.53 - y * y * 2, (0, 0, rnd.uniform(0, 180)), 0.05) for x, y in spots(60, 0.46, 0.03)]), *tones)()
    dish(name, words, ground, serve, 52)


dosa_of('mysore-dosa', 'mysore masala dosa, schezwan dosa, pav bhaji dosa, podi dosa, benne podi dosa', 'sky', *SOUTH, inside=('#C9341A', '#E3532B'))
dosa_of('cheese-dosa', 'cheese chilli dosa, benne cheese dosa, paneer masala dosa, rava masala dosa', 'plum', *SOUTH, inside=('#FFE9A0', '#FFD76A'))
dish('set-dosa', 'set dosa, benne khali dosa, neer dosa 4 pcs', 'blush', with_dips(lambda: [put(flat(0.07, rough=0.03, edge=8, seed=i), mat('#F9E3B4', '#EFC37C', '#D99A4A', scale=9, rough=0.45, bump=0.4, grain=40), x, y, 0.05 * i, 40 * i, 0.42) for i, (x, y) in enumerate(((-0.5, 0.26), (0.08, 0.36), (0.6, 0.24)))], *SOUTH), 52)
dish('ragi-dosa', 'ragi dosa, ragi dosa wrap, pesarattu upma, pesarattu', 'cream', with_dips(lambda: [put(prism([(-0.42, -0.24), (0.42, -0.24), (0, 0.42)], 0.0, 0.06, 0.018), mat('#8E5A3A', '#74442A', '#A87450', scale=6, rough=0.5, bump=0.3, grain=34), x, y, 0.02 * i, t) for i, (x, y, t) in enumerate(((-0.42, 0.26, 20), (0.36, 0.3, -14)))], *SOUTH), 50)
dish('rava-idli', 'rava idli, kanchipuram idli, moode idli', 'blush', with_dips(lambda: [(idli(x, y, 0, 0.3), [put(ball(1), mat(rnd.choice(('#F2762B', '#3A2118', '#5FA63C', '#E0BC72'))), x + px, y + py, 0.235 - px * px - py * py, size=0.022) for px, py in spots(16, 0.2, 0.04)]) for x, y in ((-0.6, 0.26), (0.04, 0.36), (0.64, 0.26))], *SOUTH), 46)
dish('thatte-idli', 'thatte idli', 'teal', with_dips(lambda: [(put(flat(0.14, rough=0.02, edge=9), mat('#FFFDF6', '#F7F3E6', scale=6, rough=0.65, bump=0.12, grain=60), x, y, 0, 0, 0.46), put(cube(1, 1, 0.5, 0.2), mat('#FFE99A', '#FFDC6A', rough=0.12, coat=0.7), x, y, 0.16, 20, 0.07)) for x, y in ((-0.46, 0.26), (0.5, 0.28))], *SOUTH), 48)
dish('podi-idli', 'ghee podi idli, podi idli', 'plum', with_dips(lambda: [(idli(x, y, 0, 0.3), put(flat(0.03, lambda a: 1 + 0.1 * math.sin(7 * a), rough=0.06, edge=4, dome=0.1), mat('#C9561F', '#A8400F', '#E07A3A', scale=30, rough=0.5, bump=0.8, grain=60), x, y, 0.17, 0, (0.24, 0.24, 0.7))) for x, y in ((-0.6, 0.26), (0.04, 0.36), (0.64, 0.26))], *SOUTH), 46)
dish('mini-idli', 'mini sambar idli, idli in sambar', 'mint', pot(SAMBAR, 'steel', make=lambda x, y, z, i: idli(x, y, z - 0.04, 0.13), count=16, gap=0.25, leaves=9))
dish('masala-vada', 'masala vada, sabudana vada, batata vada, punugulu with peanut chutney, kothimbir vadi, patra, handvo, chana vada', 'sun', lambda: (plate('#FBFAF6', 1.0), [patty(x, y, 0.05, 0.2, ('#C98A3A', '#A8681E', '#DDA85A'), 0.13, 40 * i) for i, (x, y) in enumerate(SIX)], DIP(COCONUT), chilli(-0.66, -0.5, 0.06, 0.18, -20)), 46)

# Grill
def skewers(name, words, ground, kind):
    dish(name, words, ground, lambda: (board(1.18, 0.84), [skewer(0.02 - 0.03 * i, 0.46 - 0.35 * i, 0.1, kind, turn=3 - 3 * i) for i in range(3)], GRILL_SIDES()), 48)


skewers('hariyali-tikka', 'hariyali chicken tikka, hariyali paneer tikka, tandoori broccoli', 'cream', 'hariyali')
skewers('soya-chaap', 'tandoori soya chaap, malai soya chaap, paneer malai tikka, yakitori skewers', 'sky', 'chaap')
skewers('mushroom-tikka', 'mushroom tikka, grilled halloumi with vegetables', 'mint', 'mushroom')
skewers('achari-tikka', 'achari paneer tikka, achari chicken tikka, veg kebab platter', 'lilac', 'achari')
dish('veg-seekh', 'veg seekh kebab, veg kebab', 'blush', lambda: (board(1.18, 0.84), [rolls(0.0, 0.44 - 0.27 * i, 0.1, 0.78, 0.1, 3 - 3 * i, ('#8A9A3E', '#6E7E2A')) for i in range(4)], GRILL_SIDES()), 48)
dish('dahi-kebab', 'dahi ke kebab, galouti kebab, shabhaley, falafel, batata chop, paneer 65', 'teal', lambda: (plate('#2E3B45', 1.0), [patty(x, y, 0.05, 0.22, ('#8A4A22', '#6B3416', '#A8622E'), 0.1, 40 * i) for i, (x, y) in enumerate(SIX)], [sprig(x, y, 0.19, 0.06) for x, y in SIX], DIP()), 46)
dish('half-chicken', 'murgh musallam, half grilled chicken with toum, grilled chicken with mash, chicken farcha', 'sun', lambda: (plate('#FBFAF6', 1.1), put(lump(2, 0.12, 1.2), mat('#C96A2A', '#A8501A', '#E08C4A', '#7A3010', scale=3, rough=0.3, coat=0.5, bump=0.4), -0.1, 0.14, 0.28, 12, (0.58, 0.42, 0.28)), drumstick(0.4, -0.1, 0.08, 0.34, -30, ('#C96A2A', '#A8501A', '#E08C4A')), drumstick(-0.46, -0.2, 0.08, 0.34, 215, ('#C96A2A', '#A8501A', '#E08C4A')), lemon(0.6, 0.42, 0.06, 0.17, 30), DIP(MAYO, 0.1, -0.66), herbs(9, 0.5, 0.5, 0.07)), 44)

# Fried
def fried(name, words, ground, make, count, dip=KETCHUP, r=0.6, gap=0.2):
    dish(name, words, ground, lambda: (board(1.08, 0.78), [make(x, y * 0.75 + 0.1, 0.12 + 0.14 * max(0, 0.5 - math.hypot(x, y)), i) for i, (x, y) in enumerate(spots(count, r, gap))], sauce_pot(0.82, -0.44, 0.1, *dip, r=0.2), lemon(-0.76, -0.52, 0.1, 0.16, 10)), 44)


NUGGET = ('#E0A04A', '#C67F2A', '#F0BE74')
LOLLIPOP = lambda x, y, z, i: drumstick(x, y, z - 0.06, 0.27, 67 * i, ('#B5341A', '#962410', '#D2552E'))
fried('popcorn-chicken', 'chicken popcorn, chicken karaage, cheese corn balls, mac and cheese bites, jalapeno poppers, jalapeno cheese poppers', 'sun', chunk(*NUGGET, size=0.12), 34, MAYO, gap=0.16)
fried('chicken-lollipop', 'chicken lollipop, chicken wings bbq, chicken wings, kalmi kebab', 'sky', LOLLIPOP, 8, gap=0.36)
fried('chicken-tenders', 'chicken tenders, fish and chips, mozzarella sticks, chicken croquettes, prawn rissois, mandeli fry, vegetable tempura', 'teal', lambda x, y, z, i: rolls(x, y, z - 0.02, 0.3, 0.085, 70 + 23 * (i % 3), NUGGET), 11, MAYO, gap=0.24)
fried('onion-rings', 'onion rings', 'plum', lambda x, y, z, i: put(ring(0.72, 0.24), mat(*NUGGET, scale=9, rough=0.5, bump=0.5, grain=30), x, y, z, (14 * (i % 3) - 14, 12, 0), 0.2), 16, MAYO, gap=0.24)
fried('potato-wedges', 'potato wedges', 'mint', lambda x, y, z, i: put(hull([(-0.22, 0, 0.03, 0.03), (0.22, 0, 0.03, 0.03), (0, 0.06, 0.06, 0.07)], 2), mat('#F0B64A', '#D9952E', '#F6CC74', scale=8, rough=0.4, bump=0.3), x, y, z, (0, 0, 49 * i)), 24, gap=0.16)
fried('kurkure-momos', 'kurkure chicken momos, kurkure veg momos, schezwan chicken momos', 'clay', lambda x, y, z, i: momo(x, y, z - 0.03, 0.19, 50 * i, tones=('#D98A2E', '#B96A16', '#F0B45C')), 9, gap=0.36)
dish('tandoori-momos', 'tandoori chicken momos, tandoori paneer momos', 'cream', lambda: (plate('#2E3B45', 1.0), [momo(x, y, 0.05, 0.21, 50 * i, tones=('#E2602A', '#C44516', '#F08A4E', '#5A1E0C')) for i, (x, y) in enumerate(SIX)], DIP(MAYO), onion(-0.66, -0.4, 0.06, 0.15)), 46)
dish('afghani-momos', 'afghani chicken momos, afghani momos, tingmo with veg gravy, tingmo with shapta, tingmo', 'sun', pot(('#FBEBC8', '#F3DAA4', '#FFF6E0'), '#2E3B45', make=lambda x, y, z, i: momo(x, y, z - 0.08, 0.19, 50 * i), count=8, gap=0.36, leaves=12))
dish('corn-tikki', 'kothimbir vadi, hara bhara kebab, palak patta chaat, beguni, fafda with papaya sambharo', 'sky', lambda: (plate('#FBFAF6', 1.0), [patty(x, y, 0.05, 0.21, ('#7A9A3A', '#5E7E26', '#98B456'), 0.1, 40 * i) for i, (x, y) in enumerate(SIX)], DIP(TAMARIND)), 46)
dish('kachori', 'khasta kachori, kachori, raj kachori, mirapakaya bajji', 'mint', lambda: (plate('#FBFAF6', 1.0), [put(lump(i, 0.05, 1.2), mat('#E3A044', '#CB7F26', '#F0BC6C', scale=4, rough=0.35, coat=0.2, bump=0.3), x, y, 0.16, 40 * i, (0.3, 0.3, 0.15)) for i, (x, y) in enumerate(THREE)], DIP(), DIP(TAMARIND, -0.66, -0.5)), 44)

# Rolls, wraps and sandwiches
def rolled(name, words, ground, tones, stripe, paper='#FFFFFF', dip=GREEN_CHUTNEY, single=False):
    dish(name, words, ground, lambda: (board(1.15, 0.8), [wrap(-0.05 + 0.15 * i, 0.3 - 0.42 * i, 0.1, 0.66, 0.2 if single else 0.17, 14 - 6 * i, paper, stripe, tones) for i in range(1 if single else 2)], sauce_pot(-0.76, -0.52, 0.1, *dip, r=0.19), lemon(0.5, -0.58, 0.1, 0.15, 10)), 48)


PARATHA = ('#EBC37A', '#DDA252', '#B06A28', '#F3D6A0')
rolled('egg-roll', 'egg roll, double egg roll, egg paneer roll, double egg chicken roll, kolkata egg roll', 'plum', ('#FBD86A', '#F1C244', '#D9952E', '#FBE7A0'), '#FF4561')
rolled('chicken-roll', 'chicken tikka roll, chicken bhuna roll, chicken cheese roll, chicken malai roll, mutton bhuna roll, mutton seekh roll', 'sky', PARATHA, '#C4202B')
rolled('paneer-roll', 'paneer tikka roll, paneer bhurji roll, soya chaap roll, mushroom roll', 'clay', PARATHA, '#4E9E30')
rolled('aloo-roll', 'aloo roll, veg seekh roll', 'teal', PARATHA, '#F3BE3B', '#F6E9CF')
rolled('burrito', 'chicken burrito, bean and cheese burrito, lamb barbacoa burrito, smoky mushroom burrito, burrito', 'sun', ('#F6E0B4', '#EBC88A', '#C9924E', '#FBEFD2'), '#1E6E6A', '#DDE2E6', KETCHUP)
rolled('falafel-wrap', 'falafel wrap, halloumi wrap, shish taouk wrap, paneer shawarma', 'blush', ('#F6E0B4', '#EBC88A', '#C9924E', '#FBEFD2'), '#7520A1', dip=MAYO)


def sub(name, words, ground, filling):
    dish(name, words, ground, lambda: (board(1.1, 0.7), [(put(hull([(-0.6, 0.05, 0.1, 0.16), (0.6, 0.05, 0.1, 0.16)], 3), mat('#E3A553', '#CF8838', '#F2CB8A', scale=3, rough=0.4, coat=0.2), 0, y, 0.14, t), [filling(-0.56 + 0.08 * k, y - 0.14 + 0.05 * (k % 2), 0.3, k) for k in range(15)], put(hull([(-0.58, 0.1, 0.14, 0.15), (0.58, 0.1, 0.14, 0.15)], 3), mat('#E3A553', '#CF8838', '#F2CB8A', scale=3, rough=0.4, coat=0.2), 0, y + 0.06, 0.32, t)) for y, t in ((0.28, 3), (-0.26, -3))]), 40)


sub('sub', 'philly chicken sub, paneer tikka sub, veg hot dog, chilli cheese dog', 'mint', mixed(('#C96A2A', '#A8501A'), ('#7DBB3A', '#5A9E2B'), ('#FFC93C', '#FFDE80'), ('#D6301E', '#EE5232'), size=0.09))
dish('open-toast', 'akuri on toast, cheese chilli toast, cheese toast, masala toast sandwich, mushroom toast', 'sky', lambda: (plate('#FBFAF6', 1.0), [(slice_of_bread(x, y, 0.05, 0.4, t, ('#FBD24A', '#F6BE2A', '#FFE48A')), [put(cube(1, 0.7, 0.4, 0.2), mat(rnd.choice(('#D6301E', '#4E9E30', '#E8B7D2')), rough=0.3), x + px, y + py, 0.21, rnd.uniform(0, 90), 0.035) for px, py in spots(20, 0.26, 0.06)]) for x, y, t in ((-0.42, 0.16, 14), (0.42, 0.2, -12))], DIP(KETCHUP, 0.02, -0.56)), 44)
dish('club-sandwich', 'club sandwich with fries, club sandwich, veg cheese grill sandwich', 'sun', lambda: (board(1.1, 0.78), [sandwich(x, y, 0.1, t, 0.4) for x, y, t in ((-0.56, 0.16, 0), (0.16, 0.2, 10))], fries(0.7, -0.1, 0.12, 40, 0.28), DIP(KETCHUP, -0.1, -0.5, 0.1)), 34, 2.4, (0, 0, 0.2))
dish('samosa-pav', 'samosa pav, cheese vada pav, schezwan vada pav', 'teal', lambda: (board(1.0, 0.72), vada_pav(-0.3, 0.1, 0.1, 25), samosa(0.5, 0.1, 0.1, 0.36, -10), chilli(0.2, -0.5, 0.1, 0.2, 10)), 36, 2.5)


# Burgers, pizza, pasta
def burgers(name, words, ground, filling, extra=None, **more):
    dish(name, words, ground, lambda: (round_board(0.95), burger(0, 0.04, 0.08, 0.48, filling, **more), fries(0.72, 0.0, 0.1, 20, 0.2), extra and extra(), sauce_pot(-0.66, -0.3, 0.08, *MAYO, r=0.17)), 24, 2.2, (0, 0, 0.44))


burgers('paneer-burger', 'crispy paneer burger, classic veg burger, corn and cheese burger', 'teal', ('#F3C56A', '#DDA040', '#FBDD9A'), crisp=True)
burgers('double-burger', 'double lamb smash, smashed chicken burger, nashville hot chicken burger', 'cream', ('#A8361A', '#8A240E', '#C9522C'), double=True)
burgers('bean-burger', 'black bean burger, mushroom swiss burger', 'sky', ('#4E3324', '#3A2418', '#684A38'))
burgers('egg-burger', 'fried egg burger, fish fillet burger', 'lilac', ('#FBF3E0', '#F3DFB4', '#FFFDF6'))


def pizzas(name, words, ground, make, count, gap=0.18, herb='basil', base='plain'):
    def serve():
        round_board(1.12)
        pizza(0, 0, 0.08, kind=base)
        for i, (x, y) in enumerate(spots(count, 0.7, gap)):
            make(x, y, 0.2, i)
        for x, y in spots(9, 0.62, 0.2):
            leaf(x, y, 0.24, 0.07, kind=herb)
    dish(name, words, ground, serve, 54, 2.6)


pizzas('mushroom-pizza', 'wild mushroom and truffle pizza, mushroom pizza', 'sky', mushroom, 20)
pizzas('pesto-pizza', 'pesto verde pizza, pesto pizza', 'cream', lambda x, y, z, i: put(flat(0.1, lambda a: 1 + 0.2 * math.sin(5 * a), rough=0.1, edge=3), mat('#6E9A2C', '#567E1E', '#88B244', rough=0.3, coat=0.3), x, y, z - 0.02, 0, 0.13), 15, 0.26)
pizzas('corn-pizza', 'corn and jalapeno pizza, spicy veggie pizza', 'blush', lambda x, y, z, i: bean('#FFD23F', '#F7BE1E', size=0.035)(x, y, z, i) if i % 4 else put(ring(0.7, 0.3), mat('#4E9E30', rough=0.2, coat=0.4), x, y, z, 0, 0.07), 90, 0.09)
pizzas('sausage-pizza', 'chicken sausage and onion pizza, meat feast pizza, chicken keema pizza', 'sun', lambda x, y, z, i: onion(x, y, z - 0.02, 0.1) if i % 3 == 0 else put(flat(0.3, rough=0.05, edge=6), mat('#C9764A', '#B05C32', '#DD9468', scale=22, rough=0.25, coat=0.4), x, y, z - 0.02, 0, 0.09), 26)
pizzas('cheese-pizza', 'four cheese pizza', 'plum', lambda x, y, z, i: put(flat(0.1, lambda a: 1 + 0.2 * math.sin(3 * a + i), rough=0.1, edge=3), mat(*(('#FFFBEF', '#F6E9C4'), ('#FFB92B', '#F09E1A'), ('#DDE2D0', '#9AAFC0'))[i % 3], rough=0.2, coat=0.4), x, y, z - 0.02, 0, 0.1), 24)
dish('pasta-pink', 'pink sauce pasta, prawn linguine, mushroom fettuccine', 'sky', pasta(('#F9C9A4', '#F3AE82', '#FCDDC4'), '#2E3B45', lambda z, r: pieces(7, r * 0.6, z + 0.17, mushroom, 0.3)), 50)
dish('lasagne', 'baked vegetable lasagne, chicken lasagne, spinach and ricotta ravioli, chicken enchiladas, bean enchiladas', 'clay', lambda: (plate('#FBFAF6', 1.0), [put(cube(0.5, 0.38, 0.035, 0.03), mat(*tone, scale=6, rough=0.35, coat=0.2, bump=0.3), 0, 0.06, 0.09 + 0.062 * i, 12) for i, tone in enumerate((('#F6DFA8', '#EBC87E'), ('#C93A1A', '#A82B12')) * 3 + (('#FFE7A0', '#FBCF62', '#E08A2E'),))], [leaf(x, y + 0.06, 0.53, 0.1, 100 * i, 'basil') for i, (x, y) in enumerate(((-0.1, 0), (0.06, 0.04), (0, -0.08)))], tomato(-0.66, -0.36, 0.06, 0.13)), 40)
dish('risotto', 'mushroom risotto, paella', 'mint', rice_pot((('#F6E3B8', 0.7), ('#EBCF92', 0.3)), lambda lift, r: on(lift, mushroom, 12, r * 0.7, 0.26, 0.05), '#FFFFFF', 12, False))
dish('loaded-fries', 'cheese loaded fries, chilli chicken loaded fries, peri peri fries, parmesan truffle fries, masala fries', 'plum', lambda: (plate('#2E3B45', 0.95), fries(0, 0.04, 0.08, 110, 0.6), [put(flat(0.03, lambda a: 0.8 + 0.2 * math.sin(5 * a), edge=3, rough=0.05), mat('#FFC23A', '#F9AF1E', rough=0.15, coat=0.5), x, y, 0.3 - 0.16 * math.hypot(x, y), 0, (0.15, 0.12, 1)) for x, y in spots(9, 0.42, 0.22)], [put(cube(1, 1, 1, 0.25), mat(rnd.choice(('#D6301E', '#4E9E30')), rough=0.2, coat=0.4), x, y, 0.33 - 0.2 * math.hypot(x, y), 30, 0.03) for x, y in spots(30, 0.46, 0.08)]), 44)
dish('english-breakfast', 'full english breakfast, chicken sausage and eggs, sausage', 'blush', lambda: (plate('#FBFAF6', 1.1), [(put(flat(0.05, lambda a: 1 + 0.1 * math.sin(3 * a + x * 9), rough=0.03, edge=5), mat('#FFFEF8', '#F9F5E8', rough=0.25, coat=0.3), x, y, 0.05, 0, (0.3, 0.28, 1)), put(ball(3), mat('#F9A825', '#F7B733', rough=0.2, coat=0.5), x, y, 0.1, 0, (0.12, 0.12, 0.07))) for x, y in ((-0.4, 0.36), (0.2, 0.44))], [rolls(-0.42, -0.12 - 0.2 * i, 0.05, 0.3, 0.085, 8, ('#B9411F', '#A03214')) for i in range(2)], slice_of_bread(0.56, -0.02, 0.06, 0.28, 20), [bean('#C9521F', '#B03E10', size=0.05)(0.1 + x, -0.46 + y, 0.09, i) for i, (x, y) in enumerate(spots(34, 0.24, 0.07))], tomato(0.5, -0.5, 0.06, 0.15)), 48)
dish('boiled-egg', 'boiled egg, eggs', 'teal', lambda: (plate('#2E3B45', 0.8), [egg_half(x, y, 0.11, i, 0.2) for i, (x, y) in enumerate(THREE)], herbs(6, 0.5, 0.1, 0.06)), 46)
