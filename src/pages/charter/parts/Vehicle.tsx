/*
 * Shows a car's picture with its name, descriptive lines, provider and optional score beside it.
 * Without a car only the fallback picture is left. The two text helpers are exported so that a
 * card can use the same wording elsewhere.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { CharterCar } from '@/api/charterRecords';
import type { Numeric } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { isEmpty } from '../server/isEmpty';
import { dzConfig } from '../server/client';

import { look } from './look';

interface Props {
  /**
   * May be null or missing, so everything but the picture waits for it.
   */
  car?: CharterCar | null;
  /** Under its name, in place of the seats. */
  details?: string[];
  /** The last line. */
  score?: string;
  /** Where the pictures lie, if not on the charter server. */
  pictureServer?: string;
}

export const seatsOf = ({ seats_desc }: CharterCar): string => `可坐${seats_desc ?? ''}名乘客`;
/**
 * Ends in a bar because in `CarCard` the rules button follows on the same line.
 */
export const scoreOf = ({ fenshu }: CharterCar): string => `${fenshu ?? ''} 分  |  `;

/** A car's picture, and beside it what it is and who provides it. */
export function Vehicle({ car, details, score, pictureServer = dzConfig.prod_https }: Props) {
  // Serves the car and its provider alike. The server's address is joined without a slash, so it
  // must end in one; file 12 then gives "api/showimage?fid=12" after it. An empty file id falls
  // back to the logo.
  const picture = (file?: Numeric | null) =>
    isEmpty(file) ? imgs.dz.logo : { uri: `${pictureServer}api/showimage?fid=${file}` };
  // Only missing `details` bring in the seats; an empty list shows no line at all.
  return (
    <View style={look.row}>
      <Image source={picture(car?.imags)} style={styles.picture} resizeMode="contain" />
      {!!car && (
        <View style={styles.texts}>
          <Text style={styles.name}>{car.car_name}</Text>
          {(details ?? [seatsOf(car)]).map((line, index) => (
            <Text key={index} style={look.caption}>
              {line}
            </Text>
          ))}
          <View style={styles.provider}>
            <Image source={picture(car.providerimage)} style={styles.logo} />
            <Text style={[look.caption, look.fill]}>{car.provider}</Text>
          </View>
          {!!score && <Text style={look.caption}>{score}</Text>}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: s(112), height: s(76) },
  texts: { flex: 1, gap: s(3) },
  name: { fontSize: s(16), fontWeight: 'bold' },
  provider: { flexDirection: 'row', alignItems: 'center', gap: s(5) },
  logo: { width: s(15), height: s(15), borderRadius: s(4) },
});
