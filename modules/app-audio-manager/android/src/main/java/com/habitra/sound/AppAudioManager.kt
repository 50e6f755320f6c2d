package com.habitra.sound

import android.media.AudioDeviceInfo
import android.media.AudioManager
import android.os.Build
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
