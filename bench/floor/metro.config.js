const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
// As the app itself is built.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true, experimentalImportSupport: false },
})

module.exports = config
