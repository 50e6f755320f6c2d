/** Stands in for a module that the browser's build leaves out. Importing it does nothing, using it throws. */
const fail = () => {
  throw new Error('The build for browsers leaves this out: see metro/leftOut.js.')
}

module.exports = new Proxy(fail, { get: (_module, name) => (name === '__esModule' ? undefined : fail()) })
