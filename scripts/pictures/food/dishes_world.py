"""Food from elsewhere that India has made its own."""
import math

from cook import *
from menu import *
from shapes import *
from sweet import *
from table import *

# Dumplings and Chinese
dish('steamed-momos', 'momos, steamed momos, veg momos, chicken momos, dumplings, dim sum, tibetan, chinese, snacks', 'clay', lambda: (steamer(), [momo(x, y, 0.16, 0.22, 50 * i) for i, (x, y) in enumerate([(0, 0)] + [(0.5 * math.cos(a), 0.5 * math.sin(a)) for a in [math.tau * j / 6 for j in range(6)]])], sauce_pot(0.92, -0.82, 0, '#D9341A', '#B9240E', '#EE5B32', r=0.24)), 48)
dish('fried-momos', 'fried momos, kurkure momos, tandoori momos, momos, dumplings, chinese, snacks', 'slate', lambda: (plate('#F3E4CB', 1.0), [momo(x, y, 0.05, 0.21, 50 * i, True) for i, (x, y) in enumerate(((-0.5, 0.3), (-0.06, 0.46), (0.4, 0.36), (-0.3, -0.06), (0.16, 0.04), (-0.5, -0.34), (0.0, -0.4)))], sauce_pot(0.56, -0.3, 0.05, '#D9341A', '#B9240E', '#EE5B32', r=0.23), herbs(8, 0.6, 0.3, 0.05)), 46)


def steamer():
    cane = mat('#DDB274', '#C99755', scale=6, stretch=(6, 6, 1), rough=0.6, bump=0.2)
    put(lathe([(0, 0.12), (0.8, 0.12), (0.83, 0.26), (0.92, 0.27), (0.93, 0.02), (0, 0.0)]), cane)
    for h in (0.06, 0.22):
        put(ring(0.935, 0.025), mat('#B9823F', rough=0.5), z=h)
    for i in range(-5, 6):
        put(cube((0.64 - (i * 0.14) ** 2) ** 0.5, 0.05, 0.012, 0.006), cane, 0, i * 0.14, 0.13)


dish('hakka-noodles', 'hakka noodles, noodles, chowmein, chow mein, schezwan noodles, chinese, indo chinese, main course', 'red check', lambda: wok_noodles(('#E9B25A', '#D99A3E', '#F3C97E')), 50)


def wok_noodles(tones, vessel='#2E3B45', extra=None, colours=('#F2762B', '#5FA63C', '#D6301E', '#C3DA8B')):
    level, wide = bowl(vessel, 0.86, 0.4)
    noodles(wide * 0.97, level - 0.02, *tones)
    strips(70, wide, level, 0.24, *colours, size=0.1)
    if extra:
        extra(level, wide)
    herbs(10, wide * 0.6, level + 0.25, 0.06)
    for i in (0, 1):
        put(tube([(0.55 + 0.1 * i, -1.1, 0.05), (0.75 + 0.08 * i, 0, 0.3), (0.95 + 0.06 * i, 1.2, 0.55)], 0.022, taper=lambda t: 0.7 + 0.5 * t), mat('#7520A1', rough=0.3, coat=0.4))


