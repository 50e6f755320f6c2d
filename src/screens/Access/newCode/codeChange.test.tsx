/*
 * Runs both code change hooks against a local platform whose replies can be bent with addFault.
 * The tests cover where a request goes, what the resident and the caller learn when it fails or
 * its reply is lost, and the order of two changes. Each starts from a freshly entered home, and
 * the requests that the platform received serve as evidence beside the hook's result.
 */
import { act, renderHook, screen } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../../local-platform'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { unitAccessApi } from '../../../utils/unitAccess'
import { useGenerateAccessCodeMutation, useReplaceAccessCodeMutation } from './codeChange'

const unitId = units.everything
let platform: Platform

beforeEach(async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  platform = await enterHome(residents.ana, unitId)
})

const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: TestProviders })

/**
 * Belongs to another unit than the one entered, so a request that arrives here must have taken its
 * path from the old code.
 */
const OTHER_PATH = `/v2/units/${units.devices}/resident-access-code/replace`
const DEFAULT_PATH = `/v2/units/${unitId}/resident-access-code/replace`
test.each([
  ['its own path', OTHER_PATH, OTHER_PATH],
  ['none', undefined, DEFAULT_PATH],
  ['an address elsewhere', 'https://example.com/v2/codes', DEFAULT_PATH],
  ['a way out of the API', '/v2/../../collect', DEFAULT_PATH],
])('a new code goes where the old one says: %s', async (_why, replace, path) => {
  // The wildcard catches the request on whatever path it takes, so the path can be asserted
  // afterwards.
  platform.addFault({ on: 'POST *replace', status: 200, body: { code: '1234' } })
  const { result } = render(() => useGenerateAccessCodeMutation({ actions: { replace } }))
  expect(await act(() => result.current.mutateAsync({ randomCodeLength: 4 }))).toEqual({ code: '1234' })
  // The expected array has one entry and lengths must match, so this also rules out a second
  // request.
  expect(platform.received({ on: 'POST *replace' })).toMatchObject([{ path, body: { random_code_length: 4 } }])
})

/** Another code each time: what became of an earlier try would be looked for. */
let lastId = 0
const errors = [{ description: 'Too simple' }, { description: 'Too short' }]
// Each row gives the fault for the POST, what the platform's record then holds, the banner text
// and the reply. With an empty record change, the old code 615382 is still there and the try
// counts as failed. A device in 'pending_replace' or the code 0719 shows that the request arrived,
// so the result is an empty object and no banner.
test.each<[string, object, object, string | null, object | undefined]>([
  ['refused with reasons', { status: 422, body: { errors } }, {}, 'Too simple\nToo short', undefined],
  ['refused without one', { status: 422, body: {} }, {}, 'Error requesting a code change', undefined],
  ['lost on the way there', { status: 502, body: {} }, {}, 'Error requesting a code change', undefined],
  ['at the lock, though the reply got lost', { status: 502 }, { devices: [{ status: 'pending_replace' }] }, null, {}],
  ['in the lock already', { status: 502 }, { code: '0719' }, null, {}],
])('a picked code is %s', async (_why, fault, held, text, reply) => {
  const old = { id: (lastId += 1), code: '615382' }
  platform.addFault({ on: 'POST *replace', ...fault })
  // The row's values come last and override the old code and the empty device list.
  const pin = { ...old, locations: ['unit'], devices: [], ...held }
  platform.addFault({ on: 'GET *access', status: 200, body: { resident: { pin_codes: [pin] } } })
  const { result } = render(() => useReplaceAccessCodeMutation(old))
  // A rejection becomes undefined, which is what the failing rows expect as their reply.
  expect(await act(() => result.current.mutateAsync({ code: '0719' }).catch(() => undefined))).toEqual(reply)
  // Even after a 502 the request is not sent again; the record is read instead.
  expect(platform.received({ on: 'POST *replace' })).toHaveLength(1)
  if (text) expect(screen.getByText(text)).toBeTruthy()
  else expect(screen.queryByText(/^Error/)).toBeNull()
})

// Both changes share one mutation scope, so the second waits for the first. Side by side, 2468
// would be stored at once and 0719 would overwrite it 300 milliseconds later.
test('of two picked codes the later one opens the door, also when the first is slow', async () => {
  const { result } = render(() => useReplaceAccessCodeMutation(undefined))
  // Limited to one use, so only the request for 0719 is slow.
  platform.addFault({ on: 'POST *replace', delay: 300, times: 1 })
  await act(() => Promise.all(['0719', '2468'].map((code) => result.current.mutateAsync({ code }))))
  const { resident } = await unitAccessApi.getUnitAccess(unitId)
  expect(resident.pin_codes).toContainEqual(expect.objectContaining({ code: '2468', locations: ['unit'] }))
})
