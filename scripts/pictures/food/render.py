"""Draws dishes with Blender: blender -b --factory-startup -P render.py -- OUT SIZE SAMPLES NAME..."""
import os
import sys
import time
import traceback

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))

import bpy

import shapes
import table
from menu import GROUNDS, MENU


def draw(name, out, size, samples):
    entry = MENU[name]
    shapes.clear(name)
    bpy.context.scene.cycles.device = 'CPU'
    table.ground(*GROUNDS[entry['ground']])
    entry['serve']()
    table.stage(entry['elevation'], look=entry['look'], span=entry['span'], width=size, height=size, samples=samples)
    bpy.context.scene.render.filepath = os.path.join(out, f'{name}.png')
    bpy.ops.render.render(write_still=True)


if __name__ == '__main__':
    out, size, samples, *names = sys.argv[sys.argv.index('--') + 1:]
    for name in names or MENU:
        began = time.time()
        try:
            draw(name, os.path.abspath(out), int(size), int(samples))
            print(f'DREW {name} {time.time() - began:.1f} s', flush=True)
        except Exception:
            traceback.print_exc()
            print(f'FAILED {name}', flush=True)
