import { localeStrings } from './strings'

/** Which pass it is, and where it shows. */
export interface PassKind {
  /** The maker of the locks, "salto" or "wavelynx". */
  type: string | undefined
  isAccessTab: boolean
  isWidget: boolean
}

export function useAccessPassHeader({ type, isAccessTab }: Pick<PassKind, 'type' | 'isAccessTab'>) {
  const { access_pass, community_access } = localeStrings
  const text = isAccessTab && type === 'wavelynx' ? community_access : access_pass
  return { text, titleType: 'semibold.title.four' } as const
}
