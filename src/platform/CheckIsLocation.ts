export { isLocationPermitted as CheckIsLocation } from './location';
