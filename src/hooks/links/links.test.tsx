import { act, renderHook, waitFor } from '@testing-library/react-native'
import {
  followLinks,
  getDeepLink,
  markInvitationUsed,
  onDynamicLink,
  setDeepLink,
  takeUpInitialLink,
  useBranch,
  useUnauthenticatedDeepLinks,
} from '.'
import { residents } from '../../../local-platform'
import { links, type ServiceLink } from '../../bridges/links/fake'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { getUnitInfo, setUnitInformation, type UnitListEntry } from '../../utils/units'
import { useUnitsQuery } from '../units'

const host = 'https://links.habitra.example'
const invitation = `${host}/welcome?region=us%2Deast&token=a%3Db+c=home%26`

beforeAll(followLinks)
beforeEach(() => setDeepLink({ url: null }))
afterAll(() => client.clear())

test.each([
  ['its values are decoded one by one and keep their signs', invitation, ['us-east', 'a=b+c=home&']],
  ['the alternate host', 'https://links-alternate.habitra.example?region=us&token=a', ['us', 'a']],
  ['another host', 'https://habitra.example?region=us&token=a', undefined],
  [
    'a host that only looks alike',
    'https://example.com/?to=https://links.habitra.example&region=us&token=a',
    undefined,
  ],
  ['no https', 'http://links.habitra.example?region=us&token=a', undefined],
  ['an empty token', `${host}?region=us&token=`, undefined],
  ['a token that cannot be decoded', `${host}?region=us&token=%E0%A4%A`, undefined],
])('an invitation: %s', async (_why, url, expected) => {
  const { result } = renderHook(useUnauthenticatedDeepLinks)
  await act(async () => links.linkEvents.raise(url))
  expect(result.current).toEqual(expected)
})

test('an invitation that was used is passed over when its link comes again', async () => {
  markInvitationUsed('used')
  await act(async () => links.linkEvents.raise(`${host}?region=us&token=used`))
  expect(getDeepLink()?.url).toBeNull()
  await act(async () => links.linkEvents.raise(invitation))
  expect(getDeepLink()?.url).toBe(invitation)
})

test('a link that opens the app anew is taken up, also while the app has gone on running', async () => {
  for (const link of ['habitra://access', 'habitra://scenes']) {
    links.state.initialLink = link
    await takeUpInitialLink()
    expect(getDeepLink()?.url).toBe(link)
    setDeepLink({ url: null })
  }
  links.state.initialLink = null
})

test.each<[string, ServiceLink, string | null]>([
  ['a link of the service', { uri: `${host}/scenes`, params: {} }, `${host}/scenes`],
  ['what stands behind it', { uri: 'habitra://open', params: { '~referring_link': `${host}/home` } }, `${host}/home`],
  [
    "a link that isn't the service's",
    { uri: 'habitra://open', params: { '+non_branch_link': 'habitra://open' } },
    'old',
  ],
  ['a return to the app without any link', { params: { '+clicked_branch_link': false } }, 'old'],
])('from the link service: %s', (_why, event, expected) => {
  setDeepLink({ url: 'old' })
  renderHook(useBranch)
  links.serviceLinkEvents.raise(event)
  expect(getDeepLink()?.url).toBe(expected)
})

describe('the way of a link', () => {
  const units = [{ id: 204, hub_id: 5204 }] as UnitListEntry[]
  const follow = (deepLink: string, currentUnitId = 311) => {
    const [navigate, dispatch] = [jest.fn(), jest.fn()]
    setDeepLink({ url: deepLink })
    onDynamicLink({ deepLink, navigation: { navigate, dispatch }, currentUnitId, units })
    const { name, params } = dispatch.mock.calls[0]?.[0].payload ?? {}
    return [name ? [name, params] : navigate.mock.calls[0], getDeepLink()?.url]
  }

  test.each([
    ['the first word counts', 'habitra://HOME/leak_response', ['TabNavigator', { screen: 'HomeNavigator' }]],
    ['access', 'habitra://access', ['TabNavigator', { screen: 'AccessNavigator' }]],
    ['troubleshoot', 'habitra://troubleshoot', ['SupportModal', { screen: 'TroubleshootDeviceList' }]],
    ['an unknown one is dropped', 'habitra://elsewhere', undefined],
    [
      'a leak in the current unit',
      'habitra://leak_response?unit_id=311&work_order_id=7&false_alarm=false',
      ['LeakAlertNavigator', { screen: 'ConfirmLeak', params: { unitId: 311, workOrderId: 7 } }],
    ],
    [
      'a leak without any answer',
      'habitra://leak_response',
      ['LeakAlertNavigator', { screen: 'FalseLeakAlert', params: { unitId: undefined, workOrderId: undefined } }],
    ],
    [
      'a leak whose ids are no numbers',
      'habitra://leak_response?unit_id=311&work_order_id=7%2F..&false_alarm=false',
      ['LeakAlertNavigator', { screen: 'ConfirmLeak', params: { unitId: 311, workOrderId: undefined } }],
    ],
  ])('%s', (_why, link, destination) => expect(follow(link)).toMatchObject([destination, null]))

  test('an invitation waits for the registration', () => {
    expect(follow(invitation)).toEqual([undefined, invitation])
  })

  test("a leak in another of the resident's units waits for that unit", async () => {
    await setUnitInformation(311)
    const link = 'habitra://leak_response?unit_id=204'
    expect(follow(link)).toEqual([undefined, link])
    expect(await getUnitInfo()).toEqual({ unitId: 204, hubId: 5204 })
  })

  test('so does one in a unit that the resident has got since the units were read; in nobody’s it is dropped', async () => {
    const { world } = await enterHome(residents.ben, 204)
    const { result } = renderHook(() => useUnitsQuery().data, { wrapper: TestProviders })
    await waitFor(() => expect(result.current).toHaveLength(1))
    follow('habitra://leak_response?unit_id=999', 204)
    await waitFor(() => expect(getDeepLink()?.url).toBeNull())

    world.residents.find(({ id }) => id === residents.ben.id)?.unit_ids.push(118)
    const link = 'habitra://leak_response?unit_id=118'
    follow(link, 204)
    await waitFor(async () => expect(await getUnitInfo()).toMatchObject({ unitId: 118 }))
    expect(getDeepLink()?.url).toBe(link)
  })
})
