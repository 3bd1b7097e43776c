import { HStack, Text } from '@/design-system'
import { LanguageSwitcher } from '../language/LanguageSwitcher'
import { IncompleteNotice } from '../screens/IncompleteNotice'
import { InfoRow } from './InfoRow'
import { useT } from './typed'
import { useRefreshUserAddress } from './useRefreshUserAddress'

export function AddressRow({ onPressEdit }: { onPressEdit?(): void }) {
  const t = useT()
  const { data: address, loading, refresh } = useRefreshUserAddress()
  if (loading) return null
  if (!address)
    return <IncompleteNotice message={t('app:profile.personalInfo.addressNotLoaded')} onRetry={refresh} />
  return (
    <InfoRow
      label={t('userProfile:profile.personalInfo.view.address')}
      value={`${address.street} ${address.postalCode} ${address.city}`}
      onPressEdit={onPressEdit}
    />
  )
}

export function UpdateLanguage() {
  const t = useT()
  return (
    <HStack sx={{ alignItems: 'center', justifyContent: 'space-between', paddingVertical: '$px12' }}>
      <Text>{t('commonMobile:profile.settings.language')}</Text>
      <LanguageSwitcher />
    </HStack>
  )
}
