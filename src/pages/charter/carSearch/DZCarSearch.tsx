import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { CharterPackage } from '@/api/charterRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { MyHeader } from '@/components/MyHeader';
import { useLoaded } from '@/utils/useLoaded';

import { look } from '../parts/look';
import type { CharterRoutes } from '../routes';
import { openOrderForm, tripOf } from '../searchData';

import { CarsByPackage } from './CarsByPackage';

const storedPackages = () => store.get('dzYWTags');

/** The cars for one package at a time. What the form learns of the trip serves the next car, too. */
export function DZCarSearch({ route }: ScreenProps<CharterRoutes['DZCarSearch']>) {
  const given = route.params?.searchData;
  const [trip, setTrip] = useState(() => tripOf(given ?? {}));
  const [baocheType, setBaocheType] = useState(given?.baocheType);
  const [packages, loadPackages] = useLoaded<CharterPackage[] | null>(storedPackages, null);
  useEffect(loadPackages, [loadPackages]);
  useEvent('dzTrip', setTrip);

  return (
    <View style={look.page}>
      <MyHeader title={`${trip.dayValue} ~ ${trip.edayValue}`} style={look.header} />
      {!!packages && !!baocheType && (
        <CarsByPackage
          packages={packages}
          current={baocheType}
          onChoose={setBaocheType}
          onOrder={(car) => openOrderForm({ ...trip, baocheType, car })}
        />
      )}
    </View>
  );
}
