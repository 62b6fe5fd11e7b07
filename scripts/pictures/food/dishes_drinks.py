"""Everything to drink that `dishes_sweets` has not poured yet."""
import math

from cook import *
from menu import *
from shapes import *
from sweet import *
from table import *

POURED = dict(elevation=28, span=1.8, look=(0, 0, 0.46))
CREAM = ('#FFF6E0', '#F9E8C4')


def poured(name, words, ground, *tones, top=None, bits=None, ball_of=None, **more):
    """Two tall glasses. `top` is the froth, `bits` are slivers of this colour on it, `ball_of` is ice cream."""
    def serve():
        round_board(0.72)
        for x, y, straw_tone in ((-0.26, 0.08, '#FF4561'), (0.34, 0.12, '#7520A1')):
            tall(x, y, 0.08, *tones, froth=top, tube_tone=straw_tone, **more)
            if ball_of:
                scoop(x, y, 0.82, 0.19, *ball_of)
            if bits:
                slivers(14, 0.16, 0.93, bits, x=x, y=y)
    dish(name, words, ground, serve, **POURED)


poured('watermelon-juice', 'watermelon mint juice, watermelon juice', 'mint', '#F2596B', '#E0404F', mint=True)
poured('pineapple-juice', 'pineapple juice, sweet lime juice, mosambi juice', 'teal', '#FBDD55', '#F6CC35', top=('#FFF0A8', '#FDE584'), slice_tone='lemon')
poured('pomegranate-juice', 'pomegranate juice, kokum soda, hibiscus cooler, kokum sherbet, kokum juice', 'cream', '#B0163A', '#8E0F2C', '#C8284C', iced=True, mint=True)
poured('carrot-juice', 'carrot ginger juice, carrot juice, orange soda', 'sky', '#F47A1F', '#E5650F', slice_tone='lemon', iced=True)
poured('beetroot-juice', 'abc juice, beetroot juice, kala khatta', 'sun', '#A5143A', '#7E0F3C', top=('#D9597E', '#E8809C'))
poured('green-juice', 'cold pressed green juice, green juice, khus sherbet', 'blush', '#6FA832', '#5A9226', mint=True)
poured('sugarcane-juice', 'sugarcane juice, jaljeera, aam panna', 'clay', '#C3CF62', '#B0BD4C', top=('#E3EAA0', '#EFF3C2'), slice_tone='lime', mint=True)
poured('blue-lagoon', 'blue lagoon', 'cream', '#3FA0E0', '#2C86C9', iced=True, slice_tone='lemon')
poured('soda', 'goli soda, yuzu soda, coffee tonic, tender coconut cooler', 'lilac', '#EEF3E2', '#E2EBCF', iced=True, slice_tone='lemon')
poured('iced-tea', 'lemon iced tea, peach iced tea, iced tea', 'sky', '#C9772A', '#B3621A', iced=True, slice_tone='lemon', mint=True)
poured('cold-brew', 'classic cold brew, cold brew, vietnamese iced coffee', 'stripes', '#3F1D0E', '#2C130A', iced=True)
poured('matcha-latte', 'iced matcha latte, matcha latte, avocado shake', 'blush', '#B5CB80', '#9DB865', '#CBDCA0', top=('#D6E4B4', '#E6EFCF'), iced=True)
poured('banana-shake', 'banana shake, vanilla malt shake, vanilla shake, badam milk, dry fruit shake', 'plum', '#F9E7B2', '#F1D996', top=CREAM, bits=PISTACHIO)
poured('caramel-shake', 'salted caramel shake, butterscotch shake, peanut butter banana shake, chikoo shake', 'slate', '#D9A066', '#C78A4C', top=CREAM, ball_of=('#F3D9A4', '#E9C27E'), bits=('#B9692A', '#D08A45'))
poured('chocolate-shake', 'belgian chocolate shake, nutella shake, chocolate shake, bournvita', 'blush', '#7A4A2B', '#5E3519', '#93603C', top=CREAM, ball_of=('#6B3A1E', '#5A2E16'), bits=CHOCOLATE)
poured('cookie-shake', 'cookies and cream shake, oreo shake', 'sky', '#DDD5CC', '#B9AEA4', '#8C8078', top=CREAM, ball_of=('#F7F2E8', '#E4DACB'), bits=('#2B211D', '#43342D'))
poured('strawberry-shake', 'strawberry shake, strawberry milkshake', 'mint', '#F58CA6', '#EE7391', '#F9AEC0', top=('#FFE6EF', '#FFF5F8'), ball_of=('#F7A9C4', '#F48DB0'))
poured('rose-milk', 'rose milk', 'cream', '#F9B9CB', '#F5A5BB', bits=('#D93A6A', '#F07A9C'))
poured('mango-shake', 'alphonso mango shake, mango shake', 'teal', '#FDB52C', '#FAA21A', '#FFCB5C', top=('#FFD980', '#FFE7AE'), ball_of=('#FFC24A', '#FBB02A'))


def clay_cups(name, words, ground, *tones, bits=PISTACHIO):
    def serve():
        board(0.9, 0.6)
        for x, y in ((-0.38, 0.1), (0.36, 0.2)):
            kulhad(x, y, 0.1, *tones, size=1.12)
            if bits:
                slivers(14, 0.2, 0.64, bits, x=x, y=y)
        for x, y in spots(6, 0.16, 0.1):
            rose(x, y - 0.4, 0.12)
    dish(name, words, ground, serve, 36, 1.72, (0, 0, 0.36))


