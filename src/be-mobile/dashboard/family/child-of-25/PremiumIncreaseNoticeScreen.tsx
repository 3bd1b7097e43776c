import { useState } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { Button, Paragraph, Screen, VStack } from '@/design-system'
import { CHILD_AGE_LIMIT_YEARS } from '@/shared/common-mobile/family/ages'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type BeScreen } from '../../../typed'
import { entryOf } from '../people'
import { ageLimitDay, setUserHasSeenPremiumIncreaseNotice } from './premiumIncrease'

const TEXTS = 'app:premiumIncreaseNotice'

export default function PremiumIncreaseNoticeScreen({
  navigation,
  route,
}: BeScreen<'PremiumIncreaseNotice'>) {
  const t = useT()
  const close = useCloseScreen()
  const dependents = useDependentsQuery({})
  const mayRemove = entryOf(dependents.data, useCurrentUserQuery().data?.id)?.type === 'primary'
  const [kept, setKept] = useState<number[]>([])
  const children = route.params.dependentUserIds
    .flatMap((id) => entryOf(dependents.data, id)?.user ?? [])
    .filter(({ id, birthDate }) => birthDate && !kept.includes(id))

  function keep(id: number) {
    setUserHasSeenPremiumIncreaseNotice(id)
    if (children.length > 1) setKept([...kept, id])
    else close()
  }

  function leave() {
    for (const { id } of children) setUserHasSeenPremiumIncreaseNotice(id)
    close()
  }
  usePreventNavigatingBack({ customAndroidHandler: leave })

  if (!dependents.data) return <PendingPage queries={[dependents]} />
  return (
    <StepPage
      emoji="🎈"
      title={t(`${TEXTS}.title`, { years: CHILD_AGE_LIMIT_YEARS })}
      leftItem={<Screen.BackButton visual="Close" onPress={leave} />}
    >
      {children.map(({ id, firstName: dependentName, birthDate }) => (
        <VStack key={id} gap="$px12" sx={{ paddingBottom: '$px24' }}>
          <Paragraph size="size16">
            {t(`${TEXTS}.paragraph`, {
              dependentName,
              years: CHILD_AGE_LIMIT_YEARS,
              date: birthDate && ageLimitDay(birthDate),
            })}
          </Paragraph>
          <Button onPress={() => keep(id)}>{t(`${TEXTS}.keep`, { dependentName })}</Button>
          {mayRemove && (
            <Button
              variant="danger-secondary"
              onPress={() => navigation.navigate('ConfirmDependentRemoval', { dependentUserId: id })}
            >
              {t(`${TEXTS}.remove`, { dependentName })}
            </Button>
          )}
        </VStack>
      ))}
    </StepPage>
  )
}
