// Makes models ready for the engine: vertices as they lie in memory, and coarser levels for things far away.
//
//   finish.mjs              all models that a generator has just written
//   finish.mjs --again …    those whose group/name contains one of the words, or all, once more
import { readFileSync, readdirSync, writeFileSync } from 'node:fs'
import { MeshoptSimplifier as simplifier } from 'meshoptimizer'

await simplifier.ready
const models = new URL('../../assets/Models/', import.meta.url).pathname

// How far the surface may move in each level, as in Detail.cs.
const errors = [0.2, 0.6, 1.3]
// Never more than this share of the model's size: players read signs and coins long before they are near.
const steadiness = 0.015
// A change of colour, openness or direction counts as much as a move of this share of the length over which it happens.
const shading = [0.25, 0.15, 0.1]
// Players read what is lower than houses, so it keeps its looks longer.
const strictShading = 0.5, houseHeight = 36
// The stones and planks of long ground lose their soft edges from a distance on; rails and kerbs are longer.
const groundLength = 100, groundHeight = 6, stoneHeight = 0.7, stoneLength = 40
// Long things sink with the road that bends away; they keep the cuts that this takes. Exaggerated, so that layers don't show through each other.
const bend = 0.0006
const worthwhile = 0.8
// Ropes, blades and bars are thinner than the surface may move, and would all go at once. So each level has to cover the picture as the
// full mesh does, but for this share, seen from the road by somebody who just makes out what moved.
const recognised = 0.1, aslant = 0.3, closely = 3

const kinds = { 5120: [Int8Array, 127], 5121: [Uint8Array, 255], 5123: [Uint16Array, 65535], 5125: [Uint32Array, 1], 5126: [Float32Array, 1] }
const widths = { SCALAR: 1, VEC2: 2, VEC3: 3, VEC4: 4, MAT4: 16 }

function open(path) {
    const file = readFileSync(path), text = file.readUInt32LE(12)
    return [JSON.parse(file.subarray(20, 20 + text)), file.subarray(28 + text)]
}

/** Rows of an accessor, as they are stored. */
function rows(doc, data, index) {
    const { bufferView, byteOffset = 0, componentType, count, type } = doc.accessors[index], view = doc.bufferViews[bufferView]
    const [Kind] = kinds[componentType], width = widths[type], step = view.byteStride ?? width * Kind.BYTES_PER_ELEMENT
    const all = new Kind(count * width)
    const bytes = new Uint8Array(all.buffer), size = width * Kind.BYTES_PER_ELEMENT, start = (view.byteOffset ?? 0) + byteOffset
    for (let i = 0; i < count; i++) bytes.set(data.subarray(start + i * step, start + i * step + size), i * size)
    return all
}

function spans(places) {
    return [0, 1, 2].map(axis => {
        let [least, most] = [Infinity, -Infinity]
        for (let i = axis; i < places.length; i += 3) [least, most] = [Math.min(least, places[i]), Math.max(most, places[i])]
        return [least, most]
    })
}

/** Ground with flat stones: all its columns once more, behind the old ones, and the same triangles between them. */
function flattened(index, columns) {
    const [places, normals, uvs, colours] = columns.map(column => column.slice()), same = simplifier.generatePositionRemap(places, 3)
    const stone = Uint32Array.from(same), find = i => stone[i] === i ? i : stone[i] = find(stone[i])
    for (let i = 0; i < index.length; i += 3) for (const other of [1, 2]) stone[find(same[index[i + other]])] = find(same[index[i]])
    const parts = new Map()
    same.forEach((at, i) => parts.has(find(at)) ? parts.get(find(at)).push(i) : parts.set(find(at), [i]))
    for (const part of parts.values()) {
        const [, [low, high], [near, far]] = spans(part.flatMap(i => [...places.subarray(i * 3, i * 3 + 3)]))
        if (high - low > stoneHeight || far - near > stoneLength) continue
        const up = part.find(i => places[i * 3 + 1] === high)
        for (const i of part) {
            places[i * 3 + 1] = high
            normals.set([0, 127, 0], i * 3)
            uvs.copyWithin(i * 2, up * 2, up * 2 + 2)
            colours.copyWithin(i * 4, up * 4, up * 4 + 4)
        }
    }
    return [places, normals, uvs, colours]
}

