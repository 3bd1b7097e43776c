import type { UserState } from '@/api-sdk/fr/records/user'
import { Alert } from '@/design-system'
import { useT } from '../../../typed'
import { useHasOwnContract } from '../../leaving/termination/OwnContractNotice'
import { useLaterCoverMessage } from './useLaterCoverMessage'

/** Between two jobs, relatives join the cover that is about to end. A contract of the member's own goes on. */
export function LaterCoverNotice({ cover }: { cover: UserState }) {
  const t = useT()
  const message = useLaterCoverMessage(cover)
  if (useHasOwnContract() !== false) return null
  const { startDate } = cover
  return (
    <Alert
      variant="informative"
      title={t('onboarding:addBeneficiary.laterCover.title', { startDate })}
      description={message}
    />
  )
}
