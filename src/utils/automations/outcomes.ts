import type { AutomationBody } from './types'

/** What an automation can do, by the members that say so: only one of them isn't empty. */
export type Outcomes = Pick<AutomationBody, 'scene_effects' | 'device_attribute_effects'>
export type OutcomeKind = keyof Outcomes

/** In the order in which they are offered. */
export const noOutcome: Outcomes = { scene_effects: [], device_attribute_effects: [] }
export const outcomeKinds = Object.keys(noOutcome) as OutcomeKind[]

export const getOutcomeKinds = (outcomes: Outcomes) => outcomeKinds.filter((kind) => outcomes[kind].length > 0)

export const hasOutcome = (outcomes: Outcomes) => getOutcomeKinds(outcomes).length > 0
