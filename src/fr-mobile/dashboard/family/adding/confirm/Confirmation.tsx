import type { ReactNode } from 'react'
import { isApiError, isLost, useCurrentUserId } from '@/api-sdk/core'
import { Button, Checkbox, HStack, RadioInput, Text, VStack } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { compactIban } from '@/foundation/iban'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { getErrorMessage } from '../../../../identity/apiErrors'
import { formatObfuscatedIban } from '../../../../identity/masks'
import { validateIban } from '../../../../identity/personValidators'
import { getCoverPeriod } from '../../../../policy/coverPeriod'
import { isMember } from '../../../../policy/isMember'
import { AmountSource } from '../../../../pricing/Cost'
import { formatCost, formatCostParticipation } from '../../../../pricing/formatCost'
import {
  useTmpBeneficiary,
  useTmpBeneficiaryUpdate,
  type TmpBeneficiary,
} from '../../../../store/tmpBeneficiary'
import { useFrNavigation, useOpen, useT } from '../../../../typed'
import { IbanTextInput } from '../../../billing/bank/IbanTextInput'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { useAfterAdding } from '../useAfterAdding'
import { useCoveredFamily, useFirstPremium, useNewcomer } from '../useFamily'
import type { Offer } from '../offer'

const TEXTS = 'onboarding:addBeneficiaryConfirmationScreen'
const CARD_TEXTS = 'onboarding:addBeneficiaryConfirmationScreenPayByCard'

interface Props {
  offer: Offer
  /** How the price is paid, when the flow has just arranged it. */
  way?: 'card' | 'debit'
  isBusy?: boolean
  /** Runs once for a person. What it throws leads to the error screen. */
  onConfirm(person: TmpBeneficiary): Promise<void>
  /** Draws the foot of the page around its button. */
  footer?(button: ReactNode): ReactNode
}

/** The last look at the person and the price, the account for their reimbursements, and the member's consent. */
export function Confirmation(props: Props) {
  const { offer, way, isBusy = false, onConfirm, footer = (button) => button } = props
  const t = useT()
  const navigation = useFrNavigation()
  const person = useTmpBeneficiary()
  const update = useTmpBeneficiaryUpdate()
  const newcomer = useNewcomer()
  const userId = useCurrentUserId()
  const myAccount = useCoveredFamily().find((one) => isMember(one, userId))?.currentSettlementIban
  const otherAccount =
    person.currentSettlementIban?.iban === myAccount?.iban ? undefined : person.currentSettlementIban
  // Once the first premium is paid, the server enrols the person by itself.
  const { isPaid } = useFirstPremium()
  const open = useOpen()
  const isAdded = isPaid || newcomer !== undefined
  const showNext = useAfterAdding()
  const values = { firstName: person.firstName ?? '', price: formatCost(offer.cost) ?? '' }
  const isByCard = way === 'card'
  const action = t(isByCard ? `${CARD_TEXTS}.cta` : `${TEXTS}.cta`, values)

  const form = useForm({
    onlyHere: true,
    initialValues: {
      hasOwnAccount: Boolean(otherAccount),
      iban: otherAccount?.iban ?? '',
      consent: false,
    },
    rules: {
      iban: (iban, { hasOwnAccount }) => hasOwnAccount && validateIban(iban, [], t).iban,
      consent: (consent) =>
        !isAdded && !consent && t(isByCard ? `${CARD_TEXTS}.body.error` : `${TEXTS}.body.error`),
    },
    async onSubmit({ hasOwnAccount, iban }) {
      // The success screen speaks of the member's own payment, so it is only for a way that the flow has arranged.
      if (newcomer && !way) return showNext(newcomer)
      if (isAdded) return navigation.navigate('AddBeneficiarySuccessful')
      // A child without an account is paid on the holder's. A partner is paid only on one of their own record.
      const shared = person.type === 'partner' && myAccount ? { iban: myAccount.iban } : undefined
      const currentSettlementIban = hasOwnAccount ? { iban: compactIban(iban) } : shared
      update({ currentSettlementIban })
      try {
        await onConfirm({ ...person, currentSettlementIban })
      } catch (error) {
        // Without an answer, nobody can say that the person wasn't added.
        if (isLost(error)) throw error
        const apiError = isApiError(error) ? { kivocode: error.kivocode, type: error.type } : undefined
        navigation.navigate('AddBeneficiaryError', { apiError })
      }
    },
  })
  const { hasOwnAccount } = form.values
  const consentError = form.errorOf('consent')

  const button = (
    <Button progress={form.isSending || isBusy} onPress={form.submit}>
      {isAdded ? t('onboarding:addBeneficiary.continue') : action}
    </Button>
  )
  return (
    <AddBeneficiaryWrapper title={t(`${TEXTS}.title`)} footer={footer(button)}>
      <Recap offer={offer} debitedIban={way === 'debit' ? offer.account?.iban : undefined} />
      <VStack role="radiogroup" aria-label={t(`${TEXTS}.account.title`, values)} gap="$px12">
        <Text weight="medium">{t(`${TEXTS}.account.title`, values)}</Text>
        {[false, true].map((isOwn) => (
          <RadioInput
            key={String(isOwn)}
            label={t(`${TEXTS}.account.${isOwn ? 'other' : 'mine'}`)}
            checked={hasOwnAccount === isOwn}
            disabled={isAdded}
            onPress={() => {
              form.set({ hasOwnAccount: isOwn })
              // One that was sent in vain would be chosen again after a step back.
              if (!isOwn) update({ currentSettlementIban: undefined })
            }}
          />
        ))}
      </VStack>
      {hasOwnAccount && <IbanTextInput {...form.text('iban')} label={t('app:paymentForm.label')} />}
      {/* Told now, not when the member wants to end it. It holds until the policy's own end, where that is known. */}
      {offer.policy.contractType !== 'individual' && (
        <Text color="grey800">
          {t.rich(
            `${TEXTS}.${getCoverPeriod(offer.policy).lastDay ? 'commitmentToEnd' : 'commitment'}`,
            { commitmentLink: <InlineLink onPress={open('TwelveMonthCommitmentInfoModal')} /> },
            values,
          )}
        </Text>
      )}
      <Checkbox
        {...form.checkbox('consent')}
        label={[
          t(`${TEXTS}.consent.${way ?? 'default'}`, values),
          ...(offer.later ?? []).map((change) => t(`${TEXTS}.consent.later`, change)),
        ]
          .filter(Boolean)
          .join(' ')}
      />
      {consentError ? (
        <Text role="alert" size="size14" color="negative">
          {consentError}
        </Text>
      ) : null}
      {/* A payment tells of its own failure. */}
      {!isByCard && <SendFailure failure={form.failure}>{getErrorMessage(form.failure, t)}</SendFailure>}
    </AddBeneficiaryWrapper>
  )
}

