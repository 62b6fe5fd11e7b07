"""Pictures of several dishes: covers of restaurants, cuisines, banners."""
import math
from pathlib import Path

import bpy

import menu
from dishes import GROUNDS, MENU
from shapes import TAU, around, at, ball, clear, colour, cube, flat, lathe, lump, mat, mesh, put, ring, rnd, spots, surface, tube
from sweet import ladoo, rose, strawberry, tall
from cook import burger, fries_cup, herbs, leaf, lemon, pizza
from table import glaze, ground, napkin, stage

FONT = Path(__file__).resolve().parents[3] / 'assets' / 'fonts' / 'Poppins-ExtraBold.ttf'

# Where up to four dishes stand, with their sizes: the picture cuts the outer ones.
LAYOUTS = (
    ((-0.62, -0.12, 1.16), (1.72, 0.86, 0.92), (1.62, -1.16, 0.8), (-2.5, 1.5, 0.9)),
    ((0.0, -0.1, 1.1), (-2.18, 0.72, 0.95), (2.18, 0.6, 0.95), (-1.75, -1.6, 0.7)),
    ((-1.24, 0.12, 1.06), (1.27, 0.16, 1.06), (0.1, -1.75, 0.7), (0.1, 1.95, 0.75)),
)
COVERS = {}


def cover(name, ground_name, dishes, words):
    COVERS[name] = dict(ground=ground_name, dishes=dishes.split(', '), words=words.split(', '), layout=len(COVERS))


cover('north-indian-1', 'clay', 'butter-chicken, garlic-naan, dal-makhani, jeera-rice', 'north indian, punjabi, curry, dhaba')
cover('north-indian-2', 'darkwood', 'north-indian-thali, paneer-butter-masala, lassi', 'north indian, punjabi, thali, veg')
cover('north-indian-3', 'teal', 'kadai-paneer, chole-bhature, dal-tadka', 'north indian, punjabi, veg')
cover('north-indian-4', 'cream', 'rogan-josh, butter-naan, jeera-rice', 'mughlai, kashmiri, north indian, non-veg')
cover('north-indian-5', 'sun', 'chole, aloo-paratha, rajma', 'punjabi, dhaba, north indian, veg')
cover('south-indian-1', 'wood', 'masala-dosa, idli-sambar, filter-coffee', 'south indian, dosa, breakfast, veg')
cover('south-indian-2', 'sun', 'idli-vada, plain-dosa, sambar', 'south indian, tiffin, breakfast, veg')
cover('south-indian-3', 'teal', 'south-indian-thali, uttapam, medu-vada', 'south indian, meals, andhra, veg')
cover('south-indian-4', 'clay', 'appam-stew, fish-curry, prawn-curry', 'kerala, coastal, south indian, seafood')
cover('biryani-1', 'plum', 'chicken-biryani, mutton-biryani, tandoori-chicken', 'biryani, hyderabadi, non-veg')
cover('biryani-2', 'clay', 'egg-biryani, chicken-tikka, veg-biryani', 'biryani, mughlai, rice')
cover('biryani-3', 'darkwood', 'veg-biryani, paneer-biryani, gulab-jamun', 'biryani, veg, rice')
cover('biryani-4', 'teal', 'mutton-biryani, seekh-kebab, chicken-biryani', 'biryani, lucknowi, awadhi, kebab')
cover('street-food-1', 'red check', 'vada-pav, pav-bhaji, masala-chai', 'street food, maharashtrian, mumbai, snacks, veg')
cover('street-food-2', 'plum', 'pani-puri, papdi-chaat, samosa', 'chaat, street food, snacks, veg')
cover('street-food-3', 'sun', 'samosa, kulhad-chai, pakora', 'snacks, tea, chai, street food, veg')
cover('rolls-1', 'mint', 'kathi-roll, shawarma, french-fries', 'rolls, wraps, kolkata, lebanese, fast food')
cover('kebab-1', 'slate', 'seekh-kebab, paneer-tikka, butter-naan', 'kebab, tandoor, mughlai, barbecue')
cover('kebab-2', 'plum', 'tandoori-chicken, malai-tikka, garlic-naan', 'tandoor, kebab, barbecue, non-veg')
cover('chinese-1', 'slate', 'hakka-noodles, steamed-momos, gobi-manchurian', 'chinese, indo chinese, asian, noodles')
cover('chinese-2', 'red check', 'fried-rice, chilli-chicken, spring-rolls', 'chinese, indo chinese, asian')
cover('momos-1', 'clay', 'steamed-momos, fried-momos, manchow-soup', 'momos, tibetan, chinese, snacks')
cover('japanese-1', 'darkwood', 'sushi, ramen, steamed-momos', 'japanese, sushi, asian, korean')
cover('thai-1', 'teal', 'thai-green-curry, jeera-rice, spring-rolls', 'thai, asian, pan asian')
cover('pizza-1', 'green check', 'pizza-margherita, pizza-pepperoni, cola', 'pizza, italian, fast food')
cover('pizza-2', 'darkwood', 'pizza-farmhouse, pasta-red, greek-salad', 'pizza, italian, pasta')
cover('pizza-3', 'plum', 'pizza-paneer, pizza-chicken, french-fries', 'pizza, fast food')
cover('italian-1', 'cream', 'spaghetti, pasta-white, pizza-margherita', 'italian, pasta, continental')
cover('burger-1', 'sun', 'cheese-burger, french-fries, cola', 'burger, american, fast food')
cover('burger-2', 'plum', 'veg-burger, fried-chicken, falooda', 'burger, american, fast food, fried chicken')
cover('mexican-1', 'clay', 'tacos, burrito-bowl, lime-soda', 'mexican, tacos, burrito')
cover('healthy-1', 'mint', 'greek-salad, fruit-bowl, burrito-bowl', 'healthy, salads, continental, vegan')
cover('healthy-2', 'sky', 'caesar-salad, orange-juice, sandwich', 'healthy, salads, juices, cafe')
cover('cafe-1', 'lilac', 'cappuccino, croissant, sandwich', 'cafe, coffee, breakfast, bakery')
cover('cafe-2', 'blue stripes', 'pancakes, cappuccino, waffles', 'cafe, breakfast, american, desserts')
cover('bakery-1', 'blush', 'cupcakes, chocolate-cake, doughnuts', 'bakery, cakes, desserts, pastry')
cover('dessert-1', 'plum', 'gulab-jamun, jalebi, ladoo', 'sweets, mithai, desserts, veg')
cover('dessert-2', 'sky', 'ice-cream, brownie, kulfi', 'ice cream, desserts, shakes')
cover('thali-1', 'clay', 'gujarati-thali, puri-bhaji, buttermilk', 'gujarati, rajasthani, thali, veg')
cover('drinks-1', 'mint', 'mango-lassi, lime-soda, falooda', 'beverages, juices, shakes, lassi')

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


