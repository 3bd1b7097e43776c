import { useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { Id } from '@/api-sdk/core'
import { Alert, ParagraphNext } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { useT, type BeTextKey } from '../../../typed'
import { isWaitingPeriodActive } from './delays'

/** Shows while the person's waiting period runs, and not after the end of the cover. The text gets its end as `date`. */
export function WaitingPeriodBanner({ beneficiaryId, i18Key }: { beneficiaryId: Id; i18Key: BeTextKey }) {
  const t = useT()
  const today = useToday()
  const { mayHaveEnded } = useCoverEnd()
  const waitingPeriod = useHealthCoverageQuery(beneficiaryId).data?.waitingPeriod
  if (mayHaveEnded || !isWaitingPeriodActive(waitingPeriod, today)) return null
  const words = t.rich(i18Key, {}, { date: waitingPeriod?.endDate })
  return <Alert variant="informative" description={<ParagraphNext color="$grey800">{words}</ParagraphNext>} />
}
