import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { Alert, Button, Text } from '@/design-system'
import { formatObfuscatedIban } from '../../../identity/masks'
import { getHeldOption } from '../../../policy/policyOptions'
import { useUnsignedAccount } from '../../../signing/signed'
import { useFrNavigation, useT } from '../../../typed'
import { OptionNews } from '../OptionNews'
import { IbanAction } from '../steps'
import { OptionPage, type SummaryProps } from './OptionPage'

/** The option that the member has signed for. */
export function HeldOption(summary: SummaryProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const account = useCurrentBillingIbanQuery(useCurrentUserId()).data
  const isUnsigned = Boolean(useUnsignedAccount(account))
  const { offer, optionNumber } = summary
  const held = getHeldOption(offer.settings)
  if (!held) return null
  const isDebited = offer.payers.option === 'account'

  const { startDate } = held.upgrade?.optionNumber === optionNumber ? held.upgrade : held
  const changeAccount = () =>
    navigation.navigate('SubscribeOptionIban', {
      selectedOptionNumber: optionNumber,
      action: IbanAction.Modify,
      startDate,
    })
  return (
    <OptionPage
      {...summary}
      title={t('app:heldOption.title', { optionNumber })}
      startDate={startDate}
      footer={
        isDebited && (
          <Button variant="secondary" onPress={changeAccount}>
            {t('app:heldOption.changeAccount')}
          </Button>
        )
      }
    >
      <OptionNews offer={offer} />
      {isDebited && account && (
        <Text color="grey800">
          {t('app:heldOption.account', { iban: formatObfuscatedIban(account.iban) })}
        </Text>
      )}
      {isDebited && isUnsigned && (
        <Alert variant="warning" highContrast description={t('app:updateBankingInfoScreen.unsigned')} />
      )}
    </OptionPage>
  )
}
