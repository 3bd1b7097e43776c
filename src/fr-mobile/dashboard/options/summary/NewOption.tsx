import { useUpgradePolicyOptionLevelMutation } from '@/api-sdk/fr/individual/optionContracts'
import { Alert, Button, Text } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { getErrorMessage } from '../../../identity/apiErrors'
import { getHeldOption, getOptionStart } from '../../../policy/policyOptions'
import { useFrNavigation, useT } from '../../../typed'
import { IbanAction } from '../steps'
import { OptionPage, type SummaryProps } from './OptionPage'

interface Props extends SummaryProps {
  /** The member's own option is replaced, and stays on its mandate. */
  isUpgrade: boolean
}

export function NewOption({ isUpgrade, ...summary }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const { guard, isSending, failure } = useSendGuard()
  const upgrade = useUpgradePolicyOptionLevelMutation()
  const { offer, optionNumber } = summary
  const startDate = getOptionStart(offer.policy, offer.settings)
  const { endDate } = offer.policy

  const goOn = () =>
    navigation.navigate('SubscribeOptionIban', {
      selectedOptionNumber: optionNumber,
      action: IbanAction.Add,
      startDate,
    })
  // Once the server has it, the summary is that of an option which the member holds.
  const replaceOption = () =>
    guard(async () => {
      const held = getHeldOption(offer.settings)
      const change = { policyId: offer.policy.id, transferDate: startDate, optionNumber }
      if (held) await upgrade.mutateAsync({ id: held.id, ...change })
      return DONE
    })

  return (
    <OptionPage
      {...summary}
      title={t('app:subscribeOptionSummary.title', { optionNumber })}
      startDate={startDate}
      footer={
        isUpgrade ? (
          <Button size="lg" progress={isSending} onPress={replaceOption}>
            {t('app:subscribeOptionSummary.upgrade', { optionNumber })}
          </Button>
        ) : (
          <Button size="lg" onPress={goOn}>
            {t('app:subscribeOptionSummary.continue')}
          </Button>
        )
      }
    >
      {endDate && (
        <Alert
          variant="informative"
          description={t('app:heldOption.endsWithCover', { optionNumber, on: endDate })}
        />
      )}
      <Text>{t('app:subscribeOptionSummary.careFrom', { startDate })}</Text>
      <Text color="grey800">
        {t(`app:subscribeOptionSummary.${isUpgrade ? 'sameAccount' : 'nextSteps'}`)}
      </Text>
      <SendFailure failure={failure}>{getErrorMessage(failure, t)}</SendFailure>
    </OptionPage>
  )
}
