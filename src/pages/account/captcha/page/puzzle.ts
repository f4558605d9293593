import { onAppMessage, tellApp } from '../../../../components/html/appChannel';

import { PIECE_SIZE, placeHole, type Point } from './hole';
import { describe, isByHand, isPlaced } from './judge';
import { drawPicture, drawPiece, loadPicture, prepareCanvas } from './picture';

interface Show {
  w?: number;
  h?: number;
  /** The address of the server that has the pictures. */
  imgUrl?: string;
}

/** The handle stops this far from the right edge. */
const STOP = 38;
const RESET_MS = 1000;
/** The keyboard has no finger to lift: a piece that rests in its hole counts as let go. */
const REST_MS = 1000;

const find = <E extends HTMLElement>(id: string) => document.getElementById(id) as E;

const picture = find<HTMLCanvasElement>('picture');
const piece = find<HTMLCanvasElement>('piece');
const bar = find('bar');
const handle = find('handle');
const slider = find<HTMLInputElement>('slider');

/** Of several pictures under way only the newest is drawn. */
let newest = 0;

function buildPuzzle({ w = 290, h = 145, imgUrl = '' }: Show): void {
  const size = { width: w, height: h };
  /** How far up or down each move went; later attempts are judged with it too. */
  const wobble: number[] = [];
  /** Missing while there is nothing to solve. */
  let hole: Point | undefined;
  let left = 0;
  let timer = 0;

  function offer(next?: Point): void {
    hole = next;
    slider.disabled = !next;
  }

  function move(dx: number): void {
    left = (dx * (w - 60)) / (w - 40);
    piece.style.transform = `translateX(${left}px)`;
    bar.style.setProperty('--moved', `${dx}px`);
    bar.dataset.state = dx > 0 ? 'dragging' : 'plain';
  }

  async function reset(): Promise<void> {
    const mine = ++newest;
    clearTimeout(timer);
    offer();
    slider.value = '0';
    move(0);
    prepareCanvas(picture, size);
    prepareCanvas(piece, { width: PIECE_SIZE, height: h });

    const image = await loadPicture(imgUrl, () => mine === newest);
    if (!image) return;
    const next = placeHole(size);
    drawPicture(picture, image, size, next);
    drawPiece(piece, image, size, next);
    offer(next);
  }

  function succeed(): void {
    offer();
    bar.dataset.state = 'success';
    tellApp('success', { code: 200, msg: '验证通过' });
  }

  function judge(): void {
    if (!hole || wobble.length === 0) return;
    if (!isPlaced(left, hole.x)) {
      offer();
      bar.dataset.state = 'failure';
      tellApp('err', { code: 501, msg: '验证失败' });
      timer = window.setTimeout(() => void reset(), RESET_MS);
    } else if (isByHand(wobble)) {
      succeed();
    } else {
      find('hint').textContent = '再试一次';
      void reset();
    }
  }

  function drag(start: PointerEvent): void {
    handle.setPointerCapture(start.pointerId);
    handle.onpointermove = ({ clientX, clientY }) => {
      const dx = clientX - start.clientX;
      if (!hole || dx < 0 || dx + STOP >= w) return;
      wobble.push(clientY - start.clientY);
      move(dx);
    };
    handle.onpointerup = handle.onpointercancel = ({ clientX }) => {
      handle.onpointermove = handle.onpointerup = handle.onpointercancel = null;
      if (clientX !== start.clientX) judge();
    };
  }

  function slide(): void {
    if (!hole) return;
    const { x } = hole;
    move(Number(slider.value));
    slider.ariaValueText = describe(left, x);
    clearTimeout(timer);
    if (isPlaced(left, x)) timer = window.setTimeout(succeed, REST_MS);
  }

  find('puzzle').style.width = `${w}px`;
  slider.max = String(w - STOP - 1);
  slider.oninput = slide;
  handle.onpointerdown = drag;
  find('refresh').onclick = reset;
  void reset();
}

onAppMessage<{ action: 'show'; data: Show }>({ show: ({ data }) => buildPuzzle(data) });
