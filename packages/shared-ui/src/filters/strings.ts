/*
 * Holds the texts of the filters in English and Spanish and offers them through one hook. The
 * Spanish table is typed after the English one, so a text added to only one of them doesn't
 * compile. Texts with a label or a number in them are functions, which leaves the order of the
 * words to each language.
 */
import { useOwnTexts } from '../kitTexts'

const english = {
  filters: 'Filters',
  clearAll: 'Clear all',
  clear: (label: string) => `Clear ${label}`,
  back: 'Back',
  apply: 'Apply',
  search: 'Search',
  yes: 'Yes',
  no: 'No',
  // The label goes into the middle of the sentence, hence the lower case: `Colors` gives `No
  // colors selected`.
  noneSelected: (label: string) => `No ${label.toLowerCase()} selected`,
  // `others` leaves out the one that is named: three picked options give `Red & 2 more`.
  andMore: (first: string, others: number) => `${first} & ${others} more`,
  clearAllOptions: 'Clear All',
  // Names the rows of picked options for screen readers, as they show only the option's label.
  remove: (label: string) => `Remove ${label}`,
  loading: 'Loading...',
  loadingMore: 'Loading more options...',
  failed: 'Error loading',
  nothingFound: 'No results found',
  allSelected: 'All options selected',
}

const spanish: typeof english = {
  filters: 'Filtros',
  clearAll: 'Borrar todo',
  clear: (label) => `Borrar ${label}`,
  back: 'Atrás',
  apply: 'Aplicar',
  search: 'Buscar',
  yes: 'Sí',
  no: 'No',
  // `sin elegir` fits a label of any gender or number, so the label can stand unchanged in front.
  noneSelected: (label) => `${label}: sin elegir`,
  andMore: (first, others) => `${first} y ${others} más`,
  clearAllOptions: 'Quitar todo',
  remove: (label) => `Quitar ${label}`,
  loading: 'Cargando...',
  loadingMore: 'Cargando más opciones...',
  failed: 'Error al cargar',
  nothingFound: 'No se encontraron resultados',
  allSelected: 'Todas las opciones están elegidas',
}

export const useFilterTexts = () => useOwnTexts(english, spanish)
