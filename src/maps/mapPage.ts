import { settings } from '@/app/settings/settings';

import { mapDocument, type MapPage } from './mapDocument';

/** The text of a map page for `AmapWebView`. */
export const mapPage = (page: MapPage): string => mapDocument(page, settings);
