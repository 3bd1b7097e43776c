import { useState } from 'react'
import { useContractInfoQuery } from '@/api-sdk/be/cover'
import { useDependentsQuery, useRemoveDependentMutation } from '@/api-sdk/be/family'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { Box, Button, Heading, Paragraph, Plimsy, showToast } from '@/design-system'
import { RoundedView } from '@/shared/common-mobile/screens/RoundedView'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT, type BeScreen } from '../../../typed'
import { entryOf } from '../people'
import { setUserHasSeenPremiumIncreaseNotice } from './premiumIncrease'

const TEXTS = 'app:confirmDependentRemoval'

export default function ConfirmDependentRemovalScreen({
  navigation,
  route,
}: BeScreen<'ConfirmDependentRemoval'>) {
  const t = useT()
  const { dependentUserId } = route.params
  const userId = useCurrentUserQuery().data?.id
  const dependents = useDependentsQuery({})
  const mayWaitAnew = Boolean(useContractInfoQuery({}).data?.affiliationDelay)
  const { displayIntercomComposer } = useDisplayIntercom()
  const removal = useRemoveDependentMutation()
  const { guard, isSending, isDone } = useSendGuard()
  // The child leaves the list before this screen has closed.
  const [dependentName, setDependentName] = useState<string>()
  const listed = entryOf(dependents.data, dependentUserId)?.user.firstName
  if (listed && !dependentName) setDependentName(listed)

  async function remove() {
    try {
      await removal.mutateAsync({ dependentUserId })
      setUserHasSeenPremiumIncreaseNotice(dependentUserId)
      showToast({
        message: t(`${TEXTS}.done`, { dependentName }),
        action: {
          label: t('app:contactUs.cta'),
          onPress: () => displayIntercomComposer(t(`${TEXTS}.mistake`, { dependentName })),
        },
      })
    } catch (error) {
      Logger.error(
        `Error while calling removeDependent endpoint for user ${userId} and dependent ${dependentUserId}`,
        { error },
      )
      tellFailure(error, t('app:errorGeneric'))
    }
    navigation.navigate('Home')
    return DONE
  }

  if (!dependents.data) return <PendingPage queries={[dependents]} />
  if (!dependentName) return <BeErrorScreen showLogoutButton={false} onPress={dependents.refetch} />
  return (
    <ScreenContainer
      topElement={
        <RoundedView>
          <Box sx={{ backgroundColor: 'action', alignItems: 'center', paddingVertical: '$px48' }}>
            <Plimsy color="white" expression="sad" size={120} />
          </Box>
        </RoundedView>
      }
      footerElement={
        <Button variant="danger" progress={isSending || isDone} onPress={() => guard(remove)}>
          {t(`${TEXTS}.button`)}
        </Button>
      }
    >
      <Box sx={{ paddingTop: '$px24' }}>
        <Heading variant="md" aria-level={1} color="grey800">
          {t(`${TEXTS}.heading`, { dependentName })}
        </Heading>
        <Paragraph size="size16">{t(`${TEXTS}.firstParagraph`, { dependentName })}</Paragraph>
        <Paragraph size="size16">{t(`${TEXTS}.secondParagraph`, { dependentName })}</Paragraph>
        {mayWaitAnew && <Paragraph size="size16">{t(`${TEXTS}.waitsAnew`, { dependentName })}</Paragraph>}
      </Box>
    </ScreenContainer>
  )
}
