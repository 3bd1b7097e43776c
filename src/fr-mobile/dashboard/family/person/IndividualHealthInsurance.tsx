import { useCurrentUserId } from '@/api-sdk/core'
import { useHealthContractQuery } from '@/api-sdk/fr/individual/healthContract'
import { Button, ListHeader, Text, VStack } from '@/design-system'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useOpen, useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { OwnContractNotice } from '../../leaving/termination/OwnContractNotice'
import { canBeEnded } from '../../leaving/termination/terminationRules'

/** For a member who pays alone: the way to end the contract or, once it has ended, its last day. */
export function IndividualHealthInsurance() {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const contactUs = useContactUs()
  const contract = useHealthContractQuery(useCurrentUserId())
  if (contract.data === undefined) return <PendingSection queries={[contract]} />
  if (!contract.data) return <OwnContractNotice />

  const date = contract.data.endDate
  if (!date) {
    const end = canBeEnded(contract.data)
      ? open('IndividualTermination')
      : open('IndividualTerminationNotAllowed', { showResiliationAction: true })
    return (
      <Button variant="plain" onPress={end}>
        {t('app:beneficiaryProfileScreen.body.endContract')}
      </Button>
    )
  }

  const daysSince = getNumberOfDaysBetweenDates(date, today)
  const when = daysSince > 0 ? 'ended' : daysSince === 0 ? 'endsToday' : 'endsLater'
  return (
    <VStack gap="$px8">
      <ListHeader title={t('app:beneficiaryProfileScreen.body.inactive.title')} />
      <Text>{t.rich(`app:beneficiaryProfileScreen.body.inactive.${when}`, {}, { date })}</Text>
      <OwnContractNotice />
      <InlineLink onPress={() => contactUs({ page: 'individual_health_insurance' })}>
        {t('app:beneficiaryProfileScreen.body.inactive.contact')}
      </InlineLink>
    </VStack>
  )
}
