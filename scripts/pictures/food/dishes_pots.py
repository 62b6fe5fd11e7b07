"""More gravies, dals and soups: each is a line of colours and of what swims in it."""
from cook import *
from dishes_regional import mushroom
from menu import *
from shapes import *

GREEN = ('#5FA63C', '#3F8B2B')
CARROT = ('#F2762B', '#E0621B')
POTATO = ('#F6D36B', '#EBBE42')
TOFU = ('#FFF8E6', '#F3E3BC')
PRAWNS = lambda x, y, z, i: prawn(x, y, z + 0.03, 70 * i, 0.21)
PEAS = bean('#6FAF3C', '#8CC653', size=0.05)


def mixed(*kinds, size=0.12):
    """Pieces of several colours, in turn."""
    return lambda x, y, z, i: chunk(*kinds[i % len(kinds)], size=size)(x, y, z + 0.02, i)


def both(*makes):
    return lambda x, y, z, i: makes[i % len(makes)](x, y, z, i)


def rod(*tones, size=0.13):
    """A finger of okra, potato or bean."""
    return lambda x, y, z, i: put(cube(1, 0.24, 0.24, 0.14), mat(*tones, scale=6, rough=0.3, coat=0.3, bump=0.2), x, y, z + 0.06, (rnd.uniform(-18, 18), rnd.uniform(-18, 18), 61 * i), size)


