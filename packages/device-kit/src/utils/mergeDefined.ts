/** Later records win field by field; a field that one leaves out or undefined keeps what an earlier one says. */
export const mergeDefined = <Fields extends object>(...records: (Partial<Fields> | undefined)[]): Partial<Fields> =>
  Object.fromEntries(
    records.flatMap((record) => Object.entries(record ?? {}).filter(([, value]) => value !== undefined)),
  ) as Partial<Fields>
