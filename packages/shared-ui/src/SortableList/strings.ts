export const english = {
  up: (name: string) => `Move up: ${name}`,
  down: (name: string) => `Move down: ${name}`,
}

export const spanish: typeof english = {
  up: (name) => `Mover hacia arriba: ${name}`,
  down: (name) => `Mover hacia abajo: ${name}`,
}
