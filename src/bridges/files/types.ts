export interface Files {
  /** Saves a text where the owner of the phone finds it, in place of an earlier file of that name. */
  saveText: (name: string, text: string) => Promise<void>
}
