/*
 * Runs inside the web page and shows a card's model turning in space. A `set_view` message starts
 * `setView`, which sets up the background, camera, lights and render loop before the model is
 * there. Once loaded, the model is made opaque, fitted to a common size and put on a turntable,
 * which turns from then on. Each message builds a renderer and canvas of its own, so one per page
 * load is expected.
 */
import {
  AmbientLight,
  Box3,
  DoubleSide,
  Group,
  Mesh,
  PerspectiveCamera,
  PointLight,
  Scene,
  Vector3,
  WebGLRenderer,
  type MeshStandardMaterial,
  type Object3D,
} from 'three';
import { OrbitControls } from 'three/examples/jsm/controls/OrbitControls.js';
import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';

import type { HonourCard } from '@/api/missionRecords';
import { onAppMessage } from '@/components/html/appChannel';

const WHITE = 0xffffff;
const NEAREST = 12;
const FARTHEST = 1.8 * NEAREST;
const LARGEST_SIDE = 4.5;
/**
 * In radians: a full turn takes about 1257 frames, some 21 seconds at 60 frames a second.
 */
const TURN_PER_FRAME = 0.005;

function litScene(): Scene {
  const scene = new Scene().add(new AmbientLight(WHITE, 1));
  for (const at of [10, -10]) {
    // Lights that fade with distance leave the card dark.
    const light = new PointLight(WHITE, 1, 0, 0);
    light.position.set(at, at, at);
    scene.add(light);
  }
  return scene;
}

/** The camera circles the origin at its height, and comes no nearer than it starts. */
function orbit(camera: PerspectiveCamera, canvas: HTMLElement): OrbitControls {
  return Object.assign(new OrbitControls(camera, canvas), {
    enableDamping: true,
    dampingFactor: 0.05,
    enablePan: false,
    minDistance: NEAREST,
    maxDistance: FARTHEST,
    minPolarAngle: Math.PI / 2,
    maxPolarAngle: Math.PI / 2,
  });
}

function makeOpaque(part: Object3D): void {
  if (!(part instanceof Mesh)) return;
  // A mesh has one material or an array of them, and `flat` makes a list of both. Pixels with an
  // alpha below 0.5 are dropped, so cut-out shapes survive without blending.
  for (const material of [part.material].flat() as Partial<MeshStandardMaterial>[]) {
    Object.assign(material, {
      transparent: false,
      opacity: 1,
      depthWrite: true,
      depthTest: true,
      alphaTest: 0.5,
      side: DoubleSide,
      emissiveIntensity: 0,
    });
    material.emissive?.set(0x000000);
  }
}

/** Whatever its size and wherever its origin, a model fills the same part of the view. */
function fit(model: Object3D): Object3D {
  const bounds = () => new Box3().setFromObject(model);
  // With sides of 2, 3 and 0.1 the factor is 4.5 / 3 = 1.5. The centre is measured only
  // afterwards, because scaling can move it.
  model.scale.multiplyScalar(LARGEST_SIDE / Math.max(...bounds().getSize(new Vector3())));
  model.position.sub(bounds().getCenter(new Vector3()));
  return model;
}

function setView({ groundThdImg, cardImg }: HonourCard): void {
  // First: a phone without WebGL gets no further.
  if (groundThdImg) document.body.style.backgroundImage = `url(${JSON.stringify(groundThdImg)})`;

  const renderer = new WebGLRenderer({ antialias: true, alpha: true, preserveDrawingBuffer: true });
  renderer.setClearColor(0x000000, 0);
  renderer.setPixelRatio(devicePixelRatio);
  document.body.append(renderer.domElement);

  const camera = new PerspectiveCamera(40, 1, 0.1, 1000);
  // The polar limits bring the camera down to the origin's level at the first update but keep its
  // distance: the root of 10² + 12², about 15.6.
  camera.position.set(0, 10, NEAREST);
  const controls = orbit(camera, renderer.domElement);
  const resize = () => {
    renderer.setSize(innerWidth, innerHeight);
    camera.aspect = innerWidth / innerHeight;
    camera.updateProjectionMatrix();
  };
  resize();
  addEventListener('resize', resize);

  const turntable = new Group();
  turntable.position.set(-0.01, 0.55, 0);
  const scene = litScene().add(turntable);
  renderer.setAnimationLoop(() => {
    if (turntable.children.length > 0) turntable.rotation.y += TURN_PER_FRAME;
    // Damping lets the camera glide on after the finger has gone, which takes an update in every
    // frame.
    controls.update();
    renderer.render(scene, camera);
  });

  const place = ({ scene: model }: { scene: Object3D }) => {
    model.traverse(makeOpaque);
    // `fit` measures in world space, so it has to finish before the turntable's offset and
    // rotation apply to the model.
    turntable.add(fit(model));
    camera.position.z = 15;
  };
  if (cardImg) new GLTFLoader().load(cardImg, place, undefined, console.error);
}

onAppMessage<{ action: 'set_view'; data: HonourCard }>({ set_view: ({ data }) => setView(data) });
