/*
 * Shows the cars for one of the stored packages, starting from the trip and the package in the
 * route. A notice takes their place if no packages are stored or no package was given. An order
 * opens the form with the trip, the package and the car together, and a `dzTrip` event replaces
 * the trip, so the title and the next order use the new one.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { listIn } from '@/api/answers';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';

import { look } from '../parts/look';
import type { CharterRoutes } from '../routes';
import { openOrderForm, tripOf } from '../openOrderForm';

import { CarsByPackage } from './CarsByPackage';

const storedPackages = async () => listIn(await store.get('dzYWTags'));

/** The cars for one package at a time. What the form learns of the trip serves the next car, too. */
export function DZCarSearch({ route }: ScreenProps<CharterRoutes['DZCarSearch']>) {
  const given = route.params?.searchData;
  // The route counts on the first render only; later changes come through `dzTrip`.
  const [trip, setTrip] = useState(() => tripOf(given ?? {}));
  // It has to come with the route, as the tabs that change it appear only once there is one.
  const [baocheType, setBaocheType] = useState(given?.baocheType);
  const packages = useLoad(storedPackages);
  useEvent('dzTrip', setTrip);

  return (
    <View style={look.page}>
      <MyHeader title={`${trip.dayValue} ~ ${trip.edayValue}`} style={look.header} />
      <Loaded
        of={packages}
        none="请先选择车型和套餐"
        isNone={(list) => !list.length || !baocheType}
      >
        {(list) =>
          baocheType && (
            <CarsByPackage
              packages={list}
              current={baocheType}
              onChoose={setBaocheType}
              onOrder={(car) => openOrderForm({ ...trip, baocheType, car })}
            />
          )
        }
      </Loaded>
    </View>
  );
}
