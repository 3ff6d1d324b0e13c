/** Stands in browsers for the modules that metro.config.js leaves out, whatever is taken from them. */
const fail = () => {
  throw new Error('This part of a library is left out of the web app: take it off `unusedModules` in metro.config.js.');
};

module.exports = new Proxy({ __esModule: true }, { get: (known, name) => known[name] ?? fail });
