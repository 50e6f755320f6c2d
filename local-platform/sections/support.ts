/*
 * Takes support tickets, notes on them and feedback. Of a ticket only the new id is kept, so that
 * a note can be matched to it; the note's text and the feedback are checked for their shape and
 * then dropped.
 */
import { int, nullable, object, oneOf, optional, text } from '../check'
import { inUnit, withId } from '../router'

/**
 * Serves both the ticket's phone_os and the feedback's device_platform, so a value added here is
 * accepted in both.
 */
const system = oneOf('android', 'ios')

export const supportRoutes = [
  inUnit(
    'POST /v2/units/:unitId/support',
    {
      body: object({
        description_type: oneOf('text'),
        description: text({ min: 1 }),
        device_id: optional(int()),
        preferred_contact_method: oneOf('email'),
        phone_os: system,
        phone_os_version: text(),
        tags: oneOf('tovrin_troubleshooting'),
      }),
    },
    ({ world }) => {
      const ticket = { id: world.newId() }
      world.tickets.push(ticket)
      return { ticket }
    },
  ),

  inUnit(
    'POST /v2/units/:unitId/support/:ticketId/add-note',
    { body: object({ note: text({ min: 1 }) }) },
    ({ world, params }) => void withId(world.tickets, params.ticketId, 'ticket'),
  ),

  inUnit(
    'POST /v1/units/:unitId/feedback',
    {
      body: object({
        message: text({ min: 1, max: 500 }),
        star_rating: nullable(int({ min: 1, max: 5 })),
        app_version: text({ min: 1 }),
        build_number: int(),
        device_platform: system,
        device_model: text(),
      }),
    },
    () => undefined,
  ),
]