def peppers(make):
    """The makers of the wok throw in squares of green, red and yellow pepper."""
    return lambda x, y, z, i: make(x, y, z + 0.06, i) if i % 3 else put(cube(1, 0.8, 0.3, 0.15), mat(('#4E9A2C', '#D6301E', '#F6C430')[i // 3 % 3], rough=0.2, coat=0.4), x, y, z + 0.07, (12, -14, 40 * i), 0.12)


# North Indian
dish('matar-paneer', 'matar paneer, methi malai paneer, paneer pasanda', 'sky', pot(('#D96A26', '#C4541A', '#E88A45'), 'iron', make=both(paneer, PEAS, PEAS), count=34, gap=0.15, leaves=4))
dish('paneer-bhurji', 'paneer bhurji, egg bhurji, akuri', 'clay', pot(('#E9A03A', '#DD8E28'), '#FBFAF6', make=mixed(('#FBE3A0', '#F5CF70'), ('#FFF1C8', '#F6DC92'), ('#E8532B', '#D6402E'), size=0.07), count=95, gap=0.09, leaves=14))
dish('jeera-aloo', 'jeera aloo, lasaniya batata, batata bhaji, delhi aloo chaat', 'teal', pot(('#DDA02A', '#C98917'), 'iron', make=mixed(POTATO, ('#F9DE86', '#EFC552'), size=0.15), count=22, gap=0.2, chillies=1, leaves=12))
dish('dum-aloo', 'dum aloo kashmiri, dum aloo, luchi aloor dom, aloor dom', 'cream', pot(('#B5361A', '#9A260E', '#CF5530'), make=lambda x, y, z, i: put(ball(3), mat('#EDB04A', '#D98F2E', rough=0.3, coat=0.4, bump=0.2), x, y, z + 0.04, size=0.14), count=11, gap=0.3))
dish('bhindi-masala', 'bhindi masala, bendakaya vepudu, ker sangri, bhindi', 'sun', pot(('#B5702A', '#9C5A1C'), 'iron', make=rod('#5A8F2E', '#71A741', '#466F22', size=0.15), count=30, gap=0.15, leaves=0))
dish('baingan-bharta', 'baingan bharta, ringan no olo, bharli vangi, gutti vankaya, baghara baingan', 'mint', pot(('#7A3A1E', '#5F2A12', '#96522E'), 'iron', make=both(chunk('#5B2A4A', '#43203A', '#70395C', size=0.18), chunk('#8A4420', '#70310D', size=0.1)), count=15, gap=0.24))
dish('methi-malai-matar', 'methi malai matar, vegetable caldin, green pea curry, alsande curry, kootu curry', 'clay', pot(('#F4E3B8', '#EAD296', '#FFF3D4'), '#2E3B45', make=PEAS, count=46, gap=0.11, leaves=9))
dish('sarson-saag', 'sarson ka saag, dal palak, saag', 'sun', pot(('#55761F', '#41601A', '#6E8F30'), bread_kind='roti', butter=True, ginger=True, leaves=0))
dish('chicken-korma', 'chicken korma, murgh irani, chicken rezala, chicken changezi, chicken white korma', 'plum', pot(('#F0CE96', '#E4B878', '#F9E2B8'), make=chunk('#E9B878', '#D69C56', '#F4D09C', size=0.17), count=9, gap=0.28, leaves=4))
dish('paneer-rezala', 'paneer rezala', 'plum', pot(('#F0CE96', '#E4B878', '#F9E2B8'), make=paneer, count=10, leaves=4))
dish('saag-chicken', 'saag chicken, chicken cafreal', 'blush', pot(SPINACH, 'iron', make=chunk('#A8B05A', '#7F9040', '#C9C47A', size=0.17), count=11, gap=0.26, leaves=5))
dish('keema-matar', 'keema matar, kheema pav, mutton keema, chicken keema', 'sky', pot(('#7A3216', '#62240C'), 'iron', make=both(chunk(*LAMB, size=0.06), chunk('#8E4A26', '#70340F', size=0.06), PEAS), count=110, gap=0.085, leaves=8))
dish('chicken-curry', 'chicken curry home style, nadan chicken curry, varutharacha kozhi curry, murgh rara, natu kodi pulusu, chicken xacuti, malvani chicken curry, chicken pulimunchi, sali marghi, chicken curry, kosha murgir jhol, kori rotti', 'green check', pot(('#B5601E', '#9A4A10', '#CF7E38'), 'iron', make=lambda x, y, z, i: drumstick(x, y, z - 0.06, 0.2, 110 * i, CHICKEN + ('#7A3010',)) if i < 3 else chunk(*CHICKEN, size=0.15)(x, y, z, i), count=8, gap=0.36))
dish('gongura-chicken', 'gongura chicken, chicken majestic', 'lilac', pot(('#7A5A1E', '#654A14', '#937030'), make=chunk('#B5702A', '#96561A', '#CF8E48', size=0.17), count=11, gap=0.26, chillies=2, leaves=9))
dish('mutton-nihari', 'mutton nihari, nalli nihari, mutton ishtu, mutton korma delhi style, haleem', 'teal', pot(('#A85A1C', '#8E450E', '#C27634'), '#FBFAF6', bread_kind='naan', make=lambda x, y, z, i: (chunk(*LAMB, size=0.2)(x, y, z, i), put(lathe([(0.02, 0), (0.06, 0), (0.06, 0.2), (0.02, 0.2)], 20), mat('#F6EBD0', rough=0.5), x, y, z + 0.1, (30, 20, 0)) if i < 2 else None), count=6, gap=0.36, ginger=True))
dish('laal-maas', 'laal maas, pork vindaloo, pork sorpotel, vindaloo, goan choris pav', 'sun', pot(('#B01A0E', '#930F06', '#CF3A24'), 'iron', make=chunk('#7A2A14', '#5E1C0A', '#973E22', size=0.17), count=10, gap=0.27, chillies=2, leaves=3))
dish('mutton-fry', 'mutton pepper fry, mutton sukka, mutton varattiyathu, mutton sukka bunt style, clams sukka, bhuna gosht, kosha mangsho', 'mint', pot(('#4E2010', '#3C1608', '#69331C'), make=chunk('#6E3216', '#52200A', '#8A4826', size=0.16), count=20, gap=0.2, leaves=0, extra=lambda: [leaf(x, y + 0.08, 0.5, 0.1, kind='basil') for x, y in spots(11, 0.5, 0.18)]))
dish('mutton-dhansak', 'mutton dhansak, dalcha', 'red check', pot(('#A8662A', '#8F511A', '#C2824A'), '#FBFAF6', make=both(chunk(*LAMB, size=0.15), chunk('#E9A03A', '#D6862A', size=0.1)), count=12, gap=0.25))
dish('xacuti', 'mutton xacuti, kolhapuri mutton, railway mutton curry, gongura mutton', 'cream', pot(('#6E3A1A', '#58290E', '#8A5430'), 'iron', make=both(chunk(*LAMB, size=0.18), chunk('#E6D9C2', '#CDBB9C', size=0.05)), count=16, gap=0.22, chillies=1))
dish('prawn-garlic', 'butter garlic prawns, prawn rava fry, golden fried prawns, squid butter garlic, calamari chilli fry, ebi tempura', 'plum', pot(('#F6D68A', '#EFC468'), '#2E3B45', make=PRAWNS, count=13, gap=0.27, leaves=12))
dish('fish-yellow-curry', 'kingfish caldin, fish gassi, fish moilee, meen moilee, shorshe ilish, macher jhol, chingri malai curry', 'lilac', pot(('#EFC03A', '#E2AC22', '#F8D468'), '#F3E4CB', make=fish_steak, count=6, gap=0.42, leaves=6, chillies=1))
dish('fish-red-curry', 'chepala pulusu, punjabi fish curry, surmai curry, kerala fish curry, meen curry', 'sky', pot(('#B5301A', '#9A200E', '#CF4E30'), 'iron', make=fish_steak, count=6, gap=0.42, leaves=4, chillies=2))
dish('veg-coconut-curry', 'avial, olan, vegetable gassi, veg stew, vegetable ishtu, shukto, lagan nu stew, kadle manoli sukka', 'clay', pot(('#F3EBCB', '#E8DDB0', '#FBF5DF'), 'steel', make=both(rod(*CARROT), rod(*GREEN), rod('#F6E9C4', '#E9D69C')), count=26, gap=0.16, leaves=7))
dish('usal', 'matki usal, akkha masoor, ghugni, tondak with pav, feijoada with poi, masala beans on toast', 'teal', pot(('#B5531E', '#9A3F10', '#CF7036'), '#FBFAF6', make=bean('#A8622E', '#C27E44', size=0.055), count=85, gap=0.09, leaves=10))
dish('pithla', 'pithla bhakri, zunka bhakri with thecha, majjiga pulusu', 'plum', pot(('#EDBE3A', '#DFAA22', '#F8D36A'), 'iron', bread_kind='roti', chillies=2, leaves=9))
dish('dal-palak', 'dosakaya pappu, mangalorean dal tove, dal dhokli, panchmel dal, rasam, sambar rice bowl with potato roast', 'blush', pot(('#D9A52C', '#C9921C', '#E8BC50'), 'steel', make=both(bean('#F3C04B', '#E7A92E', size=0.04), chunk('#6F8F2C', '#587420', size=0.06)), count=50, gap=0.09, chillies=1, leaves=12))
dish('sev-tameta', 'sev tameta nu shaak, sali par eedu, sali boti', 'mint', pot(('#C9421C', '#AE2E0E', '#E06038'), make=lambda x, y, z, i: put(tube([(0, 0, 0), (0.06, 0.06, 0.02), (0.16, 0, 0)], 0.012, detail=1), mat('#F9C93F', '#EFB11F', rough=0.4), x, y, z + 0.05 + rnd.uniform(0, 0.05), 37 * i), count=190, gap=0.0, leaves=8))

# From the wok
dish('honey-chilli-potato', 'honey chilli potato, crispy honey chicken', 'sky', pot(('#B5401A', '#9A2E0E'), '#FFFFFF', make=rod('#E58A2E', '#C9651A', '#F3A850', size=0.18), count=34, gap=0.13, leaves=6))
dish('crispy-corn', 'crispy corn salt and pepper, masala corn, mexican corn in a cup, corn chaat, baby corn pepper fry', 'plum', pot(('#F3CE5A', '#E9BC3C'), '#2E3B45', make=both(bean('#FFD23F', '#F7BE1E', size=0.055), bean('#FFDE6A', '#F9C73A', size=0.055), chunk('#4E9A2C', '#6FB54A', size=0.04)), count=130, gap=0.08, leaves=9))
dish('chilli-mushroom', 'chilli mushroom, mushroom sukka, beef style mushroom chilli fry, mushroom in black pepper', 'clay', pot(('#7A2A12', '#5E1C08'), '#FBFAF6', make=peppers(mushroom), count=24, gap=0.2, leaves=8))
dish('chilli-fish', 'chilli fish, apollo fish, chilli prawns', 'mint', pot(('#A8301A', '#8A200E', '#C44C30'), '#FFFFFF', make=peppers(chunk('#F1C88A', '#DDA660', '#F9DDB0', size=0.16)), count=24, gap=0.2, leaves=8))
dish('kung-pao-chicken', 'kung pao chicken, chicken in black bean sauce', 'cream', pot(('#6E2412', '#561808'), '#2E3B45', make=both(chunk('#A8481A', '#8A340E', '#C4642E', size=0.14), bean('#E9C48A', '#D6A860', size=0.05, long=1.4), rod('#C4201A', '#A5140E', size=0.09)), count=42, gap=0.14, leaves=6))
dish('garlic-vegetables', 'vegetables in hot garlic sauce, exotic vegetables, mix veg', 'sun', pot(('#C96A26', '#B55616'), '#2E3B45', make=mixed(GREEN, CARROT, ('#FFF6DA', '#F6E3B0'), ('#F6C430', '#E9B01E'), size=0.14), count=28, gap=0.17, leaves=4))
dish('black-pepper-tofu', 'tofu in black pepper sauce, agedashi tofu, teriyaki tofu', 'blush', pot(('#5E3418', '#4A260E'), '#FBFAF6', make=lambda x, y, z, i: paneer(x, y, z + 0.06, i, TOFU, 0.13), count=14, gap=0.26, leaves=12))
dish('dragon-chicken', 'dragon chicken, schezwan chicken, chicken in hot garlic sauce', 'slate', pot(('#C4200E', '#A51206', '#DD4028'), '#FFFFFF', make=both(rod('#E2451C', '#C4300E', size=0.19), bean('#F6E3B8', '#E9CB8C', size=0.055, long=1.5)), count=38, gap=0.14, leaves=8))
dish('prawn-sauce', 'prawns in oyster sauce, schezwan prawns', 'lilac', pot(('#7A3A16', '#622A0C'), '#2E3B45', make=peppers(PRAWNS), count=18, gap=0.23, leaves=6))

# Soups
SOUP = dict(leaves=10)
dish('sweet-corn-soup', 'sweet corn veg soup, sweet corn chicken soup, sweet corn soup', 'teal', pot(('#F9DF8A', '#F3D06A', '#FCEBB0'), '#FFFFFF', make=both(bean('#FFD23F', '#F7BE1E', size=0.045), chunk('#FFF6DA', '#F6E3B0', size=0.05)), count=44, gap=0.12, **SOUP))
dish('clear-soup', 'lemon coriander soup, miso soup, pork thenthuk, wonton soup, rasam', 'clay', pot(('#E3C77A', '#D6B65E', '#EFDA9C'), '#2E3B45', make=lambda x, y, z, i: momo(x, y, z - 0.08, 0.14, 50 * i), count=6, gap=0.36, leaves=16))
dish('hot-sour-soup', 'hot and sour veg soup, chicken hot and sour soup, hot and sour soup', 'mint', pot(('#8A3A16', '#70290C', '#A5542E'), '#FFFFFF', make=both(rod('#F2762B', '#E0621B', size=0.07), rod('#5FA63C', '#7DBB52', size=0.07), chunk('#E9D2AC', '#D0AE7C', size=0.06)), count=40, gap=0.12, **SOUP))
dish('tomato-soup', 'tomato soup, shakshuka', 'cream', pot(('#D9401A', '#C42E0E', '#EB6038'), '#FFFFFF', make=egg_half, count=4, gap=0.44, leaves=12))
