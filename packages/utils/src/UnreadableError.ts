/**
 * The platform has answered, but nothing of what it holds can be read. Whoever shows that says so: there is something, and
 * it hasn't gone wrong just now.
 */
export class UnreadableError extends Error {}
