import { Check } from '@habitra/icons'
import { drawEach, RecordBoundary, SortableList, Typography, useTheme, type ActionName } from '@habitra/native-ui'
import { afterInteractions, isEqual, moveFocusOn } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { View, type StyleProp, type TextStyle } from 'react-native'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import { haptics } from '../../bridges/haptics'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { useHeaderRightButton } from '../../components/HeaderOptions'
import { useSafeContent } from '../../components/SafeSpace'
import { StartCover } from '../../components/SendingCover'
import { useFreshStart } from '../../hooks/useFreshStart'
import { useUserPreferences } from '../../hooks/userPreferences'
import { customTraceStart, customTraceStop } from '../../utils/customTraces'
import { mergeEntries } from '../../utils/edits'
import { returnTo } from '../../utils/returnTo'
import { NonPreferredListItem, PreferredListItem, type RowLooks } from './rows'

interface Section<Entry> {
  title: string
  entries: Entry[]
}

interface ListEditorProps<Entry> extends RowLooks {
  /** All that is chosen and that the unit still has, in its order: what can't be read just then keeps its place. */
  stored: Entry[]
  /** Leaves out what isn't among the records that were read: there is nothing to show of it. */
  onlyListed: (entries: Entry[]) => Entry[]
  edit: (action: ActionName, entry: Entry, entries: Entry[]) => Entry[]
  /** All that can be added, given a function that says whether an entry is still missing. */
  getSections: (isMissing: (entry: Entry) => boolean) => Section<Entry>[]
  getKey: (entry: Entry) => string
  describe: (entry: Entry) => { name: string; picture: ReactNode }
  title?: string
  moreTitle: string
  titleStyle: StyleProp<TextStyle>
  saveLabel: string
  /** The measurements of an edit. */
  traces: Record<'add' | 'remove', string> & Partial<Record<ActionName, string>>
  /** Has to show the new list at once; it isn't awaited. */
  onSave: (entries: Entry[]) => void
  onCancel: () => void
}

/** Chooses what a part of the dashboard shows, and in which order. */
export function ListEditor<Entry>({
  stored,
  edit,
  getSections,
  getKey,
  describe,
  title,
  moreTitle,
  titleStyle,
  saveLabel,
  traces,
  onSave,
  onCancel,
  onlyListed,
  ...looks
}: ListEditorProps<Entry>) {
  const { colors, spacing } = useTheme()
  const scroll = useAnimatedRef<Animated.ScrollView>()
  const { isReady } = useFreshStart(useUserPreferences())
  const { working, entries, setEntries } = useWorkingList({ stored, onlyListed, getKey })
  const keys = entries.map(getKey)
  useTraceEnds(traces, keys.join())

  const starts = useRef(new Map<string, View | null>())
  const refTo = (entry: Entry) => (start: View | null) => void starts.current.set(getKey(entry), start)

  const change = (action: ActionName, entry: Entry) => {
    haptics.light()
    const trace = traces[action]
    if (trace) void customTraceStart(trace)
    setEntries((latest) => edit(action, entry, latest))
  }
  /** The row leaves its list: the keyboard goes on from its neighbour there, or follows it. */
  const changeList = (action: 'add' | 'remove', entry: Entry, list: Entry[]) => {
    change(action, entry)
    const index = list.indexOf(entry)
    const next = getKey(list[index + 1] ?? list[index - 1] ?? entry)
    setTimeout(() => moveFocusOn(starts.current.get(next)), 100)
  }
  const header = (text: string) => (
    <Typography
      aria-level={2}
      variation="semibold.title.three"
      style={[{ padding: spacing.md, paddingTop: spacing.xxxl }, titleStyle]}
    >
      {text}
    </Typography>
  )
  return (
    <StartCover isReady={isReady}>
      <Animated.ScrollView
        ref={scroll}
        style={{ flex: 1, backgroundColor: colors.pageBackground }}
        contentContainerStyle={useSafeContent({ paddingBottom: spacing.xxl })}
      >
        <Saving
          label={saveLabel}
          // An entry that is stored twice stands in the editor once.
          hasChanged={!isEqual(working.map(getKey), [...new Set(stored.map(getKey))])}
          onSave={() => onSave(working)}
          onCancel={onCancel}
        />
        {title && header(title)}
        <View style={{ paddingHorizontal: spacing.md }}>
          <SortableList
            items={entries}
            getKey={getKey}
            renderItem={({ item, index }) => (
              <RecordBoundary record={item}>
                <PreferredListItem
                  {...looks}
                  {...describe(item)}
                  index={index}
                  totalItemCount={entries.length}
                  startRef={refTo(item)}
                  onEdit={(action) => (action === 'remove' ? changeList(action, item, entries) : change(action, item))}
                />
              </RecordBoundary>
            )}
            scrollableRef={scroll}
            rowGap={spacing.xxs}
            onDragStart={haptics.light}
            onDrop={(order) => {
              haptics.light()
              setEntries(() => order)
            }}
          />
        </View>
        {header(moreTitle)}
        {getSections((entry) => !keys.includes(getKey(entry))).map((section) => (
          <View
            key={section.title}
            style={{ paddingHorizontal: spacing.md, gap: spacing.xxs, marginBottom: spacing.xxs }}
          >
            <SectionHeader title={section.title} />
            {drawEach(section.entries, (entry) => (
              <NonPreferredListItem
                key={getKey(entry)}
                {...looks}
                {...describe(entry)}
                startRef={refTo(entry)}
                onAdd={() => changeList('add', entry, section.entries)}
              />
            ))}
          </View>
        ))}
      </Animated.ScrollView>
    </StartCover>
  )
}

