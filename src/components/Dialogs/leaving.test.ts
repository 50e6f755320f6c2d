import { followLeaving, quiet, type Leaving, type LeavingEvent } from './leaving'

const back = { go: () => {} }
const otherHome = { go: () => {}, answer: () => {} }
const showList = () => {}

const asking: Leaving = { step: 'asking', wish: otherHome }
const leaving: Leaving = { step: 'leaving', wish: back }
const closed: Leaving = { step: 'closed' }

test.each<[why: string, Leaving, LeavingEvent, Leaving]>([
  ['who wants to leave is asked', quiet, { type: 'held', wish: otherHome }, asking],
  ['a yes does what was wanted', asking, { type: 'yes' }, { step: 'leaving', wish: otherHome }],
  ['a second yes does it no second time', leaving, { type: 'yes' }, leaving],
  ['a no leaves the screen guarded', asking, { type: 'no' }, quiet],
  ['a saved form needs no question', quiet, { type: 'done', go: back.go }, leaving],
  [
    'a save before the answer goes its own way, and lets go who waits',
    asking,
    { type: 'done', go: showList },
    { step: 'leaving', wish: { go: showList, answer: otherHome.answer } },
  ],
  ['a screen that stayed beneath the next is guarded again', leaving, { type: 'covered' }, quiet],
  ['a question waits beneath a screen that opens above', asking, { type: 'covered' }, asking],
  ['a screen that is closed beneath another asks nothing', closed, { type: 'held', wish: back }, closed],
])('%s', (_why, state, event, next) => {
  expect(followLeaving(state, event)).toEqual(next)
})
