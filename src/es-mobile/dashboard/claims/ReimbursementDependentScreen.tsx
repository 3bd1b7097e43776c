import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { Action, VStack } from '@/design-system'
import { getDependentEmoji } from '@/shared/common-mobile/family/dependentEmoji'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { CoverageBanner } from '../../member/CoverageBanner'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { IntercomHelpIcon } from '../../support/IntercomHelpIcon'
import { useT, type EsScreen } from '../../typed'

export default function ReimbursementDependentScreen({
  navigation,
  route,
}: EsScreen<'ReimbursementDependent'>) {
  const { specialty } = route.params
  const t = useT()
  return (
    <WhenLoaded query={useUserDependentsQuery()}>
      {(family) => (
        <ScreenContainer
          title={t('app:postCare.reimbursementDependent.title')}
          navProps={{
            title: t(`app:postCare.reimbursementSpecialty.specialties.${specialty.key}`),
            alwaysShowTitle: true,
            rightItem: <IntercomHelpIcon />,
            banner: <CoverageBanner />,
          }}
        >
          <VStack gap="$px8">
            {family.map((dependent) => (
              <Action
                key={dependent.id}
                title={[dependent.user.firstName, dependent.user.lastName].join(' ')}
                decorProps={{ type: 'emoji', visual: getDependentEmoji(dependent) }}
                onPress={() =>
                  navigation.navigate('GetReimbursed', { specialty, dependentId: dependent.user.id })
                }
              />
            ))}
          </VStack>
        </ScreenContainer>
      )}
    </WhenLoaded>
  )
}
