import { residents, units } from '../../../local-platform'
import { getLocalizedText } from '../../utils/localizedText'
import { enterHome } from '../../utils/testHome'
import { getBroadcastMessage, getSenderLine, listBroadcastMessages } from './api'

test('a message that says nothing readable is left out, the others come, also with a heading alone, without a sender or in Spanish', async () => {
  const platform = await enterHome(residents.ana)
  jest.spyOn(console, 'warn').mockImplementation()
  const message = {
    message_id: 'a',
    subject: { en: 'Pool' },
    body: { en: 'It opens.' },
    sent_by: { display_name: 'Morgan', title: 'Manager' },
    sent_at: '2025-03-04T21:05:00Z',
    attachments: [],
  }
  const broken = [{ subject: null, body: null }, { subject: { en: null }, body: undefined }, { message_id: null }]
  const inSpanish = { ...message, subject: { en: null, es: 'Piscina' } }
  const records = [
    ...broken.map((fault) => ({ ...message, ...fault })),
    null,
    { ...message, attachments: {} },
    inSpanish,
    { ...message, body: null },
  ]
  platform.addFault({ on: 'GET *broadcast-messages', status: 200, body: { records, total_pages: 1, total_records: 7 } })
  const page = await listBroadcastMessages({ unitId: units.everything, page: 1, limit: 100 })
  expect(page.records).toEqual([message, inSpanish, { ...message, body: { en: '' } }])
  expect(page.records.map(({ subject }) => getLocalizedText(subject))).toEqual(['Pool', 'Piscina', 'Pool'])

  const attachment = { id: 'b', name: 'Plan', url: 'https://example.com', type: 'link' }
  const open = (body: object) => {
    platform.addFault({ on: 'GET *broadcast-messages/a', status: 200, body, times: 1 })
    return getBroadcastMessage({ unitId: units.everything, broadcastMessageId: 'a' })
  }
  expect(getSenderLine({ sent_by: { display_name: 'Morgan', title: null } })).toBe('Morgan')
  await expect(open({ ...message, subject: null, body: null })).rejects.toThrow('cannot be read')
  const nobody = { display_name: '', title: null }
  expect(await open({ ...message, sent_by: null })).toEqual({ ...message, sent_by: nobody })
  const attachments = [null, { ...attachment, url: {} }, attachment, { ...attachment, name: null }]
  expect(await open({ ...message, attachments })).toEqual({
    ...message,
    attachments: [attachment, { ...attachment, name: attachment.url }],
  })
})
