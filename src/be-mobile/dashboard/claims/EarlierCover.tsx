import type { BeDependent } from '@/api-sdk/be/records/family'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { Text } from '@/design-system'
import { addYears, parseDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { useT } from '../../typed'
import { useClaim } from './context'

/** Afterwards a claim on an insurer lapses by law. */
const YEARS_TO_CLAIM = 3

/** What the present cover leaves out may have been paid by the one before, as with a former employer. */
export function EarlierCover({ person }: { person: BeDependent | undefined }) {
  const t = useT()
  const today = useToday()
  const { requestType } = useClaim().claim
  if (!person?.startDate || requestType === RequestType.Quote) return null
  if (addYears(parseDate(person.startDate), YEARS_TO_CLAIM) < parseDate(today)) return null
  return <Text size="size14">{t('app:postCare.earlierCover', { date: person.startDate })}</Text>
}