clay_cups('kesar-lassi', 'kesar lassi, dry fruit lassi', 'plum', '#FBDD80', '#F6CE5C', '#FFF0BE')
clay_cups('solkadhi', 'solkadhi, sol kadhi', 'mint', '#F3A3B4', '#EC8FA3', '#F9C3CE', bits=HERB[:2])
clay_cups('mishti-doi', 'mishti doi, sev and mithu dahi', 'sky', '#E9C08C', '#DDAA6E', '#F3D6AC')


def can(x, y, z, tone, band, size=1.0):
    with at(x, y, z, 0, size):
        put(lathe([(0, 0.0), (0.17, 0.0), (0.21, 0.05), (0.21, 0.66), (0.185, 0.72)]), mat(tone, rough=0.22, metal=0.35, coat=0.4))
        put(lathe([(0.2115, 0.26), (0.2115, 0.46)]), mat(band, rough=0.3, coat=0.3))
        put(lathe([(0.185, 0.72), (0.185, 0.745), (0.165, 0.745), (0.16, 0.715), (0, 0.715)]), steel())
        put(flat(0.06, lambda a: 1 + 0.35 * math.cos(2 * a), rough=0), steel(), 0.02, 0, 0.715, 20, (0.06, 0.06, 0.2))


def cans(name, words, ground, *tones):
    dish(name, words, ground, lambda: (round_board(0.72), can(-0.24, 0.1, 0.08, *tones[:2], 1.25), tall(0.32, 0.08, 0.08, tones[2], tones[2], iced=True, slice_tone='lemon', tube_tone=tones[0])), **POURED)



cans('cola-can', 'cola 330 ml', 'cream', '#C4202B', '#FFF6EC', '#4A1F10')
cans('diet-cola-can', 'diet cola 330 ml', 'blush', '#3B3644', '#D9DCE2', '#3F1D0E')
cans('orange-can', 'orange soda 330 ml', 'teal', '#F0801C', '#FFF0C8', '#F99A2E')
cans('lemon-can', 'lemon soda 330 ml', 'plum', '#2F9A57', '#F7E04A', '#EEF3C8')


def water_bottle(x, y, z):
    with at(x, y, z):
        put(lathe([(0, 0), (0.17, 0), (0.185, 0.03), (0.18, 0.3), (0.17, 0.36), (0.18, 0.42), (0.18, 0.74), (0.06, 0.96), (0.06, 1.02)]), mat('#BFE3F2', '#D9F0F8', scale=4, rough=0.08, coat=1, glow=0.2))
        put(lathe([(0.1815, 0.44), (0.1815, 0.68)]), mat('#2C86C9', rough=0.4))
        put(lathe([(0, 1.1), (0.07, 1.1), (0.075, 1.0), (0.075, 1.0)]), mat('#FFFFFF', rough=0.4))


dish('water', 'mineral water', 'sun', lambda: (round_board(0.72), water_bottle(-0.2, 0.1, 0.08), tall(0.32, 0.08, 0.08, '#E4F3F8', '#D5ECF4', iced=True, tube_tone=None, h=0.7)), **POURED)


def coconut():
    for x, y, turn in ((-0.42, 0.1, 0), (0.44, 0.16, 70)):
        with at(x, y, 0, turn, 0.42):
            put(lump(4, 0.06, 1), mat('#7FA63A', '#93B94C', '#6A9130', scale=3, rough=0.4, coat=0.2), z=0.92, size=(0.95, 0.95, 1.0))
            put(lathe([(0.5, 1.74), (0.34, 1.95), (0.3, 1.86), (0, 1.84)], 40, sharp=80), mat('#FFFDF4', '#F3EBD4', scale=8, rough=0.6))
        straw('#FF4561' if turn else '#7520A1', 0.55, 14, x + 0.02)


dish('coconut-water', 'tender coconut water, coconut water', 'clay', coconut, 32, 1.9, (0, 0, 0.42))

# Hot
BEANS_BESIDE = lambda: [put(ball(2), mat('#4A2413', '#35180C', rough=0.3, coat=0.3), x + 0.72, y - 0.62, 0.02, rnd.uniform(0, 180), (0.05, 0.034, 0.025)) for x, y in spots(14, 0.18, 0.07)]


def hot(name, words, ground, tone, coffee, art=False, size=1.35, beside=BEANS_BESIDE):
    dish(name, words, ground, lambda: (cup(0, 0, 0, size, tone, art, coffee=coffee), beside()), 46, 2.0, (0, 0, 0.18))


hot('espresso', 'espresso', 'cream', '#FFFFFF', ('#4A2413', '#8A5426', '#5E3018'), size=1.05)
hot('americano', 'americano, pour over of the week', 'clay', '#1E6E6A', ('#33160B', '#47210F'))
hot('latte', 'cafe latte, hazelnut latte, spanish latte', 'sun', '#FFFFFF', ('#B98255', '#CB976A'), True)
hot('mocha', 'mocha, hot chocolate, flat white', 'teal', '#F4BDB6', ('#6B3A1E', '#7E4826'), True)
hot('green-tea', 'genmaicha, green tea, lemon tea, butter tea', 'lilac', '#3B3644', ('#C9C45A', '#D9D57A'), beside=lambda: lemon(-0.6, -0.5, 0, 0.16, 20))
hot('badam-milk-hot', 'badam milk hot', 'mint', '#D9A441', ('#F8E3A4', '#F3D588'), beside=lambda: slivers(24, 0.28, 0.5, PISTACHIO))
