/*
 * Shows notices as articles in one aside element, which is created together with its style sheet
 * when the first notice comes and is found by its id afterwards. Each notice goes on top, and the
 * caller gets a function that removes just that article.
 */
import type { noticeStrip as onPhones } from './noticeStrip';

/** Beside the phone's frame where the window has room, else in the page but out of sight. */
const css = `
  #notices {
    position: fixed;
    width: 1px;
    height: 1px;
    overflow: hidden;
    clip-path: inset(50%);
    pointer-events: none;
  }
  @media (min-width: 960px) {
    #notices {
      top: 16px;
      left: calc(50% + 207px + 16px);
      width: 240px;
      height: auto;
      max-height: calc(100% - 32px);
      overflow: auto;
      clip-path: none;
      pointer-events: auto;
    }
  }
  #notices article {
    margin-bottom: 8px;
    padding: 12px;
    border-radius: 12px;
    background: #fff;
    color: #333;
    font-size: 14px;
    line-height: 1.5;
  }
  #notices strong {
    display: block;
  }
`;

function createStrip(): HTMLElement {
  const style = document.createElement('style');
  style.textContent = css;
  document.head.append(style);

  const strip = document.createElement('aside');
  strip.id = 'notices';
  strip.ariaLabel = '手机通知';
  // Screen readers announce what is added here without interrupting. That is why the narrow layout
  // clips the strip to nothing: with display: none they would stay silent.
  strip.ariaLive = 'polite';
  document.body.append(strip);
  return strip;
}

const currentStrip = () => document.getElementById('notices') ?? createStrip();

/** The notices of the browser build's phone, the newest first. */
export const noticeStrip: typeof onPhones = {
  show({ id, title, body }) {
    const notice = document.createElement('article');
    // A repeated id replaces its notice: the old one goes first, so the element id stays unique.
    // Notices without an id pile up.
    if (id) {
      document.getElementById(`notice-${id}`)?.remove();
      notice.id = `notice-${id}`;
    }
    if (title)
      notice.append(Object.assign(document.createElement('strong'), { textContent: title }));
    notice.append(body);
    currentStrip().prepend(notice);
    return () => notice.remove();
  },
};