/** How much of each square of a picture the triangles cover, seen aslant from the road. */
function covered(index, places, square) {
    const [[left, right], [low, high], [near, far]] = spans(places), step = square / closely, deep = aslant * (far - near)
    const [wide, tall] = [right - left + deep, high - low + deep].map(size => (Math.floor(size / square) + 1) * closely)
    const fine = new Uint8Array(wide * tall), squares = new Float32Array(wide * tall / closely ** 2)
    for (let i = 0; i < index.length; i += 3) {
        const corners = [0, 1, 2].map(n => {
            const at = index[i + n] * 3, behind = aslant * (places[at + 2] - near)
            return [places[at] - left + behind, places[at + 1] - low + behind].map(way => way / step)
        }), heights = corners.map(([, y]) => y)
        for (let row = Math.round(Math.min(...heights)); row < Math.round(Math.max(...heights)); row++) {
            const ends = corners.map((from, n) => [from, corners[(n + 1) % 3]]).filter(([[, y], [, to]]) => y <= row + 0.5 !== to <= row + 0.5)
                .map(([[x, y], [toX, toY]]) => x + (toX - x) * (row + 0.5 - y) / (toY - y))
            fine.fill(1, row * wide + Math.round(Math.min(...ends)), row * wide + Math.round(Math.max(...ends)))
        }
    }
    fine.forEach((full, at) => squares[Math.floor(at / wide / closely) * wide / closely + Math.floor(at % wide / closely)] += full)
    return squares
}

/** Whether a level still looks like the full mesh from where it takes its place. */
function isRecognised(less, index, places, error) {
    const now = covered(less, places, error), full = covered(index, places, error)
    return full.reduce((sum, much, at) => sum + Math.abs(much - now[at]), 0) <= recognised * full.reduce((sum, much) => sum + much)
}

/** Index lists of the coarser levels; an empty one where the level before will do. */
function coarser(index, [places, normals, uvs, colours], allowed = errors) {
    const count = places.length / 3, [[left, right], [low, high], [near, far]] = spans(places)
    const most = steadiness * Math.hypot(right - left, high - low, far - near)
    const bent = places.slice(), look = new Float32Array(count * 5)
    for (let i = 0; i < count; i++) {
        bent[i * 3 + 1] -= bend * (places[i * 3 + 2] - (near + far) / 2) ** 2
        look.set([normals[i * 3] / 127, normals[i * 3 + 1] / 127, normals[i * 3 + 2] / 127, colours[i * 4] / 255, colours[i * 4 + 3] / 255], i * 5)
    }
    // where two colours meet, corners move along the seam only: between two cells of the palette lie all others
    const same = simplifier.generatePositionRemap(places, 3), first = new Map(), seams = new Set()
    const cell = i => uvs[i * 2] >> 12 | uvs[i * 2 + 1] >> 11 << 4
    for (let i = 0; i < count; i++)
        if (!first.has(same[i])) first.set(same[i], cell(i))
        else if (first.get(same[i]) !== cell(i)) seams.add(same[i])
    const kept = Uint8Array.from(same, at => seams.has(at) ? 2 : 0)
    let before = index.length
    return allowed.map((error, level) => {
        const [less] = simplifier.simplifyWithAttributes(Uint32Array.from(index), bent, 3, look, 5, Array(5).fill(high - low < houseHeight ? strictShading : shading[level]), kept, 0, Math.min(error, most),
            ['ErrorAbsolute', 'Permissive', 'Prune'])
        if (less.length === 0 || less.length > before * worthwhile || !isRecognised(less, index, places, error)) return []
        before = less.length
        return less
    })
}

/** The columns of all vertices that any level needs, and the coarser levels. */
function withLevels(index, columns) {
    const [, [low, high], [near, far]] = spans(columns[0])
    let levels
    if (far - near > groundLength && high - low < groundHeight) {
        const flat = flattened(index, columns), first = columns[0].length / 3
        const used = new Map()
        levels = [[], ...coarser(index, flat, errors.slice(1))].map(level => level.map(i => used.get(i) ?? (used.set(i, first + used.size), first + used.size - 1)))
        columns = columns.map((column, n) => {
            const wide = column.length / first, all = new column.constructor(column.length + used.size * wide)
            all.set(column)
            for (const [from, to] of used) all.set(flat[n].subarray(from * wide, from * wide + wide), to * wide)
            return all
        })
    } else levels = coarser(index, columns)
    while (levels.length && !levels.at(-1).length) levels.pop()
    return [columns, levels]
}

