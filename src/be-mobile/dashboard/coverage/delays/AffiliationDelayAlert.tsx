import { Alert, Icon } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useT } from '../../../typed'
import { AffiliationDelayMessage, type AffiliationDelayProps } from './AffiliationDelayMessage'
import { isFutureDependent } from './delays'

/** Shows while the start of the person's cover lies ahead. */
export function AffiliationDelayAlert(props: AffiliationDelayProps) {
  const t = useT()
  const today = useToday()
  if (!isFutureDependent({ startDate: props.coverageStartDate ?? null }, today)) return null
  return (
    <Alert
      variant="warning"
      icon={<Icon visual="Hourglass" />}
      title={t('app:profile.affiliationDelay.alert.title')}
      description={<AffiliationDelayMessage {...props} />}
    />
  )
}
