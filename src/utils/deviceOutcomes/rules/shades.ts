/*
 * Describes shades by their `level`, where 0 is closed and anything above is a percentage open.
 */
import { device as texts } from '../../strings'
import { compares, describeLevel, isSetTo, say, type OutcomeRules } from './rules'

export const shades: OutcomeRules = {
  kind: 'shades',
  firstTrigger: { level: 50 },
  firstOutcome: { level: 50 },
  describe: ({ level }) => describeLevel(level, 'closed', 'shade_open'),
  // `isSetTo` chooses by the text "true", which "0" is not, so both choices are the same word.
  describeTrigger: (trigger) =>
    trigger.cause.value === '0'
      ? isSetTo(trigger, 'closed', 'closed')
      : compares(trigger, texts.localeStrings.open, `${trigger.cause.value}%`),
  describeOutcome: ({ level }) => level && (Number(level) === 0 ? say('shade_closed') : say('shade_open', level)),
  describeRun: ({ level = '' }) => say('shade_control_executing', `${level}%`),
  schedule: {
    attribute: 'level',
    choices: [
      ['0', 'shade_closed'],
      ['100', 'open'],
    ],
    slider: 'shade_level',
    getPicture: ({ level }) => getPicture(Number(level)),
  },
}

/** Shades at 30 % show as half open here, and as a quarter open on their card: both are meant. */
function getPicture(level: number) {
  // Written as a negated range so that NaN, which a missing level becomes, counts as closed too.
  if (!(level >= 1 && level <= 100)) return 'closed'
  if (level <= 25) return 'open25'
  if (level <= 50) return 'open50'
  return level <= 75 ? 'open75' : 'open100'
}
