/*
 * Describes a garage door by its one flag, `open`.
 */
import { describeFlag, isSetTo, say, type OutcomeRules } from './rules'

export const garageDoor: OutcomeRules = {
  kind: 'garageDoor',
  firstTrigger: { open: true },
  firstOutcome: { open: false },
  describe: ({ open }) => describeFlag(open, 'open', 'closed'),
  describeTrigger: (trigger) => isSetTo(trigger, 'open', 'closed'),
  // The state is text, so "false" passes the `&&` and reads as closed; only a missing or empty
  // state gives no sentence.
  describeOutcome: ({ open }) => open && say(open === 'true' ? 'open' : 'closed'),
  describeRun: ({ open }) => say(open === 'true' ? 'garage_door_executing_open' : 'garage_door_executing_close'),
  schedule: {
    attribute: 'open',
    choices: [
      ['false', 'shade_closed'],
      ['true', 'open'],
    ],
    slider: null,
    // Needs a real boolean, unlike the descriptions above.
    getPicture: ({ open }) => (open === true ? 'open' : 'closed'),
  },
}