interface SavingProps {
  label: string
  hasChanged: boolean
  onSave: () => void
  onCancel: () => void
}

/** The button in the header, which closes the editor at once, and the question before it closes without. */
function Saving({ label, hasChanged, onSave, onCancel }: SavingProps) {
  const { dispatch } = useNavigation()
  const guard = useRef<PreventBackHandle>(null)
  const [isSaved, setIsSaved] = useState(false)
  const save = () => {
    setIsSaved(true)
    onSave()
    const dashboard = { screen: 'HomeNavigator', params: { screen: 'Dashboard' } } as const
    guard.current?.leave(() => dispatch(returnTo('TabNavigator', dashboard)))
  }
  useHeaderRightButton({ icon: Check, 'aria-label': label, disabled: isSaved, onPress: save })
  return <PreventBackDialog ref={guard} hasUnsavedChanges={hasChanged && !isSaved} onConfirm={onCancel} />
}

function SectionHeader({ title }: { title: string }) {
  const { colorByMode, rounding, spacing } = useTheme()
  return (
    <View
      style={{
        paddingHorizontal: spacing.md,
        paddingVertical: spacing.xs,
        borderTopLeftRadius: rounding.lg,
        borderTopRightRadius: rounding.lg,
        borderBottomLeftRadius: rounding.sm,
        borderBottomRightRadius: rounding.sm,
        backgroundColor: colorByMode('gray100', 'gray700'),
      }}
    >
      <Typography
        role="heading"
        aria-level={3}
        variation="semibold.body.small"
        style={{ color: colorByMode('gray700', 'gray300') }}
      >
        {title}
      </Typography>
    </View>
  )
}

type WorkingList<Entry> = Pick<ListEditorProps<Entry>, 'stored' | 'onlyListed' | 'getKey'>

function useWorkingList<Entry>({ stored, onlyListed, getKey }: WorkingList<Entry>) {
  const [known, setKnown] = useState(stored)
  const [working, setWorking] = useState(() => {
    const keys = stored.map(getKey)
    return stored.filter((entry, index) => keys.indexOf(getKey(entry)) === index)
  })

  // The app places a new unit's first widgets by itself, and another phone may change the list: the edits go on from there.
  if (!isEqual(known, stored)) {
    setKnown(stored)
    setWorking(mergeEntries(getKey)({ before: [known], after: working }, stored))
  }
  return {
    working,
    entries: onlyListed(working),
    setEntries: (change: (listed: Entry[]) => Entry[]) =>
      setWorking((latest) => {
        const listed = onlyListed(latest)
        return mergeEntries(getKey)({ before: [listed], after: change(listed) }, latest)
      }),
  }
}

/** An edit is measured until the changed list stands. */
function useTraceEnds({ add, remove }: Record<'add' | 'remove', string>, list: string) {
  useEffect(
    () =>
      afterInteractions(() => {
        void customTraceStop(add)
        void customTraceStop(remove)
      }),
    [add, remove, list],
  )
}
