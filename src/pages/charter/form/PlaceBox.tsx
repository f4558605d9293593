import { StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { DateBox } from '@/components/DateBox';

interface Props {
  label: string;
  /** Comes back with the place that the search reports. */
  searchType: number;
  name: string;
  isChosen: boolean;
}

/** A place of the trip, in the look of the fields for its days. A tap opens the search for it. */
export const PlaceBox = ({ label, searchType, name, isChosen }: Props) => (
  <Button
    label={`${label}，${name}`}
    onPress={() =>
      routerHelper.navigate({ name: 'DZAddressSearch', params: { searchType, backType: 'order' } })
    }
    style={styles.box}
  >
    <DateBox value={isChosen ? name : ''} emptyText={name} />
  </Button>
);

const styles = StyleSheet.create({ box: { flexGrow: 1, flexShrink: 1 } });
