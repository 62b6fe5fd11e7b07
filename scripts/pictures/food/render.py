"""Draws food with Blender (Debian's package `blender`).

blender -b --factory-startup -P render.py -- OUT SAMPLES SCALE KIND/NAME...
KIND is dish, beside, ground, cuisine or banner; OUT gets KIND-NAME.png. With the word `list` in place of OUT it prints as JSON
what there is to draw.
"""
import json
import os
import sys
import time
import traceback

sys.dont_write_bytecode = True
sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))

import bpy

import menu
import scenes
import shapes
import table
from dishes import GROUNDS, MENU
from names import ALSO, EGG, MEAT, TAGS


WIDE = 3.4
"""Table widths that the picture of a dish shows: all dishes have one scale, so that they can stand together."""
PIXELS = 230


def cut_out(name, serve, samples, elevation=48, high=0.1):
    shapes.clear(name)
    table.shade()
    menu.BARE[0] = True
    serve()
    size = round(WIDE * PIXELS)
    table.stage(elevation, look=(0, 0, high), span=WIDE, width=size, height=size, samples=samples, cut_out=True)


def draw_dish(name, samples):
    entry = MENU[name]
    cut_out(name, entry['serve'], samples, entry['elevation'], entry['look'][2])


def draw_beside(name, samples):
    cut_out(name, scenes.BESIDE[name][1], samples)


KINDS = {'dish': draw_dish, 'beside': draw_beside, 'ground': scenes.draw_ground, 'cuisine': scenes.draw_cuisine, 'banner': scenes.draw_banner}


def is_sweet(entry):
    """Sweets and drinks have other things beside them than a curry."""
    cooks = entry['serve'].__module__ in ('dishes_sweets', 'dishes_desserts', 'dishes_drinks')
    return cooks or 'dessert' in entry['words']


def about(name, entry):
    names = entry['words'] + (ALSO[name].split(', ') if name in ALSO else [])
    return {
        'kind': 'dish', 'name': name, 'words': [word for word in names if word not in TAGS],
        'shows': 'non-veg' if name in MEAT else 'egg' if name in EGG else 'veg', 'sweet': is_sweet(entry), 'ground': entry['ground'].replace(' ', '-'),
    }


def contents():
    return [
        *(about(name, entry) for name, entry in MENU.items()),
        *({'kind': 'beside', 'name': name, 'words': [], 'sweet': sweet} for name, (sweet, _) in scenes.BESIDE.items()),
        *({'kind': 'ground', 'name': name.replace(' ', '-'), 'words': []} for name in GROUNDS),
        *({'kind': 'cuisine', 'name': name, 'words': [name.replace('-', ' ')]} for name in scenes.CUISINES),
        *({'kind': 'banner', 'name': name, 'words': text.split(', ')} for name, (_, text) in scenes.BANNERS.items()),
    ]


def main(out, samples='24', scale='100', *wanted):
    if out == 'list':
        print('LIST ' + json.dumps(contents()))
        return
    for item in wanted or [f"{entry['kind']}/{entry['name']}" for entry in contents()]:
        kind, name = item.split('/')
        began = time.time()
        try:
            KINDS[kind](name, int(samples))
            bpy.context.scene.render.resolution_percentage = int(scale)
            bpy.context.scene.render.filepath = os.path.abspath(os.path.join(out, f'{kind}-{name}.png'))
            bpy.ops.render.render(write_still=True)
            print(f'DREW {item} {time.time() - began:.1f} s', flush=True)
        except Exception:
            traceback.print_exc()
            print(f'FAILED {item}', flush=True)


main(*sys.argv[sys.argv.index('--') + 1:])
