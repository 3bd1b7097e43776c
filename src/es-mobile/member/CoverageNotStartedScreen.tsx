import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { Text, VStack } from '@/design-system'
import { useCloseOnDay } from '@/shared/common-mobile/navigation/useCloseOnDay'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useDisplayIntercom } from '../support/useDisplayIntercom'
import { useOpen, useT, type EsScreen } from '../typed'

export default function CoverageNotStartedScreen({ route }: EsScreen<'CoverageNotStarted'>) {
  useCloseOnDay(route.params.coverageStartDate)
  const t = useT()
  const open = useOpen()
  const { displayIntercomHome } = useDisplayIntercom()
  const userId = useCurrentUserId()
  const { data: family } = useUserDependentsQuery()
  // Only the holder of the policy can add somebody.
  const isRelative = family?.some(({ type, user }) => type !== 'primary' && isSameId(user.id, userId))
  return (
    <ScreenContainer title={t('app:coverage.notStarted.title')} titleEmoji="📅">
      <VStack gap="$px16">
        <Text weight="medium">
          {t('app:coverage.notStarted.start', { date: route.params.coverageStartDate })}
        </Text>
        <Text>{t('app:coverage.notStarted.bookings')}</Text>
        <Text>
          {t('app:coverage.notStarted.meantimeIntro')}{' '}
          <InlineLink onPress={displayIntercomHome}>{t('app:coverage.notStarted.askQuestions')}</InlineLink>{' '}
          {isRelative ? (
            t('app:coverage.notStarted.meantimeOnlyChat')
          ) : (
            <>
              {t('app:coverage.notStarted.meantimeChat')}{' '}
              <InlineLink onPress={open('AddDependentHome')}>
                {t('app:coverage.notStarted.familySignUp')}
              </InlineLink>{' '}
              {t('app:coverage.notStarted.meantimeBigDay')}
            </>
          )}
        </Text>
      </VStack>
    </ScreenContainer>
  )
}
