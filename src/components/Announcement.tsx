import { useEffect, type ReactNode } from 'react';
import { AccessibilityInfo, View, type StyleProp, type ViewStyle } from 'react-native';

export interface AnnouncementProps {
  /** Spoken once, as soon as it is another one. */
  text: string;
  /** Says the same to the eye; nothing where that sees it anyway. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Tells blind riders what has changed, wherever their finger rests. */
export function Announcement({ text, children, style }: AnnouncementProps) {
  useEffect(() => {
    // After what is being spoken, such as a typed letter.
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  return children ? <View style={style}>{children}</View> : null;
}
