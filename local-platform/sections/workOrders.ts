/*
 * Follows a leak from the sensor to the resident's verdict. watchLeak files a work order and a
 * service request under one number and notifies the residents; the PATCH route later uses that
 * number to find the request again. Both lists grow at the front, so the newest entry is read
 * first.
 */
import { flag, object, oneOf, optional, text } from '../check'
import { paged, pagesOf } from '../paging'
import { inUnit, withId } from '../router'
import type { World } from '../world'
import type { AttributeState, Device } from './devices'
import { notifyResidents } from './notifications'
import { closeRequest, fileServiceRequest, requestOf, residentPerson } from './serviceRequests'
import type { Unit } from './units'

/** What maintenance has to do about a leak. The residents see it as the service request of the same number. */
export type WorkOrder = { id: number; false_alarm: boolean | null; comments: string | null }

/** A sensor that finds water orders the work, and asks the residents what they see. */
export function watchLeak(world: World, unit: Unit, { id: device_id, name }: Device, attribute: AttributeState) {
  const resident = world.residents.find(({ unit_ids }) => unit_ids.includes(unit.id))
  // Attribute states are text, hence 'true' in quotes. A unit without residents gets no order,
  // since the request needs a person as its creator.
  if (!resident || attribute.name !== 'leak' || attribute.state !== 'true') return
  const id = world.newId()
  unit.workOrders.unshift({ id, false_alarm: null, comments: null })
  unit.serviceRequests.unshift(
    fileServiceRequest(unit, id, {
      category_id: 'plumbing',
      subcategory_id: 'plumbing-leak',
      objective_text: `The leak sensor "${name}" has found water.`,
      created_at: new Date().toISOString(),
      created_by: residentPerson(resident),
    }),
  )
  notifyResidents(world, unit, {
    event_type: 'leak_detected',
    custom_data: { device_id, work_order_id: id },
    title: 'Leak detected',
    body: `${name} has found water.`,
  })
}

export const workOrderRoutes = [
  inUnit(
    'PATCH /v1/units/:unitId/work-orders/:workOrderId',
    { body: object({ false_alarm: flag, comments: optional(text()) }) },
    ({ unit, params, body }) => {
      const order = withId(unit.workOrders, params.workOrderId, 'work order')
      Object.assign(order, body)
      // Order 42 belongs to "request-42", which works because watchLeak gave both the same id.
      const request = requestOf(unit, `request-${order.id}`)
      // Checking is_open keeps a repeated false alarm from closing the request twice. Sending
      // false_alarm as false doesn't open it again.
      if (body.false_alarm && request.is_open) closeRequest(request)
    },
  ),

  inUnit(
    'GET /v1/units/:unitId/work-orders',
    {
      query: object({ ...pagesOf(100), completed: optional(oneOf('true', 'false')), automated_type: optional(text()) }),
    },
    ({ unit, query }) => paged(unit.workOrders, query),
  ),
]
