import { CodeGenerator, withAppDelegate, type ConfigPlugin } from 'expo/config-plugins'

const speaker = `    // A camera's live view is looked at, not held to the ear.
    let callSound = RTCAudioSessionConfiguration.webRTC()
    callSound.categoryOptions.insert(.defaultToSpeaker)
    RTCAudioSessionConfiguration.setWebRTC(callSound)`

/** An iPhone gives the sound of a call to the earpiece, and the calls' library leaves it at that. */
const loudCalls: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    const insert = (tag: string, anchor: RegExp, newSrc: string, src: string) =>
      CodeGenerator.mergeContents({ tag, src, newSrc, anchor, offset: 1, comment: '//' }).contents
    const imports = 'import AVFAudio\nimport WebRTC'
    const imported = insert('calls import', /import Expo$/, imports, delegate.modResults.contents)
    delegate.modResults.contents = insert('calls', /\) -> Bool \{/, speaker, imported)
    return delegate
  })

export default loudCalls
