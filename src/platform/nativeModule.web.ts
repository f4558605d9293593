export { standInModule as nativeModule } from './standIn/standInModule';
