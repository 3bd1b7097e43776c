import { BlockReimbursementReason } from '@/api-sdk/fr/enums/portability'
import type { AniStatus } from '@/api-sdk/fr/insurance/portability'
import { Alert } from '@/design-system'
import { portabilityBlockOf } from '../../../policy/policyRules'
import { useT } from '../../../typed'

const TEXTS = 'app:aniDashboardScreen.blocked'

interface Props {
  status: AniStatus | null | undefined
  /** Another cover has begun since. */
  isFormer?: boolean
  /** The contract's holder, for a relative. */
  sender?: string | null
}

/** Nothing is reimbursed until the proofs are there. In the first month of portability, none can be sent yet. */
export function PausedReimbursements({ status, isFormer = false, sender }: Props) {
  const t = useT()
  if (!status?.blockReimbursementsReason) return null
  const isFirstMonth = portabilityBlockOf(status) === BlockReimbursementReason.AniEntry
  return (
    <Alert
      variant="warning"
      highContrast
      title={t(`${TEXTS}.${isFormer ? 'titleFormer' : 'title'}`)}
      description={
        isFirstMonth
          ? t('app:coverageEndedHelpScreen.ani.aniEntry')
          : t(`${TEXTS}.${sender ? 'messageOf' : 'message'}`, { sender })
      }
    />
  )
}
