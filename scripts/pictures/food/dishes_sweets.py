"""Sweets, cakes and drinks."""
import math

from cook import *
from menu import *
from shapes import *
from sweet import *
from table import *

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


dish('kulfi', 'kulfi, malai kulfi, ice cream, dessert, veg', 'clay', lambda: (plate('#FBFAF6', 1.0), kulfi(0.06, 0.36, 0.05, 10), kulfi(0.0, -0.02, 0.05, 4, ('#C9DC9A', '#B5CC7E')), kulfi(0.06, -0.4, 0.05, -4, ('#F9C6A0', '#F4AE7C')), slivers(36, 0.8, 0.07), [rose(x, y, 0.08) for x, y in spots(7, 0.85, 0.3, 0.6)]), 52)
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
