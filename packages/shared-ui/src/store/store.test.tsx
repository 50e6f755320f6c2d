/*
 * Checks that a provider's store redraws a view by the content of its slice and not by the
 * identity of the object. The provider is rendered again with new props while `draw` counts how
 * often the view is drawn, and a bare `Store` is then used directly for the rules of its
 * listeners.
 */
import { render } from '@testing-library/react-native'
import { createContext, type PropsWithChildren } from 'react'
import { Store, useContextSelector, useProviderStore, type StoreContextValue } from '.'

interface Settings {
  size: { width: number }
  onOpen: () => void
}

const SettingsContext = createContext<StoreContextValue<Settings> | undefined>(undefined)

function Provider({ children, ...settings }: PropsWithChildren<Settings>) {
  const { value } = useProviderStore(settings)
  return <SettingsContext value={value}>{children}</SettingsContext>
}

const draw = jest.fn<void, [Settings['size']]>()

function View() {
  draw(useContextSelector(SettingsContext, ({ size }) => size))
  return null
}

test('a view draws again only when the content of its own slice has changed', () => {
  // The same element goes into every render, so React skips the view when the provider redraws.
  // What `draw` counts after the first time therefore comes from the subscription.
  const view = <View />
  const open = () => {}
  const { rerender } = render(
    <Provider size={{ width: 1 }} onOpen={open}>
      {view}
    </Provider>,
  )
  rerender(
    <Provider size={{ width: 1 }} onOpen={open}>
      {view}
    </Provider>,
  )
  // Here the stored value does differ, by its function, but the selected `size` still equals the
  // kept one.
  rerender(
    <Provider size={{ width: 1 }} onOpen={() => {}}>
      {view}
    </Provider>,
  )
  expect(draw).toHaveBeenCalledTimes(1)
  rerender(
    <Provider size={{ width: 2 }} onOpen={open}>
      {view}
    </Provider>,
  )
  expect(draw).toHaveBeenCalledTimes(2)
  expect(draw).toHaveBeenLastCalledWith({ width: 2 })
})

test('a view outside the provider says what is missing', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  expect(() => render(<View />)).toThrow('useContextSelector must be used within a StoreProvider')
})

test('listeners are told once each, in their order, and never after they have left', () => {
  const store = new Store('a')
  const heard: string[] = []
  const first = () => heard.push(`first ${store.getSnapshot()}`)
  const leave = store.subscribe(first)
  // Listeners are kept in a set, so subscribing the same function again adds nothing and one
  // `leave` is enough to remove it.
  store.subscribe(first)
  store.subscribe(() => heard.push('second'))
  store.setValue('b', false)
  expect(heard).toEqual([])
  store.setValue('c')
  leave()
  leave()
  store.notify()
  expect(heard).toEqual(['first c', 'second', 'second'])
})
