import type { QueryResult } from '@/api-sdk/core'
import { Alert } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../typed'

/** In a sheet, in place of an item that is still on its way or isn't offered any more. */
export function PendingItem({ queries }: { queries: readonly QueryResult<unknown>[] }) {
  const t = useT()
  if (queries.some(({ data }) => data === undefined)) return <PendingSection queries={queries} />
  return <Alert variant="warning" highContrast description={t('walkingChallenge:exchangeScreen.gone')} />
}
