import { withAppDelegate, type ConfigPlugin } from 'expo/config-plugins'
import { insertCode } from './insertCode'

const speaker = `    // A camera's live view is looked at, not held to the ear.
    let callSound = RTCAudioSessionConfiguration.webRTC()
    callSound.categoryOptions.insert(.defaultToSpeaker)
    RTCAudioSessionConfiguration.setWebRTC(callSound)`

/** An iPhone gives the sound of a call to the earpiece, and the calls' library leaves it at that. */
const loudCalls: ConfigPlugin = (config) =>
  withAppDelegate(
    config,
    insertCode(
      { tag: 'calls import', code: 'import AVFAudio\nimport WebRTC', anchor: /import Expo$/, offset: 1 },
      { tag: 'calls', code: speaker, anchor: /\) -> Bool \{/, offset: 1 },
    ),
  )

export default loudCalls
