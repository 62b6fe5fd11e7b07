"""What food stands on and in: grounds, cloths, plates, bowls, glasses; the light and the camera."""
import math

import bpy
from bpy_extras.object_utils import world_to_camera_view
from mathutils import Vector

from shapes import TAU, at, ball, colour, cube, flat, hull, lathe, lump, mat, mesh, prism, put, ring, rnd, spots, surface, tube


def steel():
    return mat('#F1F2F4', rough=0.3, metal=0.85)


def glaze(text):
    return mat(text, rough=0.18, coat=0.5)


WOOD = ('#8A5A34', '#A8713F', '#C08A55')


def wood(dark=False):
    tones = ('#4A2C1A', '#633D24', '#7A4E2F') if dark else WOOD
    return mat(*tones, scale=3, stretch=(1, 9, 1), rough=0.5, bump=0.12, grain=5)


def ground(text, kind='plain', second=None):
    """The table top: one colour, planks, or a checked cloth."""
    data = mesh([(-30, -30, 0), (30, -30, 0), (30, 30, 0), (-30, 30, 0)], [(0, 1, 2, 3)], smooth=False)
    if kind == 'plain':
        return put(data, mat(text, rough=0.75))
    if kind == 'wood':
        for i in range(-9, 10):
            put(cube(0.36, 14, 0.1, 0.015), wood(text == 'dark'), i * 0.735, rnd.uniform(-4, 4), -0.1, size=(1, 1, 1))
        return None
    material = bpy.data.materials.new('cloth')
    material.use_nodes = True
    nodes, link = material.node_tree.nodes, material.node_tree.links.new
    shader = next(n for n in nodes if n.type == 'BSDF_PRINCIPLED')
    shader.inputs['Roughness'].default_value = 0.85
    position = nodes.new('ShaderNodeNewGeometry')
    split = nodes.new('ShaderNodeSeparateXYZ')
    link(position.outputs['Position'], split.inputs[0])

    def band(axis):
        wave, step = nodes.new('ShaderNodeMath'), nodes.new('ShaderNodeMath')
        wave.operation, step.operation = 'PINGPONG', 'GREATER_THAN'
        wave.inputs[1].default_value = 0.26
        step.inputs[1].default_value = 0.13 if kind == 'check' else 0.19
        link(split.outputs[axis], wave.inputs[0])
        link(wave.outputs[0], step.inputs[0])
        return step.outputs[0]
    total = band('X')
    if kind == 'check':
        both = nodes.new('ShaderNodeMath')
        both.operation = 'ADD'
        link(total, both.inputs[0])
        link(band('Y'), both.inputs[1])
        half = nodes.new('ShaderNodeMath')
        half.operation = 'MULTIPLY'
        half.inputs[1].default_value = 0.5
        link(both.outputs[0], half.inputs[0])
        total = half.outputs[0]
    mix = nodes.new('ShaderNodeMixRGB')
    mix.inputs[1].default_value, mix.inputs[2].default_value = colour(text), colour(second or '#FFFFFF')
    link(total, mix.inputs[0])
    link(mix.outputs[0], shader.inputs['Base Color'])
    return put(data, material)


def shade():
    """No table top, only the shadow that falls on it."""
    data = mesh([(-30, -30, 0), (30, -30, 0), (30, 30, 0), (-30, 30, 0)], [(0, 1, 2, 3)], smooth=False)
    put(data, mat('#E8DCCB', rough=0.75)).is_shadow_catcher = True


def plate(text='#FBFAF6', r=1.0, rim=None):
    put(lathe([(0, 0.045), (r * 0.68, 0.045), (r * 0.74, 0.06), (r * 0.97, 0.115), (r, 0.125), (r * 1.005, 0.115), (r * 0.98, 0.095), (r * 0.7, 0.0), (0, 0.0)]), glaze(text))
    if rim:
        put(ring(r * 0.985, 0.014), glaze(rim), z=0.122)
    return 0.045


