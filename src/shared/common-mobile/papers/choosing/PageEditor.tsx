import { useState } from 'react'
import { Box, Button, HStack, Screen, Text, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { turned, WHOLE, type Size } from '@/platform/pictureSize'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { tellFailure } from '../../forms/failures'
import { useDisplayUri } from '../../pictures/useDisplayUri'
import { turnCrop } from './crop'
import { CropFrame, REACH } from './CropFrame'
import { discard, keepPicture } from './accepting'
import { useT } from './typed'

interface Props {
  fileUri: string
  /** With the address of the page as it was confirmed. The editor removes the picture that is no longer needed. */
  onDone(fileUri: string): void
  onCancel(): void
}

/** Lets the member turn and crop a picture. Fills its parent, down to the foot of the screen. */
export function PageEditor({ fileUri, onDone, onCancel }: Props) {
  const t = useT()
  const { uri } = useDisplayUri(fileUri)
  const [room, setRoom] = useState<Size>({ width: 0, height: 0 })
  const [picture, setPicture] = useState<Size>({ width: 3, height: 4 })
  const [{ turns, crop }, setEdit] = useState({ turns: 0, crop: WHOLE })
  const [isSaving, setIsSaving] = useState(false)
  const isMounted = useIsMounted()

  async function confirm() {
    setIsSaving(true)
    if (!turns && crop === WHOLE) return onDone(fileUri)
    try {
      const page = await keepPicture(fileUri, { turns, crop })
      void discard(fileUri)
      if (isMounted.current) onDone(page)
      else void discard(page)
    } catch (error) {
      Logger.warn('Could not edit a picture', { error })
      tellFailure(error, t('commonMobile:documentPicker.editor.failed'))
      setIsSaving(false)
    }
  }

  function cancel() {
    void discard(fileUri)
    onCancel()
  }

  const whole = turned(picture, turns)
  const scale = Math.max(
    0,
    Math.min((room.width - 2 * REACH) / whole.width, (room.height - 2 * REACH) / whole.height),
  )
  const shown = { width: whole.width * scale, height: whole.height * scale }
  return (
    <Box sx={{ flex: 1 }}>
      <Box
        sx={{
          flex: 1,
          minHeight: 200,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: 'grey100',
        }}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
      >
        <Box sx={{ position: 'absolute', alignItems: 'center', justifyContent: 'center' }} style={shown}>
          <Image
            source={uri}
            cachePolicy="none"
            accessibilityLabel={t('commonMobile:documentPicker.editor.picture')}
            style={{
              position: 'absolute',
              ...turned(shown, turns),
              transform: [{ rotate: `${90 * turns}deg` }],
            }}
            onLoad={({ source }) => setPicture(source)}
          />
          <CropFrame {...shown} crop={crop} onChange={(moved) => setEdit({ turns, crop: moved })} />
        </Box>
      </Box>
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px12">
          <Text size="size14" color="grey600" textAlign="center">
            {t('commonMobile:documentPicker.editor.hint')}
          </Text>
          <HStack gap="$px12" sx={{ flexWrap: 'wrap' }}>
            <Button variant="secondary" sx={{ flexGrow: 1 }} disabled={isSaving} onPress={cancel}>
              {t('commonMobile:documentPicker.editor.cancel')}
            </Button>
            <Button
              variant="secondary"
              icon="Refresh"
              sx={{ flexGrow: 1 }}
              disabled={isSaving}
              onPress={() => setEdit({ turns: (turns + 1) % 4, crop: turnCrop(crop) })}
            >
              {t('commonMobile:documentPicker.editor.rotate')}
            </Button>
          </HStack>
          <Button size="lg" progress={isSaving} onPress={confirm}>
            {t('commonMobile:documentPicker.editor.confirm')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Box>
  )
}
