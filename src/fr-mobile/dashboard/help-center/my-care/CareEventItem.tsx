import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { ListItem } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { getCareTitle } from '../../../policy/careLabels'
import { useT } from '../../../typed'
import { getCareEventBeneficiaryFirstName, type NamedBeneficiary } from '../../claims/careEventRules'
import { firstEmoji } from '../../claims/careIcons'
import { useContactUs } from '../../help/support-chat/useContactUs'

interface Props {
  careEvent: CareEventPublic
  beneficiaries: readonly NamedBeneficiary[]
  hasMultipleBeneficiaries: boolean
}

export function CareEventItem({ careEvent, beneficiaries, hasMultipleBeneficiaries }: Props) {
  const t = useT()
  const contactUs = useContactUs()
  const { label, careDate, totalSpentAmount } = careEvent
  const emoji = firstEmoji(careEvent.emoji)
  const firstName = hasMultipleBeneficiaries && getCareEventBeneficiaryFirstName({ careEvent, beneficiaries })
  return (
    <ListItem
      title={getCareTitle(label, t)}
      subtitle={
        firstName
          ? t('app:careEventListItem.subtitle.withName', { careDate, firstName })
          : t('app:careEventListItem.subtitle.withoutName', { careDate })
      }
      decorProps={emoji ? { type: 'emoji', visual: emoji, size: 'size40' } : undefined}
      optionProps={{ type: 'text', weight: 'bold', text: formatCentsAmountWithCurrency(totalSpentAmount, 2) }}
      onPress={() => contactUs({ page: 'pick_care_event_for_help', careEvent })}
    />
  )
}
