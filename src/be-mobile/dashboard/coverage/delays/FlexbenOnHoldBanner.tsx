import { useFlexbenInfoQuery } from '@/api-sdk/be/cover'
import type { Id } from '@/api-sdk/core'
import { Alert } from '@/design-system'
import { useT, type BeTextKey } from '../../../typed'

/** Shows while the person's choice of flexible benefits isn't settled. */
export function FlexbenOnHoldBanner({ beneficiaryId, i18Key }: { beneficiaryId: Id; i18Key: BeTextKey }) {
  const t = useT()
  const { data: flexbenInfo } = useFlexbenInfoQuery(beneficiaryId)
  return flexbenInfo?.isFlexbenCoverageOnHold ? <Alert variant="informative" description={t(i18Key)} /> : null
}
