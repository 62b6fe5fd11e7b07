"""The kitchen of the south."""
import math

from cook import *
from menu import *
from shapes import *
from sweet import *
from table import *

# South Indian
def with_dips(serve, *tones):
    def build():
        banana_leaf()
        with at(0, 0, 0.05):
            serve()
            for (x, y), tone in zip(((-0.72, -0.5), (-0.18, -0.58), (0.36, -0.56)), tones):
                sauce_pot(x, y, 0, *tone, r=0.23, pot='steel')
    return build


SOUTH = (COCONUT, TOMATO_CHUTNEY, SAMBAR)
dish('masala-dosa', 'masala dosa, dosa, south indian, breakfast, veg', 'clay', with_dips(lambda: dosa(0.0, 0.24, 0, 0.94, 0.24, 5, True), *SOUTH), 52)
dish('plain-dosa', 'plain dosa, ghee roast, paper dosa, rava dosa, dosa, south indian, breakfast, veg', 'cream', with_dips(lambda: (dosa(-0.02, 0.46, 0, 0.96, 0.17, 5), dosa(0.04, 0.06, 0, 0.96, 0.17, 3)), *SOUTH), 52)
dish('uttapam', 'uttapam, onion uttapam, south indian, breakfast, veg', 'teal', with_dips(lambda: (put(flat(0.07, rough=0.03, edge=8), mat('#F9E3B4', '#EFC37C', '#D99A4A', scale=4, rough=0.45, bump=0.3), 0.0, 0.26, 0, 0, 0.56), [put(cube(1, 0.8, 0.4, 0.2), mat(rnd.choice(('#D6301E', '#C77BAE', '#4E9E30', '#F2762B')), rough=0.3, coat=0.3), x, y + 0.26, 0.085, rnd.uniform(0, 90), 0.034) for x, y in spots(80, 0.5, 0.07)], [leaf(x, y + 0.26, 0.11, 0.05) for x, y in spots(14, 0.45)]), *SOUTH), 54)
dish('idli-sambar', 'idli, idli sambar, steamed idli, south indian, breakfast, veg', 'sun', with_dips(lambda: [idli(x, y, z, 0.32) for x, y, z in ((-0.62, 0.26, 0), (0.02, 0.36, 0), (0.66, 0.26, 0), (-0.3, 0.3, 0.2))] + [leaf(-0.3, 0.3, 0.46, 0.08)], *SOUTH), 44)
dish('medu-vada', 'medu vada, vada, sambar vada, south indian, breakfast, veg', 'lilac', with_dips(lambda: [vada(x, y, z, 0.27) for x, y, z in ((-0.58, 0.26, 0), (0.02, 0.36, 0), (0.62, 0.26, 0), (-0.2, 0.3, 0.16))], *SOUTH), 48)
dish('idli-vada', 'idli vada, south indian combo, south indian, breakfast, veg', 'wood', with_dips(lambda: (idli(-0.6, 0.26, 0, 0.27), idli(-0.1, 0.4, 0, 0.27), vada(0.42, 0.28, 0, 0.25), leaf(-0.1, 0.4, 0.22, 0.06)), *SOUTH), 48)
dish('appam-stew', 'appam, appam stew, kerala, south indian, veg, breakfast', 'mint', lambda: (banana_leaf(), put(flat(0.05, rough=0.02, edge=12, dome=0.12), mat('#FFFDF4', '#F9EFD8', '#E0AC66', scale=3, rough=0.5, bump=0.3, grain=40), -0.42, 0.1, 0.05, 0, 0.62), at_curry(0.55, -0.05, 0.5, WHITE, lambda x, y, z, i: chunk(*(('#F2762B', '#E0621B'), ('#5FA63C', '#7DBB52'), ('#FFF6DA', '#F6E3B0'))[i % 3], size=0.07)(x, y, z, i), 14)), 50)
dish('upma', 'upma, rava upma, south indian, breakfast, veg', 'blue stripes', rice_pot((('#F9E7B9', 0.7), ('#F1D592', 0.3)), lambda lift, r: (strips(40, r, 0.27, 0.2, '#F2762B', '#5FA63C', size=0.045), on(lift, bean('#F1D9A4', '#E0BC72', size=0.05, long=1.6), 14, r * 0.8, 0.15)), '#FFFFFF', 8, False))
dish('poha', 'poha, kanda poha, indori poha, maharashtrian, breakfast, veg', 'plum check', rice_pot((('#FBDD6B', 0.7), ('#F5CB42', 0.2), ('#FFF0B5', 0.1)), lambda lift, r: on(lift, bean('#C9683A', '#A94F22', size=0.045, long=1.3), 30, r * 0.85, 0.1), '#7520A1', 18, False))
dish('pongal', 'ven pongal, pongal, south indian, breakfast, veg', 'clay', rice_pot((('#FBEFC4', 0.7), ('#F4DC92', 0.3)), lambda lift, r: on(lift, bean('#F1D9A4', '#E0BC72', size=0.05, long=1.6), 22, r * 0.8, 0.12), 'kadhai', 10, False))
