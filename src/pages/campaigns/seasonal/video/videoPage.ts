/*
 * Runs inside the web page and plays the address that the app sends, either in a loop or once
 * through. Nothing plays until such an order arrives. Reports go back through `sendToApp`.
 */
import { onAppMessage, sendToApp } from '@/components/html/appChannel';

import type { VideoOrder, VideoReport } from './videoMessages';

const SOUND_AFTER_MS = 500;

const video = document.querySelector('video')!;
const notice = document.querySelector('p')!;
const wayOut = document.querySelector('footer')!;

const report = (type: VideoReport['type']) => sendToApp({ type });

/** Muted and without end, with the controls that the rider knows. */
function loop(address: string): void {
  Object.assign(video, { loop: true, controls: true, src: address });
  video.setAttribute('controlslist', 'nodownload nofullscreen noplaybackrate');
  // Stops playback while the page is hidden and resumes it on return; a refused start is ignored.
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) video.pause();
    else video.play().catch(() => {});
  });
}

/** With sound and without a pause. The way out shows whenever the video can't go on. */
function playOnce(address: string): void {
  let hasStarted = false;
  const play = () => void video.play().catch(() => (wayOut.hidden = false));
  // Browsers start only a muted video by themselves.
  const start = () => {
    // Several events call this, in no fixed order. Once playback has begun, a late call must not
    // mute the video again.
    if (hasStarted) return;
    video.muted = true;
    play();
  };

  video.onloadeddata = () => {
    notice.hidden = true;
    setTimeout(start, 100);
  };
  video.oncanplay = () => {
    notice.hidden = true;
    start();
  };
  video.onplaying = () => {
    wayOut.hidden = true;
    // 'playing' also fires after each resume, so the flag is read before it is set: only the first
    // start schedules the sound.
    if (!hasStarted) setTimeout(() => (video.muted = false), SOUND_AFTER_MS);
    hasStarted = true;
  };
  video.onpause = () => {
    // Browsers also fire 'pause' at the end, where `ended` is already true; without that check the
    // video would start over.
    if (hasStarted && !video.ended) setTimeout(play, 50);
  };
  video.onended = () => {
    wayOut.hidden = false;
    report('videoEnded');
  };
  video.onerror = () => {
    Object.assign(notice, { textContent: '视频加载失败', hidden: false });
    wayOut.hidden = false;
  };
  document.addEventListener('visibilitychange', () => document.hidden || setTimeout(start, 200));
  document.addEventListener('touchmove', (event) => event.preventDefault(), { passive: false });
  wayOut.querySelector('button')!.onclick = () => report('goBack');

  notice.hidden = false;
  // Set last, when all handlers are in place, and with `crossOrigin` before `src` so that it
  // applies to the request.
  Object.assign(video, { crossOrigin: 'anonymous', src: address });
}

onAppMessage<VideoOrder>({
  loop: ({ data }) => loop(data),
  playOnce: ({ data }) => playOnce(data),
});
