import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { City } from '@/codes/cities';
import { s } from '@/utils/scaleSize';

import { CodeCard } from '../shared/CodeCard';
import { SQUARE_SIDE } from '../shared/CodeSquare';
import { LineBox } from '../shared/LineBox';

interface Props {
  city: City;
  children: ReactNode;
  /** On the part of the ticket that would be torn off. */
  stub?: ReactNode;
}

/** A ticket with the mark of the city's ride system, or else the name of its code. */
export const PartnerCard = ({ city, children, stub }: Props) => (
  <CodeCard
    logo={city.logo}
    title={city.logo ? undefined : city.codeName}
    titleColour={city.colour}
  >
    <View style={styles.body}>{children}</View>
    <LineBox colour={city.colour} />
    <View style={styles.stub}>{stub}</View>
  </CodeCard>
);

const styles = StyleSheet.create({
  /** As high as a code with its button, so that nothing moves when the code comes. */
  body: { alignSelf: 'stretch', alignItems: 'center', minHeight: SQUARE_SIDE + s(44) },
  stub: { alignSelf: 'stretch', minHeight: s(56) },
});
