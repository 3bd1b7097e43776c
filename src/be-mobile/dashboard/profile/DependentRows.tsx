import type { BeDependent } from '@/api-sdk/be/records/family'
import { ListItem } from '@/design-system'
import { useOpen, useT } from '../../typed'
import { UpgradeRow } from './upgrade/UpgradeRow'

/** The rows under the chosen person's card. */
export function DependentRows({ dependent, viewer }: { dependent: BeDependent; viewer: BeDependent }) {
  const t = useT()
  const open = useOpen()
  return (
    <>
      <ListItem
        title={t('userProfile:profile.tab.dependentPersonalInfo')}
        subtitle={t('userProfile:profile.tab.dependentPersonalInfoSubtitle')}
        decorProps={{ type: 'icon', visual: 'Profile', variant: 'green-to-blue', size: 'size32' }}
        onPress={open('UserPersonalInfo', { userId: dependent.user.id })}
      />
      <ListItem
        title={t('app:coverage.search.title')}
        subtitle={t('app:coverage.search.subtitle')}
        decorProps={{ type: 'icon', visual: 'UmbrellaHeart', variant: 'blue-to-pink', size: 'size32' }}
        onPress={open('CoverageSearch', { beneficiaryId: dependent.user.id })}
      />
      {viewer.type === 'primary' && <UpgradeRow />}
      <ListItem
        title={t('app:profile.tab.insuranceCertificate')}
        subtitle={t('app:profile.tab.insuranceCertificateSubtitle')}
        decorProps={{ type: 'icon', visual: 'Document', variant: 'orange-to-purple', size: 'size32' }}
        onPress={open('UserProfileAttestationSelector', { userId: viewer.user.id })}
      />
    </>
  )
}
