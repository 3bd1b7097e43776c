import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentSettlementIbanQuery } from '@/api-sdk/fr/beneficiary/settlementIban'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { Button, Loader, Strong, Text, VStack } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { formatString, LONGEST_IBAN_FORMAT } from '../../../identity/masks'
import { useT, type FrScreen } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useIsKivoPayEnabled } from '../../insurance-tab/paymentCard'
import { RefusedPremium } from './RefusedPremium'

export default function UpdateIbanSuccessScreen({
  navigation,
  route,
}: FrScreen<'UpdateBillingIbanSuccess' | 'UpdateSettlementIbanSuccess'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const isBilling = route.name === 'UpdateBillingIbanSuccess'
  const billing = useCurrentBillingIbanQuery(userId, { refetchOnMount: 'always' })
  const settlement = useCurrentSettlementIbanQuery(userId, { enabled: !isBilling, refetchOnMount: 'always' })
  const { data, isFetchedAfterMount, isError } = isBilling ? billing : settlement
  // An answer from before the change would pass the old account off as the new one.
  const iban = isFetchedAfterMount && !isError && formatString(data?.iban, LONGEST_IBAN_FORMAT)
  const hasPaymentCard = useIsKivoPayEnabled()
  const kind = isBilling ? 'Billing' : 'Settlement'
  const leave = () => navigation.navigate('UserProfileTab')
  usePreventNavigatingBack({ customAndroidHandler: leave })

  return (
    <ScreenContainer
      title={t(`app:update${kind}IbanNavigator.title.updateIbanSuccess`)}
      titleEmoji="✅"
      navProps={{ leftItem: null }}
    >
      <VStack gap="$px24">
        {!isFetchedAfterMount && <Loader color="brand" />}
        {iban ? (
          <Text>
            {t.rich(`app:update${kind}IbanSuccessScreen.body.paragraph.first`, { b: <Strong /> }, { iban })}
          </Text>
        ) : null}
        <Text>
          {t(`app:update${kind}IbanSuccessScreen.body.paragraph.second`)}
          {!isBilling && billing.data && ` ${t('app:updateSettlementIbanSuccessScreen.stillDebited')}`}
        </Text>
        {isBilling && <RefusedPremium />}
        {hasPaymentCard && (
          <ContactUsLink page="kivo_pay" title={t('app:updateIbanSuccessScreen.paymentCard')} />
        )}
        <Button size="lg" onPress={leave}>
          {t('app:cta.ok')}
        </Button>
      </VStack>
    </ScreenContainer>
  )
}
