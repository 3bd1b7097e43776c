import { useIsFocused } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { usePolicyOptionSettingsQuery, useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { Button, Emoji, Loader, Screen, Text, VStack } from '@/design-system'
import { usePolling } from '@/foundation/usePolling'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { OPTION_WAIT } from '../../../policy/awaitedOption'
import { useTrackSigningTime } from '../../../signing/useTrackSigningTime'
import { useT, type FrScreen } from '../../../typed'
import { getAddedOption, IbanAction } from '../steps'
import { useFlowTitle } from '../useFlowTitle'

/** The signature service tells the insurer some time after it has told the member. */
export default function SubscribeOptionWaitingHellosign({
  navigation,
  route,
}: FrScreen<'SubscribeOptionWaitingHellosign'>) {
  const t = useT()
  const { selectedOptionNumber, action, startDate, iban } = route.params
  const title = useFlowTitle(getAddedOption(route.params))
  const { trackEvent } = useTracking()
  const cache = useQueryClient()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId).data
  const settings = usePolicyOptionSettingsQuery(policy?.id)
  const account = useCurrentBillingIbanQuery(userId)
  // The option is there already when only its account changes.
  const isNew = action === IbanAction.Add
  const isSigned = isNew ? Boolean(settings.data?.hasOption) : account.data?.iban === iban
  const { hasGivenUp } = usePolling(isNew ? settings : account, {
    ...OPTION_WAIT,
    enabled: Boolean(policy) && !isSigned,
  })
  useTrackSigningTime('option', 'waiting_signature_confirmation')

  const leave = () => navigation.getParent()?.goBack()
  // The step before would have the member sign again.
  usePreventNavigatingBack({ customAndroidHandler: leave })

  // The refresh answers the same again, and must not complete again.
  const isCompleting = useRef(false)
  const complete = useEffectEvent(async ({ contractType }: Policy) => {
    if (isCompleting.current) return
    isCompleting.current = true
    await cache.invalidateQueries()
    // Covered by another screen meanwhile, this one completes when it is seen again.
    isCompleting.current = navigation.isFocused()
    if (!isCompleting.current) return
    trackEvent({ name: 'electronic_document_signed', properties: { flow: 'option' } })
    // The summary goes first: it lies below this step, and would close whatever has been opened above.
    navigation.navigate('SubscribeOptionSummary', { selectedOptionNumber })
    if (!isNew) return
    const page = contractType === 'individual' ? 'IndividualCoverage' : 'EmployeeCoverage'
    navigation.navigate(page, { showSuccessModal: true, startDate })
  })
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused && isSigned && policy) void complete(policy)
  }, [isFocused, isSigned, policy])

  const texts = 'app:subscribeOptionWaitingHellosign'
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={title}
        alwaysShowTitle
        rightItem={<Screen.BackButton visual="CloseAlt" onPress={leave} />}
      />
      <VStack gap="$px24" sx={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: '$px16' }}>
        {hasGivenUp ? (
          <>
            <Emoji visual="😵" />
            <Text role="alert" color="warning700HighContrast" textAlign="center">
              {t(`${texts}.body.paragraph.${isNew ? 'error' : 'errorAccount'}`)}
            </Text>
            <Button onPress={leave}>{t(`${texts}.close`)}</Button>
          </>
        ) : (
          <>
            <Text textAlign="center">{t(`${texts}.body.paragraph.default`)}</Text>
            <Loader color="brand" />
          </>
        )}
      </VStack>
    </Screen.Container>
  )
}
