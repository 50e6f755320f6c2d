import { AndroidConfig, IOSConfig } from 'expo/config-plugins'
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { root } from './build'

const library = 'node_modules/expo-notifications/android/src/main/java/expo/modules/notifications'

/** What a generated project says about push messages. `isOn`: whether it was generated with those of iPhones. */
export async function checkPush(system: 'android' | 'ios', project: string, isOn: boolean) {
  const checks = system === 'android' ? await checkAndroid(project) : checkIPhone(project, isOn)
  return checks.filter(([isFine]) => !isFine).map(([, fault]) => fault)
}

async function checkAndroid(project: string): Promise<[isFine: boolean, fault: string][]> {
  const manifest = readFileSync(await AndroidConfig.Paths.getAndroidManifestAsync(project), 'utf8')
  const activity = await AndroidConfig.Paths.getMainActivityAsync(project)
  const channel = getConstant('notifications/presentation/builders/BaseNotificationBuilder.kt', 'FALLBACK_CHANNEL_ID')
  const messageId = getConstant('service/NotificationsService.kt', 'GOOGLE_MESSAGE_ID_KEY')
  return [
    [
      manifest.includes(`default_notification_channel_id" android:value="${channel}"`),
      "Android's settings would list two kinds of notifications: src/bridges/push/channel.json isn't the library's own.",
    ],
    [
      activity.contents.includes(`intent.removeExtra("${messageId}")`),
      "Android's app would open a message again: plugins/openedOnce.ts doesn't take out what the library looks for.",
    ],
    [
      /RECEIVE_BOOT_COMPLETED" tools:node="remove"/.test(manifest),
      "Android's app would start with the phone, for which it has no use.",
    ],
  ]
}

function getConstant(file: string, name: string) {
  const source = readFileSync(join(root, library, file), 'utf8')
  return new RegExp(`${name} = "(.+)"`).exec(source)?.[1]
}

function checkIPhone(project: string, isOn: boolean): [isFine: boolean, fault: string][] {
  const file = IOSConfig.Entitlements.getEntitlementsPath(project)
  const asksForPush = file !== null && readFileSync(file, 'utf8').includes('aps-environment')
  const info = readFileSync(IOSConfig.Paths.getInfoPlistPath(project), 'utf8')
  return [
    [
      asksForPush === isOn,
      isOn
        ? "An iPhone's build would get no push messages: it lacks the right to them."
        : "An iPhone's build would ask for the right to push messages, which not every developer's certificate has.",
    ],
    // The support chat, in the project with all services, asks for such messages of its own.
    [isOn || !info.includes('remote-notification'), "An iPhone's app would be started for messages that nobody taps."],
  ]
}
