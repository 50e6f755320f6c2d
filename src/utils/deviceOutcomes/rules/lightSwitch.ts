/*
 * Describes a plain switch by its one flag, `on`.
 */
import { device as texts } from '../../strings'
import { describeFlag, isSetTo, say, setTo, type OutcomeRules } from './rules'

export const lightSwitch: OutcomeRules = {
  kind: 'switch',
  firstTrigger: { on: false },
  firstOutcome: { on: false },
  describe: ({ on }) => describeFlag(on, 'on', 'off'),
  describeTrigger: (trigger) => isSetTo(trigger, 'on', 'off'),
  // "false" is a non-empty text and still gets its sentence; a missing state gives none.
  describeOutcome: ({ on }) => on && setTo(on === 'true' ? 'on' : 'off'),
  // The translated word is put in capitals before it goes into the sentence, as in "ON".
  describeRun: ({ on }) =>
    say('switch_binary_executing', texts.localeStrings[on === 'true' ? 'on' : 'off'].toUpperCase()),
  schedule: {
    attribute: 'on',
    choices: [
      ['false', 'off'],
      ['true', 'on'],
    ],
    slider: null,
    getPicture: ({ on }) => (on === true ? 'on' : 'off'),
  },
}
