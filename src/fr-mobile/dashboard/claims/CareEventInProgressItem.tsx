import { memo } from 'react'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { SwipeRow } from '@/shared/common-mobile/journal/SwipeRow'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'
import { CareEventListItem, type CareEventListItemProps } from './CareEventListItem'
import { getCareTitle } from '../../policy/careLabels'
import { isEventWithMissingDocs } from '../../policy/claim/missingInfo'
import { areRowPropsEqual } from './rowProps'

export interface CareEventHandlers {
  onOpenCareEvent: (careEvent: CareEventPublic) => void
  /** `onClose` slides the row back. */
  onArchiveCareEvent: (careEvent: CareEventPublic, onClose: () => void) => void
}

type Props = CareEventHandlers & Pick<CareEventListItemProps, 'careEvent' | 'flags' | 'beneficiaries'>

export const CareEventInProgressItem = memo(function CareEventInProgressItem({
  onOpenCareEvent,
  onArchiveCareEvent,
  ...shown
}: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { careEvent, flags } = shown

  function open() {
    trackEvent({ name: 'link_clicked', properties: { name: 'open_care_event' } })
    onOpenCareEvent(careEvent)
  }

  const row = (onLongPress?: () => void) => (
    <CareEventListItem {...shown} showTotal={false} onCareEventPress={open} onLongPress={onLongPress} />
  )
  const canArchive = flags.pharmacyFlow && !careEvent.isArchived && isEventWithMissingDocs(careEvent)
  if (!canArchive) return row()

  return (
    <SwipeRow
      // The list recycles its rows: another claim starts closed.
      key={careEvent.id}
      icon="ArrowDown"
      label={t('frShared:archiveCareEvent.button.content')}
      aria-label={t('frShared:archiveCareEvent.button.label', { title: getCareTitle(careEvent.label, t) })}
      onAction={(close) => onArchiveCareEvent(careEvent, close)}
    >
      {row}
    </SwipeRow>
  )
}, areRowPropsEqual)
