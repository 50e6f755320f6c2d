/*
 * Shows the keys of the key-value store with checkboxes and deletes the ticked ones. The keys are
 * read once on mounting, and the selection is held by the outer component, so it outlasts a
 * closing of the popover. Submitting closes the popover, then asks for confirmation with the keys
 * listed, then deletes them and restarts the app. `Content` only draws and reports presses.
 */
import { useOneAtATime } from '@habitra/hooks'
import { Box, Button, Checkbox, Typography, UnorderedList, UnorderedListItem, useTheme } from '@habitra/native-ui'
import { wait } from '@habitra/utils'
import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { Popover } from '../../../components/BottomDrawer'
import { useDialog } from '../../../components/DialogQueue'
import { afterModal } from '../../../components/Modal'
import { useErrorBanner, useMessageBanner } from '../../../utils/banners'
import { restart } from '../../../utils/restart'
import { keyValueStore } from '../../../utils/storage'
import { DrawerHead } from './DrawerHead'
import { DrawerScrollView } from './DrawerScrollView'
import type { DrawerProps } from './types'

/** Deletes entries of the key-value store, and restarts the app, which would write some of them again. */
export function DeleteAsyncStorageItemsDrawer({ visible, onClose }: DrawerProps) {
  const { spacing } = useTheme()
  const keys = useStoredKeys()
  // In the order of ticking, which the confirmation keeps. "Select All" replaces it by the order
  // of the list.
  const [selected, setSelected] = useState<readonly string[]>([])
  const { confirm } = useDialog()
  const remove = useRemoveKeys()

  const askAndRemove = async () => {
    const confirmed = await confirm({
      title: 'Delete Async Storage Items?',
      description: (
        <View style={{ marginVertical: spacing.lg, gap: spacing.xs }}>
          <Typography>Are you sure you want to delete the following keys?</Typography>
          <UnorderedList>
            {selected.map((key) => (
              <UnorderedListItem key={key}>
                <Typography>{key}</Typography>
              </UnorderedListItem>
            ))}
          </UnorderedList>
        </View>
      ),
      confirmText: 'Delete & Restart',
    })
    // If declined, nothing is deleted and the ticks remain for the next opening.
    if (confirmed) await remove(selected)
  }
  // The popover closes first and the question waits for `afterModal`, so the two don't compete for
  // the screen.
  const submit = useOneAtATime(visible, () => {
    onClose()
    afterModal(() => void askAndRemove())
  })
  const toggle = (key: string) =>
    setSelected((old) => (old.includes(key) ? old.filter((other) => other !== key) : [...old, key]))

  return (
    <Popover visible={visible} onClose={onClose}>
      <Content keys={keys} selected={selected} onToggle={toggle} onSelect={setSelected} onSubmit={submit} />
    </Popover>
  )
}

/** As they were when the debug menu was opened, in the order of the alphabet. */
function useStoredKeys() {
  const [keys, setKeys] = useState<readonly string[]>([])
  const { showError } = useErrorBanner('debug-menu')
  // An effect event sees the current `showError` without being a dependency, so the effect can run
  // just once.
  const tell = useEffectEvent(() => void showError())
  useEffect(() => {
    fetchAndSortKeys().then(setKeys, () => tell())
  }, [])
  return keys
}

/**
 * `sort` works in place, hence the copy. Lower case on both sides keeps capitals from affecting
 * the order.
 */
const fetchAndSortKeys = async () =>
  [...(await keyValueStore.getAllKeys())].sort((a, b) => a.toLowerCase().localeCompare(b.toLowerCase()))

function useRemoveKeys() {
  const showMessage = useMessageBanner()
  // A failed deletion ends here with a banner and no restart.
  return async (keys: readonly string[]) => {
    try {
      await keyValueStore.multiRemove(keys)
    } catch (error) {
      console.error(error)
      showMessage({ color: 'error', text: `Error deleting keys from AsyncStorage: ${String(error)}` })
      return
    }
    showMessage({ color: 'success', text: 'Successfully deleted keys from AsyncStorage. App will restart.' })
    // Leaves the banner a second on screen before the restart takes it away.
    await wait(1000)
    await restart()
  }
}

interface ContentProps {
  keys: readonly string[]
  selected: readonly string[]
  onToggle: (key: string) => void
  onSelect: (keys: readonly string[]) => void
  onSubmit: () => void
}

function Content({ keys, selected, onToggle, onSelect, onSubmit }: ContentProps) {
  const { spacing } = useTheme()
  // Comparing lengths is enough, as the selection holds only listed keys and none twice. With 3 of
  // 5 ticked the box is 'mixed' and a press selects all 5; with 5 of 5 a press clears them.
  const areAll = selected.length === keys.length
  return (
    <Box style={{ gap: spacing.md, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }}>
      <DrawerHead
        title="Delete items from AsyncStorage"
        description="Select the keys you want to delete. The app will automatically restart."
      />
      <Checkbox
        name="all-keys"
        label="Select All"
        checked={areAll || (selected.length > 0 && 'mixed')}
        onChangeChecked={() => onSelect(areAll ? [] : keys)}
      />
      <DrawerScrollView height={240} gap={spacing.sm}>
        {keys.map((key) => (
          <Checkbox
            key={key}
            name={`key-${key}`}
            label={key}
            checked={selected.includes(key)}
            onChangeChecked={() => onToggle(key)}
          />
        ))}
      </DrawerScrollView>
      <Button disabled={selected.length === 0} onPress={onSubmit}>
        {`Delete ${selected.length} Items`}
      </Button>
    </Box>
  )
}
