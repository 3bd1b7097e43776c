import { useState } from 'react'
import { Dimensions, StyleSheet } from 'react-native'
import { Alert, Button, Screen, Text, VStack } from '@/design-system'
import { isRunningOnEmulator } from '@/foundation/device'
import { useSendGuard } from '@/foundation/useSendGuard'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import type { TextRecognition } from '@/platform/textRecognition'
import { skipNextAppLockOnAndroid } from '@/shared/common-mobile/app-lock/skipNextAppLock'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { TextScanCamera } from '@/shared/common-mobile/text-scan/TextScanCamera'
import { useT } from '../../../../typed'
import { readEmail, steadyEmailReader } from './emailReading'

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
  const [candidate, setCandidate] = useState<string>()
  const [onBlocks] = useState(() => steadyEmailReader({ onCandidate: setCandidate, onRead }))
  const [isUnavailable, setIsUnavailable] = useState(false)

  if (isUnavailable)
    return <Alert isAnswer variant="warning" description={t('app:kivoCardScanner.unavailable')} />
  return (
    <TextScanCamera
      {...{ reader, onBlocks }}
      style={styles.camera}
      outline={styles.outline}
      refused={{ message: t('app:kivoCardScanner.refused'), buttonLabel: t('app:notAuthorizedView.cta') }}
      onUnavailable={() => setIsUnavailable(true)}
      caption={
        <Text color="grey700" textAlign="center">
          {t('app:kivoCardScanner.hint')}
        </Text>
      }
    >
      <Text aria-live="polite" weight="bold" color="white" textAlign="center">
        {candidate}
      </Text>
    </TextScanCamera>
  )
}

/** An emulator has no camera to point at anything. */
function FromPicture({ reader, onRead }: Props) {
  const t = useT()
  const { guard, isSending, failure: unread } = useSendGuard()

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
      {!!unread && <Alert isAnswer variant="warning" description={t('app:kivoCardScanner.nothingRead')} />}
    </>
  )
}

const styles = StyleSheet.create({
  camera: { height: Math.min(Dimensions.get('window').height * 0.4, 300), borderRadius: 16 },
  outline: {
    marginHorizontal: '6%',
    aspectRatio: 4,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
})
