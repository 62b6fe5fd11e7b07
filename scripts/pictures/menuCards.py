"""Photographs empty menu cards on a table with Blender; the sandbox prints on them what each restaurant cooks.

blender -b --factory-startup -P menuCards.py -- OUT SAMPLES
"""
import os
import sys

sys.dont_write_bytecode = True
sys.path.insert(0, os.path.join(os.path.dirname(os.path.abspath(__file__)), 'food'))

import bpy

from cook import samosa
from garnish import chilli, lemon, lemon_slice
from shapes import at, clear, cube, lathe, mat, put, ring
from table import drink, glass, ground, katori, napkin, plate, stage, steel

# Half the sides of a card, and how much of the table the picture shows: `sandbox/rules/pages/menuPhotos.ts` prints by these.
CARD = (1.3, 1.82)
SPAN = 3.3


def card(tone, rim, turn):
    with at(turn=turn):
        put(cube(*CARD, 0.022, 0.02), mat(rim, rough=0.5), z=0.022)
        put(cube(CARD[0] - 0.06, CARD[1] - 0.06, 0.004, 0.003), mat(tone, rough=0.6, bump=0.05, grain=60), z=0.046)


def clip(turn, tone='#D9A441'):
    """Holds the card at its upper edge."""
    with at(turn=turn):
        put(cube(0.34, 0.09, 0.03, 0.025), mat(tone, rough=0.25, metal=0.9), y=CARD[1] - 0.02, z=0.07)
        put(ring(0.09, 0.022), mat(tone, rough=0.25, metal=0.9), y=CARD[1] + 0.1, z=0.08)


def chai(x, y):
    with at(x, y):
        plate('#FBFAF6', 0.42)
        glass(0.24, 0.5)
        drink('#C98A4E', '#B87838', r=0.24, h=0.5, froth=('#E2B27C', '#D39C60'))


def spoon(x, y, turn):
    with at(x, y, 0.03, turn):
        put(lathe([(0, 0), (0.13, 0.02), (0.15, 0.05), (0.13, 0.045), (0, 0.02)]), steel(), size=(1, 1.5, 1))
        put(cube(0.028, 0.55, 0.014, 0.012), steel(), y=-0.72, z=0.03)


def tea_house():
    ground('dark', 'wood')
    card('#FBF1DC', '#E9D6B0', 1.2)
    clip(1.2)
    chai(1.46, 1.98)
    samosa(-1.5, -1.98, 0, 0.4, 30)


def diner():
    ground('#FFF7EC', 'check', '#D8402F')
    card('#FFFDF7', '#D8402F', -1.4)
    spoon(1.5, 0.2, -4)
    with at(-1.62, 1.95):
        katori(0.36)
        put(lathe([(0, 0.17), (0.33, 0.17), (0, 0.16)]), mat('#4F8F26', '#6DAE35', rough=0.3, bump=0.2))
    lemon(1.42, -1.9, 0, 0.24, 30)


def garden():
    ground('#1E6E6A')
    napkin('#F3BE3B', 12, 1.0, -1.3, -1.7)
    card('#F4F8E9', '#C9DDB0', 0.8)
    lemon_slice(1.52, 1.92, 0.03, 0.24)
    lemon_slice(1.2, 2.06, 0.05, 0.2, lime=True)
    chilli(1.5, -1.5, 0.05, 0.4, 70, red=True)


def night():
    ground('#C9562F')
    card('#2E2733', '#8A5A34', -0.9)
    clip(-0.9, '#E8C98A')
    chai(-1.52, -1.96)
    chilli(1.5, 1.7, 0.05, 0.42, 100)
    chilli(1.54, 1.4, 0.05, 0.36, 60, red=True)


CARDS = {'tea-house': tea_house, 'diner': diner, 'garden': garden, 'night': night}


def main(out, samples):
    for name, lay in CARDS.items():
        clear(name)
        lay()
        stage(90, look=(0, 0, 0), width=900, height=1200, span=SPAN, samples=int(samples), distance=12)
        # The longer side has to show as much as the width asks for.
        bpy.context.scene.camera.data.sensor_fit = 'HORIZONTAL'
        bpy.context.scene.render.filepath = os.path.join(out, f'{name}.png')
        bpy.ops.render.render(write_still=True)


main(*sys.argv[sys.argv.index('--') + 1:])
