"""Curries, rice, breads and whole meals."""
import math

from cook import *
from menu import *
from shapes import *
from sweet import *
from table import *

# Curries
dish('butter-chicken', 'butter chicken, murgh makhani, chicken, curry, north indian, main course', 'cream', pot(BUTTER_RED, bread_kind='naan', make=chunk(*CHICKEN), swirl=True, butter=True))
dish('paneer-butter-masala', 'paneer butter masala, paneer makhani, shahi paneer, paneer, curry, north indian, punjabi, veg, main course', 'lilac', pot(('#EF8431', '#E36C1E', '#F8A557'), bread_kind='naan', make=paneer, count=11, swirl=True))
dish('dal-makhani', 'dal makhani, black dal, dal, lentils, north indian, punjabi, veg, main course', 'clay', pot(DARK, make=bean('#3A1A10', '#55291A'), count=60, gap=0.09, swirl=True, butter=True, leaves=5))
dish('dal-tadka', 'dal tadka, yellow dal, dal fry, dal, lentils, north indian, veg, main course', 'teal', pot(YELLOW, 'steel', 'roti', make=bean('#F3C04B', '#E7A92E', size=0.045), count=50, gap=0.08, chillies=2, ginger=True))
dish('chole', 'chole, chana masala, chickpeas, north indian, punjabi, veg, main course', 'sun', pot(BROWN, 'iron', make=bean('#E0A55C', '#C98840', size=0.085), count=55, gap=0.13, chillies=2, ginger=True))
dish('rajma', 'rajma, rajma chawal, kidney beans, north indian, punjabi, veg, main course', 'mint', pot(('#A8431D', '#8C3312', '#C25A2C'), '#FBFAF6', make=bean('#7A2418', '#942F1F', size=0.075, long=1.5), count=50, gap=0.14, butter=True))
dish('palak-paneer', 'palak paneer, spinach, paneer, north indian, veg, main course', 'blush', pot(SPINACH, bread_kind='roti', make=paneer, count=11, swirl=True, leaves=0))
dish('kadai-paneer', 'kadai paneer, paneer tikka masala, paneer, north indian, veg, main course', 'green check', pot(RED, make=lambda x, y, z, i: paneer(x, y, z, i) if i % 2 else put(cube(1, 0.8, 0.3, 0.15), mat(('#4E9A2C', '#D6301E', '#E8B7D2')[i // 2 % 3], rough=0.2, coat=0.4), x, y, z, (12, -14, 40 * i), 0.12), count=20, gap=0.19, chillies=1))
dish('chicken-tikka-masala', 'chicken tikka masala, chicken curry, chicken, curry, north indian, main course', 'slate', pot(RED, bread_kind='naan', make=chunk('#C9561F', '#A33C10', '#E8833C', '#4A1B0E', size=0.17), count=9, swirl=True))
dish('rogan-josh', 'rogan josh, mutton curry, lamb, mutton, kashmiri, north indian, main course', 'plum', pot(('#A32A12', '#861E0B', '#C2421F'), make=chunk(*LAMB, size=0.19), count=8, gap=0.28, ginger=True))
dish('fish-curry', 'fish curry, goan fish curry, kerala fish curry, seafood, fish, goan, kerala, coastal, main course', 'sky', pot(('#E98A2A', '#D8741A', '#F3A64E'), 'iron', make=fish_steak, count=6, gap=0.42, leaves=4, chillies=2))
dish('prawn-curry', 'prawn curry, prawns, malabar prawn, seafood, coastal, kerala, bengali, main course', 'teal', pot(YELLOW, '#F3E4CB', make=lambda x, y, z, i: prawn(x, y, z, 60 * i), count=9, gap=0.3, chillies=1))
dish('egg-curry', 'egg curry, anda curry, egg, north indian, main course', 'blue stripes', pot(RED, make=egg_half, count=6, gap=0.38, leaves=9))
dish('malai-kofta', 'malai kofta, kofta, north indian, mughlai, veg, main course', 'sun', pot(('#F0A550', '#E58F36', '#F8C27C'), '#FFFFFF', make=lambda x, y, z, i: put(ball(4), mat('#C97A30', '#A95C1C', rough=0.3, coat=0.3, bump=0.4), x, y, z + 0.05, size=0.17), count=5, gap=0.42, swirl=False, leaves=6))
dish('navratan-korma', 'navratan korma, veg korma, mixed vegetables, mughlai, north indian, veg, main course', 'plum check', pot(WHITE, make=lambda x, y, z, i: chunk(*(('#F2762B', '#E0621B'), ('#5FA63C', '#7DBB52'), ('#FFF6DA', '#F6E3B0'), ('#FBD33F', '#F1BC22'))[i % 4], size=0.1)(x, y, z, i), count=26, gap=0.16))
dish('thai-green-curry', 'thai green curry, thai curry, thai, asian, main course', 'darkwood', pot(('#A9C36A', '#93B052', '#C3D88C'), '#2E3B45', make=lambda x, y, z, i: chunk(*(('#FFF6DA', '#F6E3B0'), ('#5FA63C', '#3F8B2B'), ('#E9472C', '#D6301E'), ('#F6E2C0', '#E3B77E'))[i % 4], size=0.12)(x, y, z, i), count=18, gap=0.2, chillies=2))
dish('sambar', 'sambar, sambhar, south indian, lentils, veg', 'green check', pot(SAMBAR, 'steel', make=lambda x, y, z, i: chunk(*(('#F2762B', '#E0621B'), ('#6FA63C', '#527F2B'), ('#D6402E', '#EE6A4E'))[i % 3], size=0.11)(x, y, z, i), count=14, gap=0.2, chillies=2))
dish('kadhi-pakora', 'kadhi pakora, kadhi, punjabi, gujarati, north indian, veg, main course', 'clay', pot(('#F4C843', '#EAB528', '#FADB70'), '#FFFFFF', make=chunk(*CRUST, size=0.17), count=7, gap=0.32, chillies=2))
dish('aloo-gobi', 'aloo gobi, mixed veg, sabzi, potato, cauliflower, north indian, veg, main course', 'mint', pot(('#E0A32A', '#C98917', '#F0BC4E'), 'iron', make=lambda x, y, z, i: chunk(*(('#F6D36B', '#EBBE42'), ('#FBEFC4', '#F2DC9A'))[i % 2], size=0.13)(x, y, z + 0.03, i), count=30, gap=0.17, chillies=1))

# Rice
dish('chicken-biryani', 'chicken biryani, hyderabadi biryani, dum biryani, biryani, rice, hyderabadi, chicken, main course', 'plum', rice_pot(BIRYANI, lambda lift, r: [drumstick(x, y, lift(x, y) - 0.06, 0.27, turn + 150) for x, y, turn in around(3, r * 0.42, 0.5)]))
dish('veg-biryani', 'veg biryani, vegetable biryani, biryani, rice, veg, main course', 'sun', rice_pot(BIRYANI, lambda lift, r: on(lift, lambda x, y, z, i: chunk(*(('#F2762B', '#E0621B'), ('#5FA63C', '#7DBB52'), ('#FBEFC4', '#F2DC9A'))[i % 3], size=0.08)(x, y, z, i), 22, r * 0.8, 0.16)))
dish('mutton-biryani', 'mutton biryani, lucknowi biryani, biryani, rice, mutton, main course', 'slate', rice_pot((('#F7E3AE', 0.5), ('#E9A13A', 0.25), ('#FFF6E0', 0.25)), lambda lift, r: on(lift, chunk(*LAMB, size=0.18), 7, r * 0.66, 0.33)))
dish('egg-biryani', 'egg biryani, biryani, rice, egg, main course', 'clay', rice_pot(BIRYANI, lambda lift, r: on(lift, egg_half, 5, r * 0.58, 0.38, 0.05), 'kadhai'))
dish('paneer-biryani', 'paneer biryani, biryani, rice, paneer, veg, main course', 'teal', rice_pot(SAFFRON, lambda lift, r: on(lift, lambda x, y, z, i: paneer(x, y, z, i, ('#F7C56A', '#E98E35', '#FFE2A8'), 0.1), 11, r * 0.72, 0.24, 0.04), 'kadhai'))
dish('jeera-rice', 'jeera rice, steamed rice, plain rice, rice, pulao, north indian, veg', 'mint', rice_pot((('#FFFDF4', 0.93), ('#7A4A22', 0.07)), lambda lift, r: None, '#B4683A', 14, False))
dish('lemon-rice', 'lemon rice, rice, south indian, veg, main course', 'sky', rice_pot((('#FBDD5B', 0.75), ('#F7CF38', 0.25)), lambda lift, r: (on(lift, bean('#C9783A', '#A95C22', size=0.045), 26, r * 0.85, 0.1), on(lift, lambda x, y, z, i: leaf(x, y, z + 0.03, 0.09, kind='basil'), 8, r * 0.7, 0.2)), '#FFFFFF', 0, False))
dish('curd-rice', 'curd rice, thayir sadam, rice, south indian, veg, main course', 'green check', rice_pot((('#FFFEFA', 0.6), ('#F7F4EA', 0.4)), lambda lift, r: on(lift, lambda x, y, z, i: put(ball(2), mat('#C4122B', rough=0.1, coat=0.8), x, y, z + 0.02, size=0.032), 30, r * 0.7, 0.07), '#B4683A', 8, False))
dish('fried-rice', 'fried rice, veg fried rice, schezwan rice, rice, chinese, indo chinese, veg, main course', 'darkwood', rice_pot((('#FBE9BF', 0.6), ('#F1CE82', 0.4)), lambda lift, r: strips(110, r, 0.6 * 0 + 0.26, 0.2, '#F2762B', '#5FA63C', '#D6301E', '#FFD23F', size=0.05), '#2E3B45', 0, False), 50)
dish('khichdi', 'khichdi, dal khichdi, rice, gujarati, comfort food, veg, main course', 'lilac', rice_pot((('#F6CF5A', 0.6), ('#EDBD3C', 0.3), ('#FBE9A8', 0.1)), lambda lift, r: put(flat(0.03, rough=0.0, edge=4), mat('#FFE99A', rough=0.05, coat=1), 0, 0, lift(0, 0), size=(0.2, 0.17, 1)), '#B4683A', 10, False))
dish('pulao', 'veg pulao, kashmiri pulao, pulao, rice, north indian, veg, main course', 'blush', rice_pot(SAFFRON, lambda lift, r: (on(lift, bean('#5FA63C', '#7DBB52', size=0.04), 40, r * 0.85, 0.08), on(lift, bean('#B9773A', '#D9995A', size=0.05, long=1.7), 14, r * 0.8, 0.15)), '#FFFFFF', 10, True))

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
dish('non-veg-thali', 'non veg thali, chicken thali, thali, meal, main course', 'teal', thali_meal(((BUTTER_RED, chunk(*CHICKEN, size=0.08), 5), (('#A32A12', '#861E0B'), chunk(*LAMB, size=0.08), 5), (YELLOW, BEANS, 8), (('#FFFDF6', '#F7F2E4'), None, 0), (BROWN, lambda x, y, z, i: egg_half(x, y, z, size=0.07), 2), (SPINACH, BEANS, 5)), 'naan', BIRYANI), 56, 2.5)