interface RecapProps {
  offer: Offer
  debitedIban?: string
}

type RowName =
  'name' | 'birthDate' | 'startDate' | 'participation' | 'price' | 'option' | 'laterPrice' | 'debited'
type Row = [name: RowName, value: ReactNode, lastDay?: string]

function Recap({ offer: { cost, optionCost, later = [] }, debitedIban }: RecapProps) {
  const t = useT()
  const { firstName, lastName, birthDate, startDate } = useTmpBeneficiary()
  const employerPays = cost.hasParticipation() && cost.fixedAmount(AmountSource.Participation, true) > 0
  const monthly = (price = '') => t(`${TEXTS}.recap.monthly`, { price })
  const rows: Row[] = [
    ['name', `${firstName} ${lastName}`],
    ['birthDate', formatDay(birthDate, 'date')],
    ['startDate', formatDay(startDate, 'date')],
    ['participation', employerPays && monthly(formatCostParticipation(cost))],
    ['price', monthly(formatCost(cost))],
    ['option', optionCost && !optionCost.isFreeAfterDiscount() && monthly(formatCost(optionCost))],
    ...later.map(({ lastDay, price }): Row => ['laterPrice', monthly(price), lastDay]),
    ['debited', debitedIban && formatObfuscatedIban(debitedIban)],
  ]

  return (
    <VStack gap="$px12" sx={{ padding: '$px16', borderRadius: 16, backgroundColor: 'grey100' }}>
      {rows
        .filter(([, value]) => value)
        .map(([name, value, lastDay = '']) => (
          <HStack key={name + lastDay} gap="$px8" sx={{ justifyContent: 'space-between', flexWrap: 'wrap' }}>
            <Text color="grey800">{t(`${TEXTS}.recap.${name}`, { lastDay })}</Text>
            <Text weight="medium">{value}</Text>
          </HStack>
        ))}
    </VStack>
  )
}