dish('ramen', 'ramen, noodle soup, thukpa, japanese, asian, main course', 'slate', lambda: (wok_noodles(('#F7DC96', '#EFCB77', '#FBE9B8'), '#B9341F', lambda z, r: (egg_half(-0.3, 0.2, z + 0.2), egg_half(-0.32, -0.16, z + 0.2), put(cube(0.02, 0.24, 0.2, 0.01), mat('#1E2A22', rough=0.4), 0.1, 0.5, z + 0.28, (0, 10, 95)))),), 50)
dish('maggi', 'maggi, masala maggi, instant noodles, noodles, cafe, snacks, veg', 'sun', lambda: wok_noodles(('#F6C84F', '#EDB532', '#FADB7E'), '#7520A1'), 50)
dish('gobi-manchurian', 'gobi manchurian, veg manchurian, manchurian, chinese, indo chinese, starter, veg', 'teal', pot(('#7A2E12', '#5E200A', '#9A4420'), '#FBFAF6', make=lambda x, y, z, i: chunk('#A8441A', '#8A3110', '#C9632C', size=0.16)(x, y, z + 0.06, i), count=17, gap=0.23, leaves=16))
dish('chilli-paneer', 'chilli paneer, paneer chilli, chinese, indo chinese, starter, paneer, veg', 'darkwood', pot(('#A8361A', '#8A260E', '#C9522C'), '#FBFAF6', make=lambda x, y, z, i: paneer(x, y, z + 0.06, i, ('#EFA552', '#D97F2C', '#F8C786')) if i % 3 else put(cube(1, 0.8, 0.3, 0.15), mat(('#4E9A2C', '#D6301E', '#F6C430')[i // 3 % 3], rough=0.2, coat=0.4), x, y, z + 0.07, (12, -14, 40 * i), 0.13), count=26, gap=0.18, leaves=8))
dish('chilli-chicken', 'chilli chicken, chicken 65, dragon chicken, chinese, indo chinese, starter, chicken', 'sun', pot(('#8A2A12', '#701E08', '#A83E1E'), '#2E3B45', make=lambda x, y, z, i: chunk('#C4421C', '#A32E0E', '#E26A38', size=0.16)(x, y, z + 0.06, i) if i % 3 else put(cube(1, 0.8, 0.3, 0.15), mat(('#4E9A2C', '#F6C430', '#E8B7D2')[i // 3 % 3], rough=0.2, coat=0.4), x, y, z + 0.07, (12, -14, 40 * i), 0.12), count=24, gap=0.2, leaves=8, chillies=1))
dish('spring-rolls', 'spring rolls, veg spring roll, chinese, starter, snacks, veg', 'blush', lambda: (board(1.1, 0.8), [rolls(-0.5 + 0.2 * i, 0.12, 0.1, 0.42, 0.1, 78) for i in range(5)], [rolls(-0.4 + 0.2 * i, 0.14, 0.27, 0.42, 0.1, 82) for i in range(3)], sauce_pot(0.74, 0.1, 0.1, '#E2451C', '#C4300E', '#F07040', r=0.25), herbs(6, 0.3, 0.45, 0.05)), 46)
dish('manchow-soup', 'manchow soup, hot and sour soup, sweet corn soup, tomato soup, soup, chinese, starter', 'lilac', pot(('#C97A2E', '#B3651F', '#DC9448'), '#FFFFFF', make=lambda x, y, z, i: put(cube(1, 0.4, 0.3, 0.15), mat(('#F2762B', '#5FA63C', '#FFD23F')[i % 3], rough=0.2, coat=0.4), x, y, z, 37 * i, 0.05), count=34, gap=0.12, leaves=12))

# Wraps, burgers, pizza
dish('kathi-roll', 'kathi roll, paneer roll, chicken roll, egg roll, frankie, kolkata roll, rolls, wraps, street food', 'mint', lambda: (board(1.15, 0.8), wrap(-0.05, 0.3, 0.1, 0.66, 0.17, 14, stripe='#7520A1'), wrap(0.1, -0.12, 0.1, 0.66, 0.17, 8, stripe='#7520A1'), sauce_pot(-0.76, -0.52, 0.1, *GREEN_CHUTNEY, r=0.19), onion(0.6, -0.56, 0.1, 0.14), onion(0.42, -0.6, 0.11, 0.12)), 48)
dish('shawarma', 'shawarma, chicken shawarma, falafel wrap, doner, lebanese, arabic, wraps', 'plum', lambda: (board(1.15, 0.8), wrap(-0.05, 0.3, 0.1, 0.66, 0.18, 14, stripe='#F3BE3B'), wrap(0.1, -0.12, 0.1, 0.66, 0.18, 8, stripe='#F3BE3B'), sauce_pot(-0.74, -0.5, 0.1, *MAYO, r=0.2), fries(0.45, -0.55, 0.12, 16, 0.2)), 48)
dish('veg-burger', 'veg burger, aloo tikki burger, burger, fast food, american, veg', 'sun', lambda: (board(1.0, 0.72), burger(-0.28, 0.04, 0.1, 0.44, ('#D99A3E', '#BF7A26', '#E8B55C'), crisp=True), fries(0.6, 0.0, 0.13, 34, 0.28), sauce_pot(0.52, -0.5, 0.1, '#D9341A', '#B9240E', r=0.17)), 26, 2.25, (0, 0, 0.38))
dish('chicken-burger', 'chicken burger, zinger burger, burger, fast food, american, chicken', 'plum', lambda: (board(1.0, 0.72, True), burger(0.0, 0.02, 0.1, 0.5, ('#C9762E', '#A95A1A', '#E09A4C'), crisp=True), fries(0.76, 0.1, 0.13, 26, 0.2), fries(-0.74, 0.14, 0.13, 22, 0.18), tomato(-0.6, -0.4, 0.1, 0.13), sauce_pot(0.6, -0.42, 0.1, *MAYO, r=0.16)), 24, 2.2, (0, 0, 0.42))
dish('cheese-burger', 'cheese burger, double cheese burger, burger, fast food, american', 'clay', lambda: (round_board(0.95), burger(0.0, 0.0, 0.08, 0.46, double=True), chilli(0.66, -0.4, 0.08, 0.14, 30), tomato(-0.62, -0.34, 0.08, 0.14), tomato(-0.7, -0.08, 0.08, 0.12), fries(0.7, 0.1, 0.1, 18, 0.18)), 22, 2.2, (0, 0, 0.48))
dish('french-fries', 'french fries, fries, peri peri fries, masala fries, snacks, sides, veg', 'red check', lambda: (board(0.95, 0.66), fries_cup(-0.34, 0.14, 0.1, 1.25), fries_cup(0.42, 0.22, 0.1, 1.1, '#7520A1'), fries(0.0, -0.34, 0.12, 12, 0.18), sauce_pot(0.5, -0.36, 0.1, '#D9341A', '#B9240E', r=0.18), sauce_pot(-0.6, -0.42, 0.1, *MAYO, r=0.16)), 34, 2.05, (0, 0, 0.32))
dish('hot-dog', 'hot dog, sausage, fast food, american', 'blue stripes', lambda: (board(1.1, 0.7), [hot_dog(0, y, 0.1, t) for y, t in ((0.28, 5), (-0.2, -4))]), 44)


def hot_dog(x, y, z, turn):
    with at(x, y, z, turn):
        for side in (-1, 1):
            put(hull([(-0.62, side * 0.13, 0.13, 0.12), (0.62, side * 0.13, 0.13, 0.12)], 3), mat('#EDB162', '#DB9440', '#F7CC8C', scale=2, rough=0.35, coat=0.2))
        put(hull([(-0.7, 0, 0.24, 0.09), (0.7, 0, 0.24, 0.09)], 3), mat('#B9411F', '#A03214', '#CF5C36', scale=7, rough=0.2, coat=0.6))
        put(tube([(-0.62 + i * 0.08, 0.055 * (-1) ** i, 0.335) for i in range(16)], 0.022), mat('#FBC92B', rough=0.2, coat=0.5))


dish('pizza-margherita', 'margherita pizza, margherita, cheese pizza, pizza, italian, veg', 'green check', lambda: (round_board(1.12), pizza(0, 0, 0.08)), 54, 2.6)
dish('pizza-farmhouse', 'farmhouse pizza, veg pizza, veggie pizza, pizza, italian, veg', 'wood', lambda: (round_board(1.12), pizza(0, 0, 0.08, kind='veggie')), 54, 2.6)
dish('pizza-paneer', 'paneer pizza, tandoori paneer pizza, pizza, italian, veg', 'plum', lambda: (round_board(1.12), pizza(0, 0, 0.08, kind='paneer')), 54, 2.6)
dish('pizza-pepperoni', 'pepperoni pizza, pepperoni, pizza, italian', 'slate', lambda: (round_board(1.12), pizza(0, 0, 0.08, kind='pepperoni')), 54, 2.6)
dish('pizza-chicken', 'chicken pizza, chicken tikka pizza, bbq chicken pizza, pizza, italian', 'teal', lambda: (round_board(1.12), pizza(0, 0, 0.08, kind='chicken')), 54, 2.6)


def pasta(tones, vessel='#FFFFFF', extra=None):
    def build():
        plate('#FBFAF6', 1.05)
        with at(0, 0, 0.04):
            level, wide = bowl(vessel, 0.78, 0.32)
            gravy(level, wide, *tones, oil=False)
            penne(wide, level, 0.16, *tones)
            if extra:
                extra(level, wide)
            for x, y in spots(7, wide * 0.6, 0.2):
                leaf(x, y, level + 0.23 - 0.1 * math.hypot(x, y), 0.08, kind='basil')
    return build


dish('pasta-red', 'red sauce pasta, arrabbiata, penne arrabbiata, pasta, italian, veg, main course', 'cream', pasta(('#F3A35C', '#E9743A', '#F9C283'), extra=lambda z, r: [tomato(x, y, z + 0.17, 0.08) for x, y in spots(5, r * 0.6, 0.25)]), 50)
dish('pasta-white', 'white sauce pasta, alfredo, penne alfredo, mac and cheese, pasta, italian, veg, main course', 'slate', pasta(('#FFF0CC', '#FBE2AC', '#FFF8E6'), '#2E3B45', lambda z, r: strips(26, r, z, 0.18, '#5FA63C', '#D6301E', '#FFD23F', size=0.06)), 50)
dish('spaghetti', 'spaghetti, bolognese, pasta, italian, main course', 'red check', lambda: (plate('#FBFAF6', 1.05), spaghetti()), 50)


def spaghetti():
    noodles(0.7, 0.08, '#F9DC8F', '#F3CB6C', '#FBE7B2', count=130, height=0.28)
    put(flat(0.1, lambda a: 1 + 0.14 * math.sin(5 * a) + 0.08 * math.sin(9 * a), rough=0.1, grain=8, edge=3, dome=0.12), mat('#C93A1A', '#A82B12', '#E05C34', scale=12, rough=0.25, coat=0.4, bump=0.8, grain=30), 0, 0.02, 0.3, 0, (0.42, 0.42, 0.7))
    for i in range(3):
        put(lump(i), mat('#8A4420', '#6E3012', rough=0.3, coat=0.3, bump=0.5), 0.17 * math.cos(i * 2.1), 0.17 * math.sin(i * 2.1), 0.47, size=0.105)
    for i in range(3):
        leaf(0.05 * math.cos(i * 2), 0.05 * math.sin(i * 2), 0.58, 0.12, 120 * i, 'basil')


dish('spaghetti-garlic', 'aglio e olio', 'green check', lambda: (plate('#FBFAF6', 1.05), noodles(0.7, 0.08, '#F9DC8F', '#F3CB6C', '#FBE7B2', count=130, height=0.28), [put(flat(0.1, rough=0.05, edge=4), mat('#FFF3D0', '#EBC27A', rough=0.3, coat=0.3), x, y, 0.37 - 0.3 * (x * x + y * y), (rnd.uniform(-15, 15), 10, 0), 0.05) for x, y in spots(14, 0.45, 0.14)], herbs(14, 0.45, 0.36, 0.06)), 50)
dish('sandwich', 'sandwich, grilled sandwich, bombay sandwich, club sandwich, cafe, snacks, breakfast, veg', 'lilac', lambda: (board(1.1, 0.78), sandwich(-0.36, 0.1, 0.1, 0, 0.5), sandwich(0.45, 0.2, 0.1, 14, 0.46), sauce_pot(0.78, -0.42, 0.1, '#D9341A', '#B9240E', r=0.17), fries(-0.2, -0.5, 0.12, 20, 0.22)), 34, 2.4, (0, 0, 0.2))
dish('tacos', 'tacos, taco, nachos, mexican, snacks', 'sun', lambda: (board(1.15, 0.75), [taco(-0.5 + 0.5 * i, 0.1, 0.1, 70, 0.42) for i in range(3)], lemon(-0.5, -0.52, 0.1, 0.17, 20, True), lemon(-0.2, -0.58, 0.1, 0.15, -10, True), sauce_pot(0.6, -0.5, 0.1, *GREEN_CHUTNEY, r=0.19)), 38, 2.4)
dish('burrito-bowl', 'burrito bowl, rice bowl, buddha bowl, burrito, mexican, healthy, main course', 'clay', lambda: sectors(), 56, 2.3)


def sectors():
    level, wide = bowl('#2E3B45', 0.88, 0.42)
    lift = grains(wide * 0.98, 0.12, (('#FFFDF4', 0.8), ('#F4EBD0', 0.2)), level - 0.03, 900)
    parts = (lambda x, y, z, i: bean('#4A1D14', '#662B1E', size=0.05, long=1.4)(x, y, z, i), lambda x, y, z, i: bean('#FFD23F', '#F7BE1E', size=0.045)(x, y, z, i), lambda x, y, z, i: put(cube(1, 1, 1, 0.25), mat('#D6301E', '#EE5232', rough=0.2, coat=0.5), x, y, z, 40 * i, 0.045), lambda x, y, z, i: put(cube(1, 1, 1, 0.3), mat('#9CC24E', '#C3DA7E', rough=0.35), x, y, z, 40 * i, 0.05), lambda x, y, z, i: chunk('#B9622B', '#9A4A18', size=0.055)(x, y, z, i))
    for k, make in enumerate(parts):
        a = math.tau * k / len(parts)
        for i, (x, y) in enumerate(spots(34, 0.25, 0.065)):
            px, py = x + 0.5 * math.cos(a), y + 0.5 * math.sin(a)
            make(px, py, lift(px, py) + 0.06, i)
    put(flat(0.05, rough=0.05, edge=3, dome=0.08), mat('#FFFDF6', rough=0.3, coat=0.3), 0, 0, lift(0, 0), size=(0.18, 0.18, 1))
    leaf(0, 0, lift(0, 0) + 0.15, 0.09)


dish('sushi', 'sushi, maki, sushi platter, nigiri, japanese, asian, main course', 'slate', lambda: (board(1.15, 0.75), [maki(-0.82 + 0.36 * i, 0.38, 0.1, r=0.17) for i in range(5)], [maki(-0.82 + 0.36 * i, 0.0, 0.1, ('#F7C948', '#FADB7E'), 0.17, True) for i in range(3)], nigiri(0.36, 0.0, 0.1, 72), nigiri(0.74, 0.0, 0.1, 72, ('#F25C3D', '#F58A70')), nigiri(-0.7, -0.42, 0.1, 10), sauce_pot(0.66, -0.46, 0.1, '#3A1B12', '#2A100A', r=0.17), put(lump(2), mat('#9CC24E', '#86AE3A', rough=0.6, bump=0.4), 0.22, -0.46, 0.14, size=0.07)), 46)
dish('green-sushi', 'green sushi platter, asparagus tempura maki, cucumber and cream cheese maki, avocado maki, inari nigiri', 'blush', lambda: (board(1.15, 0.75), [maki(-0.82 + 0.36 * i, 0.38, 0.1, ('#8CC152', '#A9D477')) for i in range(5)], [maki(-0.82 + 0.36 * i, 0.0, 0.1, ('#FFF6DA', '#F4E3B0')) for i in range(3)], [nigiri(x, y, 0.1, turn, ('#D9A04A', '#E3B05E')) for x, y, turn in ((0.36, 0.0, 72), (0.74, 0.0, 72), (-0.7, -0.42, 10))], sauce_pot(0.66, -0.46, 0.1, '#3A1B12', '#2A100A', r=0.17), put(lump(2), mat('#9CC24E', '#86AE3A', rough=0.6, bump=0.4), 0.22, -0.46, 0.14, size=0.07)), 46)

# Salads and healthy food
dish('greek-salad', 'greek salad, salad, feta, healthy, continental, veg', 'sky', lambda: salad('#FFFFFF', lambda x, y, z, i: (lambda: tomato(x, y, z, 0.12, (20, 10)), lambda: cucumber(x, y, z, 0.12, (-18, 12)), lambda: paneer(x, y, z + 0.04, i, ('#FFFFFF', '#F9F6EA'), 0.075), lambda: put(ring(0.05, 0.026), mat('#2B2430', rough=0.15, coat=0.5), x, y, z + 0.05, (20, 0, 0)), lambda: onion(x, y, z + 0.03, 0.11))[i % 5]()), 50)
dish('caesar-salad', 'chicken salad, grilled chicken salad, healthy, continental', 'mint', lambda: salad('#2E3B45', lambda x, y, z, i: (lambda: chunk('#E8B25E', '#CF8E38', '#F5D190', size=0.11)(x, y, z + 0.03, i), lambda: put(cube(1, 1, 1, 0.2), mat('#E3A553', '#C98537', rough=0.6, bump=0.3), x, y, z + 0.05, (20, 10, 40 * i), 0.065), lambda: egg_half(x, y, z + 0.05, size=0.1))[i % 3]()), 50)
dish('caesar-salad-plain', 'caesar salad, salad', 'plum', lambda: salad('#2E3B45', lambda x, y, z, i: put(cube(1, 1, 1, 0.2), mat('#E3A553', '#C98537', rough=0.6, bump=0.3), x, y, z + 0.05, (20, 10, 40 * i), 0.075) if i % 2 else put(cube(1, 0.6, 0.08, 0.05), mat('#FFF3CF', '#FAE3A4', rough=0.35), x, y, z + 0.09, (25, 12, 70 * i), 0.1)), 50)
dish('fruit-bowl', 'fruit bowl, fruit salad, fruits, smoothie bowl, healthy, breakfast, veg', 'blush', lambda: fruit(), 50)


def salad(tone, make):
    level, wide = bowl(tone, 0.86, 0.4)
    greens(wide, level, 0.16, 34)
    for i, (x, y) in enumerate(spots(24, wide * 0.78, 0.2)):
        make(x, y, level + 0.2 * (1 - (x * x + y * y) / wide ** 2) + 0.06, i)


def fruit():
    level, wide = bowl('#FFFFFF', 0.86, 0.4)
    put(flat(0.02, rough=0.04), mat('#F9C7D6', '#F6AEC4', scale=4, rough=0.3, coat=0.4), z=level, size=(wide, wide, 1))
    for i, (x, y) in enumerate(spots(9, wide * 0.75, 0.3)):
        strawberry(x, y, level, 0.14, (60, 30 * i)) if i % 3 == 0 else put(flat(0.16, edge=14, rough=0), mat('#8CC14A', '#A9D468', '#DDEBB4', scale=9, rough=0.2, coat=0.5), x, y, level + 0.02, (14, 0, 0), 0.15) if i % 3 == 1 else put(flat(0.2, edge=14, rough=0), mat('#FFF0BE', '#F9DF95', scale=6, rough=0.4), x, y, level + 0.03, (-12, 10, 0), 0.13)
    berries(26, wide * 0.8, level + 0.02)
    for x, y in spots(22, wide * 0.8, 0.1):
        put(cube(1, 1, 1, 0.25), mat('#FFB02E', '#F99A12', rough=0.2, coat=0.5), x, y, level + 0.05, rnd.uniform(0, 90), 0.055)
    for i in range(3):
        leaf(0.06 * math.cos(i * 2), 0.06 * math.sin(i * 2), level + 0.2, 0.11, 120 * i, 'basil')
