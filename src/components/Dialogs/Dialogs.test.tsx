import { Typography } from '@habitra/native-ui'
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
  useNavigation,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef, useState, type ReactNode } from 'react'
import { Platform } from 'react-native'
import { enableFreeze } from 'react-native-screens'
import { links } from '../../bridges/links/fake'
import { followLinks, getDeepLink } from '../../hooks/links'
import { TestProviders } from '../../utils/testProviders'
import { mayLeaveUnit } from '../../utils/units/leaving'
import { PlatformProvider } from '../AppRoot'
import { createStackNavigator, type HeaderProps } from '../navigation'
import { LeavingAppDialog, MultipleChoiceDialog, PreventBackDialog, type PreventBackHandle } from '.'

const { Navigator, Screen } = createStackNavigator()
const header = ({ navigation }: HeaderProps) => (
  <Typography role="button" onPress={navigation.goBack}>
    Back
  </Typography>
)

/** Opens a screen with the given content above another. */
const open = (content: () => ReactNode, ref?: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>) =>
  render(
    <NavigationContainer ref={ref} initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'Schedule' }] }}>
      <PlatformProvider>
        <TestProviders>
          <Navigator screenOptions={{ header }}>
            <Screen name="Home">{() => <Typography>Good Morning</Typography>}</Screen>
            <Screen name="Schedule">
              {() => (
                <>
                  <Typography>At 8:00</Typography>
                  {content()}
                </>
              )}
            </Screen>
          </Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) ?? screen.root))
const isOpen = () => screen.queryByText('At 8:00') !== null

afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('a screen with unsaved changes is left only by a yes', async () => {
  const onOpen = jest.fn()
  const onConfirm = jest.fn()
  open(() => <PreventBackDialog hasUnsavedChanges onOpen={onOpen} onConfirm={onConfirm} />)
  await press('Back')
  expect(onOpen).toHaveBeenCalledTimes(1)
  expect(screen.getByText(/^You have unsaved changes\./)).toBeTruthy()
  await press('No')
  expect(isOpen()).toBe(true)
  await press('Back')
  await press('Yes')
  expect(onConfirm).toHaveBeenCalledTimes(1)
  expect(isOpen()).toBe(false)
})

test('a link that is followed from a screen with unsaved changes leads on after a yes', async () => {
  const container = createNavigationContainerRef()
  open(() => <PreventBackDialog hasUnsavedChanges />, container)
  await act(async () => container.dispatch(CommonActions.navigate('Home', { tab: 'Scenes' }, { pop: true })))
  expect(isOpen()).toBe(true)
  await press('Yes')
  expect(container.getCurrentRoute()).toMatchObject({ name: 'Home', params: { tab: 'Scenes' } })
})

