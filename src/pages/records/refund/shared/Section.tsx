/*
 * Gives the refund form and its filed copy the same titled cards, labelled fields and styles.
 * Whether a field carries the required mark comes from a context, so one provider above the
 * sections settles it for all fields below. Without a provider the value is false and fields stay
 * unmarked.
 */
import { createContext, useContext, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** In the form fields are marked as required; in its filed copy they are not. */
export const MarksRequired = createContext(false);

/** One card of an application. */
export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.bar} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

interface FieldProps {
  label: string;
  /**
   * Takes the mark off a single field where the context asks for marks; elsewhere it changes
   * nothing.
   */
  isOptional?: boolean;
  /** Stands at the right of the label. */
  aside?: ReactNode;
  children: ReactNode;
}

export function Field({ label, isOptional, aside, children }: FieldProps) {
  // The hook stands before the && so that it runs on every render, as React demands, whatever
  // isOptional says.
  const isMarked = useContext(MarksRequired) && !isOptional;
  // By ear the star is replaced by the word 必填. An unmarked label gets no aria-label, so its own
  // text is read.
  return (
    <View style={styles.field}>
      <View style={styles.labels}>
        <Text style={styles.label} aria-label={isMarked ? `${label}，必填` : undefined}>
          {label}
          {isMarked && <Text style={styles.mark}> *</Text>}
        </Text>
        {aside}
      </View>
      {children}
    </View>
  );
}

/**
 * A missing value still leaves a box of full height, and a long one is cut to one line. The
 * readOnly style must follow box in the array, because the later border colour wins.
 */
export const ReadOnlyField = ({ label, value }: { label: string; value?: ReactNode }) => (
  <Field label={label}>
    <View style={[fieldStyles.box, fieldStyles.readOnly]}>
      <Text style={fieldStyles.text} numberOfLines={1}>
        {value}
      </Text>
    </View>
  </Field>
);

/** The most that a trip can give back. */
export const CapNote = ({ cap, children }: PropsWithChildren<{ cap?: Numeric }>) => (
  <View style={styles.labels}>
    <Text style={styles.note}>
      最多可退：<Text style={styles.cap}>{`￥${cap ?? ''}`}</Text>
    </Text>
    {children}
  </View>
);

/**
 * The padding of 12 in linkArea is undone by its margin of -12: the link can be touched 12 further
 * out on each side while its neighbours stay where they are.
 */
export const fieldStyles = StyleSheet.create({
  sections: { gap: s(12) },
  box: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: s(6),
    paddingHorizontal: s(12),
    borderWidth: 1,
    borderColor: '#dddddd',
    borderRadius: s(6),
  },
  readOnly: { borderColor: colors.background, backgroundColor: colors.background },
  text: { flexShrink: 1, fontSize: s(14) },
  hint: { color: colors.faintText },
  /** Room for a thumb, which takes none from the line. */
  linkArea: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    padding: s(12),
    margin: s(-12),
  },
  link: { fontSize: s(13), color: colors.primary },
  photo: { width: '100%', height: s(140) },
});

/**
 * The labels style serves field heads and the cap note alike: a second child goes to the right
 * edge, and a lone one stays at the left.
 */
const styles = StyleSheet.create({
  card: { gap: s(14), padding: s(14), borderRadius: s(12), backgroundColor: colors.surface },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    paddingBottom: s(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  bar: { width: s(3), height: s(14), borderRadius: s(2), backgroundColor: colors.primary },
  title: { fontSize: s(15), fontWeight: 'bold' },
  field: { gap: s(8) },
  labels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontSize: s(14) },
  mark: { color: colors.primary },
  note: { fontSize: s(13), color: colors.secondaryText },
  cap: { color: '#000000' },
});
