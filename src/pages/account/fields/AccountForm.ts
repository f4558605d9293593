import { useState } from 'react';
import type { TextInput } from 'react-native';

import { toastUtil } from '@/components/overlay/toast';

const PHONE_LENGTH = 11;

/** In the order in which they stand on the screen. */
const fieldNames = ['phone', 'idecode', 'password'] as const;

export type FieldName = (typeof fieldNames)[number];

/** What a rider has typed. It lies outside of the drawing, so a key press changes only its field. */
export class AccountForm {
  phone = '';
  /** The code of the text message. */
  idecode = '';
  password = '';

  /** The fields on view. */
  private readonly inputs = new Map<FieldName, TextInput | null>();

  place(field: FieldName, input: TextInput | null): void {
    this.inputs.set(field, input);
  }

  /** Moves the cursor to the next field on view. */
  goOnFrom(field: FieldName): void {
    const later = fieldNames.slice(fieldNames.indexOf(field) + 1);
    const next = later.find((name) => this.inputs.get(name));
    if (next) this.inputs.get(next)?.focus();
  }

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
