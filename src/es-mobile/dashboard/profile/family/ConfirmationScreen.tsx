import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useAddDependentMutation } from '@/api-sdk/es/family'
import { Alert, Button } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { computeDependentContribution } from '../../../member/contribution'
import { DetailsItem } from '../../../screens/DetailsItem'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useT, type EsScreen } from '../../../typed'
import { useFamily } from '../useFamily'
import { civilStatusKey } from './civilStatus'
import { useAnswers } from './context'
import { afterAdding, isInFamily, toNewDependent } from './steps'

const TEXTS = 'app:profile.addDependent.confirm'

export default function ConfirmationScreen({ navigation }: EsScreen<'AddDependentConfirmation'>) {
  const t = useT()
  const [answers] = useAnswers()
  const { query: family, dependents } = useFamily()
  const contract = useContractInfoQuery()
  const addition = useAddDependentMutation()
  const { guard, isSending, isDone, failure } = useSendGuard()
  const person = toNewDependent(answers)

  if (!person)
    return <EsErrorScreen showLogoutButton={false} onPress={() => navigation.navigate('AddDependentHome')} />
  if (!contract.data || !family.data) return <PendingPage queries={[contract, family]} />

  const { type, sex, firstName, lastName, birthDate, nif, civilStatusWithPrimary } = person
  const cents = computeDependentContribution(type, contract.data)
  const news = {
    [`${type}JustAdded`]: { firstName, sex, enrollmentStartDate: contract.data.coverageStartDate },
  }
  const isBusy = isSending || isDone
  // Also after an answer that was lost on its way: the reloaded list tells that the request went through.
  const isInsured = !isBusy && isInFamily(person, dependents)

  const add = async () => {
    // The next screen takes the flow's place, so that no way leads back to its steps.
    navigation.popTo(afterAdding(await addition.mutateAsync(person)), news)
    return DONE
  }

  const footer = isInsured ? (
    <>
      <Alert isAnswer variant="informative" description={t(`${TEXTS}.alreadyInsured`, { firstName })} />
      <Button onPress={() => navigation.popTo('Profile')}>{t(`${TEXTS}.toProfile`)}</Button>
    </>
  ) : (
    <>
      <SendFailure failure={failure}>{t('app:errorGeneric')}</SendFailure>
      <Button progress={isBusy} onPress={() => guard(add)}>
        {t(`${TEXTS}.submit`)}
      </Button>
    </>
  )
  return (
    <StepPage title={t(`${TEXTS}.title`, { firstName })} footer={footer}>
      <DetailsItem
        visual="Profile"
        title={t('userProfile:profile.personalInfo.view.fullname')}
        value={`${firstName} ${lastName}`}
      />
      <DetailsItem
        visual="Calendar"
        title={t('userProfile:profile.personalInfo.view.birthdate')}
        value={formatDay(birthDate, 'date')}
      />
      {nif ? (
        <DetailsItem visual="TpCard" title={t('app:profile.addDependent.nif.label')} value={nif} />
      ) : null}
      {/* One press has answered it, and the member's taxes depend on it. */}
      {civilStatusWithPrimary && (
        <DetailsItem
          visual="Heart"
          title={t('app:civilStatus.civilStatusWithPartner', { partnerFirstName: firstName })}
          value={t(civilStatusKey(civilStatusWithPrimary))}
        />
      )}
      <DetailsItem
        visual="Bills"
        title={t(`${TEXTS}.contributionLabel`)}
        value={
          cents === undefined
            ? t(`${TEXTS}.contributionUnknown`)
            : t(`${TEXTS}.contribution`, { amount: formatCentsAmountWithCurrency(cents) })
        }
      />
      {/* The server doesn't tell, and a visit before that day would be theirs to pay. */}
      <ChatWithUs variant="list" text={t(`${TEXTS}.firstDay`)} />
    </StepPage>
  )
}
