import { useFlexbenInfoQuery } from '@/api-sdk/be/cover'
import type { Id } from '@/api-sdk/core'
import { Alert } from '@/design-system'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { useT, type BeTextKey } from '../../../typed'

/** Shows while the person's choice of flexible benefits isn't settled, and not after the end of the cover. */
export function FlexbenOnHoldBanner({ beneficiaryId, i18Key }: { beneficiaryId: Id; i18Key: BeTextKey }) {
  const t = useT()
  const { data: flexbenInfo } = useFlexbenInfoQuery(beneficiaryId)
  const { mayHaveEnded } = useCoverEnd()
  if (mayHaveEnded || !flexbenInfo?.isFlexbenCoverageOnHold) return null
  return <Alert variant="informative" description={t(i18Key)} />
}
