"""Shapes and materials for food, modelled in Blender. Lengths: a dinner plate has radius 1."""
import math
import random
from contextlib import contextmanager

import bmesh
import bpy
from mathutils import Euler, Matrix, Vector, noise

TAU = math.tau
place = [Matrix()]
rnd = random.Random(1)
materials = {}
meshes = {}


@contextmanager
def at(x=0.0, y=0.0, z=0.0, turn=0.0, size=1.0, tilt=(0, 0)):
    """Everything built inside stands at this place. Angles in degrees."""
    turned = Euler((math.radians(tilt[0]), math.radians(tilt[1]), math.radians(turn))).to_matrix().to_4x4()
    place.append(place[-1] @ Matrix.Translation((x, y, z)) @ turned @ Matrix.Scale(size, 4))
    try:
        yield
    finally:
        place.pop()


def clear(seed):
    rnd.seed(seed)
    materials.clear()
    meshes.clear()
    bpy.ops.wm.read_factory_settings(use_empty=True)


def colour(text):
    parts = [int(text[i:i + 2], 16) / 255 for i in (1, 3, 5)]
    return (*[p / 12.92 if p <= 0.04045 else ((p + 0.055) / 1.055) ** 2.4 for p in parts], 1)


def mat(*colours, scale=5.0, stops=None, rough=0.45, bump=0.0, grain=None, metal=0.0, coat=0.0, soft=0.0, stretch=(1, 1, 1), glow=0.0, clear_glass=False):
    """A material that wanders between its colours. `bump` roughens the surface in grains of size 1 / `grain`; `glow` is
    light that shines through, as in a drink."""
    key = (colours, scale, tuple(stops or ()), rough, bump, grain, metal, coat, soft, stretch, glow, clear_glass)
    if key in materials:
        return materials[key]
    material = materials[key] = bpy.data.materials.new('glass' if clear_glass else 'food')
    material.use_nodes = True
    nodes, link = material.node_tree.nodes, material.node_tree.links.new
    shader = nodes['Principled BSDF'] if 'Principled BSDF' in nodes else nodes.new('ShaderNodeBsdfPrincipled')
    out = next((n for n in nodes if n.type == 'OUTPUT_MATERIAL'), None) or nodes.new('ShaderNodeOutputMaterial')
    link(shader.outputs[0], out.inputs[0])
    shader.inputs['Base Color'].default_value = colour(colours[0])
    shader.inputs['Roughness'].default_value = rough
    shader.inputs['Metallic'].default_value = metal
    shader.inputs['Clearcoat'].default_value = coat
    shader.inputs['Clearcoat Roughness'].default_value = 0.12
    shader.inputs['Emission'].default_value = colour(colours[0])
    shader.inputs['Emission Strength'].default_value = glow
    if soft:
        shader.inputs['Subsurface'].default_value = soft
        shader.inputs['Subsurface Color'].default_value = colour(colours[0])
        shader.inputs['Subsurface Radius'].default_value = (0.12, 0.06, 0.03)
    if len(colours) > 1 or bump:
        position = nodes.new('ShaderNodeNewGeometry')
        mapping = nodes.new('ShaderNodeMapping')
        mapping.inputs['Scale'].default_value = stretch
        link(position.outputs['Position'], mapping.inputs['Vector'])
    if len(colours) > 1:
        texture = nodes.new('ShaderNodeTexNoise')
        texture.inputs['Scale'].default_value = scale
        texture.inputs['Detail'].default_value = 4
        ramp = nodes.new('ShaderNodeValToRGB')
        spread = stops or [0.36 + 0.28 * i / (len(colours) - 1) for i in range(len(colours))]
        while len(ramp.color_ramp.elements) < len(colours):
            ramp.color_ramp.elements.new(0.5)
        for element, stop, text in zip(ramp.color_ramp.elements, spread, colours):
            element.position = stop
        for element, text in zip(ramp.color_ramp.elements, colours):
            element.color = colour(text)
        link(mapping.outputs[0], texture.inputs['Vector'])
        link(texture.outputs['Fac'], ramp.inputs[0])
        link(ramp.outputs[0], shader.inputs['Base Color'])
        link(ramp.outputs[0], shader.inputs['Emission'])
    if bump:
        texture = nodes.new('ShaderNodeTexNoise')
        texture.inputs['Scale'].default_value = grain or 18
        texture.inputs['Detail'].default_value = 3
        relief = nodes.new('ShaderNodeBump')
        relief.inputs['Strength'].default_value = bump
        relief.inputs['Distance'].default_value = 0.05
        link(mapping.outputs[0], texture.inputs['Vector'])
        link(texture.outputs['Fac'], relief.inputs['Height'])
        link(relief.outputs[0], shader.inputs['Normal'])
    if clear_glass:
        see_through, shine, mix, edge = (nodes.new(kind) for kind in ('ShaderNodeBsdfTransparent', 'ShaderNodeBsdfGlossy', 'ShaderNodeMixShader', 'ShaderNodeLayerWeight'))
        shine.inputs['Roughness'].default_value = 0.08
        edge.inputs[0].default_value = 0.12
        link(edge.outputs['Fresnel'], mix.inputs[0])
        link(see_through.outputs[0], mix.inputs[1])
        link(shine.outputs[0], mix.inputs[2])
        link(mix.outputs[0], out.inputs[0])
    return material


