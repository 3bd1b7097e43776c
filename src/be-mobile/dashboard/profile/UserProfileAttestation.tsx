import type { Id } from '@/api-sdk/core'
import { ListItem } from '@/design-system'
import { useOpen, useT } from '../../typed'

export function UserProfileAttestation({ userId }: { userId: Id }) {
  const t = useT()
  const open = useOpen()
  return (
    <ListItem
      title={t('app:profile.tab.insuranceCertificate')}
      subtitle={t('app:profile.tab.insuranceCertificateSubtitle')}
      decorProps={{ type: 'icon', visual: 'Document', variant: 'orange-to-purple', size: 'size32' }}
      onPress={open('UserProfileAttestationSelector', { userId })}
    />
  )
}
