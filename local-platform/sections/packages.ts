/*
 * Serves a unit's packages and the residents' comments on them. Package routes that name an id go
 * through `packageOf`, which searches just the packages of the unit in the path, so an id from
 * another unit isn't matched. Comments live apart from the packages, in the unit's
 * `packageComments`, under the package's id.
 */
import { object, text } from '../check'
import { paged, pages, pagesOf } from '../paging'
import { inUnit, withId } from '../router'
import type { Unit } from './units'

export type PackageRecord = {
  id: number
  friendly_id: string
  sub_type: string
  carrier: string | null
  condition: string | null
  description: string | null
  tracking_number: string | null
  /** "released" = handed out. */
  status: string
  created_at: string
  /** Null = waits to be picked up. */
  completed_at: string | null
  created_by: { display_name: string }
  received_by: string | null
  photos: { thumbnail: { url: string }; full: { url: string } }[]
}

export type PackageComment = { id: number; text: string; created_at: string; created_by: { display_name: string } }

const packageOf = ({ packages }: Unit, id: string) => withId(packages, id, 'package')

export const packageRoutes = [
  inUnit('GET /v2/units/:unitId/packages', { query: object(pagesOf(100)) }, ({ unit, query }) =>
    paged(unit.packages, query),
  ),

  inUnit('GET /v2/units/:unitId/packages/:packageId', ({ unit, params }) => ({
    package: packageOf(unit, params.packageId),
  })),

  inUnit('GET /v2/units/:unitId/packages/:packageId/comments', { query: object(pages) }, ({ unit, params, query }) =>
    paged(unit.packageComments.get(packageOf(unit, params.packageId).id) ?? [], query),
  ),

  inUnit(
    'POST /v2/units/:unitId/packages/:packageId/comments',
    { body: object({ text: text({ min: 1, max: 300 }) }) },
    ({ world, unit, resident, params, body }) => {
      // The key is the record's own numeric id, not the text from the path: a Map treats 12 and
      // "12" as different keys, and the GET route reads by the number too.
      const { id } = packageOf(unit, params.packageId)
      const comment = {
        id: world.newId(),
        text: body.text,
        created_at: new Date().toISOString(),
        created_by: { display_name: `${resident.first_name} ${resident.last_name}` },
      }
      // Builds a new list with the newest comment first; a package without comments has no entry
      // yet, hence the fallback.
      unit.packageComments.set(id, [comment, ...(unit.packageComments.get(id) ?? [])])
      return { comment }
    },
  ),
]
