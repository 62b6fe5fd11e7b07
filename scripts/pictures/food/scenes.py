"""What is no dish: tables, what lies on them, cuisines, banners."""
import math
from pathlib import Path

import bpy

import menu
from cook import GREEN_CHUTNEY, burger, chilli, fries_cup, herbs, leaf, lemon, onion, sauce_pot, sprig, tomato
from dishes import GROUNDS, MENU
from shapes import around, at, ball, clear, lathe, mat, put, rnd, spots, tube
from sweet import PISTACHIO, rose, strawberry, tall
from table import ground, stage

FONT = Path(__file__).resolve().parents[3] / 'assets' / 'fonts' / 'Poppins-ExtraBold.ttf'

# What lies beside a dish, and whether it goes with sweets and drinks.
BESIDE = {
    'lemons': (False, lambda: (lemon(0, 0, 0, 0.19, 10), lemon(0.25, -0.17, 0, 0.17, -20))),
    'chillies': (False, lambda: (chilli(0, 0, 0, 0.22, -25, True), chilli(0.08, -0.14, 0, 0.2, -8))),
    'onions': (False, lambda: (onion(0, 0, 0, 0.17), onion(0.17, -0.14, 0.02, 0.14))),
    'tomatoes': (False, lambda: (tomato(0, 0, 0, 0.15), tomato(0.2, 0.12, 0, 0.14))),
    'curd': (False, lambda: sauce_pot(0, 0, 0, '#FFFDF4', '#F4EFDF', r=0.24)),
    'chutney': (False, lambda: sauce_pot(0, 0, 0, *GREEN_CHUTNEY, r=0.22)),
    'coriander': (False, lambda: [sprig(x, y, 0.03, 0.1) for x, y in ((0, 0), (0.26, -0.1))]),
    'pepper': (False, lambda: [put(ball(2), mat('#3A2A24', '#54403A', rough=0.6), x, y, 0.02, size=0.022) for x, y in spots(18, 0.22, 0.05)]),
    'roses': (True, lambda: [rose(x, y, 0.03, 0.08) for x, y in spots(7, 0.24, 0.13)]),
    'pistachios': (True, lambda: [put(ball(2), mat(*PISTACHIO, scale=9, rough=0.5), x, y, 0.04, rnd.uniform(0, 180), (0.06, 0.036, 0.036)) for x, y in spots(9, 0.2, 0.1)]),
    'berries': (True, lambda: (strawberry(0, 0, 0.02, 0.13, (80, 20)), [put(ball(3), mat('#33407F', '#4B5BA0', rough=0.45), x, y, 0.05, 0, 0.05) for x, y in ((0.2, -0.1), (0.27, 0.03), (0.1, -0.2))])),
    'mint': (True, lambda: [leaf(0.1 * math.cos(i * 1.3), 0.1 * math.sin(i * 1.3), 0.03 + 0.012 * i, 0.1, 75 * i, 'basil') for i in range(5)]),
    'cinnamon': (True, lambda: [put(tube([(0, 0, 0.03), (0.16, 0.02, 0.03), (0.32, 0, 0.03)], 0.03), mat('#9A5A2C', '#7E431C', scale=9, rough=0.7), 0.05 * i, -0.07 * i, 0, 30 + 14 * i) for i in range(3)]),
}

