import type { ReactNode } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Emoji, HStack, Text, VStack } from '@/design-system'
import { getNumberOfDaysBetweenDates, hasStarted } from '@/foundation/dates'
import { formatStringList } from '@/foundation/strings'
import { useToday } from '@/foundation/today'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import {
  getNonEndedNorCancelledBeneficiaries,
  getSettlementIbanOwnerForChildBeneficiary,
  isChild,
} from '../../../identity/family'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import type { MandatorilyCoveredDependentTerminationReason } from './removalRules'

interface Props {
  beneficiary: Beneficiary
  endDate: string
  reason?: MandatorilyCoveredDependentTerminationReason
  /** The server holds it already. */
  isPlanned: boolean
  /** Closes the sheet, before the member writes to us. */
  onClose(): void
}

const Line = ({ emoji, children }: { emoji: string; children: ReactNode }) => (
  <HStack gap="$px12" sx={{ alignItems: 'flex-start' }}>
    <Emoji visual={emoji} size="size24" />
    <Text sx={{ flex: 1 }}>{children}</Text>
  </HStack>
)

/**
 * The children whose reimbursements go to this person, and will after the removal too. One with a login of their own sees
 * to that themselves.
 */
function useChildrenPaidTo({ id }: Beneficiary) {
  const family = listedSoFar(useBeneficiariesQuery(useCurrentUserId()).data)
  return getNonEndedNorCancelledBeneficiaries(family).filter(
    (one) =>
      isChild(one) &&
      !one.hasAccount &&
      one.id !== id &&
      getSettlementIbanOwnerForChildBeneficiary(one, family)?.id === id,
  )
}

/** What a removal means for the person, and for the household's money. */
export function RemovalConfirmation({ beneficiary, endDate: date, reason, isPlanned, onClose }: Props) {
  const t = useT()
  const contactUs = useContactUs()
  const today = useToday()
  const person = { beneficiary: beneficiary.firstName }
  const paidChildren = useChildrenPaidTo(beneficiary).flatMap(({ firstName }) => firstName ?? [])
  const { startDate } = beneficiary
  const later = hasStarted(startDate, today) ? 'future' : 'toCome'
  const when = getNumberOfDaysBetweenDates(date, today) === 0 ? 'today' : later
  const reach = beneficiary.email ? 'withemail' : 'withoutemail'

  const initialMessage = t('app:beneficiaryAndDependentConfirmRemovalModal.body.otherDayMessage', person)
  function askForOtherDay() {
    onClose()
    contactUs({ initialMessage, page: 'delete_beneficiary_not_allowed' })
  }
  const contactLink = <InlineLink onPress={askForOtherDay} />
  return (
    <VStack gap="$px16">
      {isPlanned && (
        <Line emoji="EmojiconCheck">
          <Text size="size18" weight="medium">
            {t('app:beneficiaryAndDependentConfirmRemovalModal.body.paragraph.first', person)}
          </Text>
        </Line>
      )}
      <Line emoji="EmojiconCheckHeart">
        {t.rich(
          `app:beneficiaryAndDependentConfirmRemovalModal.body.paragraph.second_${when}`,
          {},
          { ...person, startDate, date },
        )}
        {reason
          ? t('app:beneficiaryAndDependentConfirmRemovalModal.body.paragraph.third', {
              ...person,
              beneficiaryTerminationReason: t(
                `app:beneficiaryAndDependentConfirmRemovalModal.reasons.${reason}`,
              ),
            })
          : '.'}
      </Line>
      {/* Only we can end the cover on another day: after a death, or once the other cover begins. */}
      <Line emoji="💡">
        {t.rich(
          `app:beneficiaryAndDependentConfirmRemovalModal.body.otherDay.${reason && !isPlanned ? 'otherCover' : 'other'}`,
          { contactLink },
        )}
      </Line>
      {beneficiary.type === 'partner' && (
        <Line emoji="EmojiconPaperPlane">
          {t(`app:beneficiaryAndDependentConfirmRemovalModal.body.paragraph.fourth_${reach}`, person)}
        </Line>
      )}
      {paidChildren.length > 0 && (
        <Line emoji="💶">
          {t('app:beneficiaryAndDependentConfirmRemovalModal.body.childrenPaidTo', {
            ...person,
            names: formatStringList(paidChildren),
          })}
        </Line>
      )}
      {reason && (
        <Line emoji="EmojiconDocPile">
          {t('app:beneficiaryAndDependentConfirmRemovalModal.body.paragraph.fifth')}
        </Line>
      )}
    </VStack>
  )
}
