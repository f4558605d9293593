/** What a map page is told when its text is written. */
export interface PageSettings<Options = unknown> {
  /** Where the map begins. */
  centre: [lng: number, lat: number];
  /** Addresses of the servers that have the pictures. */
  imageServer: string;
  objectStorage: string;
  /** What only this page needs. */
  options: Options;
}

declare global {
  interface Window {
    pageSettings: PageSettings;
  }
}

/** The address of a marker's picture, as in "bus_station.png". */
export const busPicture = (name: string): string =>
  `${window.pageSettings.imageServer}/img/cg_bus_app/bus/${name}`;
