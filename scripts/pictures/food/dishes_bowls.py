"""More rice, noodles, raitas, salads and whole meals in a bowl."""
import math

from cook import *
from dishes_pots import CARROT, GREEN, both, mixed, rod
from dishes_regional import mushroom
from dishes_world import salad, wok_noodles
from menu import *
from shapes import *

RED_RICE = (('#F3A35C', 0.5), ('#E9843A', 0.3), ('#F9C283', 0.2))
PLAIN = (('#FFFDF4', 0.85), ('#F4EBD0', 0.15))
WOK_RICE = (('#FBE9BF', 0.6), ('#F1CE82', 0.4))
DICED = ('#F2762B', '#5FA63C', '#D6301E', '#FFD23F')


def tossed(name, words, ground, tones, make=None, count=0, vessel='#2E3B45', diced=DICED, gap=0.24):
    """Rice from the wok, with what lies on it."""
    dish(name, words, ground, rice_pot(tones, lambda lift, r: (strips(80, r, 0.26, 0.2, *diced, size=0.05), make and on(lift, make, count, r * 0.7, gap, 0.03)), vessel, 6, False), 50)


# Rice
tossed('chicken-fried-rice', 'chicken fried rice, mixed fried rice, nasi goreng with satay, teriyaki chicken don', 'sun', WOK_RICE, chunk('#D98A3A', '#BF6E22', '#EBA857', size=0.09), 14, gap=0.2)
tossed('egg-fried-rice', 'egg fried rice, keto egg bowl', 'teal', WOK_RICE, chunk('#FBD84A', '#F4C42E', '#FFE788', size=0.08), 20, '#FFFFFF', gap=0.16)
tossed('schezwan-rice', 'schezwan fried rice, chicken schezwan fried rice, triple schezwan rice, tomato bath', 'mint', RED_RICE, vessel='#FFFFFF')
tossed('garlic-rice', 'burnt garlic fried rice', 'clay', PLAIN, lambda x, y, z, i: put(cube(1, 0.7, 0.3, 0.15), mat('#C98A3A', '#A8681E', rough=0.4), x, y, z, 40 * i, 0.035), 60, diced=('#5FA63C', '#7DBB52'), gap=0.07)
tossed('khow-suey', 'burmese khow suey, chicken khow suey, curry rice bowl', 'plum', (('#F3C95A', 0.6), ('#E9B43C', 0.4)), lambda x, y, z, i: paneer(x, y, z + 0.02, i, ('#FFF8E6', '#F3E3BC'), 0.11), 9, '#FFFFFF', gap=0.26)


def rice(name, words, ground, tones, make, count, vessel='handi', gap=0.3, size=0.7, onions=True):
    dish(name, words, ground, rice_pot(tones, lambda lift, r: make and on(lift, make, count, r * size, gap, 0.04), vessel, 10, onions))


rice('prawn-biryani', 'prawn biryani', 'sky', BIRYANI, lambda x, y, z, i: prawn(x, y, z, 70 * i, 0.2), 9)
rice('fish-biryani', 'fish biryani', 'clay', BIRYANI, fish_steak, 5, gap=0.42)
rice('mushroom-biryani', 'mushroom biryani, soya chaap biryani, jackfruit biryani', 'mint', SAFFRON, mushroom, 13, gap=0.24)
rice('kolkata-biryani', 'kolkata chicken biryani', 'teal', SAFFRON, both(chunk('#D9541F', '#B93A14', '#EE8236', size=0.16), egg_half, chunk('#F6D36B', '#EBBE42', size=0.17)), 8, gap=0.32)
rice('tikka-biryani', 'chicken tikka biryani, chicken 65 biryani, ambur chicken biryani', 'cream', BIRYANI, chunk('#D9541F', '#B93A14', '#EE8236', size=0.15), 10, 'kadhai', 0.27)
rice('keema-biryani', 'mutton keema biryani', 'sun', BIRYANI, chunk(*LAMB, size=0.07), 44, gap=0.1)
rice('berry-pulao', 'chicken berry pulao, paneer berry pulao, kashmiri pulao, basanti pulao, chicken kabsa, vegetable maqluba, lamb ouzi', 'lilac', SAFFRON, both(bean('#B0122B', '#8A0C20', size=0.045), bean('#F1D9A4', '#E0BC72', size=0.055, long=1.6), bean('#8DB255', '#6F9440', size=0.04)), 60, '#B4683A', 0.1)
rice('bisi-bele-bath', 'bisi bele bath, vangi bath, puliyogare, khara bath, chow chow bath', 'teal', (('#D98A3A', 0.5), ('#C4702A', 0.3), ('#EBA85A', 0.2)), both(bean('#C9783A', '#A95C22', size=0.05), rod(*CARROT, size=0.06), rod(*GREEN, size=0.06)), 40, '#FFFFFF', 0.11, onions=False)
rice('steamed-rice', 'steamed basmati rice, steamed rice, boiled rice, steamed gobindobhog rice, ghee rice', 'clay', PLAIN, None, 0, '#B4683A', onions=False)
rice('sabudana-khichdi', 'sabudana khichdi, quinoa khichdi, kachumber quinoa salad', 'plum', (('#FBF6EA', 0.7), ('#EFE3C4', 0.3)), both(bean('#C9783A', '#A95C22', size=0.05), chunk('#F6D36B', '#EBBE42', size=0.06)), 40, '#FFFFFF', 0.12, onions=False)
rice('kesari-bath', 'kesari bath, moong dal halwa, dry fruit halwa', 'sky', (('#F2962B', 0.6), ('#E37F1A', 0.4)), bean('#F6E3B8', '#E9CB8C', size=0.06, long=1.5), 14, '#FFFFFF', 0.2, onions=False)


