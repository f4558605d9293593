import { useState } from 'react';

import { toastUtil } from '@/components/overlay/toast';

const PHONE_LENGTH = 11;

export type FieldName = 'phone' | 'idecode' | 'password';

/** What a rider has typed. It lies outside of the drawing, so a key press changes only its field. */
export class AccountForm {
  phone = '';
  /** The code of the text message. */
  idecode = '';
  password = '';

  type(field: FieldName, text: string): void {
    this[field] = text;
  }

  /** Tells the rider when the phone number can't be one. Its digits are for the server to judge. */
  hasPhone(): boolean {
    const fits = this.phone.length === PHONE_LENGTH;
    if (!fits) toastUtil.message('请输入正确的手机号码');
    return fits;
  }
}

/** A form that lives as long as its screen. */
export const useAccountForm = (): AccountForm => useState(() => new AccountForm())[0];
