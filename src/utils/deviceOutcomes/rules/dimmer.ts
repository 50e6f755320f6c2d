/*
 * Describes a dimmer by its one attribute, `level`, from 0 to 100.
 */
import { localeStrings } from '../strings'
import { compares, describeLevel, say, type OutcomeRules } from './rules'

export const dimmer: OutcomeRules = {
  kind: 'dimmer',
  firstTrigger: { level: 0 },
  firstOutcome: { level: 0 },
  describe: ({ level }) => describeLevel(level, 'off', 'set_to_outcome_percentage'),
  describeTrigger: (trigger) => compares(trigger, localeStrings.level, `${trigger.cause.value}%`),
  // The level arrives as text: "0" reads as off, "45" as dimmed to 45, and "100" as plainly on.
  describeOutcome: ({ level }) => {
    if (level === undefined) return undefined
    if (Number(level) === 0) return say('switch_multilevel_off')
    return Number(level) < 100 ? say('switch_multilevel_dim', level) : say('switch_multilevel_on')
  },
  describeRun: ({ level = '' }) => say('switch_multilevel_executing', `${level}%`),
  schedule: {
    attribute: 'level',
    choices: [
      ['0', 'off'],
      ['100', 'on'],
    ],
    slider: 'brightness',
    // Compares with the number 0, so the level must be parsed first; the text "0" would show as
    // on.
    getPicture: ({ level }) => (level === 0 ? 'off' : 'on'),
  },
}