# The small round pictures by which one picks a cuisine.
CUISINES = {
    'north-indian': ('butter-chicken', '#F8DDA8'), 'south-indian': ('idli-vada', '#CFE8C9'), 'biryani': ('chicken-biryani', '#E3CFF2'),
    'street-food': ('pani-puri', '#F9CFC2'), 'chinese': ('hakka-noodles', '#F8DDA8'), 'pizza': ('pizza-farmhouse', '#CFE8C9'),
    'burger': ('cheese-burger', '#F9CFC2'), 'kebab': ('paneer-tikka', '#E3CFF2'), 'desserts': ('gulab-jamun', '#CDE3EE'),
    'bakery': ('cupcakes', '#F8DDA8'), 'healthy': ('greek-salad', '#F9CFC2'), 'thali': ('north-indian-thali', '#CFE8C9'),
    'seafood': ('prawn-masala', '#F8DDA8'), 'punjabi': ('chole-bhature', '#CFE8C9'), 'mughlai': ('malai-tikka', '#E3CFF2'),
    'rajasthani': ('dal-baati', '#F9CFC2'), 'gujarati': ('khandvi', '#CDE3EE'), 'maharashtrian': ('vada-pav', '#F8DDA8'),
    'parsi': ('bun-maska', '#CFE8C9'), 'goan': ('fish-curry', '#E3CFF2'), 'kerala': ('appam-stew', '#F9CFC2'),
    'mangalorean': ('fish-fry', '#CDE3EE'), 'andhra': ('chicken-fry', '#F8DDA8'), 'bengali': ('rasgulla', '#CFE8C9'),
    'momos': ('steamed-momos', '#E3CFF2'), 'tibetan': ('jhol-momos', '#F9CFC2'), 'rolls': ('kathi-roll', '#CDE3EE'),
    'asian': ('ramen', '#F8DDA8'), 'japanese': ('sushi', '#CFE8C9'), 'italian': ('spaghetti', '#E3CFF2'),
    'mexican': ('tacos', '#F9CFC2'), 'lebanese': ('shawarma', '#CDE3EE'), 'mediterranean': ('hummus-pita', '#F8DDA8'),
    'american': ('fried-chicken', '#CFE8C9'), 'cafe': ('cappuccino', '#E3CFF2'), 'breakfast': ('pancakes', '#F9CFC2'),
    'salads': ('caesar-salad', '#CDE3EE'), 'juices': ('orange-juice', '#F8DDA8'), 'beverages': ('lime-soda', '#CFE8C9'),
    'fast-food': ('french-fries', '#E3CFF2'), 'ice-cream': ('ice-cream', '#F9CFC2'),
}


def draw_cuisine(name, samples):
    dish, tone = CUISINES[name]
    entry = MENU[dish]
    clear(name)
    ground(tone)
    menu.BARE[0] = True
    entry['serve']()
    menu.BARE[0] = False
    stage(entry['elevation'], look=entry['look'], span=entry['span'] * 1.16, width=480, height=480, samples=samples)


def draw_ground(name, samples):
    """An empty table."""
    clear(name)
    ground(*GROUNDS[name.replace('-', ' ')])
    stage(47, look=(0, 0, 0.1), width=1000, height=800, span=4.3, samples=samples, distance=10)


def words(text, x, y, size, tone='#FBE84E', lean=22):
    """Solid letters that lean back on the table, one row of them for each line."""
    font = bpy.data.fonts.load(str(FONT))
    for i, line in enumerate(text.split('\n')):
        curve = bpy.data.curves.new('words', 'FONT')
        curve.body = line
        curve.font = font
        curve.size = size
        curve.extrude = 0.07 * size
        curve.bevel_depth = 0.022 * size
        curve.bevel_resolution = 4
        put(curve, shining(tone, 0.16), x, y - i * size * 1.04, 0.09 * size + (0.09 * size if any(c in 'gypj' for c in line) else 0), (lean, 0, 0))


def confetti(count, *tones):
    for x, y in spots(count, 3.2, 0.22):
        put(ball(2), mat(rnd.choice(tones), rough=0.2, coat=0.5), x, y * 0.6, 0.05, size=0.045)


def diya(x, y, size=0.3):
    with at(x, y, 0, 0, size):
        put(lathe([(0, 0), (0.5, 0), (0.95, 0.35), (1, 0.45), (0.9, 0.43), (0, 0.25)]), mat('#B9562F', '#D0703F', scale=4, rough=0.6))
        put(lathe([(0, 0), (0.13, 0.1), (0.17, 0.25), (0.1, 0.5), (0, 0.78)], 24, sharp=80), shining('#FFC23A', 1.6), 0.5, 0, 0.4)


