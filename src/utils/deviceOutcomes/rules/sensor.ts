/*
 * Describes a sensor by motion or by contact, whichever it reports.
 */
import { deviceToSensorType } from '@habitra/device-kit'
import { describeFlag, isSetTo, type TriggerRules } from './rules'

/** A sensor tells what it watches for, and can't be set. */
export const sensor: TriggerRules = {
  firstTrigger: { motion_binary: true, contact_broken: true },
  // Motion goes first: contact is looked at only when there is no motion value.
  describe: ({ motion_binary, contact_broken }) =>
    motion_binary === undefined
      ? describeFlag(contact_broken, 'no_contact', 'contact')
      : describeFlag(motion_binary, 'motion', 'no_motion'),
  describeTrigger: (trigger) => {
    // The device's attributes decide the wording, not the trigger's; any other kind of sensor gets
    // an empty text.
    const sensorType = deviceToSensorType(trigger.device.attributes)
    if (sensorType === 'motion') return isSetTo(trigger, 'motion', 'no_motion')
    return sensorType === 'contact' ? isSetTo(trigger, 'no_contact', 'contact') : ''
  },
}
