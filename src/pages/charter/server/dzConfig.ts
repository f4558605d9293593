/*
 * Holds the charter server's address from the app's settings.
 */
import { settings } from '@/app/settings/settings';

export const dzConfig = { prod_https: settings.charter.server };
