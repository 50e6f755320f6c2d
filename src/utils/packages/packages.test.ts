import { residents, units } from '../../../local-platform'
import { language } from '../../bridges/language/fake'
import { enterHome } from '../testHome'
import { listPackages, transformPackageActivityRecord, type PackageActivityRecord } from './api'
import { formatCarrierText, formatPackageCondition, getStatusText } from './texts'

const event = (changes: Partial<PackageActivityRecord> = {}): PackageActivityRecord => ({
  id: 7,
  friendly_id: 'P-7',
  created_at: '2026-01-02T03:04:05Z',
  created_by: { display_name: 'Front Desk' },
  sub_type: 'other',
  condition: 'water-damage',
  comment: null,
  changeType: 'package-create',
  ...changes,
})
const describe = (changes?: Partial<PackageActivityRecord>) =>
  transformPackageActivityRecord(event(changes)).description

test('the feed tells of a package and of what is written about it, in both languages', () => {
  const comment = { changeType: undefined, comment: 'By the door' }
  expect(describe()).toBe('We received an Item for you. We noted the condition as Water Damage')
  expect(describe({ sub_type: 'crate', condition: null })).toBe('We received crate for you')
  expect(describe(comment)).toBe('Front Desk posted a comment regarding your package By the door')
  language.state.tag = 'es-US'
  expect(describe()).toBe('Recibimos un Objeto para ti. Notamos la condición como Daño de Agua')
  expect(describe(comment)).toBe('Front Desk publicó un comentario sobre su paquete: "By the door"')
})

test('a value without a text of its own stands for itself, an unknown carrier is another one', () => {
  expect([null, 'dhl', 'fedex', 'toString'].map(formatCarrierText)).toEqual(['Otro', 'DHL', 'FedEx', 'Otro'])
  expect(['partially-open', 'dusty', null].map(formatPackageCondition)).toEqual(['Parcialmente Abierto', 'dusty', null])
})

test('a package of which only its number can be read is listed, and says what is known', async () => {
  const platform = await enterHome(residents.ana, units.everything)
  jest.spyOn(console, 'warn').mockImplementation()
  const change = {
    'records.0.photos': null,
    'records.0.created_by': null,
    'records.0.created_at': 'soon',
    'records.0.sub_type': {},
  }
  platform.addFault({ on: 'GET *packages', change, remove: ['records.1.id'] })
  const { records } = await listPackages({ unitId: units.everything, page: 1, limit: 100 })
  expect(records).toMatchObject([{ id: 7002, photos: [], created_by: { display_name: '' } }])
  const formatDay = () => 'Mar 4'
  expect(records.map((item) => getStatusText(item, formatDay))).toEqual(['Received'])
  expect(getStatusText({ created_at: '2026-03-04T05:06:07Z', completed_at: null }, formatDay)).toBe('Received Mar 4')
})