test('a covered screen with unsaved changes asks before a link closes it, once for its editor, but not for its steps', async () => {
  const container = createNavigationContainerRef()
  const Editor = createStackNavigator()
  const page = () => <PreventBackDialog hasUnsavedChanges />
  const Link = ({ name }: { name: string }) => {
    const { dispatch } = useNavigation()
    const follow = () => dispatch(CommonActions.navigate('Home', undefined, { pop: true }))
    return (
      <Typography role="button" onPress={follow}>
        {name}
      </Typography>
    )
  }
  const editor = {
    name: 'Editor',
    state: { index: 2, routes: [{ name: 'Name' }, { name: 'Whole' }, { name: 'Step' }] },
  }
  const initialState = { index: 2, routes: [{ name: 'Home' }, editor, { name: 'Inbox' }] }
  const openAll = () =>
    render(
      <NavigationContainer ref={container} initialState={initialState}>
        <PlatformProvider>
          <TestProviders>
            <Navigator>
              <Screen name="Home">{() => null}</Screen>
              <Screen name="Editor">
                {() => (
                  <Editor.Navigator>
                    <Editor.Screen name="Name">{page}</Editor.Screen>
                    <Editor.Screen name="Whole">{page}</Editor.Screen>
                    <Editor.Screen name="Step">{() => <Link name="Save" />}</Editor.Screen>
                  </Editor.Navigator>
                )}
              </Screen>
              <Screen name="Inbox">{() => <Link name="Hub restart" />}</Screen>
            </Navigator>
          </TestProviders>
        </PlatformProvider>
      </NavigationContainer>,
    )
  const shown = () => container.getCurrentRoute()?.name

  openAll()
  await press('Hub restart')
  expect(screen.getAllByText('Unsaved changes')).toHaveLength(1)
  await press('No')
  expect(shown()).toBe('Whole')
  await act(async () => container.dispatch(StackActions.push('Step')))
  await press('Save')
  expect(shown()).toBe('Home')

  openAll()
  await press('Hub restart')
  await press('Yes')
  expect(shown()).toBe('Home')

  // As an iPhone tells that the whole editor is pulled down.
  openAll()
  await act(async () => container.goBack())
  await act(async () => container.dispatch(StackActions.pop()))
  const root = container.getRootState()
  const pull = { ...StackActions.pop(), source: root?.routes[1]?.key, target: root?.key }
  await act(async () => container.dispatch(pull))
  expect(shown()).toBe('Whole')
  await press('Yes')
  expect(shown()).toBe('Home')
})

test('before the app goes on to another unit, an editor above another one asks first, and then that one', async () => {
  const container = createNavigationContainerRef()
  const Tab = createStackNavigator()
  const tab = { name: 'Tab', state: { index: 1, routes: [{ name: 'Home' }, { name: 'Schedule' }] } }
  render(
    <NavigationContainer ref={container} initialState={{ index: 1, routes: [tab, { name: 'Scene' }] }}>
      <PlatformProvider>
        <TestProviders>
          <Navigator>
            <Screen name="Tab">
              {() => (
                <Tab.Navigator>
                  <Tab.Screen name="Home">{() => null}</Tab.Screen>
                  <Tab.Screen name="Schedule">{() => <PreventBackDialog hasUnsavedChanges isOfUnit />}</Tab.Screen>
                </Tab.Navigator>
              )}
            </Screen>
            <Screen name="Scene">{() => <PreventBackDialog hasUnsavedChanges />}</Screen>
          </Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  const onAnswer = jest.fn()
  await act(async () => void mayLeaveUnit().then(onAnswer))
  expect(container.getCurrentRoute()?.name).toBe('Scene')
  await press('Yes')
  expect(container.getCurrentRoute()?.name).toBe('Schedule')
  await press('Yes')
  expect(onAnswer).toHaveBeenCalledWith(true)
})

test('the app goes on to another unit also when a save closes the editor before its question is answered', async () => {
  const guard = createRef<PreventBackHandle>()
  const onAnswer = jest.fn()
  open(() => <PreventBackDialog ref={guard} hasUnsavedChanges isOfUnit />)
  await act(async () => void mayLeaveUnit().then(onAnswer))
  await act(async () => guard.current?.leave())
  expect(isOpen()).toBe(false)
  expect(onAnswer).toHaveBeenCalledWith(true)
})

test('on an iPhone a dialog waits until another one, or the screen above, has closed', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest.useFakeTimers()
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  const container = createNavigationContainerRef()
  const Doors = () => {
    const [door, setDoor] = useState('Hall')
    const choices = [{ text: 'Next', onPress: () => setDoor('Garage') }]
    return ['Hall', 'Garage'].map((title) => (
      <MultipleChoiceDialog key={title} visible={door === title} {...{ title, choices }} onClose={() => {}} />
    ))
  }
  open(() => <Doors />, container)
  const shows = (title: string) => screen.queryByText(title) !== null
  await pass(20)
  expect(shows('Hall')).toBe(true)
  await press('Next')
  await pass(300)
  expect(shows('Garage')).toBe(false)
  await pass(100)
  expect(shows('Garage')).toBe(true)

  await act(async () => container.dispatch(StackActions.push('Home')))
  await pass(1000)
  expect(shows('Garage')).toBe(false)
  await act(async () => container.goBack())
  await pass(700)
  expect(shows('Garage')).toBe(false)
  await pass(150)
  expect(shows('Garage')).toBe(true)
})

