const { getDefaultConfig } = require('expo/metro-config')

const { entriesFingerprint } = require('./babel/entries')
const { failWhereUnused, replacement } = require('./metro/leftOut')

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('woff2')
config.cacheVersion = entriesFingerprint()
// A module runs when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true, experimentalImportSupport: false },
})

if (process.env.WHOLE_WEB_APP) process.on('exit', failWhereUnused)

config.resolver.resolveRequest = (context, name, platform) => {
  // The recording of web pages: phones record their screens natively.
  if (name.startsWith('@sentry-internal/replay')) return { type: 'empty' }
  // Modules in the older format ask for the same format of the web toolkit: parts of it would be bundled twice.
  const wanted = name.replace('react-native-web/dist/cjs/', 'react-native-web/dist/')
  const leftOut = platform === 'web' && replacement(context, wanted)
  if (leftOut) return leftOut
  // Metro takes some imports for a `require` once it has moved them to their first use, and would bundle the module twice.
  const found = name === '@sentry/core' ? { ...context, isESMImport: true } : context
  return context.resolveRequest(found, wanted, platform)
}

module.exports = config
