import { residents, units } from '../../../local-platform'
import { getLocalizedText } from '../../utils/localizedText'
import { enterHome } from '../../utils/testHome'
import { getBroadcastMessage, getSenderLine, listBroadcastMessages } from './api'

test('a message without a readable text is left out, the others come, also without a sender or in Spanish alone', async () => {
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
  const broken = [{ subject: null }, { subject: { en: null } }, { body: undefined }]
  const inSpanish = { ...message, subject: { en: null, es: 'Piscina' } }
  const records = [
    ...broken.map((fault) => ({ ...message, ...fault })),
    null,
    { ...message, attachments: {} },
    inSpanish,
  ]
  platform.addFault({ on: 'GET *broadcast-messages', status: 200, body: { records, total_pages: 1, total_records: 6 } })
  const page = await listBroadcastMessages({ unitId: units.everything, page: 1, limit: 100 })
  expect(page.records).toEqual([message, inSpanish])
  expect(page.records.map(({ subject }) => getLocalizedText(subject))).toEqual(['Pool', 'Piscina'])

  const attachment = { id: 'b', name: 'Plan', url: 'https://example.com', type: 'link' }
  const open = (body: object) => {
    platform.addFault({ on: 'GET *broadcast-messages/a', status: 200, body, times: 1 })
    return getBroadcastMessage({ unitId: units.everything, broadcastMessageId: 'a' })
  }
  expect(getSenderLine({ sent_by: { display_name: 'Morgan', title: null } })).toBe('Morgan')
  await expect(open({ ...message, subject: null })).rejects.toThrow('cannot be read')
  const nobody = { display_name: '', title: null }
  expect(await open({ ...message, sent_by: null })).toEqual({ ...message, sent_by: nobody })
  expect(await open({ ...message, attachments: [null, attachment] })).toEqual({ ...message, attachments: [attachment] })
})
