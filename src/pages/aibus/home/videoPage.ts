import { markup } from '@/utils/markup';

/** A film that fills its page and plays without sound for as long as the page can be seen. */
export const videoPage = (address: string): string =>
  markup`<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
* { margin: 0; padding: 0; box-sizing: border-box; }
html, body { width: 100%; height: 100%; overflow: hidden; }
video { display: block; width: 100vw; height: 100vh; object-fit: cover; }
</style>
</head>
<body>
<video src="${address}" controls controlslist="nodownload nofullscreen noplaybackrate" playsinline autoplay muted loop preload="auto"></video>
<script>
const video = document.querySelector('video');
video.playsInline = true;
document.addEventListener('visibilitychange', () => (document.hidden ? video.pause() : video.play()));
</script>
</body>
</html>`.html;
