import { useDebouncedCallback } from '@habitra/hooks'
import { Camera, Picture } from '@habitra/icons'
import { Button, plainText, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { BottomDrawer } from '../../../components/BottomDrawer'
import { localeStrings } from './strings'

interface PhotoDrawerProps {
  visible: boolean
  onClose: () => void
  onTakePhoto: () => void
  onChoosePhoto: () => void
}

/** An iPhone shows no picker while the drawer is still closing. */
const GONE_AFTER = 500

/** Asks where the photo is to come from. */
export function PhotoDrawer({ visible, onClose, onTakePhoto, onChoosePhoto }: PhotoDrawerProps) {
  const { spacing } = useTheme()
  // Whoever leaves the form meanwhile has no place for a photo.
  const openLater = useDebouncedCallback((open: () => void) => open(), GONE_AFTER)
  const choose = (open: () => void) => {
    onClose()
    openLater(open)
  }
  return (
    <BottomDrawer visible={visible} onClose={onClose} aria-label={localeStrings.add_photo_text}>
      <Typography {...plainText} variation="semibold.title.four" style={{ marginBottom: spacing.xxl }}>
        {localeStrings.add_photo_text}
      </Typography>
      <View style={{ gap: spacing.md }}>
        <Button iconLeft={Camera} onPress={() => choose(onTakePhoto)}>
          {localeStrings.take_photo}
        </Button>
        <Button iconLeft={Picture} onPress={() => choose(onChoosePhoto)}>
          {localeStrings.choose_from_library}
        </Button>
      </View>
    </BottomDrawer>
  )
}
