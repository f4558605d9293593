import { markup } from '@/utils/markup';

/** A page that is nothing but a silent video, over and over. */
export const videoPage = (videoUrl: string): string =>
  markup`<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<title>如何录制</title>
<style>
html, body { height: 100%; margin: 0; background: #fff; }
video { display: block; width: 100%; height: 100%; object-fit: cover; }
video::-webkit-media-controls { display: none !important; }
video::-moz-media-controls { display: none !important; }
</style>
</head>
<body>
<video src="${videoUrl}" loop autoplay muted preload="auto" playsinline webkit-playsinline controlslist="nodownload nofullscreen noplaybackrate"></video>
</body>
</html>`.html;
