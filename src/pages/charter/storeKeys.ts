import type { CharterAddress, CharterCar, CharterPackage } from '@/api/charterRecords';

declare module '@/app/storeKeys' {
  interface StoreValues {
    /** The packages that the charter home loaded last, after the one that stands for any. */
    dzYWTags: CharterPackage[];
    /** The cars of all its groups. */
    dzYWCars: CharterCar[];
    /** Places chosen for charter trips on this phone, newest first. */
    historyList: CharterAddress[];
  }
}
