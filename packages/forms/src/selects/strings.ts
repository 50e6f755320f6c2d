import { useOwnTexts } from '@habitra/shared-ui'

const english = {
  toggleMenu: 'toggle menu',
  search: 'Search',
  noOptions: 'No options available',
  loading: 'Loading...',
  loadingMore: 'Loading more options...',
  failed: 'Error loading',
  tryAgain: 'Try again',
  nothingFound: 'No results found',
  remove: (label: string) => `Remove ${label}`,
}

const spanish: typeof english = {
  toggleMenu: 'abrir o cerrar la lista',
  search: 'Buscar',
  noOptions: 'No hay opciones disponibles',
  loading: 'Cargando...',
  loadingMore: 'Cargando más opciones...',
  failed: 'Error al cargar',
  tryAgain: 'Intentar otra vez',
  nothingFound: 'No se encontraron resultados',
  remove: (label) => `Quitar ${label}`,
}

export const useSelectTexts = () => useOwnTexts(english, spanish)
