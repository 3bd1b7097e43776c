import { Alert, ANext, BaseText } from '@/design-system'
import { device } from '@/platform/device'
import { links } from '@/platform/links'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { openHealthSources } from '../steps/openHealthSources'
import { useT } from '../typed'

const settings = {
  ios: { event: 'open_system_health_source_settings', open: openHealthSources },
  android: { event: 'open_system_settings', open: links.openSettings },
}

/** Says that the steps can't be read, and leads to where the member can change that. */
export function AuthorizationAlert({ onDismiss }: { onDismiss(): void }) {
  const t = useT()
  const { trackEvent } = useTracking()

  function openSettings() {
    const { event, open } = settings[device.os]
    trackEvent({ name: 'button_clicked', properties: { name: event } })
    void open()
  }

  return (
    <Alert
      variant="warning"
      highContrast
      title={t('walkingChallenge:stepsScreen.unableToAccessSteps')}
      description={t.rich(`walkingChallenge:stepsScreen.updateSettingsToGrantAccess_${device.os}`, {
        b: <BaseText weight="medium" />,
        settingsLink: <ANext onPress={openSettings} sx={{ textDecorationLine: 'underline' }} />,
      })}
      onClose={onDismiss}
    />
  )
}
