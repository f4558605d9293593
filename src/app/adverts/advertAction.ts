/*
 * `advertAction` sorts a tap by the advert's `detailType`. Types 1 and 10 go out of the app
 * through `leaveApp`, which puts a consent dialog in between when the advert carries a note. Types
 * 2, 3 and 9 become a `Target` in `screenOf`, and the router opens it. Whatever yields no target,
 * address or id ends quietly.
 */
import type { Advert, AdvertMaterial } from '@/api/adverts';
import { showDialog } from '@/components/overlay/dialog';
import { refusesAddress } from '@/platform/refusesAddress';
import { WechatHelper } from '@/platform/WechatHelper';
import { parseRecord } from '@/utils/parseRecord';

import { routerHelper, type Target } from '../navigation/routerHelper';
import { openOrTell } from '../openOrTell';
import { store } from '../store';

/**
 * `||` and not `??`, so that an empty `custom` also falls back to `contentUrl`.
 */
const addressOf = ({ custom, contentUrl }: AdvertMaterial) => custom || contentUrl || '';

async function openPage(material: AdvertMaterial): Promise<void> {
  const token = await store.get('token');
  // The function keeps `$` signs in the token literal; as a plain string, `$&` in it would be
  // expanded.
  const address = addressOf(material).replace('{gj_token}', () => String(token));
  if (address) await openOrTell(address);
}

async function openMiniProgram({ custom }: AdvertMaterial): Promise<void> {
  const { id, view = '' } = parseRecord<{ id: string; view: string }>(custom);
  if (id) await WechatHelper.toWXMiniProgram(String(id), String(view));
}

/** Leaves the app at once, or after the rider's consent where the advert asks for it. */
function leaveApp(material: AdvertMaterial, leave: () => Promise<void>): void | Promise<void> {
  const { title, note } = parseRecord<{ title: string; note: string }>(material.detail);
  // `leave` is started only here or by the agreeing button.
  if (!note) return leave();
  showDialog({
    title,
    content: note,
    buttons: [{ text: '不同意' }, { text: '同意', primary: true, onPress: leave }],
  });
}

/** The screen of the app that an advert opens, if it does. */
function screenOf(material: AdvertMaterial): Target | undefined {
  // The type comes as a number or as text, so 3 and '3' must land in the same case.
  switch (Number(material.detailType)) {
    case 2: {
      const article = { title: '', time: '', content: material.fullText ?? '' };
      return {
        name: 'ArticleDetailPage',
        params: { pageTitle: material.advertName ?? '', article },
      };
    }
    case 3: {
      const target = parseRecord<Target>(material.custom);
      // The name comes from the server's data, so it reaches the router only if the app has such a
      // screen.
      return routerHelper.knows(target.name ?? '') ? (target as Target) : undefined;
    }
    case 9: {
      const uri = addressOf(material);
      if (refusesAddress(uri)) return undefined;
      return { name: 'WebViewPage', params: { uri, title: '', isHeader: true } };
    }
  }
}

/** Does what a tap on the advert is for. `onLeave` runs before another screen of the app opens. */
export async function advertAction({ material }: Advert, onLeave?: () => void): Promise<void> {
  if (!material) return;
  const type = Number(material.detailType);
  if (type === 1) return leaveApp(material, () => openPage(material));
  if (type === 10) return leaveApp(material, () => openMiniProgram(material));
  const screen = screenOf(material);
  // Checked before `onLeave`, so a popup doesn't vanish for an advert that opens nothing.
  if (!screen) return;
  onLeave?.();
  routerHelper.navigate(screen);
}
