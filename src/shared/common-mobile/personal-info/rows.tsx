import type { ComponentType } from 'react'
import { useAddressQuery } from '@/api-sdk/common/address'
import { HStack, Text } from '@/design-system'
import { LanguageSwitcher } from '../language/LanguageSwitcher'
import { IncompleteNotice } from '../screens/IncompleteNotice'
import { InfoRow, type InfoRowProps } from './InfoRow'
import { useT } from './typed'

interface AddressProps {
  /** The look of the rows around it. */
  Row?: ComponentType<InfoRowProps>
  onPressEdit?(): void
}

export function AddressRow({ Row = InfoRow, onPressEdit }: AddressProps) {
  const t = useT()
  const { data: address, isFetched, refetch } = useAddressQuery()
  if (!address && !isFetched) return null
  if (!address)
    return <IncompleteNotice message={t('app:profile.personalInfo.addressNotLoaded')} onRetry={refetch} />
  return (
    <Row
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
