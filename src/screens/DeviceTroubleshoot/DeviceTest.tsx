import { Typography } from '@habitra/native-ui'
import { DeviceGone } from '../../components/MessageScreen'
import { common } from '../../utils/strings'
import { findKind } from '../../utils/troubleshooting'
import { Answers } from './Answers'
import { LiveDevice } from './LiveDevice'
import { Page } from './Page'
import { localeStrings, type english } from './strings'
import { TroubleshootDeviceStatus } from './TroubleshootDeviceStatus'
import { useAnswersAfterReboot } from './useAnswersAfterReboot'
import { useTroubleshootRoute, type TroubleshootStep } from './useTroubleshootRoute'

type Text = keyof typeof english | 'is_device_working'

interface Test {
  /** What to try out before answering. */
  text?: Text
  hasStatus?: boolean
  /** Shows the device as it is at the moment, with its commands. */
  isLive?: boolean
  question: Text
  /** Where the answers lead. Without them the test is the one that follows a reboot of the hub. */
  yes?: TroubleshootStep
  no?: TroubleshootStep
}

const tests: Partial<Record<TroubleshootStep, Test>> = {
  TroubleshootLockControlsTest: {
    hasStatus: true,
    isLive: true,
    question: 'is_device_working',
    yes: 'TroubleshootHubReboot',
    no: 'TroubleshootLockStatusTest',
  },
  TroubleshootLockSoundTest: {
    question: 'are_you_getting_lock_errors',
    yes: 'TroubleshootLockJammedError',
    no: 'TroubleshootLockPhysicalTest',
  },
  TroubleshootLockPhysicalTest: {
    question: 'able_physically_lock_door',
    yes: 'TroubleshootHubReboot',
    no: 'TroubleshootCantFixError',
  },
  TroubleshootLockRebootTest: { text: 'check_success_try_lock_door', isLive: true, question: 'is_device_working' },
  TroubleshootThermostatBatteryTest: {
    hasStatus: true,
    question: 'do_see_tstat_low_battery',
    yes: 'TroubleshootLowBatteryError',
    no: 'TroubleshootThermostatPhysicalTest',
  },
  TroubleshootThermostatPhysicalTest: {
    hasStatus: true,
    question: 'adjust_tstat_hvac_respond',
    yes: 'TroubleshootHubReboot',
    no: 'TroubleshootCantFixError',
  },
  TroubleshootThermostatRebootTest: { text: 'see_if_successful', isLive: true, question: 'hvac_respond' },
  TroubleshootSensorBatteryTest: {
    hasStatus: true,
    question: 'does_sensor_need_new_battery',
    yes: 'TroubleshootLowBatteryError',
    no: 'TroubleshootSensorPhysicalTest',
  },
  // A sensor that can be triggered while the app doesn't see it is for the staff; one that can't gets its hub rebooted.
  TroubleshootSensorPhysicalTest: {
    hasStatus: true,
    question: 'able_to_physically_trigger_sensor',
    yes: 'TroubleshootCantFixError',
    no: 'TroubleshootHubReboot',
  },
  TroubleshootSensorRebootTest: { text: 'try_trigger_sensor', isLive: true, question: 'is_device_working' },
}

/** These word a service request by the test that has led to them. */
const errors: TroubleshootStep[] = ['TroubleshootCantFixError', 'TroubleshootLowBatteryError']

const read = (text: Text) => (text === 'is_device_working' ? common.localeStrings[text] : localeStrings[text])

/** One question about a device. The answer leads to the next test, to a remedy or to people who can help. */
export function DeviceTest() {
  const { name, params, device, isGone, goTo } = useTroubleshootRoute()
  const test = tests[name]
  const kind = findKind(params.type, params.attributes)
  if (!test) return null
  if (isGone) return <DeviceGone id={params.id} />
  const { text, hasStatus, isLive, question, yes, no } = test
  const goOn = (step: TroubleshootStep) => goTo(step, errors.includes(step) ? { previousScreen: name } : undefined)
  return (
    <Page>
      {hasStatus && <TroubleshootDeviceStatus id={params.id} />}
      {text && <Typography>{read(text)}</Typography>}
      {isLive && device && kind && <LiveDevice device={device} kind={kind} />}
      {yes && no ? (
        <Answers question={read(question)} onYes={() => goOn(yes)} onNo={() => goOn(no)} />
      ) : (
        <AnswersAfterReboot question={read(question)} />
      )}
    </Page>
  )
}

const AnswersAfterReboot = ({ question }: { question: string }) => (
  <Answers question={question} {...useAnswersAfterReboot()} />
)
