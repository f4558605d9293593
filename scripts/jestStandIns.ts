// Unit tests run on the stand-in phone, which records its calls. `phones` has the built-in modules.
jest.mock('@/platform/builtIn/builtInModules', () => ({ builtInModules: {} }));