# Noodles
def tangle(name, words, ground, tones, make=None, count=10, vessel='#2E3B45', gap=0.24):
    dish(name, words, ground, lambda: wok_noodles(tones, vessel, make and (lambda z, r: pieces(count, r * 0.62, z + 0.2, make, gap))), 50)


EGG_NOODLES = ('#F3CF78', '#E9BC55', '#F9E2A2')
tangle('chicken-noodles', 'chicken hakka noodles, chicken chowmein darjeeling style, yakisoba with chicken, mixed hakka noodles, chicken chowmein', 'sky', ('#DDA04A', '#CC8A32', '#EBB76C'), chunk('#B5622A', '#96491A', '#D08448', size=0.11), 13)
tangle('schezwan-noodles', 'veg schezwan noodles, chicken schezwan noodles, chilli garlic noodles', 'mint', ('#E2703A', '#CF5522', '#F09460'), vessel='#FFFFFF')
tangle('egg-noodles', 'egg hakka noodles', 'clay', EGG_NOODLES, chunk('#FBD84A', '#F4C42E', '#FFE788', size=0.09), 15, gap=0.2)
tangle('cheese-maggi', 'cheese maggi, plain maggi', 'teal', ('#F9CE55', '#F0BB38', '#FCDF85'), lambda x, y, z, i: put(cube(1, 0.12, 0.1, 0.05), mat('#FFE9A0', '#FFD76A', rough=0.3, coat=0.3), x, y, z + 0.02, 47 * i, 0.11), 40, '#FFFFFF', 0.05)
tangle('pad-thai', 'pad thai with tofu, chicken pad thai, pad thai, pan fried noodles', 'plum', ('#E9C08A', '#DDAA6A', '#F3D6AC'), both(bean('#E9C48A', '#D6A860', size=0.045), lambda x, y, z, i: paneer(x, y, z + 0.04, i, ('#F9E3B4', '#EBC47E'), 0.09)), 26, '#FFFFFF', 0.13)
tangle('chopsuey', 'veg american chopsuey, chicken american chopsuey', 'sun', ('#D98A2E', '#C4741C', '#E8A552'), lambda x, y, z, i: put(flat(0.06, lambda a: 1 + 0.15 * math.sin(5 * a), rough=0.08, edge=4, dome=0.1), mat('#D9381A', '#C0260C', '#EA5C38', rough=0.15, coat=0.6), x, y, z + 0.02, 0, (0.3, 0.28, 0.6)), 2, '#FFFFFF', 0.3)
tangle('thukpa', 'chicken thukpa, veg thukpa, laphing, shoyu mushroom ramen, spicy miso chicken ramen, tan tan tofu ramen', 'teal', ('#F9E3AE', '#F0D28C', '#FCEEC8'), both(mushroom, chunk('#E8B25E', '#CF8E38', '#F5D190', size=0.11)), 9, '#B9341F', 0.28)


# Beside the rice
def small_bowl(name, words, ground, tones, make, count, tone='#B4683A', gap=0.12, **more):
    def serve():
        level, wide = bowl(tone, 0.74, 0.36)
        gravy(level, wide, *tones, oil=False, rough=0.3)
        pieces(count, wide * 0.82, level + 0.03, make, gap)
        herbs(9, wide * 0.7, level + 0.07, 0.06)
    dish(name, words, ground, serve, 50, 2.0, **more)


