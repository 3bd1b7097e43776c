import { useIsFocused } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { Dimensions, StyleSheet, View } from 'react-native'
import { Alert, Button, Screen, Text, VStack } from '@/design-system'
import { isRunningOnEmulator } from '@/foundation/device'
import { useIsBehindLock } from '@/foundation/hooks'
import { useLoaded } from '@/foundation/useLoaded'
import { useSendGuard } from '@/foundation/useSendGuard'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import type { TextRecognition } from '@/platform/textRecognition'
import { skipNextAppLockOnAndroid } from '@/shared/common-mobile/app-lock/skipNextAppLock'
import { NotAuthorized } from '@/shared/common-mobile/document-picker/NotAuthorized'
import { useCameraPermission } from '@/shared/common-mobile/document-picker/useCameraPermission'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useT } from '../../../../typed'
import { readEmail, steadyEmailReader } from './emailReading'

const FRAMES_PER_SECOND = 12

interface Props {
  reader: TextRecognition
  onRead(email: string): void
}

export function KivoCardShareEmailScanner({ onClose, ...source }: Props & { onClose(): void }) {
  const t = useT()
  usePreventNavigatingBack({ customAndroidHandler: onClose })
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('app:kivoCardShareScreen.cta.scan')}
        leftItem={<Screen.BackButton visual="Close" onPress={onClose} />}
      />
      <Screen.ScrollView>
        <VStack gap="$px16" sx={{ padding: '$px16' }}>
          {isRunningOnEmulator() ? <FromPicture {...source} /> : <FromCamera {...source} />}
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

function FromCamera({ reader, onRead }: Props) {
  const t = useT()
  const permission = useCameraPermission()
  const kit = useLoaded(reader.loadCamera)
  const isBehindLock = useIsBehindLock()
  const isInFront = useIsFocused() && !isBehindLock
  const [candidate, setCandidate] = useState<string>()
  const [onBlocks] = useState(() => steadyEmailReader({ onCandidate: setCandidate, onRead }))
  const [isUnavailable, setIsUnavailable] = useState(false)
  const onUnavailable = useCallback(() => setIsUnavailable(true), [])

  if (permission === 'denied')
    return (
      <NotAuthorized
        message={t('app:kivoCardScanner.refused')}
        buttonLabel={t('app:notAuthorizedView.cta')}
      />
    )
  if (isUnavailable) return <Alert variant="warning" description={t('app:kivoCardScanner.unavailable')} />
  return (
    <>
      <View style={styles.camera}>
        {kit && permission && isInFront && (
          <kit.TextCamera
            framesPerSecond={FRAMES_PER_SECOND}
            onBlocks={onBlocks}
            onUnavailable={onUnavailable}
          />
        )}
        <View style={styles.layer}>
          <View style={styles.frame} />
        </View>
        <View style={styles.layer}>
          <Text aria-live="polite" weight="bold" color="white" textAlign="center">
            {candidate}
          </Text>
        </View>
      </View>
      <Text color="grey700" textAlign="center">
        {t('app:kivoCardScanner.hint')}
      </Text>
    </>
  )
}

/** An emulator has no camera to point at anything. */
function FromPicture({ reader, onRead }: Props) {
  const t = useT()
  const { guard, isSending, failure } = useSendGuard()

  async function read() {
    const stopSkipping = skipNextAppLockOnAndroid()
    const picture = await pickers.photo().finally(stopSkipping)
    if (!picture) return
    const email = readEmail(await reader.readPicture(picture.uri).finally(() => files.remove(picture.uri)))
    if (!email) throw new Error('The picture shows no address')
    onRead(email.toLowerCase())
  }

  return (
    <>
      <Button progress={isSending} onPress={() => guard(read)}>
        {t('app:kivoCardScanner.choosePicture')}
      </Button>
      {!!failure && <Alert variant="warning" description={t('app:kivoCardScanner.nothingRead')} />}
    </>
  )
}

const styles = StyleSheet.create({
  camera: {
    height: Math.min(Dimensions.get('window').height * 0.4, 300),
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: 'black',
  },
  layer: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
  frame: {
    marginHorizontal: '6%',
    aspectRatio: 4,
    borderRadius: 16,
    borderWidth: 3,
    borderColor: 'white',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
})
