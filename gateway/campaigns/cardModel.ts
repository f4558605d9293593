/*
 * Answers a request for a card's 3D model with a glTF document built on the spot. One cube is
 * stored once and drawn six times, scaled into the card, its face and its ornaments. The two
 * colours travel in the query that modelAddress writes and cardModel reads, and the geometry is
 * embedded as a data URI, so no second request is needed.
 */
import type { CampaignTheme } from '../../src/pages/campaigns/kit/looks/CampaignTheme';
import { json, type Answer, type Request } from '../exchange';

export const MODELS = '/images/models/';

/**
 * The # is cut off because it would start the address's fragment; material expects six hex digits
 * without it.
 */
export const modelAddress = ({ sky, glow }: CampaignTheme): string =>
  `${MODELS}card.gltf?face=${sky.slice(1)}&rim=${glow.slice(1)}`;

/** A cube's corners and triangles. A model without normals is shaded flat. */
const corners = [0, 1, 2, 3, 4, 5, 6, 7].flatMap((n) =>
  [n & 1, n & 2, n & 4].map((on) => (on ? 0.5 : -0.5)),
);
/**
 * Three digits make a triangle, each the number of a corner. The bits of that number choose x, y
 * and z: 5 is (0.5, -0.5, 0.5).
 */
const triangles = [...'021123456576015054267273046062137175'].map(Number);

/**
 * Positions first, then indices: 24 floats fill 96 bytes, so the indices start at byte 96. The
 * bufferViews below rely on this order.
 */
const bytes = Buffer.concat([
  Buffer.from(new Float32Array(corners).buffer),
  Buffer.from(new Uint16Array(triangles).buffer),
]);

/**
 * Component types as glTF numbers them; they have to match the typed arrays above.
 */
const FLOAT = 5126;
const UNSIGNED_SHORT = 5123;

/** A model's colours are linear. */
function material(hex: string) {
  // The power roughly turns screen values into linear ones: 80 is 0.5 on screen and becomes about
  // 0.22.
  const colour = [0, 2, 4].map((at) => (parseInt(hex.slice(at, at + 2), 16) / 255) ** 2.2);
  return {
    pbrMetallicRoughness: {
      baseColorFactor: [...colour, 1],
      metallicFactor: 0,
      roughnessFactor: 0.5,
    },
  };
}

/**
 * Positions in both materials and meshes, so the order of 'rim' and 'face' in cardModel has to
 * agree.
 */
const [RIM, FACE] = [0, 1];
/**
 * A quaternion (x, y, z, w) holds half the angle: π/8 here turns the cube by 45° about z.
 */
const ON_ITS_TIP = [0, 0, Math.sin(Math.PI / 8), Math.cos(Math.PI / 8)];

/** Each is the cube, a little thicker than the one that it stands out from. */
const nodes = [
  { mesh: RIM, scale: [2, 3, 0.08] },
  { mesh: FACE, scale: [1.84, 2.84, 0.1] },
  { mesh: RIM, scale: [0.9, 0.9, 0.14], rotation: ON_ITS_TIP, translation: [0, 0.35, 0] },
  { mesh: FACE, scale: [0.45, 0.45, 0.18], rotation: ON_ITS_TIP, translation: [0, 0.35, 0] },
  { mesh: RIM, scale: [1.1, 0.09, 0.13], translation: [0, -0.75, 0] },
  { mesh: RIM, scale: [0.7, 0.09, 0.13], translation: [0, -1, 0] },
];

/** An honour card in the colours that its address names. */
export const cardModel = ({ query }: Request): Answer =>
  json({
    asset: { version: '2.0' },
    scene: 0,
    scenes: [{ nodes: nodes.map((_, at) => at) }],
    nodes,
    materials: ['rim', 'face'].map((key) => material(query.get(key) ?? '999999')),
    meshes: [RIM, FACE].map((colour) => ({
      primitives: [{ attributes: { POSITION: 0 }, indices: 1, material: colour }],
    })),
    accessors: [
      {
        bufferView: 0,
        componentType: FLOAT,
        count: 8,
        type: 'VEC3',
        min: corners.slice(0, 3),
        max: corners.slice(-3),
      },
      { bufferView: 1, componentType: UNSIGNED_SHORT, count: triangles.length, type: 'SCALAR' },
    ],
    bufferViews: [
      { buffer: 0, byteLength: corners.length * 4 },
      { buffer: 0, byteOffset: corners.length * 4, byteLength: triangles.length * 2 },
    ],
    buffers: [
      {
        byteLength: bytes.length,
        uri: `data:application/octet-stream;base64,${bytes.toString('base64')}`,
      },
    ],
  });
