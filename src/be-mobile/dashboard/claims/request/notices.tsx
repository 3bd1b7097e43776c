/*
 * Holds the notices of the claim screen, which only show texts and keep no state. The reminder
 * about pages also looks at how many people the member can claim for, to word its answer. The one
 * about hospital care has a button, whose effect is left to the caller.
 */
import { listedSoFar } from '@/api-sdk/core'
import { Alert, Button, Emoji } from '@/design-system'
import { OtherCase } from '@/shared/common-mobile/screens/OtherCase'
import { usePeopleToClaimFor } from '../../../member/forWhom'
import { useT } from '../../../typed'

export function MedicinesAlert() {
  const t = useT()
  return (
    <Alert
      variant="informative"
      icon={<Emoji visual="💡" />}
      title={t('app:postCare.getReimbursed.medicinesAlert.title')}
      description={t('app:postCare.getReimbursed.medicinesAlert.message')}
    />
  )
}

export function ReminderToUploadAllPages() {
  const t = useT()
  // One person gives the 'alone' answer, two or more give 'inFamily'. Mounting the notice asks for
  // no refetch of that list.
  const hasFamily = listedSoFar(usePeopleToClaimFor({ refetchOnMount: false }).data).length > 1
  return (
    <>
      <Alert
        variant="warning"
        icon={<Emoji visual="📑" />}
        title={t('app:postCare.getReimbursed.reminderToUploadAllPages.title')}
        description={t('app:postCare.getReimbursed.reminderToUploadAllPages.subtitle')}
      />
      <OtherCase
        question={t('app:postCare.getReimbursed.twoOfAKind.question')}
        answer={t(`app:postCare.getReimbursed.twoOfAKind.${hasFamily ? 'inFamily' : 'alone'}`)}
      />
    </>
  )
}

/**
 * The caller wraps onPress in the question about unsent files, so this notice must not switch the
 * reason by itself.
 */
export function ReminderForMedicalCareInHospital({ onPress }: { onPress(): void }) {
  const t = useT()
  return (
    <Alert
      variant="informative"
      icon={<Emoji visual="🏥" />}
      title={t('app:postCare.getReimbursed.reminderForMedicalCareInHospital.title')}
      description={t('app:postCare.getReimbursed.reminderForMedicalCareInHospital.subtitle')}
    >
      <Button size="sm" variant="secondary" onPress={onPress}>
        {t('app:postCare.getReimbursed.reminderForMedicalCareInHospital.cta')}
      </Button>
    </Alert>
  )
}
