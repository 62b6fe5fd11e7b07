"""What dishes are called."""

# Words about a dish, of which none is its name.
TAGS = {
    'veg', 'main course', 'dessert', 'breakfast', 'snacks', 'starter', 'beverages', 'hot drinks', 'cold drinks', 'sweets',
    'indian sweets', 'mithai', 'healthy', 'comfort food', 'tea time', 'meal', 'sides', 'north indian', 'south indian', 'south indian combo',
    'punjabi', 'gujarati', 'rajasthani', 'maharashtrian', 'mumbai', 'bengali', 'bengali sweets', 'kerala', 'goan', 'mangalorean', 'andhra',
    'hyderabadi', 'mughlai', 'kashmiri', 'parsi', 'coastal', 'nepali', 'tibetan', 'chinese', 'indo chinese', 'japanese', 'asian', 'thai',
    'italian', 'mexican', 'american', 'lebanese', 'arabic', 'turkish', 'spanish', 'french', 'continental', 'street food', 'fast food', 'cafe',
    'bakery', 'tandoor', 'chicken', 'mutton', 'lamb', 'paneer', 'egg', 'fish', 'prawns', 'seafood', 'rice', 'bread', 'potato', 'cauliflower',
    'lentils', 'spinach', 'mushroom', 'chocolate', 'feta', 'noodles', 'curry', 'sabzi', 'fruits', 'crab',
}

# Other names under which a dish is ordered: its picture stands for them as well.

