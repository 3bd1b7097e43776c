import { useCurrentUserId } from '@/api-sdk/core'
import { useIsUserEligibleQuery } from '@/api-sdk/fr/help/automatedAnswers'
import { Logger } from '@/foundation/logger'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation } from '../../../typed'
import { startNewContact, type AutomatedAnswerScreenParams } from '../assistant/conversation/contact'
import { useNumCareContacts } from '../contact/requests/useNumCareContacts'

/** Leads to the assistant. A member who has open requests sees them first. */
export function useOpenAutomatedAnswers() {
  const navigation = useFrNavigation()
  const { numTotalCareContacts } = useNumCareContacts()
  return (params: AutomatedAnswerScreenParams) => {
    if (numTotalCareContacts > 0) return navigation.navigate('ContactKivoScreen', params)
    startNewContact(params)
    navigation.navigate('AutomatedAnswersScreen')
  }
}

interface Options extends Omit<AutomatedAnswerScreenParams, 'followupChannels'> {
  /** Leads to a person. */
  fallbackNavigation(): void
}

/** The assistant answers first wherever the server offers it. A press never waits to learn that. */
export function useAutomatedAnswerNavigation({ fallbackNavigation, ...params }: Options) {
  const { trackEvent } = useTracking()
  const openAutomatedAnswers = useOpenAutomatedAnswers()
  const eligibility = useIsUserEligibleQuery(params.entryPoint, { enabled: Boolean(useCurrentUserId()) })

  function navigateToAutomatedAnswersIfEligible() {
    if (eligibility.isFetching)
      Logger.info('automated answer in-app: contact us eligibility is still loading')
    if (eligibility.isFetching || !eligibility.data?.isEligible) return fallbackNavigation()

    trackEvent({
      name: 'button_clicked',
      properties: { name: 'contact_us', content: 'automated_answers' },
    })
    openAutomatedAnswers({ ...params, followupChannels: eligibility.data.followupChannels })
  }

  return { navigateToAutomatedAnswersIfEligible }
}