def lay(entry, dishes):
    places = LAYOUTS[entry['layout'] % len(LAYOUTS)]
    mirror = -1 if entry['layout'] // len(LAYOUTS) % 2 else 1
    menu.BARE[0] = True
    for name, (x, y, size) in zip(dishes, places):
        with at(x * mirror, y, 0, 0, size):
            MENU[name]['serve']()
    menu.BARE[0] = False
    sweet = {'cafe', 'bakery', 'desserts', 'beverages'} & set(entry['words'])
    for x, y in ((-0.5, 1.5), (0.6, -1.4), (-2.2, -0.6), (2.3, -0.2)):
        for px, py in spots(3, 0.16, 0.1):
            if sweet:
                rose(x * mirror + px, y + py, 0.03, 0.06)
            else:
                leaf(x * mirror + px, y + py, 0.03, 0.08)


def draw_cover(name, samples):
    entry = COVERS[name]
    clear(name)
    ground(*GROUNDS[entry['ground']])
    lay(entry, entry['dishes'])
    stage(47, look=(0, -0.06, 0.1), width=1200, height=750, span=4.3, samples=samples, distance=10)


def draw_cuisine(name, samples):
    dish, tone = CUISINES[name]
    entry = MENU[dish]
    clear(name)
    ground(tone)
    menu.BARE[0] = True
    entry['serve']()
    menu.BARE[0] = False
    stage(entry['elevation'], look=entry['look'], span=entry['span'] * 1.16, width=480, height=480, samples=samples)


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