def bowl(text='#FBFAF6', r=0.72, h=0.42, rim=None, material=None):
    """Returns the height and the radius of a filling."""
    outside = [(r * 0.45, 0), (r * 0.5, 0.03)]
    outside += [(r * (0.5 + 0.5 * math.sin(t * math.pi / 2)), 0.03 + (h - 0.03) * (1 - math.cos(t * math.pi / 2))) for t in [i / 10 for i in range(1, 11)]]
    inside = [(r * 0.97, h + 0.012), (r * 0.94, h)] + [(r * 0.94 * math.sin(t * math.pi / 2), 0.07 + (h - 0.07) * (1 - math.cos(t * math.pi / 2))) for t in [i / 8 for i in range(7, -1, -1)]]
    put(lathe(outside + inside), material or glaze(text))
    if rim:
        put(ring(r * 0.97, 0.016), glaze(rim), z=h + 0.004)
    return h * 0.78, r * 0.92


def katori(r=0.3):
    put(lathe([(r * 0.72, 0), (r * 0.95, 0.05), (r, 0.2), (r * 1.04, 0.215), (r * 0.95, 0.2), (r * 0.9, 0.06), (0, 0.05)]), steel())
    return 0.165, r * 0.96


def kadhai(text='#B4683A', r=0.8):
    """A metal pan with two ears."""
    shine = mat(text, rough=0.28, metal=0.9)
    level = bowl(r=r, h=0.4, material=shine)
    for side in (-1, 1):
        put(tube([(side * r * 0.96, -0.2, 0.36), (side * (r + 0.2), -0.17, 0.42), (side * (r + 0.2), 0.17, 0.42), (side * r * 0.96, 0.2, 0.36)], 0.035), mat('#D9A441', rough=0.25, metal=0.9))
    return level


def handi(r=0.78):
    """A clay pot."""
    clay = mat('#A9552F', '#C06A3E', scale=4, rough=0.7, bump=0.08)
    put(lathe([(r * 0.5, 0), (r * 0.9, 0.14), (r * 1.08, 0.36), (r * 1.0, 0.56), (r * 0.86, 0.64), (r * 0.96, 0.72), (r * 0.93, 0.745), (r * 0.82, 0.69), (r * 0.8, 0.6), (r * 0.9, 0.4), (0, 0.3)]), clay)
    return 0.6, r * 0.82


def board(length=1.15, width=0.75, dark=False):
    put(cube(length, width, 0.05, 0.035), wood(dark), z=0.05)
    return 0.1


def round_board(r=1.05):
    put(lathe([(0, 0.08), (r * 0.98, 0.08), (r, 0.065), (r, 0.02), (r * 0.98, 0.0), (0, 0)]), wood())
    return 0.08


def banana_leaf(length=1.3, width=0.86, turn=0):
    def point(u, v):
        x, y = (u - 0.5) * 2 * length, (v - 0.5) * 2
        taper = 1 - 0.12 * abs(u - 0.5) * 2
        return (x, y * width * taper, 0.015 + 0.05 * abs(y) ** 1.5 + 0.008 * math.sin(x * 34 + abs(y) * 4))
    put(surface(point, 160, 24, closed=False), mat('#3F8B35', '#5BA63F', '#77BC50', scale=2.2, stretch=(4, 0.6, 1), rough=0.35, coat=0.3), turn=turn)
    put(tube([(-length, 0, 0.03), (0, 0, 0.03), (length, 0, 0.03)], 0.022), mat('#B9D987', rough=0.5), turn=turn)
    return 0.045


def thali(r=1.15):
    put(lathe([(0, 0.03), (r * 0.94, 0.03), (r * 0.97, 0.12), (r, 0.14), (r * 1.01, 0.13), (r * 0.98, 0.0), (0, 0)]), steel())
    return 0.03


