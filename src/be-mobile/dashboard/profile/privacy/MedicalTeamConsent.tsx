import { useState } from 'react'
import { useConsentMutation, useConsentQuery } from '@/api-sdk/be/consent'
import { SessionEndedError } from '@/api-sdk/core'
import { ListHeader, showToast } from '@/design-system'
import { ConsentSwitch } from '@/shared/clinic/consent/ConsentSwitch'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../../../typed'

export function MedicalTeamConsent() {
  const t = useT()
  const consent = useConsentQuery()
  return (
    <>
      <ListHeader title={t('app:consent.privacySettings.title')} />
      {consent.data === undefined ? (
        <PendingSection queries={[consent]} />
      ) : (
        <Choice isGiven={consent.data !== null} />
      )}
    </>
  )
}

/** The press stores the choice, as with the switches between relatives. */
function Choice({ isGiven }: { isGiven: boolean }) {
  const t = useT()
  const { mutateAsync: storeConsent } = useConsentMutation()
  const { guard, isSending } = useSendGuard()
  const [wanted, setWanted] = useState(isGiven)

  async function store(choice: boolean) {
    setWanted(choice)
    try {
      await storeConsent(choice)
      showToast({ message: t('app:consent.privacySettings.toast.saveMessage') })
    } catch (error) {
      if (error instanceof SessionEndedError) return
      Logger.error('Failed to save the exchange with medical team user consent', { error })
      tellFailure(error, t('app:consent.privacySettings.toast.errorMessage'))
    }
  }

  return (
    <ConsentSwitch
      service="clinic"
      title={t('app:consent.privacySettings.switch')}
      subtitle={t('app:consent.privacySettings.description')}
      value={isSending ? wanted : isGiven}
      onChange={(choice) => void guard(() => store(choice))}
    />
  )
}
