const { getDefaultConfig } = require('expo/metro-config')

const { entriesFingerprint } = require('./babel/entries')

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('woff2')
config.cacheVersion = entriesFingerprint()
// A module runs when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true, experimentalImportSupport: false },
})

module.exports = config