def shining(tone, strength):
    """Letters turn away from the light: a little light of their own keeps them clear."""
    return mat(tone, rough=0.25, coat=0.5, glow=strength)


def marigold(x, y, size=0.16):
    for layer in range(4):
        for px, py, turn in around(13 - 3 * layer, size * (1 - layer * 0.26), layer * 0.4):
            put(ball(2), mat('#F99A12', '#FBB42E', scale=12, rough=0.6), x + px * 0.7, y + py * 0.7, size * (0.25 + 0.2 * layer), (0, -30, turn), (size * 0.4, size * 0.26, size * 0.14))


def dish(name, x, y, size=1.0):
    menu.BARE[0] = True
    with at(x, y, 0, 0, size):
        MENU[name]['serve']()
    menu.BARE[0] = False


def hungry():
    ground('#7520A1')
    words('Hungry?', -2.45, -0.3, 0.8)
    with at(1.42, 0.0, 0, 0, 1.12):
        burger(0, 0, 0, 0.5, double=True)
    fries_cup(2.3, 0.3, 0, 1.05, '#FF4561')
    confetti(46, '#FBE84E', '#FF4561', '#FFFFFF', '#B98AE0')


def biryani_time():
    ground('#C9562F')
    words('Biryani\ntime', -2.4, 0.22, 0.74, '#FFF1B8')
    dish('chicken-biryani', 1.35, 0.05, 1.05)
    for x, y in ((0.2, -0.85), (2.45, -0.7), (-0.2, 0.95), (2.5, 0.9)):
        marigold(x, y)


def sweet_tooth():
    ground('#F2A9BE')
    words('Sweet\ntooth?', -2.45, 0.22, 0.74, '#7520A1')
    dish('ladoo', 0.62, 0.42, 0.72)
    dish('gulab-jamun', 2.08, -0.12, 0.78)
    diya(0.5, -0.72, 0.24)
    diya(1.1, -0.84, 0.2)


def pizza_night():
    ground('#2B2A4A')
    words('Pizza\nnight', -2.4, 0.22, 0.8)
    dish('pizza-farmhouse', 1.35, 0.0, 1.02)
    tall(2.5, 0.85, 0, '#4A1F10', '#35130A', iced=True)
    confetti(30, '#FBE84E', '#FF4561', '#8F8AD9')


def good_morning():
    ground('#F5C443')
    words('Good\nmorning', -2.45, 0.22, 0.66, '#7520A1')
    dish('masala-dosa', 1.42, 0.0, 0.98)


def fresh_start():
    ground('#A9D8B4')
    words('Eat\nfresh', -2.35, 0.24, 0.86, '#1E6E4A')
    dish('greek-salad', 0.9, 0.02, 0.95)
    tall(2.12, 0.42, 0, '#FB9A1E', '#F88A0C', slice_tone='lemon')
    lemon(1.95, -0.62, 0, 0.26, 15)
    strawberry(2.35, -0.35, 0, 0.2, (75, 20))
    herbs(14, 0.5, 0.03, 0.08)


BANNERS = {
    'hungry': (hungry, 'burger, fast food, offers, american'), 'biryani-time': (biryani_time, 'biryani, hyderabadi, rice, festival'),
    'sweet-tooth': (sweet_tooth, 'desserts, sweets, mithai, festival'), 'pizza-night': (pizza_night, 'pizza, italian, party, night'),
    'good-morning': (good_morning, 'breakfast, south indian, dosa'), 'eat-fresh': (fresh_start, 'healthy, salads, juices'),
}


def draw_banner(name, samples):
    clear(name)
    BANNERS[name][0]()
    stage(44, look=(0, 0, 0.22), width=1320, height=600, span=5.4, samples=samples, distance=11)
