/*
 * Carries the linking of a family card from the tap on a card type to the return to
 * NursingModePage. `choose` asks the server whether that type may still be bound and then
 * publishes which form to show, `type` gathers the input, and `link` turns it into a body, closes
 * the form and sends it. Observers are told of the kind and the open flag, while the typed text
 * and the home type are kept beside the state. `link` does nothing until `choose` has opened a
 * form.
 */
import { answerOf } from '@/api/answers';
import { homeBildRestrict, homeCardBind, homeSendMessage } from '@/api/card';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import type { FamilyCardType } from '@/api/familyCard';
import { NETWORK_FAILURE } from '@/api/http';
import type { Numeric } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { kindOf, type FamilyCardKind } from '../familyCardKind';

import { isPhone, linkOf, WRONG_PHONE, type Field, type Typed } from './linkForms';

interface State {
  /** The form on view, or the last one. */
  kind: FamilyCardKind;
  isOpen: boolean;
}

/** The request layer lets some answers through untold that are no success, such as a proxy's page. */
const tellFailure = ({ message }: ResponseEnvelope) =>
  toastUtil.message(message || NETWORK_FAILURE);

/**
 * Where the page is already in the stack it is gone to by name. Otherwise it takes the place of
 * this screen, so that going back does not lead to the finished form.
 */
function showFamilyCards(): void {
  if (routerHelper.stack().includes('NursingModePage')) {
    routerHelper.navigateForAPI('NursingModePage');
  } else routerHelper.replace({ name: 'NursingModePage' });
}

/** From the choice of a type to the linked card. What was typed lasts as long as the screen. */
export class CardLinking extends Observed<State> {
  /**
   * Changed in place and never published, so a keystroke redraws no observer.
   */
  readonly typed: Typed = {};
  private readonly choices = new Latest();
  private homeType: Numeric = '';

  constructor(private readonly screen: ScreenLife) {
    super({ kind: 'elderly', isOpen: false });
  }

  async choose(type: FamilyCardType): Promise<void> {
    // After a tap on one type and then on another, the first tap is no longer current, and its
    // late answer opens nothing.
    const isCurrent = this.choices.begin();
    const check = homeBildRestrict({ homeType: type.homeType });
    const answer = await this.screen.whileOpen(answerOf(check));
    if (!answer || !isCurrent()) return;
    if (answer.code !== SUCCESS) return tellFailure(answer);
    if (!answer.data) return toastUtil.message('此类型卡绑定已上限');
    const kind = kindOf(type);
    if (!kind) return;
    // Set before the form opens, so that a body built from the open form carries the type it was
    // opened for.
    this.homeType = type.homeType;
    this.set({ kind, isOpen: true });
  }

  type(field: Field, text: string): void {
    this.typed[field] = text;
  }

  /**
   * An arrow field keeps `this` when the sheet is handed `linking.close` by itself.
   */
  close = (): void => this.set({ isOpen: false });

  /** `onSending` runs before the server has answered. */
  async sendSmsCode(onSending: () => void): Promise<void> {
    const { phone = '' } = this.typed;
    if (!isPhone(phone)) return this.complain(WRONG_PHONE);
    // A wrong number has returned above, so it starts no countdown.
    onSending();
    const call = homeSendMessage({ phone }).catch(toastUtil.reason);
    if ((await this.screen.whileOpen(call))?.code === SUCCESS) toastUtil.success('验证码已发送');
  }

  async link(): Promise<void> {
    const { kind, isOpen } = this.current();
    // The form is closed before the request goes out, so a second tap on the confirm button ends
    // here and binds nothing twice.
    if (!isOpen) return;
    const body = linkOf(kind, this.homeType, this.typed);
    // A string is a complaint and leaves the form open for mending; a body is an object.
    if (typeof body === 'string') return this.complain(body);
    this.close();
    const answer = await this.screen.withProgress('绑定中', answerOf(homeCardBind(body)));
    if (!answer) return;
    if (answer.code !== SUCCESS) return tellFailure(answer);
    toastUtil.done('绑定成功');
    // A rider who is on another screen when the answer comes is not pulled away from it.
    await this.screen.untilInFront();
    showFamilyCards();
  }

  private complain(content: string): void {
    this.screen.ask({ content, buttons: [{ text: '好的', primary: true }], dismissible: true });
  }
}
