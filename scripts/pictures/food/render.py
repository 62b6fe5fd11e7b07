"""Draws food with Blender (Debian's package `blender`).

blender -b --factory-startup -P render.py -- OUT SAMPLES SCALE KIND/NAME...
KIND is dish, cover, cuisine or banner; OUT gets KIND-NAME.png. With the word `list` in place of OUT it prints as JSON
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

import scenes
import shapes
import table
from dishes import GROUNDS, MENU
from names import ALSO


def draw_dish(name, samples):
    entry = MENU[name]
    shapes.clear(name)
    table.ground(*GROUNDS[entry['ground']])
    entry['serve']()
    table.stage(entry['elevation'], look=entry['look'], span=entry['span'], samples=samples)


KINDS = {'dish': draw_dish, 'cover': scenes.draw_cover, 'cuisine': scenes.draw_cuisine, 'banner': scenes.draw_banner}


def contents():
    return [
        *({'kind': 'dish', 'name': name, 'words': entry['words'] + ALSO.get(name, '').split(', ') * (name in ALSO)} for name, entry in MENU.items()),
        *({'kind': 'cover', 'name': name, 'words': entry['words'], 'shows': entry['dishes']} for name, entry in scenes.COVERS.items()),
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
