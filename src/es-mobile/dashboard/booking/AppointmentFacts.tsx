import { capitalizeFirst, ListItem, type IconName } from '@/design-system'
import { formatDayTime, type DateValue } from '@/foundation/dates'
import { useT } from '../../typed'

interface Props {
  start: DateValue
  /** Null when the patient is the member, and absent when nobody knows. */
  dependantName?: string | null
  clinicName?: string | null
  address: string
  onOpenMap?(): void
}

const decor = (visual: IconName) => ({ type: 'icon', visual, size: 'size32', variant: 'action' }) as const

/** When, for whom and where. */
export function AppointmentFacts({ start, dependantName, clinicName, address, onOpenMap }: Props) {
  const t = useT()
  return (
    <>
      <ListItem decorProps={decor('Calendar')} title={capitalizeFirst(formatDayTime(start))} />
      {dependantName !== undefined && (
        <ListItem
          decorProps={decor('Profile')}
          title={dependantName ? t('app:booking.forDependant', { dependantName }) : t('app:booking.forYou')}
        />
      )}
      {clinicName || address ? (
        <ListItem
          decorProps={decor('MapLocation')}
          title={clinicName || address}
          subtitle={clinicName ? address : undefined}
          onPress={onOpenMap}
        />
      ) : null}
    </>
  )
}
