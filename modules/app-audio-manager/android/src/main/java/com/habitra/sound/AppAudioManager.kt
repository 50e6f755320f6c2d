package com.habitra.sound

import android.media.AudioDeviceInfo
import android.media.AudioManager
import android.os.Build
import android.view.View
import android.view.ViewGroup
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private val ownParts = listOf(AudioDeviceInfo.TYPE_BUILTIN_EARPIECE, AudioDeviceInfo.TYPE_BUILTIN_SPEAKER)
private val wired =
  listOf(AudioDeviceInfo.TYPE_WIRED_HEADSET, AudioDeviceInfo.TYPE_WIRED_HEADPHONES, AudioDeviceInfo.TYPE_USB_HEADSET)

/** Gives the sound of a call to headphones, or without any to the speaker: Android's choice is the earpiece. */
class AppAudioManager : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppAudioManager")

    Function("setSpeakerphoneOn") { on: Boolean ->
      val audio = appContext.applicationContext.getSystemService(AudioManager::class.java)
      if (on) start(audio) else stop(audio)
    }

    OnActivityEntersBackground {
      appContext.currentActivity?.window?.decorView?.let { silenceCall(it) }
    }
  }

  /**
   * Whoever leaves the app is no longer heard at the door. The app says so, too, but Android hands what it tells a view on
   * only when it is back in front; then the app switches the microphone on again.
   */
  private fun silenceCall(view: View) {
    // By its name: this module is built without the calls' library.
    if (view.javaClass.simpleName == "CustomTwilioVideoView") {
      view.javaClass.getMethod("toggleAudio", Boolean::class.javaPrimitiveType).invoke(view, false)
    }
    if (view is ViewGroup) for (index in 0 until view.childCount) silenceCall(view.getChildAt(index))
  }

  private fun start(audio: AudioManager) {
    // The volume keys are the call's, too.
    audio.mode = AudioManager.MODE_IN_COMMUNICATION
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) {
      val devices = audio.availableCommunicationDevices
      val speaker = devices.find { it.type == AudioDeviceInfo.TYPE_BUILTIN_SPEAKER }
      (devices.find { it.type !in ownParts } ?: speaker)?.let { audio.setCommunicationDevice(it) }
    } else {
      audio.isSpeakerphoneOn = audio.getDevices(AudioManager.GET_DEVICES_OUTPUTS).none { it.type in wired }
    }
  }

  private fun stop(audio: AudioManager) {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) audio.clearCommunicationDevice()
    else audio.isSpeakerphoneOn = false
    audio.mode = AudioManager.MODE_NORMAL
  }
}
