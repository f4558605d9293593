export { isLocationPermitted as CheckIsLocation } from '@/platform/location';