def put(data, material, x=0.0, y=0.0, z=0.0, turn=(0, 0, 0), size=(1, 1, 1)):
    """Stands a mesh or curve on the table; copies share their data, materials belong to the copy."""
    thing = bpy.data.objects.new('food', data)
    bpy.context.scene.collection.objects.link(thing)
    if isinstance(turn, (int, float)):
        turn = (0, 0, turn)
    if isinstance(size, (int, float)):
        size = (size, size, size)
    if not data.materials:
        data.materials.append(None)
    thing.material_slots[0].link = 'OBJECT'
    thing.material_slots[0].material = material
    thing.visible_shadow = material.name[:5] != 'glass'
    thing.matrix_world = place[-1] @ Matrix.LocRotScale(Vector((x, y, z)), Euler([math.radians(a) for a in turn]), Vector(size))
    return thing


def mesh(points, faces, smooth=True, sharp=None):
    data = bpy.data.meshes.new('food')
    data.from_pydata(points, [], faces)
    data.polygons.foreach_set('use_smooth', [smooth] * len(data.polygons))
    if sharp:
        data.use_auto_smooth = True
        data.auto_smooth_angle = math.radians(sharp)
    data.update()
    return data


def surface(f, across, along, closed=True, sharp=None):
    """The skin that f(u, v) draws for u around (0 to 1) and v along (0 to 1)."""
    columns = across if closed else across + 1
    points = [f(i / across, j / along) for j in range(along + 1) for i in range(columns)]
    faces = []
    for j in range(along):
        for i in range(across):
            k = (i + 1) % columns
            faces.append((j * columns + i, j * columns + k, (j + 1) * columns + k, (j + 1) * columns + i))
    return mesh(points, faces, sharp=sharp)


def lathe(profile, sides=72, sharp=35):
    """Turns a profile of (radius, height) around the upright axis."""
    steps = len(profile) - 1
    return surface(lambda u, v: (profile[round(v * steps)][0] * math.cos(TAU * u), profile[round(v * steps)][0] * math.sin(TAU * u), profile[round(v * steps)][1]), sides, steps, sharp=sharp)


def ball(detail=3):
    key = ('ball', detail)
    if key not in meshes:
        form = bmesh.new()
        bmesh.ops.create_icosphere(form, subdivisions=detail, radius=1)
        data = meshes[key] = bpy.data.meshes.new('ball')
        form.to_mesh(data)
        form.free()
        data.polygons.foreach_set('use_smooth', [True] * len(data.polygons))
    return meshes[key]


def lump(seed=0, rough=0.18, grain=1.3, detail=4):
    """An uneven ball."""
    key = ('lump', seed, rough, grain, detail)
    if key not in meshes:
        data = meshes[key] = ball(detail).copy()
        for vertex in data.vertices:
            p = vertex.co.copy()
            vertex.co = p * (1 + rough * noise.noise(p * grain + Vector((seed * 7.1, seed * 3.3, 0))) + rough * 0.4 * noise.noise(p * grain * 2.7 + Vector((seed, 0, 9))))
    return meshes[key]


