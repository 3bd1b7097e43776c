import { useCurrentUserId } from '@/api-sdk/core'
import { useHealthContractQuery } from '@/api-sdk/fr/individual/healthContract'
import { useUserQuery } from '@/api-sdk/fr/profile/user'
import { HeadingNext, ListNext, Text, VStack } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { OwnContractNotice } from './OwnContractNotice'

const TEXTS = 'app:individualTerminationSuccessScreen'

export default function IndividualTerminationSuccessScreen() {
  const t = useT()
  const contactUs = useContactUs()
  const userId = useCurrentUserId()
  const gender = useUserQuery(userId).data?.guessGender
  const date = useHealthContractQuery(userId).data?.endDate
  const initialMessage = t(`${TEXTS}.initialMessage`)
  const contactLink = (
    <InlineLink onPress={() => contactUs({ initialMessage, page: 'individual_termination_success' })} />
  )
  return (
    <ScreenContainer title={t(`${TEXTS}.title`)}>
      <VStack gap="$px16">
        <Text>{t(`${TEXTS}.body.paragraph.${date ? 'first' : 'firstNoDate'}`, { date })}</Text>
        {date ? <OwnContractNotice /> : null}
        <HeadingNext level="h2" size="sm">
          {t(`${TEXTS}.body.header`)}
        </HeadingNext>
        <ListNext>
          <ListNext.Item>{t(`${TEXTS}.body.list.first`)}</ListNext.Item>
          <ListNext.Item>{t(`${TEXTS}.body.list.second`, { context: gender })}</ListNext.Item>
          <ListNext.Item>{t(`${TEXTS}.body.list.third`)}</ListNext.Item>
        </ListNext>
        <Text size="size14" color="grey700">
          {t.rich(`${TEXTS}.body.paragraph.second`, { contactLink })}
        </Text>
      </VStack>
    </ScreenContainer>
  )
}