ALSO = {
    'aloo-gobi': 'undhiyu, mix veg',
    'aloo-tikki': 'ragda pattice',
    'appam-stew': 'appam with veg stew, idiyappam',
    'baingan-bharta': 'theeyal',
    'barfi': 'mohanthal',
    'bhel-puri': 'jhalmuri',
    'bun-maska': 'bun muska jam, brun maska',
    'burrito-bowl': 'peri peri chicken bowl',
    'cheese-burger': 'lamb cheeseburger',
    'chicken-curry': 'chicken stew jama masjid, murgir jhol',
    'chicken-fry': 'chicken ghee roast, chicken 65 dry',
    'chicken-tikka-masala': 'kadai chicken',
    'chilli-chicken': 'chicken manchurian, chilli chicken gravy',
    'churma-ladoo': 'unniyappam',
    'cold-coffee': 'iced latte',
    'crab-masala': 'crab sukka',
    'croissant': 'smoked chicken croissant, egg mayo croissant, pain au chocolat',
    'cupcakes': 'cupcake 2 pcs',
    'dal-tadka': 'chholar dal, pappu annam, pappu, dal fry, begun bhaja with dal',
    'egg-curry': 'nadan egg roast, dimer dalna, kodi guddu pulusu',
    'falooda': 'kulfi falooda, kesar pista falooda',
    'fish-curry': 'goan fish curry rice, doi maach',
    'fish-fry': 'recheado mackerel, bangda rava fry, kane fry, pomfret tawa fry, patra ni machhi, bhapa ilish, bhetki paturi',
    'fried-momos': 'pan fried veg momos, chilli paneer momos, gyoza, pan fried chicken momos, fried chicken momos, chicken gyoza, vegetable gyoza',
    'fruit-bowl': 'fruit plate, fresh fruit bowl',
    'gobi-manchurian': 'gobi 65, veg manchurian gravy',
    'gujarati-thali': 'jain thali, farali thali, rajasthani royal thali',
    'gulab-jamun': 'pantua',
    'jalebi': 'jalebi with rabri',
    'jeera-aloo': 'aloo posto, kappa puzhukku',
    'kadhi-pakora': 'gujarati kadhi',
    'kathi-roll': 'kathi roll',
    'katsu-curry': 'vegetable katsu curry',
    'keema-matar': 'kheema ghotala',
    'khichdi': 'bhuna khichuri',
    'lachha-paratha': 'kerala parotta, mughlai paratha',
    'lime-soda': 'masala lemonade, mint lemonade',
    'maggi': 'vegetable masala maggi, tandoori maggi',
    'malai-kofta': 'dhokar dalna, chhanar kofta, chicken meatballs in marinara',
    'malai-tikka': 'shish taouk',
    'mutton-biryani': 'mutton dum biryani, lucknowi mutton biryani',
    'nachos': 'salsa and chips',
    'navratan-korma': 'subz diwani handi',
    'non-veg-thali': 'fish thali, prawn thali, chicken sukka thali, kolhapuri chicken thali, kolhapuri mutton thali',
    'pakora': 'moong dal bhajiya, mirchi bajji, dakor na gota, mochar chop',
    'palak-paneer': 'paneer cafreal, gongura paneer',
    'paneer-biryani': 'paneer dum biryani, paneer biryani bucket',
    'paneer-butter-masala': 'paneer lababdar',
    'panna-cotta': 'elaneer pudding',
    'papdi-chaat': 'chaat platter',
    'pasta-red': 'penne in tomato and basil',
    'pasta-white': 'chicken alfredo',
    'pizza-paneer': 'paneer makhani pizza',
    'plain-dosa': 'rava onion dosa, ghee roast dosa',
    'prawn-curry': 'prawn gassi',
    'prawn-masala': 'royyala vepudu, chemmeen roast',
    'puff': 'paneer pattice, cheese fatayer',
    'pulao': 'veg pulao, peas pulao',
    'puri-bhaji': 'luchi and aloor dom, luchi, poori aloo, poori saagu, shrikhand puri',
    'ramen': 'tonkotsu ramen',
    'rumali-roti': 'ari pathiri',
    'sambar': 'vegetable dhansak',
    'samosa': 'samosa chaat',
    'sandwich': 'pesto chicken sandwich, veg grilled sandwich, grilled cheese sandwich, paneer tikka sandwich, paneer tikka grill, mushroom and cheese melt',
    'seekh-kebab': 'lamb kafta, kafta, kakori kebab, mixed grill platter, mixed grill with rice, nawabi dastarkhwan',
    'south-indian-thali': 'south indian mini meals, banana leaf special meals, veg coastal thali',
    'steamed-momos': 'steamed chicken momos, steamed veg momos, steamed paneer momos, corn and cheese momos',
    'sushi': 'dragon roll, california roll, sashimi',
    'tacos': 'baja fish tacos, rajma tacos',
    'thai-green-curry': 'green curry',
    'uttapam': 'onion uttapam, podi onion uttapam, mixed vegetable uttapam, tomato uttapam',
}

# What can be seen on a plate, whatever it is called. It stands for no dish without.

MEAT = set('''
    butter-chicken caesar-salad cheese-burger chicken-biryani chicken-burger chicken-curry chicken-fried-rice chicken-fry chicken-korma
    chicken-lollipop chicken-noodles chicken-roll chicken-tikka chicken-tikka-masala chilli-chicken chilli-fish crab-masala double-burger
    dragon-chicken english-breakfast fish-biryani fish-curry fish-fry fish-red-curry fish-yellow-curry fried-chicken gongura-chicken
    half-chicken hot-dog keema-biryani keema-matar kolkata-biryani kung-pao-chicken laal-maas malai-tikka mutton-biryani mutton-dhansak
    mutton-fry mutton-nihari neer-dosa non-veg-thali parotta-roast pizza-chicken pizza-pepperoni prawn-biryani prawn-curry prawn-garlic
    prawn-masala prawn-sauce rogan-josh saag-chicken salmon-salad sausage-pizza seekh-kebab spaghetti sushi tandoori-chicken tandoori-fish
    tikka-biryani xacuti
'''.split())

EGG = set('''
    avocado-egg-toast boiled-egg egg-biryani egg-burger egg-curry egg-fried-rice egg-noodles egg-roll eggs-benedict omelette ramen tomato-soup
'''.split())
