import type { AniStatus } from '@/api-sdk/fr/insurance/portability'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { Alert } from '@/design-system'
import { isHeldForProofs } from '../../../policy/policyRules'
import { useT } from '../../../typed'

const TEXTS = 'app:aniDashboardScreen.blocked'

interface Props {
  policy: Pick<Policy, 'aniStartOn'>
  status: AniStatus | null | undefined
  /** Another cover has begun since. */
  isFormer?: boolean
}

export function PausedReimbursements({ policy, status, isFormer = false }: Props) {
  const t = useT()
  if (!isHeldForProofs(policy, status)) return null
  return (
    <Alert
      variant="warning"
      highContrast
      title={t(`${TEXTS}.${isFormer ? 'titleFormer' : 'title'}`)}
      description={t(`${TEXTS}.message`)}
    />
  )
}
