const missing = require.resolve('./missing')

/**
 * What libraries import without this app's use of them ever reaching it, in a browser: from, to. Each is left out for the
 * one module that is known not to need it, so that a new version that imports it elsewhere gets it. Where it is used
 * after all, `missing` throws: take the line out. The ends "/index.js" and ".js", with which some libraries write their
 * imports, don't count.
 */
const leftOut = [
  // The ready-made animations, and what only phones do with CSS.
  ['react-native-reanimated/lib/module/index.js', './layoutReanimation', missing],
  ['react-native-reanimated/lib/module/index.js', './screenTransition', missing],
  ['react-native-reanimated/lib/module/index.js', './component/PerformanceMonitor', missing],
  // It spreads their names into one table, which stays empty.
  ['react-native-reanimated/lib/module/layoutReanimation/web/config.js', /^\.\/animation\//],
  // Lists that can be animated themselves bring the toolkit's list along, which the first screens don't have.
  ['react-native-reanimated/lib/module/Animated.js', './component/FlatList', missing],
  ['react-native-web/dist/vendor/react-native/Animated/Animated.js', './components/AnimatedFlatList', missing],
  ['react-native-web/dist/vendor/react-native/Animated/Animated.js', './components/AnimatedSectionList', missing],
  [/\/react-native-tab-view\//, 'react-native-web/dist/exports/Animated', require.resolve('./animatedWithLists')],
  // Each icon by six components, of which a screen has dozens.
  [/\/phosphor-react-native\/src\/icons\//, '../lib/icon-base', require.resolve('./browserIcon')],
  // Drawings out of XML, drawings that are buttons themselves, and matrices for phones.
  ['react-native-svg/lib/module/ReactNativeSVG.web.js', /^\.\/(xml|deprecated|utils\/fetchData)$/, missing],
  ['react-native-svg/lib/module/web/WebShape.js', '../lib/SvgTouchableMixin', missing],
  ['react-native-svg/lib/module/lib/extract/extractTransform.js', /^\.\/transform(ToRn)?$/, missing],
  // It runs in development only.
  [
    'react-native-reanimated/lib/module/platform-specific/workletsVersion.js',
    'react-native-reanimated/scripts/validate-worklets-version',
    missing,
  ],
]

const used = new Set()

/** What Metro takes in place of the module, or nothing where it is needed. */
exports.replacement = ({ originModulePath, dev }, name) => {
  // Hot reload looks at everything that a module exports, also at what the app never uses.
  if (dev) return undefined
  const from = originModulePath.replaceAll('\\', '/')
  const wanted = name.replace(/(\/index)?\.js$/, '')
  const row = leftOut.find(
    ([origin, request]) =>
      (origin instanceof RegExp ? origin.test(from) : from.endsWith(`/node_modules/${origin}`)) &&
      (request instanceof RegExp ? request.test(wanted) : request === wanted),
  )
  if (!row) return undefined
  used.add(row)
  return row[2] ? { type: 'sourceFile', filePath: row[2] } : { type: 'empty' }
}

/** For a build of the whole app: a library that has moved its modules would otherwise bring all of them back unnoticed. */
exports.failWhereUnused = () => {
  const idle = leftOut.filter((row) => !used.has(row))
  if (!idle.length) return
  console.error(`metro/leftOut.js: no import matches ${idle.map(([from, to]) => `"${to}" in "${from}"`).join(', ')}.`)
  process.exitCode = 1
}
