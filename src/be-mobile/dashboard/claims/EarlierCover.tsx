import type { BeDependent } from '@/api-sdk/be/records/family'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { Text } from '@/design-system'
import { useT } from '../../typed'
import { useClaim } from './context'

/** What the present cover leaves out may have been paid by the one before, as with a former employer. */
export function EarlierCover({ person }: { person: BeDependent | undefined }) {
  const t = useT()
  const { requestType } = useClaim().claim
  if (!person?.startDate || requestType === RequestType.Quote) return null
  return <Text size="size14">{t('app:postCare.earlierCover', { date: person.startDate })}</Text>
}