def flat(thick=0.08, outline=None, rough=0.02, grain=4.0, seed=0, edge=8.0, rings=26, sides=72, dome=0.0):
    """A flat bread, patty or puddle of radius 1 with a rounded edge. `outline` gives the radius for an angle."""
    def point(u, v):
        angle = TAU * u
        reach = outline(angle) if outline else 1.0
        x, y = reach * v * math.cos(angle), reach * v * math.sin(angle)
        bumps = noise.noise(Vector((x * grain, y * grain, seed * 5.7))) * rough
        return (x, y, (thick + bumps) * max(0.0, 1 - v ** edge) ** 0.5 + dome * (1 - v * v))
    return surface(point, sides, rings)


def hull(balls, detail=2):
    """The rounded solid stretched over some balls (x, y, z, radius)."""
    form = bmesh.new()
    for x, y, z, r in balls:
        bmesh.ops.create_icosphere(form, subdivisions=detail, radius=r, matrix=Matrix.Translation((x, y, z)))
    result = bmesh.ops.convex_hull(form, input=form.verts)
    inner = list({*result['geom_interior'], *result['geom_unused']})
    bmesh.ops.delete(form, geom=[v for v in inner if isinstance(v, bmesh.types.BMVert)], context='VERTS')
    data = bpy.data.meshes.new('hull')
    form.to_mesh(data)
    form.free()
    data.polygons.foreach_set('use_smooth', [True] * len(data.polygons))
    data.use_auto_smooth = True
    data.auto_smooth_angle = math.radians(28)
    return data


def cube(x=1.0, y=1.0, z=1.0, round_off=0.12):
    """A box with soft edges; x, y and z are half its sides."""
    key = ('cube', x, y, z, round_off)
    if key not in meshes:
        r = round_off
        meshes[key] = hull([(sx * (x - r), sy * (y - r), sz * (z - r), r) for sx in (-1, 1) for sy in (-1, 1) for sz in (-1, 1)])
    return meshes[key]


def prism(outline, low, high, r=0.03):
    """A slab over an outline of points, with soft edges."""
    return hull([(x, y, z, r) for x, y in outline for z in (low + r, high - r)])


def tube(points, radius, closed=False, detail=3, taper=None):
    curve = bpy.data.curves.new('tube', 'CURVE')
    curve.dimensions = '3D'
    curve.bevel_depth = radius
    curve.bevel_resolution = detail
    curve.use_fill_caps = True
    curve.resolution_u = 3
    line = curve.splines.new('NURBS')
    line.points.add(len(points) - 1)
    for i, (point, p) in enumerate(zip(line.points, points)):
        point.co = (*p, 1)
        if taper:
            point.radius = taper(i / (len(points) - 1))
    line.order_u = 4
    line.use_endpoint_u = True
    line.use_cyclic_u = closed
    return curve


def ring(radius, thick, sides=48, around=14, squash=1.0):
    return surface(lambda u, v: ((radius + thick * math.cos(TAU * v)) * math.cos(TAU * u), (radius + thick * math.cos(TAU * v)) * math.sin(TAU * u), squash * thick * math.sin(TAU * v)), sides, around)


def spots(count, radius, gap=0.0, inner=0.0):
    """Places inside a circle, at least `gap` apart where there is room."""
    found = []
    for _ in range(count):
        for _ in range(40):
            r, a = math.sqrt(rnd.uniform((inner / radius) ** 2, 1)) * radius, rnd.uniform(0, TAU)
            p = (r * math.cos(a), r * math.sin(a))
            if all(math.dist(p, q) >= gap for q in found):
                found.append(p)
                break
    return found


def around(count, radius, start=0.0):
    return [(radius * math.cos(start + TAU * i / count), radius * math.sin(start + TAU * i / count), math.degrees(start + TAU * i / count)) for i in range(count)]