def glass(r=0.3, h=0.9, foot=0.8):
    """A clear glass; the drink inside is drawn by `drink`."""
    clear_glass = mat('#FFFFFF', rough=0.04, clear_glass=True)
    put(lathe([(0, 0.02), (r * foot, 0.0), (r * foot, 0.03), (r, h), (r * 0.965, h)]), clear_glass)
    put(ring(r * 0.985, 0.011), mat('#F4FAFC', rough=0.1, coat=0.5), z=h)


def drink(*tones, r=0.3, h=0.9, foot=0.8, fill=0.84, froth=None):
    top = h * fill
    wide = r * (foot + (1 - foot) * fill) * 0.955
    put(lathe([(0, 0.035), (r * foot * 0.94, 0.04), (wide, top), (wide * 0.97, top + 0.005), (0, top + 0.005)]), mat(*tones, scale=2.5, rough=0.2, coat=0.3, glow=0.32))
    if froth:
        put(flat(0.05, rough=0.03, grain=9, edge=5), mat(*froth, scale=12, rough=0.6, bump=0.3, grain=40), z=top - 0.01, size=(wide, wide, 1))
    return top


def straw(text='#FF4561', z=0.5, lean=14, x=0.06):
    put(lathe([(0.028, 0), (0.028, 0.85), (0.02, 0.85), (0.02, 0)], 16), mat(text, rough=0.4), x, 0.05, z, turn=(8, lean, 0))


def stage(elevation=48, distance=8.2, look=(0, 0, 0.12), width=720, height=720, span=2.75, samples=48, warmth='#FFF1DC', turn=0, cut_out=False):
    """Camera, light and render settings. `span` is the width of table that the picture shows. `cut_out` leaves
    everything see-through where nothing stands."""
    scene = bpy.context.scene
    eye = bpy.data.cameras.new('eye')
    eye.sensor_width = 36
    eye.lens = 36 * distance / span
    camera = bpy.data.objects.new('eye', eye)
    scene.collection.objects.link(camera)
    e, t = math.radians(elevation), math.radians(turn)
    where = Vector((math.sin(t) * math.cos(e), -math.cos(t) * math.cos(e), math.sin(e))) * distance + Vector(look)
    camera.location = where
    camera.rotation_euler = (Vector(look) - where).to_track_quat('-Z', 'Y').to_euler()
    scene.camera = camera
    for place, size, power, tone in (((-3.4, 3.2, 5.2), 2.2, 360, warmth), ((3.8, -1.2, 4.4), 4.0, 70, '#FFE4C4')):
        lamp = bpy.data.lights.new('lamp', 'AREA')
        lamp.shape, lamp.size, lamp.energy = 'DISK', size, power
        lamp.color = colour(tone)[:3]
        thing = bpy.data.objects.new('lamp', lamp)
        thing.location = place
        thing.rotation_euler = (-Vector(place)).to_track_quat('-Z', 'Y').to_euler()
        scene.collection.objects.link(thing)
    world = scene.world or bpy.data.worlds.new('world')
    scene.world = world
    world.use_nodes = True
    back = next(n for n in world.node_tree.nodes if n.type == 'BACKGROUND')
    back.inputs[0].default_value = colour('#FFF6EA')
    back.inputs[1].default_value = 0.5
    scene.render.engine = 'CYCLES'
    scene.cycles.samples = samples
    scene.cycles.use_adaptive_sampling = True
    scene.cycles.adaptive_threshold = 0.025
    scene.cycles.use_denoising = False
    scene.cycles.max_bounces = 5
    scene.cycles.diffuse_bounces = 2
    scene.cycles.glossy_bounces = 2
    scene.cycles.transparent_max_bounces = 8
    scene.cycles.caustics_reflective = scene.cycles.caustics_refractive = False
    scene.cycles.sample_clamp_indirect = 3
    scene.cycles.sample_clamp_direct = 8
    scene.view_settings.view_transform = 'Standard'
    scene.view_settings.look = 'None'
    scene.render.resolution_x, scene.render.resolution_y = width, height
    scene.render.image_settings.file_format = 'PNG'
    scene.render.image_settings.color_mode = 'RGBA' if cut_out else 'RGB'
    scene.render.film_transparent = cut_out
    smooth_light(scene, cut_out)
    if cut_out:
        crop(scene, Vector((-3.4, 3.2, 5.2)))


