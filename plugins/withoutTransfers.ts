import { AndroidConfig, withAndroidManifest, withDangerousMod, type ConfigPlugin } from 'expo/config-plugins'
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const places = ['root', 'file', 'database', 'sharedpref', 'external']
const everything = [...places, ...places.slice(0, 4).map((place) => `device_${place}`)]
const excluded = everything.map((domain) => `    <exclude domain="${domain}" path="." />`).join('\n')

const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${excluded}
  </cloud-backup>
  <device-transfer>
${excluded}
  </device-transfer>
</data-extraction-rules>
`

/** From Android 12 on `allowBackup` no longer keeps what the app stores from moving to a new phone. */
const withoutTransfers: ConfigPlugin = (config) => {
  const named = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules'
    // Over what a library may say about itself: the build would stop at the contradiction.
    Object.assign(application.$, { 'tools:replace': 'android:allowBackup,android:dataExtractionRules' })
    return mod
  })
  return withDangerousMod(named, [
    'android',
    (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml')
      mkdirSync(folder, { recursive: true })
      writeFileSync(join(folder, 'data_extraction_rules.xml'), rules)
      return mod
    },
  ])
}

export default withoutTransfers
