import { useState } from 'react'
import { useConsentMutation, useConsentQuery } from '@/api-sdk/be/consent'
import { SessionEndedError } from '@/api-sdk/core'
import { Button, ListHeader, showToast } from '@/design-system'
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

/** The switch only chooses: the button that then appears stores the choice. */
function Choice({ isGiven }: { isGiven: boolean }) {
  const t = useT()
  const { mutateAsync: storeConsent } = useConsentMutation()
  const { guard, isSending } = useSendGuard()
  const [chosen, setChosen] = useState<boolean>()
  const isWanted = chosen ?? isGiven

  async function onSave() {
    try {
      await storeConsent(isWanted)
      showToast({ message: t('app:consent.privacySettings.toast.saveMessage') })
    } catch (error) {
      if (error instanceof SessionEndedError) return
      Logger.error('Failed to save the exchange with medical team user consent', { error })
      tellFailure(error, t('app:consent.privacySettings.toast.errorMessage'))
    }
  }

  return (
    <>
      <ConsentSwitch
        service="clinic"
        title={t('app:consent.privacySettings.switch')}
        subtitle={t('app:consent.privacySettings.description')}
        value={isWanted}
        onChange={(value) => isSending || setChosen(value)}
      />
      {(isWanted !== isGiven || isSending) && (
        <Button progress={isSending} onPress={() => guard(onSave)}>
          {t('userProfile:profile.personalInfo.update.save')}
        </Button>
      )}
    </>
  )
}
