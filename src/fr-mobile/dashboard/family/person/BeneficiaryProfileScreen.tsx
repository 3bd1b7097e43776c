import { useEffect, useEffectEvent } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { Button, getPlimsyForUser, HeadingNext, Plimsy, Text, VStack } from '@/design-system'
import { fullNameOf } from '@/foundation/strings'
import { useToday } from '@/foundation/today'
import { MistakeLink } from '@/shared/common-mobile/screens/MistakeLink'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { isEligibleToBeneficiaryAccount } from '../../../identity/family'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { holderOf } from '../../../policy/enrollment'
import { isMember } from '../../../policy/isMember'
import { mayEdit } from '../../../policy/mayEdit'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { Removal } from '../removal/Removal'
import { WithPerson, type PersonProps } from '../WithPerson'
import { IndividualHealthInsurance } from './IndividualHealthInsurance'
import { PersonAlerts } from './PersonAlerts'
import { PersonFacts } from './PersonFacts'

const EDIT_ROUTES = ['UpdateBeneficiaryProfile', 'UpdateBirthDate', 'UpdateChildIban', 'UpdateSsn'] as const

type Props = FrScreen<'BeneficiaryProfile'>

export default function BeneficiaryProfileScreen(screen: Props) {
  return (
    <WithPerson insuranceProfileId={screen.route.params.insuranceProfileId}>
      {(known) => <Profile {...screen} {...known} />}
    </WithPerson>
  )
}

function Profile({ navigation, route, person, family }: Props & PersonProps) {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUserId()
  const today = useToday()
  const { insuranceProfileId, firstName, startDate } = person
  const isMe = isMember(person, userId)
  const isHolder = isMember(holderOf(family), userId)
  const mayBeInvited = isHolder && !person.hasAccount && isEligibleToBeneficiaryAccount(person)
  const invite = mayBeInvited && open('InviteBeneficiaryFromProfile', { insuranceProfileId })

  const contactUs = useContactUs()
  const correctStart = () =>
    contactUs({
      page: 'beneficiary_start_date',
      initialMessage: t('app:beneficiaryProfileScreen.body.wrongStart', { firstName, startDate }),
    })

  const { navigateTo } = route.params
  const goOn = useEffectEvent((names: string[]) => {
    // Once only, or coming back would open them again.
    navigation.setParams({ navigateTo: undefined })
    for (const name of names) {
      const editRoute = EDIT_ROUTES.find((one) => one === name)
      if (editRoute) navigation.navigate(editRoute, { insuranceProfileId })
    }
  })
  useEffect(() => {
    if (navigateTo) goOn(navigateTo)
  }, [navigateTo])

  return (
    <ScreenContainer>
      <VStack gap="$px16">
        <VStack gap="$px4" sx={{ alignItems: 'center' }}>
          <Plimsy {...getPlimsyForUser(person)} size={88} />
          <HeadingNext level="h1" size="md">
            {fullNameOf(person)}
          </HeadingNext>
          <Text color="grey700">
            {t(`app:beneficiaryProfileScreen.body.role.${person.type}`, { context: person.guessGender })}
          </Text>
          {getCoverPeriod(person, undefined, today).state === 'toCome' && (
            <>
              <Text color="grey700">
                {t('app:userProfileTabScreen.body.listItem.beneficiary.start', { startDate })}
              </Text>
              {isHolder && !isMe && <MistakeLink onWrite={correctStart} />}
            </>
          )}
        </VStack>
        <PersonAlerts person={person} family={family} />
        <PersonFacts person={person} family={family} />
        {mayEdit(person, family, userId) && (
          <Button variant="secondary" onPress={open('UpdateBeneficiaryProfile', { insuranceProfileId })}>
            {t('app:cta.update')}
          </Button>
        )}
        {invite ? (
          <Button variant="secondary" onPress={invite}>
            {t('app:beneficiaryProfileScreen.body.invite', { firstName })}
          </Button>
        ) : null}
        {isHolder && isMe && <IndividualHealthInsurance />}
        {isHolder && !isMe && !person.isEnded && <Removal beneficiary={person} />}
      </VStack>
    </ScreenContainer>
  )
}
