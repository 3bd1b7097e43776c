import { useCanDisplayExtraSettingsQuery } from '@/api-sdk/fr/insurance/lookups'
import { BasePrivacySettings } from '@/shared/common-mobile/privacy/BasePrivacySettings'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useFrNavigation, useT } from '../../../typed'
import { ProfileRow } from '../ProfileRow'
import { useRelatives } from './useRelatives'

export function PrivacySettings() {
  const t = useT()
  const navigation = useFrNavigation()
  const { insuranceProfileId, relatedProfiles, queries } = useRelatives()
  const extra = useCanDisplayExtraSettingsQuery(insuranceProfileId)
  if (!relatedProfiles) return <PendingSection queries={queries} />
  return (
    <BasePrivacySettings relatedProfiles={relatedProfiles} onOpen={(name) => navigation.navigate(name)}>
      {!extra.data && <PendingSection queries={[extra]} />}
      {extra.data?.displayForbidsChildrenIbanEdition && (
        <ProfileRow
          icon="Children"
          title={t('privacySettings:whoCanEditChildrenIban.title')}
          onPress={() => navigation.navigate('WhoCanEditChildrenIbanScreen')}
        />
      )}
      {extra.data?.displayForbidsAddressEdition && (
        <ProfileRow
          icon="Mail"
          title={t('privacySettings:whoCanEditAddress.title')}
          onPress={() => navigation.navigate('WhoCanEditAddressScreen')}
        />
      )}
    </BasePrivacySettings>
  )
}
