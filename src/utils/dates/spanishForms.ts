/**
 * How Spanish dates read, by the pattern that a screen asks for. What stands in braces is formatted; "^" gives it a
 * capital letter, and AT is the word between a date and its time.
 */
export const spanishForms: Partial<Record<string, string>> = {
  'yyyy-MM-dd': '{yyyy-MM-dd}',
  'kk:mm:ss': '{kk:mm:ss}',
  'h:mm a': '{h:mm a}',
  // In the order of the date fields: the day first would read as another date there.
  P: '{MM/dd/yyyy}',
  'dd/MM/yyyy': '{dd/MM/yyyy}',
  'EEE h:mm a': '{^EEE h:mm a}',
  EEE: '{^EEE}',
  EEEE: '{^EEEE}',
  PPP: '{d} de {^MMMM} de {yyyy}',
  PP: '{d} de {^MMM}, {yyyy}',
  'PP, h:mm a': '{d} de {^MMM}, {yyyy}, {h:mm a}',
  'EEE PP': '{^EEE} {d} de {^MMM}, {yyyy}',
  "E PP' at 'h:mm a": '{^EEE} {d} de {^MMM}, {yyyy} AT {h:mm a}',
  "PP' at 'h:mm a": '{d} de {^MMM}, {yyyy} AT {h:mm a}',
  'MMM d': '{d} de {^MMM}',
}
