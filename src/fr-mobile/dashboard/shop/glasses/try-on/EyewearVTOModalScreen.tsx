import { useEffect, useEffectEvent, useState } from 'react'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { Box, Screen } from '@/design-system'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { useAppState, useIsBehindLock } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useCameraPermissions } from '@/shared/common-mobile/camera-permission/useCameraPermissions'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useFrame } from '../../../../shopping/glasses/useFrame'
import { useT, type FrScreen } from '../../../../typed'
import { EyewearVTOError } from './EyewearVTOError'
import { EyewearVTOLoader } from './EyewearVTOLoader'
import { EyewearVTOWidget } from './EyewearVTOWidget'

/** The member sees a frame on their own face. */
export default function EyewearVTOModalScreen({ route }: FrScreen<'EyewearVTOModal'>) {
  const { frame, query } = useFrame(route.params.frameId)
  if (!frame) return <PendingPage queries={[query]} mayBeGone />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={frame.name} alwaysShowTitle rightItem={<Screen.BackButton visual="Close" />} />
      <Mirror frame={frame} />
    </Screen.Container>
  )
}

/** Asks for the camera, and films only while the member is looking. */
function Mirror({ frame }: { frame: EyewearFrame }) {
  const t = useT()
  const [isClipOn, setIsClipOn] = useState(false)
  const { checked, granted, status, request } = useCameraPermissions()
  const { isSending: isAsking, guard } = useSendGuard()
  const [hasAnswered, setHasAnswered] = useState(false)
  const isBehindLock = useIsBehindLock()
  const isLeft = useAppState() === 'background'
  const isInFront = useIsRouteFocused() && !isBehindLock && !isLeft

  const ask = () =>
    guard(async () => {
      await request()
      setHasAnswered(true)
    })
  const askUnasked = useEffectEvent(ask)
  useEffect(() => {
    if (checked && !granted) void askUnasked()
  }, [checked, granted])

  if (granted)
    return isInFront && <EyewearVTOWidget frame={frame} isClipOn={isClipOn} onClipOnChange={setIsClipOn} />
  if (!hasAnswered || isAsking) {
    return (
      <Box sx={{ flex: 1 }}>
        <EyewearVTOLoader message={t('eyewear:vtoWidget.starting')} isReady={false} />
      </Box>
    )
  }
  return (
    <EyewearVTOError
      message={t(`eyewear:vtoWidget.${status === 'unavailable' ? 'noCamera' : 'denied'}`)}
      onReset={ask}
    />
  )
}
