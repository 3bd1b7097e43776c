import { ConsentTerms } from './ConsentTerms'
import type { OpenConsentSheet } from './feature'
import { useConsentCaller, type HealthServicesConsentResult } from './results'

interface Props {
  /** The label of the button that gives the consent. */
  submitCta: string
  showClinic?: boolean
  /** Hears what the member chose in the detailed sheet, a refusal too. */
  onConsentGiven(result: HealthServicesConsentResult): void
  openSheet: OpenConsentSheet
}

/** The terms under a button that gives the consents. */
export function HealthServicesConsentFooter({ submitCta, showClinic, onConsentGiven, openSheet }: Props) {
  const callerId = useConsentCaller(onConsentGiven)
  return (
    <ConsentTerms
      textKey={`consent:healthServicesConsent.tos.${showClinic ? 'withClinic' : 'withoutClinic'}`}
      submitCta={submitCta}
      onOpenDetails={() => openSheet({ showClinic: true, callerId })}
    />
  )
}
