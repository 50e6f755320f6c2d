/**
 * Holds the ratings' texts in two languages; `faces` and `thumbs` are looked up by rating, so
 * their order matters.
 */
export const english = {
  rating: 'Rating',
  none: 'Nothing chosen',
  faces: ['Very Unhappy', 'Unhappy', 'Neutral', 'Happy', 'Very Happy'],
  like: 'Like',
  thumbs: ['Dislike', 'Liked'],
}

export const spanish: typeof english = {
  rating: 'Calificación',
  none: 'Nada elegido',
  faces: ['Muy Descontento', 'Descontento', 'Neutral', 'Contento', 'Muy Contento'],
  like: 'Me Gusta',
  thumbs: ['No Me Gusta', 'Te Gusta'],
}