function finish(path) {
    const [doc, data] = open(path), views = [], parts = []
    let size = 0
    const put = (bytes, more) => {
        views.push({ buffer: 0, byteOffset: size, byteLength: bytes.length, ...more })
        parts.push(bytes, new Uint8Array(-bytes.length & 3))
        size += bytes.length + (-bytes.length & 3)
        return views.length - 1
    }
    const done = new Set()
    for (const mesh of doc.meshes ?? []) {
        const part = mesh.primitives[0], { POSITION, NORMAL, TEXCOORD_0, COLOR_0, JOINTS_0, WEIGHTS_0 } = part.attributes
        const full = mesh.extras?.corners[0] ?? doc.accessors[part.indices].count, index = rows(doc, data, part.indices).subarray(0, full)
        const first = mesh.extras?.vertices ?? doc.accessors[POSITION].count
        let columns = [POSITION, NORMAL, TEXCOORD_0, COLOR_0].map(i => rows(doc, data, i).subarray(0, first * widths[doc.accessors[i].type])), levels = []
        if (JOINTS_0 === undefined && doc.materials[part.material].name !== 'picture') [columns, levels] = withLevels(index, columns)
        const count = columns[0].length / 3
        const places = columns[0].subarray(0, first * 3), box = spans(places), middle = box.map(([low, high]) => (low + high) / 2)
        let reach = 0
        for (let i = 0; i < places.length; i += 3) reach = Math.max(reach, Math.hypot(...middle.map((at, axis) => places[i + axis] - at)))
        Object.assign(doc.accessors[POSITION], { min: box.map(([low]) => low), max: box.map(([, high]) => high) })
        mesh.extras = { corners: [full, ...levels.map(level => level.length)], vertices: first, reach: +reach.toFixed(3) }

        const weave = (accessors, stride, columns) => {
            const bytes = new Uint8Array(count * stride)
            let at = 0
            accessors.forEach((i, n) => {
                const column = columns[n], wide = column.byteLength / count, from = new Uint8Array(column.buffer, column.byteOffset, column.byteLength)
                for (let n = 0; n < count; n++) bytes.set(from.subarray(n * wide, n * wide + wide), n * stride + at)
                Object.assign(doc.accessors[i], { byteOffset: at, count })
                done.add(i)
                at += wide + 3 & ~3
            })
            const view = put(bytes, { byteStride: stride, target: 34962 })
            return () => accessors.forEach(i => doc.accessors[i].bufferView = view)
        }
        const settle = [weave([POSITION, NORMAL, TEXCOORD_0, COLOR_0], 24, columns)]
        if (JOINTS_0 !== undefined) settle.push(weave([JOINTS_0, WEIGHTS_0], 8, [JOINTS_0, WEIGHTS_0].map(i => rows(doc, data, i))))
        const corners = Uint16Array.from([index, ...levels].flatMap(level => [...level]))
        const view = put(new Uint8Array(corners.buffer), { target: 34963 })
        settle.push(() => Object.assign(doc.accessors[part.indices], { bufferView: view, byteOffset: 0, count: full }))
        done.add(part.indices)
        mesh.settle = () => settle.forEach(one => one())
    }
    doc.accessors.forEach((accessor, i) => {                          // clips and skins stay as they are
        if (done.has(i)) return
        const stored = rows(doc, data, i)
        accessor.settle = put(new Uint8Array(stored.buffer))
    })
    for (const mesh of doc.meshes ?? []) {
        mesh.settle()
        delete mesh.settle
    }
    for (const accessor of doc.accessors)
        if (accessor.settle !== undefined) {
            accessor.bufferView = accessor.settle
            delete accessor.settle
            delete accessor.byteOffset
        }
    doc.bufferViews = views
    doc.buffers = [{ byteLength: size }]
    const text = Buffer.from(JSON.stringify(doc)), pad = Buffer.alloc(-text.length & 3, ' ')
    const head = Buffer.alloc(20), chunk = Buffer.alloc(8)
    head.write('glTF')
    for (const [at, value] of [[4, 2], [8, 28 + text.length + pad.length + size], [12, text.length + pad.length]]) head.writeUInt32LE(value, at)
    head.write('JSON', 16)
    chunk.writeUInt32LE(size)
    chunk.write('BIN\0', 4)
    writeFileSync(path, Buffer.concat([head, text, pad, chunk, ...parts]))
    return (doc.meshes ?? []).map(mesh => mesh.extras.corners.map(corners => corners / 3).join(' > ')).join(', ')
}

const [again, ...words] = process.argv.slice(2)
for (const group of readdirSync(models, { withFileTypes: true }).filter(entry => entry.isDirectory()))
    for (const file of readdirSync(models + group.name).filter(file => file.endsWith('.glb')).sort()) {
        const name = `${group.name}/${file.slice(0, -4)}`
        const wanted = again ? !words.length || words.some(word => name.includes(word)) : (open(`${models}${name}.glb`)[0].meshes ?? []).some(mesh => !mesh.extras?.reach)
        if (wanted) console.log(name, finish(`${models}${name}.glb`))
    }
