import type { QueryClient, QueryKey, Updater } from '@tanstack/react-query'

/** Writes what is known by now. A read that began earlier would bring the old record back: it ends here. */
export async function setRecord<Data>(
  client: QueryClient,
  queryKey: QueryKey,
  record: Updater<Data | undefined, Data | undefined>,
) {
  await client.cancelQueries({ queryKey })
  client.setQueryData<Data>(queryKey, record)
}