CURD = ('#FFFEFA', '#FAF7EE')
small_bowl('onion-raita', 'onion raita, raita, labneh with zaatar, tzatziki', 'clay', CURD, both(chunk('#E8B7D2', '#C77BAE', size=0.045), chunk('#9CC24E', '#C3DA7E', size=0.045)), 50)
small_bowl('boondi-raita', 'boondi raita', 'teal', CURD, bean('#F3C04B', '#E7A92E', size=0.045), 70, '#2E3B45', 0.08)
small_bowl('pineapple-raita', 'pineapple raita', 'plum', CURD, lambda x, y, z, i: put(cube(1, 1, 0.7, 0.2), mat('#FBDD55', '#F6CC35', rough=0.25, coat=0.3), x, y, z, 37 * i, 0.055), 26, '#1E6E6A', 0.14)
small_bowl('moutabal', 'moutabal, toum, garlic mayo dip, cheesy dip, sour cream', 'sky', ('#F3E6C9', '#E8D5AC'), bean('#B0122B', '#8A0C20', size=0.035), 30, '#1E6E6A')
small_bowl('guacamole', 'guacamole dip, guacamole', 'sun', ('#A9C95A', '#8FB53F', '#C4DC80'), both(chunk('#D6301E', '#EE5232', size=0.045), chunk('#E8B7D2', '#C77BAE', size=0.04)), 30, '#2E3B45')
small_bowl('salsa', 'salsa', 'mint', ('#D6301E', '#C0200E', '#EE5232'), both(chunk('#EE5232', '#D6301E', size=0.07), chunk('#E8B7D2', '#C77BAE', size=0.04)), 50, '#2E3B45', 0.09)
small_bowl('overnight-oats', 'overnight oats, granola and yoghurt bowl, smoothie bowl, muhallebi', 'blush', ('#F3E3CB', '#E6CFAC'), both(bean('#33407F', '#4B5BA0', size=0.055), chunk('#D21F3A', '#E84A5E', size=0.07), bean('#C98A4A', '#A8692C', size=0.05, long=1.4)), 34, '#FFFFFF', 0.13)

# Salads
def tossed_salad(name, words, ground, tone, *makes):
    dish(name, words, ground, lambda: salad(tone, lambda x, y, z, i: makes[i % len(makes)](x, y, z, i)), 50)


FETA = lambda x, y, z, i: paneer(x, y, z + 0.04, i, ('#FFFFFF', '#F9F6EA'), 0.075)
SEEDS = lambda x, y, z, i: [put(ball(2), mat('#C4122B', rough=0.1, coat=0.8), x + 0.05 * math.cos(k * 2), y + 0.05 * math.sin(k * 2), z + 0.05, size=0.03) for k in range(4)]
tossed_salad('watermelon-salad', 'watermelon and feta salad, watermelon salad', 'cream', '#FFFFFF', lambda x, y, z, i: put(cube(1, 1, 1, 0.2), mat('#EF4A5E', '#F57383', scale=9, rough=0.2, coat=0.4), x, y, z + 0.05, (12, 8, 33 * i), 0.09), FETA)
tossed_salad('pumpkin-salad', 'roasted pumpkin and feta salad', 'teal', '#FBFAF6', chunk('#F2902B', '#DD7518', '#F8AE5A', size=0.12), FETA)
tossed_salad('salmon-salad', 'smoked salmon salad, salmon poke don, salmon sashimi', 'slate', '#FFFFFF', lambda x, y, z, i: put(flat(0.2, lambda a: 1 + 0.3 * math.cos(2 * a), rough=0.1), mat('#F9885A', '#FFC6A6', '#F9885A', scale=8, rough=0.15, coat=0.5), x, y, z + 0.03, (20, 10, 50 * i), 0.12), lambda x, y, z, i: cucumber(x, y, z, 0.11, (-18, 12)))
tossed_salad('sprout-salad', 'sprouts and pomegranate salad, tabbouleh, fattoush, sprouts', 'plum', '#FFFFFF', SEEDS, lambda x, y, z, i: tomato(x, y, z, 0.1, (20, 10)), bean('#C9B45A', '#E0CE80', size=0.06))
tossed_salad('papaya-salad', 'som tam, coleslaw, wakame salad', 'clay', '#2E3B45', rod('#F9E7B2', '#EFD58A', size=0.13), rod(*CARROT, size=0.13), bean('#E9C48A', '#D6A860', size=0.05))
tossed_salad('green-salad', 'green salad, goan salad, kachumber', 'sun', '#FFFFFF', lambda x, y, z, i: tomato(x, y, z, 0.13, (20, 10)), lambda x, y, z, i: cucumber(x, y, z, 0.13, (-18, 12)), lambda x, y, z, i: onion(x, y, z + 0.03, 0.12))
tossed_salad('edamame', 'edamame with sea salt, edamame', 'blush', '#2E3B45', bean('#7DB23C', '#93C455', size=0.09, long=2.0))
