import type { AniStatus } from '@/api-sdk/fr/insurance/portability'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { Alert } from '@/design-system'
import { useT } from '../../../typed'
import { monthsSince } from './months'

const TEXTS = 'app:aniDashboardScreen.blocked'

interface Props {
  policy: Pick<Policy, 'aniStartOn'>
  status: AniStatus | null | undefined
  /** Another cover has begun since. */
  isFormer?: boolean
}

/** Tells that nothing is reimbursed until the proofs are there. In the first month, none is missing yet. */
export function PausedReimbursements({ policy: { aniStartOn }, status, isFormer = false }: Props) {
  const t = useT()
  if (!status?.blockReimbursementsReason || (aniStartOn && monthsSince(aniStartOn) === 0)) return null
  return (
    <Alert
      variant="warning"
      highContrast
      title={t(`${TEXTS}.${isFormer ? 'titleFormer' : 'title'}`)}
      description={t(`${TEXTS}.message`)}
    />
  )
}