def crop(scene, lamp):
    """Renders only where something stands, or its shadow falls."""
    bpy.context.view_layer.update()
    seen = []
    for thing in scene.objects:
        if thing.type in ('MESH', 'CURVE') and not thing.is_shadow_catcher:
            for corner in thing.bound_box:
                point = thing.matrix_world @ Vector(corner)
                beside = point + (point - lamp) * (max(0, point.z) / (lamp.z - point.z))
                seen += [world_to_camera_view(scene, scene.camera, p) for p in (point, beside)]
    render, room = scene.render, 0.03
    render.use_border = render.use_crop_to_border = True
    render.border_min_x, render.border_min_y = (max(0, min(p[i] for p in seen) - room) for i in (0, 1))
    render.border_max_x, render.border_max_y = (min(1, max(p[i] for p in seen) + room) for i in (0, 1))


def smooth_light(scene, cut_out):
    """Few samples leave grain in the light. It is smoothed apart from the colours, so that these stay sharp."""
    layer = scene.view_layers[0]
    for name in ('use_pass_diffuse_direct', 'use_pass_diffuse_indirect', 'use_pass_diffuse_color', 'use_pass_glossy_direct', 'use_pass_glossy_indirect', 'use_pass_glossy_color', 'use_pass_transmission_direct', 'use_pass_transmission_indirect', 'use_pass_transmission_color', 'use_pass_normal', 'use_pass_z', 'use_pass_emit', 'use_pass_environment'):
        setattr(layer, name, True)
    scene.use_nodes = True
    tree = scene.node_tree
    tree.nodes.clear()
    passes = tree.nodes.new('CompositorNodeRLayers')

    def mix(kind, one, two):
        node = tree.nodes.new('CompositorNodeMixRGB')
        node.blend_type = kind
        tree.links.new(one, node.inputs[1])
        tree.links.new(two, node.inputs[2])
        return node.outputs[0]

    def smooth(light, rounds, tolerance):
        node = tree.nodes.new('CompositorNodeBilateralblur')
        node.iterations, node.sigma_color, node.sigma_space = rounds, tolerance, 4
        tree.links.new(light, node.inputs['Image'])
        tree.links.new(guide, node.inputs['Determinator'])
        return node.outputs[0]
    out = passes.outputs
    guide = mix('ADD', out['Normal'], out['DiffCol'])
    diffuse = mix('MULTIPLY', smooth(mix('ADD', out['DiffDir'], out['DiffInd']), 3, 0.12), out['DiffCol'])
    mirrored = mix('ADD', out['GlossDir'], smooth(out['GlossInd'], 3, 0.12))
    gloss = mix('MULTIPLY', mirrored, out['GlossCol'])
    final = tree.nodes.new('CompositorNodeComposite')
    picture = mix('ADD', mix('ADD', diffuse, gloss), mix('ADD', out['Env'], out['Emit']))
    if cut_out:
        # The faintest shadow goes, or it would end at the picture's edge.
        fade, only = tree.nodes.new('CompositorNodeMapRange'), tree.nodes.new('CompositorNodeSetAlpha')
        fade.use_clamp = True
        fade.inputs['From Min'].default_value = 0.07
        only.mode = 'REPLACE_ALPHA'
        tree.links.new(smooth(out['Alpha'], 3, 0.12), fade.inputs['Value'])
        tree.links.new(picture, only.inputs['Image'])
        tree.links.new(fade.outputs[0], only.inputs['Alpha'])
        picture = only.outputs[0]
    tree.links.new(picture, final.inputs[0])
