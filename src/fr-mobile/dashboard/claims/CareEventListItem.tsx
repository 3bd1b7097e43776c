import { memo } from 'react'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { BaseText, ListItem } from '@/design-system'
import { useT } from '../../typed'
import { formatCareDay, getCondensedSubtitle } from './careEventStatus'
import { getDecorProps } from './careIcons'
import { getCareTitle } from '../../policy/careLabels'
import { getRowEnd } from '../../policy/claim/rowEnd'
import { CareTitle } from './CareTitle'
import { areRowPropsEqual, getNameToShow, type Beneficiaries } from './rowProps'
import type { ClaimFlags } from './useClaimFlags'

export interface CareEventListItemProps {
  careEvent: CareEventPublic
  flags: ClaimFlags
  beneficiaries?: Beneficiaries
  /** A row without a tag ends in the covered amount. */
  showTotal?: boolean
  /** The subtitle tells where the reimbursement stands, in place of the day and the name. */
  useCondensedSubtitle?: boolean
  /** For the journal layout, whose title holds the day. */
  withDate?: boolean
  onCareEventPress?: (careEvent: CareEventPublic) => void
  onLongPress?: () => void
}

export const CareEventListItem = memo(function CareEventListItem({
  careEvent,
  flags,
  beneficiaries,
  showTotal = true,
  useCondensedSubtitle: isCondensed = false,
  withDate = true,
  onCareEventPress,
  onLongPress,
}: CareEventListItemProps) {
  const t = useT()
  const { careDate } = careEvent
  const title = getCareTitle(careEvent.label, t)
  const firstName = getNameToShow(careEvent, beneficiaries)
  const row = {
    decorProps: getDecorProps(careEvent.emoji),
    optionProps: getRowEnd(careEvent, { ...flags, isCondensed, showTotal }, t),
    onPress: onCareEventPress && (() => onCareEventPress(careEvent)),
    onLongPress,
  }

  if (!isCondensed) {
    const subtitle = firstName
      ? t('app:careEventListItem.subtitle.withName', { careDate, firstName })
      : t('app:careEventListItem.subtitle.withoutName', { careDate })
    return <ListItem {...row} title={title} subtitle={subtitle} />
  }

  const { alert, text } = getCondensedSubtitle(careEvent, { ...flags, withDate: !flags.journalV2 }, t)
  const subtitle = alert ? (
    <>
      <BaseText color="negative700">{alert}</BaseText>
      {text}
    </>
  ) : (
    text
  )

  if (flags.journalV2) {
    const day = withDate ? formatCareDay(careDate) : undefined
    return (
      <ListItem
        {...row}
        title={<CareTitle title={title} aside={day} />}
        subtitle={subtitle}
        subtitle2={firstName}
      />
    )
  }
  return <ListItem {...row} title={<CareTitle title={title} aside={firstName} />} subtitle={subtitle} />
}, areRowPropsEqual)
