import { useCurrentUserId } from '@/api-sdk/core'
import { useHealthContractQuery } from '@/api-sdk/fr/individual/healthContract'
import { useUserQuery } from '@/api-sdk/fr/profile/user'
import { Box, Emoji, HeadingNext, ListNext, Text, VStack } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { hasOldIndividualCancellationException } from '../../../policy/contractRules'
import { useT, type FrScreen } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

const TEXTS = 'app:individualTerminationNotAllowedScreen.body'

export default function IndividualTerminationNotAllowedScreen({
  route,
}: FrScreen<'IndividualTerminationNotAllowed'>) {
  const t = useT()
  const contactUs = useContactUs()
  const userId = useCurrentUserId()
  const user = useUserQuery(userId)
  const contract = useHealthContractQuery(userId)
  if (!user.data || contract.data === undefined) return <PendingPage queries={[user, contract]} />

  const askForEnding = () => contactUs({ initialMessage: t(`${TEXTS}.footer.careMessage`) })
  return (
    <ScreenContainer title={t(`${TEXTS}.header.first`)}>
      <VStack gap="$px16">
        <Text>{t(`${TEXTS}.termination.paragraph`)}</Text>
        <Box sx={{ marginTop: '$px8' }}>
          <Emoji visual="💡" size="size32" />
          <HeadingNext level="h2" size="sm">
            {t(`${TEXTS}.header.second`)}
          </HeadingNext>
        </Box>
        {hasOldIndividualCancellationException(contract.data?.currentBundleVersion) ? (
          <VStack gap="$px8">
            <Text>{t(`${TEXTS}.hasCancellationException.paragraph`)}</Text>
            <ListNext>
              <ListNext.Item>{t(`${TEXTS}.hasCancellationException.listItem.first`)}</ListNext.Item>
              <ListNext.Item>
                {t(`${TEXTS}.hasCancellationException.listItem.second`, { context: user.data.guessGender })}
              </ListNext.Item>
              <ListNext.Item>{t(`${TEXTS}.hasCancellationException.listItem.third`)}</ListNext.Item>
            </ListNext>
          </VStack>
        ) : (
          <Text>{t.rich(`${TEXTS}.noException.paragraph`)}</Text>
        )}
        <Text>{t(`${TEXTS}.footer.paragraph.first`)}</Text>
        {route.params?.showResiliationAction && (
          <Text>
            <InlineLink onPress={askForEnding}>{t(`${TEXTS}.footer.paragraph.second`)}</InlineLink>
          </Text>
        )}
      </VStack>
    </ScreenContainer>
  )
}
