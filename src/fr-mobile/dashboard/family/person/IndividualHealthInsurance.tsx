import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'
import { ListHeader, Text, VStack } from '@/design-system'
import { getNumberOfDaysBetweenDates, utcToday } from '@/foundation/dates'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

/** Says when the member's own contract ends, if it does. */
export function IndividualHealthInsurance() {
  const t = useT()
  const contactUs = useContactUs()
  const date = useCurrentUserStateQuery(useCurrentUserId()).data.currentIndividualUserState?.endDate
  if (!date) return null

  const daysSince = getNumberOfDaysBetweenDates(date, utcToday())
  const when = daysSince > 0 ? 'ended' : daysSince === 0 ? 'endsToday' : 'endsLater'
  return (
    <VStack gap="$px8">
      <ListHeader title={t('app:beneficiaryProfileScreen.body.inactive.title')} />
      <Text>{t.rich(`app:beneficiaryProfileScreen.body.inactive.${when}`, {}, { date })}</Text>
      <InlineLink onPress={() => contactUs({ page: 'individual_health_insurance' })}>
        {t('app:beneficiaryProfileScreen.body.inactive.contact')}
      </InlineLink>
    </VStack>
  )
}
