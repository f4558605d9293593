/*
 * Lets the rider pick a day or time with an HTML input laid over a `DateBox`. The input is
 * uncontrolled: the caller's value is written into it through a ref, and what the rider enters
 * goes out through `onChange` once it is complete and valid.
 */
import {
  useCallback,
  useEffect,
  useRef,
  useState,
  type ChangeEvent,
  type CSSProperties,
} from 'react';
import { View } from 'react-native';

import { DateBox } from './DateBox';
import type { DateFieldProps } from './DateField';

/**
 * The browser's own field lies unseen over the box, which shows the value as phones do. It keeps
 * what is being typed to itself until that is within the limits.
 */
export function DateField(props: DateFieldProps) {
  const { label, mode = 'date', value, emptyText = label, earliest, latest, onChange } = props;
  const input = useRef<HTMLInputElement>(null);
  const [focused, setFocused] = useState(false);

  const showValue = useCallback(() => {
    if (input.current) input.current.value = value;
  }, [value]);
  // Runs after mounting and whenever `value` changes, as React does not keep this input up to date
  // itself.
  useEffect(showValue, [showValue]);

  const change = ({ target }: ChangeEvent<HTMLInputElement>) => {
    // A cleared or half-typed field has an empty value and is not reported, nor is 09:00 where
    // `earliest` is 14:35.
    if (target.value && target.validity.valid) onChange(target.value);
  };
  const leave = () => {
    setFocused(false);
    // Drops an entry that was never reported, so that the input agrees with the box again.
    showValue();
  };
  return (
    <View style={{ flex: 1 }}>
      <DateBox
        emptyText={emptyText}
        value={props.shownAs ?? value}
        style={props.boxStyle}
        focused={focused}
      />
      <input
        ref={input}
        type={mode}
        aria-label={label}
        min={earliest}
        max={latest}
        onChange={change}
        onClick={() => input.current?.showPicker()}
        onFocus={() => setFocused(true)}
        onBlur={leave}
        style={unseen}
      />
    </View>
  );
}

/**
 * Transparent but still there, so it takes the clicks and the focus for the whole box.
 */
const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  opacity: 0,
  cursor: 'pointer',
};