test('on an iPhone a dialog that opens by itself waits until an open one has closed; one that opens in another shows', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest.useFakeTimers()
  jest.advanceTimersByTime(5000) // The clock has begun anew since the last test.
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  const Doors = () => {
    const [isMenuOpen, setMenuOpen] = useState(true)
    const choices = [{ text: 'Done', onPress: () => setMenuOpen(false) }]
    const inner = <MultipleChoiceDialog visible title="Inside" choices={[]} onClose={() => {}} />
    return (
      <>
        <MultipleChoiceDialog
          visible={isMenuOpen}
          title="Menu"
          description={inner}
          choices={choices}
          onClose={() => {}}
        />
        {['Terms', 'Leak'].map((title) => (
          <MultipleChoiceDialog key={title} visible title={title} choices={[]} onClose={() => {}} />
        ))}
      </>
    )
  }
  open(() => <Doors />)
  const titles = () => ['Menu', 'Inside', 'Terms', 'Leak'].filter((title) => screen.queryByText(title) !== null)
  await pass(20)
  fireEvent(screen.getByText('Menu'), 'show')
  await pass(2000)
  expect(titles()).toEqual(['Menu', 'Inside'])
  await press('Done')
  await pass(340)
  expect(titles()).not.toContain('Terms')
  await pass(500)
  await pass(400)
  expect(titles()).toEqual(['Terms'])
})

test('on a phone a form that has been sent closes also below several screens, where it is no longer drawn', async () => {
  enableFreeze()
  const container = createNavigationContainerRef()
  const guard = createRef<PreventBackHandle>()
  open(() => <PreventBackDialog ref={guard} hasUnsavedChanges />, container)
  for (const above of ['Home', 'Home']) await act(async () => container.dispatch(StackActions.push(above)))
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  await act(async () => guard.current?.leave())
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['Home', 'Home', 'Home'])
})

test('an invitation, which closes all screens, waits until the resident gives up what is unsaved', async () => {
  const invitation = 'https://links.habitra.example?region=us&token=new'
  const raise = () => act(async () => links.linkEvents.raise(invitation))
  followLinks()
  open(() => <PreventBackDialog hasUnsavedChanges />)
  await raise()
  await press('No')
  expect(getDeepLink()?.url).not.toBe(invitation)
  await raise()
  await press('Yes')
  expect(getDeepLink()?.url).toBe(invitation)
})

test('a screen without changes is left at once', async () => {
  open(() => <PreventBackDialog hasUnsavedChanges={false} />)
  await press('Back')
  expect(isOpen()).toBe(false)
})

test('every choice does what it says; without an own way out, cancelling closes', async () => {
  const unlock = jest.fn()
  const onClose = jest.fn()
  const choices = [{ text: 'Unlock', onPress: unlock }]
  open(() => <MultipleChoiceDialog visible title="Door" choices={choices} showCancel onClose={onClose} />)
  await press('Unlock')
  expect([unlock, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 0])
  await press('CANCEL')
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('an outside link opens once the resident agrees', async () => {
  const setShouldShow = jest.fn()
  open(() => <LeavingAppDialog linkTo="https://example.org/rules" shouldShow setShouldShow={setShouldShow} />)
  await press('Cancel')
  expect(links.state.opened).toEqual([])
  await press('Continue')
  expect(links.state.opened).toEqual(['https://example.org/rules'])
  expect(setShouldShow.mock.calls).toEqual([[false], [false]])
})
