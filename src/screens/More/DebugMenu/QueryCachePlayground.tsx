/*
 * Lists the queries and mutations of the client's caches by label and copies the pressed one to
 * the clipboard as JSON. Labels and copies both go through toSafeJson.
 */
import { AssistiveText, FlatListItemSeparator, ListItemValue, PressableOpacity, useTheme } from '@habitra/native-ui'
import { useQueryClient, type Mutation, type Query } from '@tanstack/react-query'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { useClipboard } from '../../../hooks/useClipboard'
import { toSafeJson } from './toSafeJson'

/** What the cache of the platform's data held when the screen was opened. A press copies the entry as it is then. */
export function QueryCachePlayground() {
  const { colors } = useTheme()
  const client = useQueryClient()
  // The initializer runs once, on the first render, so the rows stay put while queries come and
  // go. The list holds the cache's own objects, not copies of their state.
  const [queries] = useState(() => client.getQueryCache().getAll())
  const [mutations] = useState(() => client.getMutationCache().getAll())
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }}>
      <AssistiveText>Queries</AssistiveText>
      {queries.map((query) => (
        <Entry key={query.queryHash} label={toSafeJson(query.queryKey)} entry={query} />
      ))}
      <AssistiveText>Mutations</AssistiveText>
      {mutations.map((mutation) => (
        <Entry key={mutation.mutationId} label={toSafeJson(getName(mutation))} entry={mutation} />
      ))}
    </ScrollView>
  )
}

/** Of the record that it has changed, if that has one. */
function getName({ state: { data }, mutationId }: Mutation<unknown, Error, unknown>) {
  // An empty name counts as none. Data of { name: 'Kitchen' } gives "Kitchen"; a mutation without
  // data, say the one with id 7, gives 7.
  const hasName = typeof data === 'object' && data !== null && 'name' in data && data.name
  return hasName ? data.name : mutationId
}

function Entry({ label, entry }: { label: string; entry: Pick<Query | Mutation, 'state' | 'options'> }) {
  const { setString } = useClipboard()
  // State and options are read on the press, not while rendering, so a long cache isn't serialized
  // just to draw the list. Picking these two leaves out the entry's links to the cache and its
  // observers.
  const copy = () => setString(toSafeJson({ state: entry.state, options: entry.options }))
  return (
    <>
      <PressableOpacity role="button" activeOpacity={0.5} onPress={copy}>
        <ListItemValue style={{ marginLeft: 16 }}>{label}</ListItemValue>
      </PressableOpacity>
      <FlatListItemSeparator />
    </>
  )
}
