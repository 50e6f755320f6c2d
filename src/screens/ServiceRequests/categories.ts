import type { ServiceRequestCategories, ServiceRequestCategory } from './records'

const OFFERED_WORKSPACES = ['resident-issue', 'work-order']

const byId = <Entry extends { id: string }>(entries: Entry[]) => new Map(entries.map((entry) => [entry.id, entry]))

const groupedBy = (field: 'workspace' | 'parent', categories: ServiceRequestCategory[]) =>
  new Map(
    categories.map(
      ({ [field]: group }) => [group, categories.filter((category) => category[field] === group)] as const,
    ),
  )

/** The categories that a resident can choose from, by name, in every way in which the form looks them up. */
export type ServiceRequestCategoryIndex = ReturnType<typeof sortServiceRequestCategories>

export function sortServiceRequestCategories(reply: ServiceRequestCategories) {
  const workspaces = reply.workspaces.filter(({ id }) => OFFERED_WORKSPACES.includes(id))
  const offered = reply.categories
    .filter(({ enabled, hide_from_residents }) => enabled && !hide_from_residents)
    .sort((one, other) => one.display_names.en.localeCompare(other.display_names.en))
  const isCategory = ({ parent, workspace }: ServiceRequestCategory) => parent === workspace
  const categories = offered.filter(isCategory)
  const subcategories = offered.filter((category) => !isCategory(category))
  return {
    /** For categories without a text of their own. */
    defaultResConfirmUrgentText: reply.default_res_confirm_urgent_text,
    workspaces,
    workspaceById: byId(workspaces),
    categories,
    categoryById: byId(categories),
    categoriesByWorkspaceId: groupedBy('workspace', categories),
    subcategories,
    subcategoryById: byId(subcategories),
    subcategoriesByParentId: groupedBy('parent', subcategories),
  }
}
