import { readablePage, readableRecords } from './readableRecords'

const read = (records: unknown) =>
  readableRecords(
    'doors',
    records as { id: number; name: string }[],
    ({ id }) => id > 0,
    ({ name }) => name.trim(),
  )

test('a record that cannot be read costs itself, and is told of by its ids alone', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  expect(read([{ id: 1, name: ' Front ' }, null, 'Back', { name: 'Shed' }, { id: 4, type: 'gate', name: {} }])).toEqual(
    ['Front'],
  )
  expect(warn).toHaveBeenCalledTimes(4)
  expect(warn).toHaveBeenLastCalledWith(expect.any(String), { id: 4, type: 'gate' })
})

test.each([[null], [{}], ['<html>'], [undefined]])(
  '%j in place of a list is a failed read, not an empty list',
  (records) => {
    expect(() => read(records)).toThrow('[doors] the reply holds no list')
  },
)

test('a list of which nothing can be read is not an empty one, while a later page stands behind others', () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const readPage = (page: number, records: { id?: number }[]) =>
    readablePage('doors', { records }, page, ({ id }) => Boolean(id)).records
  expect(() => readPage(1, [{}])).toThrow('[doors] none can be read')
  expect([readPage(2, [{}]), readPage(1, [{}, { id: 2 }]), readPage(1, [])]).toEqual([[], [{ id: 2 }], []])
})
