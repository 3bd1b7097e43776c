import { useUserSevereIllnessQuery } from '@/api-sdk/be/severeIllnesses'
import type { JournalHospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import type { OverpaymentBalance } from '@/api-sdk/be/records/overpayment'
import type { JournalSevereIllness } from '@/api-sdk/be/records/severeIllness'
import { ListItem } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { overpaymentTitle } from '../../../formats/careLabels'
import { formatNumericDay, joinDetails } from '../../../formats/formats'
import { illnessTag, stayTag } from '../../../formats/statuses'
import { useIllnessStatus } from '../../../member/useIllnessStatus'
import { useStatusOf } from '../../../member/useStayStatus'
import { useOpen, useT } from '../../../typed'

interface Props<Item> {
  item: Item
  /** Left out for a member who is alone on the policy. */
  dependentFirstName?: string
}

export function HospitalizationDeclarationListItem({
  item,
  dependentFirstName,
}: Props<JournalHospitalizationDeclaration>) {
  const t = useT()
  const open = useOpen()
  const status = useStatusOf(item) ?? item.status
  return (
    <ListItem
      title={t('app:careCaseJournal.careType.hospitalization')}
      subtitle={joinDetails(formatNumericDay(item.plannedAt), dependentFirstName)}
      decorProps={{ type: 'emoji', visual: '🏥' }}
      optionProps={{ type: 'colored_tag', ...stayTag(status, t) }}
      onPress={open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: item.id })}
    />
  )
}

export function SevereIllnessListItem({ item, dependentFirstName }: Props<JournalSevereIllness>) {
  const t = useT()
  const open = useOpen()
  const statusOf = useIllnessStatus()
  // The list doesn't tell how long the recognition lasts.
  const endDate = useUserSevereIllnessQuery(item.id).data?.endDate
  const status = statusOf({ ...item, endDate })
  const day = endDate
    ? t('app:severeIllness.until', { date: formatNumericDay(endDate) })
    : formatNumericDay(item.startDate)
  return (
    <ListItem
      title={t('app:careCaseJournal.careType.severe_illness')}
      subtitle={joinDetails(day, dependentFirstName)}
      decorProps={{ type: 'emoji', visual: '🤕' }}
      optionProps={status && { type: 'colored_tag', ...illnessTag(status, t) }}
      onPress={open('SevereIllnessDetails', { severeIllnessId: item.id })}
    />
  )
}

/** For a debt that can be paid back. */
export function OverpaymentListItem({ overpayment }: { overpayment: OverpaymentBalance }) {
  const { userId, userFirstName, balanceInCents, balanceOverpaymentType, lastOverpaymentEvent } = overpayment
  const t = useT()
  const open = useOpen()
  return (
    <ListItem
      title={overpaymentTitle(balanceOverpaymentType, t)}
      subtitle={joinDetails(formatNumericDay(lastOverpaymentEvent?.eventCreatedAt), userFirstName)}
      decorProps={{ type: 'icon', visual: 'RoundedWarning', variant: 'negative', size: 'size32' }}
      optionProps={{ type: 'text', text: formatCentsAmountWithCurrency(-balanceInCents, 2) }}
      onPress={open('OverpaymentDetails', { userId })}
    />
  )
}
