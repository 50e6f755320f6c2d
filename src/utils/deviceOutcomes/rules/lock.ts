/*
 * Describes a lock by its one flag, `locked`.
 */
import { describeFlag, isSetTo, say, setTo, type OutcomeRules } from './rules'

export const lock: OutcomeRules = {
  kind: 'lock',
  firstTrigger: { locked: false },
  firstOutcome: { locked: true },
  describe: ({ locked }) => describeFlag(locked, 'locked', 'unlocked'),
  describeTrigger: (trigger) => isSetTo(trigger, 'locked', 'unlocked'),
  describeOutcome: ({ locked }) => locked && setTo(locked === 'true' ? 'locked' : 'unlocked'),
  // Anything but the text "true" reads as unlocking, a missing state included.
  describeRun: ({ locked }) =>
    say(locked === 'true' ? 'entry_control_executing_locking' : 'entry_control_executing_unlock'),
  schedule: {
    attribute: 'locked',
    choices: [
      ['true', 'lock'],
      ['false', 'unlock'],
    ],
    slider: null,
    // Expects the parsed boolean: the text "true" would show as unlocked.
    getPicture: ({ locked }) => (locked === true ? 'locked' : 'unlocked'),
  },
}
