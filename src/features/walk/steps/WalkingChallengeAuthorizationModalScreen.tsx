import { BaseText, BottomSheet, ButtonNext } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { device } from '@/platform/device'
import { useClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useWalkingChallengeContext } from '../context'
import { useT, type WalkScreen } from '../typed'
import { openHealthSources } from './openHealthSources'
import { useHealthAuthorization } from './useHealthAuthorization'

type Props = WalkScreen<'WalkingChallengeAuthorizationModal'>

/** Says why the walk needs the phone's steps, then lets the system ask. Whoever opened it with callbacks closes it. */
export default function WalkingChallengeAuthorizationModalScreen({ route }: Props) {
  const t = useT()
  const close = useCloseScreen()
  const { trackEvent } = useTracking()
  const { guard } = useSendGuard()
  const { isAuthText2Enabled } = useWalkingChallengeContext()
  const { authorizationStatus, isSupported, requestAuthorization } = useHealthAuthorization()
  const callbacks = callbacksOf(route.params?.callbacks)

  const finish = (isAnswered: boolean) => (callbacks ? callbacks.onAnswer(isAnswered) : close())

  // A refusal is an answer too.
  const ask = () =>
    guard(async () => {
      trackEvent({ name: 'permission_requested', properties: { type: 'health_data' } })
      const status = await requestAuthorization()
      trackEvent({ name: 'permission_request_answered', properties: { type: 'health_data', status } })
      finish(status !== 'unknown')
    })

  return (
    <BottomSheet.View
      closeButton="close"
      onClose={() => finish(false)}
      title={t('walkingChallenge:authorizationScreen.title')}
      message={t(`walkingChallenge:authorizationScreen.${isAuthText2Enabled ? 'subtitle2' : 'subtitle1'}`)}
    >
      <BottomSheet.Actions>
        <ButtonNext size="lg" disabled={!isSupported || authorizationStatus === 'denied'} onPress={ask}>
          {t('walkingChallenge:authorizationScreen.cta')}
        </ButtonNext>
        <Note isSupported={isSupported} isDenied={authorizationStatus === 'denied'} />
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}

/** Why the button can't be pressed, or else what becomes of the steps. */
function Note({ isSupported, isDenied }: { isSupported: boolean | null; isDenied: boolean }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { navigateToPrivacyPolicy } = useClinicConfigurationContext()

  function openSettings() {
    trackEvent({ name: 'button_clicked', properties: { name: 'open_system_health_source_settings' } })
    void openHealthSources()
  }

  if (isSupported === false || isDenied)
    return (
      <BaseText size="$text100" color="negative700" align="center">
        {isSupported === false
          ? t(`walkingChallenge:authorizationScreen.not_supported_${device.os}`)
          : t.rich(`walkingChallenge:authorizationScreen.denied_${device.os}`, {
              settingsLink: <InlineLink onPress={openSettings} />,
            })}
      </BaseText>
    )
  return (
    <BaseText size="$text100" color="grey700" align="center">
      {t.rich('walkingChallenge:authorizationScreen.consent', {
        privacyLink: <InlineLink onPress={navigateToPrivacyPolicy} />,
      })}
    </BaseText>
  )
}
