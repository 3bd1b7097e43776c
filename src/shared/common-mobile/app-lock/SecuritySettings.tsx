import { List, ListItem } from '@/design-system'
import { alerts } from '@/platform/alerts'
import { useSendGuard } from '@/foundation/useSendGuard'
import { activationPrompt, biometricsName } from './biometricsWords'
import { useT } from './typed'
import { useBiometricsForPinCode } from './useBiometricsForPinCode'
import { usePinCode } from './usePinCode'

/** The lock's section of a country's settings. */
export function SecuritySettings({ onActivate, onChangeCode }: { onActivate(): void; onChangeCode(): void }) {
  const t = useT()
  const { isPinCodeEnabled, disablePinCode } = usePinCode()

  const confirmRemoval = () =>
    alerts.show({
      title: t('app:securitySettings.removal.title'),
      message: t('app:securitySettings.removal.message'),
      buttons: [
        { text: t('app:securitySettings.removal.keep'), style: 'cancel' },
        { text: t('app:securitySettings.remove'), style: 'destructive', onPress: disablePinCode },
      ],
      cancelable: true,
    })

  return (
    <>
      <List.Header title={t('app:securitySettings.header')} />
      {isPinCodeEnabled ? (
        <>
          <ListItem
            title={t('app:securitySettings.change')}
            decorProps={{ type: 'icon', visual: 'Lock', size: 'size32' }}
            onPress={onChangeCode}
          />
          <BiometricsSwitch />
          <ListItem
            title={t('app:securitySettings.remove')}
            variant="negative"
            hideCaret
            decorProps={{ type: 'icon', visual: 'Trash', size: 'size32' }}
            onPress={confirmRemoval}
          />
        </>
      ) : (
        <ListItem
          title={t('app:securitySettings.activate.title')}
          subtitle={t('app:securitySettings.activate.subtitle')}
          decorProps={{ type: 'icon', visual: 'Lock', size: 'size32' }}
          onPress={onActivate}
        />
      )}
    </>
  )
}

function BiometricsSwitch() {
  const t = useT()
  const { guard } = useSendGuard()
  const {
    availableBiometricsType: type,
    isBiometricsEnabledForPinCode,
    enableBiometricsForPinCode,
    disableBiometricsForPinCode,
  } = useBiometricsForPinCode()
  if (!type) return null

  const allow = () => enableBiometricsForPinCode(activationPrompt(t, type))
  return (
    <ListItem
      title={t('auth:pinCodeKeyboard.biometrics', { biometricsTypeString: biometricsName(t, type) })}
      decorProps={{
        type: 'icon',
        visual: type === 'facial-recognition' ? 'FaceId' : 'TouchId',
        size: 'size32',
      }}
      optionProps={{
        type: 'switch',
        value: isBiometricsEnabledForPinCode,
        onChange: (isOn) => guard(isOn ? allow : disableBiometricsForPinCode),
      }}
    />
  )
}
