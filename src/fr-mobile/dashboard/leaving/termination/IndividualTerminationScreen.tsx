import { useCurrentUserId } from '@/api-sdk/core'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import {
  useHealthContractQuery,
  useUpdateHealthContractWithTerminationMutation,
} from '@/api-sdk/fr/individual/healthContract'
import { useIndexedUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Alert, Button, HeadingNext, ListNext, RadioInput, TextArea, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { DONE } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { getErrorMessage } from '../../../identity/apiErrors'
import { useT, type FrScreen } from '../../../typed'
import { UnpaidNotice } from '../../billing/payments/UnpaidNotice'
import { useOverdue } from '../../billing/payments/useDebtPayment'
import { ErrorScreen } from '../../claims/error-screen/ErrorScreen'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { OwnContractNotice, useCoversRelatives } from './OwnContractNotice'
import { terminationTypeFormOptions, type OfferedReason } from './terminationRules'
import { useConfirmEnding } from './useConfirmEnding'

const TEXTS = 'app:individualTerminationScreen'

export default function IndividualTerminationScreen({ navigation }: FrScreen<'IndividualTermination'>) {
  const t = useT()
  const { guessGender } = useCurrentUser()
  const contactUs = useContactUs()
  const userId = useCurrentUserId()
  const contract = useHealthContractQuery(userId)
  const [ownState] = useIndexedUserStatesQuery(userId).data.byStatusAndType.active.individual
  const after = useCoversRelatives(ownState?.policyId) === false ? 'after' : 'afterForAll'
  const { mutateAsync: endContract } = useUpdateHealthContractWithTerminationMutation()
  const confirm = useConfirmEnding()
  const overdue = useOverdue(contract.data?.id, ContractType.Health)

  const form = useForm<{ reason?: OfferedReason; details: string }>({
    initialValues: { reason: undefined, details: '' },
    rules: { reason: (reason) => !reason },
    onSubmit: async ({ reason, details }) => {
      if (!reason || !contract.data || !(await confirm())) return undefined
      await endContract({
        id: contract.data.id,
        contractTerminationType: reason,
        contractTerminationDetails: details.trim() || null,
      })
      navigation.replace('IndividualTerminationSuccess')
      return DONE
    },
  })

  if (contract.data === null) return <ErrorScreen isGone />
  if (!contract.data) return <PendingPage queries={[contract]} />
  if (overdue.isLoading) return <LoadingScreenContainer />
  const question = t(`${TEXTS}.question`)
  return (
    <ScreenContainer
      title={t(`${TEXTS}.title`)}
      footerElement={
        <VStack gap="$px12">
          <SendFailure failure={form.failure}>{getErrorMessage(form.failure, t)}</SendFailure>
          <Button
            size="lg"
            variant="danger"
            disabled={!form.isValid}
            progress={form.isSending || form.isDone}
            onPress={form.submit}
          >
            {t(`${TEXTS}.cta`)}
          </Button>
        </VStack>
      }
    >
      <VStack gap="$px24">
        <OwnContractNotice />
        {/* Whoever leaves because they can't pay would take the debt for gone, too. */}
        {overdue.amount ? (
          <UnpaidNotice
            contract={{ contractId: contract.data.id, contractType: ContractType.Health }}
            text={t(`${TEXTS}.unpaid`, { amount: formatCentsAmountWithCurrency(overdue.amount) })}
          />
        ) : null}
        <ListNext>
          <ListNext.Item>{t(`${TEXTS}.consequences.until`)}</ListNext.Item>
          <ListNext.Item>{t(`${TEXTS}.consequences.before`)}</ListNext.Item>
          <ListNext.Item>{t(`${TEXTS}.consequences.${after}`)}</ListNext.Item>
        </ListNext>
        <VStack gap="$px16" role="radiogroup" aria-label={question}>
          <HeadingNext level="h2" size="sm">
            {question}
          </HeadingNext>
          {terminationTypeFormOptions(guessGender, t).map(({ type, label }) => (
            <RadioInput
              key={type}
              label={label}
              checked={type === form.values.reason}
              onPress={() => form.set({ reason: type })}
            />
          ))}
        </VStack>
        {form.values.reason === 'unable_to_pay_anymore' && (
          <Alert isAnswer variant="informative" description={t(`${TEXTS}.publicCover`)} />
        )}
        {(form.values.reason === 'individual_covered_by_company' ||
          form.values.reason === 'individual_covered_by_partner') && (
          <Alert isAnswer variant="warning" description={t(`${TEXTS}.nextCover`)}>
            <Button
              size="sm"
              variant="secondary"
              onPress={() =>
                contactUs({
                  initialMessage: t('app:individualTerminationNotAllowedScreen.body.footer.careMessage'),
                  page: 'individual_health_insurance',
                })
              }
            >
              {t('app:cta.contactUs')}
            </Button>
          </Alert>
        )}
        <TextArea {...form.field('details')} label={t(`${TEXTS}.details`)} maxLength={2000} />
      </VStack>
    </ScreenContainer>
  )
}
