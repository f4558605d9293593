/*
 * Checks which addresses `deleteCapture` acts on, with a file system whose `delete` only records
 * the joined path.
 */
import { deleteCapture } from './captures';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use this variable because the name
 * begins with `mock`.
 */
const mockDelete = jest.fn();
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  File: class {
    exists = true;
    delete: () => void;
    constructor(...path: string[]) {
      this.delete = () => mockDelete(path.join('/'));
    }
  },
}));

beforeEach(() => mockDelete.mockReset());

// The address's own directories are dropped: folder and file name are joined to `Paths.cache`.
test.each([
  ['file:///data/user/0/app/cache/Camera/0b7e-41.mp4', 'cache/Camera/0b7e-41.mp4'],
  ['file:///private/var/app/Caches/ImagePicker/0B7E.jpg', 'cache/ImagePicker/0B7E.jpg'],
])('%s is deleted', (uri, path) => {
  deleteCapture(uri);
  expect(mockDelete.mock.calls).toEqual([[path]]);
});

// After `Camera/` the pattern takes word characters and hyphens up to the extension, so `../` and
// `%2e` both fail.
test.each([
  '',
  'content://media/external/images/7',
  'file:///data/user/0/app/databases/RKStorage',
  'file:///data/user/0/app/cache/Camera/../../databases/a.db',
  'file:///data/user/0/app/cache/Camera/%2e%2e%2fa.db',
])('"%s" is left alone', (uri) => {
  deleteCapture(uri);
  expect(mockDelete).not.toHaveBeenCalled();
});

test('an upload does not fail for a file that the phone keeps', () => {
  jest.spyOn(console, 'warn').mockReturnValueOnce();
  mockDelete.mockImplementation(() => {
    throw new Error('busy');
  });
  expect(() => deleteCapture('file:///cache/Camera/a.mp4')).not.toThrow();
});
