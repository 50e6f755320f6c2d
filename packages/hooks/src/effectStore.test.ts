import { createEffectStore } from './effectStore'

test('a failing effect keeps no other from running, and then reaches the caller', () => {
  const log: string[] = []
  const store = createEffectStore<number, 'add' | 'end', string>(
    0,
    (count, event, effects) => {
      if (event === 'end') return -1
      effects.start('failing')
      effects.start('next')
      return count + 1
    },
    (effect) => {
      log.push(`${effect} at ${store.getState()}`)
      if (effect === 'next') store.dispatch('end')
      else throw new Error('offline')
    },
  )
  expect(() => store.dispatch('add')).toThrow('offline')
  expect(log).toEqual(['failing at 1', 'next at 1'])
  expect(store.getState()).toBe(-1)
  expect(() => store.dispatch('end')).not.toThrow()
})
