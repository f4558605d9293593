import type { CharterAddress } from '@/api/charterRecords';

const HINT = '可拖拽地图 获取地点信息';

/** Names the picked place, beside the button that confirms it. */
export class PickerBar {
  picked?: CharterAddress;
  /** From a row of the search, until the rider moves the map by hand. */
  isChosenByName = false;
  private readonly bar = document.createElement('div');
  private readonly nameLine = document.createElement('span');

  constructor(onConfirm: (place: CharterAddress) => void) {
    this.nameLine.textContent = HINT;
    this.nameLine.setAttribute('role', 'status');
    const button = document.createElement('button');
    button.textContent = '确认地点';
    button.onclick = () => this.picked && onConfirm(this.picked);
    this.bar.className = 'picker-bar';
    this.bar.append(this.nameLine, button);
  }

  show(): void {
    document.body.append(this.bar);
  }

  pick(place: CharterAddress): void {
    this.picked = place;
    this.nameLine.textContent = place.name;
  }
}
