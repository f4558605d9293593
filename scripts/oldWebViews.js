// Runs before the scripts of our pages. The bundler rewrites newer syntax, but adds no methods.
if (!Array.prototype.at) {
  // eslint-disable-next-line no-extend-native
  Object.defineProperty(Array.prototype, 'at', {
    configurable: true,
    writable: true,
    value(index) {
      return this[index < 0 ? this.length + index : index];
    },
  });
}
