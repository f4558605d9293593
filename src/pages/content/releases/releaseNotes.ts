import type { ReleaseNote } from './ReleaseNote';

/** The app's history, the newest version first. Each release adds its entry here. */
export const releaseNotes: readonly ReleaseNote[] = [
  {
    version: '1.0.0',
    sketch: '澈港行正式上线',
    OS: ['android', 'ios'],
    time: '2026-12-26 12:00',
    importance: true,
    content: `<h4>查车</h4>
<p>1. 首页显示附近车站和车辆的实时到站信息。</p>
<p>2. 线路详情可查看车辆位置和拥挤度，并设置到站提醒。</p>
<p>3. 支持搜索线路、站点和地点，规划换乘方案。</p>
<h4>乘车</h4>
<p>1. 公交、地铁、定制公交和互通城市均可扫码乘车。</p>
<h4>服务</h4>
<p>1. 消息、公告、常见问题和意见反馈。</p>
<p>2. 智能助理和出行智能体随时解答您的问题。</p>
<p>3. 支持大字体和读屏软件。</p>`,
  },
];
