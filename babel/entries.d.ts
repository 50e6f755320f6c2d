/** The module that defines what an import of `request` calls `name`. */
export function definition(from: string, request: string, name: string): { file?: string } | undefined
