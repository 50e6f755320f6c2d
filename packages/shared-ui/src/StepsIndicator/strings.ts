export const english = {
  back: 'Back',
  next: 'Next',
  submitting: 'Submitting',
  progress: 'Progress',
  step: (step: number, total: number) => `Step ${step} of ${total}`,
  allDone: 'All steps done',
}

export const spanish: typeof english = {
  back: 'Atrás',
  next: 'Siguiente',
  submitting: 'Enviando',
  progress: 'Progreso',
  step: (step, total) => `Paso ${step} de ${total}`,
  allDone: 'Todos los pasos están listos',
}
