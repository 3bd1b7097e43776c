import { listedSoFar } from '@/api-sdk/core'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Alert, Button, ListItem, Text } from '@/design-system'
import { formatStringList } from '@/foundation/strings'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { findLaterCover } from '../../../policy/jobToCome'
import { useTmpBeneficiaryClear, useTmpBeneficiaryUpdate } from '../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../typed'
import { useAddBeneficiaryContext } from './context'
import { LaterCoverNotice } from './LaterCoverNotice'
import { useCoveredFamily } from './useFamily'

const TEXTS = 'onboarding:addBeneficiaryHomeScreen'

export default function HomeScreen({ navigation, route }: FrScreen<'AddBeneficiaryHome'>) {
  const t = useT()
  const user = useCurrentUser()
  const { isOnboarding } = useAddBeneficiaryContext()
  const firstName = route.params?.createdBeneficiaryFirstName
  const family = useCoveredFamily()
  const laterCover = findLaterCover(listedSoFar(useUserStatesQuery(user.id).data))
  const clear = useTmpBeneficiaryClear()
  const update = useTmpBeneficiaryUpdate()
  const names = family.flatMap(({ firstName }) => firstName ?? [])

  function choice(type: 'partner' | 'child', emoji: string) {
    function choose() {
      // Nothing of the previous person may stay.
      clear()
      update({ type, startDate: undefined, lang: user.lang })
      navigation.navigate('AddBeneficiaryIdentity')
    }
    return (
      <ListItem
        decorProps={{ type: 'emojicon', visual: emoji }}
        title={t(`${TEXTS}.${type}`)}
        onPress={choose}
      />
    )
  }

  const footer = isOnboarding && (
    <Button size="lg" onPress={() => navigation.navigate('EmployeeOnboardingFinished')}>
      {t('onboarding:addBeneficiary.continue')}
    </Button>
  )
  return (
    <StepPage emoji="🏡" title={t(`${TEXTS}.title`)} footer={footer}>
      {firstName ? (
        <Alert isAnswer variant="positive" description={t(`${TEXTS}.added`, { firstName })} />
      ) : null}
      <Text color="grey800">
        {isOnboarding && names.length < 2
          ? t(`${TEXTS}.optional`)
          : t(`${TEXTS}.covered`, { names: formatStringList(names) })}
      </Text>
      {!family.some(({ type }) => type === 'partner') && choice('partner', '💞')}
      {choice('child', '🧸')}
      {laterCover && <LaterCoverNotice cover={laterCover} />}
    </StepPage>
  )
}
